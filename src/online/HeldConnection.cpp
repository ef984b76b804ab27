#include "online/HeldConnection.h"

#include "foundation/Game.h"
#include "online/INakamaEngine.h"
#include "online/NakamaManagerBehaviour.h"

namespace Corvana::Casual {
namespace {

struct HeldConnection {
  HeldConnection() : isOpenedHere(!Game::Instance().NakamaEngine()->IsConnected()) {
    session->AddConnectionConsumer();
    if (isOpenedHere) session->Connect();
  }
  ~HeldConnection() {
    if (!session) return;  // the game closes
    session->RemoveConnectionConsumer();
    if (isOpenedHere) Game::Instance().StepletExecuter()->DelayedCallback(Seconds(1), CloseIfUnused);
  }
  static void CloseIfUnused() {  // a moment later: what was said last still gets its answer
    if (Game::Instance().NakamaManager()->ConnectionConsumers() == 0) Game::Instance().NakamaEngine()->Disconnect();
  }

  Ref<NakamaManagerBehaviour> session = Game::Instance().NakamaManager();
  bool isOpenedHere;
};

}  // namespace

std::shared_ptr<const void> HoldConnection() { return std::make_shared<HeldConnection>(); }

}  // namespace Corvana::Casual
