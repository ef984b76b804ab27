// The game's pictures as they are written: SVG drawings with palette colours for tokens, and shapes, which are drawings
// with parameters. What is wrong in one of them is thrown as a FormatError that begins with "file:line: ".
#pragma once

#include <filesystem>
#include <map>
#include <string>
#include <string_view>
#include <vector>

#include "engine/base/Maths.h"

namespace Corvana::Pack {

using Parameters = std::map<std::string, std::string, std::less<>>;

// Where a sprite is written: a drawing of its own, or a line that names a shape.
struct SpriteSource {
  std::string name;
  std::string file;
  int line = 1;
  std::string shape;  // none for a drawing of its own
  Parameters parameters;
  bool isPicture = false;  // becomes an image file in its bundle, in place of an area of a texture page
};

// A plain SVG text, every token and shape replaced, and what its root element says about the sprite.
struct Drawing {
  std::string svg;
  float width = 0, height = 0;  // in interface units
  Engine::Vec2 pivot{0.5f, 0.5f};
  float left = 0, right = 0, top = 0, bottom = 0;  // the borders that keep their width when the sprite is stretched
};

// One word is "name=value"; a value with spaces stands in double quotes. Throws FormatError without a place.
Parameters ReadParameters(std::string_view text);

class Drawings {
 public:
  void AddShape(const std::filesystem::path& file);  // an .svg file
  void AddSprite(const std::filesystem::path& file);
  void AddSpriteList(const std::filesystem::path& file);  // a .sprites or .pictures file

  const std::vector<SpriteSource>& Sprites() const { return sprites; }
  const SpriteSource* FindSprite(std::string_view name) const;
  bool HasShape(std::string_view name) const { return shapes.contains(name); }

  Drawing Draw(const SpriteSource& sprite) const;

 private:
  void AddEveryValue(SpriteSource sprite);
  void Add(SpriteSource sprite);

  struct Source {
    std::string file;
    std::string text;
  };
  friend class Composer;
  std::map<std::string, Source, std::less<>> shapes;
  std::map<std::string, Source, std::less<>> ownDrawings;
  std::vector<SpriteSource> sprites;
  std::map<std::string, size_t, std::less<>> spritesByName;
};

}  // namespace Corvana::Pack
