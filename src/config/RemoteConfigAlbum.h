// Prices and rewards of the album's pictures and voice lines.
#pragma once

#include "config/RemoteConfig.h"
#include "config/SizzlePassReward.h"

namespace Corvana::Casual {

struct RemoteConfigPuzzleCg {
  int pieceCostHc = 10;
  int lastPurchasablePuzzleCgId = 11;
  int lastPurchasablePuzzleCgPart = 1;

  RemoteConfigPuzzleCg();
  static void Describe(Engine::Binder& b);
};

// The animated pictures. Those of the current month have prices and rewards of their own.
struct RemoteConfigAnimCg {
  int pieceCostHc = 100;
  int refundPercentage = 25;
  int pieceCostHcOldCgs = 100;
  int refundPercentageOldCgs = 25;
  std::vector<int> currentMonthCgID;
  std::optional<SizzlePassReward> completionReward;
  std::optional<SizzlePassReward> completionRewardOldCgs;

  RemoteConfigAnimCg();
  int GetHigherMonthlyCG() const;  // 0 without one
  static void Describe(Engine::Binder& b);
};

struct VoiceoverCost {
  std::string type = "hc";  // or "rv"
  int value = 100;          // gems, or videos

  static void Describe(Engine::Binder& b);
};

struct VoiceoverPricing {
  std::string segmentID;
  VoiceoverCost price;  // of a line
  int pricePackPercatgaeSale = 10;
  int fallbackCostHC = 100;  // for a line of the pack, where single lines cost videos

  static void Describe(Engine::Binder& b);
};

struct VoiceoverConfig {
  int npc = 0;
  std::vector<VoiceoverPricing> pricing;
  std::optional<VoiceoverPricing> segmentedPricing;  // the one that was picked

  static void Describe(Engine::Binder& b);
};

// "voiceoverNpcList" names a key for each character who has voice lines.
class RemoteConfigVoiceovers {
 public:
  RemoteConfigVoiceovers();

  bool AreVoiceoversActive() const { return !voiceoverList.empty(); }
  bool NpcHasVoiceovers(int npcID, int* voIndex = nullptr);  // the index is -1 when she has none
  void SetSegmentationForNpc(int npcID);                     // her price is picked once, and then stays
  const VoiceoverPricing* GetNpcPricing(int npcID);          // none when she has no voice lines

 private:
  VoiceoverConfig* Find(int npcID);

  std::vector<std::string> voiceoverList;
  std::vector<VoiceoverConfig> voiceoverConfigs;
};

}  // namespace Corvana::Casual
