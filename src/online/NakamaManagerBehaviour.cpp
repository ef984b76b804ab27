#include "online/NakamaManagerBehaviour.h"

#include "engine/base/Callback.h"
#include "foundation/Game.h"
#include "online/INakamaEngine.h"

namespace Corvana::Casual {

COMPONENT(NakamaManagerBehaviour)

void NakamaManagerBehaviour::Created() { StartSteplet(InitializeDelayed()); }

Steplet NakamaManagerBehaviour::InitializeDelayed() {
  constexpr int kFramesToWait = 5;
  for (int frame = 0; frame < kFramesToWait; ++frame) co_await EndOfFrame();
  INakamaEngine& engine = *Game::Instance().NakamaEngine();
  engine.Initialize(WhileAlive(this, &NakamaManagerBehaviour::AfterConnectedCallback),
                    WhileAlive(this, [this] { observers.Raise(&INakamaManagerObserver::AfterDisconnected); }),
                    WhileAlive(this, [this] { observers.Raise(&INakamaManagerObserver::BeforeDisconnected); }),
                    [](const std::string& debugData) { Game::Instance().debugData = debugData; });
  engine.ClearSessionData();
}

void NakamaManagerBehaviour::AfterConnectedCallback() { observers.Raise(&INakamaManagerObserver::AfterConnected); }

void NakamaManagerBehaviour::Connect() {
  INakamaEngine& engine = *Game::Instance().NakamaEngine();
  engine.Disconnect();
  engine.ConnectAutoSelect();
}

}  // namespace Corvana::Casual
