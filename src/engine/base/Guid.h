// The identity of a stored thing: 128 bits, written as 8-4-4-4-12 hexadecimal digits in lower case.
#pragma once

#include <array>
#include <compare>
#include <cstdint>
#include <string>
#include <string_view>

namespace Corvana::Engine {

class Guid {
 public:
  Guid() = default;                          // none: all zeros
  static Guid New();                         // random
  static Guid Of(std::string_view name);     // the same name always has the same one
  static Guid Parse(std::string_view text);  // throws FormatError; digits of either case

  bool IsSet() const { return *this != Guid(); }
  std::string ToText() const;
  auto operator<=>(const Guid&) const = default;

 private:
  std::array<uint8_t, 16> bytes{};
};

}  // namespace Corvana::Engine
