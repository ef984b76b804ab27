#include "events/DayWatch.h"

#include "foundation/Game.h"
#include "menus/Menu.h"

namespace Corvana::Casual {

void DayWatch::OnIdle() {
  if (!Game::Instance().Menu()->IsVisible()) return;
  for (Feature& feature : features) {
    const auto last = std::exchange(feature.known, feature.today());
    if (last && last != feature.known) feature.begin();
  }
}

}  // namespace Corvana::Casual
