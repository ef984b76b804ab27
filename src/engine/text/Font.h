// The game's typeface, in the two weights that it is written in. A font says which glyphs a text takes and where
// they stand (kerning included), and draws one of them at a given size. Measures are in ems, so that they hold for
// every size.
#pragma once

#include <cstdint>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "engine/base/Enum.h"

namespace Corvana::Engine {

enum class FontWeight { Normal, Bold };  // Bold: titles and numbers
ENUM_TEXTS(FontWeight, {FontWeight::Normal, "normal"}, {FontWeight::Bold, "bold"})

// A glyph: a weight, one of its files, and the index that the glyph has in there.
struct GlyphId {
  FontWeight weight = FontWeight::Normal;
  uint8_t file = 0;
  uint16_t number = 0;

  bool operator==(const GlyphId&) const = default;
};

struct PlacedGlyph {
  GlyphId shape;
  size_t at = 0;       // the byte of the text that it begins with
  float advance = 0;   // to the next one
  float x = 0, y = 0;  // from its place on the base line
};

// How a glyph is drawn, in pixels. A rim is the glyph grown on all sides, for the glyph itself to lie on.
struct GlyphStyle {
  float size = 0;
  float rim = 0;
  float softness = 0;  // how far the edge is smeared on either side
  float shift = 0;     // to the right, below 1

  bool operator==(const GlyphStyle&) const = default;
};

struct GlyphBitmap {
  int width = 0, height = 0;  // nothing for a space
  int left = 0, top = 0;      // of its first pixel: to the right of the glyph's place, and above the base line
  std::vector<uint8_t> cover;
};

class Font {
 public:
  static Font& Of(FontWeight weight);  // opened on first use; throws MissingError when its files aren't there
  ~Font();

  void Place(std::string_view text, std::vector<PlacedGlyph>& glyphs) const;  // adds them; what has no shape is a box
  bool Has(char32_t codePoint) const;
  GlyphBitmap Draw(GlyphId shape, const GlyphStyle& look) const;

  float Ascent() const { return ascent; }
  float Descent() const { return descent; }  // below the base line, above 0
  float CapitalHeight() const { return capitalHeight; }

 private:
  struct File;
  explicit Font(FontWeight weight);
  size_t FileFor(char32_t codePoint) const;

  FontWeight weight;
  std::vector<std::unique_ptr<File>> files;  // the first one that has a character draws it
  float ascent = 0, descent = 0, capitalHeight = 0;
};

}  // namespace Corvana::Engine
