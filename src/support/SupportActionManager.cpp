#include "support/SupportActionManager.h"

#include "data/player/GameSparksPlayer.h"
#include "dating/cards/ScreenPremiumGirlPromoBehaviour.h"
#include "engine/base/Log.h"
#include "engine/scene/Guard.h"
#include "foundation/Game.h"
#include "menus/Menu.h"
#include "menus/account/ModalResetPlayerProgressBehavior.h"
#include "online/HeldConnection.h"
#include "online/InternetConnectionCheckerBehavior.h"
#include "online/cache/NKCache.h"
#include "pass/SizzlePassManager.h"
#include "support/ModalSupportGiftsBehavior.h"
#include "support/SupportActions.h"
#include "wallet/Wallet.h"

namespace Corvana::Casual {
namespace {

std::vector<NKStorageRecord> SupportRecord() {
  return {{.collection = SupportActionMessage::kCollection,
           .record = SupportActionMessage::kKey,
           .userId = Game::Instance().LocalPlayer()->UserId()}};
}

// Written in a server's console, nobody has looked at it.
SupportActionMessage WithoutFaults(SupportActionMessage message) {
  std::erase_if(message.Actions, [](const SupportAction& action) {
    const std::string fault = SupportActions::FaultOf(action);
    if (!fault.empty()) Log::Warning("The support's record has an action that is left out: " + fault);
    return !fault.empty();
  });
  return message;
}

}  // namespace

void SupportActionManager::Received::Describe(Binder& b) { FIELDS(Received, record); }

void SupportActionManager::Init() {
  Game::Instance().NakamaManager()->Attach(*this);
  Game::Instance().NakamaCache()->Attach(*this);
  received.Load();
}

// --- Reading

void SupportActionManager::LoadActions() {
  const INakamaEngine& server = *Game::Instance().NakamaEngine();
  if (isLoaded || isReading || !server.HasServer()) return;
  // Offline, the connection that comes with the next sync will do.
  if (!server.IsConnected() && !Game::Instance().InternetConnectionCheckerBehavior()->ConnectionIsAvailable()) return;
  if (!connection) connection = HoldConnection();  // AfterConnected leads back here
  if (!server.IsConnected() || Game::Instance().LocalPlayer()->UserId().empty()) return;
  isReading = true;
  Game::Instance().NakamaEngine()->StorageRead(SupportRecord(), WhileAlive(this, &SupportActionManager::OnRead),
                                               WhileAlive(this, [this](const std::string&) { Forget(); }));
}

void SupportActionManager::OnRead(const std::vector<NKStorageRecord>& records) {
  isReading = false;
  isLoaded = true;
  try {
    if (!records.empty()) message = WithoutFaults(FromJson<SupportActionMessage>(records[0].recordValue));
  } catch (const GameError& error) {
    Log::Error(std::string("The support's record can't be read, and stays where it is: ") + error.what());
  }
  if (!message) return connection.reset();
  recordOfMessage = records[0].version + " " + records[0].updatedAt.ToText();
  if (isAwaited) ShowIfPossible();
}

void SupportActionManager::AfterDisconnected() {
  if (isReading || message) Forget();
}

// The next connection, or the next opening of the home side, reads it again.
void SupportActionManager::Forget() {
  if (isShown) return;
  isReading = isLoaded = isAwaited = false;
  message.reset();
  connection.reset();
}

// --- Paying and showing

void SupportActionManager::ShowActions() {
  if (isShown) return;
  isAwaited = true;
  isLoaded ? ShowIfPossible() : LoadActions();
}

void SupportActionManager::OnSyncCompleted() {
  if (isAwaited) ShowIfPossible();
}

void SupportActionManager::ShowIfPossible() {
  Game& game = Game::Instance();
  if (!message || isShown || game.NakamaCache()->sync.IsBusy())
    return;  // a sync brings back what is taken away meanwhile
  if (!game.Menu()->IsVisible() || !game.NakamaEngine()->IsConnected()) return Forget();
  if (received.IsLoaded() && received->record == recordOfMessage) {
    RemoveSupportActions();
    message.reset();
    return connection.reset();
  }
  if (game.LocalPlayer()->Level() < 1) {
    Log::Warning("There are support actions pending but player must first complete level 1 to access these.");
    return Forget();
  }
  if (message->AsksForReset()) return OfferReset();
  if (!PerformActions()) return Forget();
  ThePass().UseWaitingPass();
  isShown = true;
  RemoveSupportActions();
  if (const auto promotion = game.Menu()->screenPremiumGirlPromoBehaviour) promotion->Hide();
  if (!ModalSupportGiftsBehavior::Show(*message)) PerformCleanup();
}

void SupportActionManager::OfferReset() {
  isShown = true;
  ModalResetPlayerProgressBehavior::Open({.message = message->Message,
                                          .withdraw = WhileAlive(this, &SupportActionManager::RemoveSupportActions),
                                          .whenClosed = WhileAlive(this, &SupportActionManager::PerformCleanup)});
}

bool SupportActionManager::PerformActions() {
  if (!received.IsLoaded() || !SupportActions::RecordsAreRead()) return false;
  return Game::Instance().Wallet()->Grant({}, [this] {
    received->record = recordOfMessage;
    received.Save();
    for (const SupportAction& action : message->Actions) {
      Guard(nullptr, [&] { SupportActions::Perform(action); });  // the others still count
    }
  });
}

void SupportActionManager::RemoveSupportActions() { Game::Instance().NakamaEngine()->StorageDelete(SupportRecord()); }

void SupportActionManager::PerformCleanup() {
  if (message) {
    for (const SupportAction& action : message->Actions) SupportActions::Report(action);
  }
  message.reset();
  connection.reset();
}

}  // namespace Corvana::Casual
