// The one object that talks to the game server: it owns the client, the session and the socket. Game code goes through
// INakamaEngine.
//
// "Connected" means that the device has logged in and the socket is open. A connect that isn't there after 2.5 seconds
// is tried once more, and given up 5 seconds later. A lost connection is not made again from here; unless somebody else
// does, that is given up after 5 seconds, too. A pause disconnects, and the return connects again.
#pragma once

#include <optional>

#include "engine/base/Event.h"
#include "engine/scene/Component.h"
#include "online/NakamaMatches.h"
#include "online/nakama/NakamaClient.h"
#include "online/nakama/NakamaSocket.h"

namespace Corvana::Casual {

class NakamaManager : public Engine::Component {
 public:
  static constexpr double kTimeOut = 10;  // of a call, in seconds
  static constexpr int kMaxReconnectAttempts = 1;
  static constexpr const char* kPrefKeySession = "nakama.session";
  static constexpr const char* kPrefKeyDeviceId = "nakama.deviceid";

  static NakamaManager& Instance();  // made on the first call

  Engine::Event<> AfterConnected, AfterDisconnected, AfterConnectRetryFailed;
  Engine::Event<> BeforeDisconnected;  // at a pause only

  void ConnectAutoSelect();
  void Disconnect();
  void ClearSessionData();
  int RefusedLogins() const { return refusedLogins; }         // in a row, since the connect began
  const std::string& DebugData() const { return debugData; }  // how far each connect came

  // --- Calls. They need a session, but no open socket. A failure is logged, and then told.
  using NOnSelfFetch = NakamaClient::Done<NakamaAccount>;
  using NOnCompleted = NakamaClient::Done<>;
  using NOnFetchUsers = NakamaClient::Done<std::vector<NakamaUser>>;
  using NOnIncreaseUserCount = NakamaClient::Done<int>;
  using NOnRpcCompleted = NakamaClient::Done<std::string, std::string>;
  using NOnLeaderboardRecordWrite = NakamaClient::Done<NakamaLeaderboardRecord>;
  using NOnLeaderboardRecordList = NakamaClient::Done<std::vector<NakamaLeaderboardRecord>>;
  using NOnStorageWrite = NakamaClient::Done<NakamaStorageObjects>;
  using NOnStorageRead = NakamaClient::Done<NakamaStorageObjects>;
  using NOnFailed = NakamaClient::Failed;

  void SelfFetch(NOnSelfFetch done, NOnFailed failed);
  void SelfUpdate(const std::string& displayName, const std::string& userName, NOnCompleted done, NOnFailed failed);
  void UsersFetch(const std::vector<std::string>& ids, NOnFetchUsers done);
  void IncreaseUserCount(NOnIncreaseUserCount done, NOnFailed failed);
  void RunTimeRpcRequest(const std::string& rpcId, const std::string& payload, NOnRpcCompleted done, NOnFailed failed);
  void StorageWrite(const NakamaStorageObjects& objects, NOnStorageWrite done, NOnFailed failed);
  void StorageRead(const NakamaStorageObjects& objects, NOnStorageRead done, NOnFailed failed);
  void StorageDelete(const NakamaStorageObjects& objects);
  void WriteLeaderboardRecord(const std::string& leaderboardId, int64_t score, const std::string& metadata,
                              NOnLeaderboardRecordWrite done, NOnFailed failed);
  void ListLeaderboardRecords(const std::string& leaderboardId, const std::vector<std::string>& ownerIds, int limit,
                              NOnLeaderboardRecordList done, NOnFailed failed);

  NakamaMatches& Matches() { return matches; }  // these need the open socket

  static void LogFailure(const std::string& line);  // a game that was given no server plays offline: that is no error

  void Created();
  void Update();
  void Paused(bool paused);
  void Focused(bool focused);
  void Destroyed();

 private:
  NakamaClient& Client();
  void ConnectDeviceID();
  void FinishConnect();
  void OnSocketConnected();
  void OnSocketClosed();
  void StartLoginTimeOut();
  void CatchLoginTimeOut();

  bool reConnectInProgress = false;
  bool doReconnect = false;  // the connection is wanted: its loss is supervised, and the end of a pause restores it
  int reconnectCount = 0, refusedLogins = 0;
  std::optional<double> loginSecondsLeft;
  int connectionNumber = 0;  // the answer to the login of an earlier connect is dropped
  bool isPaused = false;
  std::string debugData;
  std::optional<NakamaClient> client;
  NakamaSocket socket{kTimeOut};
  NakamaMatches matches{socket};
};

}  // namespace Corvana::Casual
