// The plain records in which the game talks about its server, and the callbacks through which the server and the
// storage cache report. Times are whole seconds in UTC.
#pragma once

#include <cstdint>
#include <functional>
#include <map>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "data/player/NKStorageRecord.h"

namespace Corvana::Casual {

class GameSparksChallenge;
class GameSparksPlayer;
using NKPlayer = std::shared_ptr<GameSparksPlayer>;

struct NKLeaderboardRecord {
  std::string leaderboardId, ownerId;
  std::string handle;  // the name to show
  std::string lang = "", location = "", timeZone = "";
  int64_t rank = 0;  // its place in the list, from 0
  int64_t score = 0;
  std::string metaData = "";
  int64_t rankedAt = 0, updatedAt = 0, expiresAt = 0;

  // The "displayName" of the metadata, or else the user name: other players wrote that text, and it may be anything.
  static std::string HandleOf(std::string userName, std::string_view metaData);
  std::string ToString() const;
};

// Who is wanted for a duel, and what others may ask about this player.
struct NKMatchRequest {
  std::string query;  // "+properties.match-group:arena1 +properties.arena-level-index:4": both must hold
  std::map<std::string, std::string> stringProperties;
  std::map<std::string, int64_t> numericProperties;
  double timeOutSeconds = 0;
};

struct NKMatchData {
  std::string id;  // of the match
  std::string data;
  int64_t opCode = 0;
  NKPlayer fromPlayer;
};

struct NKMatchPresence {
  std::string id;                     // of the match
  std::vector<NKPlayer> join, leave;  // only ever the opponent
};

struct NKRuntimeRpc {
  std::string id, payload;
};

using NKOnCompleted = std::function<void()>;
using NKOnFailed = std::function<void(const std::string& error)>;

using NKOnAfterConnected = std::function<void()>;
using NKOnAfterDisconnected = std::function<void()>;
using NKOnBeforeDisconnected = std::function<void()>;
using NKOnAfterConnectRetryFailed = std::function<void(const std::string& debugData)>;

using NKOnSelfFetched = std::function<void(NKPlayer player)>;
using NKOnUsersFetched = std::function<void(const std::vector<NKPlayer>& players)>;
using NKOnUserCount = std::function<void(int userCount)>;
using NKOnRuntimeRpc = std::function<void(const std::string& rpcId, const std::string& payload)>;
using NKOnReadStorage = std::function<void(const std::vector<NKStorageRecord>& storageRecords)>;  // also for a write
using NKOnLeaderboard = std::function<void(const std::vector<NKLeaderboardRecord>& leaderboardRecords)>;

using NKOnMatchMakeFailed = std::function<void(const std::string& error)>;
using NKOnMatchJoined = std::function<void(std::shared_ptr<GameSparksChallenge> challenge)>;
using NKOnMatchPresence = std::function<void(const NKMatchPresence& presences)>;
using NKOnMatchData = std::function<void(const NKMatchData& matchData)>;

// The payload of the procedure "write_storage_user_record", and the reply of "get_storage_updates".
std::string StorageRecordToJson(const NKStorageRecord& record);
std::vector<NKStorageUpdate> StorageUpdatesFromJson(std::string_view json);  // of a JSON list; throws FormatError

}  // namespace Corvana::Casual
