// The treasure: dated events, each with a chain of offers. The main key names the keys of the events, and an event
// those of its offers.
#pragma once

#include <string>
#include <vector>

#include "config/SizzleTreasureReward.h"
#include "engine/base/DateTime.h"

namespace Corvana::Casual {

struct SizzleTreasureOffer {
  static constexpr size_t kMostRewards = 4;  // that its cell has room for

  SizzleTreasureReward rewards;
  std::string type;  // "rv", "iap"; any other is free
  std::string iap;   // the store's product

  std::vector<RewardAmount> ShownRewards() const;  // only these are paid
  bool CostsAVideo() const { return type == "rv"; }
  bool CostsMoney() const { return type == "iap"; }
  static void Describe(Engine::Binder& b);
};

struct SizzleTreasureSegmentizedOffer {
  std::string segmentID;
  std::vector<std::string> offers;

  static void Describe(Engine::Binder& b);
};

struct SizzleTreasureEvent {
  std::string id;               // its title is the text "sizzleTreasureEvent-ID"
  std::string spriteSheet;      // its art is the sprites "sizzleTreasure-SHEET-background", "-icon" and "-item"
  Engine::DateTime start, end;  // only their days count, in UTC; on that of `end` it is over
  std::vector<std::string> offers;
  std::vector<SizzleTreasureSegmentizedOffer> segmentizedOffers;

  bool RunsAt(Engine::UtcTime time) const { return start.Date() <= time && end.Date() > time; }
  static void Describe(Engine::Binder& b) {
    FIELDS(SizzleTreasureEvent, id, spriteSheet, start, end, offers, segmentizedOffers);
  }
};

struct RemoteConfigSizzleTreasure {
  bool featureEnabled = false;
  bool sizzleTreasureUnlocksWithLevel = false;  // else with sessions
  int sizzleTreasureUnlockValue = 0;
  bool autoTriggerWithSessions = false;  // else it opens after so many levels
  int afterEachLevel = 2, afterEachSession = 2;
  bool isLoopingOffers = true;
  std::vector<SizzleTreasureEvent> eventList;  // of two that run at once, the first counts

  RemoteConfigSizzleTreasure();
  static std::vector<SizzleTreasureOffer> ReadOffers(const std::vector<std::string>& keys);  // those that have a value
  static void Describe(Engine::Binder& b);

 private:
  std::vector<std::string> events;
};

}  // namespace Corvana::Casual
