/*
 * Reads members of the game server's records, giving a default for one that was left out. The
 * readers get at them through Member; TimeText writes a time back.
 */
#include "online/nakama/NakamaJson.h"

#include "engine/base/DateTime.h"
#include "engine/base/Errors.h"

namespace Corvana::Casual::NakamaJson {
using namespace Engine;

const Data& Member(const Data& record, std::string_view name) {
  // Static, because a reference to it is returned; a local would be gone by then.
  static const Data kNothing;
  const Data* member = record.Find(name);
  return member ? *member : kNothing;
}

std::string Text(const Data& record, std::string_view name) { return Member(record, name).Text(); }

int64_t Whole(const Data& record, std::string_view name) {
  const Data& member = Member(record, name);
  return member.IsNothing() ? 0 : member.Whole();
}

const Data::List& List(const Data& record, std::string_view name) {
  static const Data::List kEmpty;
  const Data& member = Member(record, name);
  return member.IsNothing() ? kEmpty : member.Items();
}

UtcTime Time(const Data& record, std::string_view name) {
  const std::string text = Text(record, name);
  if (text.empty()) return {};
  const DateTime time = DateTime::Parse(text);
  const bool hasNoZone = time.GetKind() == DateTime::Kind::Unspecified;  // a profile's times are written so
  // A time without a zone is marked as UTC before it is converted, so 10:20:30 stays 10:20:30 in
  // whatever zone the device is.
  return UtcTime::FromUnix((hasNoZone ? time.WithKind(DateTime::Kind::Utc) : time).ToUtc().Unix());
}

std::string TimeText(UtcTime time) { return time.ToText() + "Z"; }

}  // namespace Corvana::Casual::NakamaJson
