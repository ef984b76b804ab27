/*
 * Adds a hurry animation, a warning sound and a last-tap notice to the ring and count of
 * HeaderCountDownBehaviour. Update looks at the time left in each frame, so attentionHasStarted
 * and audioHasStarted keep the animation and the sound from starting over and over. Reset clears
 * both for another turn.
 */
#include "level/duel/HeaderCountDown2Behaviour.h"

#include "engine/scene/Names.h"
#include "foundation/Game.h"
#include "level/duel/Duel.h"
#include "level/play/LevelPlay.h"

namespace Corvana::Casual {

COMPONENT(HeaderCountDown2Behaviour)

namespace {
constexpr double kHurrySeconds = 10;
constexpr std::string_view kTimerSound = "sfx-timer-out";
}  // namespace

void HeaderCountDown2Behaviour::Describe(Binder& b) {
  HeaderCountDownBehaviour::Describe(b);
  FIELDS(HeaderCountDown2Behaviour, animator, textLastTap);
}

void HeaderCountDown2Behaviour::Created() {
  // Taken before Update can turn the ring red, so that the scene's own colour can be restored.
  defaultColor = countDownFill->colour;
  LevelPlay& level = *Game::Instance().LevelPlay();
  level.BoardProcessor().Attach(*this);
  level.OnCountDownAttention.Add(this, [this](bool isWanted) { isWanted ? StartAttention() : StopAttention(); });
}

void HeaderCountDown2Behaviour::Update() {
  LevelPlay& level = *Game::Instance().LevelPlay();
  if (!level.IsPlaying() || !level.Duel()) return;
  const double left = level.Duel()->TimeRemainingSeconds();
  // countDownEnabled holds back the red ring and the attention that Update starts, but not the
  // sound below.
  const bool isLate = level.countDownEnabled && left <= kHurrySeconds;
  if (isLate) StartAttention();
  ShowTime(isLate ? Colour{1, 0, 0} : defaultColor);
  constexpr double kSoundSeconds = 4.8;
  if (!audioHasStarted && left > 0 && left <= kSoundSeconds) {
    level.PlaySound(kTimerSound);
    audioHasStarted = true;
  }
}

void HeaderCountDown2Behaviour::CountDownMove() {
  LevelPlay& level = *Game::Instance().LevelPlay();
  // Tested before the count goes down: the step from 3 to 2 is animated, that from 2 to 1 isn't.
  if (level.Duel()->TimeRemainingSeconds() > kHurrySeconds && currentMoves > 2) {
    animator->Play("DecreaseTapNumber", 0, 0);
  }
  HeaderCountDownBehaviour::CountDownMove();
  // Needs the new count, so it follows the base's call: the last tap silences the warning.
  if (audioHasStarted && currentMoves == 0) level.StopSound(kTimerSound);
}

void HeaderCountDown2Behaviour::OnProcessingCompleted() {
  if (currentMoves == 1 && ILevel::Current().LocalPlayerIsActive()) animator->Play("LastTap");
}

// Not virtual: the inherited Initialize calls the base's Reset, which only shows the full number
// of taps.
void HeaderCountDown2Behaviour::Reset() {
  audioHasStarted = false;
  StopAttention();
  textMoves->Owner().SetActive(true);
  textLastTap->SetActive(false);
  HeaderCountDownBehaviour::Reset();
}

void HeaderCountDown2Behaviour::Continue(int movesLeft) {
  ShowMoves(movesLeft);
  ShowTime(defaultColor);
  // If the time is already short, Update starts the attention again.
  StopAttention();
}

void HeaderCountDown2Behaviour::StartAttention() {
  if (!std::exchange(attentionHasStarted, true)) animator->Play("Attention");
}

void HeaderCountDown2Behaviour::StartShortAttention() {
  StartAttention();
  StartSteplet(StopAttentionSoon());
}

Steplet HeaderCountDown2Behaviour::StopAttentionSoon() {
  co_await Seconds(3);
  StopAttention();
}

void HeaderCountDown2Behaviour::StopAttention() {
  attentionHasStarted = false;
  animator->Play("Default");
  animator->Play("AttentionDefault");
}

}  // namespace Corvana::Casual
