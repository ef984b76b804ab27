#include "engine/base/DateTime.h"

#include <algorithm>
#include <cstdio>
#include <cstdlib>
#include <ctime>
#include <limits>

#include "engine/base/Describe.h"
#include "engine/base/Errors.h"

namespace Corvana::Engine {
namespace {

namespace Chrono = std::chrono;

constexpr int kLastYear = 9999;
constexpr int kFractionDigits = 7;

Chrono::sys_days DayOf(UtcTime time) {
  return Chrono::floor<Chrono::days>(Chrono::sys_seconds(Chrono::seconds(time.Unix())));
}
Chrono::year_month_day CalendarDateOf(UtcTime time) { return DayOf(time); }

std::optional<UtcTime> Midnight(int year, int month, int day) {
  if (year < 1 || year > kLastYear || month < 1 || month > 12 || day < 1 || day > 31) return std::nullopt;
  const Chrono::year_month_day date = Chrono::year(year) / month / day;
  if (!date.ok()) return std::nullopt;
  return UtcTime::FromUnix(0) + Chrono::sys_days(date).time_since_epoch();
}

// How far the local clock is ahead of UTC at a moment. In whole minutes, since texts hold no more.
Chrono::minutes ZoneOffsetAt(UtcTime moment) {
  const std::time_t seconds = moment.Unix();
  std::tm local{};
  return Chrono::minutes(localtime_r(&seconds, &local) ? local.tm_gmtoff / 60 : 0);
}

class DateScanner {
 public:
  explicit DateScanner(std::string_view text) : rest(text) {}

  bool IsAtDigit() const { return !rest.empty() && rest[0] >= '0' && rest[0] <= '9'; }
  bool IsComplete() const { return isValid && rest.empty(); }
  bool Skip(char sign) {
    if (!rest.starts_with(sign)) return false;
    rest.remove_prefix(1);
    return true;
  }
  void Expect(char sign) { isValid = Skip(sign) && isValid; }
  int Number(int digits, int largest) {
    int number = 0;
    for (; digits > 0 && IsAtDigit(); --digits, rest.remove_prefix(1)) number = number * 10 + (rest[0] - '0');
    if (digits > 0 || number > largest) isValid = false;
    return number;
  }

  UtcTime::Span TimeOfDay() {
    UtcTime::Span time = Chrono::hours(Number(2, 23));
    Expect(':');
    time += Chrono::minutes(Number(2, 59));
    if (Skip(':')) time += Chrono::seconds(Number(2, 59));
    if (!Skip('.')) return time;
    UtcTime::Span unit = Chrono::seconds(1);
    do {
      unit /= 10;
      time += unit * Number(1, 9);
    } while (IsAtDigit());
    return time;
  }
  std::optional<Chrono::minutes> Offset() {
    const bool isBehind = Skip('-');
    if (!isBehind && !Skip('+')) return std::nullopt;
    Chrono::minutes offset = Chrono::hours(Number(2, 23));
    if (Skip(':') || IsAtDigit()) offset += Chrono::minutes(Number(2, 59));
    return isBehind ? -offset : offset;
  }

 private:
  std::string_view rest;
  bool isValid = true;
};

}  // namespace

DateTime::DateTime(int year, int month, int day, Kind kind) : kind(kind) {
  const auto midnight = Midnight(year, month, day);
  if (!midnight) {
    throw ArgumentError("no such date: " + std::to_string(year) + "-" + std::to_string(month) + "-" +
                        std::to_string(day));
  }
  reading = *midnight;
}

DateTime DateTime::Now() { return DateTime(DeviceClock::UtcNow()).ToLocal(); }
DateTime DateTime::Max() { return {UtcTime::FromTicks(std::numeric_limits<int64_t>::max()), Kind::Unspecified}; }

std::optional<DateTime> DateTime::TryParse(std::string_view text) {
  DateScanner scanner(text);
  const int year = scanner.Number(4, kLastYear);
  scanner.Expect('-');
  const int month = scanner.Number(2, 12);
  scanner.Expect('-');
  const auto midnight = Midnight(year, month, scanner.Number(2, 31));
  const Span time = scanner.Skip('T') || scanner.Skip(' ') ? scanner.TimeOfDay() : Span::zero();
  const bool isUtc = scanner.Skip('Z');
  const auto offset = isUtc ? std::nullopt : scanner.Offset();
  if (!midnight || !scanner.IsComplete()) return std::nullopt;
  const UtcTime reading = *midnight + time;
  if (offset) return DateTime(reading + -*offset, Kind::Utc).ToLocal();
  return DateTime(reading, isUtc ? Kind::Utc : Kind::Unspecified);
}

DateTime DateTime::Parse(std::string_view text) {
  if (const auto date = TryParse(text)) return *date;
  throw FormatError("not a date: " + std::string(text));
}

std::string DateTime::ToText() const {
  std::string text = reading.ToText();
  char part[32];
  if (const Span fraction = TimeOfDay() % Chrono::seconds(1); fraction != Span::zero()) {
    std::snprintf(part, sizeof part, ".%0*d", kFractionDigits, static_cast<int>(fraction.count()));
    text += part;
    text.erase(text.find_last_not_of('0') + 1);
  }
  if (kind == Kind::Unspecified) return text;
  if (kind == Kind::Utc) return text + 'Z';
  const int minutes = static_cast<int>(ZoneOffset().count());
  std::snprintf(part, sizeof part, "%c%02d:%02d", minutes < 0 ? '-' : '+', std::abs(minutes) / 60,
                std::abs(minutes) % 60);
  return text + part;
}

int DateTime::Year() const { return static_cast<int>(CalendarDateOf(reading).year()); }
int DateTime::Month() const { return static_cast<int>(static_cast<unsigned>(CalendarDateOf(reading).month())); }
int DateTime::Day() const { return static_cast<int>(static_cast<unsigned>(CalendarDateOf(reading).day())); }
std::chrono::weekday DateTime::DayOfWeek() const { return DayOf(reading); }

DateTime DateTime::ToLocal() const {
  if (kind == Kind::Local || !IsSet()) return *this;
  DateTime local(reading + ZoneOffsetAt(reading), Kind::Local);
  local.isRepeatedHour = local.ZoneOffset() != ZoneOffsetAt(reading);
  return local;
}

std::chrono::minutes DateTime::ZoneOffset() const {
  const Chrono::minutes before = ZoneOffsetAt(reading + Chrono::days(-1));
  const Chrono::minutes after = ZoneOffsetAt(reading + Chrono::days(1));
  const auto fits = [&](Chrono::minutes offset) { return ZoneOffsetAt(reading + -offset) == offset; };
  return fits(after) && (isRepeatedHour || !fits(before)) ? after : before;
}

UtcTime DateTime::ToUtc() const {
  if (kind == Kind::Utc || !IsSet()) return reading;
  return reading + -ZoneOffset();
}

DateTime DateTime::AddMonths(int months) const {
  const int64_t index = std::clamp<int64_t>(Year() * int64_t{12} + Month() - 1 + months, 12, kLastYear * 12 + 11);
  const int year = static_cast<int>(index / 12), month = static_cast<int>(index % 12) + 1;
  const auto lastDay = static_cast<unsigned>((Chrono::year(year) / month / Chrono::last).day());
  return DateTime(year, month, std::min(Day(), static_cast<int>(lastDay)), kind) + TimeOfDay();
}

DateTime::Span operator-(const DateTime& a, const DateTime& b) {
  using enum DateTime::Kind;
  const bool areOnTwoClocks = a.kind != b.kind && a.kind != Unspecified && b.kind != Unspecified;
  return areOnTwoClocks ? a.ToUtc() - b.ToUtc() : a.reading - b.reading;
}

void ValueOf<DateTime>::Read(DateTime& value, const Data& data, const Names*) { value = DateTime::Parse(data.Text()); }
Data ValueOf<DateTime>::Write(const DateTime& value) { return value.ToText(); }

void ValueOf<UtcTime>::Read(UtcTime& value, const Data& data, const Names*) {
  const DateTime read = DateTime::Parse(data.Text());
  value = read.GetKind() == DateTime::Kind::Local ? read.ToUtc() : UtcTime::FromTicks(read.Ticks());
}
Data ValueOf<UtcTime>::Write(const UtcTime& value) { return DateTime(value).ToText(); }

}  // namespace Corvana::Engine
