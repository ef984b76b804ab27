// The session: tells the game when the connection to its server comes and goes, and counts who uses it.
// Reached as Game::Instance().NakamaManager().
#pragma once

#include "engine/base/Observers.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

class INakamaManagerObserver : public Observer {
 public:
  virtual void AfterConnected() {}
  virtual void AfterDisconnected() {}
  virtual void BeforeDisconnected() {}  // at a pause only
  virtual void AfterConnectRetryFailed() {}
};

class NakamaManagerBehaviour : public StagioBaseComponent {
 public:
  void Attach(INakamaManagerObserver& observer) { observers.Attach(observer); }
  void Detach(const INakamaManagerObserver& observer) { observers.Detach(observer); }
  void RaiseAfterConnectRetryFailed() { observers.Raise(&INakamaManagerObserver::AfterConnectRetryFailed); }

  void Connect();  // afresh, also when it is connected

  // Whoever opened the connection for itself closes it only when nobody else counts as its consumer.
  int ConnectionConsumers() const { return connectionConsumers; }
  void AddConnectionConsumer() { ++connectionConsumers; }
  void RemoveConnectionConsumer() { connectionConsumers = std::max(connectionConsumers - 1, 0); }

  void Created();

 private:
  Steplet InitializeDelayed();
  void AfterConnectedCallback();

  Observers<INakamaManagerObserver> observers;
  int connectionConsumers = 0;
};

}  // namespace Corvana::Casual
