#include "wallet/ScreenGiftOpenBehaviour.h"

#include <algorithm>

#include "engine/motion/Tween.h"
#include "foundation/Game.h"
#include "wallet/RewardIcons.h"

namespace Corvana::Casual {

namespace {

constexpr float kGiftFlightSeconds = 0.45f, kGiftRestSeconds = 0.3f;

void SetSlotActive(const Ref<Node>& slot, bool isActive) {
  slot->SetActive(isActive);
  Node& row = *slot->Parent();
  row.SetActive(std::ranges::any_of(row.Children(), &Node::IsActive));
}

}  // namespace

// --- An item

COMPONENT(GiftItemBehaviour)

void GiftItemBehaviour::Describe(Binder& b) { FIELDS(GiftItemBehaviour, baseSceneNode, icon, textAmount); }

void GiftItemBehaviour::SetIcon(RewardType kind) {
  Owner().SetName(std::string(EnumName(kind)));
  icon->SetSprite(RewardIcons::Of(kind));
}

void GiftItemBehaviour::SetAmount(RewardAmount reward) {
  const RewardType kind = reward.first;
  const bool hasPlus = kind != RewardType::Gems && kind != RewardType::Coins && !IsTime(kind);
  textAmount->text = (hasPlus ? "<voffset=3>+</voffset>" : "") + RewardTypeBehavior::FormatAmount(reward);
}

void GiftItemBehaviour::MoveToSlot(Vec3 from, Vec3 to, float time) {
  baseSceneNode->StopTweens();
  baseSceneNode->SetScale(0);
  baseSceneNode->SetWorldPosition(from);
  Tween::Scale(*baseSceneNode, 1, time);
  Tween::Move(*baseSceneNode, to, time).By(Ease::InOutCubic);
}

// --- The screen

COMPONENT(ScreenGiftOpenBehaviour)

void ScreenGiftOpenBehaviour::Describe(Binder& b) {
  FIELDS(ScreenGiftOpenBehaviour, buttonsAnimator, headerAnimator, headerImage, slotBoosters, slotCoins,
         slotSoftCurrency, slotEnergy, slotNoAds, giftItems, filmPiece, noAds);
  OPERATIONS(ScreenGiftOpenBehaviour, OnClickButtonOK);
}

bool ScreenGiftOpenBehaviour::OpenGift(const Crate& crate, std::function<void()> callback, const Wallet::Mark& mark) {
  if (!Game::Instance().Wallet()->Grant(crate, mark)) return false;
  ShowGift(crate, std::move(callback));
  return true;
}

void ScreenGiftOpenBehaviour::ShowGift(const Crate& crate, std::function<void()> callback) {
  gifts.push_back({crate, std::move(callback)});
  ShowNextGift();
}

void ScreenGiftOpenBehaviour::ShowNextGift() {
  if (gifts.empty() || !popUp.Show([] {})) return;  // the back key waits, too
  Recycle();
  popUp.Run(DelayedUnpack(gifts.front().crate));
}

void ScreenGiftOpenBehaviour::Recycle() {
  isUnpacked = false;
  buttonsAnimator->Play("Hidden");
  for (const auto& item : giftItems) item->Owner().SetActive(false);
  for (const auto& item : {filmPiece, noAds}) item->Owner().SetActive(false);
  for (const auto& slot : slotBoosters) SetSlotActive(slot, false);
  for (const auto& slot : {slotCoins, slotSoftCurrency, slotEnergy, slotNoAds}) SetSlotActive(slot, false);
}

void ScreenGiftOpenBehaviour::AddFlight(Flights& flights, RewardAmount reward, const Ref<Node>& slot) {
  const bool isFilm = reward.first == RewardType::AnimCg;
  const auto& item = isFilm ? filmPiece : giftItems.at(flights.size());
  if (!isFilm) item->SetIcon(reward.first);
  item->SetAmount(reward);
  SetSlotActive(slot, true);
  flights.emplace_back(item, slot);
}

Steplet ScreenGiftOpenBehaviour::DelayedUnpack(Crate crate) {
  const std::map<RewardType, Ref<Node>> fixedSlots = {
      {RewardType::Gems, slotCoins}, {RewardType::Coins, slotSoftCurrency}, {RewardType::Energy, slotEnergy}};
  std::vector<RewardAmount> amounts = {{RewardType::PuzzleCg, static_cast<int>(crate.puzzleParts.size())},
                                       {RewardType::AnimCg, static_cast<int>(crate.animatedPictures.size())}};
  std::ranges::copy(crate.Amounts(), std::back_inserter(amounts));
  std::map<RewardType, int> row;  // a kind has one item, and so one slot
  for (const auto& [kind, amount] : amounts) row[kind] += fixedSlots.contains(kind) ? 0 : amount;
  Flights flights;
  for (const auto& [kind, amount] : amounts) {
    const int sum = std::exchange(row[kind], 0);
    if (sum > 0 && flights.size() < slotBoosters.size()) AddFlight(flights, {kind, sum}, slotBoosters[flights.size()]);
  }
  for (const auto& [kind, amount] : amounts) {
    if (fixedSlots.contains(kind)) AddFlight(flights, {kind, amount}, fixedSlots.at(kind));
  }
  if (crate.hasNoAds) {
    SetSlotActive(slotNoAds, true);
    flights.emplace_back(noAds, slotNoAds);
  }
  co_await Seconds(0.45);
  co_await Unpack(flights);

  IAudioEngine& audio = *Game::Instance().AudioEngine();
  audio.PlaySound("sfx-vip-claim-button-appear");
  buttonsAnimator->PlayFromStart("Appear");
  isUnpacked = true;
  popUp.SetOnBackButton([this] { OnClickButtonOK(); });
  co_await Seconds(0.2);
  audio.StopAllOfSound("sfx-vip-claim-reward-background");
}

Steplet ScreenGiftOpenBehaviour::Unpack(Flights flights) {
  for (const auto& [item, slot] : flights) {
    headerAnimator->PlayFromStart("Emit");
    Game::Instance().AudioEngine()->PlaySound("sfx-vip-claim-reward-item");
    item->Owner().SetActive(true);
    item->MoveToSlot(headerImage->WorldPosition(), slot->WorldPosition(), kGiftFlightSeconds);
    co_await Seconds(kGiftFlightSeconds + kGiftRestSeconds);
  }
}

// The callback may open the next gift on this same screen.
void ScreenGiftOpenBehaviour::OnClickButtonOK() {
  if (!isUnpacked || !popUp.Hide()) return;
  IAudioEngine& audio = *Game::Instance().AudioEngine();
  audio.StopAllOfSound("sfx-vip-claim-reward-background");
  audio.StopAllOfSound("sfx-gift-reward-button");
  buttonsAnimator->Play("Disappear");
  const auto callback = std::move(gifts.front().callback);
  gifts.pop_front();
  if (callback) callback();
  if (IsAlive()) ShowNextGift();
}

}  // namespace Corvana::Casual
