// A dialog stands in for the store's review sheet. The setting `reviewFailsAt` ("request" or "launch") makes it fail.
#pragma once

#include <string>

#include "foundation/StagioBase.h"
#include "foundation/adapters/IGooglePlayReviewEngine.h"

namespace Corvana::Casual {

class GooglePlayReviewEngine : public IGooglePlayReviewEngine {
 public:
  void RequestReviewFlow(std::string_view appId) override;
};

}  // namespace Corvana::Casual
