/*
 * Keeps a bit per cell and works on whole rows with masks made by Between. Boxes passed in must
 * lie within the sheet, as nothing here cuts them to it. Empty ones are turned away first, since
 * Between can't shift by all 64 bits.
 */
#include "engine/draw/Cells.h"

#include <algorithm>
#include <bit>

namespace Corvana::Engine {

void Cells::Set(CellBox box) {
  if (box.IsEmpty()) return;
  for (int y = box.low; y < box.high; ++y) rows[y] |= Between(box.left, box.right);
}

void Cells::Clear(CellBox box) {
  if (box.IsEmpty()) return;
  for (int y = box.low; y < box.high; ++y) rows[y] &= ~Between(box.left, box.right);
}

void Cells::KeepOnly(const Cells& others) {
  for (int y = 0; y < kRows; ++y) rows[y] &= others.rows[y];
}

CellBox Cells::BoundsOfSet(CellBox within) const {
  if (within.IsEmpty()) return {};
  const Row inside = Between(within.left, within.right);
  Row any = 0;
  CellBox bounds{0, within.high, 0, 0};
  for (int y = within.low; y < within.high; ++y) {
    const Row row = rows[y] & inside;
    if (!row) continue;
    any |= row;
    bounds.low = std::min(bounds.low, y);
    bounds.high = y + 1;
  }
  if (!any) return {};
  // Column 0 is the lowest bit: with columns 2 to 4 set, left is 2 and right is 64 - 59 = 5.
  bounds.left = std::countr_zero(any);
  bounds.right = kColumns - std::countl_zero(any);
  return bounds;
}

// Tries exact cells first, then squares of 2, 4 and 8 cells, until the boxes are few enough. Each
// try starts afresh from the rows.
std::vector<CellBox> Cells::BoxesOfSet(CellBox within, size_t most) const {
  if (within.IsEmpty()) return {};
  const Row inside = Between(within.left, within.right);
  for (const int side : {1, 2, 4, 8}) {
    std::array<Row, kRows> left{};
    for (int y = within.low; y < within.high; ++y) left[y] = rows[y] & inside;
    if (side > 1) Coarsen(left, side);
    std::vector<CellBox> boxes;
    for (int y = within.low; y < within.high && boxes.size() <= most; ++y) {
      // Coarsening can set cells beside `within`, so the row is masked again.
      while ((left[y] &= inside) && boxes.size() <= most) {
        const int from = std::countr_zero(left[y]), to = from + std::countr_one(left[y] >> from);
        const Row run = Between(from, to);
        int high = y;
        // The run grows upwards while a row holds all of it. Cells taken are cleared, so no later
        // box overlaps this one.
        for (; high < within.high && (left[high] & run) == run; ++high) left[high] &= ~run;
        boxes.push_back({from, y, to, high});
      }
    }
    if (boxes.size() <= most) return boxes;
  }
  return {};
}

// Where one cell of a square is set, all are.
void Cells::Coarsen(std::array<Row, kRows>& cells, int side) {
  // For side 2 this is ~0 / 3, every second bit.
  const Row first = ~Row{0} / ((Row{1} << side) - 1);  // of each square
  for (int y = 0; y < kRows; y += side) {
    Row any = 0;
    for (int i = y; i < y + side; ++i) any |= cells[i];
    // Gathers each square's bits in its first one. What seeps in from the next square lands on
    // other bits, which the mask drops.
    for (int step = 1; step < side; step *= 2) any |= any >> step;
    any = (any & first) * ((Row{1} << side) - 1);
    for (int i = y; i < y + side; ++i) cells[i] = any;
  }
}

}  // namespace Corvana::Engine
