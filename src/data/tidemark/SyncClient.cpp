/*
 * Drives a sync run as a chain of server callbacks. Enter opens a phase, PushBatch or PullBatch
 * sends one request and returns, and the answer comes back through Advance, which turns a thrown
 * GameError into a failed end. A phase repeats until its batch is empty, then enters the next. The
 * push keeps a cursor for each table, while the pull has a single one made of table and id.
 * Complete ends a started run and leaves the client ready for another.
 */
#include "data/tidemark/SyncClient.h"

#include <algorithm>
#include <utility>

#include "engine/base/Callback.h"
#include "engine/base/Dates.h"
#include "engine/base/Errors.h"

namespace Corvana::Casual {
using namespace Engine;

SyncClient::SyncClient(const std::string& configurationFile, ISyncDataProvider& provider, ISyncServer& server)
    : config(configurationFile), provider(provider), server(server) {
  // The push cursors are kept by table name, so two tables of one name would share a cursor and
  // skip each other's rows.
  for (const SyncTable& table : config.tables) {
    if (!lastSyncIDs.emplace(table.name, 0).second) throw FormatError("Two sync tables are named " + table.name + ".");
  }
  provider.SetConfiguration(config);
}

void SyncClient::SynchronizeAsync(OnCompleted onCompleted) {
  completed = std::move(onCompleted);
  Advance([this] { Start(); });
}

void SyncClient::SynchronizeAsync(std::chrono::seconds interval, OnCompleted onCompleted) {
  IsDue(interval) ? SynchronizeAsync(std::move(onCompleted)) : onCompleted(false, "");
}

// A run that lies in the future was timed by a wrong clock, and must not hold back all until then.
bool SyncClient::IsDue(std::chrono::seconds interval) try {
  const UtcTime last = UtcTime::FromUnix(provider.GetLastCompletedSyncTimeStamp()), now = DeviceClock::UtcNow();
  // With a last run at 1000 and an interval of 600 seconds, 1600 is still too early and 1601 is
  // due. The -1 of an empty log lies far enough back for ordinary intervals.
  return last > now || last + interval < now;
} catch (const GameError&) {
  return true;  // the run reports it
}

void SyncClient::Advance(const std::function<void()>& work) {
  try {
    work();
  } catch (const GameError& error) {
    return Complete(true, error.what());
  }
  // Looked at only after the work has returned, so the run is already logged. It has to be the
  // last step, since the callback may destroy the client.
  if (state == SyncState::FinishSync) Complete(false, "");
}

void SyncClient::Complete(bool failed, const std::string& error) {
  state = SyncState::Idle;
  run.Restart();
  server.Close();
  // The callback is taken out of the member before it is called. It may therefore start another
  // run, whose own callback then isn't overwritten, or destroy the client while it is still
  // executing.
  std::exchange(completed, nullptr)(failed, error);
}

ISyncServer::OnFailed SyncClient::FailRun() {
  return WhileAlive(run, [this](const std::string& error) { Complete(true, error); });
}

void SyncClient::Start() {
  // Taken before anything is read, and logged at the end, so that a change made during the run is
  // left for the next one. Logged times after it are ignored: with 500 and 9000 in the log and a
  // clock at 1000, the run starts from 500.
  timeStampStartSync = DeviceClock::UtcNow().Unix();
  lastCompletedSync = provider.GetLastCompletedSyncTimeStamp(timeStampStartSync);
  Enter(config.push ? SyncState::PushChangedRecords : SyncState::GetChangedRecords);
}

void SyncClient::Enter(SyncState next) {
  state = next;
  switch (state) {
    case SyncState::PushChangedRecords:
    case SyncState::PushDeletedRecords:
      // Deletions are numbered in the same sequence as changes, so the second push phase must
      // start from 0 again or it would miss those below the cursors of the first.
      for (auto& [table, syncID] : lastSyncIDs) syncID = 0;
      currentTableIndex = 0;
      records.clear();
      recordsBuffer.clear();
      return PushBatch();
    case SyncState::GetChangedRecords:
    case SyncState::GetDeletedRecords:
      // Also reached with the pull switched off, so a configuration without tables fails in either
      // case. The pull's cursor needs a first table to start from.
      if (config.tables.empty()) throw FormatError("The sync configuration has no table.");
      lastSyncTable = config.tables.front().name;
      lastSyncID = 0;
      return config.pull ? PullBatch() : Enter(SyncState::FinishSync);
    case SyncState::FinishSync:
      return provider.MarkLastCompletedSync(timeStampStartSync);
    case SyncState::Idle:
      return;
  }
}

// --- Pushing --------------------------------------------------------------------------------------------------------

void SyncClient::PushBatch() {
  const bool isChanged = state == SyncState::PushChangedRecords;
  FillBatch();
  if (records.empty()) return Enter(isChanged ? SyncState::PushDeletedRecords : SyncState::GetChangedRecords);
  const auto send = isChanged ? &ISyncServer::SaveChangedRecords : &ISyncServer::RemoveDeletedRecords;
  (server.*send)(records, timeStampStartSync, WhileAlive(run, [this] { Advance([this] { FinishBatch(); }); }),
                 FailRun());
}

// Rows of several tables may share a batch. A table that fills it is asked again for the next one.
void SyncClient::FillBatch() {
  const auto query = state == SyncState::PushChangedRecords ? &ISyncDataProvider::GetChangedRecords
                                                            : &ISyncDataProvider::GetDeletedRecords;
  for (; currentTableIndex < config.tables.size(); ++currentTableIndex) {
    const SyncTable& table = config.tables[currentTableIndex];
    recordsBuffer = (provider.*query)(lastCompletedSync, table, lastSyncIDs[table.name]);
    // With a limit of 200, 150 rows of one table and 200 of the next, 50 of the latter fill the
    // batch and 150 stay in the buffer. Rows stay there only when the batch is full, so the loop
    // never overwrites any.
    const auto end =
        recordsBuffer.begin() + std::min(config.batchLimit - std::ssize(records), std::ssize(recordsBuffer));
    std::move(recordsBuffer.begin(), end, std::back_inserter(records));
    recordsBuffer.erase(recordsBuffer.begin(), end);
    if (std::ssize(records) == config.batchLimit) return;
  }
}

void SyncClient::FinishBatch() {
  // The cursor moves to the last row read, not the last one sent, because the rows left in the
  // buffer open the next batch. It moves only once the service has taken the batch. PushBatch
  // sends no empty batch, so back() has a record.
  const SyncRecord& lastRead = recordsBuffer.empty() ? records.back() : recordsBuffer.back();
  lastSyncIDs[lastRead.tableName] = lastRead.syncID;
  records = std::exchange(recordsBuffer, {});
  PushBatch();
}

// --- Pulling --------------------------------------------------------------------------------------------------------

void SyncClient::PullBatch() {
  const auto ask = state == SyncState::GetChangedRecords ? &ISyncServer::GetBatchedChangedRecordsAsync
                                                         : &ISyncServer::GetBatchedDeletedRecordsAsync;
  (server.*ask)(lastCompletedSync, lastSyncTable, lastSyncID,
                WhileAlive(run, [this](const SyncRecords& batch) { Advance([&] { TakeBatch(batch); }); }), FailRun());
}

void SyncClient::TakeBatch(const SyncRecords& batch) {
  const bool isChanged = state == SyncState::GetChangedRecords;
  if (batch.empty()) return Enter(isChanged ? SyncState::GetDeletedRecords : SyncState::FinishSync);
  // Dated as the last completed run, not as this one: should this one fail, the next would take them for changes made
  // here, and push them over newer ones.
  const auto write = isChanged ? &ISyncDataProvider::SaveChangedRecords : &ISyncDataProvider::RemoveDeletedRecords;
  (provider.*write)(batch, lastCompletedSync);
  // A last record equal to the cursor would make the next request the same as this one, and the
  // pull would go on forever.
  if (batch.back().tableName == lastSyncTable && batch.back().syncID == lastSyncID) {
    throw GameError("The pull doesn't get past record " + std::to_string(lastSyncID) + " of " + lastSyncTable + ".");
  }
  lastSyncTable = batch.back().tableName;
  lastSyncID = batch.back().syncID;
  PullBatch();
}

}  // namespace Corvana::Casual
