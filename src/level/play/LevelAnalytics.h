// What analytics hear of an attempt at a level, from the screens around it.
#pragma once

#include <string_view>

#include "level/play/LevelReward.h"
#include "platform/analytics/FirebaseHelper.h"

namespace Corvana::Casual::LevelAnalytics {

FirebaseHelper::Attempt RunningAttempt();

void LogStart(int levelPosition);         // the player has pressed Play; it counts the attempt
void LogLife(int levelPosition);          // the level begins, and is about to take one
void LogFinish(std::string_view action);  // a won level is left: "playnext" or "continue". It ends the count.

// A win's coins and gems are earned at once. The coins are told with the stars on the screen after it, the gems when
// that is left: whoever is killed in between tells them at the next start.
void NoteRewards(const LevelReward& reward, bool isHardLevel);
void LogStars();  // what was noted, once
void LogRewardsOfKilledGame();

}  // namespace Corvana::Casual::LevelAnalytics
