// One local database file. The game ships each database ready made; the first handle on it copies it to the player's
// folder, and from then on that copy is the one in use.
//
// Statements carry their values as parameters:
//   db.ExecuteNonQuery("UPDATE tblLevel SET name = ? WHERE levelGUID = ?", {name, guid.ToText()});
#pragma once

#include <sqlite3.h>

#include <cstdint>
#include <map>
#include <memory>
#include <string>
#include <string_view>
#include <variant>
#include <vector>

#include "engine/base/Errors.h"

namespace Corvana::Casual {

struct SqliteException : Engine::GameError {
  using GameError::GameError;
};

using Blob = std::vector<uint8_t>;

class SqlValue {
 public:
  SqlValue() = default;  // NULL
  SqlValue(bool truth) : value(int64_t{truth}) {}
  SqlValue(int whole) : value(int64_t{whole}) {}
  SqlValue(int64_t whole) : value(whole) {}
  SqlValue(double number) : value(number) {}
  SqlValue(std::string text) : value(std::move(text)) {}
  SqlValue(std::string_view text) : value(std::string(text)) {}
  SqlValue(const char* text) : value(std::string(text)) {}
  SqlValue(Blob bytes) : value(std::move(bytes)) {}

  bool IsNull() const { return std::holds_alternative<std::monostate>(value); }

  // NULL reads as 0, false or an empty text. Throws FormatError when the value spells no number.
  int64_t Whole() const;
  int Int() const;  // the low 32 bits
  double Number() const;
  bool GetBool() const { return Whole() != 0; }
  std::string Text() const;
  const Blob& Bytes() const;
  bool operator==(const SqlValue&) const = default;

 private:
  friend class SqliteDatabase;
  std::variant<std::monostate, int64_t, double, std::string, Blob> value;
};

// The values of a row by the names of their columns, in exact case. A column that the row doesn't have reads as NULL;
// of two columns with one name the later one counts.
class DataRow {
 public:
  const SqlValue& operator[](std::string_view column) const;
  void Set(std::string column, SqlValue value) { values.insert_or_assign(std::move(column), std::move(value)); }

 private:
  std::map<std::string, SqlValue, std::less<>> values;
};

struct DataTable {
  std::vector<std::string> columns;
  std::vector<DataRow> rows;

  void AddRow(std::vector<SqlValue> values);  // one for each column, else it throws
};

class SqliteDatabase {
 public:
  // A full path, or the name of a shipped database. Unless it is kept open, the connection closes after each statement
  // or transaction.
  explicit SqliteDatabase(const std::string& name, bool keepConnectionOpen = true);
  // A shipped database in memory alone, for a disk that has no room for the copy. What is written to it is not kept.
  static std::shared_ptr<SqliteDatabase> InMemory(const std::string& name);
  SqliteDatabase(const SqliteDatabase&) = delete;
  SqliteDatabase& operator=(const SqliteDatabase&) = delete;

  void ExecuteNonQuery(std::string_view statement, const std::vector<SqlValue>& values = {});
  DataTable ExecuteQuery(std::string_view statement, const std::vector<SqlValue>& values = {});

  void Open();  // every statement does it when needed, and the connection then stays open
  void Close();
  bool IsConnectionOpen() const { return connection != nullptr; }
  bool IsInTransaction() const { return connection && !sqlite3_get_autocommit(connection.get()); }
  bool CanExQuery() const { return canExQuery; }  // false when there is no file to open
  bool IsIntact();                                // reads every page; false also when it can't be opened
  bool IsDamaged();                               // its content is; a disk that refuses is no damage, and throws

 private:
  using Statement = std::unique_ptr<sqlite3_stmt, decltype(&sqlite3_finalize)>;
  SqliteDatabase() = default;
  void StagioInit(const std::string& name);
  Statement Prepare(std::string_view statement, const std::vector<SqlValue>& values);
  void Finish(std::string_view statement, Statement prepared);  // throws when a step failed

  bool canExQuery = true;
  bool keepConnectionOpen = true;
  std::string pathDB;
  std::unique_ptr<sqlite3, decltype(&sqlite3_close_v2)> connection{nullptr, sqlite3_close_v2};
  // Most statements come again with other values, and SQLite takes longer to prepare one than to carry it out.
  std::map<std::string, Statement, std::less<>> prepared;
};

// Statements that count together or not at all: what was not committed when it goes out of scope never happened. One
// within another is a part of that.
class Transaction {
 public:
  explicit Transaction(SqliteDatabase& db);
  Transaction(const Transaction&) = delete;
  Transaction& operator=(const Transaction&) = delete;
  ~Transaction();
  void Commit();

 private:
  SqliteDatabase& db;
  bool done;
};

// For the few statements that can't carry parameters: a text as a literal, and the name of a table or column. Nothing
// else that comes from outside may become part of a statement's text.
std::string SqlLiteral(std::string_view text);  // throws ArgumentError for a text with a NUL
std::string SqlName(std::string_view name);     // throws ArgumentError unless it is letters, digits and "_"

}  // namespace Corvana::Casual
