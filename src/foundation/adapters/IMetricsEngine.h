#pragma once

namespace Corvana::Casual {

class IMetricsEngine {
 public:
  virtual ~IMetricsEngine() = default;
  virtual void ConfigureSystemTracker(bool /*enabled*/) {}
  virtual void Initialize() {}
};

}  // namespace Corvana::Casual
