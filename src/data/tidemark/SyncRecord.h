// A row on its way to or from the table-sync service, and the JSON in which it travels:
//
//   [{"t":"level","s":12,"c":1.772626E+09,"f":[{"n":"name","v":"BASE64"}]}]
#pragma once

#include <cstdint>
#include <string>
#include <string_view>
#include <vector>

namespace Corvana::Casual {

struct SyncRecordColumn {
  std::string name;
  std::string columnValue;  // text, whatever the column's type
  bool operator==(const SyncRecordColumn&) const = default;
};

struct SyncRecord {
  std::string tableName;
  int64_t syncID = 0;                     // the number of its last change, at the side that sends it
  int64_t changedAt = 0;                  // in seconds since 1970
  std::vector<SyncRecordColumn> columns;  // of a deleted row only the key
  bool operator==(const SyncRecord&) const = default;
};
using SyncRecords = std::vector<SyncRecord>;

namespace SyncRecordCollection {

// The game sends seven digits of each number. The service sends all, since its numbers are the cursor of a pull.
enum class Numbers { Rounded, Exact };

std::string ToJSON(const SyncRecords& records, Numbers numbers = Numbers::Rounded);
SyncRecords FromJSON(std::string_view text);  // by the members' positions, not their names; throws FormatError

}  // namespace SyncRecordCollection
}  // namespace Corvana::Casual
