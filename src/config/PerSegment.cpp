#include "config/PerSegment.h"

#include "foundation/Game.h"

namespace Corvana::Casual {

bool SegmentsAreKnown() {
  SegmentationManager* manager = Game::Instance().SegmentationManager();
  return manager && manager->InitializeIfPossible();
}

SegmentationManager& Segmentation() { return *Game::Instance().SegmentationManager(); }

}  // namespace Corvana::Casual
