/*
 * Serves the sync from SQLite with the help of tracking tables, which triggers fill with one row
 * for each key: the number and the time of its last change. Changed rows are found by joining a
 * table with its tracking table, deleted ones by tracking rows that have no partner left. Pulled
 * rows fire the same triggers and are redated afterwards, so that they don't count as local
 * changes. AddTracking must have run for a table, and SetConfiguration on the provider, before
 * batches are read or written. The log of completed runs supplies the time from which changes
 * count.
 */
#include "data/tidemark/SyncProviderSQLite.h"

#include <cmath>

#include "engine/base/Text.h"

namespace Corvana::Casual {
using namespace Engine;
namespace {

constexpr int kLogRecordLimit = 100;

// The columns by a pattern in which "#" stands for the name: List(keys, "# = ?", " AND ").
std::string ListColumns(const std::vector<SyncColumn>& columns, std::string_view pattern, std::string_view between) {
  // For the columns a and b, the example above gives "a = ? AND b = ?". A pattern without "#" is
  // simply repeated, which yields one "?" for each column.
  std::string list;
  for (const SyncColumn& column : columns) {
    if (!list.empty()) list += between;
    list += FillNamed(pattern, "#", SqlName(column.column));
  }
  return list;
}

std::string TrackingTableOf(std::string_view table) { return "sync" + SqlName(table); }
// The table needs at least one key column, or the condition is empty and the SQL invalid.
std::string WhereKey(const SyncTable& table) { return " WHERE " + ListColumns(table.KeyColumns(), "# = ?", " AND "); }
std::string SameKey(const SyncTable& table) { return ListColumns(table.KeyColumns(), "T.# = P.#", " AND "); }

// What stands before them, and then the values for WhereKey.
std::vector<SqlValue> WithKey(std::vector<SqlValue> before, const SyncTable& table, const std::vector<SqlValue>& row) {
  // Walks the columns in the order KeyColumns uses, so each value meets its "?". A row may be
  // shorter than the table, but must reach as far as its last key; that is why keys stand first.
  for (size_t i = 0; i < table.columns.size(); ++i) {
    if (!table.columns[i].id) continue;
    if (i >= row.size()) throw FormatError("A record of " + table.name + " lacks its key.");
    before.push_back(row[i]);
  }
  return before;
}

SqlValue TypedValue(const SyncColumn& column, const std::string& text) {
  // Text is returned before the test for emptiness, so an empty string stays an empty string,
  // while an empty number or bool becomes NULL.
  if (column.type == SyncFieldType::String || column.type == SyncFieldType::DateTime) return text;
  if (column.type == SyncFieldType::Blob) throw FormatError("The blob " + column.name + " can't be synchronised.");
  if (text.empty()) return {};  // as NULL travels
  if (column.type != SyncFieldType::Double) return SqlValue(text).Whole();
  const double number = SqlValue(text).Number();
  // Infinity and NaN are refused here, before they can reach the table.
  if (!std::isfinite(number)) throw FormatError("not a number: \"" + text + "\"");
  return number;
}

void InsertOrUpdateRow(SqliteDatabase& db, const SyncTable& table, const std::vector<SqlValue>& row) {
  const std::string name = SqlName(table.table);
  // A row may hold only the first columns, and ValuesOf has made sure that it isn't longer than
  // the table. The columns it lacks get their defaults on an insert and keep their values on an
  // update.
  const std::vector<SyncColumn> given(table.columns.begin(), table.columns.begin() + std::ssize(row));
  if (db.ExecuteQuery("SELECT 1 FROM " + name + WhereKey(table), WithKey({}, table, row)).rows.empty()) {
    return db.ExecuteNonQuery("INSERT INTO " + name + " (" + ListColumns(given, "#", ", ") + ") VALUES (" +
                                  ListColumns(given, "?", ", ") + ")",
                              row);
  }
  std::vector<SyncColumn> others;
  std::vector<SqlValue> values;
  for (size_t i = 0; i < given.size(); ++i) {
    if (given[i].id) continue;
    others.push_back(given[i]);
    values.push_back(row[i]);
  }
  // The values of SET come before those of the key, as their placeholders do. For the key
  // levelGUID and the row {g1, 20}, this is "SET moveLimit = ? WHERE levelGUID = ?" with {20, g1}.
  db.ExecuteNonQuery("UPDATE " + name + " SET " + ListColumns(others, "# = ?", ", ") + WhereKey(table),
                     WithKey(std::move(values), table, row));
}

// A key that isn't in the table deletes nothing and is no error, so a deletion can be pulled
// twice.
void DeleteRow(SqliteDatabase& db, const SyncTable& table, const std::vector<SqlValue>& row) {
  db.ExecuteNonQuery("DELETE FROM " + SqlName(table.table) + WhereKey(table), WithKey({}, table, row));
}

SyncRecords ToRecords(const SyncTable& table, const std::vector<SyncColumn>& columns, const DataTable& found) {
  SyncRecords records;
  for (const DataRow& row : found.rows) {
    SyncRecord record{table.name, row["trackedSyncID"].Whole(), row["trackedChangedAt"].Whole(), {}};
    // Looked up by the local column name but sent under the wire name. The queries therefore have
    // to alias their columns to the bare local names.
    for (const SyncColumn& column : columns) record.columns.push_back({column.name, row[column.column].Text()});
    records.push_back(std::move(record));
  }
  return records;
}

}  // namespace

// A change is dated after the last run even within that run's second, or with the clock set back: else it would never
// be pushed.
void SyncProviderSQLite::AddTracking(SqliteDatabase& db, std::string_view table, std::string_view keyColumn) {
  const std::string name = SqlName(table), tracking = TrackingTableOf(table), key = SqlName(keyColumn);
  db.ExecuteNonQuery(
      FormatIndexed("CREATE TABLE {0} ({1} TEXT PRIMARY KEY, SyncID INTEGER, ChangedAt INTEGER)", tracking, key));
  // Serves both the search for the highest SyncID in the triggers and the ordered reading of
  // batches.
  db.ExecuteNonQuery(FormatIndexed("CREATE INDEX {0}Order ON {0} (SyncID)", tracking));
  for (const std::string_view change : {"Insert", "Update", "Delete"}) {
    // Each change takes the next number and replaces the key's earlier entry: if 7 is the highest,
    // an updated row moves to 8. With the last run at 1000 and the clock at 900, the change is
    // dated 1001. A deletion has only the OLD row to take its key from, and its entry stays in the
    // tracking table, where GetDeletedRecords finds it.
    db.ExecuteNonQuery(
        FormatIndexed("CREATE TRIGGER {0}{3} AFTER {3} ON {2} BEGIN "
                      "INSERT INTO {0} VALUES ({4}.{1}, (SELECT IFNULL(MAX(SyncID), 0) + 1 FROM {0}), "
                      "MAX(unixepoch(), (SELECT IFNULL(MAX(CompletedAt), 0) + 1 FROM syncLog))) "
                      "ON CONFLICT ({1}) DO UPDATE SET SyncID = excluded.SyncID, ChangedAt = excluded.ChangedAt; END",
                      tracking, key, name, change, change == "Delete" ? "OLD" : "NEW"));
  }
}

int64_t SyncProviderSQLite::GetLastCompletedSyncTimeStamp(int64_t notAfter) {
  // An aggregate returns one row even from an empty log, so at(0) holds. The -1 then lies below
  // every date the triggers write, and all tracked changes count as new.
  return db->ExecuteQuery("SELECT IFNULL(MAX(CompletedAt), -1) AS last FROM syncLog WHERE CompletedAt <= ?", {notAfter})
      .rows.at(0)["last"]
      .Whole();
}

void SyncProviderSQLite::MarkLastCompletedSync(int64_t timeStamp) {
  Transaction transaction(*db);
  db->ExecuteNonQuery("INSERT INTO syncLog (CompletedAt) VALUES (?)", {timeStamp});
  // Keeps the latest entries up to this run and drops those dated after it. With 500 and 9000 in
  // the log, marking 1000 leaves 500 and 1000; had 9000 stayed, the triggers would go on dating
  // changes 9001. The insert and this cleanup share a transaction, so neither is kept alone.
  db->ExecuteNonQuery(
      "DELETE FROM syncLog WHERE rowid NOT IN "
      "(SELECT rowid FROM syncLog WHERE CompletedAt <= ? ORDER BY CompletedAt DESC LIMIT ?)",
      {timeStamp, kLogRecordLimit});
  transaction.Commit();
}

std::vector<SqlValue> SyncProviderSQLite::ValuesOf(const SyncTable& table, const SyncRecord& record) {
  // Comes first because the loop uses the number of values so far as the column index. Fields must
  // follow the order of the columns but may stop early, as in a deletion, which carries just the
  // key.
  if (record.columns.size() > table.columns.size()) throw FormatError("A record of " + table.name + " is too long.");
  std::vector<SqlValue> values;
  for (const SyncRecordColumn& field : record.columns) {
    const SyncColumn& column = table.columns[values.size()];
    if (field.name != column.name) {
      throw FormatError("SyncTable " + table.name + " field (" + column.name +
                        ") doesn't match with SyncRecordUpdate field (" + field.name + ").");
    }
    values.push_back(TypedValue(column, field.columnValue));
  }
  return values;
}

void SyncProviderSQLite::SaveChangedRecords(const SyncRecords& records, int64_t timeStamp) {
  WriteBatch(records, timeStamp, InsertOrUpdateRow);
}

void SyncProviderSQLite::RemoveDeletedRecords(const SyncRecords& records, int64_t timeStamp) {
  WriteBatch(records, timeStamp, DeleteRow);
}

void SyncProviderSQLite::WriteBatch(const SyncRecords& records, int64_t timeStamp, Write write) {
  Transaction transaction(*db);
  try {
    for (const SyncRecord& record : records) {
      const SyncTable* table = config->Item(record.tableName);
      if (!table) throw FormatError("No sync table is named " + record.tableName + ".");
      const std::vector<SqlValue> row = ValuesOf(*table, record);
      write(*db, *table, row);
      // Has to follow the write, whose trigger has just dated the row as a local change. Set back
      // to the time of the last completed run, say 1000, it fails the test ChangedAt > 1000 and
      // isn't pushed by the next run.
      db->ExecuteNonQuery("UPDATE " + TrackingTableOf(table->table) + " SET ChangedAt = ?" + WhereKey(*table),
                          WithKey({timeStamp}, *table, row));
    }
  } catch (const GameError&) {
    // The records before the bad one are kept, and the error still ends the run. Pulling them
    // again does no harm, as writing a row twice gives the same row.
    transaction.Commit();
    throw;
  }
  transaction.Commit();
}

SyncRecords SyncProviderSQLite::GetChangedRecords(int64_t fromTimeStamp, const SyncTable& table, int64_t fromSyncID) {
  // The join drops tracking entries whose row is gone, which leaves them to GetDeletedRecords. The
  // text must end inside a WHERE clause, because ReadBatch continues it with AND.
  const std::string selection = ListColumns(table.columns, "T.# AS #", ", ") + " FROM " + TrackingTableOf(table.table) +
                                " AS P, " + SqlName(table.table) + " AS T WHERE " + SameKey(table);
  return ReadBatch(table, table.columns, selection, fromTimeStamp, fromSyncID);
}

SyncRecords SyncProviderSQLite::GetDeletedRecords(int64_t fromTimeStamp, const SyncTable& table, int64_t fromSyncID) {
  // Only the tracking table still knows the key of a deleted row, so that is all the record holds.
  // A row that was deleted and then inserted again has a partner and counts as changed instead.
  const std::string selection = ListColumns(table.KeyColumns(), "P.# AS #", ", ") + " FROM " +
                                TrackingTableOf(table.table) + " AS P WHERE NOT EXISTS (SELECT 1 FROM " +
                                SqlName(table.table) + " AS T WHERE " + SameKey(table) + ")";
  return ReadBatch(table, table.KeyColumns(), selection, fromTimeStamp, fromSyncID);
}

SyncRecords SyncProviderSQLite::ReadBatch(const SyncTable& table, const std::vector<SyncColumn>& columns,
                                          const std::string& selection, int64_t fromTimeStamp, int64_t fromSyncID) {
  // The parameters follow the order of the placeholders. Ordering by SyncID is what lets the
  // client go on from the last id it read: with 40 as fromSyncID, the batch starts at the next
  // higher number that qualifies, and nothing between is lost to the limit.
  return ToRecords(table, columns,
                   db->ExecuteQuery("SELECT P.SyncID AS trackedSyncID, P.ChangedAt AS trackedChangedAt, " + selection +
                                        " AND P.ChangedAt > ? AND P.SyncID > ? ORDER BY P.SyncID LIMIT ?",
                                    {fromTimeStamp, fromSyncID, config->batchLimit}));
}

SyncRecords SyncProviderSQLite::GetAllRecords(const SyncTable& table) {
  const std::string columns = ListColumns(table.columns, "# AS #", ", ");
  return ToRecords(table, table.columns, db->ExecuteQuery("SELECT " + columns + " FROM " + SqlName(table.table)));
}

}  // namespace Corvana::Casual
