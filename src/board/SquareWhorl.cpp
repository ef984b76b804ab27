#include "board/SquareWhorl.h"

#include <array>

#include "board/ILevel.h"
#include "board/PieceResources.h"
#include "board/WhorlBoard.h"
#include "engine/assets/Library.h"
#include "engine/draw/SpriteRenderer.h"

namespace Corvana::Casual {

namespace {

// Which picture a tile shows, and how far it is turned, by the gaps around it. The index counts 8 for a gap above, 4
// for one below, 2 for one at the left and 1 for one at the right. "tall" reaches higher, for the tops of the cubes.
struct TileShape {
  std::string_view sprite;  // none shows nothing
  float degrees = 0;
};

constexpr std::array<TileShape, 16> kSolidShapes{{{"solid-0000"},
                                                  {"solid-0000"},
                                                  {"solid-0000"},
                                                  {"solid-0000"},
                                                  {"solid-0000"},
                                                  {"solid-1000", 270},
                                                  {"solid-1000", 180},
                                                  {"solid-1100", 180},
                                                  {"solid-0000-tall"},
                                                  {"solid-0100-tall"},
                                                  {"solid-1000-tall"},
                                                  {"solid-1100-tall"},
                                                  {"solid-0000-tall"},
                                                  {"solid-0110-tall"},
                                                  {"solid-1001-tall"},
                                                  {"solid-1111-tall"}}};

constexpr std::array<TileShape, 16> kHoleShapes{{{"hole-1111-tall"},
                                                 {"hole-0011-tall"},
                                                 {"hole-1100-tall"},
                                                 {},
                                                 {"hole-1100"},
                                                 {"hole-1000", 90},
                                                 {"hole-1000"},
                                                 {},
                                                 {"hole-0110-tall"},
                                                 {"hole-0001-tall"},
                                                 {"hole-0010-tall"},
                                                 {},
                                                 {},
                                                 {},
                                                 {},
                                                 {}}};

}  // namespace

SquareHole::SquareHole() {
  SetTag("hole");
  SetCanContainPiece(false);
  SetCanMovePiece(false);
}

SquareHoleBlock::SquareHoleBlock() {
  SetTag("holeBlock");
  SetCanContainPiece(false);
  SetCanMovePiece(false);
}

bool SquareWhorl::IsHole(const Square* square) {
  return !square || square->Tag() == "hole" || square->Tag() == "holeBlock";
}

void SquareWhorl::OnNewPiece(PieceWhorl* piece) { observers.Raise(&ISquareObserver::OnNewPiece, piece); }
void SquareWhorl::OnPieceRemoved(PieceWhorl* piece) { observers.Raise(&ISquareObserver::OnPieceRemoved, piece); }
void SquareWhorl::OnHit(const Hit& hit, float delay) { observers.Raise(&ISquareObserver::OnHit, hit, delay); }
void SquareWhorl::OnAdjacentHit(const Hit& hit, float delay) {
  observers.Raise(&ISquareObserver::OnAdjacentHit, hit, delay);
}

void SquareWhorl::InitSceneNode() {
  Node& tile = PieceResources::GetTemplate("tile")->Make();
  tile.SetParent(&ILevel::Current().ContainerWorld());
  SetSceneNode(&tile);
  ConfigureBackground(IsHole(this));
}

void SquareWhorl::ConfigureBackground(bool isHole) {
  const WhorlBoard& board = ILevel::Current().Board();
  const auto gap = [&](BoardPosition neighbor) { return IsHole(board.GetSquare(neighbor)) ? 1 : 0; };
  const BoardPosition p = Position();
  const int gaps = gap(p.Above()) * 8 + gap(p.Below()) * 4 + gap(p.Left()) * 2 + gap(p.Right());
  const TileShape& shape = (isHole ? kHoleShapes : kSolidShapes)[gaps];

  // Below all grounds lie all rims, and below these all shadows: what reaches into a neighbour disappears. With no gap
  // around, not even at a corner, that is all of them.
  bool isInside = !isHole && gaps == 0;
  for (const int row : {-1, 1}) {
    for (const int column : {-1, 1}) isInside = isInside && !gap(p + BoardPosition{row, column});
  }
  Node& tile = *SceneNode();
  tile.At("shadow")->SetActive(!isHole && !isInside);
  const auto showPart = [&](const char* name, std::string_view ending, bool isSeen) {
    Node& part = *tile.At(name);
    part.SetActive(isSeen);
    if (!isSeen) return;
    part.SetRotation(Quaternion::Degrees(shape.degrees));
    part.Get<SpriteRenderer>()->sprite = Library::Require<Sprite>(std::string(shape.sprite) + std::string(ending));
  };
  showPart("ground", "", !shape.sprite.empty());
  showPart("rim", "-rim", !shape.sprite.empty() && !isInside);
}

}  // namespace Corvana::Casual
