#pragma once

namespace Corvana::Casual {

// Finds an advertiser for each advertisement.
class IIronSourceEngine {
 public:
  virtual ~IIronSourceEngine() = default;
  virtual void Init() {}
};

}  // namespace Corvana::Casual
