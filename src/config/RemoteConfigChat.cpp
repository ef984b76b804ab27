/*
 * Reads the waits and prices of the conversations, with a remote key for each struct. The time
 * gates and the DLC build their key from an id; the gates alone have a second, common key to fall
 * back on.
 */
#include "config/RemoteConfigChat.h"

#include <algorithm>

namespace Corvana::Casual {
using namespace Engine;

void RemoteConfigTimeGate::Describe(Binder& b) { FIELDS(RemoteConfigTimeGate, gate0, gate1, gate2, gate3, gate4); }

RemoteConfigTimeGate::RemoteConfigTimeGate(int npcId) {
  // The common key is read only if the first read fails, so the two are not merged gate by gate.
  if (!ReadRemoteConfig("timeGateID" + std::to_string(npcId), *this)) ReadRemoteConfig("timeGateAll", *this);
}

int RemoteConfigTimeGate::GateTimeOutSeconds(int gate) const {
  const int waits[] = {gate0, gate1, gate2, gate3, gate4};
  // Walks back to the nearest gate with a wait. With gate0 = 1800, gate2 = 600 and the others 0,
  // gate 1 waits 1800 and gate 3 waits 600. Gates above 4 count as 4, which keeps the index inside
  // the array.
  for (int earlier = std::min(gate, 4); earlier > 0; --earlier) {
    if (waits[earlier] >= 1) return waits[earlier];
  }
  return gate0;
}

RemoteConfigTimeGateSettings::RemoteConfigTimeGateSettings() { ReadRemoteConfig("timeGateSettings", *this); }

void RemoteConfigTimeGateSettings::Describe(Binder& b) {
  FIELDS(RemoteConfigTimeGateSettings, timer, skipTimeHC, skipTimeRV);
}

RemoteConfigMetaCost::RemoteConfigMetaCost() { ReadRemoteConfig("metaCost", *this); }

void RemoteConfigMetaCost::Describe(Binder& b) { FIELDS(RemoteConfigMetaCost, answerSC, answerHC); }

void RemoteConfigDLC::Describe(Binder& b) {
  FIELDS(RemoteConfigDLC, requiredNpc, requiredNpcGameIndex, requiredNpcMessage);
  b.Field("costHC", &RemoteConfigDLC::costHc);
  b.Field("costSC", &RemoteConfigDLC::costSc);
}

RemoteConfigDLC::RemoteConfigDLC(const std::string& messageId) { ReadRemoteConfig("dlc_" + messageId, *this); }

RemoteConfigChat::RemoteConfigChat() { ReadRemoteConfig("chat", *this); }

void RemoteConfigChat::Describe(Binder& b) { FIELDS(RemoteConfigChat, maxSlots); }

}  // namespace Corvana::Casual
