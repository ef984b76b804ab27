/*
 * Gives each available move a worth and picks the highest. ChooseMove builds a new Look for each
 * move, which adds up worth while it marks pieces as taken, so that what is reached twice counts
 * once. Half the worth of the best group that would follow is added to a group's own. To see that
 * group, the move is tried out on the board, and it has to be rolled back before the next move is
 * judged.
 */
#include "tools/levels/FairPlayer.h"

#include <algorithm>
#include <cstdlib>
#include <map>

#include "pieces/PieceHitCountingBlocker.h"
#include "pieces/SquareCovers.h"

namespace Corvana::Casual {

namespace {

// What things are worth to somebody who wants to win. A cube that is to be collected is 1.
constexpr double kOtherCube = 0.15;
constexpr double kBlocker = 3;         // that is to be collected, for each of its layers
constexpr double kOtherBlocker = 0.6;  // it is in the way
constexpr double kStepDown = 3;        // of a teddy
constexpr double kRocket = 2.5, kBomb = 4.5, kLightning = 7;

// What covers several cells is one thing to the eye.
const PieceWhorl* WholeOf(const PieceWhorl* piece) {
  // Every cell of a composed piece gives the same front part, so finding that one pointer in a
  // list finds the whole. Null stays null, for empty cells.
  return piece && piece->IsComposedPiece() ? piece->GetPieceComposition().front() : piece;
}

bool IsTeddy(const PieceWhorl& piece) { return piece.TagStartsWith("teddy") || piece.TagStartsWith("largeTeddy"); }

// Whether a group matched beside the blocker harms it. A blocker with hit-counting behaviour
// answers for itself, before its tag is looked at; of the rest, the listed kinds never yield, and
// a coloured one yields to its own colour only.
bool Yields(const PieceBlocker& blocker, const Hit& groupBeside) {
  if (const auto* large = dynamic_cast<const PieceHitCountingBlockerBehaviour*>(blocker.SharedBehavior())) {
    return large->IsDamagedBy(groupBeside);
  }
  for (const char* kind : {"teddy", "largeTeddy", "safe", "ufo", "chocolateEater"}) {
    if (blocker.TagStartsWith(kind)) return false;
  }
  return blocker.Color() == 0 || blocker.Color() == groupBeside.PieceColor();
}

// Judges one move: worth, taken and counted run on from call to call, so another move needs
// another Look.
class Look {
 public:
  // What an earlier move has taken counts no more.
  explicit Look(LevelPlay& level, std::vector<const PieceWhorl*> taken = {})
      : level(level), board(level.Board()), taken(std::move(taken)) {}
  const std::vector<const PieceWhorl*>& Taken() const { return taken; }

  double WorthOfGroup(const Hit& group) {
    std::vector<BoardPosition> beside;
    for (const auto& [position, piece] : group.Pieces()) {
      Take(position);
      for (const BoardPosition p : {position.Above(), position.Below(), position.Left(), position.Right()}) {
        if (group.Contains(p) || std::find(beside.begin(), beside.end(), p) != beside.end()) continue;
        beside.push_back(p);
        // A lid takes the hit for what is below it, so the piece there is not asked whether it
        // yields.
        if (TakeLid(p)) continue;
        const auto* blocker = dynamic_cast<const PieceBlocker*>(WholeOf(board.GetPiece(p)));
        if (blocker && Yields(*blocker, group)) Take(p);
      }
    }
    // In the last move a new special is worth nothing, as no move is left to fire it.
    if (level.MovesRemainingInTurn() > 1) worth += WorthOf(group.GetSpecialReturnPieceSymbol());
    return worth;
  }

  // What is fired now can't be fired with another one later.
  double WorthOfSpecials(const Hit& hit, BoardPosition p) {
    // The strongest pairing is tested first, since the later branches rely on the earlier ones
    // having failed. A lightning with a rocket or bomb reaches 3 rows to each side, so 7 full
    // rows. Two bombs take 5 by 5 cells, a bomb with a rocket three rows and three columns, two
    // rockets one of each.
    const int rockets = hit.BlastCount(), bombs = hit.BombCount(), lightnings = hit.LightningCount();
    if (lightnings > 1 || (lightnings == 1 && rockets + bombs > 0)) {
      TakeBlock(p, lightnings > 1 ? WhorlBoard::kMaxSide : 3, WhorlBoard::kMaxSide);
    } else if (lightnings == 1) {
      for (const PieceWhorl* cube : board.GetPiecesOfColor(hit.PieceColor())) Take(cube->Position());
    } else if (bombs > 1) {
      TakeBlock(p, 2, 2);
    } else if (rockets + bombs > 1) {
      const int width = bombs > 0 ? 1 : 0;
      TakeBlock(p, width, WhorlBoard::kMaxSide);
      TakeBlock(p, WhorlBoard::kMaxSide, width);
    } else if (bombs == 1) {
      TakeBlock(p, 1, 1);
    } else {
      const bool isHorizontal = hit.BlastHorizontalCount() > 0;
      TakeBlock(p, isHorizontal ? 0 : WhorlBoard::kMaxSide, isHorizontal ? WhorlBoard::kMaxSide : 0);
    }
    const double kept = rockets * kRocket + bombs * kBomb + lightnings * kLightning;
    // A lightning that takes ten unwanted cubes and nothing else comes to 1.5 - 7 * 0.7 = -3.4, so
    // worth can be negative. With three moves or fewer left, nothing is held back.
    return level.MovesRemainingInTurn() > 3 ? worth - kept * 0.7 : worth;
  }

 private:
  static double WorthOf(CubeSymbol special) {
    if (special == CubeSymbol::Blast) return kRocket;
    if (special == CubeSymbol::Bomb) return kBomb;
    return special == CubeSymbol::Lightning ? kLightning : 0;
  }

  // The numbers are the reach to each side of the centre, not the size: 1 and 1 make 3 by 3 cells,
  // 0 and kMaxSide one row. Cells beyond the edge are never visited.
  void TakeBlock(BoardPosition centre, int rows, int columns) {
    for (int row = 0; row < board.Rows(); ++row) {
      for (int column = 0; column < board.Columns(); ++column) {
        const bool isNear = std::abs(row - centre.row) <= rows && std::abs(column - centre.column) <= columns;
        if (isNear) Take({row, column});
      }
    }
  }

  // A cloud or a gift goes in place of the piece below it.
  bool TakeLid(BoardPosition position) {
    // True means that a lid covers the cell, even if it was counted before, and that the caller
    // must leave the piece below alone.
    const auto* lid = dynamic_cast<const SquareLid*>(board.GetSquare(position));
    if (!lid || !lid->IsCovered()) return false;
    const PieceWhorl* piece = board.GetPiece(position);
    if (std::ranges::count(taken, piece) > 0) return true;
    taken.push_back(piece);
    worth += Counts(lid->Tag()) ? kBlocker : kOtherBlocker;
    return true;
  }

  void Take(BoardPosition position) {
    if (TakeLid(position)) return;
    const PieceWhorl* piece = WholeOf(board.GetPiece(position));
    if (!piece || std::find(taken.begin(), taken.end(), piece) != taken.end()) return;
    taken.push_back(piece);
    // A teddy earns nothing by being hit. Its worth comes from the cells that are taken below it.
    if (IsTeddy(*piece)) return;
    if (piece->TagStartsWith("cube")) {
      worth += Counts(std::to_string(piece->PieceColor())) ? 1 : kOtherCube;
    } else if (piece->TagStartsWith("special")) {
      worth += kRocket;  // it goes off, too
    } else {
      worth += IsWanted(*piece) ? kBlocker : kOtherBlocker;
      const auto* blocker = dynamic_cast<const PieceBlocker*>(piece);
      // A wanted oyster on its last layer comes to 3 + 6 = 9.
      if (piece->Tag() == "oysterBlocker" && blocker->Layers() == 1) worth += 2 * kBlocker;  // now, or it closes
    }
    const auto* bubble = dynamic_cast<const SquareCover*>(board.GetSquare(position));
    if (bubble && bubble->IsCovered() && Counts(bubble->Tag())) worth += kBlocker;
    // Rows count upwards, and each cell taken lets the teddies above it sink. A composed teddy is
    // met once for each of its cells in this column, so two of them add up to 3 again.
    for (BoardPosition above = position.Above(); above.row < board.Rows(); above = above.Above()) {
      const PieceWhorl* higher = board.GetPiece(above);
      if (higher && IsTeddy(*higher)) worth += higher->IsComposedPiece() ? kStepDown / 2 : kStepDown;
    }
  }

  // Ask once for each piece, as the answer uses up a part of the target. The first target that
  // fits the blocker decides, even when it is already filled.
  bool IsWanted(const PieceWhorl& blocker) {
    if (blocker.TagStartsWith("chocolateBox")) return Counts("chocolateGenerator") || Counts("chocolateEater");
    if (blocker.TagStartsWith("breakableHeart")) return Counts("breakableHeart");  // its halves, too
    for (const Target& target : level.LevelVersion()->LevelTarget()->Targets()) {
      if (FactoryTags::CountsFor(target.tag, blocker.CloneTag())) return Counts(target.tag);
    }
    return false;
  }

  // Each call for a target's tag uses up one. With 2 remaining, the first two calls return true
  // and the third false, so a third cube of that colour is worth only kOtherCube.
  bool Counts(const std::string& tag) {
    const Target* target = level.LevelVersion()->LevelTarget()->GetTarget(tag);
    return target && counted[tag]++ < target->remaining;
  }

  LevelPlay& level;
  WhorlBoard& board;
  double worth = 0;
  // Compared by address only, never read through.
  std::vector<const PieceWhorl*> taken;
  std::map<std::string, int> counted;
};

// Next to a special, so that the new one can be fired with it.
BoardPosition ChooseTapPosition(const Hit& group, const WhorlBoard& board) {
  for (const auto& [position, piece] : group.Pieces()) {
    for (const BoardPosition beside : {position.Left(), position.Right(), position.Below()}) {
      const PieceWhorl* neighbour = board.GetPiece(beside);
      if (neighbour && neighbour->TagStartsWith("special")) return position;
    }
  }
  // With no special to the left, right or below, any cube would do. The group must not be empty.
  return group.Pieces().front().position;
}

// The best group that would be there after this one.
double WorthOfNext(LevelPlay& level, HiddenBoardProcessor& hiddenBoard, const Hit& group, const Look& look) {
  // When the removal fails there is nothing to roll back. Otherwise the groups must be read before
  // RollbackMatch, while the board is still changed.
  if (!hiddenBoard.RemoveMatchUpdateBoard({.hit = group})) return 0;
  double most = 0;
  for (const Hit& next : level.Board().GetGroupsByType(2)) {
    if (next.IsCube()) most = std::max(most, Look(level, look.Taken()).WorthOfGroup(next));
  }
  hiddenBoard.RollbackMatch();
  return most;
}

}  // namespace

std::optional<Hit> FairPlayer::ChooseMove(LevelPlay& level) {
  constexpr double kOverlooked = 0.4;  // of a move's worth, at the most
  constexpr double kNextMove = 0.5;    // what it counts: the board may be another by then
  std::optional<Hit> best;
  double most = 0;
  for (const MoveMessage& move : level.MoveFinder().GetAvailableMoves()) {
    const bool isSpecial = move.hit.IsSpecial();
    if (isSpecial && move.hit.Count() > 1) continue;  // they are in the list one by one, too
    const BoardPosition tap = isSpecial ? move.hit.TapPosition() : ChooseTapPosition(move.hit, level.Board());
    std::optional<Hit> hit = level.Board().FindTapCubesHit(tap);
    if (!hit) continue;
    hit->SetTapPosition(tap);
    Look look(level);
    double worth = isSpecial ? look.WorthOfSpecials(*hit, tap) : look.WorthOfGroup(*hit);
    if (!isSpecial) worth += kNextMove * WorthOfNext(level, hiddenBoard, *hit, look);
    // The absolute value makes a negative worth fall too: 10 may drop to 6, and -3.4 to -4.76.
    // Each judged move draws one number, so the order of the moves matters for what a seed gives.
    worth -= std::abs(worth) * kOverlooked * random.NextDouble();
    // Asking for best first lets a negative worth win when it is the first. Of equals, the earlier
    // stays.
    if (best && worth <= most) continue;
    most = worth;
    best = std::move(hit);
  }
  return best;
}

}  // namespace Corvana::Casual
