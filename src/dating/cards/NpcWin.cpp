/*
 * Works out what a character pays, wins her, and leads to her chat. WinNpc is the centre: it hands
 * price, reward and match to the wallet as one purchase, logs it, and returns an NpcWin that keeps
 * the paid amounts off the counters. A store purchase arrives later through NpcPurchase::Deliver,
 * which goes the same way with the reward saved at the time of buying.
 */
#include "dating/cards/NpcWin.h"

#include "characters/NpcCollection.h"
#include "characters/PlayerNpcMatches.h"
#include "dating/chat/ScreenHomeChatUIBehaviour.h"
#include "foundation/Game.h"
#include "menus/MainUIBehaviour.h"
#include "menus/Menu.h"
#include "platform/analytics/FirebaseHelper.h"

namespace Corvana::Casual {

NpcReward NpcReward::Of(const Npc& npc) {
  if (!npc.IsVip()) return {};
  const RemoteConfigNpc& terms = npc.RemoteConfigNpc();
  // Whole minutes, the rest is dropped: 1800 gives 30, and 90 gives 1.
  const int minutes = terms.bonusTime / 60;
  if (terms.ActiveType() == ActiveTypes::iap) return {.energyMinutes = minutes, .gems = terms.bonusHC};
  return {.energyMinutes = minutes, .booster = terms.Booster(), .boosterCount = terms.BoosterCount()};
}

bool NpcReward::GrantsBooster() const {
  // Find may answer null, so `counted` is tested before its stock is read.
  const CountedReward* counted = CountedReward::Find(booster);
  return HasBooster() && counted && counted->stock && !IsTime(booster);
}

Crate NpcReward::ToCrate() const {
  // A booster that GrantsBooster turns down is left out of the crate, while energy and gems still
  // go in.
  Crate crate = GrantsBooster() ? Crate::Of({booster, boosterCount}) : Crate();
  crate.infiniteEnergyDuration = energyMinutes.value_or(0);
  crate.hardCurrency = gems.value_or(0);
  return crate;
}

void NpcReward::LogPaid(std::optional<std::string_view> eventSource) const {
  if (!energyMinutes) return;
  const auto logEarned = [&](int amount, std::string_view from, std::string_view currency) {
    FirebaseHelper::LogEarnVirtualCurrencyEvent(amount, from, currency, {.eventSource = eventSource});
    FirebaseHelper::LogPlayerWalletEvent(from, {.eventSource = eventSource});
  };
  logEarned(*energyMinutes, "energyPremium", "energy");
  if (gems) return logEarned(*gems, source, "hc");
  if (HasBooster())
    FirebaseHelper::LogBoosterRewardClaimedEvent("booster_" + std::string(EnumName(booster)), boosterCount, source,
                                                 eventSource);
}

void NpcReward::Describe(Binder& b) { FIELDS(NpcReward, energyMinutes, gems, booster, boosterCount, source); }

// Build it after the payment, for it withholds what the wallet has already received. Copies share
// the two handles, so the counters wait until the last copy is gone.
NpcWin::NpcWin(const Npc& npc, const NpcReward& reward)
    : npc(&npc),
      reward(reward),
      withheldEnergy(Game::Instance().Wallet()->Withhold(Currency::EnergyMinutes, reward.energyMinutes.value_or(0))),
      withheldGems(Game::Instance().Wallet()->Withhold(Currency::Gems, reward.gems.value_or(0))) {}

std::optional<NpcWin> WinNpc(const Npc& npc, const NpcReward& reward, int priceHC) {
  Game& game = Game::Instance();
  PlayerNpcMatches& matches = *game.PlayerNpcMatches();
  const auto match = [&] { matches.RestoreNpc(npc); };
  // Readiness is tested first, so no gems are taken before the records are read. The match is made
  // by the wallet's own callback, which keeps it together with price and reward.
  if (!matches.IsReady() || !game.Wallet()->Buy(Price::Gems(priceHC), reward.ToCrate(), match)) return std::nullopt;
  reward.LogPaid();
  return NpcWin(npc, reward);
}

int GemsInPlaceOf(const Npc& npc) {
  constexpr int kAnybody = -1;
  const RemoteConfigNpc& own = npc.RemoteConfigNpc();
  // Someone sold for 200 gems gives 200; for the other sale types the price comes from the
  // configuration of id -1.
  return own.ActiveType() == ActiveTypes::hc ? own.priceHC : RemoteConfigNpc(kAnybody).priceHC;
}

void NpcPurchase::Deliver() const {
  const Npc* npc = Game::Instance().NpcCollection()->GetNpc(npcId);
  // Deliver returns nothing, so an exception is its one way to report that the purchase was not
  // handed over.
  if (!npc) throw GameError("the roster doesn't know the character " + std::to_string(npcId));
  // A copy, so the saved reward stays as it was bought. With 50 gems in it and a price of 200 for
  // one already matched, 250 are paid.
  NpcReward paid = reward;
  // She may have been won while the store took its time.
  if (Game::Instance().PlayerNpcMatches()->ContainsNpc(npc)) paid.gems = paid.gems.value_or(0) + GemsInPlaceOf(*npc);
  if (!WinNpc(*npc, paid)) throw GameError("the player's records are not read yet");
}

void NpcPurchase::Describe(Binder& b) { FIELDS(NpcPurchase, npcId, reward); }

void OpenConversation(PlayerNpcMatch* match) {
  Game& game = Game::Instance();
  const Ref<ScreenHomeChatUIBehaviour> chat = game.Menu()->screenHomeChatUIBehaviour;
  if (!chat) {  // in a level: the way home leads there
    game.PlayerNpcMatches()->SetCurrentMatch(match);
    return game.PlayerNpcMatches()->Save();
  }
  game.Menu()->mainUIBehaviour->ShowAllTabs();
  // Has to come before the lines below, which read the match.
  if (!match) return chat->ShowAllChats();
  const bool isAwaited = match->lastMessage || match->Npc().carouselUnlockLevel == 0;
  isAwaited ? chat->OnLoadChatDetails(*match) : chat->EnterConversation(*match);
}

}  // namespace Corvana::Casual
