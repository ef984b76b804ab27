#include "wallet/refill/VideoOffers.h"

#include "config/RemoteConfigOffers.h"
#include "data/player/GameSparksPlayer.h"
#include "foundation/Game.h"
#include "menus/Menu.h"
#include "online/SecureTime.h"
#include "platform/ads/AdManager.h"
#include "platform/analytics/FirebaseHelper.h"
#include "platform/analytics/SingularHelper.h"
#include "wallet/RewardIcons.h"
#include "wallet/ScreenGiftOpenBehaviour.h"
#include "wallet/Wallet.h"

namespace Corvana::Casual {

namespace {

AdManager& OfferAds() { return *Game::Instance().AdManager(); }

void LogOfferVideo(std::string_view type, bool isRewarded) {
  FirebaseHelper::LogAdWatchEvent(type, isRewarded, "reward");
  if (isRewarded) SingularHelper::LogAdReward(type);
}

// A date in the future was noted by a wrong clock, and holds nothing back.
std::optional<DateTime> EndOfWait(UtcTime collectedAt, int seconds) {
  const UtcTime now = SecureTime::UtcNow(), end = collectedAt + std::chrono::seconds(seconds);
  return collectedAt <= now && now <= end ? std::optional(DateTime(end)) : std::nullopt;
}

}  // namespace

void VideoOffer::Describe(Binder& b) {
  FIELDS(VideoOffer, amount, button, ready, waiting, loading, countdown);
  OPERATIONS(VideoOffer, OnClickButtonWatchAd);
}

bool VideoOffer::IsAvailable() const {
  return OfferAds().RewardedVideoIsAvailable() && IsSwitchedOn() && !NextChance();
}

void VideoOffer::Present(std::string amountText, std::function<void()> callbackWhenRewarded) {
  amount->text = std::move(amountText);
  onRewarded = std::move(callbackWhenRewarded);
  Owner().SetActive(true);
  Update();
}

bool VideoOffer::CallBack() const {
  const auto callback = onRewarded;
  if (callback) callback();
  return callback != nullptr;
}

void VideoOffer::Update() {
  const std::optional<DateTime> nextChance = IsSwitchedOn() ? NextChance() : std::nullopt;
  const bool isAvailable = IsAvailable();
  if (button->IsInteractable() != isAvailable) button->SetInteractable(isAvailable);
  ready->SetActive(isAvailable);
  waiting->SetActive(nextChance.has_value());
  loading->SetActive(!isAvailable && !nextChance);
  if (nextChance) countdown->Configure(*nextChance, nullptr, true);
}

void VideoOffer::OnClickButtonWatchAd() {
  if (IsAvailable()) Watch();
}

// --- Coins

COMPONENT(OfferSoftCurrencyRVBehaviour)

void OfferSoftCurrencyRVBehaviour::Show(std::function<void()> callbackWhenRewarded) {
  const RemoteConfigSoftCurrencyOffers config;
  rvAmount = config->rvDailyFreeSCAmount;
  rvIntervalSeconds = config->rvIntervalFreeSC;
  Present(std::to_string(rvAmount), std::move(callbackWhenRewarded));
}

bool OfferSoftCurrencyRVBehaviour::IsSwitchedOn() const { return OfferAds().DailyCap(CappedVideo::Coins) > 0; }

std::optional<DateTime> OfferSoftCurrencyRVBehaviour::NextChance() const {
  if (OfferAds().IsCapped(CappedVideo::Coins)) return OfferAds().CapEndsAt(CappedVideo::Coins);
  return EndOfWait(Game::Instance().LocalPlayer()->RVFreeSCCollectedDate(), rvIntervalSeconds);
}

void OfferSoftCurrencyRVBehaviour::Watch() {
  const auto pay = [this] {
    FirebaseHelper::LogSpendVirtualCurrencyEvent(1, "freeSC", "ad");
    FirebaseHelper::LogEarnVirtualCurrencyEvent(rvAmount, "freeSC", "sc");
    FirebaseHelper::LogPlayerWalletEvent("freeSC");
    SingularHelper::LogAdReward("freeSC");
    Game::Instance().Wallet()->Grant({.softCurrency = rvAmount});
    CallBack();
  };
  OfferAds().WatchVideo(this, {.kind = CappedVideo::Coins, .onRewarded = pay});
}

// --- Lives

COMPONENT(OfferEnergyRVBehaviour)

void OfferEnergyRVBehaviour::Show(int minutes, std::function<void()> callbackWhenRewarded) {
  rvDurationInMinutes = minutes;
  Present(RewardTypeBehavior::FormatRewardTimeNoZeroMinutes(minutes), std::move(callbackWhenRewarded));
}

bool OfferEnergyRVBehaviour::IsSwitchedOn() const { return OfferAds().DailyCap(CappedVideo::Energy) > 0; }

std::optional<DateTime> OfferEnergyRVBehaviour::NextChance() const {
  if (!OfferAds().IsCapped(CappedVideo::Energy)) return std::nullopt;
  return OfferAds().CapEndsAt(CappedVideo::Energy);
}

void OfferEnergyRVBehaviour::Watch() {
  const auto pay = [this] {
    LogOfferVideo("infiniteEnergy", true);
    FirebaseHelper::LogEarnVirtualCurrencyEvent(rvDurationInMinutes, "infiniteEnergy", "energy");
    FirebaseHelper::LogPlayerWalletEvent("infiniteEnergy");
    Game::Instance().Wallet()->Grant({.infiniteEnergyDuration = rvDurationInMinutes});
    CallBack();
  };
  OfferAds().WatchVideo(this, {.kind = CappedVideo::Energy, .onRewarded = pay, .onFailed = [] {
                                 LogOfferVideo("infiniteEnergy", false);
                               }});
}

// --- Gems

COMPONENT(OfferCoinsRVBehaviour)

void OfferCoinsRVBehaviour::Show(std::function<void()> callbackWhenRewarded) {
  const FreeHC config = RemoteConfigFreeHC().Current();
  freeAmount = config.freeAmount;
  freeEachSeconds = config.freeEach;
  Present(std::to_string(freeAmount), std::move(callbackWhenRewarded));
}

std::optional<DateTime> OfferCoinsRVBehaviour::NextChance() const {
  return EndOfWait(Game::Instance().LocalPlayer()->RVFreeHCCollectedDate(), freeEachSeconds);
}

void OfferCoinsRVBehaviour::Watch() {
  const auto pay = [this] {
    Game& game = Game::Instance();
    const Crate crate{.hardCurrency = freeAmount};
    game.Wallet()->Grant(crate, [&game] { game.LocalPlayer()->SetRVFreeHCCollectedDate(SecureTime::UtcNow()); });
    FirebaseHelper::LogPlayerWalletEvent("freeHC");
    LogOfferVideo("freeHC", true);
    FirebaseHelper::LogEarnVirtualCurrencyEvent(freeAmount, "freeHC", "hc");
    const auto gift = game.Menu()->screenGiftOpenRvCoinsReward;
    if (!CallBack() && gift) gift->ShowGift(crate);
  };
  if (!OfferAds().WatchVideo(this, {.onRewarded = pay, .onFailed = [] { LogOfferVideo("freeHC", false); }})) return;
  FirebaseHelper::LogSpendVirtualCurrencyEvent(1, "freeHC", "ad");
  SingularHelper::LogSpentCreditsEvent("freeHC", 1, 0);
}

}  // namespace Corvana::Casual
