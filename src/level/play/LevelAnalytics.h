// What analytics hear of an attempt at a level, from the screens around it.
#pragma once

#include <string_view>

#include "platform/analytics/FirebaseHelper.h"

namespace Corvana::Casual::LevelAnalytics {

FirebaseHelper::Attempt RunningAttempt();

void LogStart(int levelPosition);         // the player has pressed Play; it counts the attempt
void LogFinish(std::string_view action);  // a won level is left: "playnext" or "continue". It ends the count.

// The coins of a win's stars are earned at once, and told with the stars on the screen after it: whoever is killed in
// between tells them at the next start.
void NoteStars(int coins);
void LogStars(bool hasMultiplier);  // what was noted, once

}  // namespace Corvana::Casual::LevelAnalytics
