#include "album/animated/AnimatedCgManager.h"

#include <algorithm>

#include "album/PicturePrizes.h"
#include "album/SoloSound.h"
#include "album/animated/ModalAnimatedCg.h"
#include "foundation/FastRandom.h"
#include "foundation/Game.h"
#include "menus/MainUIBehaviour.h"
#include "menus/Menu.h"
#include "online/SecureTime.h"
#include "platform/analytics/FirebaseHelper.h"
#include "wallet/RewardFlights.h"
#include "wallet/refill/ScreenBuyMoreCoinsBehaviour.h"

namespace Corvana::Casual {

namespace {

void LogPiece(const AnimCg& cg, int part, const std::string& source) {
  FirebaseHelper::LogAnimatedCgPieceCollected(part, cg.Name(), cg.UnlockedCount(), source);
}

void LogRefund(const AnimCgPiece& piece) {
  FirebaseHelper::LogEarnVirtualCurrencyEvent(piece.refund, "puzzleRefund", "hc", {.animCgPiece = piece.part});
}

void LogCompletion(const AnimCg& cg, RewardAmount reward) {
  const CountedReward& counted = *CountedReward::Find(reward.first);
  const int value = counted.unit == CountedReward::Unit::Minutes ? 0 : InMinutes(reward);
  FirebaseHelper::LogRewardClaimedEvent(counted.name, value, cg.Name());
  if (counted.isCurrency) FirebaseHelper::LogEarnVirtualCurrencyEvent(value, cg.Name(), counted.name);
  if (reward.first == RewardType::Energy) FirebaseHelper::LogPlayerWalletEvent("passEnergy");
}

}  // namespace

void AnimCgSaveData::Describe(Binder& b) {
  b.ignoresNull = true;
  FIELDS(AnimCgSaveData, cgData, rewardCollected);
}

void PlayerAnimatedCgData::Describe(Binder& b) { FIELDS(PlayerAnimatedCgData, animatedCGs); }

// --- Which pictures there are

void AnimatedCgManager::Load() {
  const auto complete = [this] {
    AddMissingPictures();
    onIsReady.Raise();
  };
  record.Load([complete](bool) { complete(); });
  // Whoever starts offline gets the first pictures as soon as the time is known.
  SecureTime::OnTimeSecured().Add(this, [this, complete](UtcTime) {
    if (IsReady() && GetAnimCgCount() == 0) complete();
  });
}

const RemoteConfigAnimCg& AnimatedCgManager::AnimCgConfig() {
  if (!config) config.emplace();
  return *config;
}

// The newest that is known: this month's, or the prize of an event that runs, or else that ran.
int AnimatedCgManager::MostRecentAnimCg() {
  const auto newest = [](const PicturePrizes::Prizes& prizes) {
    return prizes.empty() ? 0 : std::ranges::max(prizes, {}, &SizzlePassReward::animCgId).animCgId;
  };
  const PicturePrizes& prizes = Game::Instance().Owned<PicturePrizes>();
  const int ofMonth = AnimCgConfig().GetHigherMonthlyCG();
  const int running = std::max(newest(prizes.ofRunningEvents()), newest(prizes.ofFlashEvent()));
  return running >= std::max(ofMonth, 1) ? running : std::max(ofMonth, newest(prizes.ofPastEvents()));
}

void AnimatedCgManager::AddMissingPictures() {
  if (record.IsLoaded() && SecureTime::IsSecure()) AddPicturesUpTo(MostRecentAnimCg());
}

void AnimatedCgManager::AddPicturesUpTo(int cgId) {
  const int before = GetAnimCgCount();
  for (int id = before + 1; id <= std::min(cgId, AnimCg::kHighestId); ++id)
    record->animatedCGs.push_back({.cgData = {.id = id}});
  if (GetAnimCgCount() == before) return;
  before == 0 ? record.Create() : record.Save();  // what the account has already still replaces a new list
}

AnimCgSaveData* AnimatedCgManager::Find(int cgId) {
  return cgId >= 1 && cgId <= GetAnimCgCount() ? &record->animatedCGs[static_cast<size_t>(cgId - 1)] : nullptr;
}

const AnimCg* AnimatedCgManager::GetAnimCg(int cgId) const {
  const AnimCgSaveData* stored = const_cast<AnimatedCgManager*>(this)->Find(cgId);
  return stored ? &stored->cgData : nullptr;
}

// --- Prices and rewards

bool AnimatedCgManager::IsMonthlyCg(int cgId) { return std::ranges::count(AnimCgConfig().currentMonthCgID, cgId) > 0; }

int AnimatedCgManager::GetPieceCost(int cgId) {
  return IsMonthlyCg(cgId) ? config->pieceCostHc : config->pieceCostHcOldCgs;
}

int AnimatedCgManager::GetRefundValue(int cgId) {
  const int percentage = IsMonthlyCg(cgId) ? config->refundPercentage : config->refundPercentageOldCgs;
  return percentage * GetPieceCost(cgId) / 100;
}

const SizzlePassReward* AnimatedCgManager::GetReward(int cgId) {
  const auto& reward = IsMonthlyCg(cgId) ? config->completionReward : config->completionRewardOldCgs;
  return reward ? &*reward : nullptr;
}

void AnimatedCgManager::CheckIfFullyUnlocked(int cgId, Vec3 fromPosition) {
  AnimCgSaveData* stored = Find(cgId);
  const SizzlePassReward* reward = GetReward(cgId);
  if (!stored || stored->rewardCollected || !reward || stored->cgData.HasLockedPart()) return;
  const RewardAmount paid{reward->Type(), reward->AmountOf(reward->Type())};  // a present pays nothing here
  const Crate crate = Crate::Of(paid);
  const auto mark = [&] {
    stored->rewardCollected = true;
    record.Save();
  };
  if (!Game::Instance().Wallet()->Grant(crate, mark) || paid.second <= 0) return;
  RewardFlights::Fly(crate, fromPosition);
  LogCompletion(stored->cgData, paid);
}

// --- Pieces

void AnimatedCgManager::PurchaseWithHC(int cgId, PieceAnswer onAnswered) {
  const auto pay = [this, cgId, onAnswered] { onAnswered(UnlockPieceWithRandomChance(cgId)); };
  ScreenBuyMoreCoinsBehaviour::WhenAffordable(GetPieceCost(cgId), "buy_gems_album", WhileAlive(this, pay),
                                              [onAnswered] { onAnswered(std::nullopt); });
}

void AnimatedCgManager::Uncover(AnimCg& cg, int part) {
  cg.unlockedParts.push_back(part);
  record.Save();
}

std::optional<AnimCgPiece> AnimatedCgManager::UnlockPieceWithRandomChance(int cgId) {
  AnimCgSaveData* stored = Find(cgId);
  if (!stored || !stored->cgData.HasLockedPart()) return std::nullopt;
  AnimCg& cg = stored->cgData;
  AnimCgPiece piece{.cgId = cgId, .part = FastRandom().Next(AnimCg::kTotalParts)};
  piece.isNew = !cg.IsUnlocked(piece.part);
  if (!piece.isNew) piece.refund = GetRefundValue(cgId);
  const auto mark = [&] {
    if (piece.isNew) Uncover(cg, piece.part);
  };
  const int cost = GetPieceCost(cgId);
  if (!Game::Instance().Wallet()->Buy(Price::Gems(cost), {.hardCurrency = piece.refund}, mark)) return std::nullopt;
  LogPiece(cg, piece.part, "Paid");
  FirebaseHelper::LogSpendVirtualCurrencyEvent(cost, "puzzlePiecePurchase", "hc", {.animCgPiece = piece.part});
  if (!piece.isNew) {
    LogRefund(piece);
    return piece;
  }
  onPurchaseCompleted.Raise(cgId);
  return piece;
}

void AnimatedCgManager::WinPiece(int cgId, const std::string& source) {
  AddPicturesUpTo(cgId);  // a prize may be newer than the last load of the list
  AnimCgSaveData* stored = Find(cgId);
  if (!stored) return;
  AnimCg& cg = stored->cgData;
  const std::vector<int> locked = cg.LockedParts();
  AnimCgPiece piece{.cgId = cgId, .isNew = !locked.empty()};
  if (piece.isNew) {
    piece.part = locked[static_cast<size_t>(FastRandom().Next(static_cast<int>(locked.size())))];
    Uncover(cg, piece.part);
  } else {
    piece.part = FastRandom().Next(AnimCg::kTotalParts);
    piece.refund = GetRefundValue(cgId);
    Game::Instance().Wallet()->Grant({.hardCurrency = piece.refund});
    LogRefund(piece);
  }
  LogPiece(cg, piece.part, source);
  wonPieces.push_back(piece);
  if (piece.isNew) onPurchaseCompleted.Raise(cgId);
  if (!showing.IsRunning()) showing = Game::Instance().StepletExecuter()->StartSteplet(ShowWonPieces());
}

Steplet AnimatedCgManager::ShowWonPieces() {
  const Game& game = Game::Instance();
  const auto mayShow = [&game] {
    const auto home = Game::Instance().Menu()->mainUIBehaviour;
    return !game.ModalIsVisible() && home && home->Owner().IsActiveInHierarchy();
  };
  while (!wonPieces.empty()) {
    co_await Until(mayShow);
    if (wonPieces.empty() || !ModalAnimatedCg::Open(wonPieces.front())) continue;
    wonPieces.erase(wonPieces.begin());
  }
}

void AnimatedCgManager::ReceivePieceFromEvent(int cgId, const std::string& source) {
  const size_t before = wonPieces.size();
  WinPiece(cgId, source);
  if (wonPieces.size() > before && ModalAnimatedCg::Open(wonPieces.back())) wonPieces.pop_back();
}

// --- Sound

bool AnimatedCgManager::PlayAnimCgAudio(int cgId) {
  const std::string name = AnimCg{.id = cgId}.Name();
  SoloSound& sound = SoloSound::Instance();
  return sound.LoadAudio("audio/animatedCG/" + std::to_string(cgId), {name}) && sound.Play(name);
}

void AnimatedCgManager::StopAudio(int cgId) {
  SoloSound& sound = SoloSound::Instance();
  if (sound.Playing() == AnimCg{.id = cgId}.Name()) sound.Stop();
}

}  // namespace Corvana::Casual
