/*
 * Turns the content folder into packed bundle files and a manifest of hashes. A run has a fixed
 * order: read the texts, make the drawings, plan the outputs with each sprite's place on a page,
 * fill the pages, write. The plan is a list of outputs which the page step completes and the
 * writing step empties, so an object is good for one run. Tasks on several threads report into one
 * list of errors, and with anything in it no bundle is written. Costly results come from a cache,
 * under hashes of what goes into them and of version marks.
 */
#include "Packer.h"

#include <algorithm>
#include <atomic>
#include <cstring>
#include <functional>
#include <map>
#include <optional>
#include <set>
#include <thread>
#include <tuple>

#include "Atlas.h"
#include "Cache.h"
#include "Content.h"
#include "Converters.h"
#include "Picture.h"
#include "Texts.h"
#include "engine/assets/BundleFile.h"
#include "engine/assets/BundleManifest.h"
#include "engine/assets/Coverage.h"
#include "engine/base/Errors.h"
#include "engine/base/Files.h"

namespace Corvana::Pack {
namespace fs = std::filesystem;
using Engine::BundleIndex;
using Engine::BundleManifest;
using Engine::Coverage;
using Engine::GameError;
namespace {

struct Size {
  const char* name;
  float pixelsPerUnit;
};
// A drawing 30 units wide becomes 45, 30 and 23 pixels wide. Each size gets an output of its own
// for a bundle's sprites.
constexpr Size kSizes[] = {{"lg", 1.5f}, {"md", 1.0f}, {"sm", 0.75f}};
// This isn't part of a picture's cache key, so a change here needs another kVersion, too.
constexpr float kPicturePixelsPerUnit = 1.5f;
constexpr int kLargestSide = 4096;  // what every phone's graphics card takes
constexpr int kRim = 1;             // a copy of a sprite's edge all around it, so that its neighbours never shine in
constexpr int kPageLevel = 9, kFileLevel = 9, kQuickLevel = 1;

// In the game a page is read when a screen first shows one of its sprites: small ones bring little else along. But what
// stands on the board is mixed in every row, and only neighbours from one page are drawn in one call.
int PageSide(const std::string& bundle) { return bundle == "ingame" ? 1024 : 512; }

// Part of the keys of sprites, pages and pictures. Coverage is stored under the sprite's key, so a
// new value here renews that as well.
constexpr const char* kVersion = "1";          // another one whenever the same sources give other pixels
constexpr const char* kCoverageVersion = "4";  // or the same pixels another coverage

// Runs `task` for each number below `count`, on all cores. What the tasks throw is added to the errors, in order.
void ForAll(size_t count, std::vector<std::string>& errors, const std::function<void(size_t)>& task) {
  // One slot for each task: no two threads write to the same string, so no lock is needed, and the
  // order of errors doesn't depend on which thread was faster.
  std::vector<std::string> problems(count);
  std::atomic<size_t> next = 0;
  const auto work = [&] {
    for (size_t i = next++; i < count; i = next++) {
      try {
        task(i);
      } catch (const std::exception& error) {
        problems[i] = error.what();
      }
    }
  };
  {
    std::vector<std::jthread> helpers;
    // The calling thread works too, so three tasks on eight cores start two helpers. Where the
    // number of cores is unknown and given as 0, the caller does everything alone.
    for (size_t i = 1; i < std::min<size_t>(count, std::thread::hardware_concurrency()); ++i)
      helpers.emplace_back(work);
    // The end of this block joins the helpers; only then may their problems be read.
    work();
  }
  std::copy_if(problems.begin(), problems.end(), std::back_inserter(errors),
               [](const std::string& problem) { return !problem.empty(); });
}

// Cairo's rows can be longer than their pixels, so reading goes by stride, while the result has no
// gaps. Colours stay multiplied by alpha.
std::string BytesOf(const Picture& picture) {  // red, green, blue, alpha
  const int width = cairo_image_surface_get_width(picture.get());
  const int height = cairo_image_surface_get_height(picture.get());
  const int stride = cairo_image_surface_get_stride(picture.get());
  const unsigned char* from = cairo_image_surface_get_data(picture.get());
  std::string pixels(static_cast<size_t>(width) * height * 4, '\0');
  char* to = pixels.data();
  for (int y = 0; y < height; ++y) {
    for (int x = 0; x < width; ++x, to += 4) {
      uint32_t colour = 0;  // alpha is its highest byte
      std::memcpy(&colour, from + y * stride + x * 4, sizeof colour);
      // Shifting the whole number works whatever the machine's byte order: 0x80402010 becomes the
      // bytes 40, 20, 10, 80.
      to[0] = static_cast<char>(colour >> 16);
      to[1] = static_cast<char>(colour >> 8);
      to[2] = static_cast<char>(colour);
      to[3] = static_cast<char>(colour >> 24);
    }
  }
  return pixels;
}

// PlaceSprites sets size, scale and items, NameKeys the keys, FillPages the coverage and the
// packed part, and Join moves that part out. The items point into the packer's drawings, which
// must not change after planning.
struct PageJob {
  struct Item {
    std::string name;
    const Drawing* drawing;
    Place place;
    std::string key;  // of its pixels in the cache
    Coverage coverage;
  };
  PageSize size;
  float scale = 1;
  std::vector<Item> items;
  std::string key;
  std::string part;  // the result
};

// One file that is to be written.
struct Output {
  fs::path path;             // below the assets
  std::string manifestName;  // none for what the manifest leaves out
  std::vector<std::string> dependencies;
  BundleIndex index;
  std::vector<PageJob> pages;
  std::vector<std::string> parts;  // the assets, in the index's order
};

class Packer {
 public:
  explicit Packer(const PackOrder& order) : order(order), cache(order.cache, order.toolsVersion) {}

  // Later steps count on there being no errors so far: a sprite that failed is left as an empty
  // Drawing, and a text without one of the languages would make Texts::In throw. Hence the checks
  // in between. A GameError thrown on this thread joins the same list.
  PackResult Run() {
    try {
      content = FindContent(order.source);
      ReadTexts();
      DrawAll();
      if (result.errors.empty()) {
        for (const auto& [name, bundle] : content.bundles) Plan(name, bundle);
      }
      if (result.errors.empty()) FillPages();
      if (result.errors.empty()) WriteAll();
    } catch (const GameError& error) {
      result.errors.push_back(error.what());
    }
    result.made = cache.Made();
    return result;
  }

 private:
  void ReadTexts() {
    texts.Read(content.texts, result.errors);
    for (const auto& [name, bundle] : content.bundles) texts.CheckTemplates(bundle.files, result.errors);
  }

  void DrawAll() {
    const std::vector<SpriteSource>& sprites = content.drawings.Sprites();
    std::vector<Drawing> drawn(sprites.size());
    ForAll(sprites.size(), result.errors, [&](size_t i) { drawn[i] = content.drawings.Draw(sprites[i]); });
    // Done by one thread after the tasks, because a map can't take insertions from several at
    // once.
    for (size_t i = 0; i < sprites.size(); ++i) drawings[sprites[i].name] = std::move(drawn[i]);
  }

  // A bundle called ingame that has sprites gives four files: ingame, ingame-sprites.lg,
  // ingame-sprites.md and ingame-sprites.sm. The built-in one goes below Resources, stays out of
  // the manifest and carries the texts.
  void Plan(const std::string& name, const BundleContent& bundle) {
    const bool isBuiltIn = name == kResources;
    // The loop below adds to outputs, which can leave this reference dangling, so the files have
    // to be finished before it.
    Output& files = outputs.emplace_back();
    files.path = isBuiltIn ? fs::path("Resources") / name : BundleFolder() / name;
    if (!isBuiltIn) {
      files.manifestName = name;
      files.dependencies = DependenciesOf(name);
    }
    PackFiles(files, bundle, isBuiltIn);
    if (bundle.sprites.empty()) return;
    for (const Size& size : kSizes) {
      Output& sprites = outputs.emplace_back();
      if (isBuiltIn) {
        sprites.path = fs::path("Resources") / (std::string("sprites-") + size.name) / name;
      } else {
        sprites.manifestName = name + "-sprites." + size.name;
        sprites.path = BundleFolder() / sprites.manifestName;
      }
      PlaceSprites(sprites, bundle.sprites, size.pixelsPerUnit, PageSide(name));
    }
  }

  static fs::path BundleFolder() { return fs::path("AssetBundles") / "Android"; }

  // All of them: a bundle's own sprites, the bundles it needs, and what those need.
  std::vector<std::string> DependenciesOf(const std::string& name) const {
    // What a bundle needs comes before it. If a needs b and both have sprites, a gets
    // b-sprites.sm, b, a-sprites.sm, but never itself. The set stops doubles, and endless
    // recursion where two bundles need each other.
    std::vector<std::string> all;
    std::set<std::string> seen;
    const std::function<void(const std::string&)> add = [&](const std::string& one) {
      if (!seen.insert(one).second) return;
      const BundleContent& bundle = content.bundles.at(one);
      for (const std::string& need : bundle.needs) add(need);
      if (!bundle.sprites.empty()) all.push_back(one + "-sprites.sm");
      if (one != name) all.push_back(one);
    };
    add(name);
    return all;
  }

  void PackFiles(Output& output, const BundleContent& bundle, bool withTexts) {
    struct Source {
      std::string name, ending;
      std::string file;
      std::string part;
    };
    std::vector<Source> sources;
    for (const fs::path& file : bundle.files) {
      const std::string ending = file.extension().string();
      sources.push_back({file.stem().string(), ending.empty() ? ending : ending.substr(1), file.string(), ""});
    }
    const size_t fileCount = sources.size();
    for (const std::string& picture : bundle.pictures) {
      sources.push_back({picture, "", content.drawings.FindSprite(picture)->file, ""});
    }
    // The list must not grow while tasks hold references into it. They set the part and also the
    // ending, which a converter can change, so sorting has to wait for them.
    ForAll(sources.size(), result.errors, [&](size_t i) {
      Source& source = sources[i];
      source.part = i < fileCount ? PackFile(source.file, source.ending) : PackPicture(source.name, source.ending);
    });
    for (const TextLanguage& language : kTextLanguages) {
      if (!withTexts) break;
      sources.push_back({language.name, "language", "", Engine::CompressPart(texts.In(language), kFileLevel)});
    }
    std::sort(sources.begin(), sources.end(), [](const Source& a, const Source& b) {
      return std::tie(a.name, a.ending, a.file) < std::tie(b.name, b.ending, b.file);
    });
    for (size_t i = 0; i < sources.size(); ++i) {
      Source& source = sources[i];
      // After sorting, equal names are neighbours. Endings count as they are after conversion, so
      // two files of different kinds clash when both become the same one.
      if (i > 0 && source.name == sources[i - 1].name && source.ending == sources[i - 1].ending) {
        result.errors.push_back(source.file + ":1: the bundle already has this name from " + sources[i - 1].file);
      }
      output.index.assets.push_back({source.name, source.ending, {}});
      output.parts.push_back(std::move(source.part));
    }
  }

  std::string PackFile(const std::string& file, std::string& ending) {
    auto text = Engine::Files::Read(file);
    if (!text) throw GameError(file + ":1: can't be read");
    const Converter* converter = FindConverter(ending);
    // The path isn't in the key, so a file that is moved or copied finds its part again. The
    // ending is, because it picks the converter.
    const std::string key = HashOf({"file", converter ? converter->version : "", ending, *text});
    // Stands outside the task below, because the ending has to change even when the part comes
    // from the cache.
    if (converter) ending = converter->becomes;
    return cache.Get(key, [&] {
      try {
        return Engine::CompressPart(converter ? converter->convert(std::move(*text)) : *text, kFileLevel);
      } catch (const GameError& error) {
        throw GameError(file + ":" + error.what());
      }
    });
  }

  // The cache holds the image file and not the packed part, because the ending is read from its
  // first bytes: EncodeImage chooses between JPEG and PNG, and only the file itself shows which it
  // was.
  std::string PackPicture(const std::string& name, std::string& ending) {
    const Drawing& drawing = drawings.at(name);
    const std::string image = cache.Get(HashOf({"picture 2", kVersion, drawing.svg, SizeText(drawing)}),
                                        [&] { return EncodeImage(Draw(name, drawing, kPicturePixelsPerUnit)); });
    ending = image.starts_with("\x89PNG") ? "png" : "jpg";
    return Engine::CompressPart(image, kQuickLevel);
  }

  static std::string SizeText(const Drawing& drawing) {
    return std::to_string(drawing.width) + " " + std::to_string(drawing.height);
  }

  Picture Draw(const std::string& name, const Drawing& drawing, float scale) const {
    try {
      return Render(drawing, scale);
    } catch (const GameError& error) {
      const SpriteSource* source = content.drawings.FindSprite(name);
      throw GameError(source->file + ":" + std::to_string(source->line) + ": " + error.what());
    }
  }

  void PlaceSprites(Output& output, std::vector<std::string> names, float scale, int pageSide) {
    // What lies together in the source is shown together. Large ones, which get pages of their own, stay out of the
    // way.
    std::ranges::sort(names, {}, [&](const std::string& name) {
      const Drawing& drawing = drawings.at(name);
      const int side = Pack::PixelsOf(std::max(drawing.width, drawing.height), scale);
      // false sorts before true, so sprites too large for a normal page come first. On a side of
      // 512, one of 510 pixels still fits with its rims and one of 511 doesn't. File and name
      // settle the rest, so unchanged sources give the same pages and keys.
      return std::tuple(side + 2 * kRim <= pageSide, content.drawings.FindSprite(name)->file, name);
    });
    std::vector<Place> places;
    for (const std::string& name : names) {
      const Drawing& drawing = drawings.at(name);
      places.push_back({Pack::PixelsOf(drawing.width, scale), Pack::PixelsOf(drawing.height, scale)});
      // With its rims a sprite can have at most 4094 pixels a side. The return leaves an output
      // half planned, but Run stops at the error before using it.
      if (std::max(places.back().width, places.back().height) + 2 * kRim > kLargestSide) {
        const SpriteSource* source = content.drawings.FindSprite(name);
        result.errors.push_back(source->file + ":" + std::to_string(source->line) + ": " + name + " is too large");
        return;
      }
    }
    for (const PageSize& size : ArrangeInOrder(places, pageSide, kRim)) {
      output.pages.push_back({size, scale, {}, "", ""});
      output.index.pages.push_back({size.width, size.height, {}});
    }
    for (size_t i = 0; i < names.size(); ++i) {
      const Drawing& drawing = drawings.at(names[i]);
      const Place& place = places[i];
      output.pages[place.page].items.push_back({names[i], &drawing, place, "", {}});
      output.index.sprites.push_back({names[i],
                                      place.page,
                                      place.x,
                                      place.y,
                                      place.width,
                                      place.height,
                                      drawing.width,
                                      drawing.height,
                                      drawing.pivot.x,
                                      drawing.pivot.y,
                                      drawing.left,
                                      drawing.right,
                                      drawing.top,
                                      drawing.bottom,
                                      {},
                                      {}});
    }
    // From here on the index is no longer in step with the pages' items, so TellCoverage has to
    // look the sprites up by name.
    std::ranges::sort(output.index.sprites, {}, &BundleIndex::Area::name);
  }

  // Only pages that have changed are put together, and for them only those sprites drawn that have changed themselves.
  void FillPages() {
    std::vector<PageJob*> pages;
    // By key, so that the same pixels wanted on several pages are drawn once.
    std::map<std::string, std::pair<const PageJob*, const PageJob::Item*>> missing;
    for (Output& output : outputs) {
      for (PageJob& page : output.pages) {
        NameKeys(page);
        pages.push_back(&page);
        const bool isThere = cache.Has(page.key);
        for (const PageJob::Item& item : page.items) {
          // Also for a page that is in the cache, since then nothing else in this run may ask for
          // its sprites' pixels.
          cache.Keep(item.key);
          if (!isThere && !cache.Has(item.key)) missing[item.key] = {&page, &item};
        }
      }
    }
    std::vector<std::pair<const PageJob*, const PageJob::Item*>> sprites;
    for (const auto& [key, sprite] : missing) sprites.push_back(sprite);
    // Run only to fill the cache; Compose takes the pixels from there. If the pages drew them, two
    // threads could draw the same sprite at once.
    ForAll(sprites.size(), result.errors, [&](size_t i) { SpritePixels(*sprites[i].first, *sprites[i].second); });
    // Going on would only draw the failed sprites again and repeat their errors.
    if (!result.errors.empty()) return;
    ForAll(pages.size(), result.errors, [&](size_t i) {
      pages[i]->part = cache.Get(pages[i]->key, [&] { return Engine::CompressPart(Compose(*pages[i]), kPageLevel); });
      for (PageJob::Item& item : pages[i]->items) item.coverage = CoverageOf(*pages[i], item);
    });
    for (Output& output : outputs) TellCoverage(output);
  }

  Coverage CoverageOf(const PageJob& page, const PageJob::Item& item) {
    const std::string text = cache.Get(HashOf({"coverage", kCoverageVersion, item.key}), [&] {
      const std::string pixels = SpritePixels(page, item);
      // The place's size fits the pixels, because PlaceSprites and Render both get it from
      // PixelsOf at the same scale.
      const Coverage found = Coverage::Of({reinterpret_cast<const uint8_t*>(pixels.data()), pixels.size()},
                                          item.place.width, item.place.height);
      return Engine::WriteRecord(found).ToJson();
    });
    Coverage coverage;
    Engine::ReadRecord(coverage, Engine::Data::FromJson(text));
    return coverage;
  }

  static void TellCoverage(Output& output) {
    std::map<std::string_view, const Coverage*> byName;
    for (const PageJob& page : output.pages) {
      for (const PageJob::Item& item : page.items) byName[item.name] = &item.coverage;
    }
    for (BundleIndex::Area& sprite : output.index.sprites) {
      sprite.ink = byName.at(sprite.name)->ink;
      sprite.opaque = byName.at(sprite.name)->opaque;
    }
  }

  // A sprite's key leaves out its name and place, so moving it costs no new drawing. The page's
  // key covers the sprites' keys and places, so a move or a change in one sprite puts the page
  // together anew.
  static void NameKeys(PageJob& page) {
    std::string all;
    for (PageJob::Item& item : page.items) {
      const std::string scale = std::to_string(page.scale);
      item.key = HashOf({"sprite", kVersion, item.drawing->svg, SizeText(*item.drawing), scale});
      all += item.key + " " + std::to_string(item.place.x) + " " + std::to_string(item.place.y) + "\n";
    }
    page.key = HashOf({"page", kVersion, std::to_string(page.size.width), std::to_string(page.size.height), all});
  }

  std::string SpritePixels(const PageJob& page, const PageJob::Item& item) {
    return Engine::DecompressPart(cache.Get(item.key, [&] {
      return Engine::CompressPart(BytesOf(Draw(item.name, *item.drawing, page.scale)), kQuickLevel);
    }));
  }

  std::string Compose(const PageJob& page) {
    std::string pixels(static_cast<size_t>(page.size.width) * page.size.height * 4, '\0');
    for (const PageJob::Item& item : page.items) {
      const std::string sprite = SpritePixels(page, item);
      const Place& place = item.place;
      const size_t row = static_cast<size_t>(place.width) * 4;
      // Goes from one row above the sprite to one below, and clamp repeats the outer rows: for a
      // height of 3, y runs from -1 to 3 and copies rows 0, 0, 1, 2, 2. These rows get side pixels
      // as well, which fills the corners.
      for (int y = -kRim; y < place.height + kRim; ++y) {
        const char* from = sprite.data() + std::clamp(y, 0, place.height - 1) * row;
        // The place must be at least kRim away from the page's edges, or the rim would land
        // outside its row or the buffer.
        char* to = pixels.data() + (static_cast<size_t>(place.y + y) * page.size.width + place.x) * 4;
        std::memcpy(to, from, row);
        for (int x = 1; x <= kRim; ++x) {
          std::memcpy(to - x * 4, from, 4);
          std::memcpy(to + row + (x - 1) * 4, from + row - 4, 4);
        }
      }
    }
    return pixels;
  }

  void WriteAll() {
    BundleManifest manifest;
    std::set<fs::path> written;
    for (Output& output : outputs) {
      const std::string file = Join(output);
      WriteIfNew(output.path, file, written);
      if (!output.manifestName.empty()) {
        // The hash is taken from the finished bytes, so the manifest can only be written after the
        // bundles it lists.
        manifest.bundles.push_back({output.manifestName, output.dependencies, HashOf({file})});
      }
    }
    Output list;
    list.path = BundleFolder() / "Android";
    list.index.assets.push_back({"AssetBundleManifest", "json", {}});
    list.parts.push_back(Engine::CompressPart(Engine::WriteRecord(manifest).ToJson(), kFileLevel));
    WriteIfNew(list.path, Join(list), written);
    // Has to wait until the manifest's path is in the set, too, or the new manifest would be
    // deleted. A run with errors doesn't get here, so it neither removes bundles nor prunes the
    // cache.
    RemoveOthers(written);
    cache.Prune();
  }

  // Gives each part its offset and size: lengths of 100, 40 and 60 become (0, 100), (100, 40) and
  // (140, 60). Assets come first, then pages, as in the index. The parts are moved out, so this
  // works once for an output.
  static std::string Join(Output& output) {
    std::vector<std::string> parts = std::move(output.parts);
    for (PageJob& page : output.pages) parts.push_back(std::move(page.part));
    int64_t at = 0;
    for (size_t i = 0; i < parts.size(); ++i) {
      const size_t files = output.index.assets.size();
      Engine::BundlePart& part = i < files ? output.index.assets[i].part : output.index.pages[i - files].part;
      part = {at, static_cast<int64_t>(parts[i].size())};
      at += part.size;
    }
    return Engine::WriteBundle(output.index, parts);
  }

  void WriteIfNew(const fs::path& path, const std::string& content, std::set<fs::path>& written) const {
    const fs::path full = order.assets / path;
    // A file that isn't there reads as an empty optional, which differs from every text, so it
    // gets written.
    if (Engine::Files::Read(full.string()) != content) Engine::Files::Write(full.string(), content);
    // Begins with order.assets like the folders in RemoveOthers, because the set compares paths as
    // they are spelled.
    written.insert(full);
  }

  // Bundles whose content is gone.
  void RemoveOthers(const std::set<fs::path>& written) const {
    // Whatever this run didn't write is deleted from both folders, so nothing made by hand can be
    // kept there. Emptied folders stay.
    for (const fs::path& folder : {order.assets / BundleFolder(), order.assets / "Resources"}) {
      if (!fs::exists(folder)) continue;
      // Gathered first, because deleting files during the walk could upset the iterator.
      std::vector<fs::path> others;
      for (const fs::directory_entry& entry : fs::recursive_directory_iterator(folder)) {
        if (entry.is_regular_file() && !written.contains(entry.path())) others.push_back(entry.path());
      }
      for (const fs::path& other : others) fs::remove(other);
    }
  }

  const PackOrder& order;
  Cache cache;
  Content content;
  Texts texts;
  std::map<std::string, Drawing> drawings;
  std::vector<Output> outputs;
  PackResult result;
};

}  // namespace

PackResult PackAll(const PackOrder& order) { return Packer(order).Run(); }

}  // namespace Corvana::Pack
