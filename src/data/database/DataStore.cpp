#include "data/database/DataStore.h"

#include "data/database/DatabaseSettings.h"
#include "engine/base/Files.h"

namespace Corvana::Casual {
using namespace Engine;

void DataStore::RemoveSyncConfigurationFile() {
  Files::Remove(Files::PlayerPath(DatabaseSettings::kSyncConfigFileLive));
  Files::Remove(Files::PlayerPath("DBSyncConfigurationDebug2.xml"));
}

void DataStore::RemoveExistingData() {
  const std::string database = Files::PlayerPath(DatabaseSettings::kConnectionString);
  if (!Files::Exists(database)) return;
  RemoveSyncConfigurationFile();  // first: fresh levels beside an old sync state would never catch up
  Files::Remove(database);
}

}  // namespace Corvana::Casual
