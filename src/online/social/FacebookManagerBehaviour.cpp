/*
 * Leads the player through the login to the social network and tells the observers how far it has
 * come. Started sees to it that the network is initialized; Login opens a pop-up and starts a
 * steplet that asks the network, and FacebookLoginCallback swaps the pop-up for the outcome.
 * `connecting` carries the first pop-up from one to the other.
 */
#include "online/social/FacebookManagerBehaviour.h"

#include "engine/base/Callback.h"
#include "engine/base/Preferences.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"
#include "online/INakamaEngine.h"
#include "online/social/ModalFacebookConnectBehaviour.h"

namespace Corvana::Casual {

COMPONENT(FacebookManagerBehaviour)

namespace {

IFacebookEngine& SocialNetwork() { return *Game::Instance().FacebookEngine(); }

}  // namespace

void FacebookManagerBehaviour::Started() {
  SocialNetwork().IsInitialized() ? FacebookInit()
                                  : SocialNetwork().Init(WhileAlive(this, &FacebookManagerBehaviour::FacebookInit));
}

void FacebookManagerBehaviour::FacebookInit() {
  SocialNetwork().ActivateApp();
  observers.Raise(&IFacebookManagerObserver::OnInitialized, SocialNetwork().IsLoggedIn());
}

void FacebookManagerBehaviour::Login(std::function<void()> showParentModal) {
  // Happens before the outcome is known, so the session data is gone even when the login then
  // fails.
  Game::Instance().NakamaEngine()->ClearSessionData();
  connecting = ModalFacebookConnectBehaviour::Open("modalFacebookConnecting");
  StartSteplet(LoginToFacebook(std::move(showParentModal)));
}

// The player may close the first pop-up. That doesn't end the login, whose outcome is shown all the same.
Steplet FacebookManagerBehaviour::LoginToFacebook(std::function<void()> showParentModal) {
  co_await Seconds(0.4);
  const auto answered = [this, showParentModal] { FacebookLoginCallback(showParentModal); };
  SocialNetwork().Login(AppSettings::Current().facebookReadPermissions, WhileAlive(this, answered), false);
}

void FacebookManagerBehaviour::FacebookLoginCallback(const std::function<void()>& showParentModal) {
  if (connecting) connecting->Hide();
  const bool isLoggedIn = SocialNetwork().IsLoggedIn();
  if (isLoggedIn) {
    // Set and flushed before the observers hear of the login, so the mark is on record by then.
    Preferences::SetInt("waitingForFacebookAccountLink", 1);
    Preferences::Flush();
  }
  ModalFacebookConnectBehaviour::Open(isLoggedIn ? "modalFacebookConnectSuccess" : "modalFacebookConnectFailed",
                                      showParentModal);
  // Raised after a failed login too; an observer has to ask the network whether the player is
  // logged in.
  observers.Raise(&IFacebookManagerObserver::OnAuthentication);
}

void FacebookManagerBehaviour::Logout() {
  SocialNetwork().Logout();
  observers.Raise(&IFacebookManagerObserver::OnLogout);
}

}  // namespace Corvana::Casual
