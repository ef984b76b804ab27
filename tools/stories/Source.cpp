/*
 * Reads the line format that cast files and stories share, and checks the texts in it. ReadSource
 * joins each English line with its Spanish one and notes where it stood, so that later checks can
 * point there. CheckText measures and checks code points rather than bytes, which is why
 * CodePoints decodes the UTF-8 first. Nothing here throws on bad input: it is added to the errors
 * or gives an empty optional.
 */
#include "Source.h"

#include <algorithm>
#include <bit>
#include <charconv>
#include <fstream>

namespace Corvana::Stories {
namespace {

constexpr const char* kSpaces = " \t\r";

bool IsInTypeface(char32_t codePoint) {
  constexpr char32_t kLastLatin1 = 0xff;
  return codePoint <= kLastLatin1 ||
         std::u32string_view(U"ŒœŁłŠšŽž‘’“”…–—€").find(codePoint) != std::u32string_view::npos;
}

}  // namespace

std::vector<SourceLine> ReadSource(const std::filesystem::path& file, Errors& errors) {
  std::ifstream stream(file);
  if (!stream) errors.push_back(file.string() + ":1: can't be read");
  std::vector<SourceLine> lines;
  int number = 0;
  for (std::string line; std::getline(stream, line);) {
    const std::string where = file.string() + ":" + std::to_string(++number);
    const std::string text = Trimmed(line);
    if (text.empty() || text[0] == '#') continue;
    if (text[0] != '=') {
      // The indentation is taken from the raw line, as the trimmed text has lost it.
      lines.push_back({where, line[0] == ' ' || line[0] == '\t', {text, ""}});
    } else if (lines.empty() || !lines.back().text.spanish.empty()) {
      // Blank lines and comments may stand between the two languages, since only the last line
      // kept counts.
      errors.push_back(where + ": Spanish without an English line above it");
    } else {
      lines.back().text.spanish = Trimmed(text.substr(1));
    }
  }
  return lines;
}

std::string Trimmed(std::string_view text) {
  const size_t begin = text.find_first_not_of(kSpaces);
  return begin == text.npos ? "" : std::string(text.substr(begin, text.find_last_not_of(kSpaces) + 1 - begin));
}

std::optional<int> WholeNumber(std::string_view text) {
  int number = 0;
  const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
  // from_chars stops at the first character that doesn't fit, so "12a" is caught by its end. It
  // accepts a minus, which is refused here. An empty text or a number too large for an int is
  // already an error, so text[0] is only read when there is one.
  if (error != std::errc() || end != text.data() + text.size() || text[0] == '-') return std::nullopt;
  return number;
}

std::u32string CodePoints(std::string_view text) {
  std::u32string codePoints;
  for (const unsigned char byte : text) {
    const int ones = std::countl_one(byte);  // UTF-8: one leading 1 marks a byte that continues a code point
    if (ones == 1 && !codePoints.empty()) {
      codePoints.back() = codePoints.back() << 6 | (byte & 0x3f);
    } else {
      // Drops the leading ones that mark the length. For é, the bytes C3 A9, this keeps 3; the
      // next byte then makes it 3 << 6 | 0x29, which is E9.
      codePoints.push_back(byte & (0x7f >> ones));
    }
  }
  return codePoints;
}

void CheckText(const Translated& text, size_t maxLength, const std::string& where, Errors& errors) {
  for (const auto& [language, said] : {std::pair{"English", text.english}, std::pair{"Spanish", text.spanish}}) {
    const std::u32string codePoints = CodePoints(said);
    const std::string subject = where + ": the " + language;
    if (said.empty()) errors.push_back(subject + " is missing");
    if (codePoints.size() > maxLength) {
      errors.push_back(subject + " is longer than " + std::to_string(maxLength) + " characters: " + said);
    }
    if (!std::ranges::all_of(codePoints, IsInTypeface)) {
      errors.push_back(subject + " has a character that the game's typeface lacks");
    }
  }
}

}  // namespace Corvana::Stories
