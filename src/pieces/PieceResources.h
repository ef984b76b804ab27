// Templates and sprites of pieces by name: looked up in the bundles once, and kept.
#pragma once

#include <string_view>

#include "foundation/ResourceCache.h"

namespace Corvana::Casual::PieceResources {

TemplateRef GetTemplate(std::string_view name);  // throws MissingError
SpriteRef GetSprite(std::string_view name);      // none, and a word in the log, for an unknown name

}  // namespace Corvana::Casual::PieceResources
