// Waits and prices in the conversations.
#pragma once

#include "config/RemoteConfig.h"

namespace Corvana::Casual {

// The waits in a character's story, in seconds: from her own key, else from "timeGateAll", else the defaults.
struct RemoteConfigTimeGate {
  int gate0 = 1800;
  int gate1 = 0;
  int gate2 = 0;
  int gate3 = 0;
  int gate4 = 0;

  explicit RemoteConfigTimeGate(int npcId);
  int GateTimeOutSeconds(int gate) const;  // a gate without a wait of its own waits as long as the one before it
  static void Describe(Engine::Binder& b);
};

struct RemoteConfigTimeGateSettings {
  int timer = 1;  // 1 shows the countdown
  int skipTimeHC = 300;
  int skipTimeRV = 5;

  RemoteConfigTimeGateSettings();
  static void Describe(Engine::Binder& b);
};

// What an answer costs.
struct RemoteConfigMetaCost {
  int answerSC = 75;
  int answerHC = 150;

  RemoteConfigMetaCost();
  static void Describe(Engine::Binder& b);
};

// A story's continuation after a message, and what it takes.
struct RemoteConfigDLC {
  int requiredNpc = 0;
  int requiredNpcGameIndex = 0;
  std::string requiredNpcMessage = "npc0_game30_9_player";
  int costHc = 0;
  int costSc = 0;

  explicit RemoteConfigDLC(const std::string& messageId);
  bool IsValid() const { return requiredNpcGameIndex != 0 || costHc != 0 || costSc != 0; }
  static void Describe(Engine::Binder& b);
};

// What the hearts of an answer are multiplied by.
struct SizzlePassHeartMultiplierRemoteConfig {
  float heartMultiplier = 1;

  SizzlePassHeartMultiplierRemoteConfig() { ReadRemoteConfig("sizzlepassHeartMultiplier", heartMultiplier); }
};

struct RemoteConfigChat {
  int maxSlots = 2;

  RemoteConfigChat();
  static void Describe(Engine::Binder& b);
};

}  // namespace Corvana::Casual
