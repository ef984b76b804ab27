#include "engine/text/Font.h"

#include <ft2build.h>
#include FT_FREETYPE_H
#include FT_GLYPH_H
#include FT_STROKER_H
#include FT_TRUETYPE_TABLES_H
#include <hb-ft.h>
#include <hb.h>

#include <algorithm>
#include <cmath>

#include "engine/base/Errors.h"
#include "engine/base/Files.h"
#include "engine/base/Text.h"

namespace Corvana::Engine {
namespace {

constexpr float kFine = 64;  // the drawing library counts in 64ths of a pixel

template <auto End>
struct Ender {
  void operator()(auto* object) const { End(object); }
};
template <class T, auto End>
using Owned = std::unique_ptr<T, Ender<End>>;

FT_Library Library() {
  static const Owned<FT_LibraryRec_, FT_Done_FreeType> library = [] {
    FT_Library made = nullptr;
    if (FT_Init_FreeType(&made)) throw GameError("the subset can't be drawn");
    return Owned<FT_LibraryRec_, FT_Done_FreeType>(made);
  }();
  return library.get();
}

FT_Pos Fine(float pixels) { return std::lround(pixels * kFine); }

// Lays another picture of the same glyph over this one; both grow to what they need together.
void LayOver(GlyphBitmap& picture, const FT_BitmapGlyph drawn) {
  const FT_Bitmap& bitmap = drawn->bitmap;
  if (bitmap.width == 0 || bitmap.rows == 0) return;
  const int width = static_cast<int>(bitmap.width), height = static_cast<int>(bitmap.rows);
  GlyphBitmap both;
  if (picture.cover.empty()) {
    both = {width, height, drawn->left, drawn->top, {}};
  } else {
    both.left = std::min(picture.left, drawn->left);
    both.top = std::max(picture.top, drawn->top);
    both.width = std::max(picture.left + picture.width, drawn->left + width) - both.left;
    both.height = both.top - std::min(picture.top - picture.height, drawn->top - height);
  }
  both.cover.resize(static_cast<size_t>(both.width) * both.height);
  const auto add = [&](const uint8_t* rows, int pitch, int fromWidth, int fromHeight, int left, int top) {
    for (int y = 0; y < fromHeight; ++y) {
      uint8_t* to = &both.cover[static_cast<size_t>(y + both.top - top) * both.width + (left - both.left)];
      for (int x = 0; x < fromWidth; ++x) to[x] = std::max(to[x], rows[y * pitch + x]);
    }
  };
  if (!picture.cover.empty()) {
    add(picture.cover.data(), picture.width, picture.width, picture.height, picture.left, picture.top);
  }
  add(bitmap.buffer, bitmap.pitch, width, height, drawn->left, drawn->top);
  picture = std::move(both);
}

// A rim may close the eye of an "8" but for a speck, which looks like dirt: such specks are filled.
void CloseSpecks(GlyphBitmap& picture, float largest) {
  enum : uint8_t { Unseen, Seen };
  std::vector<uint8_t> state(picture.cover.size(), Unseen);
  std::vector<int> area;
  for (int start = 0; start < static_cast<int>(state.size()); ++start) {
    if (state[start] == Seen || picture.cover[start] == 255) continue;
    area.assign(1, start);
    state[start] = Seen;
    bool isInside = true;
    int open = 0;
    for (size_t i = 0; i < area.size(); ++i) {
      const int x = area[i] % picture.width, y = area[i] / picture.width;
      open += 255 - picture.cover[area[i]];
      const auto visit = [&](int nextX, int nextY) {
        if (nextX < 0 || nextY < 0 || nextX >= picture.width || nextY >= picture.height) {
          isInside = false;
          return;
        }
        const int next = nextY * picture.width + nextX;
        if (state[next] == Seen || picture.cover[next] == 255) return;
        state[next] = Seen;
        area.push_back(next);
      };
      visit(x - 1, y);
      visit(x + 1, y);
      visit(x, y - 1);
      visit(x, y + 1);
    }
    if (!isInside || static_cast<float>(open) > 255 * largest) continue;
    for (const int pixel : area) picture.cover[pixel] = 255;
  }
}

// The average of the pixels up to `reach` away, along one line of a picture.
void SmearLine(uint8_t* line, int count, int step, int reach, std::vector<uint8_t>& copy) {
  copy.resize(static_cast<size_t>(count));
  for (int i = 0; i < count; ++i) copy[i] = line[i * step];
  int sum = 0;
  for (int i = 0; i < std::min(reach, count); ++i) sum += copy[i];
  for (int i = 0; i < count; ++i) {
    if (i + reach < count) sum += copy[i + reach];
    if (i - reach - 1 >= 0) sum -= copy[i - reach - 1];
    line[i * step] = static_cast<uint8_t>(sum / (2 * reach + 1));
  }
}

void Soften(GlyphBitmap& picture, float softness) {
  constexpr int kRounds = 3;  // three plain averages look like a natural blur
  const int reach = std::max(1, static_cast<int>(std::lround(softness / kRounds)));
  const int border = reach * kRounds;
  GlyphBitmap soft{
      picture.width + 2 * border, picture.height + 2 * border, picture.left - border, picture.top + border, {}};
  soft.cover.resize(static_cast<size_t>(soft.width) * soft.height);
  for (int y = 0; y < picture.height; ++y) {
    std::copy_n(&picture.cover[static_cast<size_t>(y) * picture.width], picture.width,
                &soft.cover[static_cast<size_t>(y + border) * soft.width + border]);
  }
  std::vector<uint8_t> copy;
  for (int round = 0; round < kRounds; ++round) {
    for (int y = 0; y < soft.height; ++y) {
      SmearLine(&soft.cover[static_cast<size_t>(y) * soft.width], soft.width, 1, reach, copy);
    }
    for (int x = 0; x < soft.width; ++x) SmearLine(&soft.cover[x], soft.height, soft.width, reach, copy);
  }
  picture = std::move(soft);
}

}  // namespace

struct Font::File {
  std::string name;
  bool isForOtherScripts = false;
  std::string bytes = {};  // both libraries read from here as long as the font lives
  Owned<FT_FaceRec_, FT_Done_Face> face = {};
  Owned<hb_font_t, hb_font_destroy> spacing = {};

  bool Has(char32_t codePoint) {
    const bool isLetter = (codePoint >= 0x180 && codePoint < 0x2000) || (codePoint >= 0x2E80 && codePoint < 0xFB00);
    if (isForOtherScripts && !isLetter) return false;  // between them lie signs, which are emoji here
    if (!face) Open();
    return FT_Get_Char_Index(face.get(), codePoint) != 0;
  }
  void Open() {
    const std::string path = Files::AssetPath("fonts/" + name);
    auto read = Files::Read(path);
    if (!read) throw MissingError("no font " + path);
    bytes = std::move(*read);
    FT_Face opened = nullptr;
    if (FT_New_Memory_Face(Library(), reinterpret_cast<const FT_Byte*>(bytes.data()),
                           static_cast<FT_Long>(bytes.size()), 0, &opened)) {
      throw FormatError(path + " is no font");
    }
    face.reset(opened);
    const Owned<hb_face_t, hb_face_destroy> tables(hb_ft_face_create(opened, nullptr));
    spacing.reset(hb_font_create(tables.get()));  // in the font's own units
  }
};

Font& Font::Of(FontWeight weight) {
  Library();  // made before the fonts, it outlives them
  static std::unique_ptr<Font> fonts[2];
  auto& font = fonts[static_cast<size_t>(weight)];
  if (!font) font.reset(new Font(weight));
  return *font;
}

Font::Font(FontWeight weight) : weight(weight) {
  const std::string name = weight == FontWeight::Bold ? "700" : "600";
  for (const char* subset : {"latin", "latin-ext"}) {
    files.push_back(std::make_unique<File>(File{std::string("fredoka-") + subset + "-" + name + "-normal.woff"}));
    files.back()->Open();
  }
  files.push_back(std::make_unique<File>(File{"wqy-microhei.ttc", true}));  // large, and rarely needed: opened then
  const FT_Face face = files[0]->face.get();
  const auto em = static_cast<float>(face->units_per_EM);
  ascent = static_cast<float>(face->ascender) / em;
  descent = static_cast<float>(-face->descender) / em;
  const auto* measures = static_cast<const TT_OS2*>(FT_Get_Sfnt_Table(face, FT_SFNT_OS2));
  capitalHeight = measures && measures->sCapHeight > 0 ? static_cast<float>(measures->sCapHeight) / em : 0.7f;
}

Font::~Font() = default;

size_t Font::FileFor(char32_t codePoint) const {
  for (size_t i = 0; i < files.size(); ++i) {
    if (files[i]->Has(codePoint)) return i;
  }
  return 0;  // whose shape number 0 is the box
}

bool Font::Has(char32_t codePoint) const { return files[FileFor(codePoint)]->Has(codePoint); }

void Font::Place(std::string_view text, std::vector<PlacedGlyph>& glyphs) const {
  static const Owned<hb_buffer_t, hb_buffer_destroy> buffer(hb_buffer_create());
  for (size_t begin = 0; begin < text.size();) {
    size_t end = begin;
    const size_t file = FileFor(NextCodePoint(text, end));
    for (size_t next = end; next < text.size(); end = next) {
      if (FileFor(NextCodePoint(text, next)) != file) break;
    }
    hb_buffer_clear_contents(buffer.get());
    hb_buffer_add_utf8(buffer.get(), text.data(), static_cast<int>(text.size()), static_cast<unsigned>(begin),
                       static_cast<int>(end - begin));
    hb_buffer_set_direction(buffer.get(), HB_DIRECTION_LTR);
    hb_buffer_set_script(buffer.get(), HB_SCRIPT_LATIN);
    hb_shape(files[file]->spacing.get(), buffer.get(), nullptr, 0);

    unsigned count = 0;
    const hb_glyph_info_t* infos = hb_buffer_get_glyph_infos(buffer.get(), &count);
    const hb_glyph_position_t* places = hb_buffer_get_glyph_positions(buffer.get(), &count);
    const float em = 1.0f / static_cast<float>(files[file]->face->units_per_EM);
    for (unsigned i = 0; i < count; ++i) {
      const GlyphId shape{weight, static_cast<uint8_t>(file), static_cast<uint16_t>(infos[i].codepoint)};
      glyphs.push_back({shape, infos[i].cluster, static_cast<float>(places[i].x_advance) * em,
                        static_cast<float>(places[i].x_offset) * em, static_cast<float>(places[i].y_offset) * em});
    }
    begin = end;
  }
}

GlyphBitmap Font::Draw(GlyphId shape, const GlyphStyle& look) const {
  const FT_Face face = files[shape.file]->face.get();
  GlyphBitmap picture;
  FT_Set_Char_Size(face, 0, std::max<FT_Pos>(Fine(look.size), 1), 0, 0);
  if (FT_Load_Glyph(face, shape.number, FT_LOAD_NO_HINTING | FT_LOAD_NO_BITMAP)) return picture;
  if (files[shape.file]->isForOtherScripts) FT_Outline_Embolden(&face->glyph->outline, Fine(look.size) / 16);
  FT_Outline_Translate(&face->glyph->outline, Fine(look.shift), 0);

  const auto lay = [&](bool asRim) {
    FT_Glyph glyph = nullptr;
    if (FT_Get_Glyph(face->glyph, &glyph)) return;
    if (asRim) {
      FT_Stroker stroker = nullptr;
      if (!FT_Stroker_New(Library(), &stroker)) {
        FT_Stroker_Set(stroker, Fine(look.rim), FT_STROKER_LINECAP_ROUND, FT_STROKER_LINEJOIN_ROUND, 0);
        FT_Glyph_Stroke(&glyph, stroker, 1);
        FT_Stroker_Done(stroker);
      }
    }
    if (!FT_Glyph_To_Bitmap(&glyph, FT_RENDER_MODE_NORMAL, nullptr, 1)) {
      LayOver(picture, reinterpret_cast<FT_BitmapGlyph>(glyph));
    }
    FT_Done_Glyph(glyph);
  };
  lay(false);
  if (look.rim > 0) {
    lay(true);
    CloseSpecks(picture, 2 * look.rim * look.rim);
  }
  if (look.softness > 0 && !picture.cover.empty()) Soften(picture, look.softness);
  return picture;
}

}  // namespace Corvana::Engine
