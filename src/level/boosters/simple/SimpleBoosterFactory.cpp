/*
 * Makes the booster for an id and joins its aiming rules to its effect. The base class judges and
 * proposes targets by the current board and hands Execute on to the effect, while the classes
 * derived from it say which cells to show. Those cells light up the mask during aiming, but the
 * effect works out its own, so a change to one needs the same change to the other.
 */
#include "level/boosters/simple/SimpleBoosterFactory.h"

#include "board/ILevel.h"
#include "board/WhorlBoard.h"
#include "level/boosters/BuildLevelBoosters.h"
#include "level/boosters/simple/BoosterExecutionBehaviour.h"

namespace Corvana::Casual {
namespace {

class SimpleBooster : public StagioBase, public ISimpleBooster {
 public:
  // The effect is made once, along with the booster, and serves all its uses.
  explicit SimpleBooster(int id)
      : id(id), boosterExecution(MakeInLevelWorld("booster-" + std::to_string(id)).Get<BoosterExecutionBehaviour>()) {}

  int ID() const override { return id; }
  void Execute(BoardPosition target) override { boosterExecution->Execute(id, target); }

  bool IsValidTargetPosition(BoardPosition target) const override {
    // Gives null for a cell off the board, which makes such a target invalid.
    const SquareWhorl* square = ILevel::Current().Board().GetSquare(target);
    return square && square->CanContainPiece();
  }

  std::optional<BoardPosition> GetValidTargetPosition() const override {
    const WhorlBoard& board = ILevel::Current().Board();
    const BoardPosition centre{board.Rows() / 2, board.Columns() / 2};
    if (IsValidTargetPosition(centre)) return centre;
    // Takes the first valid cell, not the nearest: on nine by nine the search runs from {2, 2} to
    // {6, 6}, so {2, 2} wins over {4, 5}. If none of the 25 cells will do, nothing is proposed.
    for (const BoardPosition cell : CellsAround(centre, 2)) {
      if (IsValidTargetPosition(cell)) return cell;
    }
    return std::nullopt;
  }

 private:
  int id;
  Ref<BoosterExecutionBehaviour> boosterExecution;
};

class Booster1 : public SimpleBooster {
 public:
  Booster1() : SimpleBooster(1) {}
  std::vector<BoardPosition> GetImpactPositions(BoardPosition target) const override { return {target}; }
};

class Booster2 : public SimpleBooster {
 public:
  Booster2() : SimpleBooster(2) {}
  std::vector<BoardPosition> GetImpactPositions(BoardPosition target) const override { return CellsAround(target, 1); }
};

class Booster3 : public SimpleBooster {
 public:
  Booster3() : SimpleBooster(3) {}
  std::vector<BoardPosition> GetImpactPositions(BoardPosition target) const override {
    const WhorlBoard& board = ILevel::Current().Board();
    std::vector<BoardPosition> cells;
    // The target is in both lines and so appears twice: nine by nine gives 18 entries for 17
    // cells.
    for (int row = 0; row < board.Rows(); ++row) cells.push_back({row, target.column});
    for (int column = 0; column < board.Columns(); ++column) cells.push_back({target.row, column});
    return cells;
  }
};

}  // namespace

std::shared_ptr<ISimpleBooster> SimpleBoosterFactory::GetBooster(int boosterId) {
  if (boosterId == 1) return std::make_shared<Booster1>();
  if (boosterId == 2) return std::make_shared<Booster2>();
  if (boosterId == 3) return std::make_shared<Booster3>();
  return nullptr;
}

}  // namespace Corvana::Casual
