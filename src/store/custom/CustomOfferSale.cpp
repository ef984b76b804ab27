#include "store/custom/CustomOfferSale.h"

#include "characters/NpcCollection.h"
#include "characters/PlayerNpcMatches.h"
#include "dating/cards/ScreenSwipeUIMatchBehaviour.h"
#include "foundation/Game.h"
#include "platform/ads/AdManager.h"
#include "platform/analytics/FirebaseHelper.h"
#include "platform/analytics/SingularHelper.h"
#include "store/custom/CustomOffersManager.h"
#include "wallet/EarnedEvents.h"
#include "wallet/RewardFlights.h"
#include "wallet/refill/PopupHowToWinCoinsBehaviour.h"
#include "wallet/refill/ScreenBuyMoreCoinsBehaviour.h"
#include "wallet/refill/StoreButtons.h"

namespace Corvana::Casual::CustomOfferSale {

namespace {

constexpr const char* kKind = "customOffer";
constexpr double kSecondsBetweenRewards = 0.1;

// What the player was promised.
struct Order {
  CustomOfferConfig offer;
  std::vector<Vec3> slotPositions;  // in the world
  bool isFromShop = false;

  const std::string& Source() const { return offer.price->type; }
  Crate Goods() const { return Crate::Of(offer.rewards.value_or(SizzleTreasureReward())); }
  static void Describe(Binder& b);
};

void Order::Describe(Binder& b) { FIELDS(Order, offer, slotPositions, isFromShop); }

CustomOffersManager& Manager() { return *Game::Instance().CustomOffersManager(); }

int VideosToGo(const CustomOfferConfig& offer) { return offer.price->value - Manager().GetOfferRvWatched(offer.id); }

// --- The claim

Steplet ShowRewards(Order order, std::optional<NpcWin> win) {
  Wallet& wallet = *Game::Instance().Wallet();
  const Crate goods = order.Goods();
  std::map<RewardType, std::shared_ptr<Incoming>> waiting = {
      {RewardType::Coins, wallet.Withhold(Currency::Coins, goods.softCurrency)},
      {RewardType::Energy, wallet.Withhold(Currency::EnergyMinutes, goods.infiniteEnergyDuration)}};
  size_t slot = 0;
  for (const RewardAmount& reward : GetRewards(order.offer)) {
    if (slot == order.slotPositions.size()) break;
    waiting.erase(reward.first);
    RewardFlights::Fly(Crate::Of(reward), order.slotPositions[slot++]);
    co_await Seconds(kSecondsBetweenRewards);
  }
  if (win) {
    ScreenSwipeUIMatchBehaviour::Celebrate(*win, win->npc->GetSwipeTexture());
    co_await Seconds(kSecondsBetweenRewards);
  }
  Manager().onOfferBought.Raise(order.offer.id);
}

// False, and nothing has happened, for a player who can't afford it, and while the records are not read.
bool Claim(const Order& promised, Price price = {}) {
  Game& game = Game::Instance();
  const Order order{AsPaid(promised.offer), promised.slotPositions, promised.isFromShop};
  const Npc* npc = game.NpcCollection()->GetNpc(order.offer.npcReward);
  if (!Manager().IsReady() || (npc && !game.PlayerNpcMatches()->IsReady())) return false;
  std::optional<NpcWin> win;
  const auto mark = [&] {
    if (npc) win = WinNpc(*npc, NpcReward::Of(*npc));
    Manager().SetOfferAsBought(order.offer.id);
  };
  if (!game.Wallet()->Buy(price, order.Goods(), mark)) return false;
  LogEarned(order.Goods(), order.Source());
  FirebaseHelper::LogPlayerWalletEvent(order.Source());
  game.StepletExecuter()->StartSteplet(ShowRewards(order, std::move(win)));
  return true;
}

// --- The four kinds of price

void PayWith(Price price, const Order& order) {
  if (Manager().WasBought(order.offer.id) || !Claim(order, price)) return;
  FirebaseHelper::LogSpendVirtualCurrencyEvent(order.offer.price->value, order.offer.id, order.Source());
}

void WatchVideo(const Order& order) {
  if (VideosToGo(order.offer) <= 0) return void(Claim(order));  // the game ended between the last video and its claim
  const auto count = [order] {
    Manager().IncreaseOfferRVCount(order.offer.id);
    FirebaseHelper::LogAdWatchEvent(order.Source(), true, "reward");
    if (VideosToGo(order.offer) <= 0) Claim(order);
  };
  const auto logFailure = [source = order.Source()] { FirebaseHelper::LogAdWatchEvent(source, false, "reward"); };
  if (Game::Instance().AdManager()->WatchVideo(&Manager(), {.onRewarded = count, .onFailed = logFailure}))
    FirebaseHelper::LogSpendVirtualCurrencyEvent(1, order.Source(), "ads");
}

void Deliver(const Purchase& purchase) {
  const auto order = FromJson<Order>(purchase.contents);
  if (!Claim(order)) throw GameError("the player's records are not read yet");
  const Crate goods = order.Goods();
  int boosters = 0;
  for (const Crate::CrateItem& item : goods.items) boosters += item.amount;
  SingularHelper::LogInAppPurchaseLastBoughtProduct();
  FirebaseHelper::LogIAPBoughtEvent(
      order.offer.id, order.isFromShop ? "shop" : "popup",
      {.hc = goods.hardCurrency, .energy = goods.infiniteEnergyDuration, .boosters = boosters});
}

}  // namespace

void SetDelivery() { Game::Instance().IAPEngine()->SetDelivery(kKind, Deliver); }

CustomOfferConfig AsPaid(CustomOfferConfig offer) {
  Game& game = Game::Instance();
  const Npc* npc = game.NpcCollection()->GetNpc(offer.npcReward);
  if (!npc || !game.PlayerNpcMatches()->ContainsNpc(npc)) return offer;
  if (!offer.rewards) offer.rewards.emplace();
  offer.rewards->hc += GemsInPlaceOf(*npc);
  offer.npcReward = -1;
  return offer;
}

std::vector<RewardAmount> GetRewards(const CustomOfferConfig& offer) {
  return offer.rewards.value_or(SizzleTreasureReward()).GetDefinedRewards();
}

bool CanBePressed(const CustomOfferConfig& offer) {
  Game& game = Game::Instance();
  if (!offer.price || Manager().WasBought(offer.id)) return false;
  return offer.price->type != "rv" || VideosToGo(offer) <= 0 || game.AdManager()->RewardedVideoIsAvailable();
}

void Press(const CustomOfferConfig& offer, std::vector<Vec3> slotPositions, bool isFromShop,
           std::function<void()> leaveForLevel) {
  if (!CanBePressed(offer)) return;
  const Order order{offer, std::move(slotPositions), isFromShop};
  const auto& [type, value, productId] = *offer.price;
  Game& game = Game::Instance();
  if (type == "rv") {
    WatchVideo(order);
  } else if (type == "sc") {
    game.Wallet()->CanAfford(Price::Coins(value)) ? PayWith(Price::Coins(value), order)
                                                  : PopupHowToWinCoinsBehaviour::Open(std::move(leaveForLevel));
  } else if (type == "hc") {
    ScreenBuyMoreCoinsBehaviour::WhenAffordable(value, "buy_gems_album",
                                                [order] { PayWith(Price::Gems(order.offer.price->value), order); });
  } else if (BuyInStore({productId, kKind, ToJson(order)}, nullptr)) {
    Game::Instance().AudioEngine()->PlaySound("sfx-button-purchase");
  }
}

}  // namespace Corvana::Casual::CustomOfferSale
