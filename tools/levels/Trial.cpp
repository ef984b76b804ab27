#include "tools/levels/Trial.h"

#include "data/levels/LevelCheck.h"
#include "engine/scene/Scene.h"
#include "engine/scene/Time.h"
#include "foundation/AssetBundleManager.h"
#include "foundation/Game.h"
#include "level/states/StatePlayTurnLocal.h"
#include "tests/tutorial/TestLessons.h"
#include "tools/levels/FairPlayer.h"

namespace Corvana::Casual {

Trial::Trial() { game.Level().Attach(*this); }

TrialResult Trial::Play(std::shared_ptr<GameSparksChallenge> challenge) {
  constexpr double kPatience = 60;  // seconds without a move; the bonus of a won level takes a while
  result = {};
  isLate = false;
  FairPlayer player(challenge->seed);
  const int moves = challenge->moves;
  Begin(std::move(challenge));

  LevelPlay& level = game.Level();
  const bool isDuel = level.LevelVersion()->IsMultiplayer();
  const int mostMoves = isDuel ? kDuelMoves : moves + kExtraMoves;
  for (double lastMove = Time::Now(); result.timesEnded == 0; game.Frames(1)) {
    if (Time::Now() > lastMove + kPatience) throw GameError("stands still:\n" + game.Board() + game.Problems());
    if (level.CurrentTutorial()) {
      if (const auto hand = Lessons::HandPixels()) game.TapAt(*hand);
      continue;
    }
    if (!RunningLevel::IsSettled() || !TakesTaps()) continue;
    if (result.movesTaken >= mostMoves) level.EndGame();
    if (result.timesEnded == 0 && MakeMove(player)) lastMove = Time::Now();
  }
  result.isWon = isDuel ? result.movesTaken == kDuelMoves : level.LevelGoalIsReached() && !isLate;
  if (!isDuel && !level.LevelGoalIsReached()) result.movesTaken = mostMoves + 1;
  if (!isDuel && result.isWon) result.movesLeft = moves - result.movesTaken;

  game.Frames(50);
  result.score = level.LocalPlayer().Score();
  result.stars = level.CurrentStarsUnlocked();
  result.isLocked = level.IsLocked() || level.Board().IsLocked() || level.BoardProcessor().IsLocked();
  result.nodes = Scene::NodeCount();
  return result;
}

void Trial::Begin(std::shared_ptr<GameSparksChallenge> challenge) {
  LevelPlay& level = game.Level();
  const bool isDuel = challenge->moves == kMultiplayerMoveLimit;  // whose lesson would cut its moves to those of a turn
  Game::Instance().LocalPlayer()->SetLevel(isDuel ? LevelCheck::kMaxScore : challenge->levelPosition - 1);
  level.Initialize(std::move(challenge));
  while (!level.IsPlaying()) {
    if (!level.Loader().Failure().empty()) throw GameError(level.Loader().Failure());
    game.Frames(1);
  }
  if (level.LevelVersion()->IsMultiplayer()) level.LevelVersion()->SetTargetScore1(LevelCheck::kMaxScore);
  if (templates.empty()) templates = AssetBundleManager::GetLoadedAssetBundle("ingame")->LoadAllAssets<Template>();
}

bool Trial::TakesTaps() const {
  const IState* state = Game::Instance().StateMachine().GetCurrentState();
  return game.Level().TakesTaps() && dynamic_cast<const StatePlayTurnLocal*>(state);
}

bool Trial::MakeMove(FairPlayer& player) {
  std::optional<Hit> hit = player.ChooseMove(game.Level());
  if (hit) game.Level().RegisterMove(*std::move(hit));
  return hit.has_value();
}

void Trial::NoteTargets() {
  const LevelPlay& level = game.Level();
  if (result.scoreAtTargets == 0 && level.LevelVersion()->LevelTarget()->TargetsAreCompleted()) {
    result.scoreAtTargets = level.LocalPlayer().Score();
  }
}

void Trial::OnBeforeTurnEnded() {
  NoteTargets();
  LevelPlay& level = game.Level();
  if (level.LevelGoalIsReached() || level.PlayerHasMovesRemainingInTurn()) return;
  if (result.movesTaken < level.MovesPerTurn()) return level.EndGame();  // no shuffle has helped
  isLate = true;
  level.SetMovesPerTurn(level.MovesPerTurn() + kExtraMoves + 1);
  level.EnableUserInput();
}

}  // namespace Corvana::Casual
