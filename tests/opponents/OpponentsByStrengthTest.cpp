// How strong the next computer player is, with the game server's real answers.
#include "data/database/DataAdapter.h"
#include "data/levels/LevelVersion.h"
#include "engine/base/Preferences.h"
#include "foundation/AppSettings.h"
#include "level/duel/Arena.h"
#include "level/play/LevelPlay.h"
#include "online/NakamaManager.h"
#include "opponents/AIOpponentSelecter.h"
#include "services/game/Api.h"
#include "tests/engine/TestErrors.h"
#include "tests/level/TestGame.h"
#include "tests/online/OnlineTest.h"

namespace Corvana::Casual {
namespace {

MatchResult Scored(int score, int foreSight = 0) { return {.foreSight = foreSight, .score = score}; }

TEST(MatchResults, KeepTheLastOnesAndComeBackAsTheyWere) {
  // Without a level, a set keeps the last 15 results. With one, it drops those that scored 0 and
  // isn't cut to 15.
  MatchResultSet duels, onLevel("some-guid", 34);
  for (int i = 0; i < 50; ++i) {
    duels.AddResult({.levelVersionGuid = "l" + std::to_string(i), .isWon = i % 2 == 1});
    onLevel.AddResult(Scored(i % 5));
  }
  EXPECT_EQ(duels.Results().size(), 15u);
  // Of l0 to l49, the last 15 begin with l35.
  EXPECT_EQ(duels.Results().front().levelVersionGuid, "l35");
  // The scores run 0, 1, 2, 3, 4 ten times over, so ten of the fifty are dropped. The others add
  // up to 100, and 100 / 40 is 2.5.
  EXPECT_EQ(onLevel.Results().size(), 40u) << "and none that scored 0";
  EXPECT_EQ(onLevel.AverageScore(), 2) << "2.5, rounded down";
  for (const MatchResultSet* set : {&duels, &onLevel}) {
    // Compares the texts, so a field that is lost on the way in or out shows up.
    EXPECT_EQ(MatchResultSet::FromJSON(set->ToJSON()).ToJSON(), set->ToJSON());
  }
  onLevel = MatchResultSet("some-guid", 34);
  // An empty set is written as null and not as [], and null must be readable again, as checked
  // below.
  EXPECT_EQ(onLevel.ToJSON(), R"({"levelVersion":"some-guid","gameVersion":34,"m":null})");
  onLevel.AddResult({.foreSight = 3, .score = 7, .isWon = true});
  EXPECT_EQ(onLevel.ToJSON(), R"({"levelVersion":"some-guid","gameVersion":34,"m":[{"w":1,"sc":7,"f":3}]})");
  EXPECT_TRUE(MatchResultSet::FromJSON(R"({"m":null})").Results().empty());
  // A missing list is an error although null is not, and so is a result without its fields.
  // 3000000000 doesn't fit a 32-bit int, whose largest value is 2147483647.
  for (const char* broken : {"", "{}", "[]", R"({"m":[{}]})", R"({"m":[{"w":1,"sc":3000000000}]})", R"({"m":7})"}) {
    EXPECT_THROW(MatchResultSet::FromJSON(broken), GameError) << broken;
  }
}

TEST(MatchResults, TheLocalServicesHaveThemForEveryShippedDuel) {
  constexpr int kLessons = 2;  // with a trainer
  TestGame game;
  Services::LocalServices services({.folder = Files::PlayerPath("services"), .gamePort = 0, .webPort = 0});
  // The token below names this user, so the row is put in first.
  services.backend.db.ExecuteNonQuery("INSERT INTO users VALUES ('user', 'device', 'name', '', '{}', 0, 0)");
  // The token is signed with the key of these services and lasts 60 seconds, which has to cover
  // the whole loop.
  const std::string token = Services::WriteToken({"token", "user", "name"}, DeviceClock::UtcNow().Unix() + 60,
                                                 services.backend.settings.sessionKey);
  DataAdapter& data = *Game::Instance().DataAdapter();
  const auto list = data.LevelListStore().Load(std::string(AppSettings::kLevelListName));
  for (const auto& [position, version] : data.LevelVersionStore().LoadMultiplayerPartialVersions(*list)) {
    if (position <= kLessons) continue;
    const Data level = Data::Members{{"levelVersion", version->LevelVersionGUID().ToText()}, {"gameVersion", 34}};
    // Asks the route directly, without a connection. The body is encoded twice, because the call
    // takes its payload as a JSON string: {"a":1} is sent as "{\"a\":1}".
    const auto response = services.gameRoutes.Answer({.method = "POST",
                                                      .path = "/v2/rpc/get_ai_strength",
                                                      .rest = "",
                                                      .query = {},
                                                      .headers = {{"Authorization", "Bearer " + token}},
                                                      .body = Data(level.ToJson()).ToJson()});
    // The answer is wrapped in the same way: its payload is a text that holds JSON of its own and
    // is parsed by FromJSON below.
    const std::string strengths = NakamaJson::Text(Data::FromJson(response.body), "payload");
    ASSERT_NE(strengths, "") << "tools/levels/measure-opponents.cpp measures level " << position;
    EXPECT_EQ(MatchResultSet::FromJSON(strengths).Results().size(), 11u);
  }
}

class OpponentsByStrengthTest : public OnlineTest {
 protected:
  OpponentsByStrengthTest() {
    Node::Make("NakamaManager").Add<NakamaManagerBehaviour>();
    game.LocalizationEngine.Install(std::make_shared<ILocalizationEngine>());
    game.LevelPlay.Install({.make = [] { return std::make_shared<LevelPlay>(); }});
    AppSettings::AddInstalled(Data::Members{{"opponentsByStrength", true}});
    // Must be there before Connect, which logs in with this device.
    Preferences::SetText(NakamaManager::kPrefKeyDeviceId, "the-device");
    Play();
    game.NakamaManager()->Connect();
    Play(1);
    // Comes after the login, since it needs the player's id. The uploads below are made by this
    // same player.
    services.local.backend.settings.administrators = {game.LocalPlayer()->UserId()};
  }
  ~OpponentsByStrengthTest() override { AppSettings::AddInstalled(Data::Members{{"opponentsByStrength", false}}); }

  // Returns only after the network has been played, so the next step of a test can count on the
  // upload. An error from the server fails the test.
  void Upload(const std::string& id, const std::string& payload) {
    Server().RuntimeRpc(id, payload, nullptr, [](const std::string& error) { FAIL() << error; });
    Play();
  }
  void UploadStrengths(const std::string& guid) {
    MatchResultSet set(guid, 34);
    // A foresight of 3 scores 300, 6 scores 600 and 9 scores 900. They are added out of order, so
    // a choice can't simply rely on their places in the list.
    for (const int foreSight : {9, 3, 6}) set.AddResult(Scored(foreSight * 100, foreSight));
    Upload("update_ai_strength", set.ToJSON());
  }
  LevelVersion Level(const std::string& name) {
    LevelVersion version;
    version.SetLevelVersionGUID(Guid::Of(name));
    return version;
  }
  // The foresight of who is selected; 0 for nobody, -1 without an answer.
  int Select(const LevelVersion& level) {
    int foreSight = -1, answers = 0;
    // FinishDuel makes its duel for this level, so a Select has to come before it.
    levelVersionGUID = level.LevelVersionGUID().ToText();
    AIOpponentSelecter::Instance().SelectAIPlayer(level, arenas.GetArenaById(1), [&](const auto& player) {
      foreSight = player ? static_cast<int>(player->ForeSight()) : 0;
      ++answers;
      chosen = player;
    });
    // Long enough for an answer even if the server keeps silent, as the last check of the last
    // test needs.
    Play(11);
    EXPECT_EQ(answers, 1);
    return foreSight;
  }
  // Ends a duel without playing it: it sets both scores and tells the observers that the game is
  // finished. The scores are set after ReInitialize, so that they belong to the new duel.
  void FinishDuel(int score, int opponentScore) {
    auto duel = std::make_shared<GameSparksChallenge>();
    duel->challenger = game.LocalPlayer.Share();
    duel->challenged = {chosen};
    duel->turns = duel->moves = 4;
    duel->levelVersionGUID = levelVersionGUID;
    LevelPlay& level = *game.LevelPlay();
    level.ReInitialize(duel);
    level.LocalPlayer().SetScore(score);
    level.RemotePlayer().SetScore(opponentScore);
    level.Raise(&ILevelPlayObserver::OnGameFinished, true);
    Play();
  }

  ArenaCollection arenas;
  std::shared_ptr<GameSparksPlayer> chosen;
  std::string levelVersionGUID;  // that they are chosen for
};

TEST_F(OpponentsByStrengthTest, APlayerMeetsWhoIsAboutAsStrongAsTheCycleSays) {
  const LevelVersion first = Level("first"), second = Level("second");
  for (const LevelVersion* level : {&first, &second}) UploadStrengths(level->LevelVersionGUID().ToText());
  // The name of the cycle doesn't matter, and an entry that is null is passed over.
  Upload("update_ai_cycle", R"({"anyName":[1,1.25,1,0.5],"other":null})");
  AIOpponentSelecter::Instance().Init();
  Play();

  EXPECT_EQ(Select(first), 3) << "the weakest for somebody who has never played";
  EXPECT_EQ(chosen->UserId(), "cycleAI");
  EXPECT_GE(chosen->Speed(), 7);
  FinishDuel(560, 300);
  // The index moves on with each finished duel, whether won or lost, so the next multiplier is
  // 1.25.
  EXPECT_EQ(game.LocalPlayer()->AICycleIndex(), 1);
  // The target is 700. The nearest score is 600, but the choice is the weakest who reaches the
  // target, and that is 900.
  EXPECT_EQ(Select(first), 9) << "1.25 times 560";
  EXPECT_FLOAT_EQ(AIOpponentSelecter::Instance().StrengthMultiplier(), 1.25f);
  FinishDuel(560, 900);
  // The multiplier is 1 again, and 560 is the score from the first level, as the second has none
  // yet. 600 is the first to reach it.
  EXPECT_EQ(Select(second), 6) << "on a new level, the one before counts";
  FinishDuel(2000, 300);
  // The target is 280, which 300 reaches. Had the 2000 from this level counted, the target would
  // be 1000.
  EXPECT_EQ(Select(second), 3) << "and still does: half of 560";
  FinishDuel(2000, 300);
  EXPECT_EQ(game.LocalPlayer()->AICycleIndex(), 3) << "the end of a short cycle repeats";
}

TEST_F(OpponentsByStrengthTest, WhateverTheServerSaysThereIsOneAnswer) {
  ExpectError("RunTimeRpcRequest get_ai_");
  const LevelVersion level = Level("first");
  EXPECT_EQ(Select(level), 0) << "nobody has asked for it";
  // Init isn't repeated after this, so what is uploaded later must be found without it.
  AIOpponentSelecter::Instance().Init();
  EXPECT_EQ(Select(level), 0) << "there is no cycle";
  Upload("update_ai_cycle", R"({"cycle":"none"})");
  EXPECT_EQ(Select(level), 0);
  Upload("update_ai_cycle", R"({"cycle":[1]})");
  EXPECT_EQ(Select(level), 0) << "no strengths";
  UploadStrengths(level.LevelVersionGUID().ToText());
  EXPECT_EQ(Select(level), 3);
  // The same level had an opponent a moment ago, so the strengths are asked for again at each
  // selection.
  services.SetFault({Services::Fault::Kind::Silent});
  EXPECT_EQ(Select(level), 0);
}

}  // namespace
}  // namespace Corvana::Casual
