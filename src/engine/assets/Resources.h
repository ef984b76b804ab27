// The built-in resources: what the game shows before any bundle is there. They are read at once, without a request.
//   Resources::Load<Template>("Screens/screenLoading")
//   Resources::Folder("sprites-lg/resources")
#pragma once

#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "engine/assets/Bundle.h"

namespace Corvana::Engine::Resources {

// Offers them in the library, with the sprites of one size ("lg", "md" or "sm").
void Open(const std::string& size);

// None when there is none. Folders before the name are for people: names are unique among the resources.
template <class T>
std::shared_ptr<const T> Load(std::string_view path);

// All sprites of a size: "sprites-lg/resources", "sprites-md/resources" or "sprites-sm/resources". An unknown folder is
// empty.
std::vector<SpriteRef> Folder(const std::string& folder);

void Forget();  // the next call reads the files again; for tests

// --- How it works ---------------------------------------------------------------------------------------------------

std::shared_ptr<Bundle> Find(const std::string& bundle);  // read when first asked for, then kept; may be none

template <class T>
std::shared_ptr<const T> Load(std::string_view path) {
  const std::shared_ptr<Bundle> files = Find("resources");
  return files ? files->Load<T>(path.substr(path.rfind('/') + 1)) : nullptr;
}

}  // namespace Corvana::Engine::Resources
