/*
 * Gives blockers the means to act on other pieces, above all to throw a new piece into the place
 * of a cube. A thrower first reserves a cube, then Throw locks the board and starts Deliver, which
 * waits, flies the new piece over and lands it. Landing releases the cube, and only then is the
 * board unlocked and its processing resumed.
 */
#include "pieces/PieceActingBlocker.h"

#include "board/BoardProcessor.h"
#include "board/WhorlBoard.h"
#include "board/WhorlBoardView.h"
#include "engine/motion/Tween.h"
#include "hits/Strikes.h"
#include "pieces/PieceCube.h"

namespace Corvana::Casual {

PieceActingBlocker::PieceActingBlocker(std::string tag, Node* sceneNode) : PieceBlocker(std::move(tag), sceneNode) {
  SetType("blocker");
}

void PieceActingBlocker::OnBeforeTurnEnded() {
  PieceBlocker::OnBeforeTurnEnded();
  if (IsOnBoard()) static_cast<PieceActingBlockerBehaviour*>(SharedBehavior())->OnBeforeTurnEnded();
}

void PieceActingBlockerBehaviour::OnAdjacentHit(const Hit& hit, float) {
  if (YieldsTo(hit)) React(hit);
}

void PieceActingBlockerBehaviour::Reserve(PieceWhorl& piece) {
  Seize(piece);
  ILevel::Current().Board().GetSquare(piece.Position())->AddLock();
}

// Undoes Reserve. The cell is found by the piece's position, so the piece must still stand where
// it was reserved.
void PieceActingBlockerBehaviour::Release(PieceWhorl& piece) {
  piece.SetIsLocked(false);
  ILevel::Current().Board().GetSquare(piece.Position())->RemoveLock();
}

// --- What is thrown --------------------------------------------------------------------------------------------------

void PieceThrownBehaviour::FlyTo(Vec3 end, BoardPosition cell, float extraWait, std::function<void()> onArrival) {
  constexpr float kJumpSeconds = 0.2f, kFlightSeconds = 0.35f;
  // The swing begins at 0.25 seconds and lands at 0.6, plus the extra wait in both cases.
  const float startAfter = kJumpSeconds + 0.05f + extraWait;
  Node& node = Owner();
  const Vec3 place = node.WorldPosition().Flat(), away = place - end.Flat();
  // The jump is one unit long, straight away from the end. The lower bound of 0.001 avoids a
  // division by zero when the piece already is at the end; it then doesn't jump.
  const Vec3 jumpPoint = place + away * (1 / std::max(away.Length(), 0.001f));
  MoveToSortingLayer(SortingLayer::UI2);
  Tween::Move(node, jumpPoint, kJumpSeconds).By(Ease::InOutQuad);
  node.SetScale(0.9f);
  Tween::Scale(node, 1.1f, kJumpSeconds).By(Ease::InQuad);
  Tween::Scale(node, 0.85f, kFlightSeconds).By(Ease::InCubic).After(startAfter);
  Tween::Along(node, FlightPath(jumpPoint, end, cell), kFlightSeconds)
      .By(Ease::InQuad)
      .After(startAfter)
      .Then(std::move(onArrival));
}

// --- Throwing --------------------------------------------------------------------------------------------------------

void PieceThrowerBehaviour::SetPiece(PieceWhorl& newPiece) {
  PieceActingBlockerBehaviour::SetPiece(newPiece);
  // A view that gets a new piece must not keep a debt from the one before.
  isWaitingToGenerate = false;
}

namespace {

bool IsFreeCube(const PieceWhorl* piece) { return piece && piece->Tag() == "cubePiece" && !piece->IsLocked(); }

// A cleared cube takes away the support of what is above it in its column. If row 2 of column 3 is
// struck, rows 2 and up in that column are refused, while row 1 may still be chosen.
bool IsClearedOrUndercutBy(const Hit& hit, BoardPosition position) {
  return std::ranges::any_of(hit.Pieces(), [&](const Hit::Struck& struck) {
    return struck.position.column == position.column && struck.position.row <= position.row;
  });
}

}  // namespace

// None means that nothing was reserved, so there is nothing to throw or release. In a tutorial
// only the one given cell is tried, and a failure there leaves no debt.
PieceWhorl* PieceThrowerBehaviour::ReserveTargetCube(const Hit* hit, BoardPosition tutorialOffset) {
  ILevel& level = ILevel::Current();
  PieceWhorl* cube = nullptr;
  if (const auto start = level.LastTutorialStepStart()) {
    cube = level.Board().GetPiece(*start + tutorialOffset);
    if (!IsFreeCube(cube) || (hit && hit->Contains(*cube))) return nullptr;
  } else {
    cube = FindTargetCube(hit);
    // Only a failed search after a hit makes a debt; a search without a hit clears it, whatever it
    // finds.
    isWaitingToGenerate = hit && !cube;
  }
  if (cube) Reserve(*cube);
  return cube;
}

// Cells are drawn at random, at most 100 times, so the search always ends. It may return none
// although a free cube exists.
PieceWhorl* PieceThrowerBehaviour::FindTargetCube(const Hit* hit) {
  constexpr int kTries = 100;
  if (hit && !hit->IsGroupOfCubes()) return nullptr;  // nobody knows yet what a special will leave standing
  WhorlBoard& board = ILevel::Current().Board();
  for (int attempt = 0; attempt < kTries; ++attempt) {
    const std::optional<BoardPosition> position = board.GetRandomPosition(true);
    if (!position || (hit && IsClearedOrUndercutBy(*hit, *position))) continue;
    const SquareWhorl& square = *board.GetSquare(*position);
    PieceWhorl* piece = board.GetPiece(*position);
    if (square.CanMovePiece() && square.CanCollectPiece() && IsFreeCube(piece)) return piece;
  }
  return nullptr;
}

// The cube must come from ReserveTargetCube. The lock taken here is given back by the landing
// callback in Deliver, so each throw needs its flight to finish.
PieceThrownBehaviour& PieceThrowerBehaviour::Throw(std::string_view factoryTag, PieceWhorl& targetCube,
                                                   std::function<void()> onLanded) {
  ILevel& level = ILevel::Current();
  level.Board().AddLock();
  auto& thrown = static_cast<PieceThrownBehaviour&>(*level.PieceFactory().Spawn(factoryTag)->SharedBehavior());
  thrown.Owner().SetParent(&level.ContainerWorld());
  thrown.Owner().SetWorldPosition(Owner().WorldPosition());
  thrown.MoveToSortingLayer(SortingLayer::UI2);
  thrown.Appear();
  StartSteplet(Deliver(&thrown, &targetCube, std::move(onLanded)));
  return thrown;
}

Steplet PieceThrowerBehaviour::Deliver(PieceThrownBehaviour* thrown, PieceWhorl* targetCube,
                                       std::function<void()> onLanded) {
  co_await Seconds(kSecondsBeforeThrow);
  const Vec3 end = ILevel::Current().BoardView().GetDefaultPiecePosition(targetCube->Position());
  thrown->FlyTo(end, Blocker().Position(), 0, [=] {
    ILevel& level = ILevel::Current();
    Land(*thrown, *targetCube);
    // The lock goes before processing resumes, and `onLanded` runs in between, so its changes are
    // on the board by then.
    level.Board().RemoveLock();
    if (onLanded) onLanded();
    level.BoardProcessor().SetCubeSymbols();
    level.BoardProcessor().ResumeBoardProcessing();
  });
}

void PieceThrowerBehaviour::Land(PieceThrownBehaviour& thrown, PieceWhorl& targetCube) {
  auto& cube = static_cast<PieceCubeBehavior&>(*targetCube.SharedBehavior());
  // Release comes before the cube gives way, because it needs the cube's position to unlock the
  // right cell.
  Release(targetCube);
  thrown.MoveToSortingLayer(SortingLayer::Default);
  cube.GiveWayTo(thrown.Blocker());
  thrown.Owner().SetScale(1);
  thrown.OnBoard();
  cube.ShowCubeExplosion();
  cube.DestroyPiece();
}

}  // namespace Corvana::Casual
