// Every player gets the same quests, but not everybody can do them: there may be no cards left to match, no pictures to
// unlock, no room to do up. This looks at the player's game as it is when it is made, and some levels ahead, and finds
// other quests for those that can't be done. It needs the decks and the matches.
#pragma once

#include <memory>
#include <vector>

#include "data/levels/LevelVersion.h"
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
  int LevelsWithMoreMoves(int moves) const;
  int CubesToCome(int color) const;
  bool RerollQuest(PlayerQuestEvent& event, size_t index) const;
  bool Fits(Quest& candidate, const Quest& replaced, const Others& others) const;
  bool ChooseColor(Quest& candidate, const Quest& replaced, const Others& others) const;

  const std::vector<Quest>& substituteQuests;
  int npcMatchesRemaining = 0;  // in both decks, whom the next levels let the player meet, but for who costs money
  int remainingCGToUnlockInCurrentMatches = 0;
  int remainingMatchesWithIncompleteAlbums = 0;
  int remainingTimegates = 0;  // of those who can still be matched
  int remainingTimegatesInCurrentConversations = 0;
  std::vector<std::shared_ptr<LevelVersion>> levelsToPlay;  // during the event
};

}  // namespace Corvana::Casual
