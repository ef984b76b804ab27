// Two players on the services' matchmaker, and the races that a real server adds.
#include "engine/base/Guid.h"
#include "level/duel/DuelMessages.h"
#include "online/NakamaManager.h"
#include "online/NakamaMatches.h"
#include "services/game/Api.h"
#include "tests/engine/TestErrors.h"
#include "tests/online/OnlineTest.h"
#include "tests/online/Recording.h"

namespace Corvana::Casual {
namespace {

// Both players send this same request, and its query asks for the match-group and
// arena-level-index that it carries itself, so two such searches fit each other. The timeouts
// below are counted against its five seconds.
const NKMatchRequest kWanted{.query = "+properties.match-group:arena1 +properties.arena-level-index:4",
                             .stringProperties = {{"match-group", "arena1"}},
                             .numericProperties = {{"arena-level-index", 4}, {"game-version", 34}},
                             .timeOutSeconds = 5};

// A device with a socket of its own, which writes down all that it hears.
struct Device {
  // The handlers capture this, so a device must stay where it was made. Each entry ends in a
  // space: "+Bo " when he comes, "-Bo " when he goes, "Ann:5:a move " for data with op code 5.
  explicit Device(std::string url) : url(std::move(url)) {
    matches.onPresence = [this](const std::string&, const NakamaPresence& opponent, bool isThere) {
      heard += (isThere ? "+" : "-") + opponent.userName + " ";
    };
    matches.onData = [this](const std::string&, const NakamaPresence& from, int64_t opCode, const std::string& data) {
      heard += from.userName + ":" + std::to_string(opCode) + ":" + data + " ";
    };
    Connect();
  }
  void Connect() { socket.Connect(url, 10, nullptr); }
  void Update(double seconds) {
    socket.Update();
    matches.Update(seconds);
  }
  void Search(const NKMatchRequest& wanted = kWanted) {
    matches.MatchMake(
        wanted, [this](const std::string& error) { heard += error + " "; }, Joined());
  }
  NakamaMatches::Joined Joined() {
    return [this](const NakamaMatch& match) {
      matchId = match.id;
      heard += "joined ";
    };
  }
  std::string Heard() { return std::exchange(heard, ""); }

  std::string url, heard, matchId;
  NakamaSocket socket{10};
  NakamaMatches matches{socket};
};

class NakamaMatchesTest : public OnlineTest {
 protected:
  // services belongs to the base class, so it exists before the devices below ask for their urls.
  // The same name gives the same user id, which lets two devices share an account.
  std::string Url(const std::string& name) {
    const std::string key = services.local.backend.settings.sessionKey;
    return "http://127.0.0.1:" + std::to_string(services.local.gamePort) +
           "/ws?token=" + Services::WriteToken({"token-id", "id of " + name, name}, services.now.Unix() + 60, key);
  }
  // Each round is five frames of the game and the services, then one update of each device. The
  // rounding matters: 0.3 / 0.1 comes out just under 3 and would be cut to two rounds.
  void Play(double seconds) {
    for (long frames = std::lround(seconds / 0.1); frames > 0; --frames) {
      OnlineTest::Play(0.1);
      for (Device* device : devices) device->Update(0.1);
    }
  }
  // Needs both logs empty and both sockets connected. A failed ASSERT leaves this function, not
  // the test that called it.
  void Pair() {
    ann.Search();
    bo.Search();
    Play(2);
    ASSERT_EQ(ann.Heard(), "joined +Bo ");
    ASSERT_EQ(bo.Heard(), "joined +Ann ");
  }

  Device ann{Url("Ann")}, bo{Url("Bo")}, cy{Url("Cy")};
  std::vector<Device*> devices{&ann, &bo, &cy};
};

TEST_F(NakamaMatchesTest, TwoPlayersHearEachOtherAndNobodyElse) {
  ExpectError("SendMatchStateAsync exception: ");
  Play(0.2);
  Pair();
  // Cy has the right id but was never paired. Neither her attempt to join, her junk nor her
  // leaving may show in the logs of the other two.
  cy.matches.ReJoinMatch(ann.matchId, nullptr, cy.Joined());
  Play(0.3);
  cy.matches.SendMatchState(5, "junk");
  ann.matches.SendMatchState(5, "a move");
  Play(0.3);
  EXPECT_EQ(bo.Heard(), "Ann:5:a move ");
  EXPECT_EQ(ann.Heard(), "");
  cy.matches.LeaveMatch();
  Play(0.3);
  EXPECT_EQ(ann.Heard() + bo.Heard(), "");

  bo.socket.Close();
  Play(0.3);
  EXPECT_EQ(ann.Heard(), "-Bo ");
  bo.Connect();
  Play(0.3);
  bo.matches.ReJoinMatch(bo.matchId, nullptr, bo.Joined());
  Play(0.3);
  EXPECT_EQ(ann.Heard(), "+Bo ");
  EXPECT_EQ(bo.Heard(), "joined +Ann ");

  ann.matches.LeaveMatch();
  ann.matches.SendMatchState(5, "after the end");
  bo.matches.SendMatchState(2, "\x01");
  Play(0.3);
  EXPECT_EQ(bo.Heard(), "-Ann ");
  EXPECT_EQ(ann.Heard(), "");
}

// A plug that is pulled closes no socket.
TEST_F(NakamaMatchesTest, ALineThatHasDiedIsNoticedThoughNobodySpeaks) {
  // Lets played time pass on the steady clock too. The function captures the fixture, so it has to
  // be taken out again before the test ends.
  DeviceClock::SetSteady([this] { return services.now; });
  Play(0.2);
  Pair();
  Play(60);
  EXPECT_TRUE(ann.matches.IsInMatch()) << "two who think are there";
  services.SetFault({Services::Fault::Kind::Silent});
  // Four seconds of silence are borne and eighteen are not, so the limit lies somewhere between.
  Play(4);
  EXPECT_TRUE(ann.matches.IsInMatch());
  Play(14);
  EXPECT_FALSE(ann.matches.IsInMatch());
  DeviceClock::SetSteady(nullptr);
}

// Who has made the last move waits for this answer. Without it they would find the other one gone home, and win, too.
TEST_F(NakamaMatchesTest, AMoveIsPassedOnHoweverLateTheServerSaysSo) {
  Play(0.2);
  Pair();
  bool isPassedOn = false;
  // The answer to this send is held back by 12 seconds, and clearing the fault afterwards doesn't
  // hurry it: no callback after 1 + 10 seconds, but one after 13.
  services.SetFault({Services::Fault::Kind::Slow, 12});
  ann.matches.SendMatchState(5, "the last move", [&] { isPassedOn = true; });
  Play(1);
  services.SetFault({});
  Play(10);
  EXPECT_FALSE(isPassedOn);
  Play(2);
  EXPECT_TRUE(isPassedOn);
}

// The server may keep a match for nobody but the old connection of somebody who was gone. Whoever has been away for too
// long saves nothing by cutting the line once more.
TEST_F(NakamaMatchesTest, NobodyWinsOrSavesAnEmptyMatch) {
  DeviceClock::SetSteady([this] { return services.now; });
  Device old(Url("Bo"));
  devices.push_back(&old);
  Play(0.2);
  Pair();
  // Rejoins whatever match Ann was in last. What Bo hears on reconnecting is thrown away, so the
  // result is the outcome of the rejoining alone.
  const auto comeBackAfter = [&](double seconds) {
    bo.socket.Close();
    Play(seconds);
    bo.Connect();
    Play(0.3);
    bo.Heard();
    bo.matches.ReJoinMatch(
        ann.matchId, [this](const std::string& error) { bo.heard += error + " "; }, bo.Joined());
    Play(0.3);
    return bo.Heard();
  };
  // Puts a second connection of Bo's account into the match, so that it isn't empty when Ann
  // leaves. Bo must be told that it is gone all the same.
  old.matches.ReJoinMatch(ann.matchId, nullptr, old.Joined());
  EXPECT_EQ(comeBackAfter(20), "joined +Ann ") << "she has waited";
  ann.matches.LeaveMatch();
  EXPECT_EQ(comeBackAfter(5), "MatchIsGone ");
  EXPECT_FALSE(bo.matches.IsInMatch());

  ExpectError("JoinMatchAsync exception: Match not found");
  ann.Heard();
  Pair();
  // The old connection has not joined this second match. Bo is away for 20 seconds, connects
  // without rejoining, and drops out for 5 more; the short second absence must not hide the long
  // first one.
  ann.matches.LeaveMatch();
  bo.socket.Close();
  Play(20);
  bo.Connect();
  Play(0.3);
  EXPECT_EQ(comeBackAfter(5), "CannotReJoinMatch ");
  DeviceClock::SetSteady(nullptr);
}

TEST_F(NakamaMatchesTest, ASearchHasOneOutcomeAndLeavesNoTicketBehind) {
  ExpectError("MatchMake exception: The socket is not connected.");
  Play(0.2);
  ann.Search();
  Play(4.8);
  EXPECT_EQ(ann.Heard(), "");
  Play(10);
  EXPECT_EQ(ann.Heard(), "timeOutOccured ");

  // Three searches and two cancels, the first before a ticket has come. Ann must hear nothing of
  // them, and Bo, who searches for the same, must not meet a ticket of hers.
  ann.Search();
  ann.matches.MatchMakeCancel();  // the ticket is still on its way
  ann.Search();
  Play(1);
  ann.Search();
  ann.matches.MatchMakeCancel();
  Play(0.3);
  bo.Search();
  Play(10);
  EXPECT_EQ(ann.Heard(), "");
  EXPECT_EQ(bo.Heard(), "timeOutOccured ") << "nobody waits any more";

  // The answer takes 8 seconds and the search gives up after 5, so it ends as noConnection. The
  // ticket comes later, and Bo's search shows that it isn't left waiting.
  services.SetFault({Services::Fault::Kind::Slow, 8});
  ann.Search();
  Play(9);
  EXPECT_EQ(ann.Heard(), "noConnection ");
  services.SetFault({});
  Play(1);
  bo.Search();
  Play(6);
  EXPECT_EQ(bo.Heard(), "timeOutOccured ") << "the late ticket was given back";

  // This ticket was taken before the socket closed, so the search ends by its timeout. The next
  // one begins on the closed socket and fails with an error of its own.
  ann.Search();
  Play(0.3);
  ann.socket.Close();
  Play(10);
  EXPECT_EQ(ann.Heard(), "timeOutOccured ") << "the server was there, and has only restarted";

  ann.Search();
  Play(10);
  EXPECT_EQ(ann.Heard(), "CannotSendMatchMakingRequest ");
}

TEST_F(NakamaMatchesTest, AnAccountDoesntPlayAgainstItself) {
  Device other(Url("Ann"));
  devices.push_back(&other);
  Play(0.2);
  ann.Search();
  other.Search();
  Play(8);
  EXPECT_EQ(ann.Heard() + other.Heard(), "timeOutOccured timeOutOccured ");
}

// The server may tell of the opponent in its answer, in an event, or in both, and in any order.
TEST(RecordedMatchTest, TheOpponentArrivesOnceHoweverTheServerTellsIt) {
  Network::SetStepped(true);
  Services::ServerSocket* farEnd = nullptr;
  std::vector<std::string> sent;
  Services::Routes routes;
  routes.Add("GET", "/ws", [&](const Services::Request&) -> Services::Response {
    return {.onUpgrade = [&](Services::ServerSocket& socket) {
      farEnd = &socket;
      socket.onMessage = [&](const std::string& text) { sent.push_back(text); };
    }};
  });
  Services::HttpServer server([] { return 0.0; });
  const std::string url = "http://127.0.0.1:" + std::to_string(server.Listen("127.0.0.1", 0, routes)) + "/ws";
  // Picks one client's lines of a recorded case: "got" is what the server told it, "send" what it
  // sent. Lines without that kind are skipped.
  const auto linesOf = [](const std::string& name, const std::string& client, const char* kind) {
    std::vector<std::string> lines;
    for (const Data& line : Recorded(name)) {
      const std::string text = NakamaJson::Text(line, kind);
      if (NakamaJson::Text(line, "client") == client && !text.empty()) lines.push_back(text);
    }
    return lines;
  };
  for (const char* client : {"A", "B"}) {
    for (const bool isReversed : {false, true}) {
      SCOPED_TRACE(std::string(client) + (isReversed ? ", reversed" : ""));
      sent.clear();
      Device device(url);
      const auto frame = [&] {
        SettleNetwork(&server);
        device.Update(0);
      };
      frame();
      device.Search();
      frame();
      const auto paired = linesOf("duel", client, "got");
      farEnd->Send(paired.at(0));
      farEnd->Send(paired.at(1));
      frame();
      // The same messages are played as recorded and backwards, and the opponent's name must come
      // exactly once either way.
      std::vector<std::string> joins = linesOf("match/both-join-at-once", client, "got");
      if (isReversed) std::ranges::reverse(joins);
      for (const std::string& text : joins) farEnd->Send(text);
      frame();
      EXPECT_EQ(device.Heard(), client == std::string("A") ? "joined +JeQLnbHnHf " : "joined +AbbmKgkjAV ");
      EXPECT_EQ(sent.at(0), linesOf("duel", client, "send").at(0));
    }
  }
  Network::SetStepped(false);
}

// The whole way, as the game goes it.
TEST_F(NakamaMatchesTest, TheGameServersAdapterTurnsItIntoRecords) {
  Server().Initialize(nullptr, nullptr, nullptr, nullptr);
  Server().ConnectAutoSelect();
  Play(1);
  std::shared_ptr<GameSparksChallenge> joined;
  std::string heard;
  Server().SetOnMatchPresenceHandler([&](const NKMatchPresence& presence) {
    for (const NKPlayer& player : presence.join) heard += "+" + player->DisplayName() + " ";
    for (const NKPlayer& player : presence.leave) heard += "-" + player->DisplayName() + " ";
  });
  Server().SetOnMatchDataHandler([&](const NKMatchData& data) {
    heard += std::to_string(MatchChallengedBoosterMessage(data).challengedBooster.boosterID) + " ";
  });
  // No error handler is given. A failed search shows in joined still being null, and the ASSERT
  // ends the test before it is read.
  Server().MatchMake(kWanted, nullptr, [&](std::shared_ptr<GameSparksChallenge> challenge) { joined = challenge; });
  bo.Search();
  Play(2);
  ASSERT_TRUE(joined);
  EXPECT_EQ(joined->challengeId, bo.matchId);
  ASSERT_EQ(joined->accepted.size(), 1u);
  const MatchChallengedBoosterMessage message({3, 0}, 1, Guid::Of("a level").ToText());
  bo.matches.SendMatchState(message.OpCode(), message.Data());
  Server().SendMatchdata(TurnStartMessage());
  Play(0.3);
  bo.matches.LeaveMatch();
  Play(0.3);
  EXPECT_EQ(heard, "+Bo 3 -Bo ");
  // accepted[0] is the local player and not the opponent, for it is the name that Bo hears. The 3
  // here is an op code, while the 3 in the line before is the booster's id.
  EXPECT_EQ(bo.Heard(),
            "joined +" + joined->accepted[0]->DisplayName() + " " + joined->accepted[0]->DisplayName() + ":3:\x01 ");
}

}  // namespace
}  // namespace Corvana::Casual
