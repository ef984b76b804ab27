/*
 * Loads the custom offers and narrows them down to those for the player's segment. The constructor
 * reads the main settings and all listed offers once; the filtering waits until
 * CurrentCustomOffers is called and the segments are known. The owner holds the starting segment
 * id, which goes into the filter and is updated from it.
 */
#include "config/RemoteConfigCustomOffers.h"

#include <algorithm>

#include "config/PerSegment.h"

namespace Corvana::Casual {

void CustomOfferPrice::Describe(Binder& b) { FIELDS(CustomOfferPrice, type, value, iap); }

void CustomOfferPlacement::Describe(Binder& b) { FIELDS(CustomOfferPlacement, positionX, positionY, rotation, scale); }

void CustomOfferDecoration::Describe(Binder& b) {
  FIELDS(CustomOfferDecoration, image, text, fontMaterial, fontColor, placement);
}

void CustomOfferConfig::Describe(Binder& b) {
  FIELDS(CustomOfferConfig, id, segmentID, offerHeaderBg, offerHeaderBgDefault, offerDescription, offerTitle,
         fontMaterial, fontColor, autoLayout, offerDurationInMinutes, offerRepeatInMinutes, rewards, npcReward, price,
         background, animateBg, decorations, itemsPosition);
}

void CustomOfferMainSettings::Describe(Binder& b) {
  FIELDS(CustomOfferMainSettings, featureEnabled, unlockLevel, afterEachLevel, maxOffersNumber);
}

RemoteConfigCustomOffers::RemoteConfigCustomOffers(IStartingSegmentation& owner) : owner(owner) {
  // The type is named so that just the main settings are read into this object, with the Describe
  // of that struct.
  ReadRemoteConfig<CustomOfferMainSettings>("customOfferMain", *this);
  std::vector<std::string> customOffersList;
  ReadRemoteConfig("availableOffersList", customOffersList);
  for (const std::string& key : customOffersList) {
    if (auto offer = Read(key)) allCustomOffers.push_back(*std::move(offer));
  }
}

std::optional<CustomOfferConfig> RemoteConfigCustomOffers::Read(const std::string& key) {
  CustomOfferConfig offer;
  if (!ReadRemoteConfig(key, offer)) return std::nullopt;
  // Set after the read, so the key wins over an id written in the value.
  offer.id = key;
  for (const std::string& place : offer.itemsPosition) {
    // A place without a value is skipped, so itemPlacement can be shorter than itemsPosition and
    // their indexes need not match.
    if (CustomOfferPlacement placement; ReadRemoteConfig(place, placement)) offer.itemPlacement.push_back(placement);
  }
  return offer;
}

const std::vector<CustomOfferConfig>& RemoteConfigCustomOffers::CurrentCustomOffers() {
  // An empty list doubles as "not filtered yet", so the filter runs again at each call until some
  // offers remain.
  if (currentCustomOffers.empty()) GetSegmentizedCustomizedOffers();
  return currentCustomOffers;
}

void RemoteConfigCustomOffers::GetSegmentizedCustomizedOffers() {
  if (!SegmentsAreKnown()) return;
  std::string segmentID = owner.GetStartingSegmentationID();
  auto offers = Segmentation().GetFilteredSegmentizedOffers(allCustomOffers, segmentID);
  // Comes before the cut below, so the id is stored if any offer matched, even when
  // maxOffersNumber leaves none. Without a match the owner keeps its old id.
  if (!offers.empty()) owner.UpdateStartingSegmentationID(segmentID);
  // With five offers, a maximum of 3 keeps three and -1 keeps none. The inner max stops a negative
  // number from becoming a huge size_t, and the min stops resize from adding blank offers.
  offers.resize(std::min(offers.size(), static_cast<size_t>(std::max(maxOffersNumber, 0))));
  currentCustomOffers = std::move(offers);
}

std::string RemoteConfigCustomOffers::CheckActualSegment() const {
  std::string segmentID;
  // Only the id that the filter writes is wanted here. It starts from an empty id and leaves the
  // owner and the current offers unchanged.
  if (SegmentsAreKnown()) Segmentation().GetFilteredSegmentizedOffers(allCustomOffers, segmentID);
  return segmentID;
}

}  // namespace Corvana::Casual
