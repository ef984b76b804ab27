#pragma once

#include <functional>

#include "dating/cards/NpcSale.h"
#include "engine/text/Label.h"
#include "engine/ui/Image.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// Offers the character of a quest event, for gems or for money.
class QuestEventSizzleProfileBehavior : public StagioBaseComponent {
 public:
  void Show(const Npc& newNpc, std::function<void()> onBought);
  void Hide();
  void OnClickButtonBuy();
  static void Describe(Binder& b);

 private:
  Ref<Label> textName, textPriceHC, textPriceIAP;
  Ref<Image> avatarImage;
  Ref<Node> iconNoAds;
  Ref<class NpcRewardMarksBehaviour> rewardMarks;

  const Npc* npc = nullptr;
  std::function<void()> onBoughtCallback;
  NpcSale sale{{.onWon = [this](const NpcWin& win) { CompleteMatch(win); },
                .gemsSource = "buy_gems_liveops",
                .storeSource = "liveOps"}};
  void CompleteMatch(const NpcWin& win);
};

}  // namespace Corvana::Casual
