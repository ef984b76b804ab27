// A thousand players at once, on a real network: each logs in, synchronises, looks for an opponent and exchanges a
// message with them. It prints how long the game server took to answer, and fails when it has left anybody without a
// name, an answer or an opponent.
//
//   build/crowd                           on local services of its own
//   build/crowd 200                       so many players, an even number
//   build/crowd 1000 game-settings.json   on the game server that a game with these settings would use
//
// They stay there as accounts named "crowd-..." by their devices. Never try it on a server with players.
#include <SDL_log.h>

#include <algorithm>
#include <chrono>
#include <cstdio>
#include <deque>
#include <filesystem>
#include <map>
#include <thread>

#include "engine/base/Files.h"
#include "engine/base/Secrets.h"
#include "engine/scene/Time.h"
#include "foundation/AppSettings.h"
#include "online/NakamaMatches.h"
#include "online/nakama/NakamaClient.h"
#include "services/LocalServices.h"

namespace Corvana::Casual {
namespace {

using Clock = std::chrono::steady_clock;
constexpr double kTimeOut = 10;  // of a call, as in the game

struct Server {
  std::string url, key;
};

// What all players have seen, by the order in which it first happened.
class Answers {
 public:
  void Note(const char* call, Clock::time_point asked) {
    const auto known = std::ranges::find(seconds, std::string_view(call), [](const auto& one) { return one.first; });
    auto& list = known != seconds.end() ? known->second : seconds.emplace_back(call, std::vector<double>()).second;
    list.push_back(std::chrono::duration<double>(Clock::now() - asked).count());
  }
  void Fail(const char* call, const std::string& error) { ++failures[std::string(call) + ": " + error]; }

  void Print() {
    printf("%-24s %8s %8s %8s %8s\n", "seconds until", "answers", "median", "95 %", "slowest");
    for (auto& [call, list] : seconds) {
      std::ranges::sort(list);
      const auto at = [&list](size_t percent) { return list[(list.size() - 1) * percent / 100]; };
      printf("%-24s %8zu %8.2f %8.2f %8.2f\n", call, list.size(), at(50), at(95), at(100));
    }
    for (const auto& [failure, times] : failures) printf("%d times %s\n", times, failure.c_str());
  }

  int nameless = 0;

 private:
  std::vector<std::pair<const char*, std::vector<double>>> seconds;
  std::map<std::string, int> failures;
};

class Player {
  // Notes how long the answer to a call took, and goes on.
  template <class... Arguments>
  auto Next(const char* call, void (Player::*next)(Arguments...)) {
    return [=, this, asked = Clock::now()](Arguments... answer) {
      answers.Note(call, asked);
      (this->*next)(answer...);
    };
  }

 public:
  Player(const Server& server, const std::string& crowd, int number, Answers& answers)
      : number(number), answers(answers), client(server.url, server.key, kTimeOut) {
    client.AuthenticateDevice("crowd-" + crowd + "-" + std::to_string(number), Next("login", &Player::ReadAccount),
                              Failed("login"));
  }
  void Update(double secondsPassed) {
    client.Update();
    socket.Update();
    matches.Update(secondsPassed);
  }
  bool IsDone() const { return hasPlayed || isLost; }
  bool HasPlayed() const { return hasPlayed; }

 private:
  NakamaClient::Failed Failed(const char* call) {
    return [this, call](const std::string& error) {
      answers.Fail(call, error);
      isLost = true;
    };
  }

  void ReadAccount() { client.GetAccount(Next("account", &Player::ListRecords), Failed("account")); }

  void ListRecords(const NakamaAccount& account) {
    answers.nameless += account.user.displayName.empty();
    client.Rpc("get_storage_updates", "", Next("list of records", &Player::PushRecords), Failed("list of records"));
  }

  // What an evening of play has changed.
  void PushRecords(const std::string&) {
    for (recordsToPush = 0; recordsToPush < 5; ++recordsToPush) {
      const Data record = Data::Members{{"Collection", "crowd"},
                                        {"Record", std::to_string(recordsToPush)},
                                        {"RecordValue", R"({"text":")" + std::string(500, 'x') + "\"}"},
                                        {"UpdatedAt", "2026-01-01T00:00:00"}};
      client.Rpc("write_storage_user_record", record.ToJson(), Next("push of a record", &Player::OnPushed),
                 Failed("push of a record"));
    }
  }
  void OnPushed(const std::string&) {
    if (--recordsToPush > 0) return;
    socket.onConnected.Add(&matches, Next("socket", &Player::Search));
    socket.Connect(client.SocketUrl(), kTimeOut, Failed("socket"));
  }

  // Two by two they stand at the same level, somewhere in the four arenas.
  void Search() {
    const int level = number / 2 % 15;
    const std::string arena = "arena" + std::to_string(number / 30 % 4 + 1);
    const NKMatchRequest wanted{
        .query = "+properties.match-group:" + arena + " +properties.arena-level-index:" + std::to_string(level),
        .stringProperties = {{"match-group", arena}},
        .numericProperties = {{"arena-level-index", level}, {"game-version", 34}},
        .timeOutSeconds = 8};
    matches.onPresence = [this](const std::string&, const NakamaPresence& opponent, bool isThere) {
      if (isThere) client.GetUsers({opponent.userId}, Next("their profile", &Player::Greet), Failed("their profile"));
    };
    matches.onData = [this, hears = Next("a word from them", &Player::Finish)](
                         const std::string&, const NakamaPresence&, int64_t, const std::string&) {
      if (!hasPlayed) hears();
    };
    matches.MatchMake(wanted, Failed("opponent"), Next("opponent", &Player::OnJoined));
  }
  void OnJoined(const NakamaMatch&) {}
  void Greet(const std::vector<NakamaUser>&) { matches.SendMatchState(3, "\x01"); }
  void Finish() { hasPlayed = true; }

  const int number;
  Answers& answers;
  NakamaClient client;
  NakamaSocket socket{kTimeOut};
  NakamaMatches matches{socket};
  int recordsToPush = 0;
  bool hasPlayed = false, isLost = false;
};

bool Play(const Server& server, int count) {
  constexpr std::chrono::seconds kLongest(60);
  Answers answers;
  const std::string crowd = Secrets::Random(8);
  std::deque<Player> players;
  for (int number = 0; number < count; ++number) players.emplace_back(server, crowd, number, answers);
  const auto start = Clock::now();
  for (auto last = start; last - start < kLongest && !std::ranges::all_of(players, &Player::IsDone);) {
    std::this_thread::sleep_for(std::chrono::milliseconds(1));
    const auto now = Clock::now();
    const double passed = std::chrono::duration<double>(now - std::exchange(last, now)).count();
    Time::Advance(passed);
    for (Player& player : players) player.Update(passed);
  }
  answers.Print();
  const int lost = count - static_cast<int>(std::ranges::count_if(players, &Player::HasPlayed));
  printf("%d players, %d nameless, %d lost\n", count, answers.nameless, lost);
  return answers.nameless == 0 && lost == 0;
}

bool PlayOnOwnServices(int count, size_t maxConnections) {
  const std::string folder = (std::filesystem::temp_directory_path() / "heartline-crowd").string();
  std::filesystem::remove_all(folder);
  Services::LocalServices services({.folder = folder, .gamePort = 0, .webPort = 0, .maxConnections = maxConnections});
  const std::jthread serving([&](const std::stop_token& stop) {
    while (!stop.stop_requested()) services.server.Poll(10);
  });
  return Play({"http://127.0.0.1:" + std::to_string(services.gamePort), services.backend.settings.serverKey}, count);
}

Server ServerIn(const std::string& file) {
  const auto text = Engine::Files::Read(file);
  if (!text) throw ArgumentError("there is no file " + file);
  InstalledSettings settings;
  ReadRecord(settings, Data::FromJson(*text));
  const char* scheme = Url::IsLoopback(settings.gameServerHost) ? "http://" : "https://";
  return {scheme + settings.gameServerHost + ":" + std::to_string(settings.gameServerPort), settings.gameServerKey};
}

}  // namespace
}  // namespace Corvana::Casual

int main(int count, char** arguments) try {
  using namespace Corvana::Casual;
  SDL_LogSetAllPriority(SDL_LOG_PRIORITY_CRITICAL);
  const size_t connections = Corvana::Services::HttpServer::AllowManyConnections();
  const int players = count > 1 ? std::atoi(arguments[1]) : 1000;
  return (count > 2 ? Play(ServerIn(arguments[2]), players) : PlayOnOwnServices(players, connections)) ? 0 : 1;
} catch (const std::exception& error) {
  std::fprintf(stderr, "%s\n", error.what());
  return 2;
}
