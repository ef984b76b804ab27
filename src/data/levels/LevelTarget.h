// The goals of a running level: so many cubes of a colour, so many of a blocker.
#pragma once

#include <string>
#include <string_view>
#include <vector>

namespace Corvana::Casual {

struct Target {
  std::string tag;      // a colour's number, or the name of a kind
  int remaining = 0;    // still to collect
  std::string longTag;  // the full tag of the board's pieces that count for it
  int total = 0;        // set when the header first shows the target

  Target(std::string tag, int remaining) : tag(tag), remaining(remaining), longTag(std::move(tag)) {}
  Target(std::string tag, int remaining, std::string longTag)
      : tag(std::move(tag)), remaining(remaining), longTag(std::move(longTag)) {}
  int Collected() const { return total - remaining; }
};

class LevelTarget {
 public:
  void AddTarget(std::string_view tag, int count);        // adds to the target of that tag, if there is one
  Target* RemoveTarget(std::string_view tag, int count);  // not below 0; none for an unknown tag
  Target* GetTarget(std::string_view tag);
  void CompleteAllTargets();
  bool TargetsAreCompleted() const;  // also without any target
  int GetTotalTargetGoal() const;
  int GetCurrentTargetCount() const;
  std::vector<Target>& Targets() { return targets; }
  const std::vector<Target>& Targets() const { return targets; }

 private:
  std::vector<Target> targets;
};

}  // namespace Corvana::Casual
