// Selling a character for gems, for videos or for money, as a member of the screen that shows her:
//
//   NpcSale sale{{.onWon = [this](const NpcWin& win) { Celebrate(win); }}};
//   void OnClickButtonBuyHC() { sale.BuyHC(*npc); }
//
// It asks for more gems where they lack, counts the videos, wins her (NpcWin.h) and logs all of it. Answers concern the
// character who was asked for, and none comes after Withdraw.
#pragma once

#include <functional>
#include <string>

#include "dating/GirlsRvManager.h"
#include "dating/cards/NpcWin.h"

namespace Corvana::Casual {

class NpcSale {
 public:
  struct Terms {
    std::function<void(const NpcWin&)> onWon;
    // For each video that was seen. The last one of an unlock is followed by onWon.
    std::function<void(GirlRvInteractionType, bool isLast)> onVideoSeen = nullptr;
    bool paysReward = true;
    bool offersGemsAtLevel0 = false;

    // What analytics call it
    std::string gemsSource = "buy_gems_chat", gemsItem = "girlPurchase";
    std::string videoItem = "npcRv", videoType = "npcRv";
    std::string storeSource = "carouselMenu";
  };

  explicit NpcSale(Terms terms) : terms(std::move(terms)) {}

  void BuyHC(const Npc& npc);
  void BuyRV(const Npc& npc);   // for who is matched already, the videos that begin her chat
  void BuyIAP(const Npc& npc);  // the store delivers her also when the screen is long gone
  void Withdraw() { offer.Restart(); }

  static GirlRvInteractionType VideoTypeOf(const Npc& npc);
  static int VideosLeft(const Npc& npc);
  static bool EndsAds(const Npc& npc);  // sold for money, to a player who sees some between levels

 private:
  NpcReward RewardOf(const Npc& npc) const { return terms.paysReward ? NpcReward::Of(npc) : NpcReward(); }
  void TryContinueBuyHC(const Npc& npc);
  void OnGirlRvRewarded(const Npc& npc, GirlRvInteractionType type);
  void OnGirlRvFailed() const;

  Terms terms;
  Lifetime offer;
};

}  // namespace Corvana::Casual
