// The commands for lessons and explanation screens.
#include "data/levels/LevelText.h"
#include "foundation/AppSettings.h"
#include "foundation/AssetBundleManager.h"
#include "foundation/Game.h"
#include "level/duel/ExplanationScreenBehaviour.h"
#include "tests/level/TestGame.h"
#include "tests/scenario/Script.h"
#include "tests/tutorial/TestLessons.h"
#include "tutorial/states/ChargeBoosterStates.h"

namespace Corvana::Casual::Scenario {
namespace {

// Starts lessons, follows their pointing hand and checks how many steps are open. PlayLesson goes
// through BeginLevel, which waits until the level has begun; the commands after it act on the same
// LevelPlay through Taught. LoadExplained takes a shorter way and initialises that LevelPlay
// itself, without waiting for the level to begin.
LevelPlay& Taught() { return *Game::Instance().LevelPlay(); }

void PlayLesson(Run& run, const Line& line) {
  const std::string& which = Word(line, 2);
  // "play lesson 12" prepares the level at position 12. A word like "duel..." gets position 0 and
  // is handed on as it stands, in place of a level.
  const int position = which.starts_with("duel") ? 0 : ToInt(which);
  BeginLevel(run, [&] { return Lessons::Prepare(position > 0 ? Lessons::LevelAt(position) : which, position); });
}

void WaitForHand(Run& run, const Line&) {
  if (!run.FramesUntil([] { return Lessons::HandPixels().has_value(); })) throw Difference("no hand shows");
  run.Seconds(0.65);  // its finger is down
}

// The hand's place is asked again after the wait, so the tap goes to where the hand points by
// then, not to where it first showed.
void FollowHand(Run& run, const Line& line) {
  WaitForHand(run, line);
  run.Tap(*Lessons::HandPixels());
}

void ExpectSteps(Run&, const Line& line) {
  const auto open = static_cast<int>(Taught().Tutorials().size());
  if (open != ToInt(Word(line, 2))) throw Difference("the open steps are " + std::to_string(open));
}

void TeachChargeBooster(Run&, const Line&) {
  TutorialRenderer& renderer = *Taught().tutorialRenderer;
  // Takes the first of the open tutorials, so a lesson has to be running with at least one.
  renderer.StateMachine().ChangeState(
      std::make_shared<StateTutorialBoosterCharge>(renderer, Taught().Tutorials().at(0)));
}

void ChargeBoosterIs(Run&, const Line& line) {
  // Only "charged" raises the charged event; with any other word observers hear OnBooster with 1
  // instead.
  if (Word(line, 3) == "charged") return Taught().Raise(&ILevelPlayObserver::OnBoosterIsCharged, true);
  Taught().Raise(&ILevelPlayObserver::OnBooster, 1);
}

// Changes the current settings themselves, and nothing here sets them back: the lines that follow
// play with it, too.
void LetCubesCarrySpecials(Run&, const Line&) { AppSettings::Current().onlyUnCubedSpecials = false; }

// As the search for an opponent does.
void LoadExplained(Run& run, const Line& line) {
  AssetBundleManager::LoadAssetBundleAsync("home");
  // The bundle is awaited before the explanation screens are loaded. The line's block then serves
  // twice: its version chooses the screens, and the whole of it is stored as the level to play.
  run.FramesUntil([] { return AssetBundleManager::IsReady("home"); });
  ExplanationScreenBehaviour::LoadTutorialScreens(ReadLevelText(line.block).version);
  Taught().Initialize(RunningLevel::Store(line.block));
}

const bool kLessonCommands[] = {
    Register("play lesson", PlayLesson),
    Register("wait for hand", WaitForHand),
    Register("follow hand", FollowHand),
    Register("expect steps", ExpectSteps),
    Register("teach charge booster", TeachChargeBooster),
    Register("charge booster is", ChargeBoosterIs),
    Register("cubes carry specials", LetCubesCarrySpecials),
    Register("load explained", LoadExplained),
};

}  // namespace
}  // namespace Corvana::Casual::Scenario
