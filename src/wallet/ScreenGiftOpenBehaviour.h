#pragma once

#include <deque>
#include <functional>
#include <vector>

#include "engine/motion/Animator.h"
#include "engine/text/Label.h"
#include "foundation/PopUp.h"
#include "wallet/Wallet.h"

namespace Corvana::Casual {

// One item of a gift, with its amount.
class GiftItemBehaviour : public StagioBaseComponent {
 public:
  void SetIcon(RewardType kind);
  void SetAmount(RewardAmount reward);
  void MoveToSlot(Vec3 from, Vec3 to, float time);
  static void Describe(Binder& b);

 private:
  Ref<Node> baseSceneNode;
  Ref<Image> icon;
  Ref<Label> textAmount;
};

// Unpacks a crate: item after item flies out of the header into its slot, and the OK button comes last. The menu holds
// one for each picture.
class ScreenGiftOpenBehaviour : public StagioBaseComponent {
 public:
  // Grants it first (Wallet::Grant). False, and nothing is shown, if the wallet can't.
  bool OpenGift(const Crate& crate, std::function<void()> callback = nullptr, const Wallet::Mark& mark = nullptr);
  // For what is paid already. The callback comes with OK. A second gift waits for the first.
  void ShowGift(const Crate& crate, std::function<void()> callback = nullptr);

  void OnClickButtonOK();
  static void Describe(Binder& b);

 private:
  struct Gift {
    Crate crate;
    std::function<void()> callback;
  };
  using Flights = std::vector<std::pair<Ref<GiftItemBehaviour>, Ref<Node>>>;  // each item with its slot

  void ShowNextGift();
  void Recycle();
  Steplet DelayedUnpack(Crate crate);
  Steplet Unpack(Flights flights);
  void AddFlight(Flights& flights, RewardAmount reward, const Ref<Node>& slot);

  Ref<Animator> buttonsAnimator, headerAnimator;
  Ref<Node> headerImage;
  std::vector<Ref<Node>> slotBoosters;  // for boosters and specials, filled from the first
  Ref<Node> slotCoins, slotSoftCurrency, slotEnergy, slotNoAds;
  std::vector<Ref<GiftItemBehaviour>> giftItems;  // for any kind, one for each slot
  Ref<GiftItemBehaviour> filmPiece, noAds;        // with pictures of their own

  std::deque<Gift> gifts;  // the first is the one in sight
  bool isUnpacked = false;
  PopUp popUp{*this,
              {.isAnnounced = false, .showSound = "sfx-vip-claim-reward-background", .hideSound = "sfx-puzzle-popup"}};
};

}  // namespace Corvana::Casual
