// Draws a frame. Everything is handed over in drawing order, in world coordinates; FramePlan.h tells what of it goes to
// the graphics card, and in which calls.
//
//   painter.Begin(window.Width(), window.Height(), background);
//   painter.SetView(view);
//   painter.Quad(texture, placement, box, area, ink);
//   painter.End();
#pragma once

#include <cstdint>
#include <memory>
#include <optional>
#include <span>

#include "engine/base/Maths.h"
#include "engine/draw/Shapes.h"
#include "engine/draw/Texture.h"
#include "engine/draw/View.h"

namespace Corvana::Engine {

class Painter {
 public:
  Painter();
  ~Painter();
  Painter(const Painter&) = delete;
  Painter& operator=(const Painter&) = delete;

  void Begin(int width, int height, Colour background);  // the screen's size in pixels
  void BringTextures();                                  // what is to be drawn and isn't there yet; End does it, too
  void End();                                            // to the graphics card; without a window to nowhere

  // These hold for what is drawn after them.
  void SetView(const View& view);
  void SetClip(std::optional<Rect> pixels);  // none is the whole screen; y upwards
  void SetMask(const std::optional<Mask>& mask);
  const View& CurrentView() const;
  Rect PixelsOf(Rect world, float depth = 0) const;  // what SetClip takes, for an upright rectangle in the world
  bool IsInSight(const Placement& placement, Rect box) const;  // whether any of what lies there can be seen

  // `box` is an upright rectangle in the placement, `area` a part of the texture as a Sprite has it, and so are
  // `opaque`, through which nothing shines, and `inked`, outside of which nothing is to be seen. No texture makes plain
  // colour.
  void Quad(const std::shared_ptr<Texture>& texture, const Placement& placement, Rect box, Rect area, Ink ink,
            Rect opaque = {}, std::span<const Rect> inked = {});
  // Any shape: three indices make a triangle.
  void Triangles(const std::shared_ptr<Texture>& texture, std::span<const Corner> corners,
                 std::span<const uint16_t> indices);

  // What the last frame cost the graphics card.
  int Calls() const { return calls; }
  float Fills() const { return fills; }  // screenfuls of pixels

 private:
  void Flush();  // draws what has been collected

  struct Work;
  std::unique_ptr<Work> work;
  int calls = 0;
  float fills = 0;
};

}  // namespace Corvana::Engine
