/*
 * Draws an emoji from a colour typeface, shrinks it to half and wraps it as a sprite. The typeface
 * is opened at the first call and then kept, while sprites are shared only as long as someone
 * holds them.
 */
#include "engine/text/Emoji.h"

#include <ft2build.h>
#include FT_FREETYPE_H

#include <map>
#include <vector>

#include "engine/base/Errors.h"
#include "engine/base/Files.h"

namespace Corvana::Engine {
namespace {

// It holds its pictures in one size. The file is large, and is read as far as it is needed.
class EmojiTypeface {
 public:
  EmojiTypeface() {
    const std::string path = Files::AssetPath("fonts/NotoColorEmoji.ttf");
    if (FT_Init_FreeType(&library) || FT_New_Face(library, path.c_str(), 0, &face) || FT_Select_Size(face, 0)) {
      // Frees the face along with the library. The destructor does not run after a throw.
      FT_Done_FreeType(library);
      throw MissingError("no typeface " + path);
    }
  }
  ~EmojiTypeface() { FT_Done_FreeType(library); }
  EmojiTypeface(const EmojiTypeface&) = delete;

  // The bitmap belongs to the face and holds only until the next Draw.
  const FT_Bitmap* Draw(char32_t codePoint) {
    const FT_UInt glyph = FT_Get_Char_Index(face, codePoint);
    const bool isDrawn = glyph != 0 && FT_Load_Glyph(face, glyph, FT_LOAD_COLOR) == 0;
    return isDrawn && face->glyph->bitmap.pixel_mode == FT_PIXEL_MODE_BGRA ? &face->glyph->bitmap : nullptr;
  }

 private:
  FT_Library library = nullptr;
  FT_Face face = nullptr;
};

// At half its size, which is about what a chat shows: a texture that is shrunk further looks ragged.
std::shared_ptr<Texture> TextureOfEmoji(const FT_Bitmap& bitmap) {
  // An odd last row or column is dropped: 137 wide becomes 68.
  const int width = static_cast<int>(bitmap.width / 2), height = static_cast<int>(bitmap.rows / 2);
  std::vector<uint8_t> pixels;
  for (int y = 0; y < height; ++y) {
    for (int x = 0; x < width; ++x) {
      // Four bytes a pixel, so 8 * x steps over two: each new pixel is the average of a square of
      // four.
      const uint8_t *upper = bitmap.buffer + 2 * y * bitmap.pitch + 8 * x, *lower = upper + bitmap.pitch;
      // From blue, green, red, alpha to red, green, blue, alpha.
      for (const int channel : {2, 1, 0, 3}) {
        pixels.push_back(
            static_cast<uint8_t>((upper[channel] + upper[channel + 4] + lower[channel] + lower[channel + 4]) / 4));
      }
    }
  }
  const auto texture = Texture::Make(width, height, pixels);
  // Keeps its own copy of the pixels, as the bitmap is gone by then.
  texture->SetRestore([=](Texture& emptied) { emptied.Update(0, 0, width, height, pixels); });
  return texture;
}

}  // namespace

SpriteRef EmojiSprite(char32_t codePoint) {
  static EmojiTypeface typeface;
  // Weak, so that the map does not keep unused textures alive.
  static std::map<char32_t, std::weak_ptr<const Sprite>> inUse;
  if (SpriteRef known = inUse[codePoint].lock()) return known;
  const FT_Bitmap* bitmap = typeface.Draw(codePoint);
  if (!bitmap) return nullptr;
  const auto sprite = std::make_shared<Sprite>();
  sprite->texture = TextureOfEmoji(*bitmap);
  sprite->area = {0, 0, 1, 1};
  // The full size, though the texture has half as many pixels each way.
  sprite->size = {static_cast<float>(bitmap->width), static_cast<float>(bitmap->rows)};
  inUse[codePoint] = sprite;
  return sprite;
}

}  // namespace Corvana::Engine
