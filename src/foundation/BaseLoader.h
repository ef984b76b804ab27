#pragma once

#include "foundation/StagioBaseComponent.h"
#include "foundation/StagioGame.h"

namespace Corvana::Casual {

// Finds the game's bundles. The component that starts the game derives from it and awaits Initialize before it asks for
// any bundle.
class BaseLoader : public StagioBaseComponent {
 public:
  Steplet Initialize();

  static std::string GetRelativePath();                                                // of the game's files
  static std::string GetPlatformFolderForAssetBundles(StagioGame::Platform platform);  // empty for an unknown one
};

}  // namespace Corvana::Casual
