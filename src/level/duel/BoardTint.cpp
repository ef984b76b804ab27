#include "level/duel/BoardTint.h"

#include "engine/draw/SpriteRenderer.h"
#include "engine/scene/Names.h"
#include "level/play/LevelPlay.h"

namespace Corvana::Casual {

// The pieces take their material along into the next level.
BoardTint::~BoardTint() { *pieces = *border = {}; }

void BoardTint::Show(float grey, Colour colourOfBorder) {
  pieces->effectAmount = grey;
  border->colour = colourOfBorder;
}

void BoardTint::Dress(LevelPlay& level) {
  if (!level.IsPlaying()) return;
  level.BoardView().BoardContainer().Each<SpriteRenderer>(
      [this](SpriteRenderer& renderer) { renderer.material = renderer.Owner().Name() == "rim" ? border : pieces; });
}

}  // namespace Corvana::Casual
