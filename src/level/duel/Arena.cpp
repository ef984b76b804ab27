#include "level/duel/Arena.h"

#include <algorithm>
#include <cmath>

namespace Corvana::Casual {

namespace {

constexpr int kLessonsBeforeFirstArena = 2;

int ToWhole(float gems) { return static_cast<int>(std::nearbyint(gems)); }  // a half goes to the even number

}  // namespace

Arena::Arena(int arenaId, int fromRank, int toRank, int cost, int prize, int winRank, int loseRank,
             float houseFeePercentage, int fromLevel, int toLevel)
    : arenaId(arenaId),
      fromRank(fromRank),
      toRank(toRank),
      cost(cost),
      prize(prize),
      winRank(winRank),
      loseRank(loseRank),
      houseFeePercentage(houseFeePercentage),
      fromLevel(fromLevel),
      toLevel(toLevel) {}

int Arena::HouseFee() const { return ToWhole(houseFeePercentage * static_cast<float>(prize)); }

int Arena::PrizeMinusHouseFee() const {
  const float fee = houseFeePercentage * static_cast<float>(prize);
  return ToWhole(static_cast<float>(prize) - fee);
}

int Arena::VisibleLevelCount() const { return arenaId == 1 ? LevelCount() - kLessonsBeforeFirstArena : LevelCount(); }

const std::array<Arena, 4> ArenaCollection::arenas{{
    {1, 0, 0, 0, 0, 1, 0, 0, 1, 15},
    {2, 0, 0, 0, 0, 1, 0, 0, 16, 30},
    {3, 0, 0, 0, 0, 1, 0, 0, 31, 45},
    {4, 0, 0, 0, 0, 1, 0, 0, 46, 60},
}};

template <class Condition>
const Arena& ArenaCollection::FirstAfterStart(Condition fits) const {
  const auto found = std::find_if(arenas.begin() + 1, arenas.end(), fits);
  return found == arenas.end() ? arenas.front() : *found;
}

const Arena& ArenaCollection::GetArenaById(int arenaId) const {
  return FirstAfterStart([arenaId](const Arena& arena) { return arena.Id() == arenaId; });
}

const Arena& ArenaCollection::GetArenaByLevel(int level) const {
  return FirstAfterStart(
      [level](const Arena& arena) { return arena.FromLevel() <= level && level <= arena.ToLevel(); });
}

const Arena& ArenaCollection::GetArenaForLevelListPosition(int levelListPosition) const {
  return FirstAfterStart([levelListPosition](const Arena& arena) { return arena.FromLevel() >= levelListPosition; });
}

const Arena& ArenaCollection::GetArenaForRank(int rank) const {
  const auto above =
      std::find_if(arenas.begin() + 1, arenas.end(), [rank](const Arena& arena) { return arena.FromRank() > rank; });
  return *(above - 1);
}

}  // namespace Corvana::Casual
