#pragma once

#include <functional>

#include "engine/text/Label.h"
#include "engine/ui/Image.h"
#include "foundation/PopUp.h"

namespace Corvana::Casual {

class Npc;
class NpcSale;

// Over the screen after a won level: this level has unlocked a character of the carousel, who can be won right here.
// The partial <npc-unlocked/>.
class ScreenGirlJustUnlockedBehaviour : public StagioBaseComponent {
 public:
  ScreenGirlJustUnlockedBehaviour();
  ~ScreenGirlJustUnlockedBehaviour() override;

  static const Npc* UnlockedBy(int completedLevel);  // none without the carousel, and for most levels

  // Exactly one of the two follows. With `onMatched` she is the current match, and her chat waits at home.
  void Show(const Npc& newNpc, std::function<void()> newOnClose, std::function<void()> newOnMatched);

  void CloseButtonClicked();
  void OnChatButtonClicked();
  void OnClickButtonBuyHC();
  void OnClickButtonBuyRV();
  static void Describe(Binder& b);

 private:
  void RefreshButtons();
  bool Disappear();
  void GoToChat();

  Ref<Label> nameText, tagText, chatText, btnChatText, priceHCText, priceRVText;
  Ref<Image> imageProfile;
  Ref<Node> premiumLook, btnChat, btnBuyHC, btnBuyRV;

  PopUp popUp{*this, {.isAnnounced = false, .appearDelay = 0.3, .showSound = ""}};
  std::unique_ptr<NpcSale> sale;
  const Npc* npc = nullptr;
  std::function<void()> onClose, onMatched;
};

// On the same screen, for a player who lets her wait: the partial <npc-unlocked-notification/>.
class NpcUnlockedNotificationBehaviour : public StagioBaseComponent {
 public:
  void Show(int completedLevel);  // a second later: who was unlocked last and is not matched, if there is one
  static void Describe(Binder& b);

 private:
  Steplet DelayedShow(int completedLevel);

  Ref<Node> notification, vipBackground;
  Ref<Image> avatar;
  Ref<Label> text;
};

}  // namespace Corvana::Casual
