/*
 * Lists places in the drawing order from back to front and compares neighbours, so a changed rule
 * shows at the pair that breaks it.
 */
#include <gtest/gtest.h>

#include "engine/draw/DrawOrder.h"

namespace Corvana::Engine {
namespace {

TEST(DrawOrder, ComparesLayerThenOrderThenDepthThenPlace) {
  // A greater depth is farther back. Depths 0 and 1e-7 count as equal, so the places 3 and 4
  // decide.
  const DrawOrder fromTheBack[] = {
      {SortingLayer::Default, -300, -5, 9}, {SortingLayer::Default, 0, 1, 9},     {SortingLayer::Default, 0, 0.001f, 9},
      {SortingLayer::Default, 0, 0, 3},     {SortingLayer::Default, 0, 1e-7f, 4}, {SortingLayer::Default, 0, -1.5f, 0},
      {SortingLayer::Default, 30000, 9, 0}, {SortingLayer::UI1, -9, 0, 0},        {SortingLayer::Canvas0, 0, 0, 0},
      {SortingLayer::UI2, 0, 0, 0},         {SortingLayer::Canvas1, 0, 0, 0},     {SortingLayer::UI3, 0, 0, 0},
      {SortingLayer::Canvas2, 0, 0, 0}};
  for (size_t i = 1; i < std::size(fromTheBack); ++i) EXPECT_LT(fromTheBack[i - 1], fromTheBack[i]) << i;
}

}  // namespace
}  // namespace Corvana::Engine
