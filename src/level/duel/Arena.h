// The four places that duels are played for. Each has fifteen levels of its own, and says what a duel there costs and
// pays. Level positions count through all arenas: the second one begins with 16.
#pragma once

#include <array>
#include <string>

#include "foundation/StagioBase.h"

namespace Corvana::Casual {

class Arena : public StagioBase {
 public:
  Arena(int arenaId, int fromRank, int toRank, int cost, int prize, int winRank, int loseRank, float houseFeePercentage,
        int fromLevel, int toLevel);

  int Id() const { return arenaId; }
  int FromRank() const { return fromRank; }
  int ToRank() const { return toRank; }
  int Cost() const { return cost; }                                // gems, taken when the duel starts
  int Prize() const { return prize; }                              // gems
  int WinRank() const { return winRank; }                          // what a win adds
  int LoseRank() const { return loseRank; }                        // what is staked
  float HouseFeePercentage() const { return houseFeePercentage; }  // a share of the prize: 0.1
  int HouseFee() const;            // each of these two is rounded by itself, so that together they may miss the prize
  int PrizeMinusHouseFee() const;  // by one

  int FromLevel() const { return fromLevel; }
  int ToLevel() const { return toLevel; }
  int LevelCount() const { return toLevel - fromLevel + 1; }
  int VisibleLevelCount() const;  // those with a button: the two lessons of the first arena have none
  bool LevelPositionIsIndexPosition(int levelPosition, int indexPosition) const {
    return levelPosition == indexPosition + fromLevel;
  }
  std::string MatchShortCode() const {
    return "arena" + std::to_string(arenaId);
  }  // who searches here finds each other

 private:
  int arenaId, fromRank, toRank, cost, prize, winRank, loseRank;
  float houseFeePercentage;
  int fromLevel, toLevel;
};

// Each of these answers with the first arena when no other fits.
class ArenaCollection : public StagioBase {
 public:
  const std::array<Arena, 4>& Continents() const { return arenas; }
  const Arena& GetArenaById(int arenaId) const;
  const Arena& GetArenaByLevel(int level) const;
  const Arena& GetArenaForRank(int rank) const;
  const Arena& GetArenaForLevelListPosition(int levelListPosition) const;  // the next one that begins there or later

 private:
  template <class Condition>
  const Arena& FirstAfterStart(Condition fits) const;
  static const std::array<Arena, 4> arenas;
};

}  // namespace Corvana::Casual
