// The device's copy of the player's account and records, in "nkcache.db", with their texts encrypted. Only the storage
// cache uses it. Every operation throws GameError when the disk refuses, and tries afresh the next time.
//
// A file that is damaged, or holds texts that this installation's key doesn't open, is kept aside as
// "nkcache.db.damaged", and what was bad reads as never stored: the next sync brings the server's copy.
#pragma once

#include <memory>
#include <optional>
#include <set>
#include <vector>

#include "data/database/SqliteDatabase.h"
#include "data/player/GameSparksPlayer.h"
#include "data/player/NKStorageRecord.h"

namespace Corvana::Casual {

class NKCacheStore {
 public:
  // --- Saving sets the update time of what is saved: a new one, or else the one that it brings along is stored.
  // A new one is the device's, but always later than a stored one that lies ahead or that the server has, too: else
  // the change would look older than what it replaces, or the same.
  void SaveStorageRecord(NKStorageRecord& record, bool generateNewUpdatedAt);
  void SaveUser(GameSparksPlayer& user, bool generateNewUpdatedAt);
  void MarkAsSynchronised(const NKStorageRecord& record) { onlyHere.erase(record.CombinedKey()); }
  void MarkUserAsSynchronised() { onlyHere.erase(kUserKey); }

  std::vector<NKStorageUpdate> LoadStorageUpdates();               // of the live records, the newest first
  void LoadStorageRecords(std::vector<NKStorageRecord>& records);  // fills those that it holds
  bool StorageRecordExists(const NKStorageRecord& record);         // also when it is marked as deleted
  std::shared_ptr<GameSparksPlayer> LoadUser();                    // a new profile without an id when there is none

  void DeleteStorageRecord(const NKStorageRecord& record);
  void MarkStorageRecordAsDeleted(const NKStorageRecord& record);
  void UpdateUserId(const std::string& userId);  // of the account and of every record
  void Clear();

  SqliteDatabase& Database();  // made when it is first needed

 private:
  static constexpr const char* kUserKey = "";  // no record has it
  int64_t NextUpdatedAt(const std::string& key, const DataTable& stored);

  std::unique_ptr<SqliteDatabase> db;
  std::set<std::string> onlyHere;  // saved since the last sync. What an earlier process saved may be on the server
};

}  // namespace Corvana::Casual
