#include "dating/chat/NotificationBehaviour.h"

#include "dating/chat/ChatHelper.h"
#include "dating/chat/ScreenHomeChatUIBehaviour.h"
#include "foundation/Game.h"

namespace Corvana::Casual {

COMPONENT(NotificationBehaviour)

void NotificationBehaviour::Describe(Binder& b) {
  FIELDS(NotificationBehaviour, animator, chatMessage, textName);
  OPERATIONS(NotificationBehaviour, OnClickButton);
}

void NotificationBehaviour::Show(const NpcMessagePtr& message, PlayerNpcMatch& match) {
  if (ChatHelper::IsNewPlayer() || delayedDisappearRoutine.IsRunning()) return;
  playerNpcMatch = &match;
  delayedDisappearRoutine = StartSteplet(Announce(message));
}

// Across a pop-up nobody would read it.
Steplet NotificationBehaviour::Announce(NpcMessagePtr message) {
  if (Game::Instance().ModalIsVisible()) co_await Until([] { return !Game::Instance().ModalIsVisible(); });
  if (!playerNpcMatch) co_return;
  textName->text = playerNpcMatch->Npc().Name();
  chatMessage->DirectDisplayMessage(message);
  Owner().ToFront();
  animator->PlayFromStart("Appear");
  ChatHelper::PlaySound("sfx-push-notification");
  co_await Seconds(3.5);
  Hide();
}

// Behind a pop-up that has opened meanwhile the chat would play unseen.
void NotificationBehaviour::OnClickButton() {
  if (!delayedDisappearRoutine.IsRunning()) return;
  delayedDisappearRoutine.Stop();
  Hide();
  ScreenHomeChatUIBehaviour* chat = ChatHelper::ChatScreen();
  if (chat && playerNpcMatch && !Game::Instance().ModalIsVisible()) chat->OnLoadChatDetails(*playerNpcMatch);
}

}  // namespace Corvana::Casual
