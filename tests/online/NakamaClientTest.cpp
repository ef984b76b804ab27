// The client against the recording of a real server: it must send what was sent, and understand what came back.
#include <gtest/gtest.h>

#include <deque>

#include "engine/base/Text.h"
#include "foundation/StagioBase.h"
#include "online/nakama/NakamaClient.h"
#include "online/nakama/NakamaSocket.h"
#include "tests/online/Recording.h"
#include "tests/online/TestServices.h"

namespace Corvana::Casual {
namespace {

using namespace Engine;
using NakamaJson::Member;

// Each test queues recorded exchanges with Expect, makes the matching client calls in the same
// order, then lets Play carry them through a real HTTP server on this machine to Replay. The queue
// is strictly first in, first out, so a call moved above another must have its Expect moved too.
class NakamaClientTest : public testing::Test {
 protected:
  NakamaClientTest() {
    // Stepping is switched on for Network as a whole, not for this fixture, so the destructor has
    // to switch it off again. It must be on before the login below, which is this fixture's first
    // request.
    Network::SetStepped(true);
    for (const char* method : {"GET", "POST", "PUT"}) {
      routes.Add(method, "/v2/*", [this](const Services::Request& request) { return Replay(request); });
    }
    Expect("login/new");
    client.AuthenticateDevice("device-0000-a", nullptr, Fails());
    Play();
  }
  ~NakamaClientTest() override { Network::SetStepped(false); }

  // A recording may hold several exchanges; the index picks one, and at() throws if there is none.
  void Expect(const std::string& name, size_t index = 0) { expected.push_back(Recorded(name).at(index)); }
  void Play() {
    // One call can need several exchanges in turn, since the client sends the next after it has
    // seen the last answer. The longest chain here is three: refused, refreshed, repeated. A
    // request that was not sent leaves its line in the queue and fails the check below.
    for (int frame = 0; frame < 5; ++frame) {
      SettleNetwork(&server);
      client.Update();
    }
    EXPECT_TRUE(expected.empty());
  }
  NakamaClient::Failed Fails() {
    return [this](const std::string& message) { error = message; };
  }
  // The result is captured by reference, so it must outlive the Play that brings the answer. Tests
  // fill some results beforehand, so that an empty answer can be told from none.
  template <class Result>
  static NakamaClient::Done<Result> Into(Result& result) {
    return [&result](const Result& answer) { result = answer; };
  }

  Services::Response Replay(const Services::Request& request) {
    // Without a line there is nothing to compare with or to answer, so this throws where the other
    // checks merely record a failure.
    if (expected.empty()) throw GameError("one request too many");
    // The line is moved out before the pop because send and got refer into it until the answer is
    // built.
    const Data line = std::move(expected.front());
    expected.pop_front();
    const Data &send = Member(line, "send"), &got = Member(line, "got");
    const std::string query = Url::EncodeFields(request.query);
    EXPECT_EQ(request.method + " " + request.path + (query.empty() ? "" : "?") + query, NakamaJson::Text(send, "http"));
    // The recording has placeholders for tokens. The request is checked with the token handed out
    // earlier, so these checks must stay above the line that changes it.
    EXPECT_EQ(request.body, FillNamed(NakamaJson::Text(send, "body"), "<refresh token A>", token));
    EXPECT_EQ(request.Header("Authorization"), send.Find("auth") ? "Basic ZGVmYXVsdGtleTo=" : "Bearer " + token);
    const std::string body = NakamaJson::Text(got, "body");
    // Each answer that gives out a token gives a different one: "token" becomes "token.next", then
    // "token.next.next". A client that went on using the old one would fail the header check at
    // its next request.
    if (body.find("<a token>") != body.npos) token += ".next";
    return {static_cast<int>(NakamaJson::Whole(got, "status")), FillNamed(body, "<a token>", token),
            "application/json"};
  }

  std::deque<Data> expected;
  std::string token = "token", error;
  Services::Routes routes;
  Services::HttpServer server{[] { return 0.0; }};
  // Port 0 lets the system choose a free port, which Listen returns for the address. The client
  // has to be declared after the server and the routes, as its initializer uses both; the routes
  // are still empty then and are filled in the constructor's body.
  NakamaClient client{"http://127.0.0.1:" + std::to_string(server.Listen("127.0.0.1", 0, routes)), "defaultkey", 10};
};

TEST_F(NakamaClientTest, Accounts) {
  Expect("account/update");
  client.UpdateAccount("AbbmKgkjAV", "Zoë <A>", nullptr, Fails());
  NakamaAccount account;
  Expect("account/update", 1);
  client.GetAccount(Into(account), Fails());
  // nobody starts with one user, so finding it empty shows that the answer came and named no one.
  std::vector<NakamaUser> users, nobody(1);
  Expect("users/by-id");
  client.GetUsers({kRecordedUserA, kRecordedUserB}, Into(users), Fails());
  Expect("users/unknown");
  client.GetUsers({"11111111-1111-4111-8111-111111111111"}, Into(nobody), Fails());
  Play();
  EXPECT_EQ(error, "");
  EXPECT_EQ(account.user.id, kRecordedUserA);
  EXPECT_EQ(account.user.displayName, "Zoë <A>");
  // In UTC this is 12:31:22 on the same day, 63 seconds before the update time below.
  EXPECT_EQ(account.user.createTime.Unix(), 1798288282);
  EXPECT_EQ(account.user.updateTime.ToText(), "2026-12-26T12:32:25");
  ASSERT_EQ(users.size(), 2u);
  EXPECT_EQ(users[0].displayName, "");
  EXPECT_EQ(users[0].metadata, R"({"rank": 5})");
  EXPECT_TRUE(nobody.empty());

  Expect("account/username-taken");  // and an empty display name is left out: it would erase the name
  client.UpdateAccount("JeQLnbHnHf", "", nullptr, Fails());
  Play();
  EXPECT_EQ(error, "rpc error: code = AlreadyExists desc = Username is already in use.");
}

// In the first round the refused request is repeated with the new token and the caller sees no
// error. In the second the repeat is refused as well, and that refusal goes to the caller; another
// refresh would be one request too many.
TEST_F(NakamaClientTest, AnExpiredTokenIsRenewedOnce) {
  for (const char* name : {"expired/account", "refresh/ok", "account/new"}) Expect(name);
  NakamaAccount account;
  client.GetAccount(Into(account), Fails());
  Play();
  EXPECT_EQ(account.user.userName, "AbbmKgkjAV");
  EXPECT_EQ(error, "");

  for (const char* name : {"expired/account", "refresh/ok", "expired/account"}) Expect(name);
  client.GetAccount(nullptr, Fails());
  Play();
  EXPECT_EQ(error, "Auth token invalid");
}

TEST_F(NakamaClientTest, Storage) {
  NakamaStorageObjects acks, read, missing(1);
  Expect("storage/write-two");
  client.WriteStorageObjects({{"matches", "z", "ignored", R"({"n":1})"}, {"matches", "a", "", "{}"}}, Into(acks),
                             Fails());
  Expect("storage/read-several");
  // Three objects are asked for and two come back: the missing one is left out, with no gap and no
  // error.
  client.ReadStorageObjects(
      {{"matches", "z", kRecordedUserA}, {"matches", "missing", kRecordedUserA}, {"matches", "a", kRecordedUserA}},
      Into(read), Fails());
  Expect("storage/read-missing");
  client.ReadStorageObjects({{"support", "actions", kRecordedUserA}}, Into(missing), Fails());
  Expect("storage/delete");
  client.DeleteStorageObject({"matches", "big", kRecordedUserA}, Fails());
  Play();
  EXPECT_EQ(error, "");
  ASSERT_EQ(acks.size(), 2u);
  ASSERT_EQ(read.size(), 2u);
  EXPECT_EQ(acks[0].version, "082c26c8a6bc75226a31da5495cc9292");
  // This value was written to z, which was asked for first but comes back second. Results must be
  // matched by key, not by their place in the request. The space after the colon is the server's
  // too.
  EXPECT_EQ(read[1].value, R"({"n": 1})");
  EXPECT_EQ(read[1].updateTime, acks[0].updateTime) << "an acknowledgement has microseconds, a record hasn't";
  EXPECT_TRUE(missing.empty());
}

TEST_F(NakamaClientTest, Procedures) {
  // The quotes, the accented letter and the angle bracket must survive the trip both ways
  // unchanged.
  const std::string payload = R"({"levelVersion":"é<","gameVersion":34})";
  std::string echo, nothing = "something";
  Expect("rpc/echo");
  client.Rpc("echo", payload, Into(echo), Fails());
  Expect("rpc/returns-nil");
  client.Rpc("nothing", "", Into(nothing), Fails());
  Expect("rpc/error-code");
  client.Rpc("fail_code", "", nullptr, Fails());
  Play();
  EXPECT_EQ(echo, payload);
  EXPECT_EQ(nothing, "");
  EXPECT_EQ(error, "not an admin");
}

TEST_F(NakamaClientTest, Leaderboards) {
  // The score starts at 7, so the 0 checked below has to come from the answer.
  NakamaLeaderboardRecord zero{"", "", "", "", 7};
  std::vector<NakamaLeaderboardRecord> all, first, none(1);
  Expect("leaderboard/write-zero");
  client.WriteLeaderboardRecord("global", 0, R"({"displayName":"Cy"})", Into(zero), Fails());
  Expect("leaderboard/empty");
  client.ListLeaderboardRecords("global", {}, 25, Into(none), Fails());
  Expect("leaderboard/list");
  client.ListLeaderboardRecords("global", {}, 25, Into(all), Fails());
  Expect("leaderboard/list-with-owner");
  client.ListLeaderboardRecords("global", {kRecordedUserC}, 1, Into(first), Fails());
  Play();
  EXPECT_EQ(error, "");
  EXPECT_EQ(zero.score, 0);
  EXPECT_TRUE(none.empty());
  ASSERT_EQ(all.size(), 3u);
  EXPECT_EQ(all[0].score, 4);
  EXPECT_EQ(all[1].userName, "JeQLnbHnHf");
  ASSERT_EQ(first.size(), 1u);
  // Naming owner C doesn't put C's record into the result: with a limit of 1 it is A's record that
  // is handed over.
  EXPECT_EQ(first[0].ownerId, kRecordedUserA);
}

TEST_F(NakamaClientTest, TheSocketCarriesADuel) {
  Services::ServerSocket* farEnd = nullptr;
  std::string received, heard;
  routes.Add("GET", "/ws", [&](const Services::Request& request) -> Services::Response {
    if (request.Parameter("token") != token) return {401, "Missing or invalid token\n"};
    return {.onUpgrade = [&](Services::ServerSocket& socket) {
      farEnd = &socket;
      socket.onMessage = [&](const std::string& text) { received = text; };
    }};
  });
  NakamaSocket socket(10);
  // Play updates the client but not the socket, so this test has its own frame.
  const auto frame = [&] {
    SettleNetwork(&server);
    socket.Update();
  };
  // The suffix spoils the token at the end of the address, so the route answers 401 and no upgrade
  // takes place.
  socket.Connect(client.SocketUrl() + "-wrong", 30, Fails());
  frame();
  EXPECT_EQ(std::exchange(error, ""), "the handshake was refused: HTTP/1.1 401 Unauthorized");
  socket.Connect(client.SocketUrl(), 30, Fails());
  frame();
  ASSERT_TRUE(socket.IsConnected());

  StagioBase listener;
  socket.onNotification.Add(&listener, [&](const std::string& name, const Data&) { heard += name + " "; });
  for (const Data& line : Recorded("duel")) {
    if (NakamaJson::Text(line, "client") != "A") continue;
    if (line.Find("got")) farEnd->Send(NakamaJson::Text(line, "got"));
    const std::string sent = NakamaJson::Text(line, "send");
    if (!sent.empty()) {
      const Data envelope = Data::FromJson(sent);
      // The message is the last field of its envelope; a cid, if there is one, stands before it.
      const auto [name, message] = envelope.Fields().back();
      // The name is copied because the answer may arrive with a later line, when this turn of the
      // loop is over.
      const auto answered = [&, asked = name](const Data&) { heard += "(" + asked + ") "; };
      envelope.Find("cid") ? socket.Request(name, message, answered, Fails()) : socket.Send(name, message, Fails());
    }
    frame();
    // The whole text is compared, cid included, so the socket must number its requests just as the
    // recording does.
    EXPECT_EQ(std::exchange(received, ""), sent);
  }
  EXPECT_EQ(
      heard,
      "(matchmaker_add) matchmaker_matched (match_join) match_presence_event match_presence_event match_data "
      "match_data match_presence_event match_data match_presence_event match_presence_event (match_leave) (ping) ");
  EXPECT_EQ(error, "Match not found");

  // The refusal comes within the call, with no frame in between.
  socket.Send("match_data_send", Data::Members{{"data", std::string(4096, 'x')}}, Fails());
  EXPECT_EQ(error, "The message is too long.");
  // This request is still unanswered when the far end closes, and must then fail through its own
  // callback.
  socket.Request("ping", Data::Members(), nullptr, Fails());
  farEnd->Close("");
  frame();
  EXPECT_EQ(error, "Disconnected from the game server.");
  EXPECT_FALSE(socket.IsConnected());
}

}  // namespace
}  // namespace Corvana::Casual
