// How long a character is away at each time gate of her story.
#pragma once

#include "config/RemoteConfig.h"

namespace Corvana::Casual {

// Seconds.
struct RemoteConfigTimeGate {
  int gate0 = 1800;
  int gate1 = 0, gate2 = 0, gate3 = 0, gate4 = 0;

  explicit RemoteConfigTimeGate(int npcId);  // her own record, or else the one for all
  static void Describe(Engine::Binder& b);

  int GateTimeOutSeconds(int gate) const;  // a gate without a wait of its own has that of the gate before it
};

}  // namespace Corvana::Casual
