// Exact decimal numbers, for money: 4.99 is 4.99, and 0.1 + 0.2 is 0.3. The digits are a whole number of 96 bits (28 or
// 29 digits), up to 28 of them after the point. A result with more is rounded, halves to even.
//
//   const Decimal dollars = price * (Decimal::Parse("49.99") / referencePrice);
//
// Nothing converts from a floating-point number. A result that is too large, or a division by 0, throws ArgumentError.
#pragma once

#include <compare>
#include <concepts>
#include <optional>
#include <string>
#include <string_view>

namespace Corvana::Engine {

class Decimal {
 public:
  Decimal() = default;
  Decimal(std::integral auto whole) : digits(whole) {}
  static Decimal Parse(std::string_view text);  // "-4.99", "5", "1e-3"; throws FormatError
  static std::optional<Decimal> TryParse(std::string_view text);

  std::string ToText() const;  // without an exponent, and without zeros at the end of a fraction
  double ToDouble() const;     // the nearest one
  bool IsWhole() const { return places == 0; }
  Decimal Round(int toPlaces = 0) const;

  Decimal operator-() const;
  friend Decimal operator+(Decimal a, Decimal b);
  friend Decimal operator-(Decimal a, Decimal b) { return a + -b; }
  friend Decimal operator*(Decimal a, Decimal b);
  friend Decimal operator/(Decimal a, Decimal b);
  Decimal& operator+=(Decimal other) { return *this = *this + other; }
  Decimal& operator-=(Decimal other) { return *this = *this - other; }
  bool operator==(const Decimal&) const = default;
  std::strong_ordering operator<=>(const Decimal& other) const;

 private:
  struct Unrounded;

  // The value is digits / 10^places. A fraction never ends in 0, so that equal values have equal members.
  __int128 digits = 0;
  int places = 0;
};

}  // namespace Corvana::Engine
