/*
 * Cuts text into lines of words and settings, and turns the settings into numbers, pitches, lists
 * and curves. ReadLines fills the lines; a reader then takes the settings it knows, which notes
 * their names, and calls Finish last, which rejects those nobody took. The parsing functions throw
 * std::invalid_argument without knowing where they are; the line adds its number and throws a
 * FormatError.
 */
#include "Lines.h"

#include <charconv>
#include <sstream>
#include <stdexcept>

#include "engine/base/Errors.h"

namespace Corvana::Studio {
namespace {

// No text means that the line lacks the setting: the caller's value then stays as it was, which is
// how defaults work.
template <class Read>
void TakeWith(const Line& line, const std::string* text, Read read) {
  if (!text) return;
  try {
    read(*text);
  } catch (const std::invalid_argument& error) {
    line.Fail(error.what());
  }
}

}  // namespace

// Empty parts in the middle are kept, but not one at the end: "1,,2," gives "1", "" and "2". Empty
// text gives no parts.
std::vector<std::string> Split(const std::string& text, char between) {
  std::vector<std::string> parts;
  std::istringstream stream(text);
  for (std::string part; std::getline(stream, part, between);) parts.push_back(part);
  return parts;
}

// from_chars takes no leading plus, so it is skipped. The whole text must be used up: "12x" is an
// error, not 12.
float NumberFrom(const std::string& text) {
  float value = 0;
  const char* begin = text.data() + text.starts_with('+');
  const auto [end, error] = std::from_chars(begin, text.data() + text.size(), value);
  if (error != std::errc() || end != text.data() + text.size()) throw std::invalid_argument("no number: " + text);
  return value;
}

// Octaves begin at C, so A and B stand high in the table: "A4" is 12 * 5 + 9 = 69, and "Bb3" is 12
// * 4 + 11 - 1 = 58.
float PitchFrom(const std::string& text) {
  constexpr int kHalfTones[] = {9, 11, 0, 2, 4, 5, 7};  // A to G
  if (text.empty() || text[0] < 'A' || text[0] > 'G') return NumberFrom(text);
  const bool isSharp = text.find('#') == 1, isFlat = text.find('b') == 1;
  const float octave = NumberFrom(text.substr(isSharp || isFlat ? 2 : 1));
  return 12 * (octave + 1) + static_cast<float>(kHalfTones[text[0] - 'A'] + isSharp - isFlat);
}

Curve::Curve(const std::string& text) {
  float seconds = 0;
  for (const std::string& step : Split(text, '>')) {
    const size_t colon = step.find(':');
    // The first step must have no colon, and each later one must have one. Durations add up to
    // times: "0>12:0.1>7:0.3" has its points at 0, 0.1 and 0.4 s.
    if ((colon == std::string::npos) != points.empty()) {
      throw std::invalid_argument("expected a value, or \"value>value:seconds\": " + text);
    }
    if (!points.empty()) seconds += NumberFrom(step.substr(colon + 1));
    points.push_back({seconds, NumberFrom(step.substr(0, colon))});
  }
  if (points.empty()) throw std::invalid_argument("expected a value");
}

// In that curve, 0.25 s is halfway from 12 to 7: 9.5. After the last point its value stays.
float Curve::At(float seconds) const {
  for (size_t i = 1; i < points.size(); ++i) {
    const Point &from = points[i - 1], &to = points[i];
    if (seconds < to.seconds) {
      return from.value + (to.value - from.value) * (seconds - from.seconds) / (to.seconds - from.seconds);
    }
  }
  return points.back().value;
}

const std::string* Line::Find(const std::string& name) {
  const auto found = settings.find(name);
  if (found == settings.end()) return nullptr;
  taken.insert(name);
  return &found->second;
}

void Line::Take(const std::string& name, float& value) {
  TakeWith(*this, Find(name), [&](const std::string& text) { value = NumberFrom(text); });
}
void Line::Take(const std::string& name, int& value) {
  TakeWith(*this, Find(name), [&](const std::string& text) { value = static_cast<int>(NumberFrom(text)); });
}
void Line::Take(const std::string& name, bool& value) {
  TakeWith(*this, Find(name), [&](const std::string& text) {
    if (text != "yes" && text != "no") throw std::invalid_argument("expected yes or no: " + text);
    value = text == "yes";
  });
}
void Line::Take(const std::string& name, std::string& value) {
  if (const std::string* text = Find(name)) value = *text;
}
void Line::Take(const std::string& name, Curve& value) {
  TakeWith(*this, Find(name), [&](const std::string& text) { value = Curve(text); });
}
void Line::Take(const std::string& name, std::vector<float>& value) {
  TakeWith(*this, Find(name), [&](const std::string& text) {
    value.clear();
    for (const std::string& part : Split(text, ',')) value.push_back(PitchFrom(part));
  });
}

void Line::Finish() const {
  for (const auto& [name, value] : settings) {
    if (!taken.contains(name)) Fail(word + " has no setting " + name);
  }
}

void Line::Fail(const std::string& what) const { throw Engine::FormatError(std::to_string(number) + ": " + what); }

std::vector<Line> ReadLines(std::string_view text) {
  std::vector<Line> lines;
  std::istringstream stream{std::string(text)};
  int number = 0;
  for (std::string content; std::getline(stream, content);) {
    Line line;
    // Empty lines and comments count too, so that errors name the line of the file.
    line.number = ++number;
    line.isIndented = content.starts_with(' ');
    std::istringstream words(content);
    for (std::string word; words >> word;) {
      // Only a word that begins with # starts a comment; the sharp in "C#5" stays.
      if (word[0] == '#') break;
      const size_t equals = word.find('=');
      if (line.word.empty()) {
        line.word = word;
      } else if (equals == std::string::npos) {
        line.words.push_back(word);
      } else {
        line.settings[word.substr(0, equals)] = word.substr(equals + 1);
      }
    }
    if (!line.word.empty()) lines.push_back(std::move(line));
  }
  return lines;
}

}  // namespace Corvana::Studio
