/*
 * Turns a large group of cubes into one special. Enter credits the pieces and sends each plain
 * cube except the meeting one gliding towards it; the gliders leave the board at once and live on
 * in gatheringCubes. Work then waits for two moments, one for the return effect and one for the
 * meeting, when MakeSpecial destroys the gliders, converts the meeting cube and closes the hit.
 */
#include "hits/StateHitMatchLarge.h"

#include "board/BoardProcessor.h"
#include "board/WhorlBoard.h"
#include "board/WhorlBoardView.h"
#include "engine/scene/Time.h"
#include "foundation/AppSettings.h"
#include "hits/Strikes.h"

namespace Corvana::Casual {

namespace {

// Each moment comes with the step that reaches it.
constexpr double kReturnPieceFXTime = 0.18 - Time::kFixedStep / 2;
// Half a step is taken off so that a clock sum slightly below 0.26 still counts. If a step were
// 0.02, the bound would be 0.25, which the step at 0.26 passes and the one at 0.24 doesn't.
constexpr double kMeetingTime = 0.26 - Time::kFixedStep / 2;

std::string_view SpawnSound(CubeSymbol symbol) {
  switch (symbol) {
    case CubeSymbol::Lightning:
      return "sfx-ingame-lightning-spawn";
    case CubeSymbol::Bomb:
      return "sfx-ingame-bomb-spawn";
    default:
      return "sfx-ingame-rocket-spawn";
  }
}

}  // namespace

void StateHitMatchLarge::Enter(IStateMachine&) {
  ILevel& level = ILevel::Current();
  level.Board().AddLock();
  Begin();
  const Earnings earned;
  meetingCube = hit.ConsolidationPiece();
  for (const auto& [position, piece] : hit.Pieces()) {
    busySquares.Add(position);
    if (hit.Multiplier() > 0) piece->SetMultiplier(hit.Multiplier());
    if (piece->Tag() == "cubePiece") {
      Credit(*piece);
      Gather(*piece);
    } else if (piece->TagStartsWith("cubeSpecial")) {
      UnCube(*piece);
    }
  }
  credited = earned.Sum();
  ShowCredited();
  level.PlaySound(SpawnSound(hit.GetSpecialReturnPieceSymbol()));
  level.PlaySound("sfx-ingame-pieces-tap");
}

void StateHitMatchLarge::Gather(PieceWhorl& cube) {
  ILevel& level = ILevel::Current();
  Seize(cube);
  PieceSharedBehavior& view = ViewOf(cube);
  view.CollectPiece(false);
  view.EnableGlow();
  view.MoveToSortingLayer(SortingLayer::UI1);
  // The meeting cube is seized and glows like the rest, but keeps its square, so it is neither
  // reported as collected nor taken off.
  if (&cube == meetingCube) return;
  level.RaiseOnPieceCollected(cube);
  if (ICube* gliding = CubeOf(cube)) {
    gliding->ConsolidateTo(level.BoardView().GetDefaultPiecePosition(meetingCube->Position()));
  }
  level.BoardProcessor().TakeOffBoard(cube);
  gatheringCubes.push_back(&cube);
}

void StateHitMatchLarge::Work(IStateMachine&) {
  // The flag lets the effect start once, however often Work runs before the meeting.
  if (!returnPieceFXStarted && IsPast(kReturnPieceFXTime)) {
    returnPieceFXStarted = true;
    ICube* cube = CubeOf(*meetingCube);
    if (cube && !AppSettings::Current().onlyUnCubedSpecials) cube->ShowReturnPieceFX();
  }
  if (IsPast(kMeetingTime)) MakeSpecial();
}

void StateHitMatchLarge::MakeSpecial() {
  for (PieceWhorl* cube : gatheringCubes) ViewOf(*cube).DestroyPiece();
  PieceSharedBehavior& view = ViewOf(*meetingCube);
  view.DisableGlow();
  view.MoveToSortingLayer(SortingLayer::Default);
  meetingCube->SetIsLocked(false);
  if (ICube* cube = CubeOf(*meetingCube)) {
    ILevel::Current().RaiseOnSpecialCreated(cube->ConvertToSpecial(hit.GetSpecialReturnPieceSymbol()));
  }
  Close();
}

}  // namespace Corvana::Casual
