#include "engine/base/Decimal.h"

#include <algorithm>
#include <charconv>
#include <utility>

#include "engine/base/Errors.h"

namespace Corvana::Engine {
namespace {

using Int128 = __int128;

constexpr int kMostPlaces = 28;
constexpr int kMostDigits = 29;
constexpr Int128 kLargestDigits = (Int128{1} << 96) - 1;

Int128 Magnitude(Int128 number) { return number < 0 ? -number : number; }

Int128 PowerOfTen(int exponent) {
  Int128 power = 1;
  while (exponent-- > 0) power *= 10;
  return power;
}

// With zeros in front, up to `width`; nothing for 0.
std::string DigitsOf(Int128 magnitude, int width = 0) {
  std::string text;
  for (; magnitude > 0 || std::ssize(text) < width; magnitude /= 10) text += static_cast<char>('0' + magnitude % 10);
  std::reverse(text.begin(), text.end());
  return text;
}

// A number as its whole part and its fraction in units of the last place. Both have the number's sign.
std::pair<Int128, Int128> WholeAndFraction(Int128 digits, int places) {
  const Int128 one = PowerOfTen(places);
  return {digits / one, digits % one * PowerOfTen(kMostPlaces - places)};
}

bool AreDigits(std::string_view text) { return text.find_first_not_of("0123456789") == text.npos; }

}  // namespace

// A result with as many digits as it takes. All rounding happens here.
struct Decimal::Unrounded {
  bool isNegative;
  std::string digits;
  int places;

  std::optional<Decimal> TryRound(int mostPlaces = kMostPlaces) {
    if (places < 0) digits.append(static_cast<size_t>(-std::exchange(places, 0)), '0');
    digits.erase(0, digits.find_first_not_of('0'));
    const int size = static_cast<int>(digits.size());
    for (int dropped = std::max({0, places - mostPlaces, size - kMostDigits}); dropped <= places; ++dropped) {
      Decimal result;
      result.digits = Keep(size - dropped);
      result.places = places - dropped;
      if (result.digits > kLargestDigits) continue;
      for (; result.places > 0 && result.digits % 10 == 0; --result.places) result.digits /= 10;
      return isNegative ? -result : result;
    }
    return std::nullopt;
  }

  Decimal Round(int mostPlaces = kMostPlaces) {
    if (const auto result = TryRound(mostPlaces)) return *result;
    throw ArgumentError("a decimal number is too large");
  }

  // The first `count` digits, rounded by the rest.
  Int128 Keep(int count) const {
    if (count < 0) return 0;
    const auto end = static_cast<size_t>(count);
    Int128 kept = 0;
    for (size_t i = 0; i < end; ++i) kept = kept * 10 + (digits[i] - '0');
    if (end == digits.size() || digits[end] < '5') return kept;
    const bool isHalf = digits[end] == '5' && digits.find_first_not_of('0', end + 1) == digits.npos;
    return isHalf ? kept + kept % 2 : kept + 1;
  }
};

std::optional<Decimal> Decimal::TryParse(std::string_view text) {
  constexpr int kLargestExponent = 400;  // beyond every double
  const bool isNegative = text.starts_with('-');
  if (isNegative || text.starts_with('+')) text.remove_prefix(1);
  int exponent = 0;
  if (const size_t at = text.find_first_of("eE"); at != text.npos) {
    std::string_view rest = text.substr(at + 1);
    if (rest.starts_with('+')) rest.remove_prefix(1);
    const auto read = std::from_chars(rest.data(), rest.data() + rest.size(), exponent);
    if (read.ec != std::errc() || read.ptr != rest.data() + rest.size()) return std::nullopt;
    exponent = std::clamp(exponent, -kLargestExponent, kLargestExponent);
    text = text.substr(0, at);
  }
  const size_t point = text.find('.');
  const std::string_view fraction = point == text.npos ? "" : text.substr(point + 1);
  const std::string all = std::string(text.substr(0, point)).append(fraction);
  if (all.empty() || !AreDigits(all)) return std::nullopt;
  return Unrounded{isNegative, all, static_cast<int>(fraction.size()) - exponent}.TryRound();
}

Decimal Decimal::Parse(std::string_view text) {
  if (const auto number = TryParse(text)) return *number;
  throw FormatError("not a decimal number: " + std::string(text));
}

std::string Decimal::ToText() const {
  std::string text = DigitsOf(Magnitude(digits), places + 1);
  if (places > 0) text.insert(text.end() - places, '.');
  return digits < 0 ? '-' + text : text;
}

double Decimal::ToDouble() const {
  const std::string text = ToText();
  double number = 0;
  std::from_chars(text.data(), text.data() + text.size(), number);
  return number;
}

Decimal Decimal::Round(int toPlaces) const {
  return Unrounded{digits < 0, DigitsOf(Magnitude(digits)), places}.Round(std::max(toPlaces, 0));
}

Decimal Decimal::operator-() const {
  Decimal negated = *this;
  negated.digits = -digits;
  return negated;
}

std::strong_ordering Decimal::operator<=>(const Decimal& other) const {
  return WholeAndFraction(digits, places) <=> WholeAndFraction(other.digits, other.places);
}

Decimal operator+(Decimal a, Decimal b) {
  const bool isNegative = a < -b;
  if (isNegative) a = -a, b = -b;
  const auto [wholeA, fractionA] = WholeAndFraction(a.digits, a.places);
  const auto [wholeB, fractionB] = WholeAndFraction(b.digits, b.places);
  const Int128 one = PowerOfTen(kMostPlaces);
  const Int128 fraction = fractionA + fractionB + one;  // borrowed from the whole part: it isn't negative then
  const Int128 whole = wholeA + wholeB - 1 + fraction / one;
  return Decimal::Unrounded{isNegative, DigitsOf(whole) + DigitsOf(fraction % one, kMostPlaces), kMostPlaces}.Round();
}

Decimal operator*(Decimal a, Decimal b) {
  std::string low;  // long multiplication, by one digit of b at a time
  Int128 carry = 0;
  for (Int128 rest = Magnitude(b.digits); rest > 0; rest /= 10) {
    carry += Magnitude(a.digits) * (rest % 10);
    low.insert(0, DigitsOf(carry % 10, 1));
    carry /= 10;
  }
  return Decimal::Unrounded{(a.digits < 0) != (b.digits < 0), DigitsOf(carry) + low, a.places + b.places}.Round();
}

Decimal operator/(Decimal a, Decimal b) {
  if (b.digits == 0) throw ArgumentError("a decimal number was divided by 0");
  const Int128 divisor = Magnitude(b.digits);
  Decimal::Unrounded result{(a.digits < 0) != (b.digits < 0), DigitsOf(Magnitude(a.digits) / divisor),
                            a.places - b.places};
  // Long division, one place beyond what can be kept; a last digit tells the rounding whether anything is left.
  Int128 rest = Magnitude(a.digits) % divisor;
  for (; result.places <= kMostPlaces; ++result.places, rest = rest * 10 % divisor) {
    result.digits += DigitsOf(rest * 10 / divisor, 1);
  }
  result.digits += rest > 0 ? '1' : '0';
  ++result.places;
  return result.Round();
}

}  // namespace Corvana::Engine
