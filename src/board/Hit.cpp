/*
 * Gathers the pieces that one move strikes and works out which special comes of them and where.
 * Add stores each piece with the position it had then, and the lookups by cell or column go by
 * that stored position, even if the piece has moved since. TrimHit cuts a hit of specials down to
 * a pair. The cube at which the special appears is settled once and then kept.
 */
#include "board/Hit.h"

#include <algorithm>

#include "board/PieceWhorl.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"

namespace Corvana::Casual {

namespace {

constexpr int kColorWithoutLightning = 6;  // lightnings come in the colours 1 to 5

struct HitIds {
  int last = 0;  // only ever grows: a piece tells by it whether a hit is new to it
};

}  // namespace

CubeSymbol SymbolOfGroup(int size, int color) {
  const CurrentSettings& settings = AppSettings::Current();
  // The highest minimum is tested first, since a group that reaches it reaches the lower ones too.
  // With minimums of 5, 7 and 9 for blast, bomb and lightning, 8 cubes give a bomb, and 9 a
  // lightning, or a bomb in colour 6.
  if (size >= settings.groupMinimumLightning) {
    return color == kColorWithoutLightning ? CubeSymbol::Bomb : CubeSymbol::Lightning;
  }
  if (size >= settings.groupMinimumBomb) return CubeSymbol::Bomb;
  if (size >= settings.groupMinimumBlast) return CubeSymbol::Blast;
  return CubeSymbol::Default;
}

// Raised before it is read, so the first hit gets 1.
Hit::Hit() : id(++Game::Instance().Owned<HitIds>().last) {}

Hit::Hit(PieceWhorl& piece) : Hit() {
  Add(&piece);
  tapPosition = piece.Position();
}

// --- Its pieces -----------------------------------------------------------------------------------------------------

PieceWhorl* Hit::GetPiece(BoardPosition position) const {
  for (const Struck& struck : pieces) {
    if (struck.position == position) return struck.piece;
  }
  return nullptr;
}

bool Hit::Contains(const PieceWhorl& piece) const { return Contains(piece.Position()); }

bool Hit::IsNeighbor(BoardPosition position) const {
  return std::any_of(pieces.begin(), pieces.end(), [&](const Struck& s) { return s.position.IsNeighbor(position); });
}

PieceWhorl* Hit::GetLowestPieceInColumn(int column) const {
  const Struck* lowest = nullptr;
  for (const Struck& struck : pieces) {
    if (struck.position.column != column) continue;
    if (!lowest || struck.position.row < lowest->position.row) lowest = &struck;
  }
  return lowest ? lowest->piece : nullptr;
}

PieceWhorl* Hit::GetHighestPieceInColumn(int column) const {
  const Struck* highest = nullptr;
  for (const Struck& struck : pieces) {
    if (struck.position.column != column) continue;
    if (!highest || struck.position.row > highest->position.row) highest = &struck;
  }
  return highest ? highest->piece : nullptr;
}

void Hit::Add(PieceWhorl* piece) {
  // Duplicates are judged by position: a second piece on a cell that was already struck is
  // dropped.
  if (!piece || Contains(piece->Position())) return;
  // Here the last piece added decides: points and colour are overwritten each time, the multiplier
  // only by one above 1.
  if (piece->Multiplier() > 1) multiplier = piece->Multiplier();
  points = piece->Points();
  color = piece->PieceColor();
  if (piece->TagStartsWith("special")) {
    isSpecial = true;
    CountSpecial(*piece, 1);
  }
  if (piece->TagStartsWith("cubeSpecial")) ++cubedSpecialCount;
  if (piece->TagStartsWith("cube")) isCube = true;
  rowMin = std::min(rowMin, piece->Row());
  rowMax = std::max(rowMax, piece->Row());
  columnMin = std::min(columnMin, piece->Column());
  columnMax = std::max(columnMax, piece->Column());
  pieces.push_back({piece->Position(), piece});
  ++piecesCount;
}

void Hit::Remove(const PieceWhorl& piece) {
  // Goes by the piece's present position, so it must not have moved since Add. Only the list
  // shrinks; piecesCount, the bounds and the counts of specials stay as they were.
  std::erase_if(pieces, [&](const Struck& struck) { return struck.position == piece.Position(); });
}

void Hit::CountSpecial(const PieceWhorl& piece, int change) {
  if (piece.Tag() == "specialBomb") bombCount += change;
  if (piece.Tag() == "specialBlastVertical") blastVerticalCount += change;
  if (piece.Tag() == "specialBlastHorizontal") blastHorizontalCount += change;
  if (piece.TagStartsWith("specialLightning")) lightningCount += change;
}

void Hit::TrimHit(BoardPosition tapped) {
  if (!isSpecial || pieces.size() < 3) return;
  bool hasPartner = false;
  // Keeps the tapped piece and the first of its neighbours in the list. With 2.2 tapped and 2.2,
  // 2.3, 3.2 and 2.4 in the hit, 2.2 and 2.3 remain.
  std::erase_if(pieces, [&](const Struck& struck) {
    if (struck.position == tapped) return false;
    if (!hasPartner && struck.position.IsNeighbor(tapped)) {
      hasPartner = true;
      return false;
    }
    // Taken back, so that the counts describe the remaining pair.
    CountSpecial(*struck.piece, -1);
    return true;
  });
}

// --- The special that comes of it -----------------------------------------------------------------------------------

bool Hit::WillSpawnReturnPiece() const { return std::ssize(pieces) >= AppSettings::Current().groupMinimumBlast; }

CubeSymbol Hit::GetSpecialReturnPieceSymbol() const { return SymbolOfGroup(static_cast<int>(pieces.size()), color); }

const Hit::Struck* Hit::FindPlainCubeAt(BoardPosition position) const {
  for (const Struck& struck : pieces) {
    // Add lets in a position only once, so the first match settles it, even if that piece is no
    // plain cube.
    if (struck.position == position) return struck.piece->Tag() == "cubePiece" ? &struck : nullptr;
  }
  return nullptr;
}

const Hit::Struck* Hit::FindPlainCubeAround(BoardPosition p) const {
  for (const BoardPosition neighbor : {p.Above(), p.Right(), p.Below(), p.Left()}) {
    if (const Struck* cube = FindPlainCubeAt(neighbor)) return cube;
  }
  return nullptr;
}

const Hit::Struck* Hit::ChooseConsolidation() const {
  const BoardPosition p = tapPosition;
  // Searches outwards from the tap: its own cell, the four beside it, the neighbours of those, and
  // at last the first plain cube in the list. Within a ring the order of directions decides: for a
  // tap at 3.3 and cubes at 5.3 and 3.5, 5.3 wins, because Above is tried first.
  if (const Struck* cube = FindPlainCubeAt(p)) return cube;
  if (const Struck* cube = FindPlainCubeAround(p)) return cube;
  for (const BoardPosition neighbor : {p.Above(), p.Right(), p.Below(), p.Left()}) {
    if (const Struck* cube = FindPlainCubeAround(neighbor)) return cube;
  }
  for (const Struck& struck : pieces) {
    if (struck.piece->Tag() == "cubePiece") return &struck;
  }
  return nullptr;
}

std::optional<BoardPosition> Hit::ConsolidationPosition() {
  if (!consolidation) {
    // Copied, since a pointer into the list wouldn't outlast a later Add or Remove. If no plain
    // cube is found it stays empty, and the next call searches again.
    if (const Struck* chosen = ChooseConsolidation()) consolidation = *chosen;
  }
  return consolidation ? std::optional(consolidation->position) : std::nullopt;
}

void Hit::SetConsolidationPiece(BoardPosition position) {
  // The first choice stands, so this has no effect once ConsolidationPosition has found a cube.
  // Unlike that search, it accepts a piece of whatever tag.
  if (!consolidation && Contains(position)) consolidation = {position, GetPiece(position)};
}

// Asks for the position first, because that call makes the choice if none was made yet.
PieceWhorl* Hit::ConsolidationPiece() { return ConsolidationPosition() ? consolidation->piece : nullptr; }

}  // namespace Corvana::Casual
