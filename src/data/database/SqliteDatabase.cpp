#include "data/database/SqliteDatabase.h"

#include <algorithm>
#include <charconv>
#include <filesystem>

#include "engine/base/Dates.h"
#include "engine/base/Files.h"
#include "engine/base/Log.h"

namespace Corvana::Casual {
using namespace Engine;
namespace {

template <class Number>
Number Spelled(const std::string& text) {
  Number number{};
  const auto end = text.data() + text.size();
  const auto read = std::from_chars(text.data(), end, number);
  if (read.ec != std::errc() || read.ptr != end) throw FormatError("not a number: \"" + text + "\"");
  return number;
}

SqlValue ReadColumn(sqlite3_stmt* statement, int column) {
  const auto bytes = [&](const void* first) {
    return std::string_view(static_cast<const char*>(first),
                            static_cast<size_t>(sqlite3_column_bytes(statement, column)));
  };
  switch (sqlite3_column_type(statement, column)) {
    case SQLITE_INTEGER:
      return int64_t{sqlite3_column_int64(statement, column)};
    case SQLITE_FLOAT:
      return sqlite3_column_double(statement, column);
    case SQLITE_TEXT:
      return bytes(sqlite3_column_text(statement, column));
    case SQLITE_BLOB: {
      const std::string_view blob = bytes(sqlite3_column_blob(statement, column));
      return Blob(blob.begin(), blob.end());
    }
    default:
      return {};
  }
}

}  // namespace

int64_t SqlValue::Whole() const {
  if (const auto* whole = std::get_if<int64_t>(&value)) return *whole;
  if (const auto* text = std::get_if<std::string>(&value)) return Spelled<int64_t>(*text);
  if (IsNull()) return 0;
  const double number = Number();
  if (!(std::abs(number) < 9.2e18)) throw FormatError("not a whole number: " + Text());
  return static_cast<int64_t>(number);
}

int SqlValue::Int() const { return static_cast<int>(static_cast<uint32_t>(Whole())); }

double SqlValue::Number() const {
  if (const auto* number = std::get_if<double>(&value)) return *number;
  if (const auto* whole = std::get_if<int64_t>(&value)) return static_cast<double>(*whole);
  if (const auto* text = std::get_if<std::string>(&value)) return Spelled<double>(*text);
  if (IsNull()) return 0;
  throw FormatError("bytes are no number");
}

std::string SqlValue::Text() const {
  if (const auto* text = std::get_if<std::string>(&value)) return *text;
  if (const auto* whole = std::get_if<int64_t>(&value)) return std::to_string(*whole);
  if (const auto* number = std::get_if<double>(&value)) return std::to_string(*number);
  if (IsNull()) return {};
  throw FormatError("bytes are no text");
}

const Blob& SqlValue::Bytes() const {
  if (const auto* bytes = std::get_if<Blob>(&value)) return *bytes;
  throw FormatError("not bytes");
}

const SqlValue& DataRow::operator[](std::string_view column) const {
  static const SqlValue kNull;
  const auto found = values.find(column);
  return found == values.end() ? kNull : found->second;
}

void DataTable::AddRow(std::vector<SqlValue> values) {
  if (values.size() != columns.size()) {
    throw ArgumentError("The number of values in the row must match the number of column");
  }
  DataRow row;
  for (size_t i = 0; i < columns.size(); ++i) row.Set(columns[i], std::move(values[i]));
  rows.push_back(std::move(row));
}

SqliteDatabase::SqliteDatabase(const std::string& name, bool keepConnectionOpen)
    : keepConnectionOpen(keepConnectionOpen) {
  if (Files::Exists(name)) {
    pathDB = name;
  } else {
    StagioInit(name);
  }
}

void SqliteDatabase::StagioInit(const std::string& name) {
  pathDB = Files::PlayerPath(name);
  if (Files::Exists(pathDB)) return;
  Log::Info("Database file does not exists. Copy from streaming assets folder to final destination path.");
  const auto shipped = Files::Read(Files::AssetPath(name));
  if (!shipped) {
    canExQuery = false;
    Log::Error("ERROR: the file DB named " + name +
               " doesn't exist in the StreamingAssets Folder, please copy it there.");
    return;
  }
  // What an earlier database of this name left unfinished would be played into the fresh one.
  for (const char* leftover : {"-journal", "-wal", "-shm"}) Files::Remove(pathDB + leftover);
  try {
    Files::Write(pathDB, *shipped);
  } catch (const GameError& error) {
    canExQuery = false;
    Log::Error(name + " can't be copied to the player's folder: " + error.what());
  }
}

std::shared_ptr<SqliteDatabase> SqliteDatabase::InMemory(const std::string& name) {
  const std::shared_ptr<SqliteDatabase> db(new SqliteDatabase);
  db->pathDB = ":memory:";
  db->Open();
  const std::string shipped = Files::Read(Files::AssetPath(name)).value_or("");
  const auto size = static_cast<sqlite3_int64>(shipped.size());
  auto* bytes = static_cast<unsigned char*>(sqlite3_malloc64(shipped.size()));  // none for an empty one
  if (bytes) std::copy(shipped.begin(), shipped.end(), bytes);
  constexpr unsigned kFlags = SQLITE_DESERIALIZE_FREEONCLOSE | SQLITE_DESERIALIZE_RESIZEABLE;
  db->canExQuery = bytes && sqlite3_deserialize(db->connection.get(), "main", bytes, size, size, kFlags) == SQLITE_OK;
  return db;
}

bool SqliteDatabase::IsIntact() {
  try {
    const DataTable verdict = ExecuteQuery("PRAGMA integrity_check(1)");
    return !verdict.rows.empty() && verdict.rows[0]["integrity_check"] == SqlValue("ok");
  } catch (const SqliteException&) {
    return false;
  }
}

bool SqliteDatabase::IsDamaged() {
  Open();
  try {
    if (ExecuteQuery("PRAGMA integrity_check(1)").rows.at(0)["integrity_check"] != SqlValue("ok")) return true;
    // Where the file ends within a page, SQLite reads on in zeros.
    const int64_t pageBytes = ExecuteQuery("PRAGMA page_size").rows.at(0)["page_size"].Whole();
    std::error_code isNoFile;
    const auto bytes = std::filesystem::file_size(pathDB, isNoFile);
    return !isNoFile && static_cast<int64_t>(bytes) % pageBytes != 0;
  } catch (const SqliteException&) {
    const int cause = sqlite3_errcode(connection.get());
    if (cause == SQLITE_CORRUPT || cause == SQLITE_NOTADB || cause == SQLITE_ERROR) return true;
    throw;
  }
}

void SqliteDatabase::Close() {
  prepared.clear();
  connection.reset();
}

void SqliteDatabase::Open() {
  if (connection) return;
  sqlite3* opened = nullptr;
  // Without the flag to create: an empty file in place of a missing one would be taken for the player's for ever.
  const int result = sqlite3_open_v2(pathDB.c_str(), &opened, SQLITE_OPEN_READWRITE, nullptr);
  connection.reset(opened);
  if (result != SQLITE_OK) {
    connection.reset();
    throw SqliteException("Could not open database file: " + pathDB);
  }
  // Triggers date changes by the same clock as the rest of the game.
  const auto now = [](sqlite3_context* call, int, sqlite3_value**) {
    sqlite3_result_int64(call, DeviceClock::UtcNow().Unix());
  };
  sqlite3_create_function(opened, "unixepoch", 0, SQLITE_UTF8 | SQLITE_INNOCUOUS, nullptr, now, nullptr, nullptr);
}

SqliteDatabase::Statement SqliteDatabase::Prepare(std::string_view statement, const std::vector<SqlValue>& values) {
  Open();
  if (statement.find('\0') != statement.npos) throw SqliteException("A statement holds a NUL character.");
  Statement found{nullptr, sqlite3_finalize};
  if (const auto known = prepared.find(statement); known != prepared.end()) {
    found = std::move(prepared.extract(known).mapped());  // one in use is nobody else's
  } else {
    sqlite3_stmt* made = nullptr;
    const int result =
        sqlite3_prepare_v2(connection.get(), statement.data(), static_cast<int>(statement.size()), &made, nullptr);
    found.reset(made);
    if (result != SQLITE_OK) throw SqliteException(sqlite3_errmsg(connection.get()));
  }
  sqlite3_stmt* raw = found.get();
  if (sqlite3_bind_parameter_count(raw) != static_cast<int>(values.size())) {
    throw SqliteException("A statement has other parameters than values: " + std::string(statement));
  }
  for (int i = 0; const SqlValue& each : values) {
    ++i;
    if (const auto* whole = std::get_if<int64_t>(&each.value)) {
      sqlite3_bind_int64(raw, i, *whole);
    } else if (const auto* number = std::get_if<double>(&each.value)) {
      sqlite3_bind_double(raw, i, *number);
    } else if (const auto* text = std::get_if<std::string>(&each.value)) {
      sqlite3_bind_text64(raw, i, text->data(), text->size(), SQLITE_TRANSIENT, SQLITE_UTF8);
    } else if (const auto* bytes = std::get_if<Blob>(&each.value)) {
      sqlite3_bind_blob64(raw, i, bytes->empty() ? "" : static_cast<const void*>(bytes->data()), bytes->size(),
                          SQLITE_TRANSIENT);
    }
  }
  return found;
}

void SqliteDatabase::Finish(std::string_view statement, Statement done) {
  constexpr size_t kMostPrepared = 32;
  const int result = sqlite3_reset(done.get());
  sqlite3_clear_bindings(done.get());
  if (prepared.size() == kMostPrepared) prepared.clear();
  prepared.try_emplace(std::string(statement), std::move(done));
  if (!keepConnectionOpen && sqlite3_get_autocommit(connection.get())) Close();
  if (result != SQLITE_OK) {
    throw SqliteException("Could not finalize SQL statement. ErrorCode: " + std::to_string(result));
  }
}

void SqliteDatabase::ExecuteNonQuery(std::string_view statement, const std::vector<SqlValue>& values) {
  if (!canExQuery) throw SqliteException("ERROR: Can't execute the query, verify DB origin file.");
  Statement running = Prepare(statement, values);
  if (sqlite3_step(running.get()) != SQLITE_DONE) throw SqliteException("Could not execute SQL statement.");
  Finish(statement, std::move(running));
}

DataTable SqliteDatabase::ExecuteQuery(std::string_view statement, const std::vector<SqlValue>& values) {
  if (!canExQuery) throw SqliteException("ERROR: Can't execute the query, verify DB origin file");
  Statement running = Prepare(statement, values);
  DataTable table;
  int step = sqlite3_step(running.get());  // first: a table may have got other columns since the statement was prepared
  const int columns = sqlite3_column_count(running.get());
  for (int i = 0; i < columns; ++i) table.columns.emplace_back(sqlite3_column_name(running.get(), i));
  for (; step == SQLITE_ROW; step = sqlite3_step(running.get())) {
    std::vector<SqlValue> row;
    for (int i = 0; i < columns; ++i) row.push_back(ReadColumn(running.get(), i));
    table.AddRow(std::move(row));
  }
  Finish(statement, std::move(running));
  return table;
}

Transaction::Transaction(SqliteDatabase& db) : db(db), done(db.IsInTransaction()) {
  if (!done) db.ExecuteNonQuery("BEGIN IMMEDIATE");
}

Transaction::~Transaction() {
  if (done) return;
  try {
    db.ExecuteNonQuery("ROLLBACK");
  } catch (const GameError& error) {  // the database has rolled back by itself, or does so at the next start
    Log::Warning(std::string("A transaction could not be rolled back: ") + error.what());
  }
}

void Transaction::Commit() {
  if (!done) db.ExecuteNonQuery("COMMIT");
  done = true;
}

std::string SqlLiteral(std::string_view text) {
  std::string literal = "'";
  for (const char c : text) {
    if (c == '\0') throw ArgumentError("a text with a NUL can't stand in a statement");
    if (c == '\'') literal += c;
    literal += c;
  }
  return literal + "'";
}

std::string SqlName(std::string_view name) {
  const bool plain = std::all_of(name.begin(), name.end(), [](char c) {
    return (c >= 'a' && c <= 'z') || (c >= 'A' && c <= 'Z') || (c >= '0' && c <= '9') || c == '_';
  });
  if (name.empty() || !plain) throw ArgumentError("not the name of a table or column: " + std::string(name));
  return std::string(name);
}

}  // namespace Corvana::Casual
