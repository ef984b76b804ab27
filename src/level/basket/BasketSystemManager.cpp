#include "level/basket/BasketSystemManager.h"

#include <algorithm>

#include "data/database/DataAdapter.h"
#include "data/levels/LevelSection.h"
#include "data/player/GameSparksPlayer.h"
#include "foundation/FastRandom.h"
#include "foundation/Game.h"
#include "foundation/adapters/IFirebaseDatabase.h"
#include "level/ScreenLastLevelReachedBehaviour.h"
#include "menus/Menu.h"
#include "online/GameSparksChallenge.h"
#include "online/RealtimeRecord.h"
#include "platform/analytics/FirebaseHelper.h"
#include "wallet/Wallet.h"

namespace Corvana::Casual {

namespace {

constexpr const char* kBasketSource = "level_basket_system";

IFirebaseDatabase& BasketDatabase() { return *Game::Instance().FirebaseEngine()->Database(); }

bool NewLevelsHaveArrived() { return Game::Instance().LocalPlayer()->Level() < GameSparksChallenge::HighestPosition(); }

// The game's own lists have them, unless the configuration names others.
std::vector<std::string> LevelsOf(const std::string& difficulty, const std::vector<std::string>& configured) {
  std::vector<std::string> guids = configured;
  DataAdapter& levels = *Game::Instance().DataAdapter();
  const auto list = guids.empty() ? levels.LevelListStore().Load("Basket-" + difficulty) : std::nullopt;
  if (!list) return guids;
  const LevelSection all{.fromLevel = 1, .toLevel = levels.LevelVersionStore().GetHighestLevelPosition(*list)};
  for (const auto& [position, level] : levels.LevelVersionStore().LoadSectionPartialVersions(all, *list))
    guids.push_back(level->LevelVersionGUID().ToText());
  return guids;
}

bool LevelExists(const std::string& guid) {
  return Game::Instance().DataAdapter()->LevelVersionStore().Load(Guid::Parse(guid)) != nullptr;
}

// One that the makers have taken back is passed over.
std::optional<std::string> DrawFrom(std::vector<std::string>& list) {
  while (!list.empty()) {
    const auto drawn = list.begin() + FastRandom().Next(static_cast<int>(list.size()));
    const std::string guid = *drawn;
    list.erase(drawn);
    if (LevelExists(guid)) return guid;
  }
  return std::nullopt;
}

}  // namespace

// --- The records

void PlayerBasketSystemData::RewardRecordData::Describe(Binder& b) {
  FIELDS(RewardRecordData, isClaimed, level, currencyCount);
}

void PlayerBasketSystemData::Describe(Binder& b) {
  FIELDS(PlayerBasketSystemData, isBasketSystemActive, basketVersion, maxLevelsPerDay, currentDayLevelIndex,
         currentLevelGuid, lastSavedTime, levelsDifficultyList, hardLevelGuid, mediumLevelGuid, easyLevelGuid,
         rewardDatas);
}

void BasketReceipts::Describe(Binder& b) { FIELDS(BasketReceipts, day, claims); }

void BasketSystemManager::Load() {
  receipts.Load([this](bool) { hasReadDatabase ? FollowReceipts() : Read(); });
  BasketDatabase().SubscribeOnReady(WhileAlive(this, [this] {
    databaseIsReady = true;
    Read();
  }));
}

// Nothing is saved before this: what was never read must not be written over.
void BasketSystemManager::Read() {
  if (!databaseIsReady || !receipts.IsLoaded()) return;
  hasReadDatabase = true;
  const IFirebaseDatabase::Json json = BasketDatabase().LoadBasketSystemPlayerInfo();
  const auto stored = json ? ReadRealtimeRecord<PlayerBasketSystemData>("basketSystem", *json) : std::nullopt;
  if (stored) data = *stored;
  if (!stored) InitDataFromConfig();
  if (data.rewardDatas.empty()) InitRewards();
  FollowReceipts();
  EndDayIfOver();
  OnLevelUpdated.Raise(data.currentDayLevelIndex);
  Save();
  OnRead.Raise();
}

void BasketSystemManager::FollowReceipts() {
  if (receipts->day != data.lastSavedTime) return;
  for (const int claim : receipts->claims) {
    if (claim >= 0 && claim < static_cast<int>(data.rewardDatas.size())) RewardOf(claim).isClaimed = true;
  }
}

void BasketSystemManager::Save() {
  if (hasReadDatabase) BasketDatabase().SaveBasketSystemPlayerInfo(ToJson(data));
}

// --- The day

void BasketSystemManager::InitDataFromConfig() {
  data = {};
  data.basketVersion = config.basketVersion;
  data.maxLevelsPerDay = config.levelPerDay;
  data.lastSavedTime = DateTime::Now();
  data.levelsDifficultyList = config.levelsDifficultyList;
  UpdateListsFromConfig();
  InitRewards();
}

void BasketSystemManager::InitRewards() {
  data.rewardDatas.clear();
  for (const auto& [level, gems] : config.rewardsData) data.rewardDatas.push_back({false, level, gems});
}

void BasketSystemManager::UpdateListsFromConfig() {
  data.hardLevelGuid = LevelsOf("hard", config.hardLevelGuid);
  data.mediumLevelGuid = LevelsOf("medium", config.mediumLevelGuid);
  data.easyLevelGuid = LevelsOf("easy", config.easyLevelGuid);
}

DateTime BasketSystemManager::Today() const { return DateTime::Now() < EndOfDay() ? data.lastSavedTime : EndOfDay(); }

// What the player has won and not claimed is paid.
void BasketSystemManager::EndDayIfOver() {
  if (!hasReadDatabase || Today() != EndOfDay()) return;
  for (size_t reward = 0; reward < data.rewardDatas.size(); ++reward) ClaimReward(static_cast<int>(reward));
  ResetDayProgress();
}

void BasketSystemManager::ResetDayProgress() {
  if (IsActive() && NewLevelsHaveArrived()) {
    DeactivateBasketSystem();
    Game::Instance().Menu()->WhenHomeIsLoaded([] { ScreenLastLevelReachedBehaviour::Open("screenNewLevelsAppeared"); });
  } else {
    InitDataFromConfig();
    Save();
    OnLevelUpdated.Raise(0);
  }
  OnProgressResets.Raise();
}

bool BasketSystemManager::ActivateBasketSystem() {
  if (!hasReadDatabase || config.levelsDifficultyList.empty()) return false;
  InitDataFromConfig();
  data.isBasketSystemActive = true;
  TryMoveToNextLevel();
  data.isBasketSystemActive = data.currentLevelGuid.has_value();
  Save();
  return IsActive();
}

void BasketSystemManager::DeactivateBasketSystem() {
  data.isBasketSystemActive = false;
  if (std::exchange(data.currentDayLevelIndex, -1) != -1) Save();
}

// --- Levels

void BasketSystemManager::TryMoveToNextLevel() {
  if (!IsActive()) return;
  if (data.currentLevelGuid) {
    OnLevelUpdated.Raise(++data.currentDayLevelIndex);
    if (IsLimit()) return Save();
  }
  data.currentDayLevelIndex = std::max(data.currentDayLevelIndex, 0);
  DrawLevel();
  Save();
}

// The order of the difficulties begins anew when it is through.
void BasketSystemManager::DrawLevel() {
  const auto index = static_cast<size_t>(std::max(data.currentDayLevelIndex, 0));
  if (data.levelsDifficultyList.empty() || index % data.levelsDifficultyList.size() == 0)
    data.levelsDifficultyList = config.levelsDifficultyList;
  data.currentLevelGuid = std::nullopt;
  if (!data.levelsDifficultyList.empty())
    data.currentLevelGuid = GetLevelFromList(data.levelsDifficultyList[index % data.levelsDifficultyList.size()]);
}

std::optional<std::string> BasketSystemManager::GetLevelFromList(const std::string& difficulty) {
  std::vector<std::string> none;
  std::vector<std::string>& list = difficulty == "hard"     ? data.hardLevelGuid
                                   : difficulty == "medium" ? data.mediumLevelGuid
                                   : difficulty == "easy"   ? data.easyLevelGuid
                                                            : none;
  if (data.hardLevelGuid.empty() || data.mediumLevelGuid.empty() || data.easyLevelGuid.empty()) UpdateListsFromConfig();
  const std::optional<std::string> drawn = DrawFrom(list);
  if (drawn) return drawn;
  UpdateListsFromConfig();
  return DrawFrom(list);
}

std::string BasketSystemManager::GetCurrentBasketLevelGuid() {
  if (!IsActive() && !ActivateBasketSystem()) return "";
  if (!IsLimit() && (!data.currentLevelGuid || !LevelExists(*data.currentLevelGuid))) {
    DrawLevel();
    Save();
  }
  return data.currentLevelGuid.value_or("");
}

// --- Rewards

PlayerBasketSystemData::RewardRecordData& BasketSystemManager::RewardOf(int rewardId) {
  return data.rewardDatas.at(static_cast<size_t>(rewardId));
}

bool BasketSystemManager::CanClaim(const PlayerBasketSystemData::RewardRecordData& reward) const {
  return data.currentDayLevelIndex >= reward.level && !reward.isClaimed;
}

int BasketSystemManager::RewardsAvailableCount() const {
  return static_cast<int>(std::ranges::count_if(data.rewardDatas, [this](const auto& one) { return CanClaim(one); }));
}

int BasketSystemManager::ClaimReward(int rewardId) {
  auto& reward = RewardOf(rewardId);
  if (!CanClaim(reward) || !receipts.IsLoaded()) return 0;
  const auto mark = [&] {
    if (receipts->day != data.lastSavedTime) *receipts = {data.lastSavedTime, {}};
    receipts->claims.insert(rewardId);
    receipts.Save();
  };
  if (!Game::Instance().Wallet()->Grant({.hardCurrency = reward.currencyCount}, mark)) return 0;
  reward.isClaimed = true;
  Save();
  FirebaseHelper::LogEarnVirtualCurrencyEvent(reward.currencyCount, kBasketSource, "hc");
  FirebaseHelper::LogPlayerWalletEvent(kBasketSource);
  OnRewardClaimed.Raise();
  return reward.currencyCount;
}

}  // namespace Corvana::Casual
