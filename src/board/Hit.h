// What a tap takes, or what a special strikes: pieces with the cells they stood on, in the order they were found. A hit
// is a plain value: board, pieces and squares look at it, and the animator that plays it keeps its own copy.
#pragma once

#include <optional>
#include <vector>

#include "board/BoardPosition.h"

namespace Corvana::Casual {

class PieceWhorl;

// The special that a group of cubes makes, as its cubes show it.
enum class CubeSymbol { Default, Bomb, Blast, Lightning };
CubeSymbol SymbolOfGroup(int size, int color);  // by the sizes that hold in the running level

// What a hit would do to a piece, when the computer player only thinks of it.
struct HiddenHitResult {
  bool removeFromBoard = false;
  int points = 0;
};

class Hit {
 public:
  struct Struck {
    BoardPosition position;  // its cell when it was added; it may be gone from there by now
    PieceWhorl* piece;
  };

  Hit();                            // empty, with a number of its own
  explicit Hit(PieceWhorl& piece);  // the same with this piece alone, tapped where it stands

  // --- Its pieces
  const std::vector<Struck>& Pieces() const { return pieces; }
  int Count() const { return piecesCount; }            // all that were ever added: trimming and removing don't lower it
  PieceWhorl* GetPiece(BoardPosition position) const;  // none if the hit doesn't hold that cell
  PieceWhorl* FirstPiece() const { return pieces.empty() ? nullptr : pieces.front().piece; }
  bool Contains(BoardPosition position) const { return GetPiece(position) != nullptr; }
  bool Contains(const PieceWhorl& piece) const;  // by the cell that it stands on
  bool IsNeighbor(BoardPosition position) const;
  int RowMin() const { return rowMin; }  // the bounds of all that were ever added
  int RowMax() const { return rowMax; }
  int ColumnMin() const { return columnMin; }
  int ColumnMax() const { return columnMax; }
  PieceWhorl* GetLowestPieceInColumn(int column) const;
  PieceWhorl* GetHighestPieceInColumn(int column) const;
  void Add(PieceWhorl* piece);  // a missing piece and a cell already held are passed over
  void Remove(const PieceWhorl& piece);
  // Of three and more touching specials, a tap fires the tapped one and the first one beside it.
  void TrimHit(BoardPosition tapped);

  // --- What it is made of
  bool IsSpecial() const { return isSpecial; }                       // holds a special
  bool IsCube() const { return isCube; }                             // holds a cube
  bool IsGroupOfCubes() const { return isCube && piecesCount > 1; }  // a lightning strikes its cubes one by one
  int PieceColor() const { return color; }
  int Multiplier() const { return multiplier; }  // 0 for none
  void ForceMultiplier(int value) { multiplier = value; }
  int Score() const { return static_cast<int>(pieces.size()) * points; }
  int CubedSpecialCount() const { return cubedSpecialCount; }
  int BombCount() const { return bombCount; }
  int BlastHorizontalCount() const { return blastHorizontalCount; }
  int BlastVerticalCount() const { return blastVerticalCount; }
  int BlastCount() const { return blastVerticalCount + blastHorizontalCount; }
  int LightningCount() const { return lightningCount; }

  // --- Where it comes from
  int Id() const { return id; }
  BoardPosition TapPosition() const { return tapPosition; }
  void SetTapPosition(BoardPosition position) { tapPosition = position; }
  int SpecialSourceID() const { return specialSourceID; }  // the special that strikes; 0 for a tap
  void SetSpecialSourceID(int pieceId) { specialSourceID = pieceId; }

  // --- The special that comes of it
  bool WillSpawnReturnPiece() const;  // it is large enough for a rocket
  CubeSymbol GetSpecialReturnPieceSymbol() const;
  // The plain cube in which a large group gathers, as near to the tap as can be; none without a plain cube. Settled
  // when it is first asked for.
  PieceWhorl* ConsolidationPiece();
  std::optional<BoardPosition> ConsolidationPosition();
  void SetConsolidationPiece(BoardPosition position);  // one of its cells, unless it is settled already

 private:
  void CountSpecial(const PieceWhorl& piece, int change);
  const Struck* FindPlainCubeAt(BoardPosition position) const;
  const Struck* FindPlainCubeAround(BoardPosition position) const;
  const Struck* ChooseConsolidation() const;

  std::vector<Struck> pieces;
  int piecesCount = 0;
  int points = 0;  // of the piece added last
  int color = 0;
  int multiplier = 0;
  int bombCount = 0, blastVerticalCount = 0, blastHorizontalCount = 0, lightningCount = 0, cubedSpecialCount = 0;
  int rowMin = 1000, rowMax = -1, columnMin = 1000, columnMax = -1;
  bool isSpecial = false, isCube = false;
  int id = 0;
  int specialSourceID = 0;
  BoardPosition tapPosition = kNowhere;
  std::optional<Struck> consolidation;
};

}  // namespace Corvana::Casual
