#include "config/RemoteConfigChat.h"

#include <algorithm>

namespace Corvana::Casual {
using namespace Engine;

void RemoteConfigTimeGate::Describe(Binder& b) {
  b.Field("gate0", &RemoteConfigTimeGate::gate0);
  b.Field("gate1", &RemoteConfigTimeGate::gate1);
  b.Field("gate2", &RemoteConfigTimeGate::gate2);
  b.Field("gate3", &RemoteConfigTimeGate::gate3);
  b.Field("gate4", &RemoteConfigTimeGate::gate4);
}

RemoteConfigTimeGate::RemoteConfigTimeGate(int npcId) {
  if (!ReadRemoteConfig("timeGateID" + std::to_string(npcId), *this)) ReadRemoteConfig("timeGateAll", *this);
}

int RemoteConfigTimeGate::GateTimeOutSeconds(int gate) const {
  const int waits[] = {gate0, gate1, gate2, gate3, gate4};
  for (int earlier = std::min(gate, 4); earlier > 0; --earlier) {
    if (waits[earlier] >= 1) return waits[earlier];
  }
  return gate0;
}

RemoteConfigTimeGateSettings::RemoteConfigTimeGateSettings() { ReadRemoteConfig("timeGateSettings", *this); }

void RemoteConfigTimeGateSettings::Describe(Binder& b) {
  b.Field("timer", &RemoteConfigTimeGateSettings::timer);
  b.Field("skipTimeHC", &RemoteConfigTimeGateSettings::skipTimeHC);
  b.Field("skipTimeRV", &RemoteConfigTimeGateSettings::skipTimeRV);
}

RemoteConfigMetaCost::RemoteConfigMetaCost() { ReadRemoteConfig("metaCost", *this); }

void RemoteConfigMetaCost::Describe(Binder& b) {
  b.Field("answerSC", &RemoteConfigMetaCost::answerSC);
  b.Field("answerHC", &RemoteConfigMetaCost::answerHC);
}

void RemoteConfigDLC::Describe(Binder& b) {
  b.Field("requiredNpc", &RemoteConfigDLC::requiredNpc);
  b.Field("requiredNpcGameIndex", &RemoteConfigDLC::requiredNpcGameIndex);
  b.Field("requiredNpcMessage", &RemoteConfigDLC::requiredNpcMessage);
  b.Field("costHC", &RemoteConfigDLC::costHc);
  b.Field("costSC", &RemoteConfigDLC::costSc);
}

RemoteConfigDLC::RemoteConfigDLC(const std::string& messageId) { ReadRemoteConfig("dlc_" + messageId, *this); }

RemoteConfigChat::RemoteConfigChat() { ReadRemoteConfig("chat", *this); }

void RemoteConfigChat::Describe(Binder& b) { b.Field("maxSlots", &RemoteConfigChat::maxSlots); }

}  // namespace Corvana::Casual
