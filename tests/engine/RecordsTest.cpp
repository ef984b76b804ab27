/*
 * Checks records read from JSON and written back, exact decimals, and dates with their zones.
 * Ledger and Receipt list their fields in Describe, and FromJson and ToJson work from that list in
 * its order. Some fields begin with a value that empty input would not give, so a field that was
 * skipped can be told from one that was emptied. The fixture sets one time zone before each test
 * and goes back to UTC after it.
 */
#include <gtest/gtest.h>

#include <cstdlib>
#include <ctime>

#include "engine/base/DateTime.h"
#include "engine/base/Describe.h"
#include "engine/base/Guid.h"

namespace Corvana::Engine {
namespace {

enum class Medal { None, Silver, Gold };
// None is left out and so has no name: as a key it is written as its number, "0", while Gold is
// written by name.
ENUM_NAMES(Medal, Silver, Gold)

struct Receipt {
  Decimal price = 10;
  UtcTime time;
  static void Describe(Binder& b) {
    // A null then leaves the field as it was, so {"price":null} gives a price of 10. Ledger does
    // not set this, and there a null empties best and claimed.
    b.ignoresNull = true;
    FIELDS(Receipt, price, time);
  }
};

struct Ledger {
  int visits = 7;
  std::optional<int> best = 3;
  std::map<std::string, std::vector<Receipt>> byShop;
  std::map<int, bool> claimed;
  std::map<Medal, int> medals;
  std::set<int> seen;
  std::shared_ptr<Receipt> last;
  DateTime start;
  std::vector<Receipt> old;

  int Shops() const { return static_cast<int>(byShop.size()); }
  std::string OldText() const { return ToJson(old); }
  void SetOldText(const std::string& json) { old = FromJson<std::vector<Receipt>>(json); }
  static void Describe(Binder& b) {
    FIELDS(Ledger, visits, best, byShop, claimed, medals, seen, last, start);
    // There is no setter, so the number is written, but reading it back changes nothing.
    b.Property("shops", &Ledger::Shops);
    b.Property("old", &Ledger::OldText, &Ledger::SetOldText);
  }
};

// In Madrid, where clocks went forward on 29 March 2026 and back on 25 October.
class RecordsTest : public testing::Test {
 protected:
  // The rule means one hour ahead of UTC, and two from the last Sunday of March at 2:00 until the
  // last Sunday of October at 3:00.
  RecordsTest() { SetZone("CET-1CEST,M3.5.0,M10.5.0/3"); }
  ~RecordsTest() override { SetZone("UTC0"); }
  static void SetZone(const char* zone) {
    setenv("TZ", zone, 1);
    tzset();
  }
};

TEST_F(RecordsTest, ARecordComesBackAsItWasWritten) {
  const std::string json =
      R"({"visits":1,"best":null,"byShop":{"a":[{"price":4.99,"time":"2026-03-01T10:20:30Z"}],"b":[]},)"
      R"("claimed":{"-2":true,"10":false},"medals":{"0":1,"Gold":2},"seen":[1,5],)"
      R"("last":{"price":4.5363883847549909255898366606,"time":"0001-01-01T00:00:00"},)"
      R"("start":"2026-07-01T09:00:00.25+02:00","shops":2,)"
      R"("old":"[{\"price\":1234567.125,\"time\":\"2020-01-01T00:00:00Z\"}]"})";
  EXPECT_EQ(ToJson(FromJson<Ledger>(json)), json);
}

TEST_F(RecordsTest, NullIsEmptyUnlessTheRecordIgnoresIt) {
  const auto ledger = FromJson<Ledger>(R"({"best":null,"claimed":null,"last":{"price":null}})");
  EXPECT_EQ(ledger.best, std::nullopt);
  EXPECT_TRUE(ledger.claimed.empty());
  EXPECT_EQ(ledger.last->price, 10);
}

TEST_F(RecordsTest, WhatCannotBeReadIsNamed) {
  // A message leads from the outer field through the map key to what failed. The place in a list
  // is not told: byShop goes from a straight to price.
  const std::pair<const char*, const char*> kCases[] = {
      {R"({"claimed":{"one":true}})", R"(claimed: one: not a whole number: "one")"},
      {R"({"medals":{"Tin":1}})", R"(medals: Tin: unknown name: "Tin")"},
      {R"({"byShop":{"a":[{"price":"cheap"}]}})", "byShop: a: price: not a decimal number: cheap"},
      {R"({"last":{"price":1e40}})", "last: price: not a decimal number: 1e+40"},
      {R"({"start":"2026-02-30"})", "start: not a date: 2026-02-30"},
      {R"({"visits":null})", "visits: not a whole number: null"},
      {R"({"old":"[1]"})", "old: not a record: 1"},
  };
  for (const auto& [json, message] : kCases) {
    try {
      FromJson<Ledger>(json);
      ADD_FAILURE() << json;
    } catch (const FormatError& error) {
      EXPECT_STREQ(error.what(), message);
    }
  }
}

TEST_F(RecordsTest, DecimalsAreExact) {
  const auto d = Decimal::Parse;
  const Decimal largest = d("79228162514264337593543950335");
  // Ties go to the even neighbour: largest - 0.5 would end in 334.5 and becomes 334, 2.345 becomes
  // 2.34, and -2.355 becomes -2.36. A zero loses its sign and its trailing digits.
  const std::pair<Decimal, const char*> kCases[] = {
      {d("0.1") + d("0.2"), "0.3"},
      {d("0.25") - 1, "-0.75"},
      {d("-1.5") + d("2.25"), "0.75"},
      {d("4.990") - d("4.99"), "0"},
      {d("-4.99") * 3, "-14.97"},
      {d("1e-3") * d("2.5E2"), "0.25"},
      {Decimal(2) / 3, "0.6666666666666666666666666667"},
      {Decimal(100) / 3, "33.333333333333333333333333333"},
      {Decimal(1) / d("0.008"), "125"},
      {d("5.49") * (d("49.99") / d("54.99")), "4.9908183306055646481178396071"},
      {largest - d("0.5"), "79228162514264337593543950334"},
      {d("2.345").Round(2), "2.34"},
      {d("-2.355").Round(2), "-2.36"},
      {d("0.004").Round(1), "0"},
  };
  for (const auto& [value, text] : kCases) EXPECT_EQ(value.ToText(), text);
  EXPECT_LT(d("-1.5"), d("-1.25"));
  EXPECT_LT(d("0.0000000000000000000000000001"), largest);
  EXPECT_THROW(largest + 1, ArgumentError);
  EXPECT_THROW(largest / 0, ArgumentError);
  for (const char* text : {"", "-", ".", "1,5", "1.2.3", "1e", "1e999", " 1"})
    EXPECT_FALSE(Decimal::TryParse(text)) << text;
}

TEST_F(RecordsTest, DatesKeepTheirKind) {
  // Z stays UTC, a text without an offset stays without one, and other offsets become local time:
  // 20:00 at -05:30 is 01:30 UTC on the next day, so 02:30 here in winter. Digits after the
  // seventh are cut, not rounded.
  const std::pair<const char*, const char*> kCases[] = {
      {"2026-03-01T10:20:30Z", "2026-03-01T10:20:30Z"},
      {"2026-03-01", "2026-03-01T00:00:00"},
      {"2026-03-01 10:20", "2026-03-01T10:20:00"},
      {"2026-03-01T10:20:30.123456789Z", "2026-03-01T10:20:30.1234567Z"},
      {"2026-03-01T20:00:00-05:30", "2026-03-02T02:30:00+01:00"},
      {"2026-03-29T01:00:00+00:00", "2026-03-29T03:00:00+02:00"},
      {"2026-10-25T02:30:00+02:00", "2026-10-25T02:30:00+02:00"},  // this hour comes twice
      {"2026-10-25T02:30:00+01:00", "2026-10-25T02:30:00+01:00"},
      {"9999-12-31T23:59:59.9999999", "9999-12-31T23:59:59.9999999"},
  };
  for (const auto& [read, written] : kCases) EXPECT_EQ(DateTime::Parse(read).ToText(), written);
  for (const char* text : {"", "2026-13-01", "2026-03-01T24:00", "2026-03-01T10", "2026-03-01T10:00Zx", "0000-01-01"}) {
    EXPECT_FALSE(DateTime::TryParse(text)) << text;
  }
}

TEST_F(RecordsTest, LocalAndUtcTimesAreComparedAsMoments) {
  const DateTime utc = DateTime::Parse("2026-07-01T23:00:00Z"), local = utc.ToLocal();
  EXPECT_EQ(local.Date().ToText(), "2026-07-02T00:00:00+02:00");
  EXPECT_TRUE(local == utc);
  // A time without a zone is compared by its clock face: 23:00 on 1 July comes before midnight of
  // the 2nd, while the same moment as 01:00 local time comes after it.
  EXPECT_TRUE(utc < DateTime(2026, 7, 2) && DateTime(2026, 7, 2) < local);
  // The clock still shows 12:00 although only 23 hours have passed, because the clocks go forward
  // in between.
  EXPECT_EQ(DateTime::Parse("2026-03-28T12:00:00+01:00").AddDays(1).ToText(), "2026-03-29T12:00:00+02:00");
  EXPECT_FALSE(DateTime().ToLocal().IsSet());
}

TEST_F(RecordsTest, AddingAMonthClamps) {
  EXPECT_EQ(DateTime::Parse("2026-01-31T08:00:00Z").AddMonths(1).ToText(), "2026-02-28T08:00:00Z");
  EXPECT_EQ(DateTime(2028, 3, 31).AddMonths(-1).ToText(), "2028-02-29T00:00:00");
  EXPECT_EQ(DateTime(2026, 11, 30).AddMonths(15).ToText(), "2028-02-29T00:00:00");
  EXPECT_EQ(DateTime::Max().AddMonths(1).Year(), 9999);
}

}  // namespace
}  // namespace Corvana::Engine
