// A date and a time of day as a calendar and a clock show them, and which clock that is: UTC, the device's local one,
// or none in particular (the dates of events). Records keep the kind:
//
//   2026-03-01T10:20:30Z        2026-03-01T11:20:30.25+01:00        2026-03-01T00:00:00
//
//   const DateTime today = DateTime(DeviceClock::UtcNow()).ToLocal().Date();
//   if (today >= season.start.AddMonths(1)) ...
//
// Arithmetic and comparison go by what the clock shows; only a local time and a UTC time are compared as moments. What
// never meets a calendar or a time zone is a UtcTime. A date that was never set is the first day of year 1, of no kind.
#pragma once

#include <chrono>
#include <compare>
#include <optional>
#include <string>
#include <string_view>

#include "engine/base/Dates.h"

namespace Corvana::Engine {

class DateTime {
 public:
  enum class Kind { Unspecified, Utc, Local };
  using Span = UtcTime::Span;

  DateTime() = default;  // not set
  DateTime(UtcTime time) : reading(time), kind(time == UtcTime() ? Kind::Unspecified : Kind::Utc) {}
  DateTime(int year, int month, int day, Kind kind = Kind::Unspecified);  // at midnight; throws ArgumentError
  static DateTime Now();                                                  // local, by the device's clock
  static DateTime Max();                                                  // the end of year 9999

  // --- ISO 8601. The time, its seconds and their fraction may be left out. A text with an offset gives the same moment
  // in the device's time zone.
  static DateTime Parse(std::string_view text);  // throws FormatError
  static std::optional<DateTime> TryParse(std::string_view text);
  std::string ToText() const;  // a fraction of a second only where there is one

  bool IsSet() const { return reading.IsSet(); }
  Kind GetKind() const { return kind; }
  int64_t Ticks() const { return reading.Ticks(); }
  int Year() const;
  int Month() const;  // 1 to 12
  int Day() const;    // of the month
  std::chrono::weekday DayOfWeek() const;
  DateTime Date() const { return {reading.Date(), kind}; }  // its midnight
  Span TimeOfDay() const { return reading - reading.Date(); }

  // --- The same moment on the other clock. A time of no kind counts as one of the clock that it is converted from.
  DateTime ToLocal() const;
  UtcTime ToUtc() const;
  DateTime WithKind(Kind newKind) const { return {reading, newKind}; }  // the same numbers

  // --- Results keep the kind, and stay between year 1 and year 9999.
  DateTime operator+(Span span) const { return {reading + span, kind}; }
  DateTime operator-(Span span) const { return *this + -span; }
  DateTime AddDays(int days) const { return *this + std::chrono::days(days); }
  DateTime AddMonths(int months) const;  // 31 January and a month is the last of February
  friend Span operator-(const DateTime& a, const DateTime& b);
  friend bool operator==(const DateTime& a, const DateTime& b) { return a - b == Span::zero(); }
  friend std::weak_ordering operator<=>(const DateTime& a, const DateTime& b) { return a - b <=> Span::zero(); }

 private:
  std::chrono::minutes ZoneOffset() const;  // of the local clock when it shows this reading
  DateTime(UtcTime reading, Kind kind) : reading(reading), kind(kind) {}

  UtcTime reading;  // of its own clock, which need not be UTC
  Kind kind = Kind::Unspecified;
  bool isRepeatedHour = false;  // a local reading that comes twice when clocks go back, the second time
};

}  // namespace Corvana::Engine
