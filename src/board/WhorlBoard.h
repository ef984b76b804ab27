// The board of the running level: what a tap takes, who hears of a hit, and what lies where.
// Everything that looks through the board does so row by row from the bottom, each from the left.
#pragma once

#include <optional>
#include <vector>

#include "board/Board.h"
#include "board/Hit.h"
#include "board/PieceWhorl.h"
#include "board/SquareWhorl.h"
#include "foundation/FastRandom.h"

namespace Corvana::Casual {

// What may drop into the level, and how often compared to the others.
struct WeightedPiece {
  PieceWhorl* prototype;
  float weight;
};
PieceWhorl& ChooseByWeight(const std::vector<WeightedPiece>& types, FastRandom& random);  // one draw

class WhorlBoard : public Board {
 public:
  WhorlBoard(int rows, int columns) : Board(rows, columns) {}

  SquareWhorl* GetSquare(BoardPosition position) const { return static_cast<SquareWhorl*>(Board::GetSquare(position)); }
  PieceWhorl* GetPiece(BoardPosition position) const { return static_cast<PieceWhorl*>(Board::GetPiece(position)); }
  SquareWhorl& ReplaceSquare(std::unique_ptr<SquareWhorl> square, BoardPosition position);

  // --- Setting up: the piece types, the squares, the level's own pieces, then the rest by chance
  void AddPieceType(PieceWhorl& prototype, float weight) { pieceTypes.push_back({&prototype, weight}); }
  const std::vector<WeightedPiece>& PieceTypes() const { return pieceTypes; }
  void SetupBoard();
  PieceWhorl& ChoosePiece();

  // --- Taps
  std::optional<Hit> FindTapCubesHit(BoardPosition position) const;  // everything of one type that hangs together there
  // Each piece of the hit and its square hear of it; before them, with `triggerAdjacentHit`, the cells around.
  void RaiseOnHit(const Hit& hit, bool triggerAdjacentHit);
  bool IsRaisingHit() const { return isRaisingHit; }

  // --- Pieces come and go
  PieceWhorl& ReplacePiece(PieceWhorl& piece, BoardPosition position, bool raiseEvent = false);
  void RaiseOnNewPiece(PieceWhorl& piece, BoardPosition position);
  void RemovePiece(BoardPosition position);
  void LandPiece(PieceWhorl& piece);       // a falling piece comes to stand on the square that waits for it
  void StopWaitingFor(PieceWhorl& piece);  // that square is free again

  // --- Searching
  SquareWhorl* GetSquareBelow(BoardPosition position) const;  // the next one that is no hole to fall through
  std::vector<Hit> GetGroupsByType(int minimumGroupSize) const;
  std::vector<Hit> GetSpecialHits(bool mustBeCollectable) const;  // each special alone
  std::vector<PieceWhorl*> GetPiecesOfColor(int color) const;     // those that can be collected
  std::vector<PieceWhorl*> GetPiecesOfTag(std::string_view tag) const;
  std::optional<BoardPosition> FindPiece(int id) const;  // where it lies; none while it falls
  PieceWhorl* FindFirstPieceWithTag(std::string_view tag) const;
  PieceWhorl* FindFirstPieceStartsWithTag(std::string_view prefix) const;
  bool HasPieceWithTag(std::string_view tag) const { return FindFirstPieceWithTag(tag); }
  bool HasSpecialPieces() const { return FindFirstPieceStartsWithTag("special"); }
  std::optional<BoardPosition> GetRandomPosition(bool mustContainCube, FastRandom& generator) const;
  std::optional<BoardPosition> GetRandomPosition(bool mustContainCube) {
    return GetRandomPosition(mustContainCube, random);
  }
  bool IsPositionOnBoard(BoardPosition position) const;  // a gap counts when its row goes on at both sides of it

  // --- Shuffling. The views are moved by the caller.
  static bool CanShuffleSquare(const SquareWhorl* square);
  static bool CanShufflePiece(const PieceWhorl* piece);
  // Deals until there is a move, else makes one by recolouring a cube. False when even that is impossible: the level is
  // out of moves, and the board stays as it was.
  bool Shuffle();
  bool HasBeenShuffled() const { return hasBeenShuffled; }  // in this level
  bool HasMove() const;

  // --- While it is locked, taps do nothing, the move finder waits, and the turn doesn't end
  void AddLock() { ++lockCount; }
  void RemoveLock() { lockCount = lockCount > 0 ? lockCount - 1 : 0; }
  void RemoveAllLocks() { lockCount = 0; }
  bool IsLocked() const { return lockCount > 0; }
  int LockCount() const { return lockCount; }

  FastRandom& Random() { return random; }  // for what doesn't decide the level

 private:
  struct Placed {
    BoardPosition position;
    PieceWhorl* piece;
  };
  using Layout = std::vector<Placed>;  // of the pieces that a shuffle moves

  template <class Use>
  void EachPiece(Use use) const;
  bool CanCollect(BoardPosition position) const;
  void Flood(PieceWhorl& from, Hit& hit) const;
  void RaiseOnAdjacentHit(const Hit& hit, BoardPosition position);
  bool IsPositionTheEdge(BoardPosition position, bool countUp) const;
  void Deal(Layout& layout);  // one draw for each piece
  void LayOut(const Layout& layout);
  bool MakePair(Layout& layout);

  std::vector<WeightedPiece> pieceTypes;
  int lockCount = 0;
  bool isRaisingHit = false;
  bool hasBeenShuffled = false;
  FastRandom random;
};

}  // namespace Corvana::Casual
