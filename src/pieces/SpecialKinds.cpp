// The specials, as the factory makes them. What they are and do: hits/Specials.h.
#include "board/Placeholders.h"
#include "hits/Specials.h"
#include "pieces/PieceKind.h"

namespace Corvana::Casual {

namespace {

template <class Special>
std::unique_ptr<PieceWhorl> Make(const PieceKind&, bool loadSceneNode) {
  return std::make_unique<Special>(loadSceneNode);
}

std::unique_ptr<PieceWhorl> MakeLightning(const PieceKind& kind, bool loadSceneNode) {
  return std::make_unique<SpecialLightning>(kind.tag.back() - '0', loadSceneNode);
}

// A lightning draws once for each piece of its colour: a colour left over from an earlier level would change the game.
void SetColor(PieceWhorl& special, const PieceTag& tag) { special.SetPieceColor(tag.colour); }

void Add(const std::string& tag, int poolSize, decltype(PieceKind::make) make) {
  PieceKind::Register({.tag = tag, .sceneNode = tag, .poolSize = poolSize, .make = make, .setUp = SetColor});
}

const bool kAdded = [] {
  Add("specialBomb", 20, Make<SpecialBomb>);
  Add("specialBlastHorizontal", 20, Make<SpecialBlastHorizontal>);
  Add("specialBlastVertical", 20, Make<SpecialBlastVertical>);
  for (int color = 1; color <= 5; ++color) Add("specialLightning" + std::to_string(color), 3, MakeLightning);
  return true;
}();

}  // namespace

}  // namespace Corvana::Casual
