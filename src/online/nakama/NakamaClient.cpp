/*
 * Sends requests to the game server over HTTP and turns its JSON answers into structs for the
 * callers. A public method builds the path, the body and a reader; Start files them in `calls`,
 * and Update polls that list and runs the reports of the calls that ended. All calls share one
 * session, the device id and two tokens, which ReadSession renews and Send puts into the headers.
 * AuthenticateDevice has to succeed first, since Start turns ordinary calls away while the token
 * is empty.
 */
#include "online/nakama/NakamaClient.h"

#include "engine/base/Base64.h"
#include "engine/base/Errors.h"
#include "engine/scene/Guard.h"
#include "engine/scene/Time.h"
#include "online/nakama/NakamaJson.h"

namespace Corvana::Casual {
using namespace Engine;
namespace {

constexpr int kUnauthorized = 401;
constexpr int kOwnerOnly = 1;  // a permission to read or to write

HttpRequest JsonRequest(std::string method, std::string path, Data::Members body) {
  return {.method = std::move(method), .url = std::move(path), .body = Data(std::move(body)).ToJson()};
}

HttpRequest LoginRequest(const std::string& deviceId) {
  return JsonRequest("POST", "/v2/account/authenticate/device?create=true", {{"id", deviceId}});
}

Data ObjectId(const NakamaStorageObject& object) {
  return Data::Members{{"collection", object.collection}, {"key", object.key}, {"user_id", object.userId}};
}

NakamaUser ReadUser(const Data& user) {
  using namespace NakamaJson;
  return {.id = Text(user, "id"),
          .userName = Text(user, "username"),
          .displayName = Text(user, "display_name"),
          .facebookId = Text(user, "facebook_id"),
          .metadata = Text(user, "metadata"),
          .createTime = NakamaJson::Time(user, "create_time"),
          .updateTime = NakamaJson::Time(user, "update_time")};
}

NakamaAccount ReadAccount(const Data& account) {
  NakamaAccount read{ReadUser(NakamaJson::Member(account, "user")), NakamaJson::Text(account, "wallet")};
  // Members that are left out read as empty, so an answer of {} would otherwise pass for an
  // account. The throw makes Advance report a failure instead.
  if (read.user.id.empty()) throw FormatError("an account without a user");
  return read;
}

NakamaStorageObject ReadStorageObject(const Data& object) {
  using NakamaJson::Text;
  return {.collection = Text(object, "collection"),
          .key = Text(object, "key"),
          .userId = Text(object, "user_id"),
          .value = Text(object, "value"),
          .version = Text(object, "version"),
          .updateTime = NakamaJson::Time(object, "update_time")};
}

NakamaLeaderboardRecord ReadLeaderboardRecord(const Data& record) {
  using NakamaJson::Text;
  return {.leaderboardId = Text(record, "leaderboard_id"),
          .ownerId = Text(record, "owner_id"),
          .userName = Text(record, "username"),
          .metadata = Text(record, "metadata"),
          .score = NakamaJson::Whole(record, "score")};
}

template <class Item>
auto ListReader(const char* name, Item (*readItem)(const Data&)) {
  // The closure keeps the bare pointer `name`, so it has to be a literal or something else that
  // outlives the call. A list that is left out gives no items; one item that can't be read fails
  // the whole answer.
  return [=](const Data& answer) {
    std::vector<Item> items;
    for (const Data& item : NakamaJson::List(answer, name)) items.push_back(readItem(item));
    return items;
  };
}

// The server's own words where it has some.
std::string ErrorOf(const WebRequest& request) {
  // The body of a failed request need not be JSON, nor its message a text. Either way the
  // request's own error is reported, so a failure is not replaced by a second one.
  try {
    const std::string message = NakamaJson::Text(Data::FromJson(request.Answer()), "message");
    return message.empty() ? request.Error() : message;
  } catch (const FormatError&) {
    return request.Error();
  }
}

std::function<void()> FailureReport(NakamaClient::Failed failed, std::string error) {
  // The closure owns the callback and the text, because the call it came from is erased before the
  // report runs.
  return [failed = std::move(failed), error = std::move(error)] {
    if (failed) failed(error);
  };
}

std::function<void()> SuccessReport(NakamaClient::Done<> done) {
  // An empty function would tell Advance's caller that the call still goes on, and it would stay
  // in the list and be read again each frame. So a caller without a callback gets a report that
  // does nothing.
  return done ? std::move(done) : [] {};
}

}  // namespace

NakamaClient::NakamaClient(std::string url, std::string serverKey, double timeOutSeconds)
    : url(std::move(url)), serverKey(std::move(serverKey)), timeOutSeconds(timeOutSeconds) {}

// --- The way of a call

template <class Result, class Reader>
void NakamaClient::Start(HttpRequest request, Reader read, Done<Result> done, Failed failed) {
  // Two steps: `read` runs inside Advance's try, where a FormatError becomes a failure, and `done`
  // runs later from Update. The result is held by value in between, since the answer is gone by
  // then.
  const auto readAndReport = [read, done = std::move(done)](const Data& answer) -> std::function<void()> {
    return [done, result = read(answer)] {
      if (done) done(result);
    };
  };
  Start({std::move(request), readAndReport, std::move(failed)});
}

void NakamaClient::Start(Call call) {
  // A call that is turned away here is not put in the list, so this is its one report. A login
  // passes the second check, as it is what brings the token.
  if (url.empty()) return Guard(nullptr, FailureReport(call.failed, "No game server is set."));
  if (call.stage == Stage::Call && token.empty()) return Guard(nullptr, FailureReport(call.failed, "Not logged in."));
  // Set once for the call, with all its renewals. With a time-out of 10 seconds, a call refused
  // after 4 has 6 left to renew the token and to be answered.
  call.deadline = Time::Real() + timeOutSeconds;
  Send(call, call.stage);
  calls.push_back(std::move(call));
}

void NakamaClient::Send(Call& call, Stage stage) {
  // A copy, so that call.request keeps its bare path and can be sent again with new headers.
  // Writing to the original would put the server's address before the path twice.
  HttpRequest request = call.request;
  if (stage == Stage::RefreshToken)
    request = JsonRequest("POST", "/v2/account/session/refresh", {{"token", refreshToken}});
  if (stage == Stage::LoginAgain) request = LoginRequest(deviceId);
  const bool usesSession = stage == Stage::Call || stage == Stage::CallAgain;
  request.url = url + request.url;
  // What fetches a token can't rely on one, so logins and renewals identify the game by its server
  // key: a user name with an empty password. The key "abc" becomes "abc:", sent as "Basic
  // YWJjOg==".
  request.headers = {"Authorization: " + (usesSession ? "Bearer " + token : "Basic " + Base64::Encode(serverKey + ":")),
                     "Content-Type: application/json"};
  call.stage = stage;
  call.sent = WebRequest::Send(request);
}

void NakamaClient::Update() {
  // The reports come after the walk, since they start and cancel calls.
  std::vector<std::function<void()>> reports;
  // A call leaves the list before its report runs, so it can't report twice. One that a report
  // starts is first polled at the next Update.
  calls.remove_if([&](Call& call) {
    auto report = Advance(call);
    if (!report) return false;
    reports.push_back(std::move(report));
    return true;
  });
  for (const auto& report : reports) Guard(nullptr, report);
}

// Moves a call one step on. A refused one goes from Call to RefreshToken, from there to LoginAgain
// if that is refused too, and then to CallAgain: four requests at most. A refusal in Login,
// LoginAgain or CallAgain is an ordinary failure, which keeps this from going round for ever.
std::function<void()> NakamaClient::Advance(Call& call) {
  if (!call.sent) return FailureReport(call.failed, "Disconnected from the game server.");
  if (!call.sent->IsDone()) {
    // The deadline counts while there is no answer; one that has arrived is read even if it is
    // late.
    return Time::Real() < call.deadline ? nullptr : FailureReport(call.failed, "The request timed out.");
  }
  // Has to stand before the check for errors, or a refusal that also sets one would end the call
  // instead of renewing the session.
  if (call.sent->Status() == kUnauthorized && (call.stage == Stage::Call || call.stage == Stage::RefreshToken)) {
    Send(call, call.stage == Stage::Call ? Stage::RefreshToken : Stage::LoginAgain);
    return nullptr;
  }
  if (!call.sent->Error().empty()) return FailureReport(call.failed, ErrorOf(*call.sent));
  try {
    const Data answer = Data::FromJson(call.sent->Answer());
    if (!answer.IsRecord()) throw FormatError("not a record");
    // The answers of the two renewing stages hold a session and not what the caller asked for, so
    // they bypass its reader. Then the call itself is sent again, with the new token.
    if (call.stage != Stage::RefreshToken && call.stage != Stage::LoginAgain) return call.read(answer);
    ReadSession(answer);
    Send(call, Stage::CallAgain);
    return nullptr;
  } catch (const FormatError& error) {
    return FailureReport(call.failed, std::string("The answer can't be read: ") + error.what());
  }
}

void NakamaClient::FailCalls() {
  for (Call& call : calls) {
    // Losing `sent` is the mark that Advance turns into a failure, so no callback runs from here.
    if (!call.outlivesDisconnect) call.sent = nullptr;
  }
}

// --- The session

void NakamaClient::AuthenticateDevice(const std::string& id, Done<> done, Failed failed) {
  // Kept for LoginAgain, which repeats the login without the caller when the refresh token is
  // refused too.
  deviceId = id;
  const auto read = [this, done = std::move(done)](const Data& answer) {
    // The session is taken over while the answer is read, before `done` runs, so that `done` can
    // already start calls with it.
    ReadSession(answer);
    return SuccessReport(done);
  };
  Start({LoginRequest(id), read, std::move(failed), Stage::Login});
}

void NakamaClient::ReadSession(const Data& answer) {
  const std::string newToken = NakamaJson::Text(answer, "token");
  // Accepts just what escaping leaves unchanged. The throw comes before the assignment, so a token
  // that is turned down leaves the earlier session in place.
  if (newToken.empty() || Url::Escape(newToken) != newToken) throw FormatError("no token");  // it goes into a header
  token = newToken;
  refreshToken = NakamaJson::Text(answer, "refresh_token");
}

// The token needs no escaping here, since ReadSession took none that escaping would change.
std::string NakamaClient::SocketUrl() const { return url + "/ws?lang=en&status=true&token=" + token; }

// --- Accounts and remote procedures

void NakamaClient::GetAccount(Done<NakamaAccount> done, Failed failed) {
  Start<NakamaAccount>({.url = "/v2/account"}, ReadAccount, std::move(done), std::move(failed));
}

void NakamaClient::UpdateAccount(const std::string& userName, const std::string& displayName, Done<> done,
                                 Failed failed) {
  Data::Members names;
  // With no user name and the display name "Ann" the body is {"display_name":"Ann"}. An empty text
  // is not sent, as it would ask for an empty name.
  if (!userName.empty()) names.emplace_back("username", userName);
  if (!displayName.empty()) names.emplace_back("display_name", displayName);
  if (names.empty()) return Guard(nullptr, SuccessReport(std::move(done)));  // the server would call that an error
  Start({JsonRequest("PUT", "/v2/account", std::move(names)), [done](const Data&) { return SuccessReport(done); },
         std::move(failed)});
}

void NakamaClient::GetUsers(const std::vector<std::string>& ids, Done<std::vector<NakamaUser>> done, Failed failed) {
  Url::Fields query;
  // The name is repeated for each id: "a" and "b" give ids=a&ids=b.
  for (const std::string& id : ids) query.emplace_back("ids", id);
  Start<std::vector<NakamaUser>>({.url = "/v2/user?" + Url::EncodeFields(query)}, ListReader("users", ReadUser),
                                 std::move(done), std::move(failed));
}

void NakamaClient::Rpc(const std::string& id, const std::string& payload, Done<std::string> done, Failed failed) {
  const auto read = [](const Data& answer) { return NakamaJson::Text(answer, "payload"); };
  // The payload travels as a JSON text, even when it is JSON itself: {"a":1} is sent as
  // "{\"a\":1}". An empty one sends no body at all.
  const std::string body = payload.empty() ? "" : Data(payload).ToJson();
  Start<std::string>({.method = "POST", .url = "/v2/rpc/" + Url::Escape(id), .body = body}, read, std::move(done),
                     std::move(failed));
}

// --- Storage

void NakamaClient::WriteStorageObjects(const NakamaStorageObjects& objects, Done<NakamaStorageObjects> done,
                                       Failed failed) {
  Data::List list;
  for (const NakamaStorageObject& object : objects) {
    // Neither the version nor the user id is sent: the write doesn't depend on the version that
    // was read, and it goes to the account of the session.
    list.emplace_back(Data::Members{{"collection", object.collection},
                                    {"key", object.key},
                                    {"value", object.value},
                                    {"permission_read", kOwnerOnly},
                                    {"permission_write", kOwnerOnly}});
  }
  // The acknowledgements go through the reader for whole objects; what they lack, such as the
  // value, stays empty.
  Start<NakamaStorageObjects>(JsonRequest("PUT", "/v2/storage", {{"objects", std::move(list)}}),
                              ListReader("acks", ReadStorageObject), std::move(done), std::move(failed));
}

void NakamaClient::ReadStorageObjects(const NakamaStorageObjects& objects, Done<NakamaStorageObjects> done,
                                      Failed failed) {
  Data::List ids;
  for (const NakamaStorageObject& object : objects) ids.push_back(ObjectId(object));
  Start<NakamaStorageObjects>(JsonRequest("POST", "/v2/storage", {{"object_ids", std::move(ids)}}),
                              ListReader("objects", ReadStorageObject), std::move(done), std::move(failed));
}

void NakamaClient::DeleteStorageObject(const NakamaStorageObject& object, Failed failed) {
  // Without a Done there is still a reader, since Advance needs a report to end the call. The
  // deadline holds for a deletion too, even though FailCalls passes it over.
  Start({.request = JsonRequest("PUT", "/v2/storage/delete", {{"object_ids", Data::List(1, ObjectId(object))}}),
         .read = [](const Data&) { return SuccessReport(nullptr); },
         .failed = std::move(failed),
         .outlivesDisconnect = true});
}

// --- Leaderboards

void NakamaClient::WriteLeaderboardRecord(const std::string& leaderboardId, int64_t score, const std::string& metadata,
                                          Done<NakamaLeaderboardRecord> done, Failed failed) {
  // The score goes as a text, 1500 as "1500", in the way the server writes 64-bit numbers.
  Start<NakamaLeaderboardRecord>(
      JsonRequest("POST", "/v2/leaderboard/" + Url::Escape(leaderboardId),
                  {{"score", std::to_string(score)}, {"subscore", "0"}, {"metadata", metadata}}),
      ReadLeaderboardRecord, std::move(done), std::move(failed));
}

void NakamaClient::ListLeaderboardRecords(const std::string& leaderboardId, const std::vector<std::string>& ownerIds,
                                          int limit, Done<std::vector<NakamaLeaderboardRecord>> done, Failed failed) {
  Url::Fields query{{"limit", std::to_string(limit)}};
  for (const std::string& id : ownerIds) query.emplace_back("owner_ids", id);
  Start<std::vector<NakamaLeaderboardRecord>>(
      {.url = "/v2/leaderboard/" + Url::Escape(leaderboardId) + "?" + Url::EncodeFields(query)},
      ListReader("records", ReadLeaderboardRecord), std::move(done), std::move(failed));
}

}  // namespace Corvana::Casual
