// Texts are UTF-8 everywhere. What the game needs beyond std::string is here: code points one by one, lengths, and
// texts with numbered places ("{0} of {1}").
#pragma once

#include <array>
#include <concepts>
#include <cstdint>
#include <span>
#include <string>
#include <string_view>
#include <variant>

namespace Corvana::Engine {

// The code point at `at`, which moves on to the next one. Bytes that are no UTF-8 read as U+FFFD, one at a time.
char32_t NextCodePoint(std::string_view text, size_t& at);
size_t Utf16Length(std::string_view text);  // what the game's timings call a text's length: emoji count twice

// How a language writes numbers.
struct Locale {
  std::string_view thousands = ",";

  static Locale Of(std::string_view language);  // "es", "Spanish"; English for any other
};

// What goes into a numbered place: a whole number, a fraction or a text.
class IndexedValue {
 public:
  IndexedValue(std::integral auto value) : value(static_cast<int64_t>(value)) {}
  IndexedValue(std::floating_point auto value) : value(static_cast<double>(value)) {}
  IndexedValue(std::string_view value) : value(value) {}
  IndexedValue(const std::string& value) : value(std::string_view(value)) {}
  IndexedValue(const char* value) : value(std::string_view(value)) {}

  // Adds the value as "" (plainly), "D2" (at least so many digits) or "n0" (whole, thousands grouped) asks for it.
  // Answers whether there is such a way to write this value.
  bool Write(std::string& to, std::string_view way, const Locale& locale) const;

 private:
  std::variant<int64_t, double, std::string_view> value;
};

// "{0}", "{1:D2}", "{2:n0}". A text that asks for what isn't there comes back unchanged.
std::string FormatValues(const Locale& locale, std::string_view format, std::span<const IndexedValue> values);

template <class... Args>
std::string FormatIndexed(const Locale& locale, std::string_view format, const Args&... args) {
  return FormatValues(locale, format, std::array<IndexedValue, sizeof...(Args)>{IndexedValue(args)...});
}
template <class... Args>
std::string FormatIndexed(std::string_view format, const Args&... args) {
  return FormatIndexed(Locale(), format, args...);
}

// The text with every `place`, such as "[npc-name]", replaced by the value.
std::string FillNamed(std::string_view text, std::string_view place, std::string_view value);

}  // namespace Corvana::Engine
