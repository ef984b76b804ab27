#pragma once

#include "quests/ui/BaseScrollContainer.h"

namespace Corvana::Casual {

// What the banners of flash events and competitions share. An event that hasn't begun yet can't be pressed, and may
// stay a surprise.
class DatedEventBanner : public BaseScrollContainer {
 public:
  static void Describe(Binder& b);

 protected:
  bool ShowFrame(bool isCurrent, bool showUpcomingBg, DateTime end);  // false if it stays a surprise

 private:
  Ref<Node> comingSoonLabel, goButton, hiddentBg;
};

}  // namespace Corvana::Casual
