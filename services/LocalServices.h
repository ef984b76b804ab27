// Stands in for everything outside the game: the game server on one port, and the web services on another.
// To add a service, write a function that adds its routes, and call it in LocalServices.cpp.
#pragma once

#include "services/Backend.h"
#include "services/http/HttpServer.h"

namespace Corvana::Services {

struct ServiceOptions {
  std::string folder;  // of settings and database; made when missing
  std::string address = "127.0.0.1";
  int gamePort = 7350, webPort = 7351;  // 0 for any free one
  bool leavesTakenPorts = false;        // to whoever has them, for any free one
  bool hasGameServer = true;            // else a real one runs somewhere, and the settings for games don't name it
  std::string configFolder = "config";  // the shipped configuration
  std::vector<std::string> configCheck = {};  // a command, for what takes its place (web/Corrections.h)
  std::string assetFolder = "";               // the game's files, for the shipped levels
  std::function<UtcTime()> clock = DeviceClock::UtcNow;
  size_t maxConnections = 512;  // every player who is there holds one
};

class LocalServices {
 public:
  explicit LocalServices(const ServiceOptions& options);

  // A file with the addresses and keys that a game on this machine needs: AppOptions::settingsFile.
  std::string GameSettingsFile() const { return backend.Path("game-settings.json"); }

  Backend backend;
  Routes gameRoutes, webRoutes;
  HttpServer server;  // whoever has the services calls server.Poll
  int gamePort = 0, webPort = 0;

 private:
  int Listen(const ServiceOptions& options, int port, const Routes& routes);
};

}  // namespace Corvana::Services
