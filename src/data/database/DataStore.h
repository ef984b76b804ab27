// Throws the local level data away, so that the next start begins with the shipped ones. Release the database first.
#pragma once

namespace Corvana::Casual::DataStore {

void RemoveExistingData();  // the level database; with it, what the table sync knows of it
void RemoveSyncConfigurationFile();

}  // namespace Corvana::Casual::DataStore
