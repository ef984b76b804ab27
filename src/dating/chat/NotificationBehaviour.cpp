#include "dating/chat/NotificationBehaviour.h"

#include "dating/chat/ChatHelper.h"
#include "dating/chat/ScreenHomeChatUIBehaviour.h"
#include "foundation/Game.h"
#include "menus/Menu.h"

namespace Corvana::Casual {

COMPONENT(NotificationBehaviour)

namespace {

// Behind a pop-up it would play unseen, so it opens once that has closed.
Steplet OpenChatOf(Ref<PlayerNpcMatch> match) {
  co_await Until([] { return !Game::Instance().ModalIsVisible(); });
  ScreenHomeChatUIBehaviour* chat = ChatHelper::ChatScreen();
  if (chat && match) chat->OnLoadChatDetails(*match);
}

}  // namespace

void NotificationBehaviour::Describe(Binder& b) {
  FIELDS(NotificationBehaviour, animator, chatMessage, textName);
  OPERATIONS(NotificationBehaviour, OnClickButton);
}

void NotificationBehaviour::Show(const NpcMessagePtr& message, PlayerNpcMatch& match) {
  if (ChatHelper::IsNewPlayer() || delayedDisappearRoutine.IsRunning()) return;
  playerNpcMatch = &match;
  delayedDisappearRoutine = StartSteplet(Announce(message));
}

// Across a pop-up, or under the other banner, nobody would read it.
Steplet NotificationBehaviour::Announce(NpcMessagePtr message) {
  const auto hasPlace = [] {
    const Menu& menu = *Game::Instance().Menu();
    const auto isUp = [](const auto& banner) { return banner && banner->animator->CurrentState() != "Hidden"; };
    return !Game::Instance().ModalIsVisible() && !menu.IsReturning() && !isUp(menu.notificationBehaviour) &&
           !isUp(menu.notificationVipBehaviour);
  };
  if (!hasPlace()) co_await Until(hasPlace);
  if (!playerNpcMatch) co_return;
  textName->text = playerNpcMatch->Npc().Name();
  chatMessage->DirectDisplayMessage(message);
  Owner().ToFront();
  animator->PlayFromStart("Appear");
  ChatHelper::PlaySound("sfx-push-notification");
  co_await Seconds(3.5);
  Hide();
}

void NotificationBehaviour::OnClickButton() {
  if (!delayedDisappearRoutine.IsRunning()) return;
  delayedDisappearRoutine.Stop();
  Hide();
  Game::Instance().StepletExecuter()->StartSteplet(OpenChatOf(playerNpcMatch));
}

}  // namespace Corvana::Casual
