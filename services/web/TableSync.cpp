#include <map>

#include "data/database/DatabaseSettings.h"
#include "data/tidemark/SyncAuthentication.h"
#include "data/tidemark/SyncProviderSQLite.h"
#include "engine/base/Files.h"
#include "services/web/WebServices.h"

namespace Corvana::Services {
namespace {

using namespace Casual::SyncAuthentication;
using namespace Casual::SyncRecordCollection;
using Casual::SyncRecord;
using Casual::SyncRecords;

constexpr const char* kSyncedRows =
    "CREATE TABLE IF NOT EXISTS syncedRow (syncID INTEGER PRIMARY KEY AUTOINCREMENT, rowKey TEXT UNIQUE, "
    "changedAt INTEGER, isDeleted INTEGER, record TEXT)";

void StoreRow(Backend& backend, const std::string& key, const SyncRecord& record, bool isDeleted) {
  backend.db.ExecuteNonQuery(
      "INSERT OR REPLACE INTO syncedRow (rowKey, changedAt, isDeleted, record) VALUES (?, ?, ?, ?)",
      {key, backend.Now().Unix(), isDeleted, ToJSON({{record.tableName, 0, 0, record.columns}})});
}

// Of one answer to a pull; but it has a row at least. A weak line takes some seconds for it.
constexpr int kMostRowsPulled = 1000;
constexpr size_t kMostBytesPulled = 100'000;

// Holds the last change of each row. The changes of all tables are numbered in one sequence, so that the id alone is
// the cursor of a pull, and a row that changes during one is still met.
class TableSync {
 public:
  TableSync(Backend& backend, const std::string& configurationFile) : backend(backend), config(configurationFile) {
    db.ExecuteNonQuery(kSyncedRows);
    db.ExecuteNonQuery("CREATE TABLE IF NOT EXISTS shippedRow (rowKey TEXT PRIMARY KEY, record TEXT)");
  }

  // What differs from the levels that were shipped before counts as a change. Editors' changes to other rows stay, and
  // are dated anew: an updated app begins with the shipped levels, and asks for what came after them.
  void Seed(const std::string& levelDatabase) {
    std::map<std::string, std::string> before;
    for (const auto found = db.ExecuteQuery("SELECT * FROM shippedRow"); const DataRow& row : found.rows) {
      before[row["rowKey"].Text()] = row["record"].Text();
    }
    Casual::SyncProviderSQLite shipped(std::make_shared<SqliteDatabase>(levelDatabase));
    shippedAt = shipped.GetLastCompletedSyncTimeStamp();
    Transaction transaction(db);
    for (const Casual::SyncTable& table : config.tables) {
      for (const SyncRecord& record : shipped.GetAllRecords(table)) {
        const std::string key = KeyOf(record), json = ToJSON({record});
        if (const auto old = before.extract(key); old && old.mapped() == json) continue;
        Store(record, false);
        db.ExecuteNonQuery("INSERT OR REPLACE INTO shippedRow VALUES (?, ?)", {key, json});
      }
    }
    for (const auto& [key, json] : before) {
      const SyncRecord dropped = FromJSON(json).at(0);
      if (config.Item(dropped.tableName)) Store(KeyFieldsOf(dropped), true);
      db.ExecuteNonQuery("DELETE FROM shippedRow WHERE rowKey = ?", {key});
    }
    const auto edited = db.ExecuteQuery(
        "SELECT * FROM syncedRow AS row WHERE changedAt < ? AND NOT EXISTS (SELECT 1 FROM shippedRow AS shipped WHERE "
        "shipped.rowKey = row.rowKey AND shipped.record = row.record) ORDER BY syncID",
        {shippedAt});
    for (const DataRow& row : edited.rows) {
      StoreRow(backend, row["rowKey"].Text(), FromJSON(row["record"].Text()).at(0), row["isDeleted"].Whole() != 0);
    }
    transaction.Commit();
  }

  Response Push(const Request& request) {
    const SyncUserToken token = CheckToken(request);
    const auto isUser = [&](const std::string& editor) { return EqualSecrets(editor, token.userID); };
    if (std::ranges::none_of(backend.settings.levelEditors, isUser)) throw HttpError(403, "Only for level editors.");
    const bool isDeleted = IsDeletion(request, "SaveChangedRecords", "RemoveDeletedRecords");
    Transaction transaction(db);
    for (const SyncRecord& record : FromJSON(request.FormField("records"))) {
      // A record that the games can't write would stop every pull for ever.
      const Casual::SyncTable& table = TableOf(record);
      const size_t fields = Casual::SyncProviderSQLite::ValuesOf(table, record).size();
      if (fields != (isDeleted ? table.KeyColumns() : table.columns).size())
        throw HttpError(400, "Fields are missing.");
      Store(record, isDeleted);
    }
    transaction.Commit();
    return {};
  }

  Response Pull(const Request& request) {
    const int64_t ahead = SecondsAhead(CheckToken(request));
    const bool isDeleted = IsDeletion(request, "GetBatchedChangedRecords", "GetBatchedDeletedRecords");
    const int64_t from = Data(request.Parameter("fromTimeStamp")).Whole();
    // Only a new installation asks from the very second of its build. It has what was shipped, and its player waits.
    const bool isNewInstallation = shippedAt > 0 && from == shippedAt;
    const auto found = db.ExecuteQuery(
        "SELECT * FROM syncedRow AS row WHERE syncID > ? AND isDeleted = ? AND changedAt + ? >= ? "
        "AND NOT (? AND EXISTS (SELECT 1 FROM shippedRow AS shipped WHERE shipped.rowKey = row.rowKey AND "
        "shipped.record = row.record)) ORDER BY syncID LIMIT ?",
        {Data(request.Parameter("fromSyncID")).Whole(), isDeleted, ahead, from, isNewInstallation, kMostRowsPulled});
    SyncRecords records;
    size_t bytes = 0;
    for (const DataRow& row : found.rows) {
      bytes += row["record"].Text().size();
      if (bytes > kMostBytesPulled && !records.empty()) break;
      records.push_back(FromJSON(row["record"].Text()).at(0));
      records.back().syncID = row["syncID"].Whole();
      records.back().changedAt = row["changedAt"].Whole();
    }
    return {200, ToJSON(records, Numbers::Exact), "application/json"};
  }

 private:
  static bool IsDeletion(const Request& request, std::string_view change, std::string_view deletion) {
    const std::string action = request.Parameter("action");
    if (action != change && action != deletion) throw HttpError(400, "No such action.");
    return action == deletion;
  }

  SyncUserToken CheckToken(const Request& request) const try {
    const SyncUserToken token = ReadSyncUserToken(request.Parameter("token"), backend.settings.servicePassword);
    if (token.syncFile != Casual::DatabaseSettings::kSyncConfigFileLive) throw HttpError(401, "Invalid token.");
    if (backend.Now() > token.timeOut + kTokenGrace) throw HttpError(401, "The token has expired.");
    return token;
  } catch (const FormatError&) {
    throw HttpError(401, "Invalid token.");
  }

  // A device asks for the changes since a time by its own clock, and one that is fast would skip some for good. The
  // token tells what that clock showed when the run began.
  int64_t SecondsAhead(const SyncUserToken& token) const {
    constexpr int64_t kLongRun = 60;
    const int64_t ahead = (token.timeOut + -kTokenLife).Unix() - backend.Now().Unix();
    return ahead > 0 ? ahead + kLongRun : 0;
  }

  const Casual::SyncTable& TableOf(const SyncRecord& record) const {
    const Casual::SyncTable* table = config.Item(record.tableName);
    if (!table) throw HttpError(400, "No such table.");
    return *table;
  }

  SyncRecord KeyFieldsOf(const SyncRecord& record) const {
    SyncRecord key{record.tableName, 0, 0, record.columns};
    key.columns.resize(TableOf(record).KeyColumns().size());
    return key;
  }

  std::string KeyOf(const SyncRecord& record) const { return ToJSON({KeyFieldsOf(record)}); }

  void Store(const SyncRecord& record, bool isDeleted) { StoreRow(backend, KeyOf(record), record, isDeleted); }

  Backend& backend;
  SqliteDatabase& db = backend.db;
  const Casual::SyncConfiguration config;
  int64_t shippedAt = -1;  // when the levels in shippedRow were built
};

}  // namespace

void ChangeLevelData(Backend& backend, const SyncRecord& record) {
  backend.db.ExecuteNonQuery(kSyncedRows);
  StoreRow(backend, ToJSON({{record.tableName, 0, 0, {record.columns.at(0)}}}), record, false);
}

void AddTableSync(Routes& routes, Backend& backend, const std::string& assetFolder) {
  const std::string configuration = assetFolder + "/" + Casual::DatabaseSettings::kSyncConfigFileLive;
  if (!Files::Exists(configuration)) return;
  const auto service = std::make_shared<TableSync>(backend, configuration);
  service->Seed(assetFolder + "/" + Casual::DatabaseSettings::kConnectionString);
  const std::string path = "/tidemark/TidemarkService.aspx";
  routes.Add("GET", path, [service](const Request& request) { return service->Pull(request); });
  routes.Add("POST", path, [service](const Request& request) { return service->Push(request); });
}

}  // namespace Corvana::Services
