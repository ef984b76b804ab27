#include "level/header/IngameHeaderBehaviour.h"

#include <cmath>

#include "engine/scene/Names.h"
#include "level/play/LevelPlay.h"
#include "platform/analytics/FirebaseHelper.h"

namespace Corvana::Casual {

COMPONENT(IngameHeaderBehaviour)

void IngameHeaderBehaviour::Describe(Binder& b) {
  b.Field("animator", &IngameHeaderBehaviour::animator);
  b.Field("movesAnimator", &IngameHeaderBehaviour::movesAnimator);
  b.Field("objectiveAnimator", &IngameHeaderBehaviour::objectiveAnimator);
  b.Field("movesText", &IngameHeaderBehaviour::movesText);
  b.Field("scoreText", &IngameHeaderBehaviour::scoreText);
  b.Field("gaugeAnimator", &IngameHeaderBehaviour::gaugeAnimator);
  b.Field("imageGauge", &IngameHeaderBehaviour::imageGauge);
  b.Field("gaugeTip", &IngameHeaderBehaviour::gaugeTip);
  b.Field("star1", &IngameHeaderBehaviour::star1);
  b.Field("star2", &IngameHeaderBehaviour::star2);
  b.Field("star3", &IngameHeaderBehaviour::star3);
  b.Field("target1", &IngameHeaderBehaviour::target1);
  b.Field("target2", &IngameHeaderBehaviour::target2);
}

void IngameHeaderBehaviour::Created() {
  target1->SetID(1);
  target2->SetID(2);
  ILevel::Current().Attach(*this);
}

void IngameHeaderBehaviour::Destroyed() { ILevel::Current().Detach(*this); }

void IngameHeaderBehaviour::Initialize(LevelPlay& newLevelPlay) {
  levelPlay = &newLevelPlay;
  UpdateMoves();
  const LevelVersion& version = *levelPlay->LevelVersion();
  std::vector<Target>& targets = version.LevelTarget()->Targets();
  for (size_t i = 0; i < targets.size(); ++i) (i == 0 ? target1 : target2)->Initialize(targets[i], version);
  target1->Owner().SetActive(!targets.empty());
  target2->Owner().SetActive(targets.size() > 1);
  if (targets.size() == 1) {  // in the middle of its card
    const Vec2 first = target1->Owner().GetBox()->place, second = target2->Owner().GetBox()->place;
    target1->Owner().SetPlace((first + second) * 0.5f);
  }
  PlaceStars();
  ShowScore(0);
}

void IngameHeaderBehaviour::Show() {
  UpdateMoves();
  animator->Play("Appear");
}

void IngameHeaderBehaviour::Hide() {
  movesAnimator->Play("Disappear");
  objectiveAnimator->Play("Disappear");
}

void IngameHeaderBehaviour::UpdateMoves() {
  const int moves = levelPlay->MovesRemainingInTurn();
  if (moves == 5) movesAnimator->Play("Attention");
  if (moves == 0) movesAnimator->Play("Default");
  Label& text = *movesText->Owner().Get<Label>();
  const std::string number = std::to_string(moves);
  if (text.text == number) return;
  text.text = number;
  movesText->PlayFromStart("Reduce");
}

LevelTargetBehaviour* IngameHeaderBehaviour::GetLevelTargetBehaviour(std::string_view longTag) const {
  for (const auto& slot : {target1, target2}) {
    if (slot->Shows(longTag)) return slot.Get();
  }
  return nullptr;
}

// --- The score gauge ------------------------------------------------------------------------------------------------

// The last star has its place in the template; the others stand before it as their scores do.
void IngameHeaderBehaviour::PlaceStars() {
  const LevelVersion& version = *levelPlay->LevelVersion();
  const auto whole = static_cast<float>(std::max(version.TargetScore3(), 1));
  constexpr float kBeyondLastStar = 0.168f;
  gaugeMax = whole * (1 + kBeyondLastStar);
  const float end = star3->Owner().GetBox()->place.x;
  const auto place = [&](GaugeStarBehaviour& star, int score) {
    star.Owner().SetPlace({end * static_cast<float>(score) / whole, star.Owner().GetBox()->place.y});
  };
  place(*star1, version.TargetScore1());
  place(*star2, version.TargetScore2());
}

void IngameHeaderBehaviour::Update() {
  if (totalScore <= animationTarget) return;
  animationTarget = totalScore;
  scoreGaugeAnim.Cancel();
  const auto from = static_cast<float>(visibleScore);
  scoreGaugeAnim = Tween::Value(Owner(), from, static_cast<float>(animationTarget), 0.35f,
                                [this](float score) { ShowScore(score); });
  scoreText->PlayFromStart("Increase");
  gaugeAnimator->PlayFromStart("Shine");
}

void IngameHeaderBehaviour::ShowScore(float score) {
  visibleScore = static_cast<int>(std::nearbyint(score));
  scoreText->Owner().Get<Label>()->text = std::to_string(visibleScore);
  imageGauge->fillAmount = std::min(score / gaugeMax, 1.0f);
  gaugeTip->SetPlace({imageGauge->Owner().Size().x * imageGauge->fillAmount, 0});
  LightStars(visibleScore);
}

// Every star that the score has passed, however far it jumps.
void IngameHeaderBehaviour::LightStars(int score) {
  const LevelVersion& version = *levelPlay->LevelVersion();
  const int scores[] = {version.TargetScore1(), version.TargetScore2(), version.TargetScore3()};
  GaugeStarBehaviour* stars[] = {star1.Get(), star2.Get(), star3.Get()};
  while (starsLit < 3 && score > 0 && score >= scores[starsLit]) {
    FirebaseHelper::LogPlayerWalletEvent("stars");
    stars[starsLit]->ShowCompleted(starsLit + 1);
    ++starsLit;
  }
}

}  // namespace Corvana::Casual
