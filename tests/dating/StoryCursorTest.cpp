#include <map>

#include "characters/NpcCollection.h"
#include "characters/PlayerNpcMatch.h"
#include "characters/messages/NpcMessageProvider.h"
#include "foundation/Game.h"
#include "tests/config/TestConfig.h"
#include "tests/data/DataTest.h"
#include "tests/engine/TestErrors.h"

namespace Corvana::Casual {
namespace {

struct GivenTexts : ILocalizationEngine {
  std::string Get(std::string_view key) const override {
    const auto found = texts.find(std::string(key));
    return found == texts.end() ? "" : found->second;
  }
  std::map<std::string, std::string> texts;
};

class StoryCursorTest : public DataTest {
 protected:
  StoryCursorTest() {
    Game::Reset();
    config = &TestConfig::Install();
    Game::Instance().LocalizationEngine.Install(localization);
    Game::Instance().NpcCollection.Install(roster);
  }
  ~StoryCursorTest() override { Game::Reset(); }

  void Say(const std::string& keyEnding, const std::string& text = "...") {
    localization->texts["npc5_" + keyEnding] = text;
  }
  void Configure(const std::string& key, const std::string& json) { config->values[key] = json; }
  TestConfig* config = nullptr;
  std::string After(const std::string& shortKey) {  // the short keys of what follows
    PlayerNpcMatch match(npc);
    if (!shortKey.empty()) match.lastMessage = std::make_shared<NpcMessage>(shortKey);
    std::string next;
    for (const NpcMessagePtr& message : match.GetNextMessage()) {
      next += (next.empty() ? "" : " ") + message->SK();
    }
    return next;
  }

  const std::shared_ptr<GivenTexts> localization = std::make_shared<GivenTexts>();
  const std::shared_ptr<NpcCollection> roster = std::make_shared<NpcCollection>();
  const Npc& npc = *roster->GetNpc(5);
};

TEST_F(StoryCursorTest, GoesThroughOpeningsChaptersAndBranches) {
  for (const char* key :
       {"game1_1_npc", "game1_1_player", "game1_2_reward1_1_label", "game1_2_reward1_1_player", "game1_2_reward1_2_npc",
        "game1_2_reward3_1_label", "game1_2_reward3_1_player", "game1_3_player", "game2_1_reward1_1_label",
        "game2_1_reward1_1_player", "game3_1_npc", "game5_1_npc"}) {
    Say(key);
  }
  EXPECT_EQ(After(""), "5_g1_1_n") << "no opening; and her text comes before the player's";
  Say("open1_npc");
  Say("open2_player");
  const std::pair<const char*, const char*> steps[] = {
      {"", "5_o1_n"},
      {"5_o1_n", "5_o2_p"},
      {"5_o2_p", "5_g1_1_n"},
      {"5_g1_1_n", "5_g1_2_r1_1_p 5_g1_2_r3_1_p"},
      {"5_g1_2_r1_1_p", "5_g1_2_r1_2_n"},
      {"5_g1_2_r1_2_n", "5_g1_3_p"},
      {"5_g1_2_r3_1_p", "5_g1_3_p"},
      {"5_g1_3_p", "5_g2_1_r1_1_p"},
      {"5_g2_1_r1_1_p", "5_g3_1_n"},
      {"5_g3_1_n", ""},
  };
  for (const auto& [last, next] : steps) EXPECT_EQ(After(last), next) << "after " << last;
}

// The stored line is from an earlier version of the game, whose story stood otherwise.
TEST_F(StoryCursorTest, GoesOnAtTheNextLineWhenTheLastOneIsGone) {
  for (const char* key : {"game1_1_npc", "game1_2_reward1_1_label", "game1_2_reward1_1_player", "game1_2_reward1_2_npc",
                          "game1_3_npc", "game2_1_player"}) {
    Say(key);
  }
  const std::pair<const char*, const char*> steps[] = {
      {"5_g1_1_p", "5_g1_1_n"},      {"5_g1_2_n", "5_g1_2_r1_1_p"}, {"5_g1_2_r1_3_n", "5_g1_3_n"},
      {"5_g1_2_r2_1_p", "5_g1_3_n"}, {"5_g1_7_n", "5_g2_1_p"},      {"5_g4_1_n", ""},
  };
  for (const auto& [last, next] : steps) EXPECT_EQ(After(last), next) << "after " << last;
}

TEST_F(StoryCursorTest, AMessageIsRebuiltFromItsShortKey) {
  const std::pair<std::string, const char*> keys[] = {
      {"62_g3_14_r2_11_p", "npc62_game3_14_reward2_11_player"},
      {"62_g30_4_n", "npc62_game30_4_npc"},
      {"0_o2_p", "npc0_open2_player"},
      {"77_uw2", "npc77_unlockweek2"},
  };
  for (const auto& [shortKey, key] : keys) {
    const std::string json = R"({"SK":")" + shortKey + R"("})";
    NpcMessagePtr message;
    ValueOf<NpcMessagePtr>::Read(message, Data::FromJson(json), nullptr);
    EXPECT_EQ(message->Key(), key);
    EXPECT_EQ(message->IsFromNPC(), !shortKey.ends_with("_p"));
    EXPECT_EQ(message->NpcId(), 0) << "not in this roster";
    EXPECT_EQ(ValueOf<NpcMessagePtr>::Write(message).ToJson(), json);
  }
  for (const char* broken :
       {"", "5", "_o1_n", "5_o_n", "5_g1_n", "5_g1_2", "5_g1_2_r1_p", "5_o1_x", "5_g99999999999_1_n"}) {
    EXPECT_THROW(NpcMessage{broken}, FormatError) << broken;
  }
}

TEST_F(StoryCursorTest, AnAnswerHasItsLabelAndScaledHearts) {
  ExpectError("sizzlepassHeartMultiplier");
  const auto answer = [&] { return NpcMessages(npc).GetRewardMessageBranches(1, 1).at(0); };
  for (const auto& [label, shown] :
       {std::pair{"Yes [a] please[+3]", "Yes [a] please"}, {"[a] Yes", "[a] Yes"}, {"Yes]", "Yes]"}}) {
    Say("game1_1_reward1_1_label", label);
    EXPECT_EQ(answer()->ButtonLabel(), shown);
  }
  const std::tuple<const char*, const char*, int> cases[] = {{"2", "", 2},     {"2", "1.25", 2}, {"2", "1.5", 3},
                                                             {"2", "1.75", 4}, {"0", "1", 1},    {"", "2", 0},
                                                             {"many", "2", 0}, {"2", "[]", 2}};
  for (const auto& [text, multiplier, hearts] : cases) {
    Say("game1_1_reward1_1_hearts", text);
    Configure("sizzlepassHeartMultiplier", multiplier);
    EXPECT_EQ(answer()->rewardHearts, hearts) << text << " x " << multiplier;
  }
}

TEST_F(StoryCursorTest, GatesLastAsConfigured) {
  for (int gate : {0, 1, 2, 3, 4, 5, 7}) {
    Say("game1_" + std::to_string(gate + 1) + "_npc");
    Say("gate" + std::to_string(gate), "npc5_game1_" + std::to_string(gate + 1) + "_npc");
  }
  const auto wait = [&](int gate) {
    return NpcMessages(npc).GetRewardMessage(1, gate + 1)->timeGateUnlocks.Unix() - now;
  };
  EXPECT_EQ(wait(5), 1800);
  Configure("timeGateAll", R"({"gate0":60,"gate4":90})");
  EXPECT_EQ(wait(3), 60);
  EXPECT_EQ(wait(5), 90);
  Configure("timeGateID5", R"({"gate2":600})");
  EXPECT_EQ(wait(1), 1800);
  EXPECT_EQ(wait(5), 600);
  EXPECT_FALSE(NpcMessages(npc).GetRewardMessage(1, 8)->timeGateUnlocks.IsSet()) << "the list ends at its gap";

  Say("open1_npc");
  Say("gate0", "npc5_open1_npc");
  EXPECT_FALSE(NpcMessages(npc).GetOpeningMessage(1)->timeGateUnlocks.IsSet());
}

TEST_F(StoryCursorTest, KnowsHerPicturesAndVoicedLines) {
  Say("game1_1_npc", "[girl5-cg13]");
  Say("game1_2_npc", "[girl6-cg3]");
  Say("VO_0", "npc5_game1_2_npc");
  const NpcMessage picture("5_g1_1_n"), text("5_g1_2_n");
  EXPECT_EQ(picture.CGNumber(), 13);
  EXPECT_EQ(picture.ImageTexture(), npc.GetCGTexture(13));
  EXPECT_FALSE(picture.IsVo());
  EXPECT_FALSE(text.IsCG()) << "another character's tag";
  EXPECT_EQ(text.ImageTextureThumbnail(), "");
  EXPECT_TRUE(text.IsVo());
}

}  // namespace
}  // namespace Corvana::Casual
