#include "services/web/Schedule.h"

#include <sstream>

#include "engine/base/DateTime.h"
#include "engine/base/Describe.h"

namespace Corvana::Services {

using namespace Engine;

namespace {

constexpr int kWindowsHandedOut = 3;

struct Schedule {
  DateTime anchor;
  std::string length, lasts;
  int graceHours = 0;
  std::vector<Data> templates;
  std::map<std::string, std::vector<Data>> inTurn, ofYear;
  Data keys;

  static void Describe(Binder& b) {
    FIELDS(Schedule, anchor, length, lasts, graceHours, templates, inTurn, ofYear, keys);
  }
};

DateTime After(const DateTime& start, const std::string& length, int times = 1) {
  int count = 0;
  std::string unit;
  std::istringstream(length) >> count >> unit;
  if (count > 0 && (unit == "day" || unit == "days")) return start.AddDays(times * count);
  if (count > 0 && (unit == "month" || unit == "months")) return start.AddMonths(times * count);
  throw FormatError("no length of a window: " + length);
}

DateTime StartOfWindow(const Schedule& schedule, int number) {
  if (schedule.length == "half month") return schedule.anchor.AddMonths(number / 2).AddDays(number % 2 * 15);
  return After(schedule.anchor, schedule.length, number);
}

DateTime EndOfWindow(const Schedule& schedule, int number) {
  return schedule.lasts.empty() ? StartOfWindow(schedule, number + 1)
                                : After(StartOfWindow(schedule, number), schedule.lasts);
}

int WindowAt(const Schedule& schedule, UtcTime now) {  // the first that isn't over
  int number = 0;
  while (EndOfWindow(schedule, number).Ticks() <= now.Ticks()) ++number;
  return number;
}

using Placeholders = std::map<std::string, Data>;

std::string FillText(std::string text, const Placeholders& placeholders) {
  for (const auto& [name, value] : placeholders) {
    for (size_t at = text.find(name); at != text.npos; at = text.find(name, at)) {
      const std::string filled = value.IsText() ? value.Text() : value.ToJson();
      text.replace(at, name.size(), filled);
      at += filled.size();
    }
  }
  return text;
}

Data Fill(const Data& data, const Placeholders& placeholders) {
  if (data.IsText()) {
    const auto whole = placeholders.find(data.Text());
    return whole != placeholders.end() ? whole->second : Data(FillText(data.Text(), placeholders));
  }
  if (data.IsList()) {
    Data::List items;
    for (const Data& item : data.Items()) items.push_back(Fill(item, placeholders));
    return items;
  }
  if (!data.IsRecord()) return data;
  Data::Members members;
  for (const auto& [name, member] : data.Fields())
    members.emplace_back(FillText(name, placeholders), Fill(member, placeholders));
  return members;
}

Placeholders DatesOfWindow(const Schedule& schedule, int number, const std::string& suffix) {
  return {{"{number" + suffix + "}", number},
          {"{start" + suffix + "}", StartOfWindow(schedule, number).ToText()},
          {"{end" + suffix + "}", EndOfWindow(schedule, number).ToText()}};
}

int WeekOfYear(const DateTime& date) {
  const DateTime newYear(date.Year(), 1, 1);
  return static_cast<int>((date.Ticks() - newYear.Ticks()) / UtcTime::Span(std::chrono::weeks(1)).count());
}

Data FillWindow(const Schedule& schedule, int number) {
  Placeholders placeholders = DatesOfWindow(schedule, number, "");
  const auto take = [&](const auto& lists, int place) {
    for (const auto& [name, values] : lists) {
      if (values.empty()) throw FormatError("nothing to take in turn for " + name);
      placeholders["{" + name + "}"] = values[static_cast<size_t>(place) % values.size()];
    }
  };
  take(schedule.inTurn, number);
  take(schedule.ofYear, WeekOfYear(StartOfWindow(schedule, number)));
  const auto chosen = placeholders.find("{template}");
  const auto place = static_cast<size_t>(chosen == placeholders.end() ? number : chosen->second.Number());
  return Fill(schedule.templates[place % schedule.templates.size()], placeholders);
}

}  // namespace

std::map<std::string, std::string> KeysOfSchedule(const Data& data, UtcTime now) {
  const auto schedule = FromData<Schedule>(data);
  if (!schedule.anchor.IsSet() || schedule.templates.empty())
    throw FormatError("a schedule needs an anchor and templates");
  const int current = WindowAt(schedule, now + -std::chrono::hours(schedule.graceHours));
  Placeholders placeholders;
  for (int ahead = 0; ahead < kWindowsHandedOut; ++ahead) {
    const int number = current + ahead;
    const std::string suffix = std::to_string(ahead);
    placeholders.merge(DatesOfWindow(schedule, number, suffix));
    placeholders["{window" + suffix + "}"] = FillWindow(schedule, number);
  }
  std::map<std::string, std::string> keys;
  const Data filled = Fill(schedule.keys, placeholders);
  for (const auto& [key, value] : filled.Fields()) keys[key] = value.ToJson();
  return keys;
}

}  // namespace Corvana::Services
