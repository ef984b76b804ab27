/*
 * Shows a piece's colour by swapping the sprite: Show puts the colour into the name pattern and
 * gives the renderer on the same node the sprite of that name.
 */
#include "pieces/PieceSpriteBehavior.h"

#include "board/PieceResources.h"
#include "engine/draw/SpriteRenderer.h"

namespace Corvana::Casual {

COMPONENT(PieceSpriteBehavior)

void PieceSpriteBehavior::Describe(Binder& b) { FIELDS(PieceSpriteBehavior, name, neutral); }

void PieceSpriteBehavior::Show(int color) {
  Owner().Get<SpriteRenderer>()->sprite = PieceResources::GetSprite(NameOf(name, color, neutral));
}

std::string PieceSpriteBehavior::NameOf(std::string pattern, int color, const std::string& neutral) {
  // Only the first "#" is replaced; a pattern without one serves every colour.
  const size_t at = pattern.find('#');
  return at == pattern.npos ? pattern : pattern.replace(at, 1, color > 0 ? std::to_string(color) : neutral);
}

}  // namespace Corvana::Casual
