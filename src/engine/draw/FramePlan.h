// Spares the graphics card what nobody sees. The frame looks the same.
//
// - What lies behind something opaque isn't drawn, or only the part that shows.
// - Nor are the gaps in large pictures with little ink, such as turning rays.
// - A plain opaque colour all over the screen isn't drawn either: the screen is cleared with it.
// - What is opaque itself is drawn without blending, and nearly all the rest by a shader that only multiplies.
// - A shape joins an earlier call of its kind if nothing that was drawn since touches it; and so a call a later one.
//
// "What is still open here?" and "what was drawn here last?" are asked of the screen in cells of some pixels, so that
// thousands of shapes take a fraction of a millisecond.
#pragma once

#include <array>
#include <cstdint>
#include <optional>
#include <span>
#include <vector>

#include "engine/draw/Cells.h"
#include "engine/draw/CollectedFrame.h"
#include "engine/draw/Polygon.h"

namespace Corvana::Engine {

class FramePlan {
 public:
  enum class Shader : uint8_t { Colour, Picture, MaskedPicture, Everything };  // the last one knows materials, too
  static constexpr size_t kShaders = 4;
  struct Brush {
    Shader shader = Shader::Colour;
    bool blends = true;
    Texture* texture = nullptr;
    uint32_t view = 0, clip = 0, mask = 0;  // places in the frame's lists
    bool operator==(const Brush&) const = default;
  };
  struct Call {
    Brush brush;
    uint32_t begin = 0, end = 0;  // of the indices
  };

  void Make(CollectedFrame& frame);  // gives it the corners of what is left of larger quads
  const std::optional<Colour>& Background() const { return background; }  // what the screen is cleared with first
  std::span<const Call> Calls() const { return calls; }
  const std::vector<uint16_t>& Indices() const { return indices; }
  float Fills() const { return fills; }  // screenfuls of pixels

 private:
  struct Box {  // in pixels, y upwards
    float left = 0, low = 0, right = 0, high = 0;
    bool IsEmpty() const { return left >= right || low >= high; }
    float Area() const { return IsEmpty() ? 0 : (right - left) * (high - low); }
    Box Within(Box other) const;
    bool Holds(Box other) const;
    bool Touches(Box other) const;        // more than along an edge
    bool MakesABoxWith(Box other) const;  // together, without a gap
    Box Around(Box other) const;
    Rect AsRect() const { return {left, low, right - left, high - low}; }
  };
  struct Side {                // of the screen
    int pixels = 1, cell = 1;  // so many of them long; a cell, too
    uint64_t share = 0;        // of a cell in a pixel, in 32 binary places: multiplying is quicker than dividing
    Side() = default;
    Side(int pixels, int cells)
        : pixels(pixels),
          cell((pixels + cells - 1) / cells),
          share((uint64_t{1} << 32) / static_cast<uint64_t>(cell) + 1) {}
    int CellAt(int pixel) const { return static_cast<int>(static_cast<uint64_t>(pixel) * share >> 32); }
  };
  struct Limits {  // of all shapes with a setting
    Box seen;      // nothing shows outside of it
    Box unmasked;  // where the mask, if there is one, lets everything through
  };
  struct Outline {
    Vec2 at[4];                 // a quad's corners
    std::span<const Rect> ink;  // the parts of a quad outside of which it is empty; none for all of it
    Box box;
    bool isUpright = false, isBehindTheEye = false;
  };
  struct Piece {
    Brush brush;
    bool isQuad;
    uint32_t first, count;  // of its corners, if it is a quad; else of the frame's indices
    Box box = {};
    CellBox cells = {};
    uint32_t call = 0;
  };

  void Begin(CollectedFrame& newFrame);
  void LookAt(const CollectedFrame::Shape& shape);
  void LookAtQuad(const CollectedFrame::Shape& shape, const Outline& outline);
  void LookAtTriangles(const CollectedFrame::Shape& shape, const Outline& outline);
  Piece PieceOf(const CollectedFrame::Shape& shape) const;
  void Cover(Box solid);
  void KeepOpenParts(const Piece& quad, const Outline& outline, Box part);
  void KeepPart(Piece quad, const Outline& outline, Box part);
  void Keep(Piece piece, Box box, float area);
  void Join(size_t place);
  size_t CallFor(size_t place) const;
  void PostponeCalls();
  void CollectIndices();

  Box Screen() const { return {0, 0, static_cast<float>(frame->width), static_cast<float>(frame->height)}; }
  Limits LimitsOf(const CollectedFrame::Setting& setting) const;
  Outline OutlineOf(const CollectedFrame::Shape& shape, size_t view) const;
  static Polygon PartOf(const Outline& quad, Box within);
  static float AreaOf(const Outline& quad, Box within);
  bool IsUpright(const Outline& quad, size_t view) const;
  void Add(Vec3 corner, size_t view, Outline& outline, size_t place) const;
  CellBox CellsAround(Box box) const;  // all that it touches
  CellBox CellsInside(Box box) const;  // those that it fills
  Cells CellsAroundInk(const Outline& quad, Box part) const;
  Box PixelsOf(CellBox cells) const;

  CollectedFrame* frame = nullptr;
  Side columns, rows;
  std::vector<std::array<float, 16>> matrices;  // of the views
  std::vector<Limits> limits;                   // of the settings
  Cells open;                                   // what nothing opaque covers yet, from the front backwards
  std::vector<Box> covered;                     // the last opaque boxes, joined where they make a larger one
  std::vector<Piece> pieces;                    // the foremost first
  std::array<std::array<uint16_t, Cells::kColumns>, Cells::kRows> lastCalls;  // that touched a cell, counted from 1
  std::array<uint16_t, Cells::kRows> lastInRow;
  std::vector<Call> calls;
  size_t lastJoined = 0;  // the call, counted from 1
  std::vector<uint16_t> indices;
  std::optional<Colour> background;
  float fills = 0;
};

}  // namespace Corvana::Engine
