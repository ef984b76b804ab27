// How duels have ended: the player's last ones, the player's scores on one level, or what computer players score there.
// The game server keeps such sets, and the strength of the next opponent is chosen by them (AIOpponentSelecter.h).
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "engine/base/Data.h"
#include "foundation/StagioBase.h"

namespace Corvana::Casual {

struct MatchResult {
  std::string levelVersionGuid{};  // empty where the whole set is of one level
  int foreSight = 0, speed = 0;    // of a computer player
  int score = 0;
  bool isWon = false;

  static MatchResult FromJSON(const Data& json);  // throws FormatError
  Data ToJSON() const;
};

class MatchResultSet : public StagioBase {
 public:
  MatchResultSet() = default;                                              // of any levels: the last 15
  explicit MatchResultSet(std::string levelVersion, int gameVersion = 0);  // the last 40, without those that scored 0
  static MatchResultSet FromJSON(std::string_view json);                   // throws FormatError
  std::string ToJSON() const;

  void AddResult(MatchResult result);
  const std::vector<MatchResult>& Results() const { return matchResults; }  // the oldest first
  const std::string& LevelVersionGuid() const { return levelVersion; }
  int AverageScore() const;  // rounded down; 0 without any
  void SortByForeSight();    // the weakest first

 private:
  std::vector<MatchResult> matchResults;
  std::string levelVersion;
  int gameVersion = 0;  // of the data that it was made with; 0 for any
};

}  // namespace Corvana::Casual
