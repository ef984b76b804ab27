// What was saved since the storage cache's second copy was written. Each changed row lies in "nkcache.db.latest", too,
// from the same transaction on, so that this file and the second copy hold everything between them, whatever else is
// damaged. It is read only when the cache lacks something: it may be what is damaged itself.
#pragma once

#include "data/database/SqliteDatabase.h"

namespace Corvana::Casual::LatestChanges {

void Follow(SqliteDatabase& cache, const std::string& path);  // from here on
bool BringBack(SqliteDatabase& cache);  // into a cache that may lack some; answers whether there were any
void Forget(SqliteDatabase& cache);     // once the second copy has them
void ReachDisk(SqliteDatabase& cache);  // both files, or it throws

}  // namespace Corvana::Casual::LatestChanges
