// Darkens the world except for some cells of the board: one tile over each cell, and four bands around the board.
//
//   mask->Show();
//   mask->GetSquareMask({2, 4})->ConfigureBackground(false);   // this cell stays bright
//   mask->Hide();  mask->Reset();                              // everything is dark again the next time
#pragma once

#include <vector>

#include "board/BoardPosition.h"
#include "engine/draw/SpriteRenderer.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// The tile over one cell. Since the tiles lie a little higher than their cells, a bright cell would show the lower edge
// of whatever stands above it, or of the board's frame: there is a dark strip behind its piece.
class SquareMask : public StagioBase {
 public:
  SquareMask(Node& tile, Node& edge, BoardPosition position, Node& container);
  BoardPosition Position() const { return position; }
  void Show(bool isShown);
  void ConfigureBackground(bool maskEnabled);  // whether it darkens its cell
  bool IsDark() const;
  void DarkenEdge(bool isDark);  // above a bright cell
  void Reset();

 private:
  Ref<Node> tile, edge;
  BoardPosition position;
};

class GameWorldMaskBehavior : public StagioBaseComponent {
 public:
  void Initialize();  // once per level, after the board was drawn
  void Show() { Show(true); }
  void Hide() { Show(false); }
  void Reset();
  SquareMask* GetSquareMask(BoardPosition position);  // none outside the board

  void Update();
  static void Describe(Binder& b);

 private:
  void Show(bool isShown);
  void PlaceBand(Node& band, const char* name, Vec2 size, Vec2 centre);

  Ref<Node> squareMask, edge;  // what the tiles and strips are copies of
  Ref<Node> topMask, rightMask, bottomMask, leftMask;
  std::vector<SquareMask> squareMasks;
};

}  // namespace Corvana::Casual
