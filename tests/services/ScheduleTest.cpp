#include <gtest/gtest.h>

#include "engine/base/DateTime.h"
#include "engine/base/Errors.h"
#include "services/web/Schedule.h"

namespace Corvana::Services {
namespace {

using namespace Engine;

std::map<std::string, std::string> KeysOn(const char* date, const std::string& length) {
  const Data schedule = Data::FromJson(R"({"anchor": "2024-01-01", "length": ")" + length + R"(",
    "templates": [{"id": "a{number}", "n": "{number}", "from": "{start}", "to": "{end}"}, {"id": "b{number}"}],
    "keys": {"list": ["event{number0}", "event{number1}", "event{number2}"], "event{number0}": "{window0}",
             "dates": "{start0} {end0}", "next": {"season": "{window1}"}}})");
  return KeysOfSchedule(schedule, DateTime::Parse(date).ToUtc());
}

TEST(ScheduleTest, TemplatesTakeTheWindowsInTurn) {
  auto keys = KeysOn("2024-01-16T12:00:00Z", "7 days");
  EXPECT_EQ(keys["list"], R"(["event2","event3","event4"])");
  EXPECT_EQ(keys["event2"], R"({"id":"a2","n":2,"from":"2024-01-15T00:00:00","to":"2024-01-22T00:00:00"})");
  EXPECT_EQ(keys["next"], R"({"season":{"id":"b3"}})");
  EXPECT_EQ(KeysOn("2024-01-15T00:00:00Z", "7 days"), keys) << "the same from its first second";
  EXPECT_EQ(KeysOn("2024-01-21T23:59:59Z", "7 days"), keys) << "to its last";
}

TEST(ScheduleTest, OtherValuesTakeTurnsOfTheirOwn) {
  const Data schedule =
      Data::FromJson(R"({"anchor": "2024-01-01", "length": "7 days", "inTurn": {"prize": [{"hc": 1}, 2, 3]},
    "templates": [{"id": "a{prize}", "prize": "{prize}"}, {"id": "b{prize}"}], "keys": {"now": "{window0}", "next": "{window1}"}})");
  auto keys = KeysOfSchedule(schedule, DateTime::Parse("2024-01-22T12:00:00Z").ToUtc());
  EXPECT_EQ(keys["now"], R"({"id":"b{\"hc\":1}"})");
  EXPECT_EQ(keys["next"], R"({"id":"a2","prize":2})");
}

TEST(ScheduleTest, WhatBelongsToASeasonFollowsTheYear) {
  const Data schedule = Data::FromJson(R"({"anchor": "2024-01-04", "length": "7 days",
    "ofYear": {"template": [1, 0, 1], "title": ["snow", "ice", "sun"]},
    "templates": ["a {title}", "b {title}"], "keys": {"now": "{window0}", "next": "{window1}"}})");
  const std::tuple<const char*, const char*, const char*> cases[] = {
      {"2026-01-01", "b snow", "a ice"},   // a Thursday
      {"2026-01-14", "a ice", "b sun"},    //
      {"2026-12-31", "a ice", "b snow"},   // in the year's 53rd week, which few have
      {"2028-12-31", "b snow", "b snow"},  // began in the 52nd
  };
  for (const auto& [date, now, next] : cases) {
    auto keys = KeysOfSchedule(schedule, DateTime::Parse(date).WithKind(DateTime::Kind::Utc).ToUtc());
    EXPECT_EQ(keys["now"] + keys["next"], Data(now).ToJson() + Data(next).ToJson()) << date;
  }
}

TEST(ScheduleTest, WindowsFollowTheCalendarInAnyYear) {
  const std::tuple<const char*, const char*, const char*> cases[] = {
      {"2032-02-29T10:00:00Z", "1 month", "2032-02-01T00:00:00 2032-03-01T00:00:00"},
      {"2032-02-29T10:00:00Z", "half month", "2032-02-16T00:00:00 2032-03-01T00:00:00"},
      {"2050-12-15T23:00:00Z", "half month", "2050-12-01T00:00:00 2050-12-16T00:00:00"},
      {"2020-01-01T00:00:00Z", "3 months", "2024-01-01T00:00:00 2024-04-01T00:00:00"}};
  for (const auto& [date, length, window] : cases) EXPECT_EQ(KeysOn(date, length)["dates"], Data(window).ToJson());
  EXPECT_THROW(KeysOn("2030-01-01T00:00:00Z", "0 days"), FormatError);
}

TEST(ScheduleTest, AWindowOfLocalDatesStaysUntilItIsOverInTheWest) {
  const Data schedule = Data::FromJson(R"({"anchor": "2024-01-01", "length": "1 month", "graceHours": 12,
    "templates": [{}], "keys": {"number": "{number0}"}})");
  EXPECT_EQ(KeysOfSchedule(schedule, DateTime::Parse("2024-02-01T11:59:59Z").ToUtc())["number"], "0");
  EXPECT_EQ(KeysOfSchedule(schedule, DateTime::Parse("2024-02-01T12:00:00Z").ToUtc())["number"], "1");
}

TEST(ScheduleTest, BetweenTwoWindowsTheNextOneIsKnown) {
  const Data schedule = Data::FromJson(R"({"anchor": "2024-01-20", "length": "1 month", "lasts": "7 days",
    "templates": [{}], "keys": {"number": "{number0}"}})");
  EXPECT_EQ(KeysOfSchedule(schedule, DateTime::Parse("2024-01-26T23:59:59Z").ToUtc())["number"], "0");
  EXPECT_EQ(KeysOfSchedule(schedule, DateTime::Parse("2024-01-27T00:00:00Z").ToUtc())["number"], "1");
}

}  // namespace
}  // namespace Corvana::Services
