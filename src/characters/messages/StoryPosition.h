// Where a message stands in a character's story, and the keys that follow from that:
//
//   type                  key of its text                  short key, as histories store it
//   Open                  npc5_open2_npc                   5_o2_n
//   LevelReward           npc5_game3_14_player             5_g3_14_p           chapter 3, message 14
//   BranchedLevelReward   npc5_game3_14_reward2_1_player   5_g3_14_r2_1_p      the second answer there
//                         npc5_game3_14_reward2_2_npc      5_g3_14_r2_2_n      her first reply to it
//   WeekUnlock            npc5_unlockweek2                 5_uw2
#pragma once

#include <string>
#include <string_view>

namespace Corvana::Casual {

enum class MessageType { Open, LevelReward, BranchedLevelReward, WeekUnlock };

struct StoryPosition {
  int npcId = 0;
  MessageType type = MessageType::Open;
  int levelId = 0;          // the chapter; 0 for openings and weeks
  int messageId = 0;        // or the number of the opening or the week
  int star = 0;             // which answer, from 1; 0 outside a branch
  int branchMessageId = 0;  // the answer itself is 1
  bool isFromNpc = true;

  static StoryPosition FromShortKey(std::string_view shortKey);  // throws FormatError
  std::string ShortKey() const;
  std::string Key() const;
  std::string Stem() const;  // the key without "npc" or "player"; an answer also has "label" and "hearts" behind it
};

}  // namespace Corvana::Casual
