#include "quests/ui/QuestEventSizzleProfileBehavior.h"

#include "dating/cards/NpcRewardMarksBehaviour.h"
#include "dating/cards/ScreenSwipeUIMatchBehaviour.h"
#include "foundation/Game.h"
#include "platform/store/IAPEngine.h"

namespace Corvana::Casual {

COMPONENT(QuestEventSizzleProfileBehavior)

void QuestEventSizzleProfileBehavior::Describe(Binder& b) {
  using Card = QuestEventSizzleProfileBehavior;
  FIELDS(Card, textName, textPriceHC, textPriceIAP, avatarImage, iconNoAds, rewardMarks);
  OPERATIONS(Card, OnClickButtonBuy);
}

void QuestEventSizzleProfileBehavior::Show(const Npc& newNpc, std::function<void()> onBought) {
  Game& game = Game::Instance();
  npc = &newNpc;
  onBoughtCallback = std::move(onBought);
  Owner().SetActive(true);
  iconNoAds->SetActive(NpcSale::EndsAds(*npc));
  textName->text = FormatIndexed("{0}, {1}", npc->Name(), npc->Age());
  avatarImage->ShowPicture(npc->GetProfileAvatarTexture());
  rewardMarks->Show(NpcReward::Of(*npc));
  const RemoteConfigNpc& terms = npc->RemoteConfigNpc();
  const bool isForGems = terms.ActiveType() == ActiveTypes::hc;
  textPriceHC->Owner().Parent()->SetActive(isForGems);
  textPriceIAP->Owner().SetActive(!isForGems);
  textPriceHC->text = std::to_string(terms.priceHC);
  textPriceIAP->text = terms.ActiveType() == ActiveTypes::iap ? game.IAPEngine()->Product(terms.iapProduct).price : "";
}

void QuestEventSizzleProfileBehavior::Hide() {
  Owner().SetActive(false);
  sale.Withdraw();
}

void QuestEventSizzleProfileBehavior::OnClickButtonBuy() {
  const ActiveTypes type = npc->RemoteConfigNpc().ActiveType();
  if (type == ActiveTypes::hc) sale.BuyHC(*npc);
  if (type == ActiveTypes::iap) sale.BuyIAP(*npc);
}

void QuestEventSizzleProfileBehavior::CompleteMatch(const NpcWin& win) {
  if (onBoughtCallback) onBoughtCallback();
  ScreenSwipeUIMatchBehaviour::Celebrate(win, win.npc->GetSwipeTexture());
}

}  // namespace Corvana::Casual
