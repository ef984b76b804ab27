// The commands that play a level.
#include <sstream>

#include "data/database/DataAdapter.h"
#include "engine/scene/Time.h"
#include "foundation/Game.h"
#include "menus/Menu.h"
#include "tests/level/TestGame.h"
#include "tests/scenario/Script.h"
#include "tools/levels/FairPlayer.h"

namespace Corvana::Casual::Scenario {
namespace {

// Starts levels, plays them and compares what came of it with the scenario. PlayLevel and
// PlayPosition both enter through BeginLevel, which gets the game running and then initialises
// LevelPlay with the challenge that their callback returns. The playing commands turn board
// positions into pixels and tap there through Run, while the expecting ones read the board,
// LevelPlay or the local storage and throw Difference if something else is there. The one variable
// that commands share is lastTap.
LevelPlay& Playing() { return *Game::Instance().LevelPlay(); }

void PlayLevel(Run& run, const Line& line) {
  BeginLevel(run, [&] { return RunningLevel::Store(line.block); });
}

void PlayPosition(Run& run, const Line& line) {
  const int position = ToInt(line.words.at(2));
  // The level is looked up inside the callback because BeginLevel calls it only when the game is
  // up; before that there may be no current list to ask.
  BeginLevel(run, [&] {
    Game& game = Game::Instance();
    const auto found = game.DataAdapter()->LevelVersionStore().LoadFromLevelList(*game.GetCurrentLevelList(), position);
    if (found.empty()) throw Difference("the list has no such level");
    const LevelVersion& version = *found.begin()->second;
    return GameSparksChallenge::ForSinglePlayer(version.LevelVersionGUID().ToText(), position, version.MoveLimit());
  });
}

// When TapCell last tapped, by Time::Now. Taps of other commands don't count.
double lastTap = 0;

void TapCell(Run& run, const Line& line) {
  if (line.words.size() > 3) {
    // The pause is counted from the last tap, not from now. After a tap at 10.0, a pause of 0.3
    // waits until 10.3; if it is 10.5 already, the tap comes at once.
    const double at = lastTap + ToNumber(line.words[3]);
    while (Time::Now() < at) run.Frames(1);
  }
  lastTap = Time::Now();
  run.Tap(RunningLevel::PixelsOf(BoardPosition::FromKey(line.words.at(1))));
}

// play fairly 8: fewer moves if the level ends before
void PlayFairly(Run& run, const Line& line) {
  // The same seed at the same frame gives the same number, so a repeated run can repeat its moves,
  // while a later command in the same run gets another number.
  FairPlayer player(static_cast<int32_t>(run.world.seed + run.world.frames));
  for (int move = 0; move < ToInt(line.words.at(2)) && Playing().TakesTaps(); ++move) {
    const std::optional<Hit> hit = player.ChooseMove(Playing());
    if (!hit) return;
    run.Tap(RunningLevel::PixelsOf(hit->TapPosition()));
    // The end of the level also ends the wait, as a finished level need not settle. The loop asks
    // TakesTaps again before the next move.
    run.FramesUntil([] { return RunningLevel::IsSettled() || !Playing().IsPlaying(); }, 60);
  }
}

void Win(Run&, const Line&) { Playing().ForceCompleteLevel(); }

void Settle(Run& run, const Line&) {
  if (!run.FramesUntil(RunningLevel::IsSettled, 60)) {
    throw Difference("the board never settles:\n" + RunningLevel::Board() + RunningLevel::Problems());
  }
}

// Makes boards comparable however they are indented: "  a   b " becomes "a b". Each row ends in a
// newline, whether or not the text did, and empty lines stay, so the number of rows still counts.
std::string SameSpaces(const std::string& text) {
  std::istringstream lines(text);
  std::string result;
  for (std::string line; std::getline(lines, line);) {
    std::istringstream words(line);
    std::string row;
    for (std::string word; words >> word;) row += (row.empty() ? "" : " ") + word;
    result += row + "\n";
  }
  return result;
}

void ExpectBoard(Run&, const Line& line) {
  const std::string there = RunningLevel::Board();
  if (SameSpaces(line.block) != SameSpaces(there)) throw Difference("the board is\n" + there);
}

// `what` brings its own verb, and the message tells the number found: "the score is 120".
void ExpectNumber(const char* what, int expected, int there) {
  if (there != expected) throw Difference(std::string(what) + " " + std::to_string(there));
}

void ExpectScore(Run&, const Line& line) {
  ExpectNumber("the score is", ToInt(line.words.at(2)), Playing().LocalPlayer().Score());
}

void ExpectMoves(Run&, const Line& line) {
  ExpectNumber("the moves left are", ToInt(line.words.at(2)), Playing().MovesRemainingInTurn());
}

void ExpectTarget(Run&, const Line& line) {
  const Target* target = Playing().LevelVersion()->LevelTarget()->GetTarget(line.words.at(2));
  if (!target) throw Difference("there is no target " + line.words[2]);
  ExpectNumber("still to be collected are", ToInt(line.words.at(3)), target->remaining);
}

void ExpectSaved(Run&, const Line& line) {
  // A new player object is filled from local storage, so this checks what has been saved and not
  // what the running game holds in memory.
  GameSparksPlayer player;
  player.ReadFromLocalStorage();
  const std::string& what = line.words.at(2);
  // "coins" are the soft currency, and "gems" are what the player object calls Coins. Any other
  // word is taken to mean lives.
  const int64_t there = what == "level"   ? player.Level()
                        : what == "coins" ? player.SoftCurrency()
                        : what == "gems"  ? player.Coins()
                                          : player.Lives().CurrentLives();
  ExpectNumber(("the saved " + what + " are").c_str(), ToInt(line.words.at(3)), static_cast<int>(there));
}

void ExpectUnlocked(Run&, const Line&) {
  // Both causes are gathered before throwing, so that one message tells all that was found.
  std::string problems = RunningLevel::Problems();
  if (!Playing().TakesTaps()) problems += "no tap is taken\n";
  if (!problems.empty()) throw Difference(problems);
}

// print board: for who writes a scenario
void PrintBoard(Run&, const Line&) { printf("%s", RunningLevel::Board().c_str()); }

const bool kLevelCommands[] = {
    Register("level", PlayLevel),
    Register("play position", PlayPosition),
    Register("tap", TapCell),
    Register("play fairly", PlayFairly),
    Register("win", Win),
    Register("settle", Settle),
    Register("expect board", ExpectBoard),
    Register("expect score", ExpectScore),
    Register("expect target", ExpectTarget),
    Register("expect moves", ExpectMoves),
    Register("expect saved", ExpectSaved),
    Register("expect unlocked", ExpectUnlocked),
    Register("print board", PrintBoard),
};

}  // namespace

// Gets a level going from whatever state the run is in, launching the app if there is none.
// `choose` is called once, after the game is ready, and what it throws ends the command.
void BeginLevel(Run& run, const std::function<std::shared_ptr<GameSparksChallenge>()>& choose) {
  if (!run.app) run.Start(720, 1280, 1);
  // Either the menu or a level in play shows that the game has started, so a scenario can begin
  // one level straight after another.
  const bool isReady = run.FramesUntil([] { return Game::Instance().Menu()->IsVisible() || Playing().IsPlaying(); });
  if (!isReady) throw Difference("the game doesn't start");
  // A splash screen that can still be seen is removed, not waited for.
  if (Node* splash = FindVisible("screenSplash")) splash->Destroy();
  run.Seconds(0.5);
  Playing().Initialize(choose());
  const auto hasBegun = [] { return Playing().TakesTaps() || Playing().Phase() == LevelPhase::TurnPaused; };
  // A loader failure ends the wait as well, so a broken level is reported without waiting on. As
  // either may have ended it, hasBegun is asked once more below.
  run.FramesUntil([&] { return hasBegun() || !Playing().Loader().Failure().empty(); });
  if (!hasBegun()) throw Difference("the level doesn't begin " + Playing().Loader().Failure());
}

}  // namespace Corvana::Casual::Scenario
