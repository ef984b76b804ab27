// The catalogue of attribution events: the few milestones by which an advertisement for the game is judged.
#pragma once

#include <string_view>

namespace Corvana::Casual::SingularHelper {

void LogAdImpression(std::string_view platform, std::string_view source, std::string_view unitName,
                     std::string_view format, double value, std::string_view currency);
void LogAdReward(std::string_view type);
void LogInAppPurchaseLastBoughtProduct();
void LogSpentCreditsEvent(std::string_view content, int creditsUsed, int creditsRemaining);

void LogTutorialStarted();
void LogGirlPicked(std::string_view girlName);
void LogTutorialBooster2(std::string_view girlName);
void LogTutorialComplete();
void LogLevelCompleted(std::string_view level);
void LogChatCustom(std::string_view girlName);
void LogTimeGameCustom(std::string_view girlName);  // sent at the third time gate on this device, and never again

}  // namespace Corvana::Casual::SingularHelper
