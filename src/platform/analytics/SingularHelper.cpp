#include "platform/analytics/SingularHelper.h"

#include "engine/base/Preferences.h"
#include "foundation/Game.h"

namespace Corvana::Casual::SingularHelper {
namespace {

void Report(std::string_view eventName, const FirebaseParameters& attributes) {
  if (ISingularEngine* attribution = Game::Instance().SingularEngine()) attribution->Event(attributes, eventName);
}

}  // namespace

void LogAdImpression(std::string_view platform, std::string_view source, std::string_view unitName,
                     std::string_view format, double value, std::string_view currency) {
  ISingularEngine* attribution = Game::Instance().SingularEngine();
  if (attribution) attribution->AdRevenue(platform, currency, value, source, unitName, format);
}

void LogAdReward(std::string_view type) { Report("ad_reward", {{"type", type}}); }

void LogInAppPurchaseLastBoughtProduct() {
  if (ISingularEngine* attribution = Game::Instance().SingularEngine()) attribution->InAppPurchaseLastBoughtProduct();
}

void LogSpentCreditsEvent(std::string_view content, int creditsUsed, int creditsRemaining) {
  Report("sg_content_view", {{"af_content", content},
                             {"credits_used", creditsUsed},
                             {"credits_remaining", creditsRemaining},
                             {"invoice_id", "eozclyh-wwhnglv-ul5"}});
}

void LogTutorialStarted() { Report("sg_tutorial started", {{"number", "1"}}); }
void LogGirlPicked(std::string_view girlName) { Report("sg_tutorial_girlPicked", {{"girl", girlName}}); }
void LogTutorialBooster2(std::string_view girlName) { Report("sg_tutorial_booster2", {{"girl", girlName}}); }
void LogTutorialComplete() { Report("sg_tutorial_complete", {{"number", "1"}}); }
void LogLevelCompleted(std::string_view level) { Report("sg_level_completed", {{"number", level}}); }
void LogChatCustom(std::string_view girlName) { Report("sg_chat_custom", {{"lastGirl", girlName}}); }

void LogTimeGameCustom(std::string_view girlName) {
  const int timeGates = Preferences::GetInt("bgates") + 1;
  Preferences::SetInt("bgates", timeGates);
  if (timeGates == 3) Report("sg_timegate_custom", {{"girl", girlName}});
}

}  // namespace Corvana::Casual::SingularHelper
