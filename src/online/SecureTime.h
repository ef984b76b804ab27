// The trusted clock, for all that a changed device clock must not move: events, offers, daily rewards. It counts on
// from the time service's answer; until there is one, from what the device's clock showed at its first use.
#pragma once

#include "engine/base/Dates.h"
#include "engine/base/Event.h"

namespace Corvana::Casual {

class SecureTime {
 public:
  static Engine::UtcTime UtcNow();
  static bool IsSecure();  // the service has answered
  static void SetIsSecure(bool isSecure);

  static void InitializeTime();  // asks the service; a failure changes nothing
  static void TakeAnswer(Engine::UtcTime answer);
  static Engine::Event<Engine::UtcTime>& OnTimeSecured();  // with each answer
};

}  // namespace Corvana::Casual
