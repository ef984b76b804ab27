// The story cursor of a match: finds what follows the match's last message. Openings come first, then the chapters; an
// answer leads through its branch and on to the chapter's next message.
#pragma once

#include "characters/messages/NpcMessages.h"

namespace Corvana::Casual {

class PlayerNpcMatch;

class NpcMessageProvider : public StagioBase {
 public:
  explicit NpcMessageProvider(const PlayerNpcMatch& match);

  // One message, or the answers to choose from; empty at the end of the story. It stays the same until the match has
  // another last message.
  NpcMessageList GetNextMessage();

  // --- The steps of that
  void Init();  // puts the cursor behind the match's last message
  // What stands at this number in the cursor's chapter or branch. When persistent, the cursor moves behind it.
  NpcMessageList GetNextMessage(int messageId, bool makeMessagePersistent);

 private:
  void StartChapter(int levelId);
  void MoveBehind(const NpcMessage& message);

  const PlayerNpcMatch& match;
  NpcMessages npcMessages;
  bool currentMessageTypeIsOpening = true;
  int matchLevelIndex = 0;
  int currentMessageId = 0;
  int currentBranchId = 0;  // 0 outside a branch
  int currentBranchMessageId = 0;
};

}  // namespace Corvana::Casual
