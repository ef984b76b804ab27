#include <algorithm>

#include "engine/base/Base64.h"
#include "engine/base/Guid.h"
#include "engine/base/Secrets.h"
#include "services/game/Api.h"

namespace Corvana::Services {
namespace {

constexpr const char* kUsersTable =
    "CREATE TABLE IF NOT EXISTS users (id TEXT PRIMARY KEY, device_id TEXT NOT NULL UNIQUE, "
    "username TEXT NOT NULL UNIQUE, display_name TEXT NOT NULL, metadata TEXT NOT NULL, "
    "create_time INTEGER NOT NULL, update_time INTEGER NOT NULL)";

void CheckServerKey(const Request& request, const Settings& settings) {
  const std::string header = request.Header("Authorization");
  if (header.empty()) throw HttpError(401, "Server key required");
  if (!EqualSecrets(header, "Basic " + Base64::Encode(settings.serverKey + ":"))) {
    throw HttpError(401, "Server key invalid");
  }
}

void CheckDeviceId(const std::string& id) {
  if (id.empty()) throw HttpError(400, "Device ID is required.");
  if (std::ranges::any_of(id, [](unsigned char c) { return c <= ' ' || c == 127; })) {
    throw HttpError(400, "Device ID invalid, no spaces or control characters allowed.");
  }
  if (id.size() < 10 || id.size() > 128) throw HttpError(400, "Device ID invalid, must be 10-128 bytes.");
}

DataRow UserWithId(SqliteDatabase& db, const std::string& id) {
  const auto found = db.ExecuteQuery("SELECT * FROM users WHERE id = ?", {id});
  if (found.rows.empty()) throw HttpError(404, "User account not found.");
  return found.rows[0];
}

Response SessionResponse(const Backend& backend, const Session& session, bool isCreated) {
  const Settings& settings = backend.settings;
  const int64_t now = backend.Now().Unix();
  return Response::Json(
      OmitZeros({{"created", isCreated},
                 {"token", WriteToken(session, now + settings.tokenSeconds, settings.sessionKey)},
                 {"refresh_token", WriteToken(session, now + settings.refreshTokenSeconds, settings.refreshKey)}}));
}

Response AuthenticateDevice(Backend& backend, const Request& request) {
  CheckServerKey(request, backend.settings);
  const std::string deviceId = Json::Text(Data::FromJson(request.body), "id");
  CheckDeviceId(deviceId);
  const int64_t now = backend.Now().Unix();
  const auto find = [&] { return backend.db.ExecuteQuery("SELECT * FROM users WHERE device_id = ?", {deviceId}).rows; };
  const bool isNew = find().empty();
  if (isNew) {
    if (request.Parameter("create") == "false") throw HttpError(404, "User account not found.");
    backend.db.ExecuteNonQuery("INSERT INTO users VALUES (?, ?, ?, '', '{}', ?, ?)",
                               {Guid::New().ToText(), deviceId, Secrets::Random(10), now, now});
  }
  // The game takes an account without a name for one that isn't ready.
  backend.db.ExecuteNonQuery(
      "UPDATE users SET display_name = 'Guest' || rowid WHERE device_id = ? AND display_name = ''", {deviceId});
  const DataRow user = find().at(0);
  return SessionResponse(backend, {Guid::New().ToText(), user["id"].Text(), user["username"].Text(), now}, isNew);
}

Response RefreshSession(Backend& backend, const Request& request) {
  CheckServerKey(request, backend.settings);
  const std::string token = Json::Text(Data::FromJson(request.body), "token");
  auto session = ReadToken(token, backend.Now(), backend.settings.refreshKey);
  if (!session) throw HttpError(401, "Refresh token invalid or expired.");
  session->userName = UserWithId(backend.db, session->userId)["username"].Text();
  return SessionResponse(backend, *session, false);
}

Data UserJson(const DataRow& user, const std::string& metadata) {
  return OmitZeros({{"id", user["id"].Text()},
                    {"username", user["username"].Text()},
                    {"display_name", user["display_name"].Text()},
                    {"lang_tag", "en"},
                    {"metadata", metadata},
                    {"create_time", TimeOf(user["create_time"])},
                    {"update_time", TimeOf(user["update_time"])}});
}

Data GetAccount(const Call& call) {
  const DataRow user = UserWithId(call.db, call.session.userId);
  const Data device = Data::Members{{"id", user["device_id"].Text()}};
  return Data::Members{
      {"user", UserJson(user, user["metadata"].Text())}, {"wallet", "{}"}, {"devices", Data::List(1, device)}};
}

Data UpdateAccount(const Call& call) {
  const Data body = call.Body();
  if (!body.Find("username") && !body.Find("display_name")) throw HttpError(400, "No fields to update.");
  const std::string& id = call.session.userId;
  const DataRow user = UserWithId(call.db, id);
  const auto newValue = [&](const char* name) { return body.Find(name) ? Json::Text(body, name) : user[name].Text(); };
  const std::string userName = newValue("username"), displayName = newValue("display_name");
  if (userName.empty() || userName.size() > 128) throw HttpError(400, "Username invalid, must be 1-128 bytes.");
  if (displayName.size() > 255) throw HttpError(500, "Error while trying to update account.");
  if (!call.db.ExecuteQuery("SELECT 1 FROM users WHERE username = ? AND id <> ?", {userName, id}).rows.empty()) {
    throw HttpError(400, "rpc error: code = AlreadyExists desc = Username is already in use.");
  }
  if (userName != user["username"].Text() || displayName != user["display_name"].Text()) {
    call.db.ExecuteNonQuery("UPDATE users SET username = ?, display_name = ?, update_time = ? WHERE id = ?",
                            {userName, displayName, call.backend.Now().Unix(), id});
  }
  return Data::Members();
}

// The profile holds all that a player owns. Others get what a duel shows of it.
std::string SeenByOthers(const std::string& metadata) {
  const Data profile = Data::FromJson(metadata);
  Data seen = Data::Members{};
  for (const char* name : {"rank", "facebookId"}) {
    const Data* member = profile.Find(name);
    if (member && member->ToJson().size() <= kMostShownBytes) seen.Add(name, *member);
  }
  return AsStored(seen.ToJson());
}

Data GetUsers(const Call& call) {
  Data::List ids, users;
  for (const std::string& id : call.request.Parameters("ids")) {
    if (!IsUuid(id)) throw HttpError(400, "ID '" + id + "' is not a valid system ID.");
    ids.emplace_back(id);
  }
  const auto found = call.db.ExecuteQuery(
      "SELECT * FROM users WHERE id IN (SELECT value FROM json_each(?)) ORDER BY id", {Data(ids).ToJson()});
  for (const DataRow& user : found.rows) users.push_back(UserJson(user, SeenByOthers(user["metadata"].Text())));
  return OmitZeros({{"users", users}});
}

}  // namespace

void AddAccounts(Routes& routes, Backend& backend) {
  backend.db.ExecuteNonQuery(kUsersTable);
  routes.Add("POST", "/v2/account/authenticate/device", [&](const Request& request) {
    return backend.Change(request, [&] { return AuthenticateDevice(backend, request); });
  });
  routes.Add("POST", "/v2/account/session/refresh",
             [&](const Request& request) { return RefreshSession(backend, request); });
  AddCall(routes, backend, "GET", "/v2/account", GetAccount);
  AddCall(routes, backend, "PUT", "/v2/account", UpdateAccount);
  AddCall(routes, backend, "GET", "/v2/user", GetUsers);
  AddCall(routes, backend, "GET", "/v2/rpc/get_users", GetUsers);  // where nakama/nginx.conf sends that request
}

}  // namespace Corvana::Services
