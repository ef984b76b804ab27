#include "config/SegmentationManager.h"

#include "config/Segments.h"
#include "foundation/Game.h"
#include "online/SecureTime.h"

namespace Corvana::Casual {

void SegmentationManager::Start() { InitializeOnNakamaReady(); }

bool SegmentationManager::InitializeIfPossible() {
  if (!isInitialized) InitializeOnNakamaReady();
  return isInitialized;
}

void SegmentationManager::InitializeIfNotAlready() {
  if (!InitializeIfPossible()) throw GameError("Segmentation manager has not been yet initialized!");
}

void SegmentationManager::InitializeOnNakamaReady() {
  segmentationCache.CountSession(SecureTime::UtcNow());
  playerSegmentsPriority = SegmentationRemoteConfig().SegmentsOf(segmentationCache);
  Game::Instance().FirebaseEngine()->LogEvent("segmentation_event",
                                              {{"segments_list", ToJson(playerSegmentsPriority)}});
  isInitialized = true;
}

}  // namespace Corvana::Casual
