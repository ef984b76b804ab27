// A board with the game's own pieces and hits.
#pragma once

#include <string>
#include <vector>

#include "tests/board/TestLevel.h"
#include "tests/engine/EngineTest.h"

namespace Corvana::Casual {

// The level's content, without its pictures. Begins with an empty scene, and leaves nothing behind.
class TestContent {
 public:
  TestContent();
  ~TestContent();
};

class HitsTest : public EngineTest {
  TestContent content;
};

class HitsLevel : public TestLevel {
 public:
  explicit HitsLevel(std::string_view board, TestParts parts = {}) : TestLevel(board, WithHits(std::move(parts))) {}

  std::vector<std::string> executed;  // specials and combos, in the order in which they went off
  std::vector<std::string> created;
  bool modalIsVisible = false;

  void RaiseOnSpecialExecuted(PieceWhorl& piece) override { executed.push_back(piece.Tag()); }
  void RaiseOnSpecialCreated(PieceWhorl& piece) override { created.push_back(piece.Tag()); }
  void SetModalIsVisible(bool value) override { modalIsVisible = value; }
  int TurnMoveCount() const override { return moves; }
  void SetTurnMoveCount(int value) override { moves = value; }

  // "x" where a cube was collected, "." elsewhere, as rows of text.
  std::string Struck() const;
  void RaiseOnPieceCollected(PieceWhorl& piece) override { struck.push_back(piece.Position()); }

 private:
  std::vector<BoardPosition> struck;
  static TestParts WithHits(TestParts parts);
};

}  // namespace Corvana::Casual
