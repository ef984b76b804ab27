#include "online/nakama/NakamaJson.h"

#include <cstdio>

#include "engine/base/Errors.h"

namespace Corvana::Casual::NakamaJson {
using namespace Engine;

const Data& Member(const Data& record, std::string_view name) {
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
  unsigned year = 0, month = 0, day = 0, hour = 0, minute = 0, second = 0;
  const int found = std::sscanf(text.c_str(), "%4u-%2u-%2uT%2u:%2u:%2u", &year, &month, &day, &hour, &minute, &second);
  const auto date = std::chrono::year(static_cast<int>(year)) / std::chrono::month(month) / std::chrono::day(day);
  if (found != 6 || !date.ok() || hour > 23 || minute > 59 || second > 59) throw FormatError("not a time: " + text);
  const int64_t days = std::chrono::sys_days(date).time_since_epoch().count();
  return UtcTime::FromUnix(((days * 24 + hour) * 60 + minute) * 60 + second);
}

std::string TimeText(UtcTime time) { return time.ToText() + "Z"; }

}  // namespace Corvana::Casual::NakamaJson
