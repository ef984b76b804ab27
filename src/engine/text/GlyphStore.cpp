#include "engine/text/GlyphStore.h"

#include <algorithm>
#include <functional>
#include <unordered_map>
#include <vector>

#include "engine/draw/Window.h"

namespace Corvana::Engine::GlyphStore {
namespace {

// So large that all texts of a screen mostly share a page, and so a call: letters whose rims touch can't wait for those
// of another page. Eight megabytes; the others, which few games need, have four.
constexpr int kFirstPageWidth = 2048, kPageWidth = 1024, kPageHeight = 2048;
constexpr size_t kMostPages = 4, kPagesKept = 2;
constexpr size_t kOpenPages = 2;  // the newest: others have hardly any room left
constexpr int kGap = 1;           // an empty pixel around each glyph, so that its edge stays smooth wherever it stands

struct Key {
  GlyphId shape;
  GlyphStyle look;

  bool operator==(const Key&) const = default;
};
struct KeyHash {
  size_t operator()(const Key& key) const {
    size_t hash = static_cast<size_t>(key.shape.number) << 8 | static_cast<size_t>(key.shape.file) << 1 |
                  static_cast<size_t>(key.shape.weight);
    for (const float part : {key.look.size, key.look.rim, key.look.softness, key.look.shift}) {
      hash = hash * 1000003 ^ std::hash<float>()(part);
    }
    return hash;
  }
};

// Glyphs stand in rows; a row is as high as its first glyph asked for.
struct Page {
  std::shared_ptr<Texture> texture;
  struct Row {
    int y, height, used;
  };
  std::vector<Row> rows;

  // The place for a glyph, or false.
  bool Find(int width, int height, int& x, int& y) {
    for (Row& row : rows) {
      if (height > row.height || height * 4 < row.height * 3 || row.used + width > texture->Width()) continue;
      x = row.used;
      y = row.y;
      row.used += width;
      return true;
    }
    const int top = rows.empty() ? 0 : rows.back().y + rows.back().height;
    if (top + height > texture->Height() || width > texture->Width()) return false;
    rows.push_back({top, height, width});
    x = 0;
    y = top;
    return true;
  }
};

std::vector<Page> pages;  // the newest last
std::unordered_map<Key, Glyph, KeyHash> glyphs;
unsigned graphicsContext = 0;  // that the textures belong to
unsigned context = 0;

Glyph Keep(const GlyphBitmap& picture) {
  const int width = picture.width + 2 * kGap, height = picture.height + 2 * kGap;
  int x = 0, y = 0;
  const auto hasPlace = [&](Page& page) { return page.Find(width, height, x, y); };
  const auto open = pages.end() - static_cast<std::ptrdiff_t>(std::min(pages.size(), kOpenPages));
  auto page = std::find_if(open, pages.end(), hasPlace);
  if (page == pages.end()) {
    const int pageWidth = pages.empty() ? kFirstPageWidth : kPageWidth;
    pages.push_back({Texture::MakeCover(std::max(pageWidth, width), std::max(kPageHeight, height)), {}});
    page = pages.end() - 1;
    hasPlace(*page);
  }
  std::vector<uint8_t> pixels(static_cast<size_t>(width) * height * 2);
  for (int row = 0; row < picture.height; ++row) {
    uint8_t* to = &pixels[(static_cast<size_t>(row + kGap) * width + kGap) * 2];
    const uint8_t* from = &picture.cover[static_cast<size_t>(row) * picture.width];
    for (int i = 0; i < picture.width * 2; ++i) to[i] = from[i / 2];
  }
  const std::shared_ptr<Texture>& texture = page->texture;
  texture->Update(x, y, width, height, pixels);
  const auto wide = static_cast<float>(texture->Width()), high = static_cast<float>(texture->Height());
  return {texture,
          {static_cast<float>(x) / wide, static_cast<float>(y) / high, static_cast<float>(width) / wide,
           static_cast<float>(height) / high},
          {static_cast<float>(picture.left - kGap), static_cast<float>(picture.top + kGap - height),
           static_cast<float>(width), static_cast<float>(height)}};
}

}  // namespace

Glyph Get(GlyphId shape, const GlyphStyle& look) {
  if (graphicsContext != Window::GraphicsContext()) Forget();
  const Key key{shape, look};
  if (const auto known = glyphs.find(key); known != glyphs.end()) return known->second;
  const GlyphBitmap picture = Font::Of(shape.weight).Draw(shape, look);
  const Glyph glyph = picture.cover.empty() ? Glyph() : Keep(picture);
  glyphs.emplace(key, glyph);
  return glyph;
}

unsigned Context() {
  if (graphicsContext != Window::GraphicsContext()) Forget();
  return context;
}

void MakeRoom() {
  if (pages.size() <= kMostPages) return;
  ++context;
  std::vector<uint64_t> drawn;
  for (const Page& page : pages) drawn.push_back(page.texture->LastDrawn());
  std::ranges::sort(drawn, std::greater());
  std::erase_if(pages, [oldest = drawn[kPagesKept]](const Page& page) {
    if (page.texture->LastDrawn() > oldest) return false;
    page.texture->GiveBack();  // texts that aren't shown still hold it
    return true;
  });
  std::erase_if(glyphs, [](const auto& known) { return known.second.texture && !known.second.texture->Handle(); });
}

void Forget() {
  ++context;
  for (const Page& page : pages) page.texture->GiveBack();
  pages.clear();
  glyphs.clear();
  graphicsContext = Window::GraphicsContext();
}

}  // namespace Corvana::Engine::GlyphStore
