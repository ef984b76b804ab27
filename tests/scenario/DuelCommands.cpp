// Duels, against a computer player or against the game of a second player ("rival").
#include <filesystem>
#include <fstream>

#include "data/database/DataAdapter.h"
#include "duels/search/OpponentSearch.h"
#include "engine/base/Files.h"
#include "engine/draw/Screen.h"
#include "engine/scene/Time.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"
#include "level/duel/Arena.h"
#include "level/duel/Duel.h"
#include "rewards/stock/BoosterCollection.h"
#include "tests/level/TestGame.h"
#include "tests/online/TestServices.h"
#include "tests/scenario/Partner.h"
#include "tests/scenario/Script.h"
#include "tools/levels/FairPlayer.h"

namespace Corvana::Casual::Scenario {
namespace {

LevelPlay& Dueling() { return *Game::Instance().LevelPlay(); }

// duel computer [turns N] [moves N], and a level as its block
void DuelComputer(Run& run, const Line& line) {
  BeginLevel(run, [&] {
    auto challenge = RunningLevel::Store(line.block);
    const auto computer = std::make_shared<GameSparksPlayer>("AIFalse", "Robin");
    computer->SetForeSight(5);
    computer->SetRank(12);
    challenge->challenged = {computer};
    challenge->turns = AppSettings::Current().multiplayerPlayTurns;
    challenge->moves = AppSettings::Current().multiplayerPlayMovesPerTurn;
    for (size_t i = 2; i < line.words.size(); i += 2) {
      (line.words[i] == "turns" ? challenge->turns : challenge->moves) = ToInt(Word(line, i + 1));
    }
    return challenge;
  });
}

// --- Against a person

struct Outcome : IChallengeNegotiatorObserver {
  void OnChallengeIsReady(std::shared_ptr<GameSparksChallenge> ready) override {
    challenge = std::move(ready);
    isOver = true;
  }
  void OnChallengeNegotiationFailed() override { isOver = true; }
  std::shared_ptr<GameSparksChallenge> challenge;
  bool isOver = false;
};

// seek opponent POSITION: as the search screen does, for that level in the list of duels
void SeekOpponent(Run& run, const Line& line) {
  run.Game();
  Game& game = Game::Instance();
  const auto list = game.DataAdapter()->LevelListStore().Load(std::string(AppSettings::kLevelListName));
  const int position = ToInt(Word(line, 2));
  const auto duels = game.DataAdapter()->LevelVersionStore().LoadMultiplayerPartialVersions(*list);
  DuelWish wish;
  wish.arena = &game.ArenaCollection()->GetArenaByLevel(position);
  wish.levelVersion = duels.at(position);
  wish.levelVersion->SetPosition(position);
  game.LocalPlayer()->SetArenaLevelIndex(position - wish.arena->FromLevel());  // whoever stands elsewhere is not met
  Outcome outcome;
  OpponentSearch search(wish);
  search.StartNegotiation(outcome);
  if (!run.FramesUntil([&] { return outcome.isOver; }, 60)) throw Difference("the search never ends");
  if (!outcome.challenge) throw Difference("the search has failed");
  Dueling().Initialize(outcome.challenge);
}

// stakes N N N: so many of each charge booster
void SetStakes(Run&, const Line& line) {
  BoosterCollection& boosters = *Game::Instance().BoosterCollection();
  for (const int id : {1, 2, 3}) {
    boosters.AddBooster(id, ToInt(Word(line, static_cast<size_t>(id))) - boosters.GetBoosterType(id)->available);
  }
  boosters.Save();
}

// expect opponent person, or guest, or computer [FORESIGHT]
void ExpectOpponent(Run& run, const Line& line) {
  run.Game();
  if (!Dueling().Duel()) throw Difference("no duel is on");
  const GameSparksPlayer& opponent = Dueling().RemotePlayer().Player();
  const std::string kind = opponent.IsOnline() ? "person" : opponent.PlaysAnything() ? "guest" : "computer";
  if (kind != Word(line, 2)) throw Difference("the opponent is a " + kind);
  const bool isAsWanted = line.words.size() < 4 || opponent.ForeSight() == ToInt(line.words[3]);
  if (!isAsWanted) throw Difference("their foresight is " + std::to_string(opponent.ForeSight()));
}

// --- Playing it

std::string BoardsFile(const Run& run, bool ofPartner) {
  const std::string kRival = "-rival";
  std::string name = run.Name();
  const bool isRival = name.ends_with(kRival);
  if (isRival) name.resize(name.size() - kRival.size());
  return "player/boards-" + name + (isRival != ofPartner ? kRival : "");
}

// The colours 1 and 4 have changed places for whoever moves second.
std::string BoardAsFirstPlayerSeesIt() {
  std::string board = "\n" + RunningLevel::Board();
  if (Dueling().Challenge().NextPlayerIsLocalPlayer()) return board;
  for (size_t at = 1; at < board.size(); ++at) {
    const bool isColour = std::isspace(board[at - 1]) || board.substr(0, at).ends_with("specialLightning");
    if (isColour && (board[at] == '1' || board[at] == '4')) board[at] = board[at] == '1' ? '4' : '1';
  }
  return board;
}

// Writes down how the board lies at each turn's end.
struct BoardWriter : ILevelPlayObserver {
  explicit BoardWriter(const Run& run) : file(BoardsFile(run, false), std::ios::app) { Dueling().Attach(*this); }
  void OnTurnEnded(bool) override {
    const LevelPlay& level = Dueling();
    const int own = level.LocalPlayer().Score(), other = level.RemotePlayer().Score();
    const bool isFirst = level.Challenge().NextPlayerIsLocalPlayer();
    file << level.TotalMoveCount() << ": " << (isFirst ? own : other) << " to " << (isFirst ? other : own) << '\n'
         << BoardAsFirstPlayerSeesIt() << std::endl;
  }
  std::ofstream file;
};

// Mostly a possible move, and any of them.
BoardPosition AnyCell(FastRandom& finger) {
  const auto& moves = Dueling().MoveFinder().FoundMoves();
  if (moves.empty() || finger.Next(4) == 0)
    return {finger.Next(Dueling().Board().Rows()), finger.Next(Dueling().Board().Columns())};
  return moves[static_cast<size_t>(finger.Next(static_cast<int32_t>(moves.size())))].hit.Pieces().front().position;
}

// play duel [fairly] [SECONDS] [until their last turn]: taps so often, until the duel is over, or until only the other
// side has a turn left
void PlayDuel(Run& run, const Line& line) {
  const bool isFair = line.words.size() > 2 && line.words[2] == "fairly";
  const bool endsEarly = line.words.back() == "turn";
  const size_t wordsBesides = 2 + (isFair ? 1 : 0) + (endsEarly ? 4 : 0);
  const double secondsBetween = line.words.size() > wordsBesides ? ToNumber(line.words[isFair ? 3 : 2]) : 0.5;
  LevelPlay& level = Dueling();
  BoardWriter writer(run);
  const int32_t seed = run.world.seed + static_cast<int32_t>(run.world.frames);
  FastRandom finger(seed);
  FairPlayer fairPlayer(seed);
  const auto isOn = [&] { return level.TurnIsOn() || level.LocalPlayer().TurnsRemaining() == 0; };
  if (!run.FramesUntil(isOn, 60)) throw Difference("the duel doesn't begin");
  double nextTap = 0;
  const bool ended = run.FramesUntil(
      [&] {
        if (level.Phase() == LevelPhase::Stopped || (endsEarly && level.LocalPlayer().TurnsRemaining() == 0))
          return true;
        if (Time::Now() < nextTap || !level.LocalPlayerIsActive()) return false;
        nextTap = Time::Now() + secondsBetween;
        if (level.CurrentTutorial()) run.Tap(Screen::Size() / 2);  // a lesson's text waits for that
        if (!level.TakesTaps()) return false;
        if (isFair && !RunningLevel::IsSettled()) return false;
        const std::optional<Hit> fairMove = isFair ? fairPlayer.ChooseMove(level) : std::nullopt;
        run.Tap(RunningLevel::PixelsOf(fairMove ? fairMove->TapPosition() : AnyCell(finger)));
        return false;
      },
      900);
  if (!ended) throw Difference("the duel never ends");
}

void ExpectSameBoards(Run& run, const Line&) {
  const auto own = Files::Read(BoardsFile(run, false)), other = Files::Read(BoardsFile(run, true));
  if (!own || own != other) throw Difference("the boards differ: see " + BoardsFile(run, false));
}

void ForgetBoards(Run& run) { std::filesystem::remove(BoardsFile(run, false)); }

// meet: waits until the other player's script has come to as many lines "meet" as this one
void Meet(Run& run, const Line&) {
  std::string& count = run.world.values["meetings"];
  count += "+";
  const auto fileOf = [&](bool partner) { return BoardsFile(run, partner) + count; };
  std::ofstream(fileOf(false)).put('.');
  const bool met = run.FramesUntil([&] { return std::filesystem::exists(fileOf(true)); }, 600);
  std::filesystem::remove(fileOf(true));
  if (!met) throw Difference("the other player never comes");
}

// rival, and the script of a second player as its block. main.cpp has made the process for it.
void BeginRival(Run& run, const Line&) {
  if (!run.services) throw ArgumentError("two players meet on the services: say \"services start\" first");
  Partner::Instance().Begin(run.TrustedNow().Ticks(), run.services->local.GameSettingsFile());
}

const bool kDuelCommands[] = {
    Register("rival", BeginRival),
    Register("frame rate", [](Run& run, const Line& line) { run.world.frameRate = ToInt(Word(line, 2)); }),
    BeforeNewPlayer(ForgetBoards),
    Register("duel computer", DuelComputer),
    Register("seek opponent", SeekOpponent),
    Register("stakes", SetStakes),
    Register("expect opponent", ExpectOpponent),
    Register("play duel", PlayDuel),
    Register("expect same boards", ExpectSameBoards),
    Register("meet", Meet),
};

}  // namespace
}  // namespace Corvana::Casual::Scenario
