// A text in a box, as pictures ready to be drawn. Points are in interface units from the box's lower left corner, y
// upwards. A layout does its work when it is asked for the result, and only what a change made necessary.
#pragma once

#include <memory>
#include <span>
#include <string>
#include <string_view>
#include <vector>

#include "engine/base/Describe.h"
#include "engine/base/Enum.h"
#include "engine/base/Maths.h"
#include "engine/draw/Texture.h"
#include "engine/text/Font.h"
#include "engine/text/Markup.h"

namespace Corvana::Engine {

enum class TextAcross { Left, Centre, Right };
ENUM_TEXTS(TextAcross, {TextAcross::Left, "left"}, {TextAcross::Centre, "centre"}, {TextAcross::Right, "right"})
enum class TextDown { Top, Middle, Bottom };
ENUM_TEXTS(TextDown, {TextDown::Top, "top"}, {TextDown::Middle, "middle"}, {TextDown::Bottom, "bottom"})

// What lies around the characters. Looks are assets ("title-red.look", a JSON record of these fields) that texts share
// by name.
struct TextLook {
  float rim = 0;  // how far it stands out around the characters; it takes no room of its own
  Colour rimColour;
  Vec2 shadow;  // how far it lies from the characters, y upwards
  float shadowSoftness = 0;
  Colour shadowColour{0, 0, 0, 0};  // none, unless it has some alpha

  bool operator==(const TextLook&) const = default;
  static void Describe(Binder& b);
  static std::shared_ptr<const TextLook> Read(const std::string& name, const std::string& json);
};

struct TextStyle {
  FontWeight weight = FontWeight::Normal;
  float size = 32;
  Colour colour;
  TextLook look;
  float lineSpacing = 1;
  TextAcross across = TextAcross::Centre;
  TextDown down = TextDown::Middle;
  bool wraps = true;       // at the box's width
  float smallestSize = 0;  // a text too large for its box shrinks down to here; 0: it never shrinks

  bool operator==(const TextStyle&) const = default;
};

struct TextQuad {
  std::shared_ptr<Texture> texture;
  Rect area;   // of the texture, from 0 to 1, y downwards
  Rect place;  // in the box
  Colour colour;
};

class TextLayout {
 public:
  const std::string& Text() const { return text; }
  const TextStyle& Style() const { return style; }
  void SetText(std::string_view newText);
  void SetStyle(const TextStyle& newStyle);
  void SetBox(Vec2 newSize);
  void SetSharpness(float newPixelsPerUnit);  // of the screen; characters are drawn for exactly this size

  // The room that the text takes, wrapped to a width, at its full size. Needs no window.
  Vec2 SizeWithin(float width);
  Vec2 Size() { return SizeWithin(kUnlimited); }

  std::span<const TextQuad> Quads();         // in drawing order
  std::string_view LinkAt(Vec2 pointInBox);  // the name of the link there; empty for none
  float ShownSize();                         // of unmarked characters, after shrinking

  static constexpr float kUnlimited = 1e9f;

 private:
  // One shape or picture of the text, with where a line may end. Measures are for the full size.
  struct Character {
    PlacedGlyph shape;
    uint32_t run;
    float advance;
    bool isSpace = false;     // takes no room at the end of a line
    bool mayEndLine = false;  // after it
    bool endsLine = false;
  };
  struct Line {
    size_t first, end;
    float width;
    float ascent, descent;
    bool breaksWord = false;
  };
  struct LinkArea {
    int link;
    Rect place;
  };

  void Read();  // text to characters
  void AddCharacters(uint32_t run);
  void BreakLines(float width);  // characters to lines
  Line Measured(size_t first, size_t end) const;
  Vec2 LinesSize() const;
  float LineGap(size_t line) const;
  float FittingScale();
  void Arrange();  // lines to quads
  void ArrangeLine(const Line& line, Vec2 begin, float scale);
  void AddGlyph(const Character& character, Vec2 place, float scale);
  void AddPicture(const TextRun& run, Vec2 place, float scale);

  std::string text;
  TextStyle style;
  Vec2 box;
  float pixelsPerUnit = 1;

  bool isRead = false, isArranged = false;
  unsigned graphicsContext = 0;  // that the quads were made for
  float shownScale = 1;
  MarkedText marked;
  std::vector<PlacedGlyph> glyphs;
  std::vector<Character> characters;
  std::vector<Line> lines;
  std::vector<TextQuad> quads, rims, faces;
  std::vector<LinkArea> linkAreas;
};

}  // namespace Corvana::Engine
