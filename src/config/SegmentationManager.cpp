/*
 * Keeps the player's counters in a stored record and derives the ordered list of segment ids from
 * them. Start and the attempt, ad and purchase events all go through InitializeIfPossible, which
 * starts the load once and then runs InitializeOnNakamaReady. That step counts a session, rebuilds
 * the list and saves, and a later load of the menu runs it again.
 */
#include "config/SegmentationManager.h"

#include "config/Segments.h"
#include "foundation/AnalyticsFacts.h"
#include "foundation/Game.h"
#include "online/InternetConnectionCheckerBehavior.h"
#include "online/SecureTime.h"
#include "online/cache/NKCache.h"

namespace Corvana::Casual {

void SegmentationManager::Start() {
  const bool isFirstLoad = !std::exchange(menuHasLoaded, true);  // then whoever picked before this began the session
  if (isInitialized && !isFirstLoad) return InitializeOnNakamaReady();
  InitializeIfPossible();
}

// With a record that can't be read it counts in memory, and the stored one stays as it is.
bool SegmentationManager::InitializeIfPossible() {
  // The flag is set before the load begins, so later callers never begin a second one.
  if (!std::exchange(isStarted, true)) segmentationCache.Load([this](bool isNew) { OnLoaded(isNew); });
  const NKCache* cache = Game::Instance().NakamaCache();
  // Without a cache there is nothing to wait for; one that isn't ready yet postpones everything.
  if (isInitialized || (cache && !cache->IsReady())) return isInitialized;
  segmentationCache.ReadIfNotLoaded();  // it may be asked while the others are still being told
  // The read above can already have led to OnLoaded, which initialises too. Running it twice would
  // count one session as two.
  if (!isInitialized) InitializeOnNakamaReady();
  return true;
}

void SegmentationManager::InitializeIfNotAlready() {
  if (!InitializeIfPossible()) throw GameError("Segmentation manager has not been yet initialized!");
}

void SegmentationManager::OnLoaded(bool isNew) {
  if (isNew) segmentationCache->Init(Game::Instance().LocalPlayer()->Level());
  if (!isInitialized) InitializeOnNakamaReady();
}

void SegmentationManager::InitializeOnNakamaReady() {
  Game& game = Game::Instance();
  segmentationCache->CountSession(SecureTime::UtcNow());
  const auto* probe = game.InternetConnectionCheckerBehavior();
  if (probe && probe->ipCountryCode) segmentationCache->country = *probe->ipCountryCode;
  // The session and the country have to be in the record by now, because criteria can test both.
  playerSegmentsPriority = SegmentationRemoteConfig().SegmentsOf(*segmentationCache);
  game.FirebaseEngine()->LogEvent("segmentation_event", {{"segments_list", ToJson(playerSegmentsPriority)}});
  segmentationCache.Save();
  game.Attach(*this);
  isInitialized = true;
}

// --- What is counted

void SegmentationManager::OnLevelAttemptStarted() {
  if (!InitializeIfPossible()) return;
  ++segmentationCache->levelAttemptsCount;
  segmentationCache.Save();
}

void SegmentationManager::OnLevelAttemptFinished(bool finishedWithSuccess) {
  if (!InitializeIfPossible()) return;
  segmentationCache->CountAttemptFinished(finishedWithSuccess);
  segmentationCache.Save();
}

void SegmentationManager::OnAdClosed() {
  if (!InitializeIfPossible()) return;
  ++segmentationCache->adsWatchedCount;
  segmentationCache.Save();
}

void SegmentationManager::OnTimeGateReached(const NpcMessage*) {
  const auto conversations = Ask(Game::Instance().Owned<AnalyticsFacts>().conversations);
  // This takes over the total instead of adding to it, so a repeated message counts nothing twice.
  segmentationCache->profilesCompleted = conversations ? conversations->completed : 0;
  segmentationCache.Save();
}

void SegmentationManager::OnPurchaseCompleted(const std::string& productID, const std::string& transactionID,
                                              Decimal price, Decimal referencePrice) {
  if (transactionID.empty() || !InitializeIfPossible()) return;
  auto& purchases = segmentationCache->allPurchases;
  if (std::ranges::count(purchases, transactionID, &SegmentationPurchaseRecord::transactionID) > 0) return;
  // The reference product gives the exchange rate: a price of 100 where it costs 500 makes 100 *
  // (49.99 / 500) = 9.998 dollars. With a reference price of 0 there is no rate, and the purchase
  // counts as 10 dollars.
  const Decimal dollars =
      referencePrice == Decimal() ? Decimal(10) : price * (Decimal::Parse("49.99") / referencePrice);
  purchases.push_back({productID, SecureTime::UtcNow(), dollars, transactionID});
  Game::Instance().FirebaseEngine()->LogEvent("segmentation_iap_event", {{"updated_iap_count", purchases.size()}});
  segmentationCache.Save();
}

}  // namespace Corvana::Casual
