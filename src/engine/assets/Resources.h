// The built-in resources: what the game shows before any bundle is there. They are read at once, without a request.
//   Resources::Load<TextAsset>("Screens/screenLoading")
//   Resources::Folder("sprites-lg/resources")
#pragma once

#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "engine/assets/Bundle.h"

namespace Corvana::Engine::Resources {

Bundle& Files();  // everything but the sprites; names are paths, as "Screens/screenLoading"

template <class T>
auto Load(std::string_view path) {  // none when there is none
  return Files().Load<T>(path);
}

// All sprites of a size: "sprites-lg/resources", "sprites-md/resources" or "sprites-sm/resources". An unknown folder is
// empty.
std::vector<SpriteRef> Folder(const std::string& folder);

void Forget();  // the next call reads the files again; for tests

}  // namespace Corvana::Engine::Resources
