// The older daily quests: three at a time from the server's ordered list, three gifts a day, and the right to replace
// one quest a day. This is the player's state of them, which goes to and comes from the game server as JSON.
#pragma once

#include <array>
#include <memory>
#include <optional>

#include "engine/base/Guid.h"
#include "foundation/StagioBase.h"

namespace Corvana::Casual {

struct QuestBackup {
  Guid questGuid;
  int arenaId = 0;
  std::string questType;
  std::string meta;         // what is counted: a piece, a special, a booster
  std::string monitorType;  // how it is counted, as in DailyQuestMonitors.cpp
  bool useProgressBar = false;
  int target = 0;
  int rewardCoins = 0;  // gems
  int rewardBooster = 0;
  int orderId = 0;  // in the server's list

  std::string GetDescription() const;  // the text "questMonitor" and the monitor's type, filled
  static void Describe(Binder& b);
};

class DailyQuestMonitor {
 public:
  virtual ~DailyQuestMonitor() = default;  // it no longer watches
};

class BackupPlayerQuest : public StagioBase {
 public:
  BackupPlayerQuest() = default;  // an empty slot
  explicit BackupPlayerQuest(QuestBackup quest) : questBackup(std::move(quest)) {}
  explicit BackupPlayerQuest(const Data& json);

  std::optional<QuestBackup> questBackup;
  int progressBeforeLastMatch = 0;  // as far as the player has been shown
  int64_t collectedTimeStamp = 0;
  std::unique_ptr<DailyQuestMonitor> monitor;

  int Progress() const { return progress; }
  void SetProgress(int newProgress);  // never more than the target
  bool GoalIsReached() const { return questBackup && progress >= questBackup->target; }
  bool IsCollected() const { return collectedTimeStamp > 0; }
  bool HasPendingProgress() const { return progress > progressBeforeLastMatch; }
  Data ToJSON(bool isWhole) const;

 private:
  int progress = 0;
};

class BackupPlayerQuests : public StagioBase {
 public:
  static constexpr int kGifts = 3, kSlots = 3;

  BackupPlayerQuests();

  std::array<int64_t, kGifts> giftCollectTimeStamps{};
  int64_t replacedQuestTimeStamp = 0;
  int maxQuestOrderId = 0;  // of the newest quest that the player was given
  std::array<std::unique_ptr<BackupPlayerQuest>, kSlots> currentPlayerQuests;  // a slot is replaced as a whole
  std::optional<QuestBackup> nextQuestBackup;

  bool HasReplacedQuestToday() const;
  BackupPlayerQuest* ReplacePlayerQuest(const BackupPlayerQuest& quest);  // answers the new one; none when it may not
  bool HasPendingProgress() const;
  bool GiftIsCollected(int gift) const;                  // today
  std::optional<int64_t> SecondsToGift(int gift) const;  // none as long as one before it isn't collected
  int CollectableGift() const;                           // its index; -1 for none
  int CollectableCount() const;
  void ClearQuestMonitors();
  void WatchQuests();  // those that no monitor watches

  // Slots that are told as they are stay, with what their monitors have counted. True if another one came. Throws
  // FormatError, and then changes nothing.
  bool FromJSON(const Data& json);
  // For the server, with the quests' ids alone. It answers with whole quests, and so the device stores them.
  Data ToJSON(bool isWhole = false) const;
};

std::unique_ptr<DailyQuestMonitor> MakeDailyQuestMonitor(BackupPlayerQuest& quest);  // none for an unknown type

}  // namespace Corvana::Casual
