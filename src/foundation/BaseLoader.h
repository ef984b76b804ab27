#pragma once

#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// Finds the game's bundles. The component that starts the game derives from it and awaits Initialize before it asks for
// any bundle.
class BaseLoader : public StagioBaseComponent {
 public:
  Steplet Initialize();
};

}  // namespace Corvana::Casual
