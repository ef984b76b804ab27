#include "services/LocalServices.h"

#include "engine/base/Files.h"
#include "services/game/GameServer.h"
#include "services/web/Configuration.h"
#include "services/web/WebServices.h"

namespace Corvana::Services {
namespace {

constexpr size_t kMaxWebRequestBytes = 1024 * 1024;  // a batch of changed levels

// The names are those of InstalledSettings. Without a game server its port is 0.
Data GameSettings(const Settings& settings, int gamePort, int webPort) {
  const std::string web = "http://127.0.0.1:" + std::to_string(webPort);
  return Data::Members{
      {"gameServerHost", gamePort > 0 ? "127.0.0.1" : ""},
      {"gameServerPort", gamePort},
      {"gameServerKey", settings.serverKey},
      {"leaderboardGlobalId", settings.leaderboardId},
      {"backEndURL", web},
      {"connectivityProbeURL", web + "/probe"},
      {"countryURL", web + "/country"},
      {"realtimeDatabaseURL", web + "/realtime"},
      {"remoteConfigURL", web + "/config"},
      {"levelManagerAuthenticationServiceURL", web + "/developers"},
      {"socialNetworkURL", web + "/social"},
      {"servicePassword", settings.servicePassword},
      {"serviceSalt", settings.serviceSalt},
      {"serviceInitialVector", settings.serviceInitialVector},
  };
}

}  // namespace

int LocalServices::Listen(const ServiceOptions& options, int port, const Routes& routes) try {
  return server.Listen(options.address, port, routes);
} catch (const GameError&) {
  if (!options.leavesTakenPorts) throw;
  return server.Listen(options.address, 0, routes);
}

LocalServices::LocalServices(const ServiceOptions& options)
    : backend(options.folder, options.clock),
      server([this] { return std::chrono::duration<double>(backend.Now() - UtcTime::FromUnix(0)).count(); },
             options.maxConnections) {
  if (options.hasGameServer) {
    AddGameServer(gameRoutes, backend);
    gamePort = Listen(options, options.gamePort, gameRoutes);
  }

  webRoutes.maxBodyBytes = kMaxWebRequestBytes;
  AddStatusPages(webRoutes, backend);
  AddRealtimeDatabase(webRoutes, backend);
  AddSocialNetwork(webRoutes);
  AddTableSync(webRoutes, backend, options.assetFolder);
  AddDevelopers(webRoutes, backend);
  AddConfiguration(webRoutes, backend, options.configFolder, options.configCheck);

  webPort = Listen(options, options.webPort, webRoutes);
  const std::string text = GameSettings(backend.settings, gamePort, webPort).ToJson() + "\n";
  if (Files::Read(GameSettingsFile()) != text) Files::WritePrivate(GameSettingsFile(), text);  // the disk may be full
}

}  // namespace Corvana::Services
