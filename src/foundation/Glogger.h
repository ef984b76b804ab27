// The installed log adapter, and the switch by which a scene tells it whether to show its lines on the screen.
#pragma once

#include "foundation/Game.h"
#include "foundation/adapters/IdleAdapters.h"

namespace Corvana::Casual {

class Glogger {
 public:
  static ILogEngine* LogEngine() { return Game::Instance().LogEngine(); }
  static bool UIlogEnabled() { return uiLogEnabled; }
  static void SetUIlogEnabled(bool enabled) { uiLogEnabled = enabled; }

 private:
  static inline bool uiLogEnabled = false;
};

}  // namespace Corvana::Casual
