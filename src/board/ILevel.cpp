/*
 * Keeps the running level in a slot that Game owns, and derives the level's own clock from the
 * engine's fixed time by taking off what was paused.
 */
#include "board/ILevel.h"

#include "engine/base/Errors.h"
#include "engine/scene/Time.h"
#include "foundation/Game.h"

namespace Corvana::Casual {

namespace {
struct CurrentLevel {
  ILevel* level = nullptr;
};
ILevel*& CurrentLevelSlot() { return Game::Instance().Owned<CurrentLevel>().level; }
}  // namespace

ILevel& ILevel::Current() {
  ILevel* current = CurrentLevelSlot();
  if (!current) throw MissingError("no level is running");
  return *current;
}

void ILevel::SetCurrent(ILevel* level) { CurrentLevelSlot() = level; }

ILevel::~ILevel() {
  // Without Game there is no slot left to reach, and a level that was already replaced must not
  // clear its successor.
  if (Game::Exists() && CurrentLevelSlot() == this) SetCurrent(nullptr);
}

double ILevel::Now() const { return Time::Fixed() - PausedSeconds(); }

bool ILevel::IsPast(double stamp) const { return Time::FixedIsPast(stamp + PausedSeconds()); }

}  // namespace Corvana::Casual
