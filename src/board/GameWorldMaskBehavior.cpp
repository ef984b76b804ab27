/*
 * Covers the board with copies of one tile and one edge strip per cell, and its surroundings with
 * four bands. Two switches work independently: Show activates the nodes, while a tile's renderer
 * holds whether its cell is dark, so cells can be opened before or after showing. Update derives
 * the strips from the tiles. Initialize has to run before the rest, as it makes the masks.
 */
#include "board/GameWorldMaskBehavior.h"

#include "board/ILevel.h"
#include "board/WhorlBoard.h"
#include "board/WhorlBoardView.h"
#include "engine/scene/Names.h"
#include "foundation/AppSettings.h"

namespace Corvana::Casual {

COMPONENT(GameWorldMaskBehavior)

namespace {
constexpr float kMaskDepth = -1.5f;  // before every piece
constexpr float kPieceRise = 0.08f;  // pieces reach so far above their cells, and are covered there by the next row
}  // namespace

// --- One cell -------------------------------------------------------------------------------------------------------

SquareMask::SquareMask(Node& tile, Node& edge, BoardPosition position, Node& container)
    : tile(&tile), edge(&edge), position(position) {
  tile.SetName("squareMask" + position.Key());
  const Vec3 place = ILevel::Current().BoardView().GetDefaultPiecePosition(position);
  for (Node* node : {&tile, &edge}) node->SetParent(&container);
  tile.SetWorldPosition({place.x, place.y, kMaskDepth});
  constexpr float kBehindItsPiece = 0.001f;
  // For a square of 1 this is 0.46 above the piece's place. Initialize later lifts everything by
  // kPieceRise to 0.54, the middle of the stretch from 0.5 to 0.58 by which a tile of that size
  // reaches beyond its cell. The piece above lies 0.01 deeper, so an offset of 0.001 keeps the
  // strip between the two.
  edge.SetWorldPosition({place.x, place.y + (AppSettings::kSquareSize - kPieceRise) / 2, place.z + kBehindItsPiece});
  DarkenEdge(false);
  Show(false);
}

void SquareMask::Show(bool isShown) {
  tile->SetActive(isShown);
  edge->SetActive(isShown);
}

bool SquareMask::IsDark() const { return tile->Get<SpriteRenderer>()->IsOn(); }

void SquareMask::Reset() {
  ConfigureBackground(true);
  DarkenEdge(false);
}

void SquareMask::DarkenEdge(bool isDark) { edge->Get<SpriteRenderer>()->SetOn(isDark); }

void SquareMask::ConfigureBackground(bool maskEnabled) { tile->Get<SpriteRenderer>()->SetOn(maskEnabled); }

// --- All of them ----------------------------------------------------------------------------------------------------

void GameWorldMaskBehavior::Describe(Binder& b) {
  FIELDS(GameWorldMaskBehavior, squareMask, edge, topMask, rightMask, bottomMask, leftMask);
}

void GameWorldMaskBehavior::Initialize() {
  ILevel& level = ILevel::Current();
  const WhorlBoard& board = level.Board();
  Owner().SetParent(&level.ContainerWorld());
  for (int row = 0; row < board.Rows(); ++row) {
    for (int column = 0; column < board.Columns(); ++column) {
      // Added row by row, the order on which the index in GetSquareMask depends.
      squareMasks.emplace_back(squareMask->Copy(), edge->Copy(), BoardPosition{row, column}, Owner());
    }
  }
  squareMask->SetActive(false);
  edge->SetActive(false);

  constexpr float kThickness = 30;
  constexpr float kHalfSquare = AppSettings::kSquareSize / 2;
  const Vec3 lowerLeft = level.BoardView().GetDefaultSquarePosition({0, 0});
  const Vec3 upperRight = level.BoardView().GetDefaultSquarePosition({board.Rows() - 1, board.Columns() - 1});
  // The two places are the middles of the corner squares, so half a square is missing at either
  // side: 9 columns of 1 without spacing give 8 + 1.
  const float width = upperRight.x - lowerLeft.x + AppSettings::kSquareSize;
  // For a square of 1 this is 15.5, which puts the inner border of a band 0.5 from that middle,
  // right at the square's outer border.
  const float outside = kHalfSquare + kThickness / 2;  // from an outer square to the middle of a band
  PlaceBand(*topMask, "maskTop", {width, kThickness}, {0, upperRight.y + outside});
  PlaceBand(*rightMask, "maskRight", {kThickness, kThickness}, {upperRight.x + outside, 0});
  PlaceBand(*bottomMask, "maskBottom", {width, kThickness}, {0, lowerLeft.y - outside});
  PlaceBand(*leftMask, "maskLeft", {kThickness, kThickness}, {lowerLeft.x - outside, 0});
  // Comes last, because the tiles and bands were given world positions above and have to be
  // carried along from there.
  Owner().SetWorldPosition(Owner().WorldPosition() + Vec3(0, kPieceRise));  // with all of them
}

void GameWorldMaskBehavior::PlaceBand(Node& band, const char* name, Vec2 size, Vec2 centre) {
  band.SetName(name);
  band.SetParent(&Owner());
  band.SetScale({size.x, size.y, 1});
  band.SetWorldPosition({centre.x, centre.y, kMaskDepth});
  band.SetActive(false);
}

void GameWorldMaskBehavior::Show(bool isShown) {
  for (SquareMask& mask : squareMasks) mask.Show(isShown);
  for (const auto& band : {topMask, rightMask, bottomMask, leftMask}) band->SetActive(isShown);
}

void GameWorldMaskBehavior::Update() {
  // Show switches the bands and the tiles together, so one band tells whether the mask is shown.
  if (!topMask->IsActive()) return;
  for (SquareMask& mask : squareMasks) {
    const SquareMask* above = GetSquareMask(mask.Position().Above());
    // With 2.4 and 3.4 bright and 4.4 dark, only 3.4 gets a strip: 2.4 has a bright cell above it.
    // In the top row there is no mask above, which counts as dark.
    mask.DarkenEdge(!mask.IsDark() && (!above || above->IsDark()));
  }
}

void GameWorldMaskBehavior::Reset() {
  // Darkens the cells again but leaves the mask shown or hidden as it is.
  for (SquareMask& mask : squareMasks) mask.Reset();
}

SquareMask* GameWorldMaskBehavior::GetSquareMask(BoardPosition position) {
  if (!ILevel::Current().Board().IsValidPosition(position)) return nullptr;
  return &squareMasks[position.row * ILevel::Current().Board().Columns() + position.column];
}

}  // namespace Corvana::Casual
