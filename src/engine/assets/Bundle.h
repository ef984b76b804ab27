// A bundle of the game's content: sprites on texture pages, templates, texts, sounds and other files, asked for by kind
// and name. What was taken out of a bundle stays alive without it.
#pragma once

#include <concepts>
#include <map>
#include <memory>
#include <span>
#include <string>
#include <string_view>
#include <typeindex>
#include <utility>
#include <vector>

#include "engine/assets/BundleFile.h"
#include "engine/draw/Sprite.h"

namespace Corvana::Engine {

struct TextAsset {
  std::string name, text;
};
struct BytesAsset {
  std::string name, bytes;
};

// How a kind of asset is made from a content file. Sprites come by themselves; other kinds bring theirs beside their
// type:
//   template <> struct AssetOf<Song> {
//     static constexpr std::string_view kEndings[] = {"song"};       // none: every file will do
//     static constexpr bool kIsKept = true;                          // made once, then shared by all who ask
//     static std::shared_ptr<Song> Make(std::string name, std::string content);
//   };
template <class T>
struct AssetOf;

class Bundle {
 public:
  // At once, textures too. Throws MissingError or FormatError. BundleRequest does the same over several frames.
  static std::shared_ptr<Bundle> Read(const std::string& fullPath);

  // None when the bundle has no such asset. Throws FormatError when it has one that can't be read.
  template <class T>
  auto Load(std::string_view name);
  template <class T>
  auto LoadAll();  // every asset of the kind, by name

  // After a phone took the graphics card's memory away: fills the sprites' textures of all bundles again, also of those
  // that are gone.
  static void RestoreTextures();

 private:
  friend class BundleRequest;
  explicit Bundle(const std::string& fullPath) : file(std::make_shared<BundleFile>(fullPath)) {}
  void AddPage(const std::string& pixels);  // in the index's order; the last one completes the sprites
  void MakeSprites();
  SpriteRef FindSprite(std::string_view name) const;
  const BundleIndex::Asset* Find(std::string_view name, std::span<const std::string_view> endings) const;
  template <class T>
  std::shared_ptr<T> Make(const BundleIndex::Asset& asset);

  std::shared_ptr<const BundleFile> file;
  std::vector<std::shared_ptr<Texture>> pages;
  std::vector<SpriteRef> sprites;  // by name
  std::map<std::pair<std::type_index, const BundleIndex::Asset*>, std::shared_ptr<void>> kept;
};

template <>
struct AssetOf<TextAsset> {
  static constexpr std::string_view kEndings[] = {"txt", "json", "xml"};
  static constexpr bool kIsKept = true;
  static std::shared_ptr<TextAsset> Make(std::string name, std::string content);
};
template <>
struct AssetOf<BytesAsset> {
  static constexpr std::span<const std::string_view> kEndings{};
  static constexpr bool kIsKept = false;  // photographs and voices: large, and asked for one at a time
  static std::shared_ptr<BytesAsset> Make(std::string name, std::string content);
};
template <>
struct AssetOf<Texture> {
  static constexpr std::string_view kEndings[] = {"png", "jpg"};
  static constexpr bool kIsKept = true;
  static std::shared_ptr<Texture> Make(std::string name, std::string content);
};

// --- How it works ---------------------------------------------------------------------------------------------------

template <class T>
auto Bundle::Load(std::string_view name) {
  if constexpr (std::same_as<T, Sprite>) {
    return FindSprite(name);
  } else {
    const BundleIndex::Asset* asset = Find(name, AssetOf<T>::kEndings);
    return asset ? Make<T>(*asset) : std::shared_ptr<T>();
  }
}

template <class T>
auto Bundle::LoadAll() {
  if constexpr (std::same_as<T, Sprite>) {
    return sprites;
  } else {
    std::vector<std::shared_ptr<T>> all;
    for (const BundleIndex::Asset& asset : file->Index().assets) {
      if (Find(asset.name, AssetOf<T>::kEndings) == &asset) all.push_back(Make<T>(asset));
    }
    return all;
  }
}

template <class T>
std::shared_ptr<T> Bundle::Make(const BundleIndex::Asset& asset) {
  if constexpr (AssetOf<T>::kIsKept) {
    std::shared_ptr<void>& place = kept[{typeid(T), &asset}];
    if (!place) place = AssetOf<T>::Make(asset.name, file->Read(asset.part));
    return std::static_pointer_cast<T>(place);
  } else {
    return AssetOf<T>::Make(asset.name, file->Read(asset.part));
  }
}

}  // namespace Corvana::Engine
