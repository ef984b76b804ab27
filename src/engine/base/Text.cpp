/*
 * Decodes UTF-8 and fills values into texts. FormatValues copies the format up to each place,
 * parses the index and the way to write it, and has IndexedValue::Write add the value; WriteWhole
 * does the digits of whole numbers. Bad input has an answer too: unreadable bytes become U+FFFD,
 * and a format that can't be filled comes back as it was.
 */
#include "engine/base/Text.h"

#include <charconv>
#include <cmath>

#include "engine/base/Maths.h"

namespace Corvana::Engine {
namespace {

constexpr char32_t kUnreadable = 0xFFFD;

void WriteWhole(std::string& to, int64_t value, size_t digits, std::string_view thousands) {
  char text[24];
  const auto end = std::to_chars(text, text + sizeof text, value).ptr;
  std::string_view number(text, static_cast<size_t>(end - text));
  // The sign goes first, so that zeros follow it (-5 with two digits is "-05") and grouping counts
  // digits only; else -123 would become "-,123".
  if (number.starts_with('-')) {
    to += '-';
    number.remove_prefix(1);
  }
  if (number.size() < digits) to.append(digits - number.size(), '0');
  for (size_t i = 0; i < number.size(); ++i) {
    // A separator stands where a multiple of three digits is left: 1234567 gets one at i = 1 and
    // at i = 4.
    if (i > 0 && (number.size() - i) % 3 == 0) to += thousands;
    to += number[i];
  }
}

}  // namespace

// `at` must lie within the text. It passes the first byte at once and the others only on success,
// so the bytes after a bad one are read again by themselves.
char32_t NextCodePoint(std::string_view text, size_t& at) {
  const auto first = static_cast<unsigned char>(text[at++]);
  if (first < 0x80) return first;
  const size_t more = first >= 0xF0 ? 3 : first >= 0xE0 ? 2 : 1;
  if (first < 0xC2 || first > 0xF4 || at + more > text.size()) return kUnreadable;
  // Keeps the first byte's share of the bits: five, four or three. "é" is C3 A9, and 3 << 6 | 0x29
  // gives 0xE9.
  char32_t codePoint = first & (0x3F >> more);
  for (size_t i = 0; i < more; ++i) {
    const auto next = static_cast<unsigned char>(text[at + i]);
    if ((next & 0xC0) != 0x80) return kUnreadable;
    codePoint = codePoint << 6 | (next & 0x3F);
  }
  // Refuses forms longer than the code point needs, such as E0 80 80, and the halves of surrogate
  // pairs.
  constexpr char32_t kSmallest[] = {0, 0x80, 0x800, 0x10000};
  if (codePoint < kSmallest[more] || codePoint > 0x10FFFF || (codePoint >= 0xD800 && codePoint < 0xE000))
    return kUnreadable;
  at += more;
  return codePoint;
}

size_t Utf16Length(std::string_view text) {
  size_t length = 0;
  for (size_t at = 0; at < text.size();) length += NextCodePoint(text, at) > 0xFFFF ? 2 : 1;
  return length;
}

Locale Locale::Of(std::string_view language) {
  return {language == "es" || language == "Spanish" ? std::string_view(".") : std::string_view(",")};
}

bool IndexedValue::Write(std::string& to, std::string_view way, const Locale& locale) const {
  if (const auto* text = std::get_if<std::string_view>(&value)) {
    to += *text;  // a text has only one way to be written
    return true;
  }
  const auto* whole = std::get_if<int64_t>(&value);
  if (way == "n0") {
    WriteWhole(to, whole ? *whole : std::llrint(RoundEven(std::get<double>(value))), 0, locale.thousands);
    return true;
  }
  if (way.starts_with('D') && whole) {
    unsigned digits = 0;
    const auto [end, error] = std::from_chars(way.data() + 1, way.data() + way.size(), digits);
    // A "D" alone writes the plain number; more than 99 digits, or anything after them, is
    // refused.
    if ((way.size() > 1 && error != std::errc()) || end != way.data() + way.size() || digits > 99) return false;
    WriteWhole(to, *whole, digits, "");
    return true;
  }
  if (!way.empty()) return false;
  if (whole) {
    WriteWhole(to, *whole, 0, "");
  } else {
    char text[32];
    to.append(text, std::to_chars(text, text + sizeof text, std::get<double>(value)).ptr);
  }
  return true;
}

std::string FormatValues(const Locale& locale, std::string_view format, std::span<const IndexedValue> values) {
  std::string result;
  for (size_t at = 0; at < format.size();) {
    const size_t open = format.find('{', at);
    result += format.substr(at, open - at);
    if (open == std::string_view::npos) break;
    const size_t close = format.find('}', open);
    if (close == std::string_view::npos) return std::string(format);
    const std::string_view place = format.substr(open + 1, close - open - 1);
    const size_t colon = std::min(place.find(':'), place.size());
    size_t index = 0;
    const auto [end, error] = std::from_chars(place.data(), place.data() + colon, index);
    // Each failure returns the whole format and drops what was already filled in, so no
    // half-filled text gets out.
    if (error != std::errc() || end != place.data() + colon || index >= values.size()) return std::string(format);
    // Without a colon this is empty, which is the plain way.
    const std::string_view way = place.substr(std::min(colon + 1, place.size()));
    if (!values[index].Write(result, way, locale)) return std::string(format);
    at = close + 1;
  }
  return result;
}

std::string FillNamed(std::string_view text, std::string_view place, std::string_view value) {
  std::string filled;
  for (size_t at = text.find(place); at != text.npos; at = text.find(place)) {
    // The search goes on behind the match, so a place inside the value is not replaced in turn.
    filled.append(text.substr(0, at)).append(value);
    text.remove_prefix(at + place.size());
  }
  return filled.append(text);
}

}  // namespace Corvana::Engine
