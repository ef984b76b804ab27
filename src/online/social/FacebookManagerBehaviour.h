// Logging in to the social network and out of it, with the pop-ups that go with it. Reached as
// Game::Instance().FacebookManager().
#pragma once

#include "foundation/StagioBaseComponent.h"
#include "foundation/adapters/IFacebookEngine.h"

namespace Corvana::Casual {

class FacebookManagerBehaviour : public StagioBaseComponent {
 public:
  void Attach(IFacebookManagerObserver& observer) { observers.Attach(observer); }
  void Detach(const IFacebookManagerObserver& observer) { observers.Detach(observer); }

  // A pop-up tells the outcome, and the observers hear of it. When the player closes that pop-up, `showParentModal` can
  // bring the screen back that started the login.
  void Login(std::function<void()> showParentModal = nullptr);
  void Logout();

  void Started();

 private:
  Steplet LoginToFacebook(std::function<void()> showParentModal);
  void FacebookLoginCallback(const std::function<void()>& showParentModal);
  void FacebookInit();

  Observers<IFacebookManagerObserver> observers;
  Ref<class ModalFacebookConnectBehaviour> connecting;
};

}  // namespace Corvana::Casual
