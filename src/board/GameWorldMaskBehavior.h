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

// The tile over one cell.
class SquareMask : public StagioBase {
 public:
  SquareMask(Node& tile, BoardPosition position, Node& container);
  BoardPosition Position() const { return position; }
  void Show() { tile->SetActive(true); }
  void Hide() { tile->SetActive(false); }
  void ConfigureBackground(bool maskEnabled);  // whether it darkens its cell
  void Reset() { ConfigureBackground(true); }

 private:
  Ref<Node> tile;
  BoardPosition position;
};

class GameWorldMaskBehavior : public StagioBaseComponent {
 public:
  void Initialize();  // once per level, after the board was drawn
  void Show();
  void Hide();
  void Reset();
  SquareMask* GetSquareMask(BoardPosition position);  // none outside the board

  static void Describe(Binder& b);

 private:
  void PlaceBand(Node& band, const char* name, Vec2 size, Vec2 centre);

  Ref<Node> squareMask;  // what the tiles are copies of
  Ref<Node> topMask, rightMask, bottomMask, leftMask;
  std::vector<SquareMask> squareMasks;
};

}  // namespace Corvana::Casual
