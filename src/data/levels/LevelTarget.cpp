/*
 * Counts down the goals of a running level, kept in one vector that is searched by tag. The
 * pointers that lookups hand out lead into that vector, so adding a new tag can leave earlier ones
 * dangling.
 */
#include "data/levels/LevelTarget.h"

#include <algorithm>

namespace Corvana::Casual {

Target* LevelTarget::GetTarget(std::string_view tag) {
  const auto found = std::find_if(targets.begin(), targets.end(), [&](const Target& each) { return each.tag == tag; });
  return found == targets.end() ? nullptr : &*found;
}

void LevelTarget::AddTarget(std::string_view tag, int count) {
  if (Target* target = GetTarget(tag)) {
    target->remaining += count;
  } else {
    targets.emplace_back(std::string(tag), count);
  }
}

Target* LevelTarget::RemoveTarget(std::string_view tag, int count) {
  Target* target = GetTarget(tag);
  // Collecting more than is left stops at 0: with 2 remaining, a count of 5 gives 0 and not -3, so
  // Collected() doesn't pass the total.
  if (target) target->remaining = std::max(0, target->remaining - count);
  return target;
}

void LevelTarget::CompleteAllTargets() {
  for (Target& target : targets) target.remaining = 0;
}

bool LevelTarget::TargetsAreCompleted() const {
  return std::none_of(targets.begin(), targets.end(), [](const Target& target) { return target.remaining > 0; });
}

int LevelTarget::GetTotalTargetGoal() const {
  int sum = 0;
  for (const Target& target : targets) sum += target.total;
  return sum;
}

int LevelTarget::GetCurrentTargetCount() const {
  int sum = 0;
  for (const Target& target : targets) sum += target.Collected();
  return sum;
}

}  // namespace Corvana::Casual
