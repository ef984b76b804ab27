/*
 * Reads a character's waits from one record, her own or the common one, and never mixes the two.
 */
#include "config/RemoteConfigTimeGate.h"

#include <algorithm>

namespace Corvana::Casual {

RemoteConfigTimeGate::RemoteConfigTimeGate(int npcId) {
  const std::string ownKey = "timeGateID" + std::to_string(npcId);
  ReadRemoteConfig(RemoteConfigValue(ownKey).IsNothing() ? "timeGateAll" : ownKey, *this);
}

void RemoteConfigTimeGate::Describe(Engine::Binder& b) {
  using T = RemoteConfigTimeGate;
  b.Field("gate0", &T::gate0);
  b.Field("gate1", &T::gate1);
  b.Field("gate2", &T::gate2);
  b.Field("gate3", &T::gate3);
  b.Field("gate4", &T::gate4);
}

int RemoteConfigTimeGate::GateTimeOutSeconds(int gate) const {
  const int waits[] = {gate0, gate1, gate2, gate3, gate4};
  // With gate1 at 3600 and gate2 at 0, gate 2 waits 3600. Gates above 4 count as 4.
  for (int i = std::min(gate, 4); i > 0; --i) {
    if (waits[i] > 0) return waits[i];
  }
  return gate0;
}

}  // namespace Corvana::Casual
