#include "board/WhorlBoard.h"

#include <algorithm>

#include "board/ILevel.h"
#include "board/PieceSharedBehavior.h"
#include "engine/base/Errors.h"
#include "foundation/Installed.h"

namespace Corvana::Casual {

PieceWhorl& ChooseByWeight(const std::vector<WeightedPiece>& types, FastRandom& random) {
  if (types.empty()) throw MissingError("the level names no pieces that may drop in");
  float sum = 0;
  for (const WeightedPiece& type : types) sum += type.weight;
  float x = sum * static_cast<float>(random.NextDouble());
  for (const WeightedPiece& type : types) {
    if (type.weight > x) return *type.prototype;
    x -= type.weight;
  }
  return *types.back().prototype;  // rounding took the rest
}

SquareWhorl& WhorlBoard::ReplaceSquare(std::unique_ptr<SquareWhorl> square, BoardPosition position) {
  return static_cast<SquareWhorl&>(Board::ReplaceSquare(std::move(square), position));
}

template <class Use>
void WhorlBoard::EachPiece(Use use) const {
  for (int row = 0; row < Rows(); ++row) {
    for (int column = 0; column < Columns(); ++column) {
      if (PieceWhorl* piece = GetPiece({row, column})) use(*piece);
    }
  }
}

// --- Setting up -----------------------------------------------------------------------------------------------------

void WhorlBoard::SetupBoard() {
  const auto eachCellForPieces = [this](auto use) {
    for (const auto& square : Squares()) {
      const bool isStillThere = GetSquare(square->Position()) == square.get();
      if (isStillThere && square->CanContainPiece()) use(square->Position());
    }
  };
  eachCellForPieces([this](BoardPosition position) {
    if (!GetPiece(position)) ReplacePiece(ChoosePiece(), position);
    GetPiece(position)->OnMoveCompleted();
  });
  eachCellForPieces([this](BoardPosition position) {
    const PieceWhorl* piece = GetPiece(position);
    if (piece && piece->Tag() == "pieceEmpty") RemovePiece(position);
  });
}

PieceWhorl& WhorlBoard::ChoosePiece() { return *ChooseByWeight(pieceTypes, ILevel::Current().Random()).Clone(); }

bool WhorlBoard::CanCollect(BoardPosition position) const {
  const SquareWhorl* square = GetSquare(position);
  return square && square->CanCollectPiece();
}

// --- Taps -----------------------------------------------------------------------------------------------------------

std::optional<Hit> WhorlBoard::FindTapCubesHit(BoardPosition position) const {
  PieceWhorl* piece = GetPiece(position);
  if (!piece || !CanCollect(position)) return std::nullopt;
  Hit hit;
  hit.Add(piece);
  Flood(*piece, hit);
  hit.TrimHit(position);
  return hit;
}

// Depth first: the order in which the pieces come into the hit decides what a large match and a combo do with them.
void WhorlBoard::Flood(PieceWhorl& from, Hit& hit) const {
  const BoardPosition p = from.Position();
  for (const BoardPosition neighbor : {p.Below(), p.Above(), p.Left(), p.Right()}) {
    PieceWhorl* piece = GetPiece(neighbor);
    if (!piece || piece->Type() != from.Type() || !CanCollect(neighbor)) continue;
    if (hit.Contains(neighbor)) continue;
    hit.Add(piece);
    Flood(*piece, hit);
  }
}

void WhorlBoard::RaiseOnHit(const Hit& hit, bool triggerAdjacentHit) {
  const During raising(isRaisingHit);
  std::vector<BoardPosition> told;
  for (const Hit::Struck& struck : hit.Pieces()) told.push_back(struck.position);

  for (const auto& [position, piece] : hit.Pieces()) {
    SquareWhorl* square = GetSquare(position);
    if (!square) continue;
    if (square->CanCollectPiece()) {
      if (triggerAdjacentHit) {
        for (const BoardPosition neighbor : {position.Above(), position.Below(), position.Right(), position.Left()}) {
          if (std::find(told.begin(), told.end(), neighbor) != told.end()) continue;
          told.push_back(neighbor);
          RaiseOnAdjacentHit(hit, neighbor);
        }
      }
      piece->OnHit(hit, 0);
    }
    square->OnHit(hit, 0);
  }
}

void WhorlBoard::RaiseOnAdjacentHit(const Hit& hit, BoardPosition position) {
  SquareWhorl* square = GetSquare(position);
  if (!square) return;
  PieceWhorl* piece = GetPiece(position);
  if (piece && square->CanCollectPiece()) piece->OnAdjacentHit(hit, 0);
  square->OnAdjacentHit(hit, 0);
}

// --- Pieces come and go ---------------------------------------------------------------------------------------------

PieceWhorl& WhorlBoard::ReplacePiece(PieceWhorl& piece, BoardPosition position, bool raiseEvent) {
  PieceWhorl* old = GetPiece(position);
  SetPiece(piece, position);
  if (raiseEvent) {
    GetSquare(position)->OnPieceRemoved(old);
    GetSquare(position)->OnNewPiece(&piece);
  }
  return piece;
}

void WhorlBoard::RaiseOnNewPiece(PieceWhorl& piece, BoardPosition position) { GetSquare(position)->OnNewPiece(&piece); }

void WhorlBoard::RemovePiece(BoardPosition position) {
  PieceWhorl* piece = GetPiece(position);
  if (piece) piece->SetIsOnBoard(false);
  EmptyCell(position);
  if (SquareWhorl* square = GetSquare(position)) square->OnPieceRemoved(piece);
}

void WhorlBoard::LandPiece(PieceWhorl& piece) {
  StopWaitingFor(piece);
  ReplacePiece(piece, piece.Position());
  piece.SetIsLocked(false);
}

void WhorlBoard::StopWaitingFor(PieceWhorl& piece) {
  SquareWhorl* square = GetSquare(piece.Position());
  if (!square || square->WaitingForPiece() != &piece) return;
  square->SetWaitingForPiece(nullptr);
  square->RemoveLock();
}

// --- Searching ------------------------------------------------------------------------------------------------------

SquareWhorl* WhorlBoard::GetSquareBelow(BoardPosition position) const {
  SquareWhorl* square;
  do {
    position = position.Below();
    square = GetSquare(position);
  } while (square && square->Tag() == "hole");
  return square;
}

std::vector<Hit> WhorlBoard::GetGroupsByType(int minimumGroupSize) const {
  std::vector<Hit> groups;
  std::vector<bool> isGrouped(static_cast<size_t>(Rows()) * Columns());
  const auto indexOf = [this](BoardPosition p) { return static_cast<size_t>(p.row) * Columns() + p.column; };
  EachPiece([&](PieceWhorl& piece) {
    if (isGrouped[indexOf(piece.Position())] || !CanCollect(piece.Position())) return;
    Hit hit;
    hit.Add(&piece);
    Flood(piece, hit);
    for (const Hit::Struck& struck : hit.Pieces()) isGrouped[indexOf(struck.position)] = true;
    if (hit.Count() >= minimumGroupSize) groups.push_back(std::move(hit));
  });
  return groups;
}

std::vector<Hit> WhorlBoard::GetSpecialHits(bool mustBeCollectable) const {
  std::vector<Hit> hits;
  EachPiece([&](PieceWhorl& piece) {
    if (!piece.TagStartsWith("special")) return;
    if (!mustBeCollectable || CanCollect(piece.Position())) hits.emplace_back(piece);
  });
  return hits;
}

std::vector<PieceWhorl*> WhorlBoard::GetPiecesOfColor(int color) const {
  std::vector<PieceWhorl*> pieces;
  EachPiece([&](PieceWhorl& piece) {
    if (piece.PieceColor() == color && CanCollect(piece.Position())) pieces.push_back(&piece);
  });
  return pieces;
}

std::vector<PieceWhorl*> WhorlBoard::GetPiecesOfTag(std::string_view tag) const {
  std::vector<PieceWhorl*> pieces;
  EachPiece([&](PieceWhorl& piece) {
    if (piece.Tag() == tag) pieces.push_back(&piece);
  });
  return pieces;
}

std::optional<BoardPosition> WhorlBoard::FindPiece(int id) const {
  std::optional<BoardPosition> found;
  EachPiece([&](const PieceWhorl& piece) {
    if (piece.ID() == id) found = piece.Position();
  });
  return found;
}

PieceWhorl* WhorlBoard::FindFirstPieceWithTag(std::string_view tag) const {
  PieceWhorl* first = nullptr;
  EachPiece([&](PieceWhorl& piece) {
    if (!first && piece.Tag() == tag) first = &piece;
  });
  return first;
}

PieceWhorl* WhorlBoard::FindFirstPieceStartsWithTag(std::string_view prefix) const {
  PieceWhorl* first = nullptr;
  EachPiece([&](PieceWhorl& piece) {
    if (!first && piece.TagStartsWith(prefix)) first = &piece;
  });
  return first;
}

std::optional<BoardPosition> WhorlBoard::GetRandomPosition(bool mustContainCube, FastRandom& generator) const {
  constexpr int kAttempts = 102;
  for (int attempt = 0; attempt < kAttempts; ++attempt) {
    const int row = generator.Next(0, Rows());
    const int column = generator.Next(0, Columns());
    const PieceWhorl* piece = GetPiece({row, column});
    if (!mustContainCube || (piece && piece->TagStartsWith("cube"))) return BoardPosition{row, column};
  }
  return std::nullopt;
}

bool WhorlBoard::IsPositionOnBoard(BoardPosition position) const {
  if (!IsValidPosition(position)) return false;
  const SquareWhorl* square = GetSquare(position);
  if (square && square->Tag() != "hole") return true;
  return !IsPositionTheEdge(position, false) && !IsPositionTheEdge(position, true);
}

bool WhorlBoard::IsPositionTheEdge(BoardPosition position, bool countUp) const {
  do {
    position = countUp ? position.Right() : position.Left();
    if (!IsValidPosition(position)) return true;
  } while (GetSquare(position) && GetSquare(position)->Tag() == "hole");
  return false;
}

// --- Shuffling ------------------------------------------------------------------------------------------------------

bool WhorlBoard::CanShuffleSquare(const SquareWhorl* square) {
  return square && square->CanContainPiece() && square->CanMovePiece();
}

bool WhorlBoard::CanShufflePiece(const PieceWhorl* piece) { return piece && piece->CanBeShuffled(); }

bool WhorlBoard::HasMove() const {
  if (!GetSpecialHits(true).empty()) return true;
  const std::vector<Hit> groups = GetGroupsByType(2);
  return std::any_of(groups.begin(), groups.end(), [](const Hit& group) { return group.IsCube(); });
}

bool WhorlBoard::Shuffle() {
  constexpr int kDeals = 10;
  Layout before;
  EachPiece([&](PieceWhorl& piece) {
    if (CanShuffleSquare(GetSquare(piece.Position())) && CanShufflePiece(&piece))
      before.push_back({piece.Position(), &piece});
  });

  bool hasMove = false;
  Layout now = before;
  for (int deal = 0; deal < kDeals && !hasMove; ++deal) {
    Deal(now);
    hasMove = HasMove();
  }
  if (!hasMove && !MakePair(now)) {
    LayOut(before);
    return false;
  }
  for (const auto& [position, piece] : before) {
    if (GetPiece(position) != piece) RaiseOnNewPiece(*GetPiece(position), position);
  }
  return hasBeenShuffled = true;
}

void WhorlBoard::LayOut(const Layout& layout) {
  for (const auto& [position, piece] : layout) ReplacePiece(*piece, position);
}

void WhorlBoard::Deal(Layout& layout) {
  std::vector<PieceWhorl*> pieces;
  for (const Placed& placed : layout) pieces.push_back(placed.piece);
  for (Placed& placed : layout) {
    const int index = ILevel::Current().Random().Next(0, static_cast<int>(pieces.size()));
    placed.piece = pieces[index];
    pieces.erase(pieces.begin() + index);
  }
  LayOut(layout);
}

// Two cubes come side by side, and the second takes the first one's colour.
bool WhorlBoard::MakePair(Layout& layout) {
  std::vector<PieceWhorl*> cubes;
  for (const Placed& placed : layout) {
    if (placed.piece->Tag() == "cubePiece") cubes.push_back(placed.piece);
  }
  if (cubes.size() < 2) return false;

  const auto swapInto = [&](Placed& place, PieceWhorl* piece) {
    const auto old = std::find_if(layout.begin(), layout.end(), [&](const Placed& p) { return p.piece == piece; });
    std::swap(place.piece, old->piece);
  };
  for (Placed& one : layout) {
    for (Placed& other : layout) {
      if (!one.position.IsNeighbor(other.position)) continue;
      if (!CanCollect(one.position) || !CanCollect(other.position)) continue;
      swapInto(one, cubes[0]);
      swapInto(other, cubes[1]);
      cubes[1]->SetPieceColor(cubes[0]->PieceColor());
      cubes[1]->SetType(cubes[0]->Type());
      if (PieceSharedBehavior* view = cubes[1]->SharedBehavior()) view->SetPiece(*cubes[1]);  // shows its new colour
      LayOut(layout);
      return true;
    }
  }
  return false;
}

}  // namespace Corvana::Casual
