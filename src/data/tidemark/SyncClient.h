// One run of the table sync: pushes the rows that were changed here, then those deleted here, pulls the service's
// changes, then its deletions, and logs the run. There is no conflict to resolve: what the service answers holds.
// Nothing is tried again. Rows that a failed run wrote stay, and the next run begins where that one began.
#pragma once

#include <chrono>
#include <functional>
#include <map>

#include "data/tidemark/SyncConfiguration.h"
#include "data/tidemark/SyncRecord.h"
#include "engine/base/Life.h"

namespace Corvana::Casual {

// The local side. Times are seconds since 1970; each operation may throw GameError.
class ISyncDataProvider {
 public:
  virtual ~ISyncDataProvider() = default;
  virtual void SetConfiguration(const SyncConfiguration& config) = 0;  // it must outlive its use

  // When the last completed run began; -1 without one.
  virtual int64_t GetLastCompletedSyncTimeStamp(int64_t notAfter = INT64_MAX) = 0;
  virtual void MarkLastCompletedSync(int64_t timeStamp) = 0;

  // What was pulled counts as changed at `timeStamp`.
  virtual void SaveChangedRecords(const SyncRecords& records, int64_t timeStamp) = 0;
  virtual void RemoveDeletedRecords(const SyncRecords& records, int64_t timeStamp) = 0;

  // One batch of what came after both the time and the id, in the order of the ids.
  virtual SyncRecords GetChangedRecords(int64_t fromTimeStamp, const SyncTable& table, int64_t fromSyncID) = 0;
  virtual SyncRecords GetDeletedRecords(int64_t fromTimeStamp, const SyncTable& table, int64_t fromSyncID) = 0;
};

// The service. An empty batch ends a pull.
class ISyncServer {
 public:
  using OnPushed = std::function<void()>;
  using OnPulled = std::function<void(const SyncRecords&)>;
  using OnFailed = std::function<void(const std::string& error)>;

  virtual ~ISyncServer() = default;
  virtual void Close() = 0;
  virtual void SaveChangedRecords(const SyncRecords& records, int64_t syncStartTimeStamp, OnPushed, OnFailed) = 0;
  virtual void RemoveDeletedRecords(const SyncRecords& records, int64_t syncStartTimeStamp, OnPushed, OnFailed) = 0;
  virtual void GetBatchedChangedRecordsAsync(int64_t fromTimeStamp, const std::string& table, int64_t fromSyncID,
                                             OnPulled, OnFailed) = 0;
  virtual void GetBatchedDeletedRecordsAsync(int64_t fromTimeStamp, const std::string& table, int64_t fromSyncID,
                                             OnPulled, OnFailed) = 0;
};

class SyncClient {
 public:
  // Called once, when the client is idle again; it may destroy the client.
  using OnCompleted = std::function<void(bool failed, const std::string& error)>;

  // Throws GameError for a bad configuration.
  SyncClient(const std::string& configurationFile, ISyncDataProvider& provider, ISyncServer& server);

  void SynchronizeAsync(OnCompleted completed);
  // Completes at once if the last run began within the interval.
  void SynchronizeAsync(std::chrono::seconds interval, OnCompleted completed);

 private:
  enum class SyncState {
    Idle,
    PushChangedRecords,
    PushDeletedRecords,
    GetChangedRecords,
    GetDeletedRecords,
    FinishSync
  };

  bool IsDue(std::chrono::seconds interval);
  void Advance(const std::function<void()>& work);  // and completes the run if that ends it, or throws
  void Complete(bool failed, const std::string& error);
  ISyncServer::OnFailed FailRun();

  void Start();
  void Enter(SyncState next);
  void PushBatch();
  void FillBatch();
  void FinishBatch();
  void PullBatch();
  void TakeBatch(const SyncRecords& batch);

  SyncConfiguration config;
  ISyncDataProvider& provider;
  ISyncServer& server;

  SyncState state = SyncState::Idle;
  OnCompleted completed;
  Engine::Lifetime run;
  int64_t lastCompletedSync = -1, timeStampStartSync = 0;

  // How far the push has come.
  size_t currentTableIndex = 0;
  std::map<std::string, int64_t> lastSyncIDs;
  SyncRecords records, recordsBuffer;  // the batch, and what was read and found no room in it

  // The cursor of the pull.
  std::string lastSyncTable;
  int64_t lastSyncID = 0;
};

}  // namespace Corvana::Casual
