#pragma once

#include "characters/PlayerNpcMatch.h"
#include "dating/chat/ChatMsgBehaviour.h"

namespace Corvana::Casual {

// The banner that announces a message for 3.5 seconds, once no pop-up is open; a tap opens that chat. One that comes
// while it is up is dropped, and a new player sees none. The regular and the premium characters' take turns.
class NotificationBehaviour : public StagioBaseComponent {
 public:
  void Show(const NpcMessagePtr& message, PlayerNpcMatch& match);
  void Hide() { animator->Play("Disappear"); }
  void OnClickButton();

  static void Describe(Binder& b);

 private:
  Steplet Announce(NpcMessagePtr message);

  Ref<Animator> animator;
  Ref<ChatMsgBehaviour> chatMessage;
  Ref<Label> textName;
  Ref<PlayerNpcMatch> playerNpcMatch;
  StepletHandle delayedDisappearRoutine;
};

}  // namespace Corvana::Casual
