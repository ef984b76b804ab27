// A rough player, who taps whatever reacts, with one finger or two, drags, presses the back key and never reads. At
// times the next tap comes in the very frame in which a screen opens or closes.
#include <deque>
#include <random>

#include "engine/draw/Screen.h"
#include "engine/input/Input.h"
#include "engine/scene/Names.h"
#include "engine/scene/Scene.h"
#include "engine/ui/Button.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Pointers.h"
#include "foundation/Game.h"
#include "level/play/LevelPlay.h"
#include "tests/engine/TestErrors.h"
#include "tests/level/TestGame.h"
#include "tests/scenario/DailyPlayer.h"
#include "tests/scenario/Script.h"

namespace Corvana::Casual::Scenario {
namespace {

struct RoughPlayer {
  Run& run;
  std::mt19937 dice;
  const bool isQuick = Below(2) == 0;  // hardly waits to see what an action does
  std::deque<std::string> lastActions = {};

  int Below(int limit) { return static_cast<int>(dice() % static_cast<unsigned>(limit)); }
  Vec2 Anywhere() { return {static_cast<float>(Below(run.world.width)), static_cast<float>(Below(run.world.height))}; }
  Vec2 WhereSomethingReacts();
  Vec2 OnSomeButton();
  void Act();
  void Tap(Vec2 place, int taps);
  void TapWhenThisChanges(Vec2 place);
  void UseTwoFingers();
  void LeaveForAWhile();
  void EndLevel();
  void PressBack();
  void Drag();
  void Note(const std::string& action);
};

std::string Whereabouts(Vec2 pixels) {
  const Node* node = Pointers::Under(pixels);
  std::string path;
  for (; node && node->Parent(); node = node->Parent()) path = node->Name() + (path.empty() ? "" : "/") + path;
  return path;
}

Vec2 RoughPlayer::WhereSomethingReacts() {
  Vec2 place = Anywhere();
  for (int tries = 0; tries < 10; ++tries, place = Anywhere()) {
    const Node* node = Pointers::Under(place);
    if (node && node->GetAbove<PressHandler>()) break;
  }
  return place;
}

// Chance alone would seldom hit the small ones.
Vec2 RoughPlayer::OnSomeButton() {
  std::vector<Vec2> places;
  const auto look = [&](const Button& button) {
    const Vec2 place = Canvas::PixelsOf(button.Owner());
    const Node* node = Pointers::Under(place);
    if (node && node->GetAbove<PressHandler>() == &button) places.push_back(place);
  };
  Scene::Root().Each<Button>(look, true);
  return places.empty() ? Anywhere() : places[static_cast<size_t>(Below(static_cast<int>(places.size())))];
}

void RoughPlayer::Note(const std::string& action) {
  lastActions.push_back("  " + std::to_string(run.world.frames) + " " + action + "\n");
  if (lastActions.size() > 25) lastActions.pop_front();
}

void RoughPlayer::PressBack() {
  Note("back");
  Input::FeedBack();
}

void RoughPlayer::Drag() {
  PlaceGift(run);  // which nobody manages by chance
  const Vec2 from = Anywhere(), to = Anywhere();
  Note("drag from " + Whereabouts(from));
  run.Drag(from, to, 0.05 * Below(8));
}

void RoughPlayer::Tap(Vec2 place, int taps) {
  const std::string where = Whereabouts(place);
  const bool isAnEnd = where.find("AccountDeleted/panel/yesButton") != where.npos ||
                       where.find("QuitGame/panel/quitButton") != where.npos;
  const bool endsTheBooks =
      where.find("analyticsSwitch") != where.npos || where.find("PrivacySettings/panel/footer/accept") != where.npos;
  if (endsTheBooks || (isAnEnd && Below(10) > 0)) return;  // else nobody would come far
  Note("tap " + std::to_string(place.x) + " " + std::to_string(place.y) + " " + where);
  for (; taps > 0; --taps) run.TapUnseen(place);
}

// The same place again, or the back key, in the first frame in which something else is there.
void RoughPlayer::TapWhenThisChanges(Vec2 place) {
  const Ref<Node> before = Pointers::Under(place);
  Tap(place, 1);
  run.FramesUntil([&] { return Pointers::Under(place) != before.Get(); }, 1.5);
  Below(3) == 0 ? PressBack() : Tap(place, 1 + Below(3));
}

// One of them stays down for a while, and may come off when another screen is there.
void RoughPlayer::UseTwoFingers() {
  const Vec2 first = WhereSomethingReacts(), second = WhereSomethingReacts();
  Note("two fingers on " + Whereabouts(first) + " and " + Whereabouts(second));
  Input::FeedDown(first, 1);
  if (Below(2) == 0) run.PassUnseen(0.02 * Below(10));
  Input::FeedDown(second, 2);
  run.PassUnseen(0.02 * Below(4));
  Input::FeedUp(second, 2);
  if (Below(3) == 0) run.PassUnseen(0.1 * Below(20));
  if (Below(4) == 0) Input::FeedMove(Anywhere(), 1);
  Input::FeedUp(first, 1);
  run.PassUnseen(0.02);
}

// Or for hours, so that events end and days begin while something is open.
void RoughPlayer::LeaveForAWhile() {
  const int hours = Below(4) == 0 ? Below(40) : 0;
  Note("into the background and back after " + std::to_string(hours) + " hours");
  Input::FeedPaused(true);
  run.PassUnseen(0.02 * Below(20));
  for (int64_t* clock : {&run.world.deviceStart, &run.world.trustedStart})
    *clock += UtcTime::Span(std::chrono::hours(hours)).count();
  Input::FeedPaused(false);
}

// Chance alone would hardly ever win one.
void RoughPlayer::EndLevel() {
  LevelPlay& level = *Game::Instance().LevelPlay();
  if (!level.TakesTaps() || level.Duel() || !RunningLevel::IsSettled()) return;
  Note("the level ends");
  if (Below(3) > 0) return level.ForceCompleteLevel();
  level.UseUpMoves();
  level.EndTurnIfNeeded();
}

void RoughPlayer::Act() {
  const int choice = Below(24);
  if (choice < 2) {
    PressBack();
  } else if (choice < 4) {
    Drag();
  } else if (choice < 6) {
    TapWhenThisChanges(WhereSomethingReacts());
  } else if (choice == 6) {
    UseTwoFingers();
  } else if (choice == 7) {
    Below(3) == 0 ? LeaveForAWhile() : EndLevel();
  } else {
    if (choice >= 17 && Below(4) == 0) run.PassUnseen(0.6);  // what costs something takes no hasty finger
    Tap(choice < 11 ? Anywhere() : choice < 17 ? WhereSomethingReacts() : OnSomeButton(), choice == 11 ? 3 : 1);
  }
  run.PassUnseen(0.05 * (Below(isQuick ? 48 : 12) == 0 ? Below(80) : Below(isQuick ? 2 : 8)));
  if (Below(150) == 0) run.Frames(run.FramesToSee());  // drawing costs more than all the rest
}

// play roughly ACTIONS [SEED]
void PlayRoughly(Run& run, const Line& line) {
  // Who leaves the game for a moment cuts a sync that is under way, and may come back too late to a duel.
  for (const char* words : {"Disconnected from the game server.", "Match not found"}) AllowErrors(words);
  constexpr const char* kLeftKey = "play roughly";  // after the game was closed in the middle of it
  const auto kept = run.world.values.extract(kLeftKey);
  const int actions = ToInt(kept ? kept.mapped() : Word(line, 2)),
            seed = line.words.size() > 3 ? ToInt(line.words[3]) : 1;
  RoughPlayer player{run, std::mt19937(static_cast<unsigned>(kept ? seed + actions : seed))};
  for (int left = actions; left > 0; --left) {
    if (Input::IsQuitAsked()) {
      run.world.values[kLeftKey] = std::to_string(left);
      throw GameWasLeft();
    }
    player.Act();
    if (const std::string errors = LoggedErrors::TakeUnexpected(); !errors.empty()) {
      std::string story;
      for (const std::string& action : player.lastActions) story += action;
      throw Difference("after\n" + story + errors);
    }
  }
}

const bool kRoughCommands[] = {Register("play roughly", PlayRoughly)};

}  // namespace
}  // namespace Corvana::Casual::Scenario
