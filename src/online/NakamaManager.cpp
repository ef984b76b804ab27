/*
 * Logs this device in at the game server, keeps the socket open and forwards the game's calls to
 * the client. A connect runs from the device login through the socket to OnSocketConnected, which
 * stores the token and raises AfterConnected. Meanwhile a countdown, driven by Update, decides on
 * a second try or on giving up. The flags, the countdown and connectionNumber are shared by these
 * steps, and several of them must change before the socket closes or an event is raised. The calls
 * further down mostly wrap the caller's callbacks with logging.
 */
#include "online/NakamaManager.h"

#include "engine/base/Device.h"
#include "engine/base/Log.h"
#include "engine/base/Preferences.h"
#include "engine/scene/Guard.h"
#include "engine/scene/Scene.h"
#include "engine/scene/Time.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"
#include "online/nakama/NakamaJson.h"

namespace Corvana::Casual {
namespace {

constexpr double kLoginSeconds = 2.5;
// Longer than both login countdowns, 2.5 and 5 seconds, so it is normally these that end a slow
// attempt.
constexpr double kSocketConnectSeconds = 30;
constexpr const char* kNoObjects = "The request names no object.";

Ref<NakamaManager>& TheNakamaManager() { return Game::Instance().Owned<Ref<NakamaManager>>(); }

// An empty host gives an empty URL, and plain http is used for a loopback host only.
std::string GameServerUrl() {
  const InstalledSettings& settings = AppSettings::Installed();
  if (settings.gameServerHost.empty()) return "";
  const std::string scheme = Url::IsLoopback(settings.gameServerHost) ? "http" : "https";
  return scheme + "://" + settings.gameServerHost + ":" + std::to_string(settings.gameServerPort);
}

// Logs first, then tells the caller, if there is one: without a callback the failure ends in the
// log. Both arguments are moved into the closure because it runs after the caller has returned.
NakamaManager::NOnFailed LoggingFailure(std::string prefix, NakamaManager::NOnFailed failed = nullptr) {
  return [prefix = std::move(prefix), failed = std::move(failed)](const std::string& error) {
    NakamaManager::LogFailure(prefix + error);
    if (failed) Guard(nullptr, [&] { failed(error); });
  };
}

// Unlike LoggingFailure, this calls done without testing it, so a callable one is needed.
template <class Result>
NakamaClient::Done<Result> LoggingSuccess(std::string line, NakamaClient::Done<Result> done) {
  return [line = std::move(line), done = std::move(done)](const Result& result) {
    Log::Info(line);
    done(result);
  };
}

}  // namespace

COMPONENT(NakamaManager)

void NakamaManager::LogFailure(const std::string& line) {
  AppSettings::Installed().gameServerHost.empty() ? Log::Info(line) : Log::Error(line);
}

NakamaManager& NakamaManager::Instance() {
  if (TheNakamaManager()) return *TheNakamaManager();
  Node* node = Scene::Find("NakamaManager");  // the session's component stands there, too
  return (node ? *node : Node::Make("NakamaManager")).Add<NakamaManager>();
}

void NakamaManager::Created() {
  // The first instance wins. A second one removes its whole node and returns before it subscribes
  // to anything.
  if (TheNakamaManager()) return Owner().Destroy();
  TheNakamaManager() = this;
  Scene::KeepAcrossScenes(Owner());
  socket.onConnected.Add(this, [this] { OnSocketConnected(); });
  socket.onClosed.Add(this, [this] { OnSocketClosed(); });
}

// The client is made at the first use, and its URL and key stay as they were then. Update and
// Disconnect test the member directly instead, so that they don't create one.
NakamaClient& NakamaManager::Client() {
  if (!client) client.emplace(GameServerUrl(), AppSettings::Installed().gameServerKey, kTimeOut);
  return *client;
}

// The socket and the client are served during a pause, too, while the matches and the login
// countdown stand still. A connection reported by the first two clears the countdown before it is
// tested below.
void NakamaManager::Update() {
  socket.Update();
  if (client) client->Update();
  if (!isPaused) matches.Update(Time::Delta());
  if (!loginSecondsLeft || isPaused) return;
  *loginSecondsLeft -= Time::Delta();
  if (*loginSecondsLeft <= 0) CatchLoginTimeOut();
}

// --- Connecting

void NakamaManager::ConnectAutoSelect() {
  // Reset here and not at the second try, so refusals of both tries add up. reconnectCount is left
  // alone: after a lost connection it is 1, and this connect then gets 5 seconds and no second
  // try.
  refusedLogins = 0;
  StartLoginTimeOut();
  ConnectDeviceID();
}

void NakamaManager::ConnectDeviceID() {
  // The stored id goes first, so that later logins name the same account even if UniqueId should
  // give another value.
  std::string deviceId = Preferences::GetText(kPrefKeyDeviceId);
  if (deviceId.empty()) {
    deviceId = Device::UniqueId();
    Preferences::SetText(kPrefKeyDeviceId, deviceId);
  }
  // A connect that succeeds at once adds the steps 1, 3, 5, 6 and 7; a refused login adds 2. The
  // text grows from one connect to the next.
  debugData += " 1:" + deviceId;
  // Say login 3 is under way when its time runs out: Disconnect makes the number 4, the next login
  // 5, and an answer that carries 3 is ignored.
  const int number = ++connectionNumber;
  const auto succeeded = [this, number] {
    if (number != connectionNumber) return;
    Log::Info("The device authentication succeeded.");
    debugData += " 3:OK";
    FinishConnect();
  };
  // A refusal doesn't end the connect. The countdown goes on, and its end brings the second try or
  // the report of failure.
  const auto failed = [this, number](const std::string& error) {
    if (number != connectionNumber) return;
    ++refusedLogins;
    debugData += " 2:" + error;
    LogFailure("AuthenticateDeviceAsync exception: " + error);
  };
  Client().AuthenticateDevice(deviceId, succeeded, failed);
}

void NakamaManager::FinishConnect() {
  // With the socket open there is no new connect to wait for, so the last step is called directly.
  if (socket.IsConnected()) return OnSocketConnected();  // it outlives the token that opened it
  socket.Connect(Client().SocketUrl(), kSocketConnectSeconds,
                 [](const std::string& error) { Log::Warning("_socket.ConnectAsync exception: " + error); });
}

void NakamaManager::OnSocketConnected() {
  debugData += " 5:OK";
  reconnectCount = 0;
  reConnectInProgress = false;
  doReconnect = true;
  debugData += " 6:OK";
  Preferences::SetText(kPrefKeySession, Client().Token());
  // The countdown ends before the event is raised: a listener may start a new connect, whose
  // countdown must not be wiped out.
  loginSecondsLeft.reset();
  debugData += " 7:OK";
  AfterConnected.Raise();
}

void NakamaManager::StartLoginTimeOut() {
  reConnectInProgress = true;
  // With reconnectCount 0 this gives 2.5 seconds, with 1 it gives 5.
  loginSecondsLeft = (reconnectCount + 1) * kLoginSeconds;
}

void NakamaManager::CatchLoginTimeOut() {
  loginSecondsLeft.reset();
  // Giving up is only reported. The attempt isn't cancelled here, so a late answer can still
  // complete the connection.
  if (reconnectCount >= kMaxReconnectAttempts) return AfterConnectRetryFailed.Raise();
  ++reconnectCount;
  Disconnect();
  StartLoginTimeOut();
  ConnectDeviceID();
}

// --- Disconnecting

void NakamaManager::Disconnect() {
  // Cleared before the socket closes, or OnSocketClosed would take this for a loss and start a
  // countdown.
  doReconnect = false;
  // Moved on before the calls fail, so that a login cut off here isn't counted as refused.
  ++connectionNumber;
  socket.Close();
  if (client) client->FailCalls();
}

void NakamaManager::OnSocketClosed() {
  // After Disconnect the calls have failed already, and those in flight now belong to the next connection.
  const bool isUnexpected = doReconnect && !reConnectInProgress && reconnectCount == 0;
  // The calls fail before AfterDisconnected is raised, so its listeners find none of the old ones
  // waiting.
  if (isUnexpected) Client().FailCalls();
  AfterDisconnected.Raise();
  if (!isUnexpected) return;
  // At 1 the retry is used up: when the countdown ends, CatchLoginTimeOut reports the failure and
  // doesn't log in.
  ++reconnectCount;
  StartLoginTimeOut();
}

void NakamaManager::ClearSessionData() { Preferences::SetText(kPrefKeySession, ""); }

void NakamaManager::Paused(bool paused) {
  isPaused = paused;
  if (!paused) {
    if (doReconnect) ConnectAutoSelect();
    return;
  }
  reconnectCount = 0;
  // Remembered because Disconnect clears it. Without this the return from the pause would not
  // connect.
  const bool wasWanted = doReconnect;
  // Raised while the socket hasn't been closed yet, so listeners can still send something.
  BeforeDisconnected.Raise();
  Disconnect();
  doReconnect = wasWanted;
}

void NakamaManager::Focused(bool focused) {
  // Gives the next connect its second try back.
  if (!focused) reconnectCount = 0;
}

void NakamaManager::Destroyed() { Disconnect(); }

// --- Calls

void NakamaManager::SelfFetch(NOnSelfFetch done, NOnFailed failed) {
  const auto fetched = [done](const NakamaAccount& account) {
    Log::Info("User id '" + account.user.id + "' username '" + account.user.userName + "'");
    Log::Info("User wallet " + account.wallet);
    done(account);
  };
  Client().GetAccount(fetched, LoggingFailure("SelfFetch exception: ", std::move(failed)));
}

void NakamaManager::SelfUpdate(const std::string& displayName, const std::string& userName, NOnCompleted done,
                               NOnFailed failed) {
  // The client takes the user name first, the other way round than this method. Both are strings,
  // so a mix-up would compile.
  Client().UpdateAccount(userName, displayName, std::move(done),
                         LoggingFailure("SelfUpdate exception: ", std::move(failed)));
}

// The caller isn't told of a failure; it is only logged.
void NakamaManager::UsersFetch(const std::vector<std::string>& ids, NOnFetchUsers done) {
  Client().GetUsers(ids, LoggingSuccess<std::vector<NakamaUser>>("GetUsersAsync completed", std::move(done)),
                    LoggingFailure("GetUsersAsync exception: "));
}

void NakamaManager::IncreaseUserCount(NOnIncreaseUserCount done, NOnFailed failed) {
  const NOnFailed fail = LoggingFailure("IncreaseUserCount exception: ", std::move(failed));
  const auto read = [done, fail](const std::string& reply) {
    int count = 0;
    try {
      count = static_cast<int>(NakamaJson::Member(Data::FromJson(reply), "user_count").Whole());
    } catch (const FormatError& error) {
      return fail(error.what());
    }
    // Outside the try, so that a FormatError thrown by the caller's own code isn't reported as an
    // unreadable reply.
    done(count);
  };
  Client().Rpc("get_user_count", "", read, fail);
}

void NakamaManager::RunTimeRpcRequest(const std::string& rpcId, const std::string& payload, NOnRpcCompleted done,
                                      NOnFailed failed) {
  // The id is handed back with the reply, so one callback can serve several requests.
  Client().Rpc(
      rpcId, payload, [done, rpcId](const std::string& reply) { done(rpcId, reply); },
      LoggingFailure("RunTimeRpcRequest " + rpcId + " exception: ", std::move(failed)));
}

void NakamaManager::StorageWrite(const NakamaStorageObjects& objects, NOnStorageWrite done, NOnFailed failed) {
  const std::string key = objects.empty() ? "" : objects.front().key;
  const NOnFailed fail = LoggingFailure("StorageWrite objects: " + key + " exception: ", std::move(failed));
  // An empty request fails at once, before this method returns, and nothing is sent.
  if (objects.empty()) return fail(kNoObjects);
  Log::Info("Try backend store objects " + key);
  Client().WriteStorageObjects(
      objects, LoggingSuccess<NakamaStorageObjects>("Successfully backend stored objects " + key, std::move(done)),
      fail);
}

void NakamaManager::StorageRead(const NakamaStorageObjects& objects, NOnStorageRead done, NOnFailed failed) {
  const NOnFailed fail = LoggingFailure("StorageRead exception: ", std::move(failed));
  // Must stand before front(), which is undefined on an empty list.
  if (objects.empty()) return fail(kNoObjects);
  const std::string& key = objects.front().key;
  Log::Info("Try backend read objects " + key);
  Client().ReadStorageObjects(
      objects, LoggingSuccess<NakamaStorageObjects>("Successfully backend read objects " + key, std::move(done)), fail);
}

void NakamaManager::StorageDelete(const NakamaStorageObjects& objects) {
  // One request for each object, so some may be deleted while others fail. An empty list sends
  // nothing.
  for (const auto& object : objects) Client().DeleteStorageObject(object, LoggingFailure("StorageDelete exception: "));
}

void NakamaManager::WriteLeaderboardRecord(const std::string& leaderboardId, int64_t score, const std::string& metadata,
                                           NOnLeaderboardRecordWrite done, NOnFailed failed) {
  const auto written = [done](const NakamaLeaderboardRecord& record) {
    Log::Info("New record for '" + record.userName + "' score '" + std::to_string(record.score) + "'");
    done(record);
  };
  Client().WriteLeaderboardRecord(leaderboardId, score, metadata, written,
                                  LoggingFailure("WriteLeaderboardRecordAsync exception: ", std::move(failed)));
}

void NakamaManager::ListLeaderboardRecords(const std::string& leaderboardId, const std::vector<std::string>& ownerIds,
                                           int limit, NOnLeaderboardRecordList done, NOnFailed failed) {
  Client().ListLeaderboardRecords(leaderboardId, ownerIds, limit, std::move(done),
                                  LoggingFailure("ListLeaderboardRecordsAsync exception: ", std::move(failed)));
}

}  // namespace Corvana::Casual
