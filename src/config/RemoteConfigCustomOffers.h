// Offers that operators put together from data: look, rewards and price.
#pragma once

#include "config/RemoteConfig.h"
#include "config/SizzleTreasureReward.h"

namespace Corvana::Casual {

struct CustomOfferPrice {
  std::string type;  // "iap", "hc", "sc" or "rv"
  int value = 0;
  std::string iap;

  static void Describe(Engine::Binder& b);
};

struct CustomOfferPlacement {
  float positionX = 100;
  float positionY = 100;
  float rotation = 30;  // degrees
  float scale = 1.5f;

  static void Describe(Engine::Binder& b);
};

struct CustomOfferDecoration {
  std::string image = "percentage";
  std::string text = "500%";  // a key, or the text itself
  std::string fontMaterial = "Dosis Medium Corvana SDF Outline";
  std::vector<int> fontColor = {0, 0, 0, 0};
  std::optional<CustomOfferPlacement> placement;

  static void Describe(Engine::Binder& b);
};

struct CustomOfferConfig {
  std::string id;  // its key
  std::string segmentID;
  std::string offerHeaderBg;
  std::string offerHeaderBgDefault;  // shown, with the title, when the other is not found
  std::string offerDescription;
  std::string offerTitle = "Special_Offer";
  std::string fontMaterial = "Dosis Medium Corvana SDF Outline";
  std::vector<int> fontColor = {0, 0, 0, 0};
  bool autoLayout = false;  // the rewards stand in a grid, not at their placements
  int offerDurationInMinutes = 360;
  int offerRepeatInMinutes = 36000;
  std::optional<SizzleTreasureReward> rewards;
  int npcReward = -1;
  std::optional<CustomOfferPrice> price;
  std::string background;
  bool animateBg = false;
  std::vector<CustomOfferDecoration> decorations;
  std::vector<std::string> itemsPosition;           // a key for each reward
  std::vector<CustomOfferPlacement> itemPlacement;  // what those keys hold

  static void Describe(Engine::Binder& b);
};

struct CustomOfferMainSettings {
  bool featureEnabled = true;
  int unlockLevel = 25;
  int afterEachLevel = -1;  // levels between two pop-ups; negative is never
  int maxOffersNumber = 3;

  static void Describe(Engine::Binder& b);
};

// Remembers the segment that the player's offers were chosen for, so that they stay when the player leaves it.
class IStartingSegmentation {
 public:
  virtual ~IStartingSegmentation() = default;
  virtual std::string GetStartingSegmentationID() const = 0;  // empty while there is none
  virtual void UpdateStartingSegmentationID(const std::string& currentSegmentationID) = 0;
};

// "availableOffersList" names a key for each offer.
class RemoteConfigCustomOffers : public CustomOfferMainSettings {
 public:
  explicit RemoteConfigCustomOffers(IStartingSegmentation& owner);
  static std::optional<CustomOfferConfig> Read(const std::string& key);  // whether the list names it or not

  const std::vector<CustomOfferConfig>& CurrentCustomOffers();  // selects them while there are none
  void GetSegmentizedCustomizedOffers();                        // selects them now
  void ClearCurrentCustomOffers() { currentCustomOffers.clear(); }
  std::string CheckActualSegment() const;  // the player's best segment that has offers; empty for none

 private:
  IStartingSegmentation& owner;
  std::vector<CustomOfferConfig> allCustomOffers, currentCustomOffers;
};

}  // namespace Corvana::Casual
