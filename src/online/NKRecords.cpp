#include "online/NKRecords.h"

#include "engine/base/Errors.h"
#include "online/nakama/NakamaJson.h"

namespace Corvana::Casual {
using namespace Engine;

std::string NKLeaderboardRecord::HandleOf(std::string userName, std::string_view metaData) {
  try {
    const Data fields = Data::FromJson(metaData);
    const Data* name = fields.Find("displayName");
    return name && name->IsText() ? name->Text() : userName;
  } catch (const FormatError&) {
    return userName;
  }
}

std::string NKLeaderboardRecord::ToString() const {
  return "leaderboardId: " + leaderboardId + " ownerId: " + ownerId + " handle: " + handle +
         " rank: " + std::to_string(rank) + " score: " + std::to_string(score);
}

std::string StorageRecordToJson(const NKStorageRecord& record) {
  const auto orNull = [](const std::string& text) { return text.empty() ? Data() : Data(text); };
  return Data(Data::Members{{"CombinedKey", record.CombinedKey()},
                            {"Bucket", orNull(record.bucket)},
                            {"Collection", record.collection},
                            {"Record", record.record},
                            {"Version", orNull(record.version)},
                            {"RecordValue", orNull(record.recordValue)},
                            {"UserId", orNull(record.userId)},
                            {"UpdatedAt", NakamaJson::TimeText(record.updatedAt)}})
      .ToJson();
}

std::vector<NKStorageUpdate> StorageUpdatesFromJson(std::string_view json) {
  const Data list = Data::FromJson(json);
  std::vector<NKStorageUpdate> updates;
  for (const Data& entry : list.Items()) {
    updates.push_back({NakamaJson::Text(entry, "collection"), NakamaJson::Text(entry, "key"),
                       NakamaJson::Time(entry, "update_time")});
  }
  return updates;
}

}  // namespace Corvana::Casual
