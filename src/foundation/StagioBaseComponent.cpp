#include "foundation/StagioBaseComponent.h"

#include <string>

#include "engine/base/Log.h"

namespace Corvana::Casual {

void StagioBaseComponent::Log(std::string_view message) const {
  if (!logEnabled) return;
  const std::string line =
      std::string(kProductName) + ":" + std::string(Details::ClassName(typeid(*this))) + ": " + std::string(message);
  switch (logLevel) {
    case LogLevel::Debug:
      return Log::Info(line);
    case LogLevel::Warning:
      return Log::Warning(line);
    default:
      return Log::Error(line);
  }
}

}  // namespace Corvana::Casual
