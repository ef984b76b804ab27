#include "data/tidemark/SyncRecord.h"

#include <cmath>
#include <cstdio>

#include "engine/base/Base64.h"
#include "engine/base/Data.h"
#include "engine/base/Errors.h"

namespace Corvana::Casual::SyncRecordCollection {
using namespace Engine;
namespace {

std::string WriteNumber(int64_t number, Numbers numbers) {
  if (numbers == Numbers::Exact) return std::to_string(number);
  char text[32];
  std::snprintf(text, sizeof text, "%.7G", static_cast<double>(static_cast<float>(number)));
  return text;
}

int64_t ReadNumber(const Data& number) {
  if (number.IsWhole()) return number.Whole();
  if (!(std::abs(number.Number()) < 9e18)) throw FormatError("A number of a sync record is out of range.");
  return std::llround(static_cast<float>(number.Number()));
}

const Data& MemberAt(const Data& record, size_t position) {
  if (position >= record.Fields().size()) throw FormatError("A sync record lacks a member.");
  return record.Fields()[position].second;
}

}  // namespace

// Nothing needs escaping: names are plain identifiers, and values Base64.
std::string ToJSON(const SyncRecords& records, Numbers numbers) {
  std::string json = "[";
  for (const SyncRecord& record : records) {
    if (&record != &records.front()) json += ',';
    json += R"({"t":")" + record.tableName + R"(","s":)" + WriteNumber(record.syncID, numbers) + R"(,"c":)" +
            WriteNumber(record.changedAt, numbers) + R"(,"f":[)";
    for (const SyncRecordColumn& field : record.columns) {
      if (&field != &record.columns.front()) json += ',';
      json += R"({"n":")" + field.name + R"(","v":")" + Base64::Encode(field.columnValue) + R"("})";
    }
    json += "]}";
  }
  return json + "]";
}

SyncRecords FromJSON(std::string_view text) {
  SyncRecords records;
  for (const Data list = Data::FromJson(text); const Data& item : list.Items()) {
    SyncRecord record{MemberAt(item, 0).Text(), ReadNumber(MemberAt(item, 1)), ReadNumber(MemberAt(item, 2)), {}};
    for (const Data& field : MemberAt(item, 3).Items()) {
      record.columns.push_back({MemberAt(field, 0).Text(), Base64::Decode(MemberAt(field, 1).Text())});
    }
    records.push_back(std::move(record));
  }
  return records;
}

}  // namespace Corvana::Casual::SyncRecordCollection
