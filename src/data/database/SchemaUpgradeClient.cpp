#include "data/database/SchemaUpgradeClient.h"

#include <sstream>

#include "engine/base/Files.h"
#include "engine/base/Log.h"

namespace Corvana::Casual {
using namespace Engine;

SchemaUpgradeClient::SchemaUpgradeClient(SqliteDatabase& db, std::string_view assetFolder)
    : db(db), folder(Files::AssetPath(assetFolder)) {
  Log::Info("FolderSchemaPath: " + folder);
}

std::string SchemaUpgradeClient::GetFilePath(int version) const {
  return folder + "/SchemaUpgrade" + std::to_string(version) + ".sql";
}

int SchemaUpgradeClient::GetSchemaVersion() {
  const DataTable answer = db.ExecuteQuery("PRAGMA user_version");
  return answer.rows.empty() ? 0 : answer.rows[0]["user_version"].Int();
}

bool SchemaUpgradeClient::UpgradeIsRequired() { return Files::Exists(GetFilePath(GetSchemaVersion() + 1)); }

bool SchemaUpgradeClient::UpgradeSchema() {
  while (UpgradeIsRequired()) {
    const int version = GetSchemaVersion() + 1;
    const auto script = Files::Read(GetFilePath(version));
    if (!script || !Apply(version, *script)) return false;
  }
  return true;
}

bool SchemaUpgradeClient::Apply(int version, const std::string& script) {
  std::string doing = "upgrading schema";
  try {
    std::istringstream lines(script);
    for (std::string line; std::getline(lines >> std::ws, line);) {
      if (line.starts_with('#')) continue;
      Log::Info("Execute SQL statement: " + line);
      db.ExecuteNonQuery(line);
    }
    doing = "marking new schema version";
    db.ExecuteNonQuery("PRAGMA user_version = " + std::to_string(version));
    return true;
  } catch (const SqliteException& error) {
    Log::Error("Exception occured while " + doing + ": " + error.what());
    return false;
  }
}

}  // namespace Corvana::Casual
