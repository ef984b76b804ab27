#include "level/header/IngameHeaderBehaviour.h"

#include <algorithm>
#include <cmath>
#include <utility>

#include "characters/PlayerNpcMatches.h"
#include "engine/scene/Names.h"
#include "engine/scene/Time.h"
#include "foundation/Game.h"
#include "foundation/PlayerInput.h"
#include "level/play/LevelPlay.h"
#include "level/screens/LevelTitle.h"
#include "platform/analytics/FirebaseHelper.h"

namespace Corvana::Casual {

COMPONENT(IngameHeaderBehaviour)

void IngameHeaderBehaviour::Describe(Binder& b) {
  FIELDS(IngameHeaderBehaviour, animator, movesAnimator, objectiveAnimator, textMoves, textScore, textLevel,
         gaugeAnimator, imageGauge, gaugeTip, star1, star2, star3, dateHeart, target1, target2);
  OPTIONAL_FIELDS(IngameHeaderBehaviour, alienAnimator);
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
  textLevel->SetParameter(std::to_string(levelPlay->LevelPosition()));
  if (version.BonusNumber() > 0) textLevel->text = LevelTitle(version);
  textLevel->Owner().Parent()->SetActive(levelPlay->LevelPosition() > 0);
  PlaceStars();
  const PlayerNpcMatch* match = Game::Instance().PlayerNpcMatches()->CurrentMatch();
  if (match && match->IsAtLastLevel()) ShowHeartForStars();
  GaugeAnimUpdateCallback(0);
}

void IngameHeaderBehaviour::Show() {
  UpdateMoves();
  animator->Play("Appear");
}

void IngameHeaderBehaviour::Hide() {
  movesAnimator->Play("Disappear");
  objectiveAnimator->Play("Disappear");
  if (alienAnimator) alienAnimator->Play("Disappear");
}

void IngameHeaderBehaviour::SkipGameplay() {
  constexpr double kClickTimeOut = 0.35, kShortestGap = 0.15;
  const bool isTapped = PlayerInput::TouchCount() == 1 && PlayerInput::Phase() == TouchPhase::Began;
  if (!isTapped || levelPlay->BoardView().GetSquarePosition(PlayerInput::Position())) return;
  const double gap = Time::Fixed() - previousClickTime;
  if (previousClickTime > 0 && (gap >= kClickTimeOut || gap <= kShortestGap)) {
    previousClickTime = 0;
    numberOfClicks = 1;
    return;
  }
  previousClickTime = Time::Fixed();
  if (++numberOfClicks < 3) return;
  previousClickTime = numberOfClicks = 0;
  if (levelPlay->IsPlaying()) levelPlay->ForceCompleteLevel();
}

void IngameHeaderBehaviour::UpdateMoves() {
  const int moves = levelPlay->MovesRemainingInTurn();
  if (moves == 5) movesAnimator->Play("Attention");
  if (moves == 0) movesAnimator->Play("Default");
  Label& text = *textMoves->Owner().Get<Label>();
  const std::string number = std::to_string(moves);
  if (text.text == number) return;
  text.text = number;
  textMoves->PlayFromStart("Reduce");
}

LevelTargetBehaviour* IngameHeaderBehaviour::GetLevelTargetBehaviour(std::string_view longTag) const {
  for (const auto& slot : {target1, target2}) {
    if (slot->Shows(longTag)) return slot.Get();
  }
  return nullptr;
}

// --- The score gauge ------------------------------------------------------------------------------------------------

// The last star has its place in the template; the others stand before it as their scores do, but never on each other.
void IngameHeaderBehaviour::PlaceStars() {
  const LevelVersion& version = *levelPlay->LevelVersion();
  const auto whole = static_cast<float>(std::max(version.TargetScore3(), 1));
  constexpr float kBeyondLastStar = 0.168f;
  gaugeMax = whole * (1 + kBeyondLastStar);
  const float end = star3->Owner().GetBox()->place.x;
  constexpr float kStarWidth = 64;
  const auto place = [&](GaugeStarBehaviour& star, int score, float next) {
    const float x = std::min(end * static_cast<float>(score) / whole, next - kStarWidth);
    star.Owner().SetPlace({x, star.Owner().GetBox()->place.y});
    return x;
  };
  place(*star1, version.TargetScore1(), place(*star2, version.TargetScore2(), end));
}

// The fill comes to each star with its score, wherever that stands.
float IngameHeaderBehaviour::FillFor(float score) const {
  const LevelVersion& version = *levelPlay->LevelVersion();
  const float full =
      gaugeMax / static_cast<float>(std::max(version.TargetScore3(), 1)) * star3->Owner().GetBox()->place.x;
  const auto shareOf = [&](const GaugeStarBehaviour& star) { return star.Owner().GetBox()->place.x / full; };
  const std::pair<float, float> marks[] = {{version.TargetScore1(), shareOf(*star1)},
                                           {version.TargetScore2(), shareOf(*star2)},
                                           {version.TargetScore3(), shareOf(*star3)},
                                           {gaugeMax, 1}};
  std::pair<float, float> last;
  for (const auto& mark : marks) {
    if (score < mark.first)
      return std::lerp(last.second, mark.second, (score - last.first) / (mark.first - last.first));
    last = mark;
  }
  return 1;
}

void IngameHeaderBehaviour::ShowHeartForStars() {
  dateHeart->Owner().SetActive(true);
  dateHeart->Owner().SetPlace(star1->Owner().GetBox()->place);
  for (const auto& star : {star1, star2, star3}) star->Owner().SetActive(false);
}

void IngameHeaderBehaviour::Update() {
  if (totalPlayerScore <= animationTargetScore) return;
  animationTargetScore = totalPlayerScore;
  scoreGaugeAnim.Cancel();
  const auto from = static_cast<float>(visibleScore);
  scoreGaugeAnim = Tween::Value(Owner(), from, static_cast<float>(animationTargetScore), 0.35f,
                                [this](float score) { GaugeAnimUpdateCallback(score); });
  textScore->PlayFromStart("Increase");
  gaugeAnimator->PlayFromStart("Shine");
}

void IngameHeaderBehaviour::GaugeAnimUpdateCallback(float score) {
  visibleScore = static_cast<int>(std::nearbyint(score));
  textScore->Owner().Get<Label>()->text = std::to_string(visibleScore);
  imageGauge->fillAmount = FillFor(score);
  gaugeTip->SetPlace({imageGauge->Owner().Size().x * imageGauge->fillAmount, 0});
  LightStars(visibleScore);
}

// Every star that the score has passed, however far it jumps.
void IngameHeaderBehaviour::LightStars(int score) {
  const LevelVersion& version = *levelPlay->LevelVersion();
  const int scores[] = {version.TargetScore1(), version.TargetScore2(), version.TargetScore3()};
  GaugeStarBehaviour* stars[] = {star1.Get(), star2.Get(), star3.Get()};
  const bool hasHeart = dateHeart->Owner().IsActive();
  while (starsLit < (hasHeart ? 1 : 3) && score > 0 && score >= scores[starsLit]) {
    FirebaseHelper::LogPlayerWalletEvent("stars");
    hasHeart ? dateHeart->ShowCompleted(0) : stars[starsLit]->ShowCompleted(starsLit + 1);
    ++starsLit;
  }
}

}  // namespace Corvana::Casual
