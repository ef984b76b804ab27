// How an offer of the treasure is paid for and paid out.
#include "data/player/GameSparksPlayer.h"
#include "events/treasure/SizzleTreasureManager.h"
#include "foundation/Game.h"
#include "pass/SizzlePassManager.h"
#include "platform/ads/AdManager.h"
#include "platform/analytics/FirebaseHelper.h"
#include "platform/analytics/SingularHelper.h"
#include "platform/store/IAPEngine.h"

namespace Corvana::Casual {

namespace {

constexpr const char* kTreasureItem = "Treasure";

RewardAmounts PaidRewardsOf(const SizzleTreasureOffer& offer) { return RewardAmounts::Of(offer.ShownRewards()); }

void LogTreasureRewards(const SizzleTreasureClaim& claim) {
  Game& game = Game::Instance();
  const SizzleTreasureOffer& offer = claim.offer;
  const std::string source = offer.CostsMoney() ? offer.iap : kTreasureItem;
  const std::string currencySpent = offer.CostsMoney() ? offer.iap : offer.CostsAVideo() ? "ads" : "free";
  const int tier = claim.claimsBefore + 1;
  const auto conversations = Ask(game.Owned<AnalyticsFacts>().conversations);
  for (const RewardAmount& reward : offer.ShownRewards()) {
    const CountedReward& counted = *CountedReward::Find(reward.first);
    const int amount = InMinutes(reward);
    if (counted.isCurrency) {
      FirebaseHelper::LogEarnVirtualCurrencyEvent(amount, source, counted.member, {.rewardTier = tier});
    }
    FirebaseHelper::LogClaimSizzleTreasureRewardEvent(tier, currencySpent, offer.CostsAVideo(), counted.member, amount,
                                                      game.LocalPlayer()->Level(),
                                                      conversations ? conversations->timeGatesReached : 0);
  }
}

void LogTreasurePrice(const SizzleTreasureClaim& claim, int value, const char* currency) {
  FirebaseHelper::LogSpendVirtualCurrencyEvent(value, kTreasureItem, currency, {.rewardTier = claim.claimsBefore + 1});
}

}  // namespace

void SizzleTreasureClaim::Describe(Binder& b) {
  FIELDS(SizzleTreasureClaim, offer, startEvent, index, claimsBefore, heartMultiplier);
}

void SizzleTreasureManager::ClaimNextOffer() {
  if (!CheckIfCanShowSizzleTreasure() || AreAllPrizesClaimed()) return;
  const SizzleTreasureClaim claim{GetOfferData(GetNextTreasureIndex()), record->startEvent, GetNextTreasureIndex(),
                                  record->prizeClaimCount, SizzlePassManager::HolidayMultiplier()};
  if (claim.offer.CostsAVideo()) return ClaimAfterVideo(claim);
  if (claim.offer.CostsMoney()) return PurchaseWithRealCurrency(claim);
  LogTreasurePrice(claim, 0, "free");
  if (ClaimRewards(claim)) Announce(claim);
}

void SizzleTreasureManager::ClaimAfterVideo(const SizzleTreasureClaim& claim) {
  AdManager& ads = *Game::Instance().AdManager();
  if (!ads.RewardedVideoIsAvailable()) return;
  const auto onRewarded = [this, claim] {
    FirebaseHelper::LogAdWatchEvent(kTreasureItem, true, "reward");
    if (ClaimRewards(claim)) Announce(claim);
  };
  const auto onFailed = [] { FirebaseHelper::LogAdWatchEvent(kTreasureItem, false, "reward"); };
  if (ads.WatchVideo(this, {.onRewarded = onRewarded, .onFailed = onFailed})) LogTreasurePrice(claim, 1, "ads");
}

void SizzleTreasureManager::PurchaseWithRealCurrency(const SizzleTreasureClaim& claim) {
  Game& game = Game::Instance();
  const auto onAnswered = WhileAlive(this, [this, claim](PurchaseResult result) {
    if (result == PurchaseResult::Completed) Announce(claim);
  });
  if (game.IAPEngine()->Buy({claim.offer.iap, kPurchaseKind, ToJson(claim)}, onAnswered)) {
    game.AudioEngine()->PlaySound("sfx-button-purchase");
  }
}

void SizzleTreasureManager::DeliverPurchase(const Purchase& purchase) {
  const auto claim = FromJson<SizzleTreasureClaim>(purchase.contents);
  if (!ClaimRewards(claim)) throw GameError("the treasure's record is not read yet");
  const RewardAmounts paid = PaidRewardsOf(claim.offer);
  SingularHelper::LogInAppPurchaseLastBoughtProduct();
  FirebaseHelper::LogIAPBoughtEvent(
      purchase.productId, "popup",
      {.hc = paid.hc, .energy = paid.energy / 60, .boosters = paid.booster1 + paid.booster2 + paid.booster3});
}

bool SizzleTreasureManager::IsNext(const SizzleTreasureClaim& claim) const {
  return claim.startEvent == record->startEvent && claim.claimsBefore == record->prizeClaimCount;
}

// What was bought in an earlier event is paid, and leaves this one's chain alone.
bool SizzleTreasureManager::ClaimRewards(const SizzleTreasureClaim& claim) {
  const RewardAmounts paid = PaidRewardsOf(claim.offer);
  const auto mark = [&] {
    if (IsNext(claim)) {
      record->lastPrizeClaimed = claim.index;
      ++record->prizeClaimCount;
      record.Save();
    }
    ThePass().GrantHearts(paid.hearts * claim.heartMultiplier);
  };
  if (!record.IsLoaded() || !Game::Instance().Wallet()->Grant(Crate::Of(paid), mark)) return false;
  LogTreasureRewards(claim);
  return true;
}

void SizzleTreasureManager::Announce(const SizzleTreasureClaim& claim) {
  if (!onStartClaim.IsEmpty()) return onStartClaim.Raise(claim);
  ThePass().ReceiveHeartsUnderWay();
  onEndClaim.Raise();
}

}  // namespace Corvana::Casual
