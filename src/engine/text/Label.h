// A text on the screen. It fills its node's box; without a box it stands in the world, about its node and unwrapped.
#pragma once

#include <memory>
#include <string>

#include "engine/draw/Renderer.h"
#include "engine/scene/Sized.h"
#include "engine/text/TextLayout.h"

namespace Corvana::Engine {

class Language;

class Label : public Renderer, public Sized {
 public:
  std::string text;  // with markup; templates write "@play" for the text of a key
  FontWeight weight = FontWeight::Normal;
  float size = 32;
  Colour colour;
  std::shared_ptr<const TextLook> look;  // none is plain
  float lineSpacing = 1;
  TextAcross across = TextAcross::Centre;
  TextDown down = TextDown::Middle;
  bool wraps = true;
  float smallestSize = 0;  // a text too large for its box shrinks down to here; 0: it never shrinks
  MaterialRef material;

  // Shows the text of a key, in the current language, until `text` is set to something else. [X] in it stands
  // for the parameter, or for the parameter's text if that is a key itself.
  void Say(std::string key, std::string parameter = "");
  void SetParameter(std::string parameter);  // does nothing on a label that shows no key
  void Translate(const Language& before);    // the language has changed

  // The room that the text takes now, wrapped to a width, in interface units.
  Vec2 SizeWithin(float width) const override;
  std::string LinkAt(Vec3 worldPoint) const;  // the name of the link there; empty for none

  void Draw(Painter& painter, float alpha) const override;
  static void Describe(Binder& b);

 private:
  std::string Saying(const Language& language) const;
  TextLayout& Layout() const;  // brought up to date
  Placement Corner() const;    // the lower left corner of the text's box, measured in interface units
  bool IsInSight(const Painter& painter, const Placement& corner) const;
  void Sharpen(const Painter& painter, Placement& corner) const;

  std::string key, parameter;
  mutable TextLayout layout;
  mutable Placement lastCorner;  // where it was drawn last
  mutable float enlarged = 1;    // by how much the glyphs are drawn larger than the interface
};

}  // namespace Corvana::Engine
