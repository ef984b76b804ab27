// A game may stay open for weeks. One check on the home side tells each feature when its next day has begun, whatever
// that is: midnight in UTC or at home, the start of a holiday, or 24 hours after the first level of the basket.
//
//   game.Owned<DayWatch>().Add([] { return SecureTime::UtcNow().Date(); }, [this] { FindEvent(); });
#pragma once

#include <functional>
#include <optional>
#include <vector>

#include "engine/base/DateTime.h"
#include "foundation/IGameObserver.h"
#include "foundation/StagioBase.h"

namespace Corvana::Casual {

class DayWatch : public IGameObserver {
 public:
  using Day = std::function<DateTime()>;
  void Add(Day today, std::function<void()> begin) { features.push_back({std::move(today), std::move(begin), {}}); }

 private:
  struct Feature {
    Day today;
    std::function<void()> begin;
    std::optional<DateTime> known;  // none until the game has come home for the first time
  };
  void OnIdle() override;

  std::vector<Feature> features;
};

}  // namespace Corvana::Casual
