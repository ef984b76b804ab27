// The marks that a text may carry:
//   <b>bold</b>  <size=64>large</size>  <color=#00A833>green</color> (also <color #00A833> and palette names)
//   <voffset=0.05em>raised</voffset>  <link=terms>an area that can be hit</link>  <br>
//   <sprite=coin> (the sprite of that name stands in the line)  <sprite=0> (the sprite "text-0")
//   <lt> (a "<" that begins no mark)
// Anything else in angle brackets stands as it is written. An emoji is the sprite "emoji-1f495", by the number of its
// first code point; one without a sprite comes from the typeface for emoji.
#pragma once

#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "engine/draw/Sprite.h"
#include "engine/text/Font.h"

namespace Corvana::Engine {

// A run of characters that look alike, or one picture.
struct TextRun {
  std::string_view text;  // in the text that was read, for as long as that stays; none for a picture
  SpriteRef picture;
  FontWeight weight = FontWeight::Normal;
  float size = 0;
  float raise = 0;               // in units
  std::optional<Colour> colour;  // else the text's own
  int link = -1;                 // which one of the links

  bool IsLineEnd() const { return text == "\n"; }
};

struct MarkedText {
  std::vector<TextRun> runs;
  std::vector<std::string> links;  // their names, in order
};

// Weight and size are those of text without a mark.
void ReadMarkup(std::string_view text, FontWeight weight, float size, MarkedText& marked);

std::string EscapeMarkup(std::string_view text);  // for what a player typed: it is shown as it stands

}  // namespace Corvana::Engine
