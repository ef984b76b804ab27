/*
 * Builds the special pieces; a special's tag names both its scene template and the factory entry
 * from which Clone spawns its like.
 */
#include "hits/Specials.h"

#include "board/ILevel.h"
#include "board/PieceResources.h"
#include "board/PieceSharedBehavior.h"

namespace Corvana::Casual {

// The template is looked up only if a scene node is wanted; otherwise the base gets null.
Special::Special(std::string tag, int points, bool loadSceneNode)
    : PieceWhorl("special", loadSceneNode ? &PieceResources::GetTemplate(tag)->Make() : nullptr), points(points) {
  SetTag(std::move(tag));
  SetCanBeShuffled(false);
}

PieceWhorl* Special::Clone() {
  PieceWhorl* clone = ILevel::Current().PieceFactory().Spawn(Tag());
  clone->SetPosition(Position());
  if (PieceSharedBehavior* view = clone->SharedBehavior()) {
    view->SetPiece(*clone);
    view->Default();
  }
  return clone;
}

SpecialLightning::SpecialLightning(int color, bool loadSceneNode)
    : Special("specialLightning" + std::to_string(color), 500, loadSceneNode) {
  // Colour 3 gives the tag specialLightning3.
  SetPieceColor(color);
}

}  // namespace Corvana::Casual
