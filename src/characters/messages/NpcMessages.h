// Reads the story of one character. A story is nothing but texts, and its structure is the set of their keys: those of
// StoryPosition.h, and two lists whose texts are keys of messages, npc5_gate0 ... and npc5_VO_0 ... A key without a
// text is no error: it is how a branch, a chapter, a list or the story ends. docs/stories.md tells how they are
// written.
#pragma once

#include <map>

#include "characters/messages/NpcMessage.h"

namespace Corvana::Casual {

class ILocalizationEngine;

class NpcMessages : public StagioBase {
 public:
  explicit NpcMessages(const class Npc& npc);  // reads both lists and the gates' durations, once

  const class Npc& Npc() const { return npc; }

  // --- Messages; none where the story has none. Where both speakers have a text, it is hers.
  NpcMessagePtr GetOpeningMessage(int messageId) const;
  NpcMessagePtr GetRewardMessage(int levelId, int messageId) const;
  NpcMessagePtr GetRewardMessageFromBranch(int levelId, int messageId, int star, int branchMessageId) const;
  NpcMessageList GetRewardMessageBranches(int levelId, int messageId) const;  // the answers, up to three
  NpcMessagePtr GetUnlockWeekMessage(int weekNumber) const;                   // always one, perhaps without a text
  std::string GetTrait(int traitId) const;

  // --- Time gates, by the key of the message that starts them
  int GetTimeGateDuration(const std::string& key) const;    // seconds; 0 for other messages
  UtcTime GetTimeGateUnlock(const std::string& key) const;  // if it started now; not set for other messages

  // --- Voiced messages, by their keys
  const std::vector<std::string>& Voiceovers() const { return voiceovers; }
  bool CheckIfIsVoiceover(const std::string& key) const;

 private:
  std::vector<std::string> ReadKeyList(const std::string& name) const;
  NpcMessagePtr Find(StoryPosition position) const;
  NpcMessagePtr Make(const StoryPosition& position) const;

  const class Npc& npc;
  const ILocalizationEngine& localization;
  std::map<std::string, int> timeGates;
  std::vector<std::string> voiceovers;
};

}  // namespace Corvana::Casual
