// A frame as the Painter collects it: shapes in drawing order, and what each is drawn with.
#pragma once

#include <cstdint>
#include <memory>
#include <optional>
#include <vector>

#include "engine/base/Maths.h"
#include "engine/draw/Shapes.h"
#include "engine/draw/Texture.h"
#include "engine/draw/View.h"

namespace Corvana::Engine {
struct CollectedFrame {
  struct Setting {
    std::shared_ptr<Texture> texture;     // held until the frame is drawn, whatever its owner does meanwhile
    size_t view = 0, clip = 0, mask = 0;  // places in the lists below
    bool operator==(const Setting&) const = default;
  };
  // A quad has four corners, the lower left, lower right, upper left and upper right one, and one ink.
  struct Shape {
    uint32_t setting, begin, end;  // of the indices
    bool isQuad = false;
    Rect opaque = {};  // the part of a quad's picture through which nothing shines; its sides go from 0 to 1
    uint32_t inkBegin = 0, inkEnd = 0;  // of `ink`: the parts outside of which it is empty; none for the whole quad
  };

  int width = 0, height = 0;  // of the screen, in pixels
  std::vector<Corner> corners;
  std::vector<uint16_t> indices;  // three make a triangle
  std::vector<Shape> shapes;
  std::vector<Rect> ink;  // parts of quads, whose sides go from 0 to 1
  std::vector<Setting> settings;
  std::vector<View> views{View{}};
  std::vector<std::optional<Rect>> clips{std::nullopt};
  std::vector<std::optional<Mask>> masks{std::nullopt};

  Vec2 Size() const { return {static_cast<float>(width), static_cast<float>(height)}; }
  void Clear(int width, int height);  // for the next frame: the lists keep their memory
  void ForgetShapes();                // they are drawn; what follows may use the same views, clips and masks
};

}  // namespace Corvana::Engine
