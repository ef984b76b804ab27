#pragma once

#include <deque>

#include "dating/chat/ChatMsgBehaviour.h"
#include "engine/ui/ScrollView.h"

namespace Corvana::Casual {

// The bubbles of the open conversation. The list follows its end while bubbles grow and the answers push it up, unless
// the player has scrolled away; while a finger holds it, it lies still, and catches up afterwards. Towards the top it
// draws older messages. It stands on the node of its ScrollView.
class ConversationList : public Layout {
 public:
  static constexpr int kMessageInitialBatchSize = 20, kMessageExtendBatchSize = 7;

  void ShowHistory(const NpcMessageList& history);  // the newest of them, in place of all that it shows
  ChatMsgBehaviour& Append(bool isFromNPC);
  void FinishMessages();  // those that still play
  void RecycleMessages();
  bool IsTyping() const { return !chatMessages.empty() && chatMessages.back()->IsRendering(); }
  ChatMsgBehaviour* Newest() const { return chatMessages.empty() ? nullptr : chatMessages.back().Get(); }

  void ScrollToBottom();
  void SetBottomInset(float height);  // what lies over the foot of the screen

  void Update();
  bool Arrange() override;
  static void Describe(Binder& b);

 private:
  void RenderMessageBatch(int size);  // the next older ones, above all others
  ChatMsgBehaviour& AddBubble(bool isFromNPC);

  Ref<ScrollView> scrollView;
  std::deque<Ref<ChatMsgBehaviour>> chatMessages;  // the oldest first
  NpcMessageList notYetDrawn;                      // likewise
  bool hasBeenDragged = false;
  float overflow = 0;  // of the content over the window, as it was last arranged
  float missed = 0;    // how much of that came under a finger, and the list hasn't followed yet
};

}  // namespace Corvana::Casual
