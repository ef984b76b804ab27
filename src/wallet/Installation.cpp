#include "wallet/Installation.h"

#include "foundation/Game.h"
#include "wallet/Wallet.h"

namespace Corvana::Casual {

void InstallWallet(Game& game) {
  game.Wallet.Install({.make = [] { return std::make_shared<Wallet>(); }, .update = &Wallet::Update});
}

}  // namespace Corvana::Casual
