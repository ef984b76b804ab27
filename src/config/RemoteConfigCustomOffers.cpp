#include "config/RemoteConfigCustomOffers.h"

#include <algorithm>

#include "config/PerSegment.h"

namespace Corvana::Casual {
using namespace Engine;

void CustomOfferPrice::Describe(Binder& b) {
  b.Field("type", &CustomOfferPrice::type);
  b.Field("value", &CustomOfferPrice::value);
  b.Field("iap", &CustomOfferPrice::iap);
}

void CustomOfferPlacement::Describe(Binder& b) {
  b.Field("positionX", &CustomOfferPlacement::positionX);
  b.Field("positionY", &CustomOfferPlacement::positionY);
  b.Field("rotation", &CustomOfferPlacement::rotation);
  b.Field("scale", &CustomOfferPlacement::scale);
}

void CustomOfferDecoration::Describe(Binder& b) {
  b.Field("image", &CustomOfferDecoration::image);
  b.Field("text", &CustomOfferDecoration::text);
  b.Field("fontMaterial", &CustomOfferDecoration::fontMaterial);
  b.Field("fontColor", &CustomOfferDecoration::fontColor);
  b.Field("placement", &CustomOfferDecoration::placement);
}

void CustomOfferConfig::Describe(Binder& b) {
  b.Field("id", &CustomOfferConfig::id);
  b.Field("segmentID", &CustomOfferConfig::segmentID);
  b.Field("offerHeaderBg", &CustomOfferConfig::offerHeaderBg);
  b.Field("offerHeaderBgDefault", &CustomOfferConfig::offerHeaderBgDefault);
  b.Field("offerDescription", &CustomOfferConfig::offerDescription);
  b.Field("offerTitle", &CustomOfferConfig::offerTitle);
  b.Field("fontMaterial", &CustomOfferConfig::fontMaterial);
  b.Field("fontColor", &CustomOfferConfig::fontColor);
  b.Field("autoLayout", &CustomOfferConfig::autoLayout);
  b.Field("offerDurationInMinutes", &CustomOfferConfig::offerDurationInMinutes);
  b.Field("offerRepeatInMinutes", &CustomOfferConfig::offerRepeatInMinutes);
  b.Field("rewards", &CustomOfferConfig::rewards);
  b.Field("npcReward", &CustomOfferConfig::npcReward);
  b.Field("price", &CustomOfferConfig::price);
  b.Field("background", &CustomOfferConfig::background);
  b.Field("animateBg", &CustomOfferConfig::animateBg);
  b.Field("decorations", &CustomOfferConfig::decorations);
  b.Field("itemsPosition", &CustomOfferConfig::itemsPosition);
}

void CustomOfferMainSettings::Describe(Binder& b) {
  b.Field("featureEnabled", &CustomOfferMainSettings::featureEnabled);
  b.Field("unlockLevel", &CustomOfferMainSettings::unlockLevel);
  b.Field("afterEachLevel", &CustomOfferMainSettings::afterEachLevel);
  b.Field("maxOffersNumber", &CustomOfferMainSettings::maxOffersNumber);
}

RemoteConfigCustomOffers::RemoteConfigCustomOffers(IStartingSegmentation& owner) : owner(owner) {
  ReadRemoteConfig<CustomOfferMainSettings>("customOfferMain", *this);
  std::vector<std::string> customOffersList;
  ReadRemoteConfig("availableOffersList", customOffersList);
  for (const std::string& key : customOffersList) {
    CustomOfferConfig offer;
    if (!ReadRemoteConfig(key, offer)) continue;
    offer.id = key;
    allCustomOffers.push_back(std::move(offer));
  }
}

const std::vector<CustomOfferConfig>& RemoteConfigCustomOffers::CurrentCustomOffers() {
  if (currentCustomOffers.empty()) GetSegmentizedCustomizedOffers();
  return currentCustomOffers;
}

void RemoteConfigCustomOffers::GetSegmentizedCustomizedOffers() {
  if (!SegmentsAreKnown()) return;
  std::string segmentID = owner.GetStartingSegmentationID();
  auto offers = Segmentation().GetFilteredSegmentizedOffers(allCustomOffers, segmentID);
  if (!offers.empty()) owner.UpdateStartingSegmentationID(segmentID);
  offers.resize(std::min(offers.size(), static_cast<size_t>(std::max(maxOffersNumber, 0))));
  for (CustomOfferConfig& offer : offers) {
    for (const std::string& key : offer.itemsPosition) {
      if (CustomOfferPlacement placement; ReadRemoteConfig(key, placement)) offer.itemPlacement.push_back(placement);
    }
  }
  currentCustomOffers = std::move(offers);
}

std::string RemoteConfigCustomOffers::CheckActualSegment() const {
  std::string segmentID;
  if (SegmentsAreKnown()) Segmentation().GetFilteredSegmentizedOffers(allCustomOffers, segmentID);
  return segmentID;
}

}  // namespace Corvana::Casual
