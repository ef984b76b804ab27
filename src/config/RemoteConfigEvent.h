#pragma once

#include <string>
#include <vector>

#include "config/PerSegment.h"
#include "engine/base/DateTime.h"

namespace Corvana::Casual {

// More gems in a pack while a holiday lasts.
struct HcDiscount {
  std::string segmentID;
  int percentage = 0;  // only to be shown
  int newAmount = 0;

  static void Describe(Engine::Binder& b);
};

// The holiday event: it multiplies hearts and fills two packs of gems fuller. Game holds the one that counts.
class RemoteConfigEvent {
 public:
  std::string name;                                         // the key of its text
  DateTime start = DateTime::Max(), end = DateTime::Max();  // on the player's own clock
  int heartMultiplier = 0;
  int showPopupOnStartup = 0;

  RemoteConfigEvent();
  bool IsActive() const;  // never without the trusted time
  bool MultipliesHearts() const { return IsActive() && heartMultiplier > 0; }
  std::string NameLocalized() const;
  const HcDiscount* DiscountMediumHc() const { return PickForPlayer(mediumHcSegmentized); }
  const HcDiscount* DiscountXlargeHc() const { return PickForPlayer(xlargeHcSegmentized); }
  static void Describe(Engine::Binder& b);

 private:
  std::vector<HcDiscount> mediumHcSegmentized, xlargeHcSegmentized;
};

}  // namespace Corvana::Casual
