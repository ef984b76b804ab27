/*
 * Checks the rules that tie levels, list positions and ranks to arenas, the split of a prize, and
 * the choice of the next level. The numbers sit on both sides of each border, since that is where
 * a changed comparison shows.
 */
#include <gtest/gtest.h>

#include <map>
#include <vector>

#include "duels/search/ScreenSearchOpponentBehaviour.h"
#include "level/duel/Arena.h"

namespace Corvana::Casual {
namespace {

TEST(ArenaTest, LevelsAndRanksLeadToTheirArena) {
  const ArenaCollection arenas;
  // Ids outside 1 to 4 fall back to arena 1.
  for (const auto& [id, found] : std::map<int, int>{{0, 1}, {1, 1}, {4, 4}, {5, 1}})
    EXPECT_EQ(arenas.GetArenaById(id).Id(), found) << id;
  // An arena holds 15 levels, so 16 opens the second and 60 closes the fourth; 61 falls back to
  // the first.
  for (const auto& [level, found] : std::map<int, int>{{0, 1}, {15, 1}, {16, 2}, {60, 4}, {61, 1}})
    EXPECT_EQ(arenas.GetArenaByLevel(level).Id(), found) << level;
  // List positions change arena elsewhere than levels do: 16 is still in arena 2 and 17 already in
  // arena 3.
  for (const auto& [position, found] : std::map<int, int>{{1, 2}, {16, 2}, {17, 3}, {46, 4}, {47, 1}})
    EXPECT_EQ(arenas.GetArenaForLevelListPosition(position).Id(), found) << position;
  for (const auto& [rank, found] : std::map<int, int>{{-1, 1}, {0, 4}, {1000, 4}})
    EXPECT_EQ(arenas.GetArenaForRank(rank).Id(), found) << rank;
  EXPECT_TRUE(arenas.GetArenaById(2).LevelPositionIsIndexPosition(16, 0));
  EXPECT_FALSE(arenas.GetArenaById(1).LevelPositionIsIndexPosition(16, 0));
  // Two fewer than the 15 of arena 3, because the first two levels are lessons.
  EXPECT_EQ(arenas.GetArenaById(1).VisibleLevelCount(), 13);
  EXPECT_EQ(arenas.GetArenaById(3).VisibleLevelCount(), 15);
}

TEST(ArenaTest, TheHouseTakesWholeGems) {
  struct Case {
    int prize, fee, rest;
  };
  // Fee and rest are rounded separately, a half to the even neighbour: 25 gives 2.5 and 22.5, so 2
  // and 22, while 35 gives 3.5 and 31.5, so 4 and 32.
  for (const Case& c : {Case{0, 0, 0}, {25, 2, 22}, {35, 4, 32}, {100, 10, 90}}) {
    const Arena arena(1, 0, 0, 0, c.prize, 1, 0, 0.1f, 1, 15);
    EXPECT_EQ(arena.HouseFee(), c.fee) << c.prize;
    EXPECT_EQ(arena.PrizeMinusHouseFee(), c.rest) << c.prize;
  }
}

TEST(ArenaTest, TheNextLevelIsChosenFromTheArena) {
  const ArenaCollection arenas;
  const auto choice = [&](int arena, int lessonsDone, int arenaLevelIndex) {
    std::vector<int> positions;
    for (int position = 1; position <= 60; ++position) {
      const Arena& where = arenas.GetArenaById(arena);
      if (ScreenSearchOpponentBehaviour::IsNext(position, where, lessonsDone, arenaLevelIndex))
        positions.push_back(position);
    }
    return positions;
  };
  // While lessons are left, the next lesson comes first, whatever the arena and index say.
  EXPECT_EQ(choice(3, 0, 9), std::vector{1});
  EXPECT_EQ(choice(1, 1, 0), std::vector{2});
  EXPECT_EQ(choice(1, 2, 2), std::vector{3});
  EXPECT_EQ(choice(1, 2, 0), std::vector<int>{}) << "a lesson is never played again";
  // The index counts from 0 within the arena: 15 levels before it, plus 14, plus 1 is position 30.
  EXPECT_EQ(choice(2, 2, 14), std::vector{30});
  // Index 15 lies past the arena's last level, so its levels 3 to 15 are all open, without the
  // lessons.
  const std::vector<int> anyOfTheFirst = choice(1, 2, 15);
  EXPECT_EQ(anyOfTheFirst.size(), 13);
  EXPECT_EQ(anyOfTheFirst.front(), 3);
}

}  // namespace
}  // namespace Corvana::Casual
