#include "duels/intro/FirstSteps.h"

#include "duels/home/ScreenHomeBehaviour.h"
#include "engine/base/Preferences.h"
#include "foundation/AssetBundleManager.h"
#include "foundation/Game.h"
#include "menus/Menu.h"

namespace Corvana::Casual {

COMPONENT(ScreenOnboardingBehaviour)
COMPONENT(ScreenTrainingCompleteBehaviour)

namespace {

constexpr const char* kArenasExplained = "arenasExplained";
constexpr const char* kTrainingComplete = "showScreenTrainingComplete";

}  // namespace

// --- Onboarding

void ScreenOnboardingBehaviour::ShowIfDue() {
  if (Preferences::HasKey(kArenasExplained)) return;
  const auto blueprint = AssetBundleManager::LoadAsset<Template>("home", "screenOnboarding");
  if (auto* page = PopUp::Make<ScreenOnboardingBehaviour>(blueprint, 1)) page->Show();
}

void ScreenOnboardingBehaviour::Describe(Binder& b) {
  FIELDS(ScreenOnboardingBehaviour, animator, buttonAnimator);
  OPERATIONS(ScreenOnboardingBehaviour, OnClickButtonOK);
}

void ScreenOnboardingBehaviour::Show() {
  if (!popUp.Show([] {})) return;  // the back key does nothing yet
  animator->PlayFromStart("Default");
  popUp.Run(DelayedShowButtonOK());
}

Steplet ScreenOnboardingBehaviour::DelayedShowButtonOK() {
  co_await Seconds(4);
  buttonAnimator->Play("Appear");
  popUp.SetOnBackButton([this] { OnClickButtonOK(); });
}

void ScreenOnboardingBehaviour::OnClickButtonOK() {
  Preferences::SetInt(kArenasExplained, 1);
  Preferences::Flush();
  popUp.Hide();
}

// --- The end of the training

bool ScreenTrainingCompleteBehaviour::ShowIfDue() {
  if (Preferences::GetInt(kTrainingComplete) != 1) return false;
  const auto blueprint = AssetBundleManager::LoadAsset<Template>("home", "screenTrainingComplete");
  if (auto* screen = PopUp::Make<ScreenTrainingCompleteBehaviour>(blueprint, 1)) screen->Show();
  return true;
}

void ScreenTrainingCompleteBehaviour::Describe(Binder& b) {
  OPERATIONS(ScreenTrainingCompleteBehaviour, OnClickButtonOK);
}

void ScreenTrainingCompleteBehaviour::OnClickButtonOK() {
  if (!popUp.Hide()) return;
  Preferences::Delete(kTrainingComplete);
  Preferences::Flush();
  const Ref<ScreenHomeBehaviour> home = Game::Instance().Menu()->screenHomeBehaviour;
  if (home && home->Owner().IsActiveInHierarchy()) home->StartDelayedRewardStars();
}

}  // namespace Corvana::Casual
