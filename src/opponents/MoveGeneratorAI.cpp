#include "opponents/MoveGeneratorAI.h"

#include "engine/scene/Time.h"
#include "foundation/Game.h"
#include "level/play/LevelPlay.h"
#include "level/states/StatePlayMove.h"

namespace Corvana::Casual {

namespace {

LevelPlay& Playing() { return *Game::Instance().LevelPlay(); }

}  // namespace

MoveGeneratorAI::MoveGeneratorAI(const GameSparksPlayer& player) : foreSight(player.ForeSight()) {}

MoveGeneratorAI::~MoveGeneratorAI() { CleanUp(); }

void MoveGeneratorAI::Initialize() {
  if (listensTo) return;
  listensTo = &Playing();
  listensTo->Attach(*this);
  listensTo->MoveFinder().Attach(*this);
}

// Also while the game closes, when nobody can ask it for the level any more.
void MoveGeneratorAI::CleanUp() {
  LevelPlay* level = std::exchange(listensTo, nullptr);
  if (!level) return;
  level->Detach(*this);
  level->MoveFinder().Detach(*this);
}

// --- When it moves --------------------------------------------------------------------------------------------------

void MoveGeneratorAI::OnTurnStarted(bool) { turnStartTimeStamp = Time::Fixed(); }

void MoveGeneratorAI::MoveWasMade() {
  moveIsPerformed = true;
  moveFinderHasFoundMoves = false;
}

double MoveGeneratorAI::TurnStartedLocalTimeStamp() const {
  constexpr double kSecondsToLook = 2.5, kSecondsInTutorial = 1.5;
  if (turnStartTimeStamp <= 0) return 0;
  return turnStartTimeStamp + (Playing().LevelVersion()->Tutorials().empty() ? kSecondsToLook : kSecondsInTutorial);
}

void MoveGeneratorAI::FindMove() {
  moveIsPerformed = true;  // or it has come to nothing: its piece was gone, or a pause came between
  if (Playing().MoveFinder().NoPossibleMovesOnBoard()) return;  // the shuffle asks again
  Playing().DisableUserInput();
  findMove = true;
}

bool MoveGeneratorAI::MayMove() const {
  const bool boardIsReady = !Playing().BoardProcessor().IsProcessing() && !Playing().IsLocked() &&
                            !Playing().Board().IsLocked() && moveFinderHasFoundMoves &&
                            Playing().MoveFinder().SearchCompleted();
  return findMove && moveIsPerformed && boardIsReady && !Playing().LevelGoalIsReached() &&
         Time::FixedIsPast(TurnStartedLocalTimeStamp());
}

void MoveGeneratorAI::Update() {
  if (!MayMove()) return;
  const std::vector<MoveMessage>& moves = Playing().MoveFinder().FoundMoves();
  if (moves.empty()) return;
  const auto chosen = static_cast<size_t>(random.Next(static_cast<int32_t>(moves.size())));
  MoveMessage move = moves[chosen];
  move.hit.SetTapPosition(ChooseMoveTapPosition(move));
  findMove = moveIsPerformed = false;
  Game::Instance().StateMachine().ChangeState(std::make_shared<StatePlayMove>(std::move(move)));
}

// --- Where it taps --------------------------------------------------------------------------------------------------

BoardPosition MoveGeneratorAI::ChooseMoveTapPosition(MoveMessage move) {
  constexpr float kLooksAhead = 6;
  const BoardPosition first = move.hit.Pieces().front().position;
  const bool isLarge = move.hit.IsCube() && move.hit.GetSpecialReturnPieceSymbol() != CubeSymbol::Default;
  if (!isLarge || foreSight <= kLooksAhead) return first;
  if (foreSight - 1 <= static_cast<float>(random.Next(10) + 1)) return first;

  BoardPosition tried = first;
  for (const Hit::Struck& struck : move.hit.Pieces()) {
    tried = struck.position;
    move.hit.SetTapPosition(tried);
    if (LeavesGoodGroup(move)) break;
  }
  return tried;
}

// Where the group was, there is a large one then, or one with the new special.
bool MoveGeneratorAI::LeavesGoodGroup(const MoveMessage& move) {
  const RemoveMatchResult* result = hiddenBoardProcessor.RemoveMatchUpdateBoard(move);
  if (!result) return false;
  bool isGood = false;
  for (const BoardPosition position : result->originalMatchPositions) {
    const std::optional<Hit> next = Playing().Board().FindTapCubesHit(position);
    if (!next || next->Count() < 2) continue;
    isGood |= next->CubedSpecialCount() > 0 || next->GetSpecialReturnPieceSymbol() != CubeSymbol::Default;
  }
  hiddenBoardProcessor.RollbackMatch();
  return isGood;
}

}  // namespace Corvana::Casual
