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
    closesIt = !isConnected || Game::Instance().NakamaCache()->sync.WillCloseTheConnection();
  }
  ~HeldConnection() {
    if (!session) return;  // the game closes
    session->RemoveConnectionConsumer();
    if (closesIt) CloseLater();
  }
  static void CloseLater() {  // what was said last still gets its answer
    Game::Instance().StepletExecuter()->DelayedCallback(Seconds(1), CloseOnceUnused);
  }
  static void CloseOnceUnused() {
    Game& game = Game::Instance();
    const bool isUsed = game.NakamaManager()->ConnectionConsumers() > 0 || game.NakamaCache()->sync.IsBusy();
    if (!isUsed) return game.NakamaEngine()->Disconnect();
    if (game.NakamaEngine()->IsConnected()) CloseLater();  // the others found it open, and leave it so
  }

  Ref<NakamaManagerBehaviour> session = Game::Instance().NakamaManager();
  bool closesIt;
};

}  // namespace

std::shared_ptr<const void> HoldConnection() { return std::make_shared<HeldConnection>(); }

}  // namespace Corvana::Casual
