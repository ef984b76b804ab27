/*
 * Sells a character along three roads, two of which meet in WinNpc here, while a store purchase
 * takes her id and reward along for NpcPurchase to deliver. Gems may take a detour through the gem
 * shop and come back to TryContinueBuyHC; videos are counted until the last one wins her.
 * Callbacks that touch this object are tied to `offer`, so Withdraw silences those still pending.
 */
#include "dating/cards/NpcSale.h"

#include "characters/PlayerNpcMatches.h"
#include "data/player/GameSparksPlayer.h"
#include "foundation/Game.h"
#include "platform/ads/AdManager.h"
#include "platform/analytics/FirebaseHelper.h"
#include "platform/analytics/SingularHelper.h"
#include "platform/store/IAPEngine.h"
#include "wallet/Wallet.h"
#include "wallet/refill/ScreenBuyMoreCoinsBehaviour.h"

namespace Corvana::Casual {

// --- For gems

void NpcSale::BuyHC(const Npc& npc) {
  Game& game = Game::Instance();
  const int price = npc.RemoteConfigNpc().priceHC;
  // A price below 1 means that gems don't buy her. Without this line WinNpc would hand her over
  // for nothing.
  if (price < 1) return;
  if (game.Wallet()->CanAfford(Price::Gems(price))) return TryContinueBuyHC(npc);
  if (game.LocalPlayer()->Level() < 1 && !terms.offersGemsAtLevel0) return;
  ScreenBuyMoreCoinsBehaviour::Open(terms.gemsSource, true, WhileAlive(offer, [this, &npc] { TryContinueBuyHC(npc); }),
                                    true);
}

// She may have been won elsewhere while the player bought gems.
void NpcSale::TryContinueBuyHC(const Npc& npc) {
  Game& game = Game::Instance();
  if (game.PlayerNpcMatches()->ContainsNpc(&npc)) return;
  const int price = npc.RemoteConfigNpc().priceHC;
  // WinNpc checks the gems again and takes them itself, so a return from the shop with too few
  // ends below, with nothing logged.
  const std::optional<NpcWin> win = WinNpc(npc, RewardOf(npc), price);
  if (!win) return;
  FirebaseHelper::LogSpendVirtualCurrencyEvent(price, terms.gemsItem, "hc", {.girl = npc.Name()});
  FirebaseHelper::LogPlayerWalletEvent("girlPurchase", {.girl = npc.Name()});
  SingularHelper::LogSpentCreditsEvent("hc", price, game.Wallet()->Gems());
  terms.onWon(*win);
}

// --- For videos

GirlRvInteractionType NpcSale::VideoTypeOf(const Npc& npc) {
  const bool isMatched = Game::Instance().PlayerNpcMatches()->ContainsNpc(&npc);
  return isMatched ? GirlRvInteractionType::Start : GirlRvInteractionType::Unlock;
}

int NpcSale::VideosLeft(const Npc& npc) {
  return Game::Instance().GirlsRvManager()->GetUsageCount(VideoTypeOf(npc), npc.Id());
}

void NpcSale::BuyRV(const Npc& npc) {
  // The type is settled before the video and travels with the callback, so a match made meanwhile
  // doesn't change what the video counts for.
  const GirlRvInteractionType type = VideoTypeOf(npc);
  Game::Instance().GirlsRvManager()->TriggerRewardVideoIfNeeded(
      npc.Id(), type,
      {.onRewarded = WhileAlive(offer, [this, &npc, type] { OnGirlRvRewarded(npc, type); }),
       .onFailed = WhileAlive(offer, [this] { OnGirlRvFailed(); })});
}

void NpcSale::OnGirlRvRewarded(const Npc& npc, GirlRvInteractionType type) {
  // Counted before onVideoSeen is called, because the screens read VideosLeft there to redraw the
  // number.
  const bool isLast = Game::Instance().GirlsRvManager()->TryConsumeRvUsage(npc.Id(), type);
  FirebaseHelper::LogSpendVirtualCurrencyEvent(1, terms.videoItem, "ad");
  FirebaseHelper::LogAdWatchEvent(terms.videoType, true, "reward", npc.Name());
  SingularHelper::LogAdReward(terms.videoItem);
  if (terms.onVideoSeen) terms.onVideoSeen(type, isLast);
  // With three unlock videos to go, the first two end here and the third wins her. Videos of type
  // Start end here too.
  if (!isLast || type != GirlRvInteractionType::Unlock) return;
  if (const std::optional<NpcWin> win = WinNpc(npc, RewardOf(npc))) terms.onWon(*win);
}

void NpcSale::OnGirlRvFailed() const { FirebaseHelper::LogAdWatchEvent(terms.videoType, false, "reward"); }

// --- For money

bool NpcSale::EndsAds(const Npc& npc) {
  return npc.RemoteConfigNpc().ActiveType() == ActiveTypes::iap && Game::Instance().AdManager()->ShowNoAdsBanner();
}

void NpcSale::BuyIAP(const Npc& npc) {
  Game& game = Game::Instance();
  const std::string product = npc.RemoteConfigNpc().iapProduct;
  const NpcReward reward = RewardOf(npc);
  // Just the celebration depends on the screen. The NpcWin is built when it runs, so the counters
  // hold nothing back while the store is still busy.
  const std::function<void()> celebrate = WhileAlive(offer, [this, &npc, reward] { terms.onWon(NpcWin(npc, reward)); });
  const auto onAnswered = [&npc, product, source = terms.storeSource, celebrate](PurchaseResult result) {
    // Lifted for any result, before the result is looked at, so that a cancelled purchase doesn't
    // leave it set.
    Game::Instance().PlayerNpcMatches()->ignorePurchase = false;
    if (result != PurchaseResult::Completed) return;
    SingularHelper::LogInAppPurchaseLastBoughtProduct();
    FirebaseHelper::LogIAPBoughtEvent(product, source,
                                      {.hc = npc.RemoteConfigNpc().bonusHC, .energy = 5, .girl = npc.Name()});
    celebrate();
  };
  if (game.IAPEngine()->Buy({product, NpcPurchase::kKind, ToJson(NpcPurchase{npc.Id(), reward})}, onAnswered))
    game.PlayerNpcMatches()->ignorePurchase = true;
}

}  // namespace Corvana::Casual
