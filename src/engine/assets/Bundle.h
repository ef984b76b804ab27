// A bundle of the game's content: sprites on texture pages, templates, texts, sounds and other files, asked for by kind
// and name. What was taken out of a bundle stays alive without it.
#pragma once

#include <functional>
#include <map>
#include <memory>
#include <string>
#include <string_view>
#include <typeindex>
#include <typeinfo>
#include <utility>
#include <vector>

#include "engine/assets/BundleFile.h"
#include "engine/assets/Library.h"
#include "engine/draw/Sprite.h"

namespace Corvana::Engine {

struct TextAsset {
  std::string name, text;
};
struct BytesAsset {
  std::string name, bytes;
};

// How a kind of asset is made from the content files with certain endings (with none given: from any). Each kind is
// told once, beside its type:
//   const AssetKind kSongs = AssetKind::Of<Song>({"song"}, Song::Read);
// What makes it takes the file's name without ending and its content, and gives a std::shared_ptr, or none if the file
// is of another kind after all. Texts, bytes, textures and sprites are known already.
class AssetKind {
 public:
  using Maker = std::function<std::shared_ptr<const void>(const std::string& name, const std::string& content)>;
  template <class T, class Read>
  static AssetKind Of(std::vector<std::string> endings, Read read);

  static const AssetKind* Find(std::type_index type);
  bool Takes(const std::string& ending) const;
  std::shared_ptr<const void> Make(const std::string& name, const std::string& content) const {
    return maker(name, content);
  }

 private:
  static AssetKind Add(std::type_index type, std::vector<std::string> endings, Maker maker);
  std::vector<std::string> endings;
  Maker maker;
};

class Bundle : public AssetSource {
 public:
  // At once. Throws MissingError or FormatError. BundleRequest does the same on another thread.
  static std::shared_ptr<Bundle> Read(const std::string& fullPath);

  // None when the bundle has no such asset. Throws FormatError when it has one that can't be read.
  std::shared_ptr<const void> Load(const std::type_info& kind, std::string_view name) override;
  template <class T>
  std::shared_ptr<const T> Load(std::string_view name) {
    return std::static_pointer_cast<const T>(Load(typeid(T), name));
  }
  template <class T>
  std::vector<std::shared_ptr<const T>> LoadAll();  // every asset of the kind, by name

 private:
  friend class BundleRequest;
  explicit Bundle(const std::string& fullPath) : file(std::make_shared<BundleFile>(fullPath)) {}
  void MakeSprites();
  std::vector<std::string> NamesOf(const std::type_info& kind) const;

  std::shared_ptr<const BundleFile> file;
  std::vector<SpriteRef> sprites;  // by name
  std::map<std::pair<std::type_index, const BundleIndex::Asset*>, std::weak_ptr<const void>> inUse;
};

// --- How it works ---------------------------------------------------------------------------------------------------

template <class T, class Read>
AssetKind AssetKind::Of(std::vector<std::string> endings, Read read) {
  return Add(typeid(T), std::move(endings), [read](const std::string& name, const std::string& content) {
    return std::shared_ptr<const T>(read(name, content));
  });
}

template <class T>
std::vector<std::shared_ptr<const T>> Bundle::LoadAll() {
  std::vector<std::shared_ptr<const T>> all;
  for (const std::string& name : NamesOf(typeid(T))) {
    if (auto asset = Load<T>(name)) all.push_back(std::move(asset));
  }
  return all;
}

}  // namespace Corvana::Engine
