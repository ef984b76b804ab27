// The session: tells the game when the connection to its server comes and goes, counts who uses it, and puts the
// player's account into the local profile. Reached as Game::Instance().NakamaManager().
#pragma once

#include "data/player/GameSparksPlayer.h"
#include "engine/base/Observers.h"
#include "foundation/StagioBaseComponent.h"
#include "foundation/adapters/IFacebookEngine.h"
#include "online/cache/INKCacheObserver.h"

namespace Corvana::Casual {

class INakamaManagerObserver : public Observer {
 public:
  virtual void AfterConnected() {}
  virtual void AfterDisconnected() {}
  virtual void BeforeDisconnected() {}  // at a pause only
  virtual void AfterConnectRetryFailed() {}
};

class NakamaManagerBehaviour : public StagioBaseComponent, public INKCacheObserver, public IFacebookManagerObserver {
 public:
  void Attach(INakamaManagerObserver& observer) { observers.Attach(observer); }
  void Detach(const INakamaManagerObserver& observer) { observers.Detach(observer); }
  void RaiseAfterConnectRetryFailed() { observers.Raise(&INakamaManagerObserver::AfterConnectRetryFailed); }

  void Connect();  // afresh, also when it is connected

  // Whoever opened the connection for itself closes it only when nobody else counts as its consumer.
  int ConnectionConsumers() const { return connectionConsumers; }
  void AddConnectionConsumer() { ++connectionConsumers; }
  void RemoveConnectionConsumer() { connectionConsumers = std::max(connectionConsumers - 1, 0); }

  bool IsInitialized() const {
    return isInitialized;
  }  // five frames after the start: connections are heard from then on

  // --- The social login
  void OnInitialized(bool isLoggedIn) override;
  void OnAuthentication() override;
  void OnLogout() override;

  void Created();
  void Paused(bool paused);

 private:
  Steplet InitializeDelayed();
  void AfterConnectedCallback();
  void OnConnectionAvailable();
  void OnIsReady(bool syncIsCompleted) override;
  void OnAdopted(const Adopted& adopted) override;
  void CopyIntoLocalProfile(const GameSparksPlayer& account);
  void SaveProfile(GameSparksPlayer::Change change);
  Steplet LinkWhenConnected();
  void LogInAfresh();

  Observers<INakamaManagerObserver> observers;
  int connectionConsumers = 0;
  bool isInitialized = false;
  bool isConnected = false, reconnectsAfterPause = false;
  bool isConnectionUnderWay = false;  // asked for, or coming back after a pause
  bool isCopyingAccount = false;
};

}  // namespace Corvana::Casual
