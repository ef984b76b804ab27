// Templates and sprites of the board by name: looked up in the bundles once, and kept. Short-lived nodes come from
// pools.
#pragma once

#include <string_view>

#include "foundation/ResourceCache.h"

namespace Corvana::Casual::PieceResources {

TemplateRef GetTemplate(std::string_view name);  // throws MissingError
SpriteRef GetSprite(std::string_view name);      // none, and a word in the log, for an unknown name

// Bursts, covers: from the pool of their template's name. They go back with SceneNodeFactory::Recycle.
void FillPool(std::string_view name, int size);
Node& Spawn(std::string_view name);

}  // namespace Corvana::Casual::PieceResources
