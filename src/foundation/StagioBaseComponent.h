// The root of the game's scene components: screens, views, effects.
#pragma once

#include <string_view>

#include "engine/scene/Component.h"
#include "engine/scene/Names.h"
#include "foundation/StagioBase.h"

namespace Corvana::Casual {

class StagioBaseComponent : public Component {
 public:
  static constexpr std::string_view kProductName = "Heartline";

  bool logEnabled = true;
  LogLevel logLevel = LogLevel::Debug;

  virtual void Log(std::string_view message) const;  // "Heartline:ScreenSplashBehaviour: message"
};

}  // namespace Corvana::Casual
