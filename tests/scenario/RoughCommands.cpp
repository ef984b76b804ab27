// A rough player, who taps whatever reacts, drags, shakes, presses the back key and never reads.
#include <deque>
#include <random>

#include "engine/draw/Screen.h"
#include "engine/input/Input.h"
#include "engine/scene/Names.h"
#include "engine/ui/Pointers.h"
#include "tests/engine/TestErrors.h"
#include "tests/scenario/DailyPlayer.h"
#include "tests/scenario/Script.h"

namespace Corvana::Casual::Scenario {
namespace {

struct RoughPlayer {
  Run& run;
  std::mt19937 dice;
  std::deque<std::string> lastActions;

  int Below(int limit) { return static_cast<int>(dice() % static_cast<unsigned>(limit)); }
  Vec2 Anywhere() { return {static_cast<float>(Below(run.world.width)), static_cast<float>(Below(run.world.height))}; }
  Vec2 WhereSomethingReacts();
  void Act();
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

void RoughPlayer::Note(const std::string& action) {
  lastActions.push_back("  " + std::to_string(run.world.frames) + " " + action + "\n");
  if (lastActions.size() > 25) lastActions.pop_front();
}

void RoughPlayer::Act() {
  const int choice = Below(20);
  if (choice < 2) {
    Note("back");
    Input::FeedBack();
  } else if (choice < 4) {
    PlaceGift(run);  // which nobody manages by chance
    const Vec2 from = Anywhere(), to = Anywhere();
    Note("drag from " + Whereabouts(from));
    run.Drag(from, to, 0.05 * Below(8));
  } else {
    const Vec2 place = choice < 8 ? Anywhere() : WhereSomethingReacts();
    const std::string where = Whereabouts(place);
    const bool isAnEnd = where.find("AccountDeleted/panel/yesButton") != where.npos ||
                         where.find("QuitGame/panel/quitButton") != where.npos;
    if (isAnEnd && Below(10) > 0) return;  // else nobody would come far
    Note("tap " + std::to_string(place.x) + " " + std::to_string(place.y) + " " + where);
    for (int taps = choice == 8 ? 3 : 1; taps > 0; --taps) run.TapUnseen(place);
  }
  run.PassUnseen(0.05 * Below(Below(12) == 0 ? 80 : 8));
  if (Below(150) == 0) run.Frames(run.FramesToSee());  // drawing costs more than all the rest
}

// play roughly ACTIONS [SEED]
void PlayRoughly(Run& run, const Line& line) {
  constexpr const char* kLeftKey = "play roughly";  // after the game was closed in the middle of it
  const auto kept = run.world.values.extract(kLeftKey);
  const int actions = ToInt(kept ? kept.mapped() : Word(line, 2)), seed = line.words.size() > 3 ? ToInt(line.words[3]) : 1;
  RoughPlayer player{run, std::mt19937(static_cast<unsigned>(kept ? seed + actions : seed)), {}};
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
