// The table sync's side of the level database. Beside each table T stands its tracking table syncT, kept by triggers:
// for every key that was ever written, the number (SyncID) and the time (ChangedAt) of its last change. A key that T no
// longer has was deleted. "syncLog" holds when the last completed runs began.
#pragma once

#include <memory>

#include "data/database/SqliteDatabase.h"
#include "data/tidemark/SyncClient.h"

namespace Corvana::Casual {

class SyncProviderSQLite : public ISyncDataProvider {
 public:
  explicit SyncProviderSQLite(std::shared_ptr<SqliteDatabase> db) : db(std::move(db)) {}

  // For whoever makes a database: the tracking table and the triggers of a table whose key is one text column.
  static void AddTracking(SqliteDatabase& db, std::string_view table, std::string_view keyColumn);

  void SetConfiguration(const SyncConfiguration& newConfig) override { config = &newConfig; }
  int64_t GetLastCompletedSyncTimeStamp(int64_t notAfter = INT64_MAX) override;
  void MarkLastCompletedSync(int64_t timeStamp) override;  // and forgets runs that claim to be later

  // Each batch is one transaction. The records before one that fails stay written.
  void SaveChangedRecords(const SyncRecords& records, int64_t timeStamp) override;
  void RemoveDeletedRecords(const SyncRecords& records, int64_t timeStamp) override;

  SyncRecords GetChangedRecords(int64_t fromTimeStamp, const SyncTable& table, int64_t fromSyncID) override;
  SyncRecords GetDeletedRecords(int64_t fromTimeStamp, const SyncTable& table, int64_t fromSyncID) override;
  SyncRecords GetAllRecords(const SyncTable& table);  // tracked or not: what the service begins with

  // The record's values for the first columns of its table. Throws FormatError unless names and types fit.
  static std::vector<SqlValue> ValuesOf(const SyncTable& table, const SyncRecord& record);

 private:
  using Write = void (*)(SqliteDatabase&, const SyncTable&, const std::vector<SqlValue>&);
  void WriteBatch(const SyncRecords& records, int64_t timeStamp, Write write);
  SyncRecords ReadBatch(const SyncTable& table, const std::vector<SyncColumn>& columns, const std::string& selection,
                        int64_t fromTimeStamp, int64_t fromSyncID);

  std::shared_ptr<SqliteDatabase> db;
  const SyncConfiguration* config = nullptr;
};

}  // namespace Corvana::Casual
