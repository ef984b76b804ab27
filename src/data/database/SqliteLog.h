// A database that a killed process leaves behind has its latest changes in a log, "NAME-wal". SQLite ends it at the
// first bad checksum, and forgets all that was saved after it without a word.
#pragma once

#include <string>

namespace Corvana::Casual {

// Before the database is opened: makes such a log readable to its end. What is damaged itself then shows like damage to
// any other page. Answers whether the log was damaged, and the latest changes may be missing.
bool MendSqliteLog(const std::string& databasePath);

}  // namespace Corvana::Casual
