// The templates of the specials and of the hits' effects, from the bundle "ingame".
#pragma once

#include <string_view>

#include "foundation/ResourceCache.h"

namespace Corvana::Casual::HitResources {

TemplateRef GetTemplate(std::string_view name);  // throws MissingError
void CacheRequiredResources();                   // before a level begins: fills the pools of the effects

}  // namespace Corvana::Casual::HitResources
