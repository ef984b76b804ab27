// What all routes share: the settings, the database and the clock.
#pragma once

#include <functional>
#include <string>
#include <vector>

#include "data/database/SqliteDatabase.h"
#include "engine/base/Dates.h"
#include "engine/base/Describe.h"
#include "services/http/RateLimit.h"
#include "services/http/Routes.h"

namespace Corvana::Services {

using namespace Corvana::Engine;
using Casual::DataRow;
using Casual::SqliteDatabase;
using Casual::Transaction;

// "settings.json" in the services' folder, read at their start. A new one gets its keys there. With a typing error in
// it, the last good one holds: "settings-in-force.json".
struct Settings {
  // Shared with the game.
  std::string serverKey;
  std::string servicePassword, serviceSalt, serviceInitialVector;
  std::string leaderboardId = "6d1f3c52-8a47-4b0e-9c35-27e1a4f0b8d6";

  // The services' own.
  std::string sessionKey, refreshKey;  // sign the tokens
  int tokenSeconds = 60, refreshTokenSeconds = 3600;
  std::vector<std::string> administrators;  // user ids
  std::vector<std::string> levelEditors;    // who may push levels: each one's secret syncUserId, in ASCII
  std::string versionSwitch = "ok";         // "switch-qv" blocks the game's menu
  std::string countryCode = "US";           // of everybody
  int relayMilliseconds = 0;                // at the most, until what a duel's player sends reaches the other

  static void Describe(Binder& b);
};

struct Backend {
  Backend(std::string folder, std::function<UtcTime()> clock);
  UtcTime Now() const { return clock(); }
  std::string Path(const std::string& name) const { return folder + "/" + name; }

  const std::string folder;
  const std::function<UtcTime()> clock;
  Settings settings;
  SqliteDatabase db;  // "services.db"; each service makes its own tables

  // Makes all of a request's change to the database or none of it. Anybody can invent devices and accounts, and fill
  // the disk: so it throws an HttpError when the request's address has added too much.
  Response Change(const Request& request, const std::function<Response()>& change);

 private:
  // In bytes. A new player adds 40 KB on the first day, and a whole school or a mobile network may share one address.
  RateLimit growth{40e6, 512};
};

bool EqualSecrets(std::string_view a, std::string_view b);  // in a time that doesn't tell where they differ

}  // namespace Corvana::Services
