#pragma once

namespace Corvana::Casual {

// The system's question whether the app may track its player.
class IAppTrackingTransparencyEngine {
 public:
  virtual ~IAppTrackingTransparencyEngine() = default;
  virtual void CleanUp() {}  // the question won't be shown any more
};

}  // namespace Corvana::Casual
