#include "level/basket/BasketSystemPopupBehaviour.h"

#include "foundation/Game.h"
#include "wallet/RewardFlights.h"

namespace Corvana::Casual {

namespace {

BasketSystemManager& TheBasket() { return *Game::Instance().BasketSystemManager(); }

}  // namespace

// --- A reward

COMPONENT(BasketSystemRewardItemHandler)

void BasketSystemRewardItemHandler::Describe(Binder& b) {
  FIELDS(BasketSystemRewardItemHandler, label, amount, animator);
}

void BasketSystemRewardItemHandler::Draw(int newRewardId) {
  rewardId = newRewardId;
  const PlayerBasketSystemData& data = TheBasket().PlayerBasketData();
  const auto& reward = data.rewardDatas.at(static_cast<size_t>(rewardId));
  label->text = std::to_string(reward.level);
  amount->text = std::to_string(reward.currencyCount);
  animator->SetBool("Claim", reward.isClaimed);
  animator->SetBool("Shine", !reward.isClaimed && data.currentDayLevelIndex >= reward.level);
}

void BasketSystemRewardItemHandler::TryClaimReward() {
  const int gems = TheBasket().ClaimReward(rewardId);
  if (gems == 0) return;
  RewardFlights::Fly(Currency::Gems, gems, {.from = Owner().WorldPosition()});
  Draw(rewardId);
}

// --- The pop-up

COMPONENT(BasketSystemPopupBehaviour)

void BasketSystemPopupBehaviour::Describe(Binder& b) {
  using Popup = BasketSystemPopupBehaviour;
  b.Field("countdownToSeasonEnd", &Popup::countdown);
  FIELDS(Popup, progressBar, textLabel, rewards, claimButton);
  OPERATIONS(Popup, Hide, OnClaimButtonPressed);
}

void BasketSystemPopupBehaviour::Created() {
  TheBasket().OnLevelUpdated.Add(this, [this](int) { Draw(); });
}

void BasketSystemPopupBehaviour::Show() {
  if (!popUp.Show([this] { Hide(); })) return;
  Game::Instance().FirebaseEngine()->LogEvent("menu_pass");
  countdown->Configure(TheBasket().EndOfDay(), nullptr, false);
  textLabel->SetParameter(std::to_string(TheBasket().PlayerBasketData().maxLevelsPerDay));
  Draw();
}

void BasketSystemPopupBehaviour::Draw() {
  const PlayerBasketSystemData& data = TheBasket().PlayerBasketData();
  progressBar->fillAmount = Progress(data);
  for (size_t i = 0; i < rewards.size(); ++i) {
    rewards[i]->Owner().SetActive(i < data.rewardDatas.size());
    if (i < data.rewardDatas.size()) rewards[i]->Draw(static_cast<int>(i));
  }
  claimButton->SetInteractable(TheBasket().RewardsAvailableCount() > 0);
}

// Each reward that is reached adds its share, and the way to the next one up to a third of the bar.
float BasketSystemPopupBehaviour::Progress(const PlayerBasketSystemData& data) {
  constexpr float kWayToNext = 0.3333f;
  float progress = 0;
  int previous = 0;
  for (const auto& reward : data.rewardDatas) {
    if (!reward.isClaimed && data.currentDayLevelIndex < reward.level) {
      const float won = static_cast<float>(data.currentDayLevelIndex - previous);
      return progress + kWayToNext * won / static_cast<float>(reward.level - previous);
    }
    progress += 1 / static_cast<float>(data.rewardDatas.size());
    previous = reward.level;
  }
  return progress;
}

void BasketSystemPopupBehaviour::OnClaimButtonPressed() {
  for (const Ref<BasketSystemRewardItemHandler>& reward : rewards) {
    if (reward->Owner().IsActive()) reward->TryClaimReward();
  }
  claimButton->SetInteractable(TheBasket().RewardsAvailableCount() > 0);
}

}  // namespace Corvana::Casual
