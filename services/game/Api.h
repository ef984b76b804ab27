// What the parts of the game server share.
#pragma once

#include <optional>

#include "online/nakama/NakamaJson.h"
#include "services/game/GameServer.h"

namespace Corvana::Services {

namespace Json = Casual::NakamaJson;

// --- Tokens: JSON Web Tokens, signed with HS256. Reading answers none for an invalid or expired one.
std::string WriteClaims(const Data& claims, const std::string& key);
std::optional<Data> ReadClaims(const std::string& token, UtcTime now, const std::string& key);

struct Session {
  std::string tokenId, userId, userName;
  int64_t issuedAt = 0;
};
std::string WriteToken(const Session& session, int64_t expiresAt, const std::string& key);
std::optional<Session> ReadToken(const std::string& token, UtcTime now, const std::string& key);

// --- Calls of a player who is logged in. Whose data they touch is told by the session, never by the request.
struct Call {
  Backend& backend;
  SqliteDatabase& db;
  const Request& request;
  Session session;

  Data Body() const { return request.body.empty() ? Data() : Data::FromJson(request.body); }
};
void AddCall(Routes& routes, Backend& backend, std::string method, std::string pattern, Data (*answer)(const Call&));

void AddAccounts(Routes& routes, Backend& backend);
void AddStorage(Routes& routes, Backend& backend);
void AddLeaderboards(Routes& routes, Backend& backend);
void AddProcedures(Routes& routes, Backend& backend);
void AddSocket(Routes& routes, Backend& backend);

// --- What others see of a player, in a duel and in the leaderboard. nakama/heartline.lua has the same limit.
inline constexpr size_t kMostShownBytes = 1024;

// --- Storage and leaderboards, for the procedures
inline constexpr const char* kSystemUserId = "00000000-0000-0000-0000-000000000000";  // owns what is nobody's
struct StorageObject {
  std::string collection, key, userId, value;
  int64_t readPermission = 1, writePermission = 1;  // 0 nobody, 1 the owner, 2 everybody
};
void PutStorageObject(Backend& backend, const StorageObject& object, UtcTime updateTime);
std::optional<DataRow> FindStorageObject(SqliteDatabase& db, const StorageObject& id);
void RejectGrants(const std::string& collection);  // which only the support writes, never a player
// Throws when the player would have too much with this one in place of `before`.
void CheckRoom(const Call& call, const StorageObject& object, const std::optional<DataRow>& before);
void CreateLeaderboard(SqliteDatabase& db, const std::string& id);

// --- Procedures that have a file of their own
std::string SavePlayerQuests(const Call& call, const std::string& payload);

// --- The forms of answers
Data OmitZeros(Data::Members members);  // also empty texts and lists
std::string TimeOf(const Casual::SqlValue& unixSeconds);
bool IsUuid(const std::string& text);
bool IsJsonObject(const std::string& text);
// JSON as the real server's database hands it back: shorter keys first, and a space after ":" and ",".
std::string AsStored(const std::string& json);  // throws FormatError

}  // namespace Corvana::Services
