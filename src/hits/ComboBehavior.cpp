/*
 * Takes a combo's effect from its pool, plays it and gives it back. Spawn comes first, as it
 * stores the pool's name that Recycle needs; then Execute starts the animation. LaunchRockets
 * recycles the node by itself after the blast, while an effect without it goes back through
 * RecycleAfter or Recycle.
 */
#include "hits/ComboBehavior.h"

#include "board/WhorlBoard.h"
#include "board/WhorlBoardView.h"
#include "engine/assets/Library.h"
#include "engine/scene/Names.h"
#include "foundation/SceneNodeFactory.h"

namespace Corvana::Casual {

COMPONENT(ComboBehavior)

void ComboBehavior::Describe(Binder& b) { FIELDS(ComboBehavior, sound, clouds, rockets); }

ComboBehavior& ComboBehavior::Spawn(std::string_view name, BoardPosition position) {
  ILevel& level = ILevel::Current();
  Node& node = SceneNodeFactory::Spawn(name);
  node.SetParent(&level.ContainerWorld());
  node.SetWorldPosition(level.BoardView().GetDefaultPiecePosition(position));
  ComboBehavior& combo = *node.Get<ComboBehavior>();
  combo.blueprint = name;
  return combo;
}

void ComboBehavior::Execute(const std::vector<int>& cloudColors) {
  for (size_t i = 0; i < clouds.size() && i < cloudColors.size(); ++i) {
    clouds[i]->sprite = Library::Require<Sprite>("special-thundercloud-" + std::to_string(cloudColors[i]));
  }
  // An earlier use may have left the rockets moved and hidden; this puts them back before the
  // animation starts.
  for (const auto& rocket : rockets) rocket->Default();
  Owner().Get<Animator>()->PlayFromStart("Execute");
  ILevel::Current().PlaySound(sound);
}

void ComboBehavior::LaunchRockets(std::vector<BoardPosition> lines, float waitBeforeBlastTime) {
  for (size_t i = 0; i < rockets.size(); ++i) {
    // `lines` needs an entry for each rocket, as `at` throws on a shorter list. BlastRockets reads
    // this active flag after the wait to know which rockets fly.
    rockets[i]->Owner().SetActive(ILevel::Current().Board().IsValidPosition(lines.at(i)));
  }
  StartSteplet(BlastRockets(std::move(lines), waitBeforeBlastTime));
}

Steplet ComboBehavior::BlastRockets(std::vector<BoardPosition> lines, float waitBeforeBlastTime) {
  co_await Seconds(waitBeforeBlastTime);
  for (size_t i = 0; i < rockets.size(); ++i) {
    if (rockets[i]->Owner().IsActive()) rockets[i]->Blast(lines[i]);
  }
  // Longer than the 3 s after which a rocket without a piece puts itself back, so that is done
  // before the node returns to the pool.
  RecycleAfter(3.5f);
}

void ComboBehavior::RecycleAfter(float seconds) { StartSteplet(DelayedRecycle(seconds)); }

Steplet ComboBehavior::DelayedRecycle(float seconds) {
  co_await Seconds(seconds);
  Recycle();
}

void ComboBehavior::Recycle() { SceneNodeFactory::Recycle(Owner(), blueprint); }

}  // namespace Corvana::Casual
