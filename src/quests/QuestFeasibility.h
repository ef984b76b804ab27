// Every player gets the same quests, but not everybody can do them: there may be no cards left to match, no pictures to
// unlock, no room to do up. This looks at the player's game as it is when it is made, and finds other quests for those
// that can't be done. It needs the decks and the matches.
#pragma once

#include <map>

#include "quests/PlayerQuestEvent.h"

namespace Corvana::Casual {

class QuestFeasibility {
 public:
  explicit QuestFeasibility(const std::vector<Quest>& substituteQuests);

  // So that the event can be finished: what can't be done any more counts as done if the player has begun it, and is
  // swapped if not. Answers whether there was such a quest.
  bool TrySwapQuestsIfNeeded(PlayerQuestEvent& event) const;
  bool CheckQuests(const PlayerQuest& playerQuest) const;

 private:
  using Others = std::vector<const Quest*>;  // the event's quests without the one that is replaced

  bool RoomHasTasks(const Quest& quest, int remaining) const;
  bool PlaysOnlyTheLastLevel() const;
  bool ColorIsFrequent(const Quest& quest) const;  // in that level
  bool RerollQuest(PlayerQuestEvent& event, size_t index) const;
  bool Fits(Quest& candidate, const Quest& replaced, const Others& others) const;
  bool ChooseColor(Quest& candidate, const Quest& replaced, const Others& others) const;

  const std::vector<Quest>& substituteQuests;
  int npcMatchesRemaining = 0;  // cards in both decks, but for who costs money
  int remainingCGToUnlockInCurrentMatches = 0;
  int remainingMatchesWithIncompleteAlbums = 0;
  int remainingTimegates = 0;  // of those who can still be matched
  int remainingTimegatesInCurrentConversations = 0;
  int currentLevelCap = 0, movesOfLastLevel = 0;  // its position
  std::map<int, int> percentOfColor;              // of what refills the last level
};

}  // namespace Corvana::Casual
