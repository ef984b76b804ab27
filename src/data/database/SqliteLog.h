// A database that a killed process leaves behind has its latest changes in a log, "NAME-wal". SQLite ends it at the
// first bad checksum, and forgets all that was saved after it without a word; or all of it, if it is missing.
#pragma once

#include <string>

namespace Corvana::Casual {

bool SqliteLogIsSound(const std::string& databasePath);  // before the database is opened

}  // namespace Corvana::Casual
