#include "engine/assets/Bundle.h"

#include <algorithm>

#include "engine/base/Errors.h"

namespace Corvana::Engine {
namespace {

std::span<const uint8_t> AsPixels(const std::string& bytes) {
  return {reinterpret_cast<const uint8_t*>(bytes.data()), bytes.size()};
}

// A page that some sprite may still show, and where its pixels come from.
struct LivePage {
  std::weak_ptr<Texture> texture;
  std::shared_ptr<const BundleFile> file;
  BundlePart part;
};
std::vector<LivePage> livePages;

}  // namespace

std::shared_ptr<Bundle> Bundle::Read(const std::string& fullPath) {
  const std::shared_ptr<Bundle> bundle(new Bundle(fullPath));
  for (const BundleIndex::Page& page : bundle->file->Index().pages) bundle->AddPage(bundle->file->Read(page.part));
  return bundle;
}

void Bundle::AddPage(const std::string& pixels) {
  const BundleIndex::Page& page = file->Index().pages[pages.size()];
  pages.push_back(Texture::Make(page.width, page.height, AsPixels(pixels)));
  std::erase_if(livePages, [](const LivePage& live) { return live.texture.expired(); });
  livePages.push_back({pages.back(), file, page.part});
  if (pages.size() == file->Index().pages.size()) MakeSprites();
}

void Bundle::MakeSprites() {
  for (const BundleIndex::Area& area : file->Index().sprites) {
    if (area.page < 0 || area.page >= static_cast<int>(pages.size())) {
      throw FormatError(file->Path() + ": sprite " + area.name + " lies on no page");
    }
    const auto sprite = std::make_shared<Sprite>();
    sprite->name = area.name;
    sprite->texture = pages[area.page];
    const float width = sprite->texture->Width(), height = sprite->texture->Height();
    sprite->area = {area.x / width, area.y / height, area.width / width, area.height / height};
    sprite->size = {area.sizeX, area.sizeY};
    sprite->pivot = {area.pivotX, area.pivotY};
    sprite->borders = {area.left, area.right, area.top, area.bottom};
    sprites.push_back(sprite);
  }
}

void Bundle::RestoreTextures() {
  for (const LivePage& live : livePages) {
    const auto texture = live.texture.lock();
    if (texture) texture->Update(0, 0, texture->Width(), texture->Height(), AsPixels(live.file->Read(live.part)));
  }
}

SpriteRef Bundle::FindSprite(std::string_view name) const {
  const auto found = std::lower_bound(sprites.begin(), sprites.end(), name,
                                      [](const SpriteRef& sprite, std::string_view name) { return sprite->name < name; });
  return found != sprites.end() && (*found)->name == name ? *found : nullptr;
}

// The assets stand in the order of their names.
const BundleIndex::Asset* Bundle::Find(std::string_view name, std::span<const std::string_view> endings) const {
  const std::vector<BundleIndex::Asset>& assets = file->Index().assets;
  auto asset = std::lower_bound(assets.begin(), assets.end(), name,
                                [](const BundleIndex::Asset& one, std::string_view name) { return one.name < name; });
  for (; asset != assets.end() && asset->name == name; ++asset) {
    if (endings.empty() || std::find(endings.begin(), endings.end(), asset->ending) != endings.end()) return &*asset;
  }
  return nullptr;
}

std::shared_ptr<TextAsset> AssetOf<TextAsset>::Make(std::string name, std::string content) {
  return std::make_shared<TextAsset>(TextAsset{std::move(name), std::move(content)});
}

std::shared_ptr<BytesAsset> AssetOf<BytesAsset>::Make(std::string name, std::string content) {
  return std::make_shared<BytesAsset>(BytesAsset{std::move(name), std::move(content)});
}

std::shared_ptr<Texture> AssetOf<Texture>::Make(std::string, std::string content) {
  return Texture::FromImage(content);
}

}  // namespace Corvana::Engine
