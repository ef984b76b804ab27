#include "foundation/ScreenLoadingTipsBehaviour.h"

#include "foundation/AssetBundleManager.h"
#include "foundation/CanvasUtil.h"
#include "foundation/FastRandom.h"
#include "foundation/Game.h"
#include "foundation/Loading.h"

namespace Corvana::Casual {

COMPONENT(ScreenLoadingTipsBehaviour)

void ScreenLoadingTipsBehaviour::Describe(Binder& b) { FIELDS(ScreenLoadingTipsBehaviour, animator, tips); }

void ScreenLoadingTipsBehaviour::ShowWhileLoading() {
  const auto blueprint = AssetBundleManager::LoadAsset<Template>("global", "screenLoadingTips");
  auto& screen = *CanvasUtil::InstantiateSceneNode(blueprint, 2).Get<ScreenLoadingTipsBehaviour>();
  screen.Show();
  screen.StartSteplet(screen.LeaveWithLoadingScreen());
}

Steplet ScreenLoadingTipsBehaviour::LeaveWithLoadingScreen() {
  co_await Until([] { return !Game::Instance().Loading() || Game::Instance().Loading()->IsHidden(); });
  animator->PlayFromStart("Disappear");
  co_await Seconds(0.3);
  Destroy();
}

void ScreenLoadingTipsBehaviour::DeactivateTips() {
  for (const Ref<Node>& tip : tips) {
    if (tip) tip->SetActive(false);
  }
}

void ScreenLoadingTipsBehaviour::Show() {
  leaving.Stop();
  DeactivateTips();  // a screen that was hidden directly still has its tip
  if (!tips.empty()) tips[FastRandom().Next(static_cast<int32_t>(tips.size()))]->SetActive(true);
  Owner().SetActive(true);
  Owner().ToFront();
  animator->PlayFromStart("Appear");
  isVisible = true;
}

void ScreenLoadingTipsBehaviour::Hide() {
  if (!isVisible) return;
  isVisible = false;
  animator->PlayFromStart("Disappear");
  leaving = StartSteplet(LeaveAfterDisappearing());
}

Steplet ScreenLoadingTipsBehaviour::LeaveAfterDisappearing() {
  co_await Seconds(0.3);
  DeactivateTips();
  Owner().SetActive(false);
}

void ScreenLoadingTipsBehaviour::HideDirect() {
  isVisible = false;
  Owner().SetActive(false);
}

}  // namespace Corvana::Casual
