#include "level/states/StateShuffleBoard.h"

#include "engine/motion/Animator.h"
#include "engine/motion/Tween.h"
#include "engine/scene/Stillness.h"
#include "engine/scene/Time.h"
#include "foundation/AssetBundleManager.h"
#include "foundation/CanvasUtil.h"
#include "foundation/Game.h"
#include "level/play/LevelMetrics.h"

namespace Corvana::Casual {

namespace {
constexpr double kWaitSeconds = 0.3;
constexpr double kMessageSeconds = 1.35;
constexpr float kMoveSeconds = 0.7f;
}  // namespace

void StateShuffleBoard::Enter(IStateMachine&) {
  LevelPlay& level = *Game::Instance().LevelPlay();
  pause = level.Pause();
  LevelMetrics::Shuffled(level.LevelPosition());
  Wait(kWaitSeconds);
}

void StateShuffleBoard::Exit() {
  pause = nullptr;
  if (message) message->Destroy();
  if (board) Stillness::Except(*board, false);
}

void StateShuffleBoard::Wait(double seconds) { waitsUntil = Time::Fixed() + seconds; }

void StateShuffleBoard::UpdateState(IStateMachine&) {
  if (!Time::FixedIsPast(waitsUntil)) return;
  switch (next) {
    case Next::Message:
      return ShowMessage();
    case Next::Shuffle:
      return ShuffleBoard();
    case Next::PlayOn:
      return PlayOn();
  }
}

void StateShuffleBoard::ShowMessage() {
  const auto blueprint = AssetBundleManager::LoadAsset<Template>("ingame", "messageNoMovesPossible");
  message = &CanvasUtil::InstantiateSceneNode(blueprint, 0, true);
  message->Get<Animator>()->Play("AppearDisappear");
  next = Next::Shuffle;
  Wait(kMessageSeconds);
}

// The pieces arrive in time also behind the settings, whose pause holds everything else.
void StateShuffleBoard::ShuffleBoard() {
  LevelPlay& level = *Game::Instance().LevelPlay();
  board = &level.BoardView().BoardContainer();
  Stillness::Except(*board, true);
  isOutOfMoves = !level.Board().Shuffle();
  for (int row = 0; row < level.Board().Rows(); ++row) {
    for (int column = 0; column < level.Board().Columns(); ++column) {
      const BoardPosition position{row, column};
      const PieceWhorl* piece = level.Board().GetPiece(position);
      if (!piece || !piece->SceneNode() || !level.Board().GetSquare(position)->CanContainPiece()) continue;
      Tween::Move(*piece->SceneNode(), level.BoardView().GetDefaultPiecePosition(position), kMoveSeconds)
          .By(Ease::InSine);
    }
  }
  next = Next::PlayOn;
  Wait(kMoveSeconds);
}

void StateShuffleBoard::PlayOn() {
  LevelPlay& level = *Game::Instance().LevelPlay();
  pause = nullptr;  // with its next frame, the level asks for a move
  level.BoardProcessor().SetCubeSymbols();
  if (isOutOfMoves) return level.RunOutOfMoves();
  level.MoveFinder().ResetSearch();
  level.MoveFinder().Search();
}

}  // namespace Corvana::Casual
