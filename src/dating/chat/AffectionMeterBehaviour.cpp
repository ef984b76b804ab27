#include "dating/chat/AffectionMeterBehaviour.h"

#include "dating/chat/ChatHelper.h"
#include "engine/base/Text.h"
#include "foundation/AppSettings.h"
#include "platform/analytics/FirebaseHelper.h"

namespace Corvana::Casual {

COMPONENT(AffectionMeterHeartBehaviour)
COMPONENT(AffectionMeterBehaviour)

void AffectionMeterHeartBehaviour::Describe(Binder& b) {
  FIELDS(AffectionMeterHeartBehaviour, animator, heartNumber, scoreThreshold);
}

void AffectionMeterHeartBehaviour::Draw(int currentScore) {
  lastKnownScore = currentScore;
  animator->Play(currentScore < scoreThreshold ? "Empty" : "Full");
}

void AffectionMeterHeartBehaviour::UpdateProgress(int currentScore) {
  if (std::exchange(lastKnownScore, currentScore) >= scoreThreshold || currentScore < scoreThreshold) return;
  ChatHelper::PlaySound("sfx-chat-affection-points-heart-full");
  animator->Play("TransitionToFull");
  thresholdReachedIsPending = true;
}

void AffectionMeterBehaviour::Describe(Binder& b) {
  FIELDS(AffectionMeterBehaviour, animator, fill, textGauge, particlesBleedingHearts, hearts);
}

void AffectionMeterBehaviour::Draw(PlayerNpcMatch* match) {
  playerNpcMatch = match;
  const int stars = match ? match->stars : 0;
  DrawGauge(stars);
  for (const auto& heart : hearts) heart->Draw(stars);
}

void AffectionMeterBehaviour::DrawGauge(int stars) {
  fill->fillAmount = std::min(1.0f, static_cast<float>(stars) / AppSettings::kMaxStars);
  textGauge->text = FormatIndexed("{0}/{1}", stars, AppSettings::kMaxStars);
}

void AffectionMeterBehaviour::UpdateMeter(bool showBump) {
  const int stars = playerNpcMatch->stars;
  for (const auto& heart : hearts) heart->UpdateProgress(stars);
  DrawGauge(stars);
  if (showBump && stars < AppSettings::kMaxStars) animator->PlayFromStart("Bump");
}

void AffectionMeterBehaviour::ReceiveStar() {
  ++playerNpcMatch->stars;
  LogAffectionMeterChangeEvent();
  ChatHelper::PlaySound("sfx-chat-affection-points-hearts-reach-meter");
  UpdateMeter(true);
}

void AffectionMeterBehaviour::LoseStars(int numberOfStars) {
  playerNpcMatch->stars = std::max(0, playerNpcMatch->stars - numberOfStars);
  LogAffectionMeterChangeEvent();
  StartSteplet(Bleed(numberOfStars));
  StartSteplet(DelayedDisableBleedingHearts());
}

Steplet AffectionMeterBehaviour::Bleed(int count) {
  for (; count > 0; --count) {
    particlesBleedingHearts->Burst(1);
    co_await Seconds(0.1);
  }
}

Steplet AffectionMeterBehaviour::DelayedDisableBleedingHearts() {
  co_await Seconds(2.5);
  if (playerNpcMatch) UpdateMeter(false);
}

int AffectionMeterBehaviour::TriggerPendingPresentUnpack() {
  for (const auto& heart : hearts) {
    if (std::exchange(heart->thresholdReachedIsPending, false)) return heart->heartNumber;
  }
  return 0;
}

Steplet AffectionMeterBehaviour::DelayedReset() {
  co_await Seconds(0.5);
  if (playerNpcMatch) playerNpcMatch->stars = 0;
  ChatHelper::Matches().Save();
  DrawGauge(0);
}

void AffectionMeterBehaviour::LogAffectionMeterChangeEvent() const {
  FirebaseHelper::LogGirlProgression(playerNpcMatch->Facts());
}

}  // namespace Corvana::Casual
