#include "tools/config/EventChecks.h"

#include <algorithm>

#include "config/RemoteConfigSizzlePass.h"
#include "config/RemoteConfigSizzleTreasure.h"
#include "engine/base/Log.h"

namespace Corvana::Casual {

using namespace Engine;

namespace {

void CheckPass(UtcTime now) {
  const RemoteConfigSizzlePass pass;
  for (const int zone : {-12, 14}) {
    const SizzlePassSeasonConfig season = pass.seasons.SeasonAt(now + std::chrono::hours(zone));
    if (season.seasonID == 0 || season.levelsCount <= 0) Log::Error("no season runs on " + now.ToText());
    for (int level = 0; level < season.levelsCount; ++level) {
      const SizzlePassConfig tier = pass.tiers.GetConfigForLevel(level);
      for (const auto& reward : {tier.free, tier.sizzle}) {
        if (reward && (reward->cgId > 0 || reward->animCgId > 0))
          Log::Error("the pass can't pay the picture of its level " + std::to_string(level));
      }
    }
  }
}

void CheckChain(const std::vector<std::string>& keys) {
  const auto offers = RemoteConfigSizzleTreasure::ReadOffers(keys);
  if (keys.empty() || offers.size() != keys.size()) return Log::Error("a chain of the treasure lacks offers");
  for (size_t i = 0; i < offers.size(); ++i) {
    const size_t rewards = offers[i].rewards.GetDefinedRewards().size();
    if (rewards == 0 || rewards > SizzleTreasureOffer::kMostRewards)
      Log::Error(keys[i] + " has no rewards, or more than its cell shows");
    if (offers[i].CostsMoney() && offers[i].iap.empty()) Log::Error(keys[i] + " names no product");
  }
}

void CheckTreasure(UtcTime now) {
  const RemoteConfigSizzleTreasure treasure;
  if (std::ranges::none_of(treasure.eventList, [&](const auto& event) { return event.RunsAt(now); }))
    Log::Error("no treasure runs on " + now.ToText());
  for (const SizzleTreasureEvent& event : treasure.eventList) {
    CheckChain(event.offers);
    for (const auto& ofSegment : event.segmentizedOffers) CheckChain(ofSegment.offers);
  }
}

}  // namespace

void CheckPassAndTreasure(UtcTime now) {
  CheckPass(now);
  CheckTreasure(now);
}

}  // namespace Corvana::Casual
