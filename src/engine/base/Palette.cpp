/*
 * Keeps a fixed table of named colours and turns a text into a Colour. ParseColour tries the text
 * as a palette name first and as hex digits after that; PaletteColour goes the same way, but
 * throws where ParseColour answers nullopt.
 */
#include "engine/base/Palette.h"

#include <charconv>
#include <string>

#include "engine/base/Errors.h"

namespace Corvana::Engine {
namespace {

constexpr std::pair<std::string_view, std::string_view> kPalette[] = {
    {"red-lightest", "#ffb3bf"},    {"red-light", "#ff6b81"},    {"red", "#e5294f"},    {"red-deep", "#9d1238"},
    {"yellow-lightest", "#fff0b0"}, {"yellow-light", "#ffd95a"}, {"yellow", "#f7a81b"}, {"yellow-deep", "#b36a05"},
    {"green-lightest", "#c9f7bd"},  {"green-light", "#7fe07a"},  {"green", "#2fae4e"},  {"green-deep", "#14703a"},
    {"blue-lightest", "#c0e8ff"},   {"blue-light", "#6cc6ff"},   {"blue", "#2383e6"},   {"blue-deep", "#11509e"},
    {"purple-lightest", "#e6ccff"}, {"purple-light", "#c58bff"}, {"purple", "#8a42dd"}, {"purple-deep", "#51229a"},
    {"orange-lightest", "#ffd3ae"}, {"orange-light", "#ff9c5a"}, {"orange", "#ee5f1e"}, {"orange-deep", "#9b350a"},
    {"pink-lightest", "#ffc9d9"},   {"pink-light", "#ff86a8"},   {"pink", "#dd2e5c"},   {"pink-deep", "#9c1540"},
    {"locked-lightest", "#eadddc"}, {"locked-light", "#cdbbc0"}, {"locked", "#a08a94"}, {"locked-deep", "#6d5562"},
    {"dusk-lightest", "#ffd0a0"},   {"dusk-light", "#ff8f8b"},   {"dusk", "#a23b82"},   {"dusk-deep", "#4a1f74"},
    {"wood-lightest", "#f6d0a4"},   {"wood-light", "#dda06c"},   {"wood", "#a8633a"},   {"wood-deep", "#6b3a1d"},
    {"steel-lightest", "#eef0ff"},  {"steel-light", "#b9c2e6"},  {"steel", "#6f7db2"},  {"steel-deep", "#323a63"},
    {"night", "#2a1250"},           {"plum", "#5b2148"},         {"cream", "#fffaf3"},  {"cream-deep", "#ffe7d2"},
    {"cream-border", "#f3b48f"},    {"white", "#ffffff"},
};

}  // namespace

// The span and its texts point at constants, so they stay valid for the whole run.
std::span<const std::pair<std::string_view, std::string_view>> Palette() { return kPalette; }

std::optional<Colour> ParseColour(std::string_view text) {
  for (const auto& [name, value] : kPalette) {
    // The second call goes no deeper, as no name begins with '#'. So "red-light" becomes "#ff6b81"
    // and then about (1, 0.42, 0.51, 1).
    if (name == text) return ParseColour(value);
  }
  // The length is checked first, so an empty text never reaches text[0].
  if ((text.size() != 7 && text.size() != 9) || text[0] != '#') return std::nullopt;
  // Alpha stays 1 unless the text has nine characters, which give the loop a fourth round.
  float channels[4] = {1, 1, 1, 1};
  for (size_t i = 0; i * 2 + 1 < text.size(); ++i) {
    int value = 0;
    const char* first = text.data() + i * 2 + 1;
    // from_chars stops at the first character that is no digit of base 16, so a pair such as "0g"
    // ends early and is refused.
    if (std::from_chars(first, first + 2, value, 16).ptr != first + 2) return std::nullopt;
    channels[i] = static_cast<float>(value) / 255;
  }
  return Colour{channels[0], channels[1], channels[2], channels[3]};
}

Colour PaletteColour(std::string_view name) {
  if (const auto colour = ParseColour(name)) return *colour;
  throw MissingError("no colour " + std::string(name));
}

}  // namespace Corvana::Engine
