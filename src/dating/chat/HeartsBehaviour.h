#pragma once

#include <functional>

#include "dating/chat/ChatMsgBehaviour.h"
#include "dating/chat/PlayerChoicesBehaviour.h"
#include "foundation/PopUp.h"

namespace Corvana::Casual {

// Three hearts for the stars of the last level, and the heart of a date, which fly to a target. They credit nothing,
// and keep fingers off the screen meanwhile. The menu makes none; whoever does puts it into Menu::heartsBehaviour.
class HeartsBehaviour : public StagioBaseComponent {
 public:
  using Callback = std::function<void()>;

  void CompleteTransferToPosition(Vec3 position, Callback callback) {
    StartSteplet(DeliverDateHeart(position, callback));
  }
  void CompleteTransferToChatUI(ChatMsgBehaviour& bubble, Callback newCallback);  // the bubble is shown anew
  void CompleteTransferToPlayerChoices(PlayerChoicesBehaviour& panel);            // one answer opens for each star
  void SetToFront() { StartSteplet(ToFrontForThreeFrames()); }
  void Hide() { Owner().SetActive(false); }

  void Created();
  static void Describe(Binder& b);

 private:
  Steplet RewardStars();
  Steplet DeliverStars(int stars);
  void FlyToAnswer(Node& heart, PlayerChoiceBehaviour& choice, bool isEnabled);
  void FlyToChat(Node& heart, Vec3 position, Callback onLanded);
  void PopBubble(Node& heart);
  Steplet DeliverDateHeart(Vec3 position, Callback onLanded);
  Steplet ToFrontForThreeFrames();

  std::vector<Ref<Node>> starHearts;
  Ref<Node> dateHeart;
  float deliverStarAnimationTime = 0.17f, deliverNextStarWaitTime = 0.2f;

  std::vector<Ref<Node>> emptyHeartPopBubbles;  // each serves once
  Ref<ChatMsgBehaviour> chatMsgBehaviour;
  Ref<PlayerChoicesBehaviour> playerChoices;
  Callback callback;
  PopUp lock{*this, PopUpStyle::Lock()};
};

}  // namespace Corvana::Casual
