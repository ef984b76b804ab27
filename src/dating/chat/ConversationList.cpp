#include "dating/chat/ConversationList.h"

#include <cmath>
#include <limits>

#include "engine/scene/Time.h"

namespace Corvana::Casual {
namespace {

constexpr float kNearTheEnd = 30;    // interface units
constexpr float kNearTheTop = 0.7f;  // of the way
constexpr float kCatchUp = 12;       // e-folds a second
constexpr float kNoOverflow = std::numeric_limits<float>::lowest();

}  // namespace

COMPONENT(ConversationList)

void ConversationList::Describe(Binder& b) { FIELDS(ConversationList, scrollView); }

void ConversationList::ShowHistory(const NpcMessageList& history) {
  RecycleMessages();
  notYetDrawn = history;
  const auto isGone = [](const NpcMessagePtr& message) { return message->LocalizedText().empty(); };
  std::erase_if(notYetDrawn, isGone);  // an earlier version's story had more lines
  RenderMessageBatch(kMessageInitialBatchSize);
}

void ConversationList::RenderMessageBatch(int size) {
  for (; size > 0 && !notYetDrawn.empty(); --size, notYetDrawn.pop_back()) {
    ChatMsgBehaviour& bubble = AddBubble(notYetDrawn.back()->IsFromNPC());
    bubble.Owner().ToBack();
    bubble.DirectDisplayMessage(notYetDrawn.back());
    chatMessages.push_front(&bubble);
  }
}

ChatMsgBehaviour& ConversationList::Append(bool isFromNPC) { return *chatMessages.emplace_back(&AddBubble(isFromNPC)); }

ChatMsgBehaviour& ConversationList::AddBubble(bool isFromNPC) {
  ChatMsgBehaviour& bubble = ChatMsgBehaviour::GetChatMsg(isFromNPC);
  bubble.Owner().SetParent(scrollView->content.Get(), Keep::LocalPlace);
  bubble.Owner().SetPlace({});
  return bubble;
}

void ConversationList::FinishMessages() {
  for (const auto& bubble : chatMessages) {
    if (bubble->IsPlaying() || bubble->IsRendering()) bubble->FinishDisplayMessage();
  }
}

void ConversationList::RecycleMessages() {
  for (const auto& bubble : std::exchange(chatMessages, {})) bubble->Recycle();
  notYetDrawn.clear();
  ScrollToBottom();
}

void ConversationList::ScrollToBottom() {
  hasBeenDragged = false;
  missed = 0;
  overflow = kNoOverflow;  // no arrangement has that, so the next one moves the list
}

void ConversationList::SetBottomInset(float height) {
  Box box = *Owner().GetBox();
  box.extra.y = -height;
  Owner().SetBox(box);
}

void ConversationList::Update() {
  if (hasBeenDragged && scrollView->Position().y > kNearTheTop) RenderMessageBatch(kMessageExtendBatchSize);
  if (missed == 0 || scrollView->IsDragged()) return;
  missed *= std::exp(-kCatchUp * Time::RealDelta());
  if (hasBeenDragged || std::abs(missed) < 1) missed = 0;
}

// While nothing changes its size, only the player moves the list.
bool ConversationList::Arrange() {
  const float before = std::exchange(overflow, scrollView->content->Size().y - Owner().Size().y);
  const bool isHeld = scrollView->IsDragged() && before != kNoOverflow;
  if (isHeld && !hasBeenDragged) missed += overflow - before;
  if (!isHeld && !hasBeenDragged && (overflow != before || missed != 0)) {
    scrollView->SetVerticalPosition(overflow > 0 ? missed / overflow : 0);
  } else if (isHeld || overflow == before) {
    hasBeenDragged = overflow > 0 && scrollView->Position().y * overflow - missed > kNearTheEnd;
  }
  return false;
}

}  // namespace Corvana::Casual
