// Clips: movements drawn beforehand, as text that a person can read. A clip serves every node that has the parts it
// names, and touches nothing but what it lists.
//
//   <clip loop="false">
//     <part scale="0:0.6 0.3:1:out-back" alpha="0:0 0.12:1"/>          the node that carries the clip
//     <part node="panel/rays" turn="0:0 6:360"/>                       one below it; "panel|." is the node itself
//                                                                      where there is no panel
//     <part node="face" sprite="0:face-awake 1.2:face-blink 1.3:face-awake"/>
//     <part node="wheel" LoadingWheel.frame="0:0 1:12"/>               a component's described field
//     <event at="0.3" call="OnShown"/>                                 or "Loop(0.5)", "panel:OnShown"
//   </clip>
//
// The values are curves (see Ease.h). They count from how the part is at rest, so that one clip serves panels wherever
// they stand:
//   x y z              added to its place         scale scaleX scaleY   times its scale
//   turn turnX turnY   degrees added to its turn  width height          added to its size
//   colour             times its colour           alpha                 times its colour's alpha, or as it is for a
//                                                                       component with a field "alpha", a group
// With absolute="true" they are the values themselves. These always are:
//   fill    how much of the picture shows         active        true or false, from that moment on
//   sprite  a sprite's name, from that moment on  Class.field   the number that the field holds
//
// How a part is at rest is read when a clip first touches it, and again whenever somebody else has changed it since: a
// card that code moves while it swings goes on swinging where it is then. What rests at scale 0 or alpha 0 was hidden
// until a clip shows it, and counts as 1.
#pragma once

#include <memory>
#include <span>
#include <string>
#include <string_view>
#include <vector>

#include "engine/base/Data.h"
#include "engine/base/Describe.h"
#include "engine/motion/Ease.h"

namespace Corvana::Engine {

struct Clip {
  enum class Property {
    X,
    Y,
    Z,
    ScaleX,
    ScaleY,
    Turn,
    Width,
    Height,
    Red,
    Green,
    Blue,
    Alpha,
    Active,
    Sprite,
    Field,
  };
  struct Track {
    std::string node;  // its path from the carrier
    Property property = Property::X;
    std::string component, field;  // where the property is a field; no component is the first that has it
    bool absolute = false;
    Curve curve;
    Curve aboutX, aboutY;              // a turn's other axes
    std::vector<std::string> sprites;  // one for each key of the curve
  };
  struct Event {
    float time = 0;
    std::string call;
  };

  std::string name;
  std::vector<Track> tracks;
  std::vector<Event> events;  // by time
  float length = 0;
  bool loop = false;

  static std::shared_ptr<const Clip> Read(std::string name, std::string_view xml);  // throws FormatError
  static std::shared_ptr<const Clip> From(const Data& data);  // the same, from a template's element
};

using ClipRef = std::shared_ptr<const Clip>;

// In templates a clip's name, or the clip itself as an element.
template <>
struct ValueOf<ClipRef> {
  static void Read(ClipRef& value, const Data& data, const Names* names);
};

// The members of that name: an element that comes once, several times or not at all.
std::span<const Data> Entries(const Data& data, std::string_view name);

}  // namespace Corvana::Engine
