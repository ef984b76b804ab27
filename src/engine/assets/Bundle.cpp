#include "engine/assets/Bundle.h"

#include <algorithm>

#include "engine/assets/BundleManifest.h"
#include "engine/assets/Coverage.h"
#include "engine/assets/SpritePages.h"
#include "engine/base/Errors.h"
#include "engine/draw/Bitmap.h"

namespace Corvana::Engine {
namespace {

bool ComesBefore(const SpriteRef& sprite, std::string_view name) { return sprite->name < name; }

std::map<std::type_index, AssetKind>& Kinds() {
  static std::map<std::type_index, AssetKind> kinds;
  return kinds;
}

const AssetKind kTexts = AssetKind::Of<TextAsset>({"txt", "json", "xml"}, [](auto& name, auto& text) {
  return std::make_shared<TextAsset>(TextAsset{name, text});
});
const AssetKind kBytes = AssetKind::Of<BytesAsset>({}, [](auto& name, auto& bytes) {
  return std::make_shared<BytesAsset>(BytesAsset{name, bytes});
});

std::shared_ptr<Texture> TextureOf(const std::string& image) {
  const auto [width, height] = SizeOfImage(image);
  const auto texture = SpritePages::Make(width, height, [image](const std::string&) {
    const Bitmap picture = ReadImage(image);
    return std::string(picture.pixels.begin(), picture.pixels.end());
  });
  if (IsPhotograph(image)) texture->SetOpaque();
  return texture;
}

const AssetKind kTextures = AssetKind::Of<Texture>({"png", "jpg"}, [](auto&, auto& image) { return TextureOf(image); });
const AssetKind kManifests = AssetKind::Of<BundleManifest>({"json"}, [](auto&, auto& text) {
  auto manifest = std::make_shared<BundleManifest>();
  ReadRecord(*manifest, Data::FromJson(text));
  return manifest;
});

}  // namespace

const AssetKind* AssetKind::Find(std::type_index type) {
  const auto found = Kinds().find(type);
  return found == Kinds().end() ? nullptr : &found->second;
}

AssetKind AssetKind::Add(std::type_index type, std::vector<std::string> endings, Maker maker) {
  AssetKind kind;
  kind.endings = std::move(endings);
  kind.maker = std::move(maker);
  return Kinds().insert_or_assign(type, std::move(kind)).first->second;
}

bool AssetKind::Takes(const std::string& ending) const {
  return endings.empty() || std::find(endings.begin(), endings.end(), ending) != endings.end();
}

std::shared_ptr<Bundle> Bundle::Read(const std::string& fullPath) {
  const std::shared_ptr<Bundle> bundle(new Bundle(fullPath));
  bundle->MakeSprites();
  return bundle;
}

void Bundle::MakeSprites() {
  std::vector<std::shared_ptr<Texture>> pages;
  for (const BundleIndex::Page& page : file->Index().pages) pages.push_back(SpritePages::Make(file, page));
  for (const BundleIndex::Area& area : file->Index().sprites) {
    if (area.page < 0 || area.page >= static_cast<int>(pages.size())) {
      throw FormatError(file->Path() + ": sprite " + area.name + " lies on no page");
    }
    const auto sprite = std::make_shared<Sprite>();
    sprite->name = area.name;
    sprite->texture = pages[area.page];
    const float width = sprite->texture->Width(), height = sprite->texture->Height();
    sprite->area = {area.x / width, area.y / height, area.width / width, area.height / height};
    Coverage{area.ink, area.opaque}.Tell(*sprite, area.x, area.y);
    sprite->size = {area.sizeX, area.sizeY};
    sprite->pivot = {area.pivotX, area.pivotY};
    sprite->borders = {area.left, area.right, area.top, area.bottom};
    sprites.push_back(sprite);
  }
}

std::shared_ptr<const void> Bundle::Load(const std::type_info& type, std::string_view name) {
  if (type == typeid(Sprite)) {
    const auto found = std::lower_bound(sprites.begin(), sprites.end(), name, ComesBefore);
    return found != sprites.end() && (*found)->name == name ? *found : nullptr;
  }
  const AssetKind* kind = AssetKind::Find(type);
  if (!kind) return nullptr;
  const std::vector<BundleIndex::Asset>& assets = file->Index().assets;
  auto asset = std::lower_bound(assets.begin(), assets.end(), name,
                                [](const BundleIndex::Asset& one, std::string_view name) { return one.name < name; });
  for (; asset != assets.end() && asset->name == name; ++asset) {
    if (!kind->Takes(asset->ending)) continue;
    std::weak_ptr<const void>& place = inUse[{type, &*asset}];
    std::shared_ptr<const void> made = place.lock();
    if (!made) place = made = kind->Make(asset->name, file->Read(asset->part));
    if (made) return made;
  }
  return nullptr;
}

std::vector<std::string> Bundle::NamesOf(const std::type_info& type) const {
  std::vector<std::string> names;
  if (type == typeid(Sprite)) {
    for (const SpriteRef& sprite : sprites) names.push_back(sprite->name);
  } else if (const AssetKind* kind = AssetKind::Find(type)) {
    for (const BundleIndex::Asset& asset : file->Index().assets) {
      const bool isNew = names.empty() || names.back() != asset.name;
      if (isNew && kind->Takes(asset.ending)) names.push_back(asset.name);
    }
  }
  return names;
}

}  // namespace Corvana::Engine
