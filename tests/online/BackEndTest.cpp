// What the game asks of the web services: the time, the probe page, the version switch, the realtime database.
#include "engine/base/AES.h"
#include "engine/base/Base64.h"
#include "engine/scene/Time.h"
#include "foundation/AppSettings.h"
#include "menus/start/GuardianBehaviour.h"
#include "online/InternetConnectionCheckerBehavior.h"
#include "online/RESTWrapper.h"
#include "online/SecureTime.h"
#include "platform/analytics/FirebaseDatabaseEngine.h"
#include "tests/config/TestConfig.h"
#include "tests/online/OnlineTest.h"

namespace Corvana::Casual {
namespace {

using FaultKind = TestServices::Fault::Kind;

class BackEndTest : public OnlineTest {
 protected:
  void AnswerAllWith(const std::string& body) {
    services.local.webRoutes = {};
    services.local.webRoutes.Add("GET", "/*", [this, body](const Services::Request&) {
      ++requests;
      return Services::Response{.body = body};
    });
  }
  IFirebaseDatabase& OpenDatabase() {
    database.emplace(AppSettings::Installed().realtimeDatabaseURL);
    Play();
    return *database;
  }
  IFirebaseDatabase& OpenDatabaseWithoutCopy() {
    database.reset();
    for (const char* name : {"realtime-database.json", "realtime-database.json.backup"})
      Files::Remove(Files::PlayerPath(name));
    return OpenDatabase();
  }

  RESTWrapper& rest = Node::Make("REST").Add<RESTWrapper>();
  std::string url = AppSettings::Installed().backEndURL;
  int requests = 0;
  std::optional<FirebaseDatabaseEngine> database;
};

TEST_F(BackEndTest, EveryRequestEndsInOneAnswer) {
  std::vector<std::string> answers;
  const auto keep = [&](const std::string& envelope) { answers.push_back(envelope); };
  AnswerAllWith("42");
  rest.GET(url + "/a", keep);
  Play();
  rest.POST("", {{"a", "b"}}, keep);
  rest.GETTexture(url + "/a", [&](auto, const std::string& failure) { keep(failure); });
  Play();
  ASSERT_EQ(answers.size(), 3u);
  EXPECT_EQ(answers[0], "{err:false,data:42}");
  for (const std::string& failure : {answers[1], answers[2]})
    EXPECT_TRUE(failure.ends_with("\",data:false}")) << failure;

  AnswerAllWith(Files::Read("assets/Resources/resources").value());
  std::shared_ptr<const TextAsset> settings;
  rest.GETAsset<TextAsset>(url + "/a", "settings", [&](auto asset, auto) { settings = asset; });
  Play();
  EXPECT_TRUE(settings);
}

TEST_F(BackEndTest, TheServicesCanReadAToken) {
  const auto& keys = services.local.backend.settings;
  const std::string token = RESTAuthentication::CreateToken("devsettings", 60, keys.servicePassword);
  EXPECT_EQ(AES::Decrypt(Base64::Decode(token), keys.servicePassword, keys.serviceSalt, keys.serviceInitialVector),
            "devsettings;;134444772000000000");
}

TEST_F(BackEndTest, OnlyANumberSetsTheClock) {
  for (const char* body : {"", "0", "soon", "12 o'clock", "99999999999999999999"}) {
    AnswerAllWith(body);
    SecureTime::InitializeTime();
    Play();
    EXPECT_FALSE(SecureTime::IsSecure()) << body;
  }
  const auto answer = [&](const char* body, int secondsLater) {
    now += secondsLater;
    AnswerAllWith(body);
    SecureTime::InitializeTime();
    Play();
    return SecureTime::UtcNow().Unix();
  };
  EXPECT_EQ(answer("1700000000\n", 5), 1'700'000'005) << "as of the start";
  EXPECT_EQ(answer("1700000000000", 60), 1'700'000'000) << "late, and in milliseconds";
  EXPECT_TRUE(SecureTime::IsSecure());
}

TEST_F(BackEndTest, TheProbeTriesThreeTimes) {
  auto& probe = Node::Make("InternetConnectionChecker").Add<InternetConnectionCheckerBehavior>();
  Play();
  EXPECT_EQ(probe.ipCountryCode, "US");
  std::string events;
  double start = Time::Now();
  const auto note = [&](const char* what) { events += what + std::to_string(std::lround(Time::Now() - start)) + " "; };
  probe.OnConnectionAvailable.Add(&probe, [&] { note("yes@"); });
  probe.OnConnectionUnavailable.Add(&probe, [&] { note("no@"); });
  services.SetFault({.kind = FaultKind::Failing});
  probe.CheckInternetConnection();
  Play(40);
  EXPECT_EQ(std::exchange(events, ""), "no@4 no@10 no@16 ") << "each waits for the clock";

  SecureTime::SetIsSecure(true);
  services.SetFault({.kind = FaultKind::Silent});
  start = Time::Now();
  game.RaiseOnFocusChange(true);
  Play(7);
  services.SetFault({});
  Play(20);
  EXPECT_EQ(events, "no@6 yes@8 ");
}

TEST_F(BackEndTest, TheGuardAsksOnceAtATimeAndTellsOfEachChangeOfFocus) {
  TestConfig& config = TestConfig::Install();
  AnswerAllWith(" switch-qv\r\n");
  services.SetFault({.kind = FaultKind::Slow, .seconds = 1});
  auto& guardian = Node::Make("Guardian").Add<GuardianBehaviour>();
  for (int frame = 0; frame < 20; ++frame) {
    EXPECT_FALSE(guardian.UpgradeIsRequired());
    Play(kFrameSeconds);
  }
  Play(1);
  EXPECT_EQ(requests, 1);
  EXPECT_TRUE(guardian.MenuIsBlocked());

  guardian.Focused(false);
  guardian.EnableFocusMonitoring();
  guardian.Focused(true);
  EXPECT_TRUE(config.events.empty());
  guardian.Focused(false);
  guardian.Paused(true);
  guardian.Paused(false);
  ASSERT_EQ(config.events.size(), 2u);
  EXPECT_EQ(config.events[0].first + " " + config.events[1].first, "game_bgEnter game_bgReturn");
}

TEST(GuardianTest, WhichVersionsAreTooOld) {
  for (const char* version : {"1.9", "2.4", "x.4", "1.9.9"})
    EXPECT_TRUE(GuardianBehaviour::IsBelow(version, 2, 5)) << version;
  for (const char* version : {"2.5", "2.10", "3.1", "1", "2.1.3", "x.5"}) {
    EXPECT_FALSE(GuardianBehaviour::IsBelow(version, 2, 5)) << version;
  }
}

TEST_F(BackEndTest, TheRealtimeDatabaseIsReadyOfflineAndTellsEachSubscriberOnce) {
  services.SetFault({.kind = FaultKind::Silent});
  std::string told;
  OpenDatabase().SubscribeOnReady([&] {
    told += "first ";
    database->SubscribeOnReady([&] { told += "joined "; });
  });
  EXPECT_EQ(told, "");
  Play(5);
  database->SubscribeOnReady([&] { told += "late"; });
  EXPECT_EQ(told, "first joined late");
}

TEST_F(BackEndTest, TheRealtimeDatabaseSendsWhatWasSavedOfflineInOrder) {
  OpenDatabase().SaveBasketSystemPlayerInfo(R"({"day":1})");
  database->SaveSizzlePassLevelInfo(R"({"playerInfo":2})", 7, 3);
  Play();
  services.SetFault({.kind = FaultKind::Down});
  database->SaveBasketSystemPlayerInfo(R"({"day":2})");
  Play();
  services.SetFault({});
  EXPECT_EQ(OpenDatabase().LoadBasketSystemPlayerInfo(), R"({"day":2})") << "the service's is older";
  EXPECT_EQ(OpenDatabaseWithoutCopy().LoadBasketSystemPlayerInfo(), R"({"day":2})");
  EXPECT_EQ(database->LoadSizzlePassLevelInfo(7, 3), R"({"playerInfo":2})");
  EXPECT_EQ(database->LoadSizzlePassLevelInfo(7, 4), std::nullopt);

  services.SetFault({.kind = FaultKind::Down});
  database->DeletePlayerData();
  database->SaveSizzlePassPlayerInfo(R"({"paid":true})", 8);
  Play();
  services.SetFault({});
  EXPECT_EQ(OpenDatabase().LoadBasketSystemPlayerInfo(), std::nullopt);
  EXPECT_EQ(OpenDatabaseWithoutCopy().LoadBasketSystemPlayerInfo(), std::nullopt);
  services.local.backend.db.ExecuteNonQuery("DELETE FROM realtime");
  OpenDatabase();
  EXPECT_EQ(OpenDatabaseWithoutCopy().LoadSizzlePassPlayerInfo(8), R"({"paid":true})") << "the service had lost it";
}

}  // namespace
}  // namespace Corvana::Casual
