// The quest events whose big prize is a part of a puzzle picture.
#pragma once

#include "album/puzzle/PuzzleCg.h"

namespace Corvana::Casual {

class PlayerQuestEvent;

namespace PrizeEvents {

std::vector<PuzzlePart> RunningPrizes();
std::vector<PuzzlePart> PastPrizes();
PlayerQuestEvent* EventWithPartOf(int cgId);  // that runs; none if nothing is missing in the picture

// Its picture for Image::ShowPicture: "eventBanner" or "eventProgress".
std::string BrandingOf(const PlayerQuestEvent& event, const char* name);

}  // namespace PrizeEvents
}  // namespace Corvana::Casual
