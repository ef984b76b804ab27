/*
 * Turns text into placed glyphs, and glyphs into pictures of their coverage. Each weight has one
 * Font with an ordered list of files; the first that has a character serves it, and its index goes
 * into the GlyphId that Draw looks up later. Place splits the text into runs of one file and has
 * HarfBuzz shape them, in ems. Draw has FreeType render one shape in pixels, then grows the rim,
 * fills specks and softens, in that order. The faces and the HarfBuzz buffer are shared, so calls
 * must not overlap.
 */
#include "engine/text/Font.h"

#include <ft2build.h>
#include FT_FREETYPE_H
#include FT_OUTLINE_H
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

// The ending function is part of the type, so an owner needs no deleter passed in. `auto` takes
// functions that return an error code as well as those that return nothing.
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

constexpr int kBlock = 8;  // pixels that are worked on at once

GlyphBitmap PictureOf(const FT_GlyphSlotRec& drawn) {
  const FT_Bitmap& bitmap = drawn.bitmap;
  GlyphBitmap picture{
      static_cast<int>(bitmap.width), static_cast<int>(bitmap.rows), drawn.bitmap_left, drawn.bitmap_top, {}};
  for (unsigned y = 0; y < bitmap.rows; ++y) {
    // FreeType's rows lie `pitch` bytes apart, which may be more than the width, so each is copied
    // alone.
    const uint8_t* row = bitmap.buffer + static_cast<ptrdiff_t>(y) * bitmap.pitch;
    picture.cover.insert(picture.cover.end(), row, row + bitmap.width);
  }
  return picture;
}

// How much of each pixel a disc covers, row by row in whole blocks; below 0 outside of it.
std::vector<int16_t> Disc(float radius, int side, int blocks) {
  // With the highest cover of 255 added, -255 gives 0, so the padding columns of a block never
  // raise a pixel.
  std::vector<int16_t> disc(static_cast<size_t>(side) * blocks * kBlock, -255);
  const int middle = side / 2;
  for (int y = 0; y < side; ++y) {
    for (int x = 0; x < side; ++x) {
      const float away = std::hypot(static_cast<float>(x - middle), static_cast<float>(y - middle));
      // Falls by 255 for each pixel of distance. With a radius of 2.5, a pixel 3 to the side gets
      // -128; a full glyph pixel adds its 255 and leaves 127 there, about half covered. With the
      // cover added, 16 bits suffice up to a radius of 127.
      disc[static_cast<size_t>(y) * blocks * kBlock + x] = static_cast<int16_t>(std::lround(255 * (radius - away)));
    }
  }
  return disc;
}

// What lies within `rim` of the glyph. A pixel that the glyph covers in part tells how far its edge is, and so each
// pixel of the edge is the middle of a disc; the discs together are the grown glyph.
GlyphBitmap Grown(const GlyphBitmap& glyph, float rim) {
  const int reach = static_cast<int>(std::ceil(rim)), side = 2 * reach + 1;
  const int blocks = (side + kBlock - 1) / kBlock;
  const std::vector<int16_t> disc = Disc(rim, side, blocks);
  GlyphBitmap grown{glyph.width + 2 * reach, glyph.height + 2 * reach, glyph.left - reach, glyph.top + reach, {}};
  const int pitch = grown.width + kBlock;  // a disc's last block may stand over
  std::vector<int16_t> field(static_cast<size_t>(pitch) * grown.height + kBlock);
  const auto coverAt = [&](int x, int y) -> int {
    return x < 0 || y < 0 || x >= glyph.width || y >= glyph.height ? 0 : glyph.cover[y * glyph.width + x];
  };
  for (int y = 0; y < glyph.height; ++y) {
    for (int x = 0; x < glyph.width; ++x) {
      const int cover = glyph.cover[y * glyph.width + x];
      if (cover == 0) continue;
      if (cover == 255) {
        // The discs of the edge may not reach the inside of a thick stroke, so a full pixel marks
        // its own place. With ink on all four sides it then needs no disc.
        field[(y + reach) * pitch + x + reach] = 255;
        if (coverAt(x - 1, y) && coverAt(x + 1, y) && coverAt(x, y - 1) && coverAt(x, y + 1)) continue;
      }
      const int16_t* from = disc.data();
      for (int row = 0; row < side; ++row) {
        // The disc's corner goes here: the field is shifted by `reach`, which puts the disc's
        // middle on the glyph's pixel.
        int16_t* to = &field[(y + row) * pitch + x];
        for (int block = 0; block < blocks; ++block, from += kBlock, to += kBlock) {
          for (int i = 0; i < kBlock; ++i) {
            const int16_t here = static_cast<int16_t>(from[i] + cover);
            // The highest value wins; a sum would fill the soft outer edge wherever discs overlap.
            to[i] = to[i] > here ? to[i] : here;
          }
        }
      }
    }
  }
  grown.cover.resize(static_cast<size_t>(grown.width) * grown.height);
  for (int y = 0; y < grown.height; ++y) {
    for (int x = 0; x < grown.width; ++x) {
      grown.cover[y * grown.width + x] = static_cast<uint8_t>(std::min<int>(field[y * pitch + x], 255));
    }
  }
  return grown;
}

// A rim may close the eye of an "8" but for a speck, which looks like dirt: such specks are filled.
void CloseSpecks(GlyphBitmap& picture, float largest) {
  constexpr int kShut = 192;  // the mouth of a "C" closes but for a thin seam
  enum : uint8_t { Unseen, Inside, Outside };
  std::vector<uint8_t> state(picture.cover.size(), Unseen);
  for (int row = 0; row < picture.height; ++row) {  // most of the outside is seen from the sides
    int left = row * picture.width, right = left + picture.width - 1;
    for (; left <= right && picture.cover[left] < kShut; ++left) state[left] = Outside;
    for (; left <= right && picture.cover[right] < kShut; --right) state[right] = Outside;
  }
  std::vector<int> area;
  for (int start = 0; start < static_cast<int>(state.size()); ++start) {
    if (picture.cover[start] >= kShut || state[start] != Unseen) continue;
    // List and queue in one: the loop reads on while `visit` appends. Pixels are marked when
    // appended, so none enters twice.
    area.assign(1, start);
    state[start] = Inside;
    bool isInside = true;
    int open = 0;
    for (size_t i = 0; i < area.size(); ++i) {
      const int x = area[i] % picture.width, y = area[i] / picture.width;
      open += 255 - picture.cover[area[i]];
      const auto visit = [&](int nextX, int nextY) {
        const int next = nextY * picture.width + nextX;
        if (nextX < 0 || nextY < 0 || nextX >= picture.width || nextY >= picture.height || state[next] == Outside) {
          isInside = false;
        } else if (state[next] == Unseen && picture.cover[next] < kShut) {
          state[next] = Inside;
          area.push_back(next);
        }
      };
      visit(x - 1, y);
      visit(x + 1, y);
      visit(x, y - 1);
      visit(x, y + 1);
    }
    // Missing cover is weighed, not pixels: 20 pixels with a cover of 100 lack 3100, which is
    // within the 4590 that a `largest` of 18 allows.
    const bool isSpeck = isInside && static_cast<float>(open) <= 255 * largest;
    for (const int pixel : area) {
      if (!isInside) state[pixel] = Outside;
      // The ring around each pixel is filled too, as its cover may be as low as 192 and would
      // leave a faint outline. The square needs no bounds check: an area at the picture's border
      // isn't inside.
      for (int row = -1; isSpeck && row <= 1; ++row)
        std::fill_n(&picture.cover[pixel + row * picture.width - 1], 3, 255);
    }
  }
}

// Averages three times along the rows, then three times down the columns. A softness of 6 gives a
// reach of 2, windows of 5 pixels and a border of 6, as far as three rounds carry ink.
void Soften(GlyphBitmap& picture, float softness) {
  constexpr int kRounds = 3;  // three plain averages look like a natural blur
  const int reach = std::max(1, static_cast<int>(std::lround(softness / kRounds)));
  const int border = reach * kRounds;
  GlyphBitmap soft{
      picture.width + 2 * border, picture.height + 2 * border, picture.left - border, picture.top + border, {}};
  // Rows lie behind each other with nothing between them but their borders, which hold what flows over.
  const size_t pixels = (static_cast<size_t>(soft.width) * soft.height + kBlock - 1) / kBlock * kBlock;
  // Averaging down a column looks `reach` rows up and down. The margins keep those reads in the
  // buffer, and stay 0 because no pass writes them.
  const size_t margin = static_cast<size_t>(soft.width) * reach;
  std::vector<uint16_t> from(pixels + 2 * margin), to(from.size());
  for (int y = 0; y < picture.height; ++y) {
    std::copy_n(&picture.cover[static_cast<size_t>(y) * picture.width], picture.width,
                &from[margin + static_cast<size_t>(y + border) * soft.width + border]);
  }
  // Divides by multiplying: for 5 pixels the share is 13108, and 1275 * 13108 >> 16 is 255, so
  // full stays full; without the + 1 it would be 254. The sums fit 16 bits up to a reach of 128.
  const auto share = static_cast<uint16_t>(65536 / (2 * reach + 1) + 1);
  for (const int step : {1, 1, 1, soft.width, soft.width, soft.width}) {
    for (size_t block = margin; block < margin + pixels; block += kBlock) {
      uint16_t sum[kBlock] = {};
      for (int away = -reach; away <= reach; ++away) {
        const uint16_t* row = &from[block + away * step];
        for (int i = 0; i < kBlock; ++i) sum[i] = static_cast<uint16_t>(sum[i] + row[i]);
      }
      for (int i = 0; i < kBlock; ++i) to[block + i] = static_cast<uint16_t>(sum[i] * share >> 16);
    }
    std::swap(from, to);
  }
  soft.cover.assign(from.begin() + margin, from.begin() + margin + static_cast<size_t>(soft.width) * soft.height);
  picture = std::move(soft);
}

}  // namespace

// A font file and the range that it may serve. Members end in reverse order: the spacing, the face
// that it reads through, then the bytes.
struct Font::File {
  enum class Letters { Latin, RightToLeft, Mathematical, Other };  // Latin also has most signs
  std::string name;
  Letters letters = Letters::Latin;
  std::string bytes = {};  // both libraries read from here as long as the font lives
  Owned<FT_FaceRec_, FT_Done_Face> face = {};
  Owned<hb_font_t, hb_font_destroy> spacing = {};

  // The range is tested first, so a file that isn't open yet is loaded only for a character in its
  // range. Of the restricted kinds, U+2211 passes only as Mathematical and U+4E2D only as Other.
  bool Has(char32_t codePoint) {
    if (letters == Letters::RightToLeft && !(codePoint >= 0x590 && codePoint < 0x900)) return false;
    if (letters == Letters::Mathematical && !(codePoint >= 0x2200 && codePoint < 0x2300)) return false;
    const bool isLetter = (codePoint >= 0x180 && codePoint < 0x2000) || (codePoint >= 0x2E80 && codePoint < 0xFB00);
    if (letters == Letters::Other && !isLetter) return false;  // between them lie signs, which are emoji here
    if (!face) Open();
    return FT_Get_Char_Index(face.get(), codePoint) != 0;
  }
  void Open() {
    const std::string path = Files::AssetPath("fonts/" + name);
    auto read = Files::Read(path);
    if (!read) throw MissingError("no font " + path);
    // FreeType copies nothing and reads from this memory, so the bytes must be in their final
    // place before the face is opened.
    bytes = std::move(*read);
    FT_Face opened = nullptr;
    if (FT_New_Memory_Face(Library(), reinterpret_cast<const FT_Byte*>(bytes.data()),
                           static_cast<FT_Long>(bytes.size()), 0, &opened)) {
      throw FormatError(path + " is no font");
    }
    face.reset(opened);
    // The HarfBuzz font takes its own reference to the tables, so this one may end with the
    // function.
    const Owned<hb_face_t, hb_face_destroy> tables(hb_ft_face_create(opened, nullptr));
    spacing.reset(hb_font_create(tables.get()));  // in the font's own units
  }
};

Font& Font::Of(FontWeight weight) {
  Library();  // made before the fonts, it outlives them
  static std::unique_ptr<Font> fonts[2];
  auto& font = fonts[static_cast<size_t>(weight)];
  // If the constructor throws, the slot stays empty and the next call tries again.
  if (!font) font.reset(new Font(weight));
  return *font;
}

Font::Font(FontWeight weight) : weight(weight) {
  const std::string name = weight == FontWeight::Bold ? "700" : "600";
  for (const char* subset : {"latin", "latin-ext"}) {
    files.push_back(std::make_unique<File>(File{std::string("fredoka-") + subset + "-" + name + "-normal.woff"}));
    files.back()->Open();
  }
  // Large, and rarely needed: opened then
  files.push_back(std::make_unique<File>(File{"DejaVuSans-Bold.ttf", File::Letters::RightToLeft}));
  // Listed a second time because an entry has one range; each entry opens its own face.
  files.push_back(std::make_unique<File>(File{"DejaVuSans-Bold.ttf", File::Letters::Mathematical}));
  files.push_back(std::make_unique<File>(File{"wqy-microhei.ttc", File::Letters::Other}));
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

// FileFor also answers 0 when no file has the character, so that file is asked again.
bool Font::Has(char32_t codePoint) const { return files[FileFor(codePoint)]->Has(codePoint); }

void Font::Place(std::string_view text, std::vector<PlacedGlyph>& glyphs) const {
  static const Owned<hb_buffer_t, hb_buffer_destroy> buffer(hb_buffer_create());
  for (size_t begin = 0; begin < text.size();) {
    // `end` closes the run so far, while `next` looks ahead. Two right-to-left words of 4 bytes
    // with a space between make one run of 9 bytes; a space after them is passed over but not
    // taken, and begins the next run.
    size_t end = begin;
    const size_t file = FileFor(NextCodePoint(text, end));
    const bool isRightToLeft = files[file]->letters == File::Letters::RightToLeft;
    for (size_t next = end; next < text.size();) {
      const char32_t codePoint = NextCodePoint(text, next);
      if (FileFor(codePoint) == file) {
        end = next;
      } else if (!isRightToLeft || codePoint != ' ') {  // its words, too, follow each other from the right
        break;
      }
    }
    hb_buffer_clear_contents(buffer.get());
    // HarfBuzz gets the whole text with the run marked in it, so letters join by their real
    // neighbours and clusters count bytes from the text's start, as `at` needs.
    hb_buffer_add_utf8(buffer.get(), text.data(), static_cast<int>(text.size()), static_cast<unsigned>(begin),
                       static_cast<int>(end - begin));
    // Here direction and script come from the characters. The glyphs are returned from left to
    // right as seen, so `at` falls along the run.
    if (isRightToLeft) {
      hb_buffer_guess_segment_properties(buffer.get());
    } else {
      hb_buffer_set_direction(buffer.get(), HB_DIRECTION_LTR);
      hb_buffer_set_script(buffer.get(), HB_SCRIPT_LATIN);
    }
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
  // Set on each call, since all sizes share the face. A resolution of 0 means 72 dots per inch,
  // which makes a point a pixel.
  FT_Set_Char_Size(face, 0, std::max<FT_Pos>(Fine(look.size), 1), 0, 0);
  if (FT_Load_Glyph(face, shape.number, FT_LOAD_NO_HINTING | FT_LOAD_NO_BITMAP)) return picture;
  // At a size of 32 the strength is 2048 / 16 = 128, which is 2 pixels.
  if (files[shape.file]->letters == File::Letters::Other)
    FT_Outline_Embolden(&face->glyph->outline, Fine(look.size) / 16);
  FT_Outline_Translate(&face->glyph->outline, Fine(look.shift), 0);

  if (FT_Render_Glyph(face->glyph, FT_RENDER_MODE_NORMAL)) return picture;
  picture = PictureOf(*face->glyph);
  if (picture.cover.empty()) return picture;
  // The blur must come last: Grown reads partial cover as the distance to an edge, and CloseSpecks
  // takes what is below 192 for open.
  if (look.rim > 0) {
    picture = Grown(picture, look.rim);
    CloseSpecks(picture, 2 * look.rim * look.rim);
  }
  if (look.softness > 0) Soften(picture, look.softness);
  return picture;
}

}  // namespace Corvana::Engine
