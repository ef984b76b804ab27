// What analytics hear of an attempt at a level, from the screens around it.
#pragma once

#include <string_view>

#include "platform/analytics/FirebaseHelper.h"

namespace Corvana::Casual::LevelAnalytics {

FirebaseHelper::Attempt RunningAttempt();

void LogStart(int levelPosition);         // the player has pressed Play; it counts the attempt
void LogFinish(std::string_view action);  // a won level is left: "playnext" or "continue". It ends the count.

}  // namespace Corvana::Casual::LevelAnalytics
