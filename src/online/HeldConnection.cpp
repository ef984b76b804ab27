#include "online/HeldConnection.h"

#include "foundation/Game.h"
#include "online/INakamaEngine.h"
#include "online/NakamaManagerBehaviour.h"
#include "online/cache/NKCache.h"

namespace Corvana::Casual {
namespace {

struct HeldConnection {
  HeldConnection() {
    const bool isConnected = Game::Instance().NakamaEngine()->IsConnected();
    session->AddConnectionConsumer();
    if (!isConnected) session->Connect();
    // A sync that opened it for itself leaves it to whoever holds it longer.
    closesIt = !isConnected || Game::Instance().NakamaCache()->WillCloseTheConnection();
  }
  ~HeldConnection() {
    if (!session) return;  // the game closes
    session->RemoveConnectionConsumer();
    if (closesIt) Game::Instance().StepletExecuter()->DelayedCallback(Seconds(1), CloseIfUnused);
  }
  static void CloseIfUnused() {  // a moment later: what was said last still gets its answer
    if (Game::Instance().NakamaManager()->ConnectionConsumers() > 0) return;
    if (Game::Instance().NakamaCache()->IsBusy()) return;  // a sync that connects closes it by itself
    Game::Instance().NakamaEngine()->Disconnect();
  }

  Ref<NakamaManagerBehaviour> session = Game::Instance().NakamaManager();
  bool closesIt;
};

}  // namespace

std::shared_ptr<const void> HoldConnection() { return std::make_shared<HeldConnection>(); }

}  // namespace Corvana::Casual
