// The game server's HTTP interface. Every call returns at once and later reports exactly once, from Update, through the
// callbacks that were given to it; either may be none. Only a call that can't even be sent fails before it returns.
//
// A session's token lasts a minute. A call that is refused for that reason renews it and is sent again, so no clock of
// the device has a say in it.
#pragma once

#include <functional>
#include <list>
#include <memory>
#include <string>
#include <vector>

#include "engine/base/Data.h"
#include "engine/base/Dates.h"
#include "engine/net/WebRequest.h"

namespace Corvana::Casual {

struct NakamaUser {
  std::string id, userName, displayName, facebookId, metadata;
  Engine::UtcTime createTime, updateTime;
};

struct NakamaAccount {
  NakamaUser user;
  std::string wallet;
};

// A request names what it needs of these, and an answer fills what it knows.
struct NakamaStorageObject {
  std::string collection, key, userId = "", value = "", version = "";
  Engine::UtcTime updateTime = {};
};
using NakamaStorageObjects = std::vector<NakamaStorageObject>;

struct NakamaLeaderboardRecord {
  std::string leaderboardId, ownerId, userName, metadata;
  int64_t score = 0;
};

class NakamaClient {
 public:
  template <class... Results>
  using Done = std::function<void(const Results&...)>;
  using Failed = std::function<void(const std::string& error)>;

  // `url` is "https://host:7350", or empty where the game has no server.
  NakamaClient(std::string url, std::string serverKey, double timeOutSeconds);

  void Update();     // once a frame
  void FailCalls();  // all in flight, at the next Update. Deletions go on, as nobody would hear of their failure.

  void AuthenticateDevice(const std::string& deviceId, Done<> done, Failed failed);  // makes the account if it is new
  const std::string& Token() const { return token; }
  std::string SocketUrl() const;  // for this session; the player appears online

  void GetAccount(Done<NakamaAccount> done, Failed failed);
  // A name that is empty stays as it is on the server.
  void UpdateAccount(const std::string& userName, const std::string& displayName, Done<> done, Failed failed);
  void GetUsers(const std::vector<std::string>& ids, Done<std::vector<NakamaUser>> done, Failed failed);
  void Rpc(const std::string& id, const std::string& payload, Done<std::string> done, Failed failed);

  void WriteStorageObjects(const NakamaStorageObjects& objects, Done<NakamaStorageObjects> done, Failed failed);
  // What is missing or another player's is absent from the answer, which has an order of its own.
  void ReadStorageObjects(const NakamaStorageObjects& objects, Done<NakamaStorageObjects> done, Failed failed);
  // One at a time, since the server undoes a whole batch for one object that is missing.
  void DeleteStorageObject(const NakamaStorageObject& object, Failed failed);

  void WriteLeaderboardRecord(const std::string& leaderboardId, int64_t score, const std::string& metadata,
                              Done<NakamaLeaderboardRecord> done, Failed failed);
  void ListLeaderboardRecords(const std::string& leaderboardId, const std::vector<std::string>& ownerIds, int limit,
                              Done<std::vector<NakamaLeaderboardRecord>> done, Failed failed);

 private:
  enum class Stage { Login, Call, RefreshToken, LoginAgain, CallAgain };
  struct Call {
    Engine::HttpRequest request;                                     // its url is a path, and it has no headers yet
    std::function<std::function<void()>(const Engine::Data&)> read;  // reads the answer, and returns what reports it
    Failed failed;
    Stage stage = Stage::Call;
    bool outlivesDisconnect = false;
    std::unique_ptr<Engine::WebRequest> sent = nullptr;  // none once it was cancelled
    double deadline = 0;
  };
  template <class Result, class Reader>
  void Start(Engine::HttpRequest request, Reader read, Done<Result> done, Failed failed);
  void Start(Call call);
  void Send(Call& call, Stage stage);
  std::function<void()> Advance(Call& call);  // none while the call goes on, else what reports its end
  void ReadSession(const Engine::Data& answer);

  std::string url, serverKey;
  double timeOutSeconds;
  std::string deviceId, token, refreshToken;
  std::list<Call> calls;
};

}  // namespace Corvana::Casual
