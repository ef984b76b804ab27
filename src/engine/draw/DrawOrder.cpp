#include "engine/draw/DrawOrder.h"

#include <algorithm>
#include <cmath>

namespace Corvana::Engine {
namespace {

// 3 bits for the layer, 16 for the order, 25 for the depth and 20 for the sequence.
constexpr int kOrderBits = 16, kDepthBits = 25, kSequenceBits = 20;

// Steps this small put depths that differ only by a rounding in one place.
constexpr float kDepthSteps = 8192;

uint64_t Packed(double value, int bits) {
  const double half = static_cast<double>(1 << (bits - 1));
  return static_cast<uint64_t>(std::clamp(std::round(value), -half, half - 1) + half);
}

}  // namespace

DrawOrder::DrawOrder(SortingLayer layer, int order, float depth, uint32_t sequence) {
  key = static_cast<uint64_t>(layer);
  key = key << kOrderBits | Packed(order, kOrderBits);
  key = key << kDepthBits | Packed(-depth * kDepthSteps, kDepthBits);
  key = key << kSequenceBits | std::min(sequence, (1u << kSequenceBits) - 1);
}

}  // namespace Corvana::Engine
