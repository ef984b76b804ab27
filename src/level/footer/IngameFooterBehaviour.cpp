/*
 * Runs the footer's buttons, its settings screen and its link to the back key. Created makes the
 * screen and Destroyed removes it. Show and Hide are counterparts: they switch the input, the loop
 * that draws attention to boosters, and the observing of the back key. A click and the back key
 * meet in OnClickButtonSettings, so both obey SettingsMayOpen.
 */
#include "level/footer/IngameFooterBehaviour.h"

#include "foundation/AssetBundleManager.h"
#include "foundation/CanvasUtil.h"
#include "foundation/Game.h"
#include "level/boosters/charge/BoosterButtonBehaviour.h"
#include "level/boosters/simple/ButtonSimpleBoosterBehaviour.h"
#include "level/footer/ScreenIngameSettingsBehaviour.h"
#include "level/play/LevelPlay.h"

namespace Corvana::Casual {

COMPONENT(IngameFooterBehaviour)

void IngameFooterBehaviour::Describe(Binder& b) {
  FIELDS(IngameFooterBehaviour, animator, canvasGroup, buttonBooster1, buttonBooster2, buttonBooster3,
         boosterContainer);
  OPTIONAL_FIELDS(IngameFooterBehaviour, buttonBooster4, boosterButton, friendPlace);
  OPERATIONS(IngameFooterBehaviour, OnClickButtonSettings);
}

void IngameFooterBehaviour::Created() {
  const auto blueprint = AssetBundleManager::LoadAsset<Template>("ingame", "ScreenIngameSettings");
  Node& screen = CanvasUtil::InstantiateSceneNode(blueprint, 2);
  CanvasUtil::FixName(screen);
  screenSettings = screen.Get<ScreenIngameSettingsBehaviour>();
}

void IngameFooterBehaviour::Destroyed() {
  // The screen is a node of its own, made through CanvasUtil, so it has to be destroyed along with
  // the footer.
  if (screenSettings) screenSettings->Owner().Destroy();
}

void IngameFooterBehaviour::Show() {
  animator->Play("Appear");
  canvasGroup->interactable = true;
  // Show may come twice without a Hide, and two loops would then ask for attention at once.
  playBoosterAttentionAnim.Stop();
  playBoosterAttentionAnim = StartSteplet(PlayBoosterAttentionAnimations());
  if (!attaching.IsRunning()) attaching = StartSteplet(DelayedAttachToAndroidHelper());
}

void IngameFooterBehaviour::Hide() {
  if (animator->CurrentState() != "Hidden") animator->Play("Disappear");
  canvasGroup->interactable = false;
  playBoosterAttentionAnim.Stop();
  UnObserveFromAndroidHelper();
}

// Ids count from one: 1 is the first button, while 0 and 5 give null. So does 4 in a footer whose
// template leaves out the optional fourth button.
ButtonSimpleBoosterBehaviour* IngameFooterBehaviour::ButtonOf(int boosterId) const {
  const std::array buttons{buttonBooster1, buttonBooster2, buttonBooster3, buttonBooster4};
  return boosterId >= 1 && boosterId <= std::ssize(buttons) ? buttons[boosterId - 1].Get() : nullptr;
}

Steplet IngameFooterBehaviour::PlayBoosterAttentionAnimations() {
  const auto isUnlocked = [this](int id) { return ButtonOf(id)->IsUnlocked(); };
  // Without this exit, the inner loop below would draw forever when none of the three is unlocked,
  // and as it doesn't wait, the game would hang.
  if (!isUnlocked(1) && !isUnlocked(2) && !isUnlocked(3)) co_return;
  FastRandom& random = ILevel::Current().Board().Random();
  for (;;) {
    co_await Seconds(random.Next(4, 11));
    int id = random.Next(1, 4);
    while (!isUnlocked(id)) id = random.Next(1, 4);  // no sync locks one again while a level runs
    ButtonOf(id)->GrabAttention();
  }
}

// --- The settings ---------------------------------------------------------------------------------------------------

// At any moment, boosters at work included, until the level is won. A lesson's steps allow only what they show.
bool IngameFooterBehaviour::SettingsMayOpen() const {
  const LevelPlay& level = *Game::Instance().LevelPlay();
  if (level.CurrentTutorial() || Game::Instance().ModalIsVisible()) return false;
  return level.TurnIsOn() && !level.LevelGoalIsReached();
}

void IngameFooterBehaviour::OnClickButtonSettings() {
  if (!SettingsMayOpen()) return;
  ILevel::Current().PlaySound("sfx-button");
  screenSettings->Show();
}

void IngameFooterBehaviour::OnBackButtonPressed() {
  Game& game = Game::Instance();
  // The modal check comes first, so that Capture isn't called while a modal is up.
  if (!game.ModalIsVisible() && game.AndroidHelper()->Capture()) OnClickButtonSettings();
}

// A press that has just brought the footer back is not meant for it.
Steplet IngameFooterBehaviour::DelayedAttachToAndroidHelper() {
  co_await EndOfFrame();
  Game::Instance().AndroidHelper()->Attach(*this);
}

void IngameFooterBehaviour::UnObserveFromAndroidHelper() {
  // A waiting attach must be stopped first. If Hide follows Show within a frame, it would
  // otherwise run after the detach and leave a hidden footer listening to the back key.
  attaching.Stop();
  Game::Instance().AndroidHelper()->Detach(*this);
}

}  // namespace Corvana::Casual
