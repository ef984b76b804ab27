/*
 * Reads the prices and rewards of album pictures and voice lines, and picks the voice line price
 * that applies to the player. The voiceover constructor follows a list of keys to one config per
 * character. A price is picked at the first request after the segments are known, and is then kept
 * in that config.
 */
#include "config/RemoteConfigAlbum.h"

#include <algorithm>

#include "config/PerSegment.h"

namespace Corvana::Casual {

RemoteConfigPuzzleCg::RemoteConfigPuzzleCg() { ReadRemoteConfig("puzzleCg", *this); }

void RemoteConfigPuzzleCg::Describe(Binder& b) {
  FIELDS(RemoteConfigPuzzleCg, pieceCostHc, lastPurchasablePuzzleCgId, lastPurchasablePuzzleCgPart);
}

RemoteConfigAnimCg::RemoteConfigAnimCg() { ReadRemoteConfig("animcg_info", *this); }

void RemoteConfigAnimCg::Describe(Binder& b) {
  FIELDS(RemoteConfigAnimCg, pieceCostHc, refundPercentage, pieceCostHcOldCgs, refundPercentageOldCgs,
         currentMonthCgID);
  b.Field("reward", &RemoteConfigAnimCg::completionReward);
  b.Field("rewardOldCgs", &RemoteConfigAnimCg::completionRewardOldCgs);
}

int RemoteConfigAnimCg::GetHigherMonthlyCG() const {
  int highest = 0;
  for (const int id : currentMonthCgID) highest = std::max(highest, id);
  return highest;
}

void VoiceoverCost::Describe(Binder& b) { FIELDS(VoiceoverCost, type, value); }

void VoiceoverPricing::Describe(Binder& b) {
  FIELDS(VoiceoverPricing, segmentID, price, pricePackPercatgaeSale, fallbackCostHC);
}

void VoiceoverConfig::Describe(Binder& b) { FIELDS(VoiceoverConfig, npc, pricing); }

RemoteConfigVoiceovers::RemoteConfigVoiceovers() {
  ReadRemoteConfig("voiceoverNpcList", voiceoverList);
  for (const std::string& key : voiceoverList) {
    // A key without a value is skipped, so positions here can differ from those in voiceoverList:
    // if the second of three keys is missing, the third gets index 1.
    if (VoiceoverConfig config; ReadRemoteConfig(key, config)) voiceoverConfigs.push_back(std::move(config));
  }
}

VoiceoverConfig* RemoteConfigVoiceovers::Find(int npcID) {
  const auto found = std::ranges::find(voiceoverConfigs, npcID, &VoiceoverConfig::npc);
  return found == voiceoverConfigs.end() ? nullptr : &*found;
}

bool RemoteConfigVoiceovers::NpcHasVoiceovers(int npcID, int* voIndex) {
  const VoiceoverConfig* config = Find(npcID);
  if (voIndex) *voIndex = config ? static_cast<int>(config - voiceoverConfigs.data()) : -1;
  SetSegmentationForNpc(npcID);
  return config != nullptr;
}

void RemoteConfigVoiceovers::SetSegmentationForNpc(int npcID) {
  VoiceoverConfig* config = Find(npcID);
  // Leaving without a pick keeps segmentedPricing unset, so a later call tries again once the
  // segments are known.
  if (!config || config->segmentedPricing || !SegmentsAreKnown()) return;
  const VoiceoverPricing* picked = PickForPlayer(config->pricing);
  // When no pricing fits, the defaults are stored; that counts as picked too, so the search is not
  // repeated.
  config->segmentedPricing = picked ? *picked : VoiceoverPricing();
}

const VoiceoverPricing* RemoteConfigVoiceovers::GetNpcPricing(int npcID) {
  // Static, because its address is returned. A caller should ask again later instead of keeping
  // the pointer, which would go on showing these defaults after the pick.
  static const VoiceoverPricing untilSegmentsAreKnown;
  if (!NpcHasVoiceovers(npcID)) return nullptr;
  const auto& pricing = Find(npcID)->segmentedPricing;
  return pricing ? &*pricing : &untilSegmentsAreKnown;
}

}  // namespace Corvana::Casual
