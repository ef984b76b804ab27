/*
 * Colours and empties the ring by the duel's remaining time, and keeps the number of taps.
 * Initialize stores the total to which Reset returns, so it comes before the first turn.
 */
#include "level/duel/HeaderCountDownBehaviour.h"

#include <algorithm>

#include "engine/base/Palette.h"
#include "engine/scene/Names.h"
#include "foundation/Game.h"
#include "level/duel/Duel.h"
#include "level/play/LevelPlay.h"

namespace Corvana::Casual {

COMPONENT(HeaderCountDownBehaviour)

void HeaderCountDownBehaviour::Describe(Binder& b) { FIELDS(HeaderCountDownBehaviour, countDownFill, textMoves); }

void HeaderCountDownBehaviour::Update() {
  constexpr double kSoon = 10, kVerySoon = 5;
  const LevelPlay& level = *Game::Instance().LevelPlay();
  if (!level.IsPlaying() || !level.Duel()) return;
  const double left = level.Duel()->TimeRemainingSeconds();
  // The limits belong to the more urgent colour: exactly 10 seconds is yellow, exactly 5 is red.
  ShowTime(PaletteColour(left > kSoon ? "green-light" : left > kVerySoon ? "yellow-light" : "red"));
}

void HeaderCountDownBehaviour::ShowTime(Colour colour) {
  countDownFill->colour = colour;
  // Needs a duel, which Update has checked. Below zero the ring stays empty.
  countDownFill->fillAmount = std::max(Game::Instance().LevelPlay()->Duel()->TimeRemainingPercentage(), 0.0f);
}

void HeaderCountDownBehaviour::Initialize(int newTotalMoves) {
  totalMoves = newTotalMoves;
  Reset();
}

void HeaderCountDownBehaviour::ShowMoves(int moves) {
  currentMoves = moves;
  textMoves->text = std::to_string(moves);
}

}  // namespace Corvana::Casual
