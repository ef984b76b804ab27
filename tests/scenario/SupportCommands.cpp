// The customer support, which writes to a player through the services.
#include "data/player/GameSparksPlayer.h"
#include "foundation/Game.h"
#include "services/game/Api.h"
#include "services/game/SupportRecords.h"
#include "support/SupportActionMessage.h"
#include "tests/online/TestServices.h"
#include "tests/scenario/Script.h"

namespace Corvana::Casual::Scenario {
namespace {

// Puts messages from the support into the storage of the scenario's own services, and checks
// whether the player's record is there. The commands share this function, which throws when the
// scenario has no services, and the user id of the running game's player. Those that write ask for
// the running game first, so they throw before anything is stored.
Services::Backend& SupportsBackend(const Run& run) {
  if (!run.services) throw ArgumentError("there are no services: say \"services start\" first");
  return run.services->local.backend;
}

std::string PlayerOfSupport() { return Game::Instance().LocalPlayer()->UserId(); }

void SupportWrites(Run& run, const Line& line) {
  run.Game();
  Services::WriteSupportRecord(SupportsBackend(run), PlayerOfSupport(), line.block);
}

// As in a real server's console, where nobody looks at it.
void ConsoleWrites(Run& run, const Line& line) {
  run.Game();
  using Message = SupportActionMessage;
  Services::Backend& backend = SupportsBackend(run);
  // Stores the block as it stands, without going through WriteSupportRecord, under the collection
  // and key that ExpectSupportRecord looks for.
  PutStorageObject(backend, {Message::kCollection, Message::kKey, PlayerOfSupport(), line.block}, backend.Now());
}

template <bool isExpected>
void ExpectSupportRecord(Run& run, const Line&) {
  using Message = SupportActionMessage;
  const Services::StorageObject id{Message::kCollection, Message::kKey, PlayerOfSupport(), ""};
  // Asks only whether there is a record, not what it says. One comparison serves both commands, as
  // the template's argument turns it round.
  if (FindStorageObject(SupportsBackend(run).db, id).has_value() != isExpected) {
    throw Difference(isExpected ? "it is gone" : "it is still on the server");
  }
}

const bool kSupportCommands[] = {
    Register("support writes", SupportWrites),
    Register("support writes unchecked", ConsoleWrites),
    Register("expect support record", ExpectSupportRecord<true>),
    Register("expect no support record", ExpectSupportRecord<false>),
};

}  // namespace
}  // namespace Corvana::Casual::Scenario
