#include <gtest/gtest.h>

#include <map>

#include "duels/Arena.h"

namespace Corvana::Casual {
namespace {

TEST(ArenaTest, LevelsAndRanksLeadToTheirArena) {
  const ArenaCollection arenas;
  for (const auto& [id, found] : std::map<int, int>{{0, 1}, {1, 1}, {4, 4}, {5, 1}})
    EXPECT_EQ(arenas.GetArenaById(id).Id(), found) << id;
  for (const auto& [level, found] : std::map<int, int>{{0, 1}, {15, 1}, {16, 2}, {60, 4}, {61, 1}})
    EXPECT_EQ(arenas.GetArenaByLevel(level).Id(), found) << level;
  for (const auto& [position, found] : std::map<int, int>{{1, 2}, {16, 2}, {17, 3}, {46, 4}, {47, 1}})
    EXPECT_EQ(arenas.GetArenaForLevelListPosition(position).Id(), found) << position;
  for (const auto& [rank, found] : std::map<int, int>{{-1, 1}, {0, 4}, {1000, 4}})
    EXPECT_EQ(arenas.GetArenaForRank(rank).Id(), found) << rank;
  EXPECT_TRUE(arenas.GetArenaById(2).LevelPositionIsIndexPosition(16, 0));
  EXPECT_FALSE(arenas.GetArenaById(1).LevelPositionIsIndexPosition(16, 0));
  EXPECT_EQ(arenas.GetArenaById(1).VisibleLevelCount(), 13);
  EXPECT_EQ(arenas.GetArenaById(3).VisibleLevelCount(), 15);
}

TEST(ArenaTest, TheHouseTakesWholeGems) {
  struct Case {
    int prize, fee, rest;
  };
  for (const Case& c : {Case{0, 0, 0}, {25, 2, 22}, {35, 4, 32}, {100, 10, 90}}) {
    const Arena arena(1, 0, 0, 0, c.prize, 1, 0, 0.1f, 1, 15);
    EXPECT_EQ(arena.HouseFee(), c.fee) << c.prize;
    EXPECT_EQ(arena.PrizeMinusHouseFee(), c.rest) << c.prize;
  }
}

}  // namespace
}  // namespace Corvana::Casual
