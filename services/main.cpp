#include <csignal>
#include <cstdio>
#include <iostream>

#include "services/LocalServices.h"
#include "services/game/SupportRecords.h"
#include "services/web/Developers.h"

namespace {

constexpr const char* kUsage =
    "heartline-services FOLDER [--config DIR] [--assets DIR]\n"
    "    [--address 127.0.0.1] [--game-port 7350, or none] [--web-port 7351]\n"
    "Serves the game until it is interrupted. FOLDER holds its settings and its database; the others hold the\n"
    "remote configuration and the game's files.\n\n"
    "heartline-services FOLDER support list\n"
    "heartline-services FOLDER support write PLAYER MESSAGE.json\n"
    "heartline-services FOLDER support delete PLAYER\n"
    "What the customer support gives to players and takes from them. PLAYER is the id that the game's settings "
    "show.\n\n"
    "heartline-services FOLDER developer add EMAIL NAME\n"
    "heartline-services FOLDER developer plays EMAIL LEVEL\n"
    "heartline-services FOLDER developer delete EMAIL\n"
    "Who may log in to the game's developer tools, and the level that each works on. \"add\" reads the password from "
    "its\n"
    "input.\n";

std::string RunCommand(const std::string& folder, const std::string& subject, const std::vector<std::string>& words) {
  using namespace Corvana::Services;
  Backend backend(folder, DeviceClock::UtcNow);
  if (subject == "support") return RunSupportCommand(backend, words);
  if (subject == "developer") return RunDeveloperCommand(backend, words, std::cin);
  throw ArgumentError(kUsage);
}

volatile std::sig_atomic_t isInterrupted = 0;

}  // namespace

int main(int count, char** arguments) try {
  using namespace Corvana::Services;
  if (count > 3 && arguments[2][0] != '-') {
    std::printf("%s", RunCommand(arguments[1], arguments[2], {arguments + 3, arguments + count}).c_str());
    return 0;
  }
  if (count % 2 != 0 || arguments[1][0] == '-') throw ArgumentError(kUsage);
  ServiceOptions options{.folder = arguments[1], .maxConnections = HttpServer::AllowManyConnections()};
  for (int i = 2; i < count; i += 2) {
    const std::string name = arguments[i], value = arguments[i + 1];
    if (name == "--address") {
      options.address = value;
    } else if (name == "--assets") {
      options.assetFolder = value;
    } else if (name == "--config") {
      options.configFolder = value;
    } else if (name == "--game-port" && value == "none") {
      options.hasGameServer = false;
    } else if (name == "--game-port" || name == "--web-port") {
      (name == "--game-port" ? options.gamePort : options.webPort) = static_cast<int>(Data(value).Whole());
    } else {
      throw ArgumentError(kUsage);
    }
  }
  for (const int signal : {SIGINT, SIGTERM}) std::signal(signal, [](int) { isInterrupted = 1; });

  LocalServices services(options);
  const std::string gamePort = options.hasGameServer ? "ports " + std::to_string(services.gamePort) + " and " : "port ";
  std::printf("The services listen on %s, %s%d.\n", options.address.c_str(), gamePort.c_str(), services.webPort);
  std::fflush(stdout);
  while (!isInterrupted) services.server.Poll(100);
} catch (const std::exception& error) {
  std::fprintf(stderr, "%s\n", error.what());
  return 1;
}
