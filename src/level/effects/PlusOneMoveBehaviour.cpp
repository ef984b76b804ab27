/*
 * Listens to the level's moves from creation to destruction, and plays a mark over a group whose
 * move is free. GetExtraMovePosition holds the rule and gives the place, and OnMove starts the
 * delayed animation only if there is one.
 */
#include "level/effects/PlusOneMoveBehaviour.h"

#include "board/ILevel.h"
#include "board/WhorlBoardView.h"
#include "engine/scene/Names.h"
#include "foundation/AppSettings.h"

namespace Corvana::Casual {

COMPONENT(PlusOneMoveBehaviour)

void PlusOneMoveBehaviour::Describe(Binder& b) { FIELDS(PlusOneMoveBehaviour, animator); }

void PlusOneMoveBehaviour::Created() { ILevel::Current().Attach(*this); }
void PlusOneMoveBehaviour::Destroyed() { ILevel::Current().Detach(*this); }

std::optional<Vec3> PlusOneMoveBehaviour::GetExtraMovePosition(Hit hit) {
  constexpr int kMovesWithFreeOnes = 3;
  const CurrentSettings& settings = AppSettings::Current();
  // Both conditions must hold: exactly three moves per turn, and a hit of at least
  // groupMinimumBlast pieces.
  if (settings.multiplayerPlayMovesPerTurn != kMovesWithFreeOnes || hit.Count() < settings.groupMinimumBlast) return {};
  const auto position = hit.ConsolidationPosition();
  if (!position) return {};
  return ILevel::Current().BoardView().GetDefaultPiecePosition(*position);
}

void PlusOneMoveBehaviour::OnMove(const Hit& hit) {
  if (const auto place = GetExtraMovePosition(hit)) StartSteplet(DelayedShow(*place));
}

// The place is taken by value, as the steplet goes on after OnMove and its local optional are
// gone.
Steplet PlusOneMoveBehaviour::DelayedShow(Vec3 place) {
  constexpr float kHeight = 0.75f;  // above the cell
  co_await Seconds(0.3);            // the group has gathered
  Owner().SetWorldPosition(place + Vec3(0, kHeight));
  animator->PlayFromStart("ShowHide");
}

}  // namespace Corvana::Casual
