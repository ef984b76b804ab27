#pragma once

#include <string_view>

namespace Corvana::Casual {

// Asks the player to rate the game in the store's own sheet, or, failing that, on its page there. Whether the player
// did is never told.
class IGooglePlayReviewEngine {
 public:
  virtual ~IGooglePlayReviewEngine() = default;
  virtual void RequestReviewFlow(std::string_view appId) = 0;
};

}  // namespace Corvana::Casual
