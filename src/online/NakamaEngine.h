// Turns the game's records into the calls of NakamaManager, and the answers back into records.
#pragma once

#include "foundation/StagioBase.h"
#include "online/INakamaEngine.h"

namespace Corvana::Casual {

class NakamaEngine : public StagioBase, public INakamaEngine {
 public:
  NakamaEngine();

  bool HasServer() const override;
  bool IsConnected() const override { return isConnected; }
  void Initialize(NKOnAfterConnected, NKOnAfterDisconnected, NKOnBeforeDisconnected,
                  NKOnAfterConnectRetryFailed) override;
  void Disconnect() override;
  void ConnectAutoSelect() override;
  void ClearSessionData() override;

  void SelfFetch(NKOnSelfFetched, NKOnFailed = nullptr) override;
  void SelfUpdate(NKPlayer player, NKOnCompleted, NKOnFailed, Engine::UtcTime replaces) override;
  void LinkFacebookAccount(NKOnCompleted, NKOnFailed) override;
  void IncreaseUserCount(NKOnUserCount, NKOnFailed) override;
  void UsersFetch(const std::vector<std::string>& playerIds, NKOnUsersFetched) override;
  void RuntimeRpc(const std::string& id, const std::string& payload, NKOnRuntimeRpc, NKOnFailed) override;

  void StorageWrite(std::vector<NKStorageRecord> records, NKOnReadStorage, NKOnFailed) override;
  void StorageRead(std::vector<NKStorageRecord> records, NKOnReadStorage, NKOnFailed) override;
  void StorageDelete(const std::vector<NKStorageRecord>& records) override;

  void WriteLeaderboardRecord(const std::string& leaderboardId, int64_t score, const std::string& metaData,
                              NKOnLeaderboard, NKOnFailed) override;
  void ListLeaderboardRecords(const std::string& leaderboardId, int limit, const std::string& filterOnOwnerId,
                              NKOnLeaderboard, NKOnFailed) override;

  void MatchMake(const NKMatchRequest& request, NKOnMatchMakeFailed, NKOnMatchJoined joined) override;
  void MatchMakeCancel() override;
  void SetOnMatchPresenceHandler(NKOnMatchPresence) override;
  void SetOnMatchDataHandler(NKOnMatchData) override;
  void SendMatchdata(const IMatchMessage& message, NKOnCompleted passedOn) override;
  void LeaveMatch() override;
  bool IsInMatch() const override;
  void ReJoinMatch(const std::string& matchId, NKOnMatchJoined, NKOnFailed) override;

 private:
  class StorageQueue;

  bool isConnected = false;
  std::shared_ptr<StorageQueue> writeStorageRequestQueue, readStorageRequestQueue;  // a request in flight shares it
};

}  // namespace Corvana::Casual
