#include "level/PlusOneMoveBehaviour.h"

#include "board/ILevel.h"
#include "board/WhorlBoardView.h"
#include "foundation/AppSettings.h"

namespace Corvana::Casual {

std::optional<Engine::Vec3> PlusOneMoveBehaviour::GetExtraMovePosition(Hit hit) {
  constexpr int kMovesWithFreeOnes = 3;
  const CurrentSettings& settings = AppSettings::current;
  if (settings.multiplayerPlayMovesPerTurn != kMovesWithFreeOnes || hit.Count() < settings.groupMinimumBlast) return {};
  const auto position = hit.ConsolidationPosition();
  if (!position) return {};
  return ILevel::Current().BoardView().GetDefaultPiecePosition(*position);
}

}  // namespace Corvana::Casual
