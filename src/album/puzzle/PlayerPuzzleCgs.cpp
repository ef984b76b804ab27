#include "album/puzzle/PlayerPuzzleCgs.h"

#include <algorithm>

#include "album/PicturePrizes.h"
#include "engine/base/Log.h"
#include "engine/base/Text.h"
#include "foundation/Game.h"
#include "online/SecureTime.h"
#include "platform/analytics/FirebaseHelper.h"
#include "platform/analytics/SingularHelper.h"
#include "wallet/Wallet.h"
#include "wallet/refill/ScreenBuyMoreCoinsBehaviour.h"

namespace Corvana::Casual {

namespace {

std::vector<PuzzlePart> HalvesAmong(const PicturePrizes::Prizes& prizes) {
  std::vector<PuzzlePart> halves;
  for (const SizzlePassReward& prize : prizes) {
    if (const auto half = prize.Puzzle()) halves.push_back(*half);
  }
  return halves;
}

std::vector<PuzzlePart> RunningPrizes() {
  return HalvesAmong(Game::Instance().Owned<PicturePrizes>().ofRunningEvents());
}

}  // namespace

// --- A part

void PuzzleCgPart::Describe(Binder& b) {
  b.ignoresNull = true;
  FIELDS(PuzzleCgPart, CgId, Part, Unlocked);
}

bool PuzzleCgPart::IsPurchasable() const {
  return !Unlocked && Id() <= Game::Instance().PlayerPuzzleCgs()->MostRecentPuzzleCgPartPurchasable();
}

bool PuzzleCgPart::IsGivenAsRewardInCurrentActiveLiveOps() const {
  return std::ranges::count(RunningPrizes(), Id()) > 0;
}

// --- A picture

void PuzzleCg::Describe(Binder& b) { FIELDS(PuzzleCg, Id, Parts); }

PuzzleCg PuzzleCg::Locked(int id) { return {id, {{id, 1}, {id, 2}}}; }

PuzzleCgPart* PuzzleCg::GetPart(int part) {
  const auto found = std::ranges::find(Parts, part, &PuzzleCgPart::Part);
  return found == Parts.end() ? nullptr : &*found;
}

int PuzzleCg::UnlockedParts() const {
  return static_cast<int>(std::ranges::count(Parts, true, &PuzzleCgPart::Unlocked));
}

bool PuzzleCg::AllPiecesPurchasable() const { return std::ranges::all_of(Parts, &PuzzleCgPart::IsPurchasable); }

// --- The record

void PlayerPuzzleCgsStorageRecord::Describe(Binder& b) {
  b.ignoresNull = true;
  FIELDS(PlayerPuzzleCgsStorageRecord, PlayerPuzzleCgs, UnSeenPiecesCount);
}

void PlayerPuzzleCgs::Load() {
  stored.Load([this](bool) { OnLoaded(); });
  // Whoever starts offline gets the first pictures as soon as the time is known.
  SecureTime::OnTimeSecured().Add(this, [this](UtcTime) {
    if (isReady && PuzzleCgCount() == 0) OnLoaded();
  });
}

void PlayerPuzzleCgs::OnLoaded() {
  AddMissingPictures();
  isReady = true;
  observers.Raise(&IPlayerPuzzleCgsObserver::OnIsReady);
}

void PlayerPuzzleCgs::AddMissingPictures() {
  if (!stored.IsLoaded() || !SecureTime::IsSecure()) return;
  const std::vector<PuzzlePart> prizes = RunningPrizes();
  const PuzzlePart last = prizes.empty() ? MostRecentPuzzleCgPartPurchasable() : std::ranges::max(prizes);
  const bool isNew = PuzzleCgCount() == 0;
  if (!AddPicturesUpTo(last.cgId)) return;
  isNew ? stored.Create() : stored.Save();  // the pictures that the account has already still replace new ones
}

bool PlayerPuzzleCgs::AddPicturesUpTo(int cgId) {
  cgId = std::min(cgId, PuzzleCg::kHighestId);
  if (cgId <= PuzzleCgCount()) return false;
  while (PuzzleCgCount() < cgId) stored->PlayerPuzzleCgs.push_back(PuzzleCg::Locked(PuzzleCgCount() + 1));
  return true;
}

// --- The pictures

PuzzleCg* PlayerPuzzleCgs::GetPuzzleCg(int cgId) {
  return cgId >= 1 && cgId <= PuzzleCgCount() ? &stored->PlayerPuzzleCgs[cgId - 1] : nullptr;
}

PuzzleCgPart* PlayerPuzzleCgs::GetPart(PuzzlePart part) {
  PuzzleCg* picture = GetPuzzleCg(part.cgId);
  return picture ? picture->GetPart(part.part) : nullptr;
}

bool PlayerPuzzleCgs::ContainsUnlockedPieces() const {
  return std::ranges::any_of(stored->PlayerPuzzleCgs, &PuzzleCg::HasUnlockedPart);
}

void PlayerPuzzleCgs::MarkAsSeen() {
  if (std::exchange(stored->UnSeenPiecesCount, 0) == 0) return;
  Save();
  observers.Raise(&IPlayerPuzzleCgsObserver::OnPartsSeen);
}

// --- Parts

PuzzlePart PlayerPuzzleCgs::MostRecentPuzzleCgPartPurchasable() const {
  if (const auto running = RunningPrizes(); !running.empty()) {
    const PuzzlePart first = std::ranges::min(running);
    return first.part == 2 ? PuzzlePart{first.cgId, 1} : PuzzlePart{first.cgId - 1, 2};
  }
  if (const auto past = HalvesAmong(Game::Instance().Owned<PicturePrizes>().ofPastEvents()); !past.empty())
    return std::ranges::max(past);
  return {remoteConfigPuzzleCg.lastPurchasablePuzzleCgId, remoteConfigPuzzleCg.lastPurchasablePuzzleCgPart};
}

SizzlePassReward PlayerPuzzleCgs::AsPaid(SizzlePassReward prize) {
  const auto half = prize.Puzzle();
  if (!half || !GetPart(*half) || !GetPart(*half)->Unlocked) return prize;
  prize.hc += PriceOf({*half});
  prize.cgId = prize.cgPart = 0;
  return prize;
}

void PlayerPuzzleCgs::Win(PuzzlePart part) {
  AddPicturesUpTo(part.cgId);
  PuzzleCgPart* won = GetPart(part);
  if (!won) return Log::Error("there is no puzzle picture " + std::to_string(part.cgId));
  if (won->Unlocked) {
    Game::Instance().Wallet()->Grant({.hardCurrency = PriceOf({part})});
    return FirebaseHelper::LogEarnVirtualCurrencyEvent(PriceOf({part}), "puzzleRefund", "hc");
  }
  won->Unlocked = true;
  ++stored->UnSeenPiecesCount;
  Save();
  observers.Raise(&IPlayerPuzzleCgsObserver::OnUnlockedPuzzlePart, part);
}

int PlayerPuzzleCgs::PriceOf(const std::vector<PuzzlePart>& parts) const {
  return remoteConfigPuzzleCg.pieceCostHc * static_cast<int>(parts.size());
}

void PlayerPuzzleCgs::BuyParts(const std::vector<PuzzlePart>& parts) {
  ScreenBuyMoreCoinsBehaviour::WhenAffordable(PriceOf(parts), "buy_gems_album",
                                              WhileAlive(this, [this, parts] { Pay(parts); }));
}

// It may come minutes later, from the screen that sells gems.
void PlayerPuzzleCgs::Pay(const std::vector<PuzzlePart>& parts) {
  const auto isForSale = [this](PuzzlePart part) { return GetPart(part) && GetPart(part)->IsPurchasable(); };
  if (!std::ranges::all_of(parts, isForSale)) return;
  const int price = PriceOf(parts);
  const bool isPaid = Game::Instance().Wallet()->Buy(Price::Gems(price), {}, [&] {
    for (const PuzzlePart part : parts) GetPart(part)->Unlocked = true;
    Save();
  });
  if (!isPaid) return;
  LogBought(parts, price);
  for (const PuzzlePart part : parts) observers.Raise(&IPlayerPuzzleCgsObserver::OnUnlockedPuzzlePart, part);
}

void PlayerPuzzleCgs::LogBought(const std::vector<PuzzlePart>& parts, int price) {
  for (const auto& [cgId, part] : parts) {
    FirebaseHelper::LogSpendVirtualCurrencyEvent(remoteConfigPuzzleCg.pieceCostHc, "puzzlePiece", "hc",
                                                 {.puzzlePieceId = FormatIndexed("{0}:{1}", cgId, part)});
  }
  SingularHelper::LogSpentCreditsEvent("hc", price, Game::Instance().Wallet()->Gems());
  FirebaseHelper::LogPlayerWalletEvent("puzzlePiece");
  int notLoggedYet = static_cast<int>(parts.size());
  for (const auto& [cgId, part] : parts) {
    const PuzzleCg& picture = *GetPuzzleCg(cgId);
    FirebaseHelper::LogPuzzleCgEvent(part, cgId, static_cast<int>(picture.Parts.size()),
                                     picture.UnlockedParts() - --notLoggedYet, "", "bought");
  }
}

}  // namespace Corvana::Casual
