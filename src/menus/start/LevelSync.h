// Brings the levels up to date beside the game: once a day, and for test users before each level. Nobody waits for it,
// since all levels that can be chosen are on the device. After a failure it rests for some minutes.
#pragma once

#include <optional>

#include "data/tidemark/SyncProviderSQLite.h"
#include "data/tidemark/SyncServerREST.h"

namespace Corvana::Casual {

class LevelSync {
 public:
  void RunIfDue();
  // Remote configuration may name a list of levels that isn't here yet. It is sought at once, and waited for.
  bool IsBringingTheList();

 private:
  void Run(std::chrono::seconds interval);
  void OnCompleted(bool failed, const std::string& error);

  std::optional<SyncServerREST> server;
  std::optional<SyncProviderSQLite> provider;
  std::optional<SyncClient> client;
  bool isRunning = false, hasSoughtList = false;
  UtcTime restsUntil;  // by the steady clock
};

}  // namespace Corvana::Casual
