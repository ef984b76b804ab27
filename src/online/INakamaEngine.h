// The game server, as all game code reaches it: Game::Instance().NakamaEngine().
//
// Every operation returns at once and reports exactly once, on the main thread, through the callbacks that were given
// to that call; any of them may be none. The report comes in a later frame, unless the call can't even be sent. A call
// fails after 10 seconds without an answer, and when the connection ends. Failures are logged and never thrown.
#pragma once

#include "online/IMatchMessage.h"
#include "online/NKRecords.h"

namespace Corvana::Casual {

// What a push gets that names what it replaces, when another device was quicker: nothing was stored.
constexpr std::string_view kOvertakenReply = R"({"completed":"false"})";

// Whoever is gone from a duel for so long has lost it: the other one wins, and leaves.
constexpr std::chrono::seconds kDuelPatience(15);
// A rejoin that was refused earlier than that, since the line was cut: the server has restarted, or both were gone.
constexpr std::string_view kMatchIsGone = "MatchIsGone";

class INakamaEngine {
 public:
  virtual ~INakamaEngine() = default;

  // --- The connection. NakamaManager.h tells its rules.
  virtual bool HasServer() const = 0;  // the settings name one
  virtual bool IsConnected() const = 0;
  virtual void Initialize(NKOnAfterConnected, NKOnAfterDisconnected, NKOnBeforeDisconnected,
                          NKOnAfterConnectRetryFailed) = 0;
  virtual void Disconnect() = 0;
  virtual void ConnectAutoSelect() = 0;
  virtual void ClearSessionData() = 0;

  // --- Accounts
  virtual void SelfFetch(NKOnSelfFetched, NKOnFailed = nullptr) = 0;  // with the update time of its metadata
  // First the names, then the metadata as they are by then. Fails with kOvertakenReply when the server no longer holds
  // the metadata of the time `replaces`; without one, whatever is there is replaced.
  virtual void SelfUpdate(NKPlayer player, NKOnCompleted, NKOnFailed, Engine::UtcTime replaces = {}) = 0;
  virtual void LinkFacebookAccount(NKOnCompleted, NKOnFailed) = 0;  // succeeds at once; the server isn't told
  virtual void IncreaseUserCount(NKOnUserCount, NKOnFailed) = 0;    // only counts the accounts
  virtual void UsersFetch(const std::vector<std::string>& playerIds, NKOnUsersFetched) = 0;  // a failure is only logged

  virtual void RuntimeRpc(const std::string& id, const std::string& payload, NKOnRuntimeRpc, NKOnFailed) = 0;

  // --- The server's own records; features go through the storage cache. Writes take turns, and so do reads.
  virtual void StorageWrite(std::vector<NKStorageRecord> records, NKOnReadStorage, NKOnFailed) = 0;
  // Reports those that exist, in the server's order. Their JSON comes back with its keys reordered.
  virtual void StorageRead(std::vector<NKStorageRecord> records, NKOnReadStorage, NKOnFailed) = 0;
  virtual void StorageDelete(const std::vector<NKStorageRecord>& records) = 0;  // a failure is only logged

  // --- The leaderboard: the highest first, and a player's latest score counts
  virtual void WriteLeaderboardRecord(const std::string& leaderboardId, int64_t score, const std::string& metaData,
                                      NKOnLeaderboard, NKOnFailed) = 0;
  virtual void ListLeaderboardRecords(const std::string& leaderboardId, int limit, const std::string& filterOnOwnerId,
                                      NKOnLeaderboard, NKOnFailed) = 0;

  // --- Duels. NakamaMatches.h tells the rules, and the errors. There is one request and one match at a time.
  // The record that `joined` gets has the match's id, and only this player among the accepted. The opponent is told by
  // the presence handler, right after that or when they arrive; so set the handlers first.
  virtual void MatchMake(const NKMatchRequest& request, NKOnMatchMakeFailed, NKOnMatchJoined joined) = 0;
  virtual void MatchMakeCancel() = 0;                             // nothing reports it
  virtual void SetOnMatchPresenceHandler(NKOnMatchPresence) = 0;  // none silences it
  virtual void SetOnMatchDataHandler(NKOnMatchData) = 0;          // what the opponent sends, and nobody else
  // Lost unless the opponent is there; a failure is logged. `passedOn` is called once the server has done so.
  virtual void SendMatchdata(const IMatchMessage& message, NKOnCompleted passedOn = nullptr) = 0;
  virtual void LeaveMatch() = 0;
  virtual bool IsInMatch() const = 0;  // a lost connection has taken this player out of it, until they rejoin
  virtual void ReJoinMatch(const std::string& matchId, NKOnMatchJoined, NKOnFailed) = 0;  // the record has only the id
};

}  // namespace Corvana::Casual
