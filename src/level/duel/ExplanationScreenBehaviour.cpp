/*
 * Chooses the screen that explains a piece of the level, shows it, and on closing moves the game
 * to StateLevelSetupStartGame. LoadTutorialScreens creates the screen and stores it in the level's
 * explanationScreen. Created hides the button until ShowOKButton sets mayClose, without which
 * neither a tap, the button nor the timer closes anything. Hide then writes the preference that
 * ScreenFor reads the next time.
 */
#include "level/duel/ExplanationScreenBehaviour.h"

#include "engine/base/Preferences.h"
#include "engine/scene/Time.h"
#include "foundation/AssetBundleManager.h"
#include "foundation/CanvasUtil.h"
#include "foundation/Game.h"
#include "foundation/PlayerInput.h"
#include "level/duel/Duel.h"
#include "level/loading/StateLevelSetupStartGame.h"
#include "level/play/LevelPlay.h"

namespace Corvana::Casual {

COMPONENT(ExplanationScreenBehaviour)

namespace {

// Hide writes this key from the screen's own mechanicName, and ScreenFor reads it from the
// table's. The two names must agree, or the screen would come back in each such level.
std::string ExplainedKey(const std::string& mechanicName) { return mechanicName + "Explained"; }

const char* ScreenFor(const LevelVersion& version) {
  struct Blocker {
    const char *tag, *mechanicName, *screen;
  };
  // The three ufo tags share one mechanicName, so explaining any of them settles all three.
  constexpr Blocker kBlockers[] = {{"crateBlocker", "crateBlocker", "screenExplainBlockerCrate"},
                                   {"ufoBlocker", "ufoBlocker", "screenExplainBlockerJailedUfo"},
                                   {"ufoBlocker1", "ufoBlocker", "screenExplainBlockerJailedUfo"},
                                   {"ufoBlocker2", "ufoBlocker", "screenExplainBlockerJailedUfo"},
                                   {"alienBlocker", "alienBlocker", "screenExplainDonnie"},
                                   {"starBlocker", "starBlocker", "screenExplainStarMeter"}};
  if (version.GetSpawnPiece("iceCube") > 0 && !Preferences::HasKey(ExplainedKey("iceCube")))
    return "screenExplainIceCube";
  // The order of the level's pieces decides, not that of the table: a starBlocker listed before a
  // crateBlocker is explained first, if both are new.
  for (const PlacedTag& piece : version.Pieces()) {
    for (const Blocker& blocker : kBlockers) {
      if (piece.tag == blocker.tag && !Preferences::HasKey(ExplainedKey(blocker.mechanicName))) return blocker.screen;
    }
  }
  return nullptr;
}

}  // namespace

bool ExplanationScreenBehaviour::LoadTutorialScreens(const LevelVersion& version) {
  const char* screen = ScreenFor(version);
  if (!screen) return false;
  Node& node = CanvasUtil::InstantiateSceneNode(AssetBundleManager::LoadAsset<Template>("home", screen));
  Game::Instance().LevelPlay()->explanationScreen = node.Get<ExplanationScreenBehaviour>();
  return true;
}

void ExplanationScreenBehaviour::Describe(Binder& b) {
  FIELDS(ExplanationScreenBehaviour, animator, buttonAnimator, allTapsCloseScreen, mechanicName);
  OPERATIONS(ExplanationScreenBehaviour, OnClickButtonClose);
}

void ExplanationScreenBehaviour::Created() {
  Game::Instance().LevelPlay()->Attach(*this);
  buttonAnimator->Owner().SetActive(false);
  StartSteplet(DelayedShow());
}

Steplet ExplanationScreenBehaviour::DelayedShow() {
  co_await EndOfFrame();
  co_await EndOfFrame();
  animator->Play("Appear");
}

void ExplanationScreenBehaviour::ShowOKButton() {
  mayClose = true;
  buttonAnimator->Owner().SetActive(true);
  buttonAnimator->Play("Appear");
  const Duel* duel = Game::Instance().LevelPlay()->Duel();
  if (duel && duel->Connection()) StartSteplet(CloseSoon());
}

Steplet ExplanationScreenBehaviour::CloseSoon() {
  constexpr double kPatienceOfOpponent = 20;
  co_await Seconds(kPatienceOfOpponent);
  co_await Until([] { return !Game::Instance().ModalIsVisible(); });
  // The connection is looked up again, as it may have gone during the waits. If the player has
  // closed the screen meanwhile, mayClose is false and the call does nothing.
  if (Game::Instance().LevelPlay()->Duel()->Connection()) OnClickButtonClose();
}

void ExplanationScreenBehaviour::Update() {
  constexpr double kLongestTap = 0.21;
  if (!allTapsCloseScreen || !mayClose || PlayerInput::TouchCount() != 1 || Game::Instance().ModalIsVisible()) return;
  if (PlayerInput::Phase() == TouchPhase::Began) touchStartTimeStamp = Time::Fixed();
  // Only a short tap closes: one that begins at 5.0 and ends at 5.2 does, one that ends at 5.3
  // doesn't.
  if (PlayerInput::Phase() == TouchPhase::Ended && Time::Fixed() < touchStartTimeStamp + kLongestTap)
    OnClickButtonClose();
}

void ExplanationScreenBehaviour::OnClickButtonClose() {
  // Hide clears mayClose, so a second tap while the screen disappears can't change the state
  // again.
  if (!mayClose) return;
  Game::Instance().StateMachine().ChangeState(std::make_shared<StateLevelSetupStartGame>());
  Hide();
}

void ExplanationScreenBehaviour::Hide() {
  mayClose = false;
  Game::Instance().LevelPlay()->explanationScreen = nullptr;  // no level waits for one that is leaving
  Preferences::SetInt(ExplainedKey(mechanicName), 1);
  animator->Play("Disappear");
  StartSteplet(DelayedDestroy());
}

Steplet ExplanationScreenBehaviour::DelayedDestroy() {
  // Leaves "Disappear" half a second to play before the node goes.
  co_await Seconds(0.5);
  Destroy();
}

void ExplanationScreenBehaviour::Destroy() { Owner().Destroy(); }

}  // namespace Corvana::Casual
