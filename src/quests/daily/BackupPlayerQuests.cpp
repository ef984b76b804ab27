#include "quests/daily/BackupPlayerQuests.h"

#include <algorithm>

#include "engine/base/DateTime.h"
#include "engine/base/Log.h"
#include "engine/base/Text.h"
#include "foundation/Game.h"
#include "foundation/TimeUtil.h"

namespace Corvana::Casual {

namespace {

constexpr int64_t kSecondsBetweenGifts = 4 * 60 * 60;

DateTime LocalDayOf(int64_t timeStamp) {
  return DateTime(TimeUtil::UnixTimeStampToDateTime(static_cast<double>(timeStamp))).ToLocal().Date();
}
bool IsToday(int64_t timeStamp) { return LocalDayOf(timeStamp) == DateTime::Now().Date(); }

template <class T>
void ReadMember(const Data& json, std::string_view name, T& value) {
  if (const Data* member = json.Find(name)) value = FromData<T>(*member);
}

std::string Said(const std::string& key) { return Game::Instance().LocalizationEngine()->Get(key); }

}  // namespace

// --- One quest

void QuestBackup::Describe(Binder& b) {
  b.Field("guid", &QuestBackup::questGuid);
  FIELDS(QuestBackup, arenaId);
  b.Field("type", &QuestBackup::questType);
  FIELDS(QuestBackup, meta, monitorType);
  b.Field("progressBar", &QuestBackup::useProgressBar);
  FIELDS(QuestBackup, target);
  b.Field("coins", &QuestBackup::rewardCoins);
  b.Field("booster", &QuestBackup::rewardBooster);
  FIELDS(QuestBackup, orderId);
}

std::string QuestBackup::GetDescription() const {
  const std::string key = "questMonitor" + monitorType;
  std::string text = Game::Instance().LocalizationEngine()->Find(key);
  if (text.empty()) {
    Log::Error("Failed to load description for: " + key);
    return text;
  }
  const auto fill = [&](const char* place, const std::string& value) { text = FillNamed(text, place, value); };
  if (text.find("[planet]") != text.npos) fill("[planet]", Said("arena" + std::to_string(arenaId)));
  fill("[target]", std::to_string(target));
  if (!meta.empty()) fill("[meta]", Said(meta + "Meta"));
  return text;
}

// --- Its slot

BackupPlayerQuest::BackupPlayerQuest(const Data& json) {
  ReadMember(json, "collectedTimeStamp", collectedTimeStamp);
  if (const Data* quest = json.Find("questId"); quest && quest->IsRecord()) questBackup = FromData<QuestBackup>(*quest);
  ReadMember(json, "progress", progress);
  progressBeforeLastMatch = progress;
}

void BackupPlayerQuest::SetProgress(int newProgress) {
  progress = questBackup ? std::min(newProgress, questBackup->target) : newProgress;
}

Data BackupPlayerQuest::ToJSON(bool isWhole) const {
  const Data id = questBackup ? questBackup->questGuid.ToText() : "";
  return Data::Members{{"questId", isWhole ? ToData(questBackup) : id},
                       {"progress", progress},
                       {"collectedTimeStamp", collectedTimeStamp}};
}

// --- All of them

BackupPlayerQuests::BackupPlayerQuests() {
  for (auto& slot : currentPlayerQuests) slot = std::make_unique<BackupPlayerQuest>();
}

bool BackupPlayerQuests::HasReplacedQuestToday() const { return IsToday(replacedQuestTimeStamp); }

BackupPlayerQuest* BackupPlayerQuests::ReplacePlayerQuest(const BackupPlayerQuest& quest) {
  if (HasReplacedQuestToday() || !nextQuestBackup || !quest.questBackup) return nullptr;
  const auto slot = std::ranges::find_if(currentPlayerQuests, [&](const auto& one) {
    return one->questBackup && one->questBackup->questGuid == quest.questBackup->questGuid;
  });
  const bool isHeld = std::ranges::any_of(currentPlayerQuests, [&](const auto& one) {
    return one->questBackup && one->questBackup->questGuid == nextQuestBackup->questGuid;
  });
  if (slot == currentPlayerQuests.end() || isHeld) return nullptr;  // held: the server hasn't told the one after it yet
  replacedQuestTimeStamp = TimeUtil::UnixTimeNow();
  maxQuestOrderId = nextQuestBackup->orderId;
  *slot = std::make_unique<BackupPlayerQuest>(*nextQuestBackup);
  WatchQuests();
  return slot->get();
}

bool BackupPlayerQuests::HasPendingProgress() const {
  return std::ranges::any_of(currentPlayerQuests, [](const auto& quest) { return quest->HasPendingProgress(); });
}

bool BackupPlayerQuests::GiftIsCollected(int gift) const {
  return IsToday(giftCollectTimeStamps[static_cast<size_t>(gift)]);
}

std::optional<int64_t> BackupPlayerQuests::SecondsToGift(int gift) const {
  if (gift == 0) return 0;
  for (int before = 0; before < gift; ++before) {
    if (!GiftIsCollected(before)) return std::nullopt;
  }
  const int64_t lastGift = giftCollectTimeStamps[static_cast<size_t>(gift - 1)];
  return std::max<int64_t>(lastGift + kSecondsBetweenGifts - TimeUtil::UnixTimeNow(), 0);
}

int BackupPlayerQuests::CollectableGift() const {
  int gift = 0;
  while (gift < kGifts && GiftIsCollected(gift)) ++gift;
  return gift < kGifts && SecondsToGift(gift) == 0 ? gift : -1;
}

int BackupPlayerQuests::CollectableCount() const {
  const auto quests = std::ranges::count_if(currentPlayerQuests, [](const auto& quest) {
    return quest->GoalIsReached() && !quest->IsCollected() && !quest->HasPendingProgress();
  });
  return static_cast<int>(quests) + (CollectableGift() >= 0);
}

void BackupPlayerQuests::ClearQuestMonitors() {
  for (const auto& quest : currentPlayerQuests) quest->monitor = nullptr;
}

void BackupPlayerQuests::WatchQuests() {
  for (const auto& quest : currentPlayerQuests) {
    if (!quest->monitor) quest->monitor = MakeDailyQuestMonitor(*quest);
  }
}

// --- The server's JSON

bool BackupPlayerQuests::FromJSON(const Data& json) {
  const Data* wrapped = json.Find("result");
  const Data& state = wrapped ? *wrapped : json;
  BackupPlayerQuests read;
  ReadMember(state, "maxQuestOrderId", read.maxQuestOrderId);
  ReadMember(state, "replacedQuestTimeStamp", read.replacedQuestTimeStamp);
  if (const Data* gifts = state.Find("dailyGift")) {
    for (size_t i = 0; i < std::min<size_t>(gifts->Items().size(), kGifts); ++i) {
      read.giftCollectTimeStamps[i] = gifts->Items()[i].Whole();
    }
  }
  if (const Data* next = state.Find("nextQuest"); next && next->IsRecord())
    read.nextQuestBackup = FromData<QuestBackup>(*next);
  if (const Data* quests = state.Find("quests")) {
    for (size_t i = 0; i < std::min<size_t>(quests->Items().size(), kSlots); ++i) {
      read.currentPlayerQuests[i] = std::make_unique<BackupPlayerQuest>(quests->Items()[i]);
    }
  }
  bool isChanged = false;
  for (size_t i = 0; i < kSlots; ++i) {
    auto &slot = currentPlayerQuests[i], &told = read.currentPlayerQuests[i];
    const bool isSame = slot->ToJSON(true) == told->ToJSON(true);
    if (isSame) std::swap(slot, told);
    isChanged |= !isSame;
  }
  *this = std::move(read);
  WatchQuests();
  return isChanged;
}

Data BackupPlayerQuests::ToJSON(bool isWhole) const {
  const DateTime now = DateTime::Now();
  const auto ahead = std::chrono::duration_cast<std::chrono::seconds>(now.WithKind(DateTime::Kind::Utc) - now.ToUtc());
  Data::List gifts, quests;
  for (const int64_t time : giftCollectTimeStamps) gifts.emplace_back(time);
  for (const auto& quest : currentPlayerQuests) quests.push_back(quest->ToJSON(isWhole));
  return Data::Members{{"localUTCDiffSeconds", std::to_string(ahead.count())},
                       {"replacedQuestTimeStamp", replacedQuestTimeStamp},
                       {"maxQuestOrderId", maxQuestOrderId},
                       {"nextQuest", isWhole ? ToData(nextQuestBackup) : ""},  // the server chooses it
                       {"dailyGift", std::move(gifts)},
                       {"quests", std::move(quests)}};
}

}  // namespace Corvana::Casual
