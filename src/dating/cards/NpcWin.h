// Winning a character, on whichever road: her price is taken, her reward paid, her match made and her card taken out of
// its deck, and all is saved in one step. The screens only show it afterwards.
//
//   if (const auto win = WinNpc(npc, NpcReward::Of(npc), price)) ScreenSwipeUIMatchBehaviour::For(npc)->Show(*win,
//   ...);
#pragma once

#include <memory>
#include <optional>
#include <string>
#include <string_view>

#include "characters/PlayerNpcMatch.h"
#include "wallet/Wallet.h"

namespace Corvana::Casual {

// What the match with a premium character pays: unlimited energy, and gems or a booster.
struct NpcReward {
  std::optional<int> energyMinutes = {};  // none: there is no reward at all
  std::optional<int> gems = {};
  RewardType booster = RewardType::None;
  int boosterCount = 0;
  std::string source = "premiumGirlHC";  // for analytics

  static NpcReward Of(const Npc& npc);
  bool HasBooster() const { return booster != RewardType::None && boosterCount > 0; }
  bool GrantsBooster() const;  // the type is that of a booster or a special; any other pays nothing
  Crate ToCrate() const;
  void LogPaid(std::optional<std::string_view> eventSource = {}) const;
  static void Describe(Binder& b);
};

// It is paid and saved. While it is held, the counters leave the reward out, which has yet to fly to them.
struct NpcWin {
  NpcWin(const Npc& npc, const NpcReward& reward);

  const Npc* npc;
  NpcReward reward;
  std::shared_ptr<Incoming> withheldEnergy, withheldGems;
};

// None, and nothing has happened, for a player who can't afford it, or while the records are not read. Who is matched
// already keeps her match.
std::optional<NpcWin> WinNpc(const Npc& npc, const NpcReward& reward, int priceHC = 0);

// What an offer holds in place of a character whom the player has: her price, and for who costs money or videos that of
// all others.
int GemsInPlaceOf(const Npc& npc);

// The contents of a purchase in the store, and their delivery.
struct NpcPurchase {
  static constexpr const char* kKind = "npc";

  int npcId = -1;
  NpcReward reward;

  void Deliver() const;
  static void Describe(Binder& b);
};

// The way to the chat tab, which shows the current match: this one from now on. With none it shows the overview.
void OpenConversation(PlayerNpcMatch* match);

}  // namespace Corvana::Casual
