#include "data/player/NKCacheStore.h"

#include <bit>

#include "data/database/DatabaseSettings.h"
#include "engine/base/AES.h"
#include "engine/base/Files.h"
#include "engine/base/Log.h"

namespace Corvana::Casual {
using namespace Engine;
namespace {

constexpr const char* kOfRecord = " WHERE collection = ? AND record = ?";

std::string Encrypted(std::string_view text) { return AES::Encrypt(text, DatabaseSettings::DatabaseKey()); }
std::string Decrypted(const SqlValue& value) {
  const std::string text = value.Text();
  return text.empty() ? "" : AES::Decrypt(text, DatabaseSettings::DatabaseKey());
}

std::string CachePath() { return Files::PlayerPath(DatabaseSettings::kConnectionStringNKCache); }

std::unique_ptr<SqliteDatabase> OpenCacheFile() {
  if (!Files::Exists(CachePath())) {
    for (const char* leftover : {"-wal", "-shm"}) Files::Remove(CachePath() + leftover);
    Files::WritePrivate(CachePath(), "");
  }
  return std::make_unique<SqliteDatabase>(CachePath());
}

void CreateTables(SqliteDatabase& db) {
  // With a log, a save outlives a kill without waiting for the disk, which would cost a frame.
  db.ExecuteQuery("PRAGMA journal_mode = WAL");
  db.ExecuteNonQuery("PRAGMA synchronous = NORMAL");
  db.ExecuteNonQuery(
      "CREATE TABLE IF NOT EXISTS storage (bucket TEXT, collection TEXT NOT NULL, record TEXT NOT NULL, recordValue "
      "TEXT, userId TEXT, updatedAt INTEGER, deletedAt INTEGER, PRIMARY KEY (collection, record))");
  db.ExecuteNonQuery(
      "CREATE TABLE IF NOT EXISTS user (id TEXT, displayName TEXT, metaData TEXT, facebookId TEXT, updatedAt INTEGER, "
      "userName TEXT)");
}

// One wrong key in 256 passes the cipher's own check. What it gives is noise, and no UTF-8.
bool IsUtf8(std::string_view text) {
  int owed = 0;  // bytes that continue a letter
  for (const char byte : text) {
    const int ones = std::countl_one(static_cast<uint8_t>(byte));
    if ((ones == 1) != (owed > 0) || ones > 4) return false;
    owed = ones == 1 ? owed - 1 : std::max(ones - 1, 0);
  }
  return owed == 0;
}

bool CanBeDecrypted(const DataTable& table, const DataRow& row) {
  try {
    for (size_t i = 1; i < table.columns.size(); ++i) {
      if (!IsUtf8(Decrypted(row[table.columns[i]]))) return false;
    }
    return true;
  } catch (const FormatError&) {
    return false;
  }
}

void DropWhatCannotBeDecrypted(SqliteDatabase& db, const std::string& tableName, const std::string& columns) {
  const DataTable table = db.ExecuteQuery("SELECT rowid AS n, " + columns + " FROM " + tableName);
  bool isKeptAside = false;
  for (const DataRow& row : table.rows) {
    if (CanBeDecrypted(table, row)) continue;
    if (!std::exchange(isKeptAside, true) && !Files::Exists(CachePath() + ".damaged")) {
      db.ExecuteNonQuery("VACUUM INTO ?", {CachePath() + ".damaged"});
    }
    Log::Error("A row of the storage cache can't be decrypted and is kept aside");
    db.ExecuteNonQuery("DELETE FROM " + tableName + " WHERE rowid = ?", {row["n"]});
  }
}

}  // namespace

SqliteDatabase& NKCacheStore::Database() {
  if (db) return *db;
  auto opened = OpenCacheFile();
  if (opened->IsDamaged()) {
    Log::Error("The storage cache is damaged and is kept aside");
    opened.reset();
    Files::Move(CachePath(), CachePath() + ".damaged");
    opened = OpenCacheFile();
  }
  CreateTables(*opened);
  DropWhatCannotBeDecrypted(*opened, "storage", "recordValue");
  DropWhatCannotBeDecrypted(*opened, "user", "displayName, metaData, facebookId, userName");
  return *(db = std::move(opened));
}

int64_t NKCacheStore::NextUpdatedAt(const std::string& key, const DataTable& stored) {
  const int64_t now = DeviceClock::UtcNow().Unix();
  if (stored.rows.empty()) return now;
  const int64_t before = stored.rows[0]["updatedAt"].Whole();
  return before > now || (before == now && !onlyHere.contains(key)) ? before + 1 : now;
}

// --- Records

void NKCacheStore::SaveStorageRecord(NKStorageRecord& record, bool generateNewUpdatedAt) {
  const DataTable stored = Database().ExecuteQuery(std::string("SELECT updatedAt FROM storage") + kOfRecord,
                                                   {record.collection, record.record});
  const int64_t time = generateNewUpdatedAt ? NextUpdatedAt(record.CombinedKey(), stored) : record.updatedAt.Unix();
  db->ExecuteNonQuery(
      "INSERT INTO storage VALUES (?, ?, ?, ?, ?, ?, 0) ON CONFLICT DO UPDATE SET recordValue = excluded.recordValue, "
      "userId = excluded.userId, updatedAt = excluded.updatedAt, deletedAt = 0",
      {record.bucket, record.collection, record.record, Encrypted(record.recordValue), record.userId, time});
  record.updatedAt = UtcTime::FromUnix(time);
  if (generateNewUpdatedAt) onlyHere.insert(record.CombinedKey());
}

std::vector<NKStorageUpdate> NKCacheStore::LoadStorageUpdates() {
  const DataTable live = Database().ExecuteQuery(
      "SELECT collection, record, updatedAt FROM storage WHERE deletedAt = 0 ORDER BY updatedAt DESC");
  std::vector<NKStorageUpdate> updates;
  for (const DataRow& row : live.rows) {
    updates.push_back({row["collection"].Text(), row["record"].Text(), UtcTime::FromUnix(row["updatedAt"].Whole())});
  }
  return updates;
}

void NKCacheStore::LoadStorageRecords(std::vector<NKStorageRecord>& records) {
  std::set<std::pair<std::string, std::string>> asked;
  for (NKStorageRecord& record : records) {
    if (!asked.emplace(record.collection, record.record).second) continue;
    const DataTable found = Database().ExecuteQuery(
        std::string("SELECT * FROM storage") + kOfRecord + " AND deletedAt = 0", {record.collection, record.record});
    if (found.rows.empty()) continue;
    record.recordValue = Decrypted(found.rows[0]["recordValue"]);
    record.userId = found.rows[0]["userId"].Text();
    record.updatedAt = UtcTime::FromUnix(found.rows[0]["updatedAt"].Whole());
  }
}

bool NKCacheStore::StorageRecordExists(const NKStorageRecord& record) {
  return !Database()
              .ExecuteQuery(std::string("SELECT 1 FROM storage") + kOfRecord, {record.collection, record.record})
              .rows.empty();
}

void NKCacheStore::DeleteStorageRecord(const NKStorageRecord& record) {
  Database().ExecuteNonQuery(std::string("DELETE FROM storage") + kOfRecord, {record.collection, record.record});
}

void NKCacheStore::MarkStorageRecordAsDeleted(const NKStorageRecord& record) {
  Database().ExecuteNonQuery(std::string("UPDATE storage SET deletedAt = ?, updatedAt = 0") + kOfRecord,
                             {DeviceClock::UtcNow().Unix(), record.collection, record.record});
}

// --- The account: one row, whatever its id

void NKCacheStore::SaveUser(GameSparksPlayer& user, bool generateNewUpdatedAt) {
  Transaction transaction(Database());
  if (generateNewUpdatedAt) {
    user.SetUpdatedAt(UtcTime::FromUnix(NextUpdatedAt(kUserKey, db->ExecuteQuery("SELECT updatedAt FROM user"))));
  }
  db->ExecuteNonQuery("DELETE FROM user");
  db->ExecuteNonQuery("INSERT INTO user VALUES (?, ?, ?, ?, ?, ?)",
                      {user.UserId(), Encrypted(user.DisplayName()), Encrypted(user.MetaData()),
                       Encrypted(user.FacebookId()), user.UpdatedAt().Unix(), Encrypted(user.UserName())});
  transaction.Commit();
  if (generateNewUpdatedAt) onlyHere.insert(kUserKey);
}

std::shared_ptr<GameSparksPlayer> NKCacheStore::LoadUser() {
  const DataTable users = Database().ExecuteQuery("SELECT * FROM user LIMIT 1");
  if (users.rows.empty()) return std::make_shared<GameSparksPlayer>();
  const DataRow& row = users.rows[0];
  const auto user = std::make_shared<GameSparksPlayer>(row["id"].Text(), Decrypted(row["displayName"]), "",
                                                       Decrypted(row["metaData"]), Decrypted(row["facebookId"]));
  user->SetUserName(Decrypted(row["userName"]));
  user->SetUpdatedAt(UtcTime::FromUnix(row["updatedAt"].Whole()));
  return user;
}

void NKCacheStore::UpdateUserId(const std::string& userId) {
  Database().ExecuteNonQuery("UPDATE storage SET userId = ?", {userId});
  db->ExecuteNonQuery("UPDATE user SET id = ?", {userId});
}

void NKCacheStore::Clear() {
  Database().ExecuteNonQuery("DELETE FROM storage");
  db->ExecuteNonQuery("DELETE FROM user");
}

}  // namespace Corvana::Casual
