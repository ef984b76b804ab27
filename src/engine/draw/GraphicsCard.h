// What a painter keeps on the graphics card: its shaders and buffers. It is of no use once that context is lost.
#pragma once

#include <array>
#include <cstdint>
#include <vector>

#include "engine/draw/CollectedFrame.h"
#include "engine/draw/FramePlan.h"

namespace Corvana::Engine {

class GraphicsCard {
 public:
  GraphicsCard();
  ~GraphicsCard();
  GraphicsCard(const GraphicsCard&) = delete;
  GraphicsCard& operator=(const GraphicsCard&) = delete;

  static void ClearScreen(int width, int height, Colour background);
  bool IsLost() const;
  void Draw(const CollectedFrame& frame, const FramePlan& plan);

 private:
  struct Program {
    unsigned id;
    int view, toMask, maskArea, isMasked;
    const View* viewNow;  // what they are set to, in this frame
    const Mask* maskNow;
  };
  static Program Make(FramePlan::Shader shader);
  void Upload(const std::vector<Corner>& corners, const std::vector<uint16_t>& indices);
  static void SetView(Program& program, const View& view);
  static void SetMask(Program& program, const std::optional<Mask>& mask);

  unsigned graphicsContext;
  std::array<Program, FramePlan::kShaders> programs;
  unsigned buffers[2];  // corners, indices
};

}  // namespace Corvana::Engine
