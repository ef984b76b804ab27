// The treasure: a dated event with a chain of offers, which are free, cost a video or cost money, and are claimed in
// order. The manager knows the event and the player's place in its chain, pays what is claimed, and decides when the
// treasure opens by itself.
#pragma once

#include <optional>
#include <string>
#include <vector>

#include "config/RemoteConfigSizzleTreasure.h"
#include "engine/base/Event.h"
#include "engine/draw/Sprite.h"
#include "foundation/IGameObserver.h"
#include "foundation/StagioBase.h"
#include "online/cache/StoredRecord.h"

namespace Corvana::Casual {

struct Purchase;

struct PlayerSizzleTreasureData {
  static constexpr const char* kNoSegmentationID = "beforeSegmentation";  // the event's default chain

  bool featureUnlocked = false;
  int featureUnlockCount = 0;  // the player's level, or sessions
  DateTime startEvent, endEvent;
  int lastPrizeClaimed = -1;  // its place in the chain
  std::string lastTreasureEventId, lastTreasureSpriteSheet;
  int prizeClaimCount = 0;  // in this event, over all loops
  UtcTime lastSessionDate;
  int dailySessionCount = 0, dailyLevelsAttempt = 0;
  std::string segmentID = kNoSegmentationID;

  bool IsActive() const;
  bool BelongsTo(const SizzleTreasureEvent& event) const;  // by the dates alone
  static void Describe(Binder& b);
};

// All that one claim promises. A purchase holds it, since it may be delivered when the event is over.
struct SizzleTreasureClaim {
  SizzleTreasureOffer offer;
  DateTime startEvent;
  int index = 0;  // in the chain
  int claimsBefore = 0;
  int heartMultiplier = 1;

  static void Describe(Binder& b);
};

class SizzleTreasureManager : public StagioBase, public IGameObserver {
 public:
  static constexpr const char* kPurchaseKind = "treasure";

  void Init();
  const RemoteConfigSizzleTreasure& Config() const { return config; }
  const PlayerSizzleTreasureData& LastSizzleTreasureSaveData() const { return *record; }

  // --- The event. One without offers counts as none.
  void BeginDay();  // another event may begin
  bool IsActive() const;
  bool CheckIfCanShowSizzleTreasure();
  UtcTime GetEventTimer() const;  // its end; now without one
  std::string GetCurrentEventTitle() const;
  SpriteRef GetCurrentEventBg() const { return EventSprite("background"); }  // none for art that the game lacks
  SpriteRef GetCurrentEventIcon() const { return EventSprite("icon"); }
  SpriteRef GetCurrentEventItemBg() const { return EventSprite("item"); }

  // --- The chain
  int GetOffersCount() const { return static_cast<int>(currentOffers.size()); }
  const SizzleTreasureOffer& GetOfferData(int index) const { return currentOffers.at(static_cast<size_t>(index)); }
  int GetNextTreasureIndex() const;
  bool AreAllPrizesClaimed() const;

  // --- Claims. All is paid and saved before onStartClaim; who listens to that shows it, and then raises onEndClaim.
  void ClaimNextOffer();  // at once, after its video, or when the store has been paid
  void DeliverPurchase(const Purchase& purchase);
  Event<const SizzleTreasureClaim&> onStartClaim;
  Event<> onEndClaim, onOfferUnlock, onOfferUnlockEnd;

  // --- Unlocking and opening
  void UpdateSessionCount();
  void ShowDailySizzleTreasureIfNeeded();  // back from a level
  void ShowSizzleTreasureModalIfNeeded();

 private:
  void OnAppStarted() override { UpdateSessionCount(); }
  void Load();
  const SizzleTreasureEvent* FindRunningEvent() const;
  std::string ChooseChain(const SizzleTreasureEvent& event);  // answers its segment
  void BeginRecordFor(const SizzleTreasureEvent* event, const std::string& segmentID);
  SpriteRef EventSprite(const std::string& name) const;
  void UnlockIfDue();
  void ShowUnasked();

  // SizzleTreasureClaims.cpp
  bool IsNext(const SizzleTreasureClaim& claim) const;
  void ClaimAfterVideo(const SizzleTreasureClaim& claim);
  void PurchaseWithRealCurrency(const SizzleTreasureClaim& claim);
  bool ClaimRewards(const SizzleTreasureClaim& claim);
  void Announce(const SizzleTreasureClaim& claim);

  const RemoteConfigSizzleTreasure config;
  StoredRecord<PlayerSizzleTreasureData> record{"player", "playerSizzleTreasureState"};
  const SizzleTreasureEvent* currentEvent = nullptr;
  std::vector<SizzleTreasureOffer> currentOffers;
};

}  // namespace Corvana::Casual
