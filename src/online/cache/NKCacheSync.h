// Reconciles the storage cache with the game server, at the start and after every connection: first the account, then
// the server's records and then the device's, each the newest first. What both sides have changed since they last
// agreed is merged (Merge.h); an account that still looks new yields to one that has played. A server that was set back
// to a backup gets back what it lacks; an account that was wiped on another device is wiped here, too. A sync that
// fails is not tried again before the next. The cache becomes ready during the first, as soon as it holds the server's
// newest changes, or when that sync ends: without an answer, after 6 seconds.
#pragma once

#include <deque>
#include <map>

#include "data/player/NKCacheStore.h"
#include "online/INakamaEngine.h"
#include "online/NakamaManagerBehaviour.h"

namespace Corvana::Casual {

class NKCache;

class NKCacheSync : public INakamaManagerObserver {
 public:
  using Records = std::vector<NKStorageRecord>;
  static constexpr double kRequestTimeOutSeconds = 6;  // of one step, by the fixed clock
  static constexpr double kRequestTimeOutBackupExtraSeconds = 1.5;
  static constexpr double kFirstSyncSeconds = 2.5;  // then who has played here goes on

  NKCacheSync(NKCache& cache, NKCacheStore& store, INakamaEngine& nakamaEngine)
      : cache(cache), store(store), nakamaEngine(nakamaEngine) {}
  void Update();  // once a frame

  void PeriodicSync();  // opens the connection if need be, and then closes it again
  // The first one connects while remote configuration is on its way, and compares nothing before that is here: it tells
  // which accounts are new, and whether this version may still play.
  void BeginFirstSync();
  void ContinueFirstSync();
  void CancelSync();
  bool IsPerformingSync() const { return isPerformingSync; }
  bool IsBusy() const { return isPerformingSync || isWaitingForConnection; }
  bool WillCloseTheConnection() const { return closeConnectionWhenDone; }

  void AfterConnected() override { PeriodicSync(); }

 private:
  using Agreed = NKCacheStore::Agreed;
  void Sync();
  template <class Handler>
  auto BeginStep(Handler onAnswer);
  NKOnFailed FailsTheSync(std::string logPrefix = "");
  void ResetStepTimer();
  bool StepIsOverdue() const;
  void StartBackupTimer();
  void OnBackupTimer();
  void FetchAccount();
  void SyncAccount(const NKPlayer& userServer);
  void TakeIdentity(GameSparksPlayer& userCache, const GameSparksPlayer& userServer);
  bool WasWipedElsewhere(const GameSparksPlayer& userServer);
  void WipeServer(const NKPlayer& userCache, const NKPlayer& userServer);
  void MergeAccount(Agreed agreed, const NKPlayer& userCache, const NKPlayer& userServer);
  void PushAccount(const NKPlayer& userCache, const GameSparksPlayer& userServer);
  void ListChanges();
  void BeginServerPass(const std::string& payload);
  void ReadNextRecords();
  void Reconcile(const std::vector<NKStorageUpdate>& asked, const Records& answer);
  bool MergeRecord(const Agreed& agreed, NKStorageRecord& local, const NKStorageRecord& server);
  void Adopt(const NKStorageRecord& record, const NKStorageRecord& server);
  void Push(const Records& records);
  void FinishPass();
  void MarkSyncCompleted(bool syncIsCompleted);
  void EndRun();

  NKCache& cache;
  NKCacheStore& store;
  INakamaEngine& nakamaEngine;

  bool isPerformingSync = false, isWaitingForConnection = false, closeConnectionWhenDone = false;
  bool awaitsConfiguration = false;
  std::optional<double> firstSyncStartTime;
  std::function<void()> onConfiguration;
  Lifetime step;  // a late answer is not taken for that of the current step
  double lastSyncActionStartTime = 0;
  StepletHandle backupTimer;
  bool stepletTimeoutCheckIsRunning = false;
  std::string userId;  // the server's
  bool serverUpdatesProcessingCompleted = false;
  std::deque<NKStorageUpdate> toReconcile;                              // what is left of the current pass
  std::vector<NKStorageUpdate> storageUpdatesCache;                     // for the second one
  std::map<std::string, UtcTime> serverTimes, cacheTimes, agreedTimes;  // by combined key
  int openPushes = 0;
  Lifetime lifetime;
};

}  // namespace Corvana::Casual
