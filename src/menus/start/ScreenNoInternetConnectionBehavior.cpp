#include "menus/start/ScreenNoInternetConnectionBehavior.h"

#include "config/RemoteConfigPopUps.h"
#include "foundation/Game.h"
#include "menus/Menu.h"
#include "online/InternetConnectionCheckerBehavior.h"
#include "online/SecureTime.h"
#include "platform/analytics/FirebaseHelper.h"

namespace Corvana::Casual {

COMPONENT(ScreenNoInternetConnectionBehavior)

void ScreenNoInternetConnectionBehavior::Describe(Binder& b) {
  b.Operation("OnClickButtonClose", &ScreenNoInternetConnectionBehavior::Hide);
}

bool ScreenNoInternetConnectionBehavior::MustShowOfflinePopup() {
  Game& game = Game::Instance();
  const auto config = game.remoteConfigOfflinePopup ? *game.remoteConfigOfflinePopup : RemoteConfigOfflinePopup();
  if (!config.enabled) return false;
  const auto* probe = game.InternetConnectionCheckerBehavior();
  return !SecureTime::IsSecure() || (config.forcedOnline && !(probe && probe->ConnectionIsAvailable()));
}

void ScreenNoInternetConnectionBehavior::Open(const std::string& questEventId, std::function<void()> whenConnected) {
  Menu& menu = *Game::Instance().Menu();
  auto* notice = menu.MakeIfAbsent(menu.screenNoInternetConnection, {"global", "screenNoInternetConnection", 2});
  if (notice) notice->Show(questEventId, std::move(whenConnected));
}

void ScreenNoInternetConnectionBehavior::Created() {
  if (auto* probe = Game::Instance().InternetConnectionCheckerBehavior()) {
    probe->OnConnectionAvailable.Add(this, [this] { OnConnectionAvailable(); });
  }
}

void ScreenNoInternetConnectionBehavior::Show(const std::string& questEventId, std::function<void()> newWhenConnected) {
  whenConnected = std::move(newWhenConnected);
  if (popUp.Show([this] { Hide(); })) FirebaseHelper::LogOfflinePopupEvent(questEventId);
}

void ScreenNoInternetConnectionBehavior::OnConnectionAvailable() {
  if (popUp.Hide() && whenConnected) std::exchange(whenConnected, nullptr)();
}

}  // namespace Corvana::Casual
