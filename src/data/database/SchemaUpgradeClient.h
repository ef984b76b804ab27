// Brings a database's schema up to date. Its version is SQLite's user_version; "SchemaUpgrade3.sql" in a folder of the
// game's files leads from 2 to 3. A script has one statement a line, and "#" begins a comment. What it did before a
// line failed stays done and is run again the next time, so every line must bear that: IF NOT EXISTS.
#pragma once

#include <string>

#include "data/database/SqliteDatabase.h"

namespace Corvana::Casual {

class SchemaUpgradeClient {
 public:
  SchemaUpgradeClient(SqliteDatabase& db, std::string_view assetFolder);

  int GetSchemaVersion();
  bool UpgradeIsRequired();
  bool UpgradeSchema();  // up to the first missing script; false when one failed

 private:
  std::string GetFilePath(int version) const;
  bool Apply(int version, const std::string& script);

  SqliteDatabase& db;
  std::string folder;
};

}  // namespace Corvana::Casual
