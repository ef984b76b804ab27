#pragma once

namespace Corvana::Casual {

// The system's question whether the app may track its player. As it stands, this is a system that doesn't ask.
class IAppTrackingTransparencyEngine {
 public:
  virtual ~IAppTrackingTransparencyEngine() = default;
  virtual bool DeviceRequiresAuthorization() const { return false; }
  virtual void RequestTrackingAuthorization() {}
  virtual void CleanUp() {}  // the question won't be shown any more
};

}  // namespace Corvana::Casual
