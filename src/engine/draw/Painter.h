// Draws a frame. Everything is handed over in drawing order, in world coordinates; neighbours with the same texture,
// view, clip and mask go to the graphics card in one call, and the whole frame in one buffer.
//
//   painter.Begin(window.Width(), window.Height(), background);
//   painter.SetView(view);
//   painter.Quad(texture, placement, box, area, ink);
//   painter.End();
#pragma once

#include <array>
#include <cstdint>
#include <memory>
#include <optional>
#include <span>
#include <vector>

#include "engine/base/Maths.h"
#include "engine/draw/Material.h"
#include "engine/draw/Sprite.h"
#include "engine/draw/Texture.h"
#include "engine/draw/View.h"

namespace Corvana::Engine {

// What gives a picture its colours, packed as the graphics card takes it. Make it once for each thing, not for each
// quad.
struct Ink {
  std::array<uint8_t, 4> tint{255, 255, 255, 255};   // red, green, blue, alpha
  std::array<uint8_t, 4> effects{127, 127, 0, 255};  // saturation, value (127 is 1), additive share, textured

  Ink() = default;
  Ink(Colour tint, const Material* material = nullptr);
  bool IsVisible() const { return tint[3] > 0; }
};

struct Corner {
  Vec3 position;  // in the world
  Vec2 texture;   // from 0 to 1, y downwards as the rows are
  Ink ink;
};

// Another picture's alpha, laid over the world: what is drawn below it shows only as far as the mask is there.
struct Mask {
  SpriteRef sprite;
  Placement placement;
  Rect box;  // where the sprite lies in the placement
  bool operator==(const Mask&) const = default;
};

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
  const View& CurrentView() const { return views.back(); }
  Rect PixelsOf(Rect world, float depth = 0) const;  // what SetClip takes, for an upright rectangle in the world
  bool IsInSight(const Placement& placement, Rect box) const;  // whether any of what lies there can be seen

  // `box` is an upright rectangle in the placement, `area` a part of the texture as a Sprite has it. No texture makes
  // plain colour.
  void Quad(const std::shared_ptr<Texture>& texture, const Placement& placement, Rect box, Rect area, Ink ink);
  // Any shape: three indices make a triangle.
  void Triangles(const std::shared_ptr<Texture>& texture, std::span<const Corner> corners,
                 std::span<const uint16_t> indices);

  int Calls() const { return calls; }  // that the last frame took

 private:
  struct Batch {
    std::shared_ptr<Texture> texture;  // held until the frame is drawn, whatever its owner does meanwhile
    size_t view, clip, mask;           // places in the lists below
    size_t begin, end;                 // of the indices
  };
  struct GpuState;  // what lies on the graphics card

  template <class T>
  void Change(std::vector<T>& values, size_t Batch::*used, const T& value);
  Batch& BatchFor(const std::shared_ptr<Texture>& texture, size_t newCorners);
  void Flush();  // draws what has been collected

  std::vector<Corner> corners;
  std::vector<uint16_t> indices;
  std::vector<Batch> batches;
  std::vector<View> views{View{}};
  std::vector<std::optional<Rect>> clips{std::nullopt};
  std::vector<std::optional<Mask>> masks{std::nullopt};
  int width = 0, height = 0;
  int calls = 0, callsNow = 0;
  std::unique_ptr<GpuState> gpu;
};

}  // namespace Corvana::Engine
