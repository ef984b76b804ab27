#include "foundation/Installed.h"

namespace Corvana::Casual {

void AnyInstalled::EndAll() {
  isEnding = true;
  while (!inOrder.empty()) {
    AnyInstalled* newest = inOrder.back();
    inOrder.pop_back();
    newest->End();
  }
  isEnding = false;
}

}  // namespace Corvana::Casual
