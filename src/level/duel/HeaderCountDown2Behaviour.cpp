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
  b.Field("animator", &HeaderCountDown2Behaviour::animator);
  b.Field("countDownFill", &HeaderCountDown2Behaviour::countDownFill);
  b.Field("textMoves", &HeaderCountDown2Behaviour::textMoves);
  b.Field("textLastTap", &HeaderCountDown2Behaviour::textLastTap);
}

void HeaderCountDown2Behaviour::Created() {
  defaultColor = countDownFill->colour;
  LevelPlay& level = *Game::Instance().LevelPlay();
  level.BoardProcessor().Attach(*this);
  level.OnCountDownAttention.Add(this, [this](bool isWanted) { isWanted ? StartAttention() : StopAttention(); });
}

void HeaderCountDown2Behaviour::Update() {
  LevelPlay& level = *Game::Instance().LevelPlay();
  if (!level.IsPlaying() || !level.Duel()) return;
  const double left = level.Duel()->TimeRemainingSeconds();
  const bool isLate = level.countDownEnabled && left <= kHurrySeconds;
  if (isLate) StartAttention();
  countDownFill->colour = isLate ? Colour{1, 0, 0} : defaultColor;
  constexpr double kSoundSeconds = 4.8;
  if (!audioHasStarted && left > 0 && left <= kSoundSeconds) {
    level.PlaySound(kTimerSound);
    audioHasStarted = true;
  }
  countDownFill->fillAmount = std::max(level.Duel()->TimeRemainingPercentage(), 0.0f);
}

void HeaderCountDown2Behaviour::Initialize(int newTotalMoves) {
  totalMoves = currentMoves = newTotalMoves;
  UpdateMoves();
}

void HeaderCountDown2Behaviour::UpdateMoves() { textMoves->text = std::to_string(currentMoves); }

void HeaderCountDown2Behaviour::CountDownMove() {
  LevelPlay& level = *Game::Instance().LevelPlay();
  if (level.Duel()->TimeRemainingSeconds() > kHurrySeconds && currentMoves > 2) {
    animator->Play("DecreaseTapNumber", 0, 0);
  }
  --currentMoves;
  UpdateMoves();
  if (audioHasStarted && currentMoves == 0) level.StopSound(kTimerSound);
}

void HeaderCountDown2Behaviour::OnProcessingCompleted() {
  if (currentMoves == 1 && ILevel::Current().LocalPlayerIsActive()) animator->Play("LastTap");
}

void HeaderCountDown2Behaviour::Reset() {
  attentionHasStarted = audioHasStarted = false;
  animator->Play("Default");
  animator->Play("AttentionDefault");
  textMoves->Owner().SetActive(true);
  textLastTap->SetActive(false);
  Initialize(totalMoves);
}

void HeaderCountDown2Behaviour::StartAttention() {
  if (!std::exchange(attentionHasStarted, true)) animator->Play("Attention");
}

void HeaderCountDown2Behaviour::StopAttention() {
  attentionHasStarted = false;
  animator->Play("Default");
  animator->Play("AttentionDefault");
}

}  // namespace Corvana::Casual
