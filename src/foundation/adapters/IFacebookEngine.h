#pragma once

#include <functional>
#include <string>
#include <vector>

#include "engine/base/Observers.h"

namespace Corvana::Casual {

// The social network. As it stands, nobody can log in to it.
class IFacebookEngine {
 public:
  virtual ~IFacebookEngine() = default;
  virtual bool IsInitialized() const { return true; }
  virtual void Init(std::function<void()> onInitComplete) { onInitComplete(); }
  virtual void ActivateApp() {}

  // Whatever the player did, `onAnswered` comes once, and IsLoggedIn tells the outcome.
  virtual void Login(const std::vector<std::string>& /*permissions*/, std::function<void()> onAnswered,
                     bool /*withPublishPermissions*/) {
    onAnswered();
  }
  virtual void Logout() {}
  virtual bool IsLoggedIn() const { return false; }
  virtual std::string UserId() const { return ""; }  // of whoever is logged in
  virtual void GetName(std::function<void(const std::string& name)> answer) { answer(""); }  // empty: it failed
};

class IFacebookManagerObserver : public Engine::Observer {
 public:
  virtual void OnInitialized(bool /*isLoggedIn*/) {}  // the network is ready; an earlier login may be in force
  virtual void OnAuthentication() {}                  // a login has ended, with or without success
  virtual void OnLogout() {}
};

}  // namespace Corvana::Casual
