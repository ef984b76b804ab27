#include "characters/messages/NpcMessageProvider.h"

#include "characters/PlayerNpcMatch.h"

namespace Corvana::Casual {

NpcMessageProvider::NpcMessageProvider(const PlayerNpcMatch& match) : match(match), npcMessages(match.Npc()) {}

NpcMessageList NpcMessageProvider::GetNextMessage() {
  Init();
  if (NpcMessageList next = GetNextMessage(currentMessageId, true); !next.empty()) return next;
  StartChapter(matchLevelIndex + 1);
  return GetNextMessage(currentMessageId, true);
}

void NpcMessageProvider::Init() {
  const NpcMessage* last = match.lastMessage.get();
  currentMessageTypeIsOpening = !last || last->Type() == MessageType::Open || last->Id() == 0;
  matchLevelIndex = last ? last->LevelId() : 0;
  currentMessageId = last ? last->Id() : 0;
  currentBranchId = last ? last->Star() : 0;
  currentBranchMessageId = last ? last->BranchMessageId() : 0;
  if (currentMessageTypeIsOpening) {
    ++currentMessageId;
  } else {
    // Finds the last message again, and moves behind it. Where the story has another one by now, that is the next.
    const NpcMessageList found = GetNextMessage(currentMessageId, false);
    if (found.size() == 1 && found[0]->Key() == last->Key()) MoveBehind(*found[0]);
  }
}

NpcMessageList NpcMessageProvider::GetNextMessage(int messageId, bool makeMessagePersistent) {
  NpcMessagePtr message;
  if (currentMessageTypeIsOpening) {
    message = npcMessages.GetOpeningMessage(messageId);
    if (!message) {
      StartChapter(1);
      messageId = 1;
    }
  }
  if (!message && currentBranchId != 0) {
    message =
        npcMessages.GetRewardMessageFromBranch(matchLevelIndex, messageId, currentBranchId, currentBranchMessageId);
    if (!message) ++messageId;
    if (!message && makeMessagePersistent) ++currentMessageId;
  }
  if (!message) message = npcMessages.GetRewardMessage(matchLevelIndex, messageId);
  if (!message) return npcMessages.GetRewardMessageBranches(matchLevelIndex, messageId);
  if (makeMessagePersistent) MoveBehind(*message);
  return {message};
}

void NpcMessageProvider::StartChapter(int levelId) {
  currentMessageTypeIsOpening = false;
  matchLevelIndex = levelId;
  currentMessageId = 1;
  currentBranchId = currentBranchMessageId = 0;
}

void NpcMessageProvider::MoveBehind(const NpcMessage& message) {
  if (message.Star() > 0) {
    ++currentBranchMessageId;
  } else {
    currentBranchId = currentBranchMessageId = 0;
    ++currentMessageId;
  }
}

}  // namespace Corvana::Casual
