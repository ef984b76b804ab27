#include "engine/text/TextLayout.h"

#include <linebreak.h>

#include <algorithm>
#include <cmath>
#include <utility>

#include "engine/assets/Bundle.h"
#include "engine/base/Text.h"
#include "engine/text/GlyphStore.h"

namespace Corvana::Engine {
namespace {

constexpr float kPictureHeight = 1.1f;  // of a picture in the line, in ems

// Glyphs up to this size (in pixels) are drawn at quarters of a pixel: their spacing would look uneven otherwise.
constexpr float kFineSpacingUpTo = 48;

// Larger ones (in pixels) are stretched: a player's name may ask for any size.
constexpr float kLargestDrawn = 400;

float PictureWidth(const TextRun& run) {
  const Vec2 size = run.picture->size;
  return size.y > 0 ? run.size * kPictureHeight * size.x / size.y : 0;
}

const AssetKind kLooks = AssetKind::Of<TextLook>({"look"}, TextLook::Read);

bool IsSpace(char32_t character) { return character == ' ' || character == '\t' || character == 0x200B; }

// Unicode's verdict for each byte. The last always says that the text ends there, though a run may end within a word.
std::string LineBreaksOf(std::string_view run) {
  std::string breaks(run.size(), LINEBREAK_NOBREAK);
  set_linebreaks_utf8(reinterpret_cast<const utf8_t*>(run.data()), run.size(), nullptr, breaks.data());
  return breaks;
}

}  // namespace

void TextLook::Describe(Binder& b) { FIELDS(TextLook, rim, rimColour, shadow, shadowSoftness, shadowColour); }

std::shared_ptr<const TextLook> TextLook::Read(const std::string&, const std::string& json) {
  auto look = std::make_shared<TextLook>();
  ReadRecord(*look, Data::FromJson(json));
  return look;
}

void TextLayout::SetText(std::string_view newText) {
  if (text == newText) return;
  text = newText;
  isRead = isArranged = false;
}

void TextLayout::SetStyle(const TextStyle& newStyle) {
  if (style == newStyle) return;
  const bool sameFont =
      style.weight == newStyle.weight && style.size == newStyle.size && style.look.rim == newStyle.look.rim;
  isRead = isRead && sameFont;
  style = newStyle;
  isArranged = false;
}

void TextLayout::SetBox(Vec2 newSize) {
  if (box == newSize) return;
  box = newSize;
  isArranged = false;
}

void TextLayout::SetSharpness(float newPixelsPerUnit) {
  constexpr float kFinest = 16384;  // places are reckoned with rounding errors, and each size has glyphs of its own
  newPixelsPerUnit = std::round(newPixelsPerUnit * kFinest) / kFinest;
  if (pixelsPerUnit == newPixelsPerUnit) return;
  pixelsPerUnit = newPixelsPerUnit;
  isArranged = false;
}

Vec2 TextLayout::SizeWithin(float width) {
  Read();
  BreakLines(style.wraps ? width : kUnlimited);
  return LinesSize();
}

std::span<const TextQuad> TextLayout::Quads() {
  if (!isArranged || graphicsContext != GlyphStore::Context()) Arrange();
  return quads;
}

std::string_view TextLayout::LinkAt(Vec2 pointInBox) {
  Quads();
  for (const LinkArea& area : linkAreas) {
    if (area.place.Contains(pointInBox)) return marked.links[static_cast<size_t>(area.link)];
  }
  return {};
}

float TextLayout::ShownSize() {
  Quads();
  return style.size * shownScale;
}

void TextLayout::Read() {
  if (isRead) return;
  isRead = true;
  ReadMarkup(text, style.weight, style.size, marked);
  characters.clear();
  for (uint32_t i = 0; i < marked.runs.size(); ++i) AddCharacters(i);
}

void TextLayout::AddCharacters(uint32_t index) {
  const TextRun& run = marked.runs[index];
  Character character{{}, index, 0};
  if (run.picture) {
    character.advance = PictureWidth(run);
    character.mayEndLine = true;
    characters.push_back(character);
    return;
  }
  if (run.IsLineEnd()) {
    character.isSpace = character.endsLine = true;
    characters.push_back(character);
    return;
  }
  glyphs.clear();
  Font::Of(run.weight).Place(run.text, glyphs);
  const std::string breaks = LineBreaksOf(run.text);
  for (const PlacedGlyph& shape : glyphs) {
    size_t at = shape.at;
    const char32_t written = NextCodePoint(run.text, at);
    character.shape = shape;
    character.advance = shape.advance * run.size;
    character.isSpace = IsSpace(written);
    if (character.isSpace && character.advance > 0)
      character.advance += style.look.rim;  // which eats into the gap between two words
    character.mayEndLine = at == run.text.size() ? character.isSpace : breaks[at - 1] == LINEBREAK_ALLOWBREAK;
    characters.push_back(character);
  }
}

TextLayout::Line TextLayout::Measured(size_t first, size_t end) const {
  Line line{first, end, 0, 0, 0};
  float width = 0;
  const Font& font = Font::Of(style.weight);
  float largest = first == end ? style.size : 0;
  for (size_t i = first; i < end; ++i) {
    width += characters[i].advance;
    if (!characters[i].isSpace) line.width = width;
    largest = std::max(largest, marked.runs[characters[i].run].size);
  }
  line.ascent = largest * font.Ascent();
  line.descent = largest * font.Descent();
  return line;
}

void TextLayout::BreakLines(float width) {
  constexpr float kTolerance = 0.01f;  // a box of just the measured width holds the text
  lines.clear();
  size_t first = 0, lastChance = 0;
  float reached = 0;
  for (size_t i = 0; i < characters.size(); ++i) {
    const Character& character = characters[i];
    if (character.endsLine) {
      lines.push_back(Measured(first, i));
      first = lastChance = i + 1;
      reached = 0;
      continue;
    }
    if (!character.isSpace && reached + character.advance > width + kTolerance && i > first) {
      const bool breaksWord = lastChance <= first;
      const size_t end = breaksWord ? i : lastChance;
      lines.push_back(Measured(first, end));
      lines.back().breaksWord = breaksWord;
      first = lastChance = end;
      reached = 0;
      for (size_t moved = end; moved < i; ++moved) reached += characters[moved].advance;
    }
    reached += character.advance;
    if (character.mayEndLine) lastChance = i + 1;
  }
  if (!characters.empty()) lines.push_back(Measured(first, characters.size()));
}

float TextLayout::LineGap(size_t line) const {
  return line == 0 ? 0 : (style.lineSpacing - 1) * (lines[line].ascent + lines[line].descent);
}

Vec2 TextLayout::LinesSize() const {
  Vec2 size;
  for (size_t i = 0; i < lines.size(); ++i) {
    size.x = std::max(size.x, lines[i].width);
    size.y += lines[i].ascent + lines[i].descent + LineGap(i);
  }
  return size;
}

// Breaks the lines so that they fit the box, and answers by how much the text has to shrink for that.
float TextLayout::FittingScale() {
  const auto breaksWord = [&] {
    return std::any_of(lines.begin(), lines.end(), [](const Line& line) { return line.breaksWord; });
  };
  const auto fits = [&](float scale) {
    BreakLines(style.wraps ? box.x / scale : kUnlimited);
    const Vec2 size = LinesSize() * scale;
    return !breaksWord() && size.x <= box.x + 0.1f && size.y <= box.y + 0.1f;
  };
  // Centred lines are about equally long: the last one never holds a single word.
  const auto evenOut = [&](float scale) {
    const size_t count = lines.size();
    if (!style.wraps || style.across != TextAcross::Centre || count < 2 || breaksWord()) return;
    float narrow = 0, wide = box.x / scale;
    while (wide - narrow > style.size / 4) {
      const float width = (narrow + wide) / 2;
      BreakLines(width);
      (lines.size() == count && !breaksWord() ? wide : narrow) = width;
    }
    BreakLines(wide);
  };
  float scale = 1;
  if (!fits(1) && style.smallestSize > 0 && style.smallestSize < style.size) {
    // In whole steps, so that texts of one screen share their characters.
    int small = static_cast<int>(std::ceil(style.smallestSize)), tooLarge = static_cast<int>(std::ceil(style.size));
    while (tooLarge - small > 1) {
      const int size = (small + tooLarge) / 2;
      (fits(static_cast<float>(size) / style.size) ? small : tooLarge) = size;
    }
    scale = std::min(1.0f, static_cast<float>(small) / style.size);
    fits(scale);
  }
  evenOut(scale);
  return scale;
}

void TextLayout::Arrange() {
  Read();
  quads.clear();
  rims.clear();
  faces.clear();
  linkAreas.clear();
  isArranged = true;
  graphicsContext = GlyphStore::Context();
  shownScale = FittingScale();

  const float height = LinesSize().y * shownScale;
  float top = box.y;
  if (style.down == TextDown::Middle) top = (box.y + height) / 2;
  if (style.down == TextDown::Bottom) top = height;
  for (size_t i = 0; i < lines.size(); ++i) {
    const Line& line = lines[i];
    top -= LineGap(i) * shownScale;
    const float spare = box.x - line.width * shownScale;
    const float left = style.across == TextAcross::Left ? 0 : style.across == TextAcross::Centre ? spare / 2 : spare;
    ArrangeLine(line, {left, top - line.ascent * shownScale}, shownScale);
    top -= (line.ascent + line.descent) * shownScale;
  }
  // All shadows lie under all rims, and these under all characters: neighbours never cover each other.
  quads.insert(quads.end(), rims.begin(), rims.end());
  quads.insert(quads.end(), faces.begin(), faces.end());
}

void TextLayout::ArrangeLine(const Line& line, Vec2 begin, float scale) {
  Vec2 place = begin;
  for (size_t i = line.first; i < line.end; ++i) {
    const Character& character = characters[i];
    const TextRun& run = marked.runs[character.run];
    const Vec2 raised{place.x, place.y + run.raise * scale};
    if (run.picture) {
      AddPicture(run, raised, scale);
    } else {
      AddGlyph(character, raised, scale);
    }
    const float width = character.advance * scale;
    if (run.link >= 0) {
      const float bottom = begin.y - line.descent * scale;
      if (linkAreas.empty() || linkAreas.back().link != run.link || linkAreas.back().place.y != bottom) {
        linkAreas.push_back({run.link, {place.x, bottom, 0, (line.ascent + line.descent) * scale}});
      }
      linkAreas.back().place.width += width;
    }
    place.x += width;
  }
}

void TextLayout::AddGlyph(const Character& character, Vec2 place, float scale) {
  if (character.isSpace) return;
  const TextRun& run = marked.runs[character.run];
  const float size = run.size * scale;
  const float sharpness = std::min(pixelsPerUnit, kLargestDrawn / size);
  const Vec2 at = (place + Vec2{character.shape.x, character.shape.y} * size) * sharpness;
  GlyphStyle look{size * sharpness};

  // Whole pixels keep the edges sharp; what is left over is drawn into the character itself.
  Vec2 pixel{std::round(at.x), std::round(at.y)};
  if (look.size <= kFineSpacingUpTo) {
    const float quarters = std::round(at.x * 4);
    pixel.x = std::floor(quarters / 4);
    look.shift = quarters / 4 - pixel.x;
  }
  const auto add = [&](std::vector<TextQuad>& to, Vec2 from, Colour colour) {
    const Glyph glyph = GlyphStore::Get(character.shape.shape, look);
    if (!glyph.texture) return;
    const Rect& drawn = glyph.place;
    to.push_back({glyph.texture,
                  glyph.area,
                  {(from.x + drawn.x) / sharpness, (from.y + drawn.y) / sharpness, drawn.width / sharpness,
                   drawn.height / sharpness},
                  colour});
  };
  add(faces, pixel, run.colour.value_or(style.colour));
  look.rim = style.look.rim * scale * sharpness;
  if (look.rim > 0 && style.look.rimColour.a > 0) add(rims, pixel, style.look.rimColour);
  if (style.look.shadowColour.a > 0) {
    look.softness = style.look.shadowSoftness * scale * sharpness;
    if (look.softness > 0) pixel.x += std::exchange(look.shift, 0.0f);  // what is blurred may stand between pixels
    add(quads, pixel + style.look.shadow * (scale * sharpness), style.look.shadowColour);
  }
}

void TextLayout::AddPicture(const TextRun& run, Vec2 place, float scale) {
  const float height = run.size * kPictureHeight * scale;
  const float middle = place.y + Font::Of(run.weight).CapitalHeight() * run.size * scale / 2;
  faces.push_back({run.picture->texture,
                   run.picture->area,
                   {place.x, middle - height / 2, PictureWidth(run) * scale, height},
                   Colour(1, 1, 1, style.colour.a)});
}

}  // namespace Corvana::Engine
