// Draws sprites from their sources, for those who make them.
#include <algorithm>
#include <cmath>
#include <cstdio>
#include <cstdlib>
#include <iostream>

#include "Content.h"
#include "Picture.h"
#include "engine/base/Errors.h"
#include "engine/base/Palette.h"

namespace {
using namespace Corvana;
using namespace Corvana::Pack;
namespace fs = std::filesystem;

// ShowGuide prints the palette right behind the last line, so "The colours:" has to stay at the
// end. The string is raw: blanks and line breaks reach the terminal as they stand here.
constexpr const char* kGuide = R"(draw: makes a PNG of sprites, straight from their sources

  build/draw cube-1-front -o cube.png              one sprite
  build/draw cube-1-front cube-2-front -o some.png several, side by side with their names
  build/draw src/pieces/content -o all.png         all sprites of a folder or of a file
  build/draw cube-front colour=red -o shape.png    a shape, with its parameters
    --scale 1.5      pixels for each interface unit (1)
    --sheet          on a neutral ground and with its name, one sprite too
    --source FOLDER  where the features lie (src)

A SPRITE is a file NAME.svg below src/FEATURE/content/BUNDLE/; folders below BUNDLE are yours to arrange. The name must
be the only one in the whole game. The drawing's width and height are interface units: the screen is 720 wide and 1280
high. Leave room for shadows inside the drawing: what lies outside is cut off. Words are no part of a drawing: the game
writes them over it, in the player's language.

COLOURS are named, never written as numbers: fill="{red-light}". Each family has four tones, lightest, light, full and
deep: {red-lightest} {red-light} {red} {red-deep}. All names are at the end of this text.

ON THE ROOT ELEMENT of a drawing:
  data-borders="20 20 16 24"   left, right, top and bottom rim that keep their size when the sprite is stretched (for
                               buttons, cards, gauges; keep the middle plain)
  data-pivot="0.5 0"           the point that stands on the sprite's place, from the lower left corner; else the middle

SHAPES are drawings with parameters, in a folder named "shapes" of any feature's content. Every drawing can use them:
  <shape name="symbol-heart" x="10" y="10" width="40" height="40" colour="white"/>
  x, y, width, height, transform, opacity, filter, clip-path and mask place it; width alone or height alone keeps its
  proportions. Everything else is a parameter. Its ids never clash with others.
Inside the shape:
  fill="{colour}"              the parameter; where it names a colour of the palette, that colour
  fill="{{colour}-light}"      another tone of the same family
  <shape name="symbol-{symbol}" colour="{{colour}-deep}"/>   parameters choose shapes, and are handed on by name
  data-defaults="mood=happy size=40"                         on the root: parameters that may be left out
Width, height, viewBox, data-borders and data-pivot of a shape may use parameters too.

SPRITES FROM SHAPES are listed in files NAME.sprites, a line for each; # begins a line that isn't read:
  cube-1-front: cube-front colour=red symbol=heart
  (a value with spaces stands in double quotes)
One line can make many sprites: one for each group of parameters, and one for each of the values between bars:
  each red: colour=red symbol=heart
  each blue: colour=blue symbol=drop
  cube-{each}-{side}: cube-{side} side=front|back
Large pictures that are shown one at a time (a photograph, a portrait) are listed in files NAME.pictures, just so: each
becomes an image file that the game reads when it shows it.

What is wrong is told as "file:line: what". All sides of the game use the same sources: the build draws each sprite at
1.5, 1 and 0.75 pixels for a unit. So keep lines at least 2 units thick, and look at --scale 0.75 too.

The colours:
)";

// What the command line asks for. A name may be a sprite, a shape, a folder or a file; Choose
// finds out which. The parameters are handed to shapes only, since a listed sprite comes with its
// own source. An empty `out` means that -o wasn't given.
struct Wishes {
  std::vector<std::string> names;
  Parameters parameters;
  std::string source = "src", out;
  float scale = 1;
  bool sheet = false;
};

// Options, parameters and names may come in any order. Whatever begins with "-" is settled before
// "=" is looked for, so "--scale=2" is refused as unknown instead of becoming a parameter.
Wishes ReadArguments(int count, char** arguments) {
  Wishes wishes;
  // Moves the loop's own index on, so that the value isn't read again as a word of its own.
  const auto value = [&](int& i) -> std::string {
    if (i + 1 >= count) throw Engine::ArgumentError(std::string(arguments[i]) + " needs a value");
    return arguments[++i];
  };
  for (int i = 1; i < count; ++i) {
    const std::string word = arguments[i];
    if (word == "-o") {
      wishes.out = value(i);
    } else if (word == "--scale") {
      // Text without a number becomes 0 here and is refused by the range below. The range is asked
      // for positively and then negated, because a NaN fails every comparison and so is refused,
      // too.
      wishes.scale = std::strtof(value(i).c_str(), nullptr);
      if (!(wishes.scale > 0 && wishes.scale <= 20)) throw Engine::ArgumentError("--scale must be from 0 to 20");
    } else if (word == "--sheet") {
      wishes.sheet = true;
    } else if (word == "--source") {
      wishes.source = value(i);
    } else if (word.starts_with('-')) {
      throw Engine::ArgumentError("unknown: " + word + " (--help tells what there is)");
    } else if (word.find('=') != std::string::npos) {
      // Only the first "=" divides: "text=a=b" sets `text` to "a=b". A parameter that is given
      // twice keeps its last value.
      const size_t equals = word.find('=');
      wishes.parameters[word.substr(0, equals)] = word.substr(equals + 1);
    } else {
      wishes.names.push_back(word);
    }
  }
  if (wishes.out.empty()) throw Engine::ArgumentError("-o says where the picture goes (--help tells the rest)");
  return wishes;
}

// Compares whole parts of the path, not letters: seen from src/cube, src/cube/a.svg is "a.svg",
// but src/cubes/a.svg is "../cubes/a.svg" and lies outside. A file compared with itself gives ".",
// so naming a single file works as well. Both paths are made absolute first, so that relative and
// absolute ones can be mixed.
bool LiesBelow(const std::string& file, const std::string& folder) {
  const fs::path inside =
      fs::absolute(file).lexically_normal().lexically_relative(fs::absolute(folder).lexically_normal());
  return !inside.empty() && *inside.begin() != "..";
}

// Without names, all sprites are chosen. Otherwise each name is tried as a sprite, then as a
// shape, then as a path, so a sprite wins over a folder of the same name. The order of the names
// is kept, and what is named twice is drawn twice.
std::vector<SpriteSource> Choose(const Drawings& drawings, const Wishes& wishes) {
  std::vector<SpriteSource> chosen;
  if (wishes.names.empty()) return drawings.Sprites();
  for (const std::string& name : wishes.names) {
    if (const SpriteSource* sprite = drawings.FindSprite(name)) {
      chosen.push_back(*sprite);
    } else if (drawings.HasShape(name)) {
      // A shape has no entry among the sprites, so one is made up for it here, with the parameters
      // of the command line.
      chosen.push_back({name, "shape", 1, name, wishes.parameters, false});
    } else if (fs::exists(name)) {
      const size_t before = chosen.size();
      std::copy_if(drawings.Sprites().begin(), drawings.Sprites().end(), std::back_inserter(chosen),
                   [&](const SpriteSource& sprite) { return LiesBelow(sprite.file, name); });
      // Only what this name added counts: sprites chosen by earlier names must not hide that this
      // folder has none.
      if (chosen.size() == before) throw Engine::MissingError("there is no sprite in " + name);
    } else {
      throw Engine::MissingError("there is no sprite, shape, folder or file named " + name);
    }
  }
  return chosen;
}

// A drawn sprite and the upper left corner that MakeSheet gives it, in pixels of the sheet.
struct Placed {
  std::string name;
  Picture picture;
  double x = 0, y = 0;
};

// Rows from left to right, as wide as high on the whole.
Picture MakeSheet(std::vector<Placed>& sprites) {
  // All in pixels. kLetter is the width reckoned for a letter of the 12 pixel font set below, so
  // that a long name widens its place and doesn't run into the next; change the two together.
  constexpr double kGap = 20, kLabel = 18, kLetter = 7.2;
  const auto widthOf = [&](const Placed& sprite) {
    return std::max<double>(cairo_image_surface_get_width(sprite.picture.get()),
                            static_cast<double>(sprite.name.size()) * kLetter);
  };
  double area = 0, widest = 0;
  for (const Placed& sprite : sprites) {
    area += (widthOf(sprite) + kGap) * (cairo_image_surface_get_height(sprite.picture.get()) + kLabel + kGap);
    widest = std::max(widest, widthOf(sprite));
  }
  // The root of the area would be the side of a square; the fifth on top makes up for rows that
  // don't fill. Four sprites of 100 x 100 with short names take 4 * 120 * 138 = 66240, which gives
  // about 349: two fit in a row, and the third would need 380. The widest sprite fits in any case.
  const double wanted = std::max(widest + 2 * kGap, std::sqrt(area) * 1.2 + 2 * kGap);
  double x = kGap, y = kGap, rowHeight = 0, right = 0;
  for (Placed& sprite : sprites) {
    // The first sprite of a row stays where it is, so no row is left empty.
    if (x > kGap && x + widthOf(sprite) + kGap > wanted) {
      x = kGap;
      y += rowHeight + kLabel + kGap;
      rowHeight = 0;
    }
    sprite.x = x;
    sprite.y = y;
    x += widthOf(sprite) + kGap;
    // `x` already includes the gap behind the sprite, which becomes the right margin of the sheet.
    right = std::max(right, x);
    rowHeight = std::max<double>(rowHeight, cairo_image_surface_get_height(sprite.picture.get()));
  }
  Picture sheet(cairo_image_surface_create(CAIRO_FORMAT_ARGB32, static_cast<int>(std::ceil(right)),
                                           static_cast<int>(std::ceil(y + rowHeight + kLabel + kGap))));
  cairo_t* context = cairo_create(sheet.get());
  cairo_set_source_rgb(context, 0.46, 0.44, 0.52);
  cairo_paint(context);
  cairo_select_font_face(context, "monospace", CAIRO_FONT_SLANT_NORMAL, CAIRO_FONT_WEIGHT_NORMAL);
  cairo_set_font_size(context, 12);
  for (const Placed& sprite : sprites) {
    cairo_set_source_surface(context, sprite.picture.get(), sprite.x, sprite.y);
    cairo_paint(context);
    // The picture has just replaced the colour as the source, so white must be set anew for each
    // name.
    cairo_set_source_rgb(context, 1, 1, 1);
    // Cairo places text by its baseline: 14 down leaves 4 of the kLabel strip for letters that
    // reach below it.
    cairo_move_to(context, sprite.x, sprite.y + cairo_image_surface_get_height(sprite.picture.get()) + 14);
    cairo_show_text(context, sprite.name.c_str());
  }
  cairo_destroy(context);
  return sheet;
}

void ShowGuide() {
  std::cout << kGuide;
  size_t column = 0;
  // Four colours to a line. The guide goes through cout and this through printf; they come out in
  // order as long as the two streams stay synchronised, which is the default.
  for (const auto& [name, hex] : Engine::Palette()) {
    std::printf("  %-16s%s%s", std::string(name).c_str(), std::string(hex).c_str(), ++column % 4 == 0 ? "\n" : "");
  }
  std::printf("\n");
}

}  // namespace

// A sprite that can't be drawn is reported and left out, and the others are still written, but the
// exit code is then 1. Any other exception, such as one for a wrong argument or an unknown name,
// ends the run without a picture.
int main(int count, char** arguments) {
  try {
    if (count < 2 || std::string_view(arguments[1]) == "--help") {
      ShowGuide();
      return 0;
    }
    const Wishes wishes = ReadArguments(count, arguments);
    const Content content = FindContent(wishes.source);
    std::vector<Placed> pictures;
    bool failed = false;
    for (const SpriteSource& sprite : Choose(content.drawings, wishes)) {
      try {
        pictures.push_back({sprite.name, Render(content.drawings.Draw(sprite), wishes.scale)});
      } catch (const Engine::GameError& error) {
        std::cerr << error.what() << "\n";
        failed = true;
      }
    }
    if (pictures.empty()) {
      if (!failed) std::cerr << "there is nothing to draw\n";
      return 1;
    }
    // A single sprite is saved bare, without ground, margin or name, unless --sheet asks for them.
    // From here on there is at least one picture, which both ways rely on.
    const bool alone = pictures.size() == 1 && !wishes.sheet;
    SavePng(alone ? std::move(pictures[0].picture) : MakeSheet(pictures), wishes.out);
    return failed ? 1 : 0;
  } catch (const std::exception& error) {
    std::cerr << error.what() << "\n";
    return 1;
  }
}
