/*
 * Builds the readers of remote configuration one after another, and separately judges whether the
 * segment lists in a value cover everybody. Readers with fixed keys come first; those of key
 * families follow, picked by the form of each given key. The judgement gathers the segment names
 * of each list in the JSON and then looks for "all" in each of them.
 */
#include "tools/config/AllReaders.h"

#include <algorithm>
#include <cstdio>
#include <set>

#include "config/RemoteConfigAds.h"
#include "config/RemoteConfigAlbum.h"
#include "config/RemoteConfigBasketSystem.h"
#include "config/RemoteConfigCalendar.h"
#include "config/RemoteConfigCharacters.h"
#include "config/RemoteConfigChat.h"
#include "config/RemoteConfigCompetitions.h"
#include "config/RemoteConfigCustomOffers.h"
#include "config/RemoteConfigEvent.h"
#include "config/RemoteConfigEventsList.h"
#include "config/RemoteConfigFlashEvents.h"
#include "config/RemoteConfigLevelList.h"
#include "config/RemoteConfigLevels.h"
#include "config/RemoteConfigOffers.h"
#include "config/RemoteConfigPopUps.h"
#include "config/RemoteConfigQuestEvents.h"
#include "config/RemoteConfigRewards.h"
#include "config/RemoteConfigRooms.h"
#include "config/RemoteConfigSpecials.h"
#include "config/RemoteConfigTestUsers.h"
#include "config/RemoteConfigTranslations.h"
#include "config/RemoteConfigTutorial.h"
#include "config/Segments.h"
#include "config/SizzlePassReward.h"
#include "store/offers/BundleEvent.h"

namespace Corvana::Casual {

namespace {

// Makes one temporary of each type, from left to right, and destroys it before the next. A reader
// listed here needs a constructor without arguments; others are called by hand in BuildAllReaders.
template <class... Readers>
void Build() {
  (Readers(), ...);
}

// Puts the player in the segment "all" and ignores updates, so the result doesn't depend on a
// stored segment.
struct FixedSegment : IStartingSegmentation {
  std::string id = "all";
  std::string GetStartingSegmentationID() const override { return id; }
  void UpdateStartingSegmentationID(const std::string&) override {}
};

void BuildReaderOfFamily(const std::string& key) {
  constexpr int kNobody = -2;  // has no key of her own, and so reads the shared one
  int id = kNobody;
  // "npc3" gives id 3. "npcAll" has no digits to scan, so it is compared as a whole and leaves the
  // id at kNobody. No key fits both this line and the next, so they can share the variable.
  if (key == "npcAll" || std::sscanf(key.c_str(), "npc%d", &id) == 1) RemoteConfigNpc{id};
  if (key == "timeGateAll" || std::sscanf(key.c_str(), "timeGateID%d", &id) == 1) RemoteConfigTimeGate{id};
  if (key.starts_with("dlc_")) RemoteConfigDLC{key.substr(4)};
  if (key.starts_with("tutorials")) RemoteConfigTutorial{key.substr(9)};
}

// Treats each list on its own: the segments of its direct items form one set, and lists nested in
// those items add sets of their own. A list that names no segment adds nothing, so plain lists of
// numbers or rewards aren't blamed later.
void CollectSegmentLists(const Data& value, std::vector<std::set<std::string>>& lists) {
  if (value.IsRecord()) {
    for (const auto& [name, member] : value.Fields()) CollectSegmentLists(member, lists);
  }
  if (!value.IsList()) return;
  std::set<std::string> segments;
  for (const Data& item : value.Items()) {
    if (const Data* id = item.FindAnyCase("segmentId")) segments.insert(id->Text());
    CollectSegmentLists(item, lists);
  }
  if (!segments.empty()) lists.push_back(std::move(segments));
}

}  // namespace

bool LacksRecordForAll(const std::string& key, const std::string& json) {
  std::vector<std::set<std::string>> lists;
  if (!json.empty()) CollectSegmentLists(Data::FromJson(json), lists);
  // Without any list of segments the key decides; an empty value ends up here too, as it isn't
  // parsed.
  if (lists.empty()) return key.ends_with("Segmentized") || key == "segmentation";
  // One list without "all" is enough. An outer list that has it doesn't make up for an inner one
  // that names only other segments.
  return std::ranges::any_of(lists, [](const auto& segments) { return !segments.contains("all"); });
}

void BuildAllReaders(const std::vector<std::string>& keys) {
  Build<SegmentationRemoteConfig, SizzlePassHeartMultiplierRemoteConfig, SizzlePassTierRewardsRemoteConfig,
        SizzlePassMainRewardRemoteConfig, RemoteConfigStarsValue, RemoteConfigRewardLevelHard, RemoteConfigStarUnlock,
        RemoteConfigDoubleSoftCurrency, RemoteConfigLevelRevive, RemoteConfigUserStartingValues,
        RemoteConfigSpecialsPrices, RemoteConfigSpecialsRV, RemoteConfigSpecialsUnlockLevel, RemoteConfigOfferBoosters,
        RemoteConfigLevelList, RemoteConfigLevels, RemoteConfigTestUsers, RemoteConfigGirlsRV, RemoteConfigPremiumGirls,
        RemoteConfigDerodi, RemoteConfigCarouselMenu, RemoteConfigCrossPromo, RemoteConfigTimeGateSettings,
        RemoteConfigMetaCost, RemoteConfigChat, RemoteConfigPuzzleCg, RemoteConfigAnimCg, RemoteConfigVoiceovers,
        RemoteConfigQuestEvents, RemoteConfigIDFA, RemoteConfigOldGDPRPopup, RemoteConfigPrivacyPolicy,
        RemoteConfigRatingAndroid, RemoteConfigRatingIOS, RemoteConfigSurvey, RemoteConfigDiscordPopup,
        RemoteConfigOfflinePopup, RemoteConfigUnaskedWindows, RemoteConfigMinVersion, RemoteConfigLockit,
        RemoteConfigAdsRew, RemoteConfigInterstitial, RemoteConfigNoAds, RemoteConfigFreeHC, RemoteConfigOfferGems,
        RemoteConfigLoseStreakOffer, RemoteConfigOfferStarter, RemoteConfigSoftCurrencyOffers, RemoteConfigEnergyOffers,
        RemoteConfigShopOfferPack, RemoteConfigHCOffers>();
  Build<RemoteConfigTranslations, RemoteConfigEvent, RemoteConfigRegularCalendar, RemoteConfigSeasonalCalendar,
        RemoteConfigBasketSystem, RemoteConfigCompetitions>();
  Build<RemoteConfigFlashEvents, RemoteConfigEventsList>();
  RemoteConfigBundleEvent::Read();
  RoomsSystemTasksRemoteConfig::ReadAll();
  FixedSegment everybody;
  // Building this reader isn't enough: the offers are asked for as well, and they depend on the
  // segment passed in.
  RemoteConfigCustomOffers(everybody).GetSegmentizedCustomizedOffers();
  for (const std::string& key : keys) BuildReaderOfFamily(key);
}

}  // namespace Corvana::Casual
