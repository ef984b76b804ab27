#include "foundation/VersionLabels.h"

#include "engine/text/Label.h"

namespace Corvana::Casual {

COMPONENT(VersionBehaviour)
COMPONENT(VersionNumberBehaviour)

void VersionNumberBehaviour::Started() {
  if (Label* label = Owner().Get<Label>()) label->text.clear();
}

}  // namespace Corvana::Casual
