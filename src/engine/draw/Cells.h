// A sheet of cells, a bit each: what is asked of a whole row takes one step. It tells where on the screen something can
// still be seen, and where in a picture there is anything at all.
#pragma once

#include <array>
#include <cstddef>
#include <cstdint>
#include <vector>

namespace Corvana::Engine {

struct CellBox {
  int left = 0, low = 0, right = 0, high = 0;  // the last two lie outside
  bool operator==(const CellBox&) const = default;
  bool IsEmpty() const { return left >= right || low >= high; }
  int Count() const { return IsEmpty() ? 0 : (right - left) * (high - low); }
};

class Cells {
 public:
  static constexpr int kColumns = 64, kRows = 128;

  void Set(CellBox box);
  void Clear(CellBox box);
  void KeepOnly(const Cells& others);         // those that are set there, too
  CellBox BoundsOfSet(CellBox within) const;  // empty if none is
  // Boxes that don't overlap and hold all set cells: just those if `most` boxes suffice, else some cells around them,
  // too. None if there would still be more boxes.
  std::vector<CellBox> BoxesOfSet(CellBox within, size_t most) const;

 private:
  using Row = uint64_t;
  static Row Between(int left, int right) { return (~Row{0} >> (kColumns - (right - left))) << left; }
  static void Coarsen(std::array<Row, kRows>& cells, int side);
  std::array<Row, kRows> rows{};
};

}  // namespace Corvana::Engine
