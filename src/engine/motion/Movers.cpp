/*
 * Keeps a list of the running movers and moves them in turn, dropping those that are done. A mover
 * knows its slot, so stopping just empties that place, even in the middle of Advance; after the
 * walk the list closes up and the slots are numbered anew.
 */
#include "engine/motion/Movers.h"

#include <algorithm>
#include <vector>

#include "engine/motion/Animator.h"
#include "engine/scene/Guard.h"
#include "engine/scene/Stillness.h"

namespace Corvana::Engine {
namespace {

// In the order in which they began. Who stops leaves an empty slot until the walk is over.
std::vector<Mover*> movers;

}  // namespace

Mover::~Mover() { StopMoving(); }

void Mover::StartMoving(const Node& owner) {
  node = &owner;
  if (slot >= 0) return;
  slot = static_cast<int>(movers.size());
  movers.push_back(this);
}

void Mover::StopMoving() {
  if (slot < 0) return;
  movers[static_cast<size_t>(slot)] = nullptr;
  slot = -1;
}

void Mover::HideBelow(Animator& animator) {
  animator.Owner().Each<Mover>(
      [&](Mover& mover) {
        if (&mover != &animator) mover.hiddenBy = &animator;
      },
      true);
}

bool Mover::IsHidden() {
  if (!hiddenBy) return false;
  // The mark is dropped once the animator no longer hides or the node isn't below it.
  if (hiddenBy->IsHiding() && node->IsBelow(hiddenBy->Owner())) return IsIdle();
  hiddenBy = nullptr;
  return false;
}

void Movers::Advance(float delta) {
  for (size_t i = 0; i < movers.size(); ++i) {  // also those that begin meanwhile
    if (!movers[i] || !movers[i]->node->IsAlive() || movers[i]->IsHidden()) continue;
    if (Stillness::Holds(*movers[i]->node)) continue;
    Mover& mover = *movers[i];
    bool goesOn = false;
    Guard(mover.node, [&] { goesOn = mover.Move(delta); });
    // Move may have stopped or destroyed this mover, which empties its slot, so the slot is looked
    // at before the reference is used.
    if (!goesOn && movers[i]) mover.StopMoving();
  }
  std::erase(movers, nullptr);
  for (size_t i = 0; i < movers.size(); ++i) movers[i]->slot = static_cast<int>(i);
}

int Movers::Count() {
  return static_cast<int>(std::count_if(movers.begin(), movers.end(), [](const Mover* mover) { return mover; }));
}

}  // namespace Corvana::Engine
