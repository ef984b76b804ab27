#include "platform/ads/ScreenAdClipBehaviour.h"

#include <cmath>

#include "engine/input/Input.h"
#include "engine/scene/Time.h"

namespace Corvana::Casual {

COMPONENT(ScreenAdClipBehaviour)

void ScreenAdClipBehaviour::Describe(Binder& b) {
  FIELDS(ScreenAdClipBehaviour, countdown, hint, progress, finished);
  OPERATIONS(ScreenAdClipBehaviour, OnClickButtonClose);
}

ScreenAdClipBehaviour& ScreenAdClipBehaviour::Open(double seconds) {
  auto& clip = Make<ScreenAdClipBehaviour>("screenAdClip");
  clip.length = seconds;
  clip.ShowProgress();
  clip.popUp.style.showSound = clip.popUp.style.hideSound = "";
  clip.popUp.Show([&clip] { clip.OnClickButtonClose(); });
  clip.timeScaleOfGame = Time::Scale();
  Time::SetScale(0);
  return clip;
}

void ScreenAdClipBehaviour::Promise(std::function<void()> reward) {
  onSeen = std::move(reward);
  hint->Say("adClip_watchToEnd");
}

void ScreenAdClipBehaviour::Update() {
  if (isPaused || Input::IsPaused() || !popUp.IsVisible()) return;
  played += Time::RealDelta();
  ShowProgress();
  if (played >= length) Finish();
}

void ScreenAdClipBehaviour::ShowProgress() {
  countdown->text = played < length ? std::to_string(static_cast<int>(std::ceil(length - played))) : "";
  progress->fillAmount = static_cast<float>(std::min(played / length, 1.0));
}

void ScreenAdClipBehaviour::Finish() {
  finished->SetActive(true);
  if (onSeen) onSeen();
  OnClickButtonClose();
}

void ScreenAdClipBehaviour::OnClickButtonClose() {
  if (popUp.Hide()) LetGameRun();
}

void ScreenAdClipBehaviour::LetGameRun() {
  if (const auto scale = std::exchange(timeScaleOfGame, {})) Time::SetScale(*scale);
}

}  // namespace Corvana::Casual
