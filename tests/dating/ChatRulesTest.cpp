// The rules of the chat that need no screen: its history, its pace, its prices and the times in its list.
#include "characters/NpcCollection.h"
#include "characters/messages/PlayerNpcMessages.h"
#include "dating/Installation.h"
#include "dating/chat/ChatOverviewItemBehaviour.h"
#include "dating/chat/ChatPacing.h"
#include "dating/chat/ChatPrices.h"
#include "engine/Frame.h"
#include "engine/base/Device.h"
#include "online/Installation.h"
#include "online/cache/NKCache.h"
#include "tests/config/TestConfig.h"
#include "tests/data/DataTest.h"
#include "tests/engine/TestErrors.h"

namespace Corvana::Casual {
namespace {

// Gives an empty text for an unknown key. The transparent comparison lets the map be searched with
// a string_view without building a string first.
struct ChatTexts : ILocalizationEngine {
  std::map<std::string, std::string, std::less<>> texts;
  std::string Get(std::string_view key) const override { return texts.contains(key) ? texts.find(key)->second : ""; }
};

class ChatRulesTest : public DataTest {
 protected:
  ChatRulesTest() {
    Game::Reset();
    TestConfig::Install();
    Game& game = Game::Instance();
    game.LocalizationEngine.Install(texts);
    game.LocalPlayer.Install(std::make_shared<GameSparksPlayer>());
    InstallOnline(game);
    InstallDating(game);
    Node::Make("NakamaManager").Add<NakamaManagerBehaviour>();
  }
  ~ChatRulesTest() override {
    Frame::Clear();
    Game::Reset();
  }

  static NKCache& Cache() { return *Game::Instance().NakamaCache(); }
  // Runs at most 1000 frames of 0.02 seconds, which is 20 seconds of game time. It doesn't report
  // a cache that is still not ready; the test's own expectations have to show that.
  static void MakeCacheReady() {
    Cache().sync.PeriodicSync();
    for (int frame = 0; frame < 1000 && !Cache().IsReady(); ++frame) {
      Frame::Run(0.02);
      Cache().Update();
    }
  }
  static const Npc& Mara() { return *Game::Instance().NpcCollection()->GetNpc(5); }
  // A record of the history of character 5, whose key ends in the number of the part: part 1 is
  // "PlayerNpcMessages5-1".
  static NKStorageRecord Part(int number, std::string json = "") {
    return {"cc", "PlayerNpcMessages", "PlayerNpcMessages5-" + std::to_string(number), "", std::move(json)};
  }
  static std::string Stored(int part) { return Cache().StorageRead({Part(part)}, true).at(0).recordValue; }
  // Saves after each message rather than once at the end, so each save has to build on the one
  // before.
  static void Add(PlayerNpcMessages& history, std::initializer_list<const char*> shortKeys) {
    for (const char* shortKey : shortKeys) {
      history.AddMessage(std::make_shared<NpcMessage>(shortKey));
      history.Save();
    }
  }
  static std::string ShortKeys(const PlayerNpcMessages& history) {
    std::string keys;
    for (const NpcMessagePtr& message : history.Messages()) keys += message->SK() + " ";
    return keys;
  }
  // Puts the text where the game's localization will look for it. A second call with the same
  // short key replaces the text for both messages.
  NpcMessagePtr Say(const char* shortKey, std::string text) {
    const auto message = std::make_shared<NpcMessage>(shortKey);
    texts->texts[message->Key()] = std::move(text);
    return message;
  }

  // The game holds this same object, so texts added during a test are found at once.
  std::shared_ptr<ChatTexts> texts = std::make_shared<ChatTexts>();
};

TEST_F(ChatRulesTest, AHistoryIsStoredInPartsOfTenChapters) {
  MakeCacheReady();
  PlayerNpcMessages history(Mara());
  // The number after the g picks the part: 9 / 10 is 0 and 10 / 10 is 1, while the messages with
  // an o go into part 0. The second 5_o2_n is a repeat and isn't stored again.
  Add(history, {"5_o1_n", "5_o2_n", "5_g9_1_p", "5_o2_n", "5_g10_1_n"});
  EXPECT_EQ(Stored(0), R"({"NpcId":5,"NpcMessages":[{"SK":"5_o1_n"},{"SK":"5_o2_n"},{"SK":"5_g9_1_p"}]})");
  EXPECT_EQ(Stored(1), R"({"NpcId":5,"NpcMessages":[{"SK":"5_g10_1_n"}]})");

  const PlayerNpcMessages again(Mara());
  EXPECT_TRUE(again.IsReady());
  EXPECT_EQ(ShortKeys(again), "5_o1_n 5_o2_n 5_g9_1_p 5_g10_1_n ");
  // The first two messages of the character follow each other and count once; the one after the
  // player's answer is the second.
  EXPECT_EQ(again.NonConsecutiveMsgsFromNPC(), 2);
}

TEST_F(ChatRulesTest, SavingKeepsWhatTheHistoryHasNotRead) {
  // The cache isn't ready yet, so the history below starts without knowing of this record. Its
  // second entry has a key that can't be understood and must not stop the first from being read.
  Cache().StorageWrite({Part(0, R"({"NpcId":5,"NpcMessages":[{"SK":"5_o1_n"},{"SK":"?"}]})")}, nullptr, nullptr);
  PlayerNpcMessages early(Mara());
  ASSERT_FALSE(early.IsReady());
  Add(early, {"5_o2_n"});
  MakeCacheReady();
  // The stored message comes first and the one added before reading follows it, so the early save
  // has not replaced the record.
  EXPECT_EQ(ShortKeys(early), "5_o1_n 5_o2_n ");

  Cache().SaveTogether([&] {  // neither has reached the disk when the other saves
    PlayerNpcMessages other(Mara());
    Add(other, {"5_g1_1_n"});
    // This history was read before the other one wrote, so its save has to take in the other's
    // message instead of writing back only its own list.
    Add(early, {"5_g1_2_p"});
  });
  EXPECT_EQ(ShortKeys(PlayerNpcMessages(Mara())), "5_o1_n 5_o2_n 5_g1_1_n 5_g1_2_p ");
}

TEST_F(ChatRulesTest, AHistoryIsReadAsSoonAsTheDiskAllows) {
  MakeCacheReady();
  PlayerNpcMessages written(Mara());
  Add(written, {"5_o1_n"});
  ExpectError("StorageRead failed");
  ExpectError("will be tried again");
  // Without its table the read fails, although the message is still in the file. The history has
  // to stay unready, since an empty one would look like a chat that never began.
  SqliteDatabase("nkcache.db").ExecuteNonQuery("ALTER TABLE storage RENAME TO away");
  const PlayerNpcMessages history(Mara());
  EXPECT_FALSE(history.IsReady());
  SqliteDatabase("nkcache.db").ExecuteNonQuery("ALTER TABLE away RENAME TO storage");
  // A little more than the waiting time, so that the failed read is due again. No call on the
  // history itself is needed.
  RetriedSave::RetryFailed(RetriedSave::kRetrySeconds + 0.1);
  EXPECT_TRUE(history.IsReady());
  EXPECT_EQ(ShortKeys(history), "5_o1_n ");
}

TEST_F(ChatRulesTest, TypingAndReadingTakeTheirTime) {
  using namespace ChatPacing;
  // The fixed seed makes the random parts of the times the same in each run.
  FastRandom random(1);
  const auto hers = Say("5_g1_1_n", std::string(60, 'x')), picture = Say("5_g1_2_n", "[girl5-cg1]");
  const auto mine = Say("5_g1_3_p", "Ten signs."), essay = Say("5_g1_4_p", std::string(400, 'x'));
  // About 2.23 seconds, give or take 0.15 for the random part. A picture has no such part and
  // takes exactly 1.5.
  EXPECT_NEAR(GetTypingTime(*hers, 1, random), 1 + 3 * 0.41, 3 * 0.05);
  EXPECT_EQ(GetTypingTime(*picture, 1, random), 1.5f);

  const auto wait = [&](const NpcMessagePtr& message, const NpcMessagePtr& next) {
    return GetWaitBeforeNextMessageTime(*message, next.get(), random);
  };
  // After a text of hers there is no wait, whether nothing, another text of hers or the player's
  // answer follows. Only a picture is held back.
  EXPECT_EQ(wait(hers, nullptr) + wait(hers, hers) + wait(hers, mine), 0);
  EXPECT_EQ(wait(hers, picture), 2);
  EXPECT_EQ(wait(picture, mine), 1.3f);
  // Her reply waits until the player's text has been read, about 0.2 seconds for ten signs. The
  // essay with 400 signs shows the upper limit of 1 second.
  EXPECT_NEAR(wait(mine, hers), 0.2, 0.021);
  EXPECT_EQ(wait(mine, picture), 1);
  EXPECT_EQ(wait(essay, hers), 1);
}

TEST_F(ChatRulesTest, TheFirstBestOfThreeAnswersCostsGems) {
  // With hearts 1, 3, 3 the highest value comes up first in the second answer, so that one costs
  // 150 gems and the equal third stays at 75 coins. Two answers, no hearts at all or a new player
  // mean no gems. For character 97 the other answers are free.
  const struct {
    const char* shortKey;
    std::vector<int> hearts;
    bool isNewPlayer;
    std::string prices;
  } kCases[] = {{"5_g1_1_p", {1, 3, 3}, false, "75c 150g 75c "},
                {"5_g1_1_p", {1, 3, 3}, true, "75c 75c 75c "},
                {"5_g1_1_p", {0, 0, 0}, false, "75c 75c 75c "},
                {"5_g1_1_p", {1, 3}, false, "75c 75c "},
                {"97_g1_1_p", {1, 2, 3}, false, "0c 0c 150g "}};
  for (const auto& each : kCases) {
    NpcMessageList answers;
    for (const int hearts : each.hearts) answers.emplace_back(Say(each.shortKey, "x"))->rewardHearts = hearts;
    ChatPrices::SetAnswerCosts(answers, each.isNewPlayer);
    std::string prices;
    // An answer shows its gems if it has any and its coins otherwise, so a free one appears as
    // "0c".
    for (const auto& one : answers) prices += FormatIndexed(one->costHC ? "{0}g " : "{1}c ", one->costHC, one->costSC);
    EXPECT_EQ(prices, each.prices);
  }
}

TEST_F(ChatRulesTest, TheListTellsTheTimeTheWeekdayOrTheDate) {
  texts->texts["chatUI_day0"] = "Domingo";
  // Seen from 18:00 on Wednesday 4 March, the same day gives a time and Sunday 1 March its
  // weekday, while one minute before that Sunday already gives a date. The region decides the
  // order of day and month: "es" puts the day first, "es-US" the month.
  const struct {
    std::string phone, time, text;
  } kCases[] = {
      {"en-US", "2026-03-04T00:05", "12:05 AM"},   {"en-US", "2026-03-04T15:30", "3:30 PM"},
      {"en-US", "2026-02-04T12:00", "2/4/2026"},   {"en-GB", "2026-03-04T09:30", "09:30"},
      {"en-GB", "2026-02-04T12:00", "04/02/2026"}, {"de-DE", "2026-02-04T12:00", "04.02.2026"},
      {"en", "2026-02-28T23:59", "2/28/2026"},     {"es", "2026-02-04T12:00", "4/2/2026"},
      {"es-US", "2026-02-04T12:00", "2/4/2026"},   {"es", "2026-03-01T00:00", "Domingo"},
  };
  for (const auto& [phone, time, text] : kCases) {
    Device::SetLanguage(phone);
    EXPECT_EQ(ChatOverviewItemBehaviour::FormatMessageTime(DateTime::Parse(time), DateTime::Parse("2026-03-04T18:00")),
              text);
  }
  // The language belongs to the whole process, so it is set back for the tests that follow.
  Device::SetLanguage("");
}

}  // namespace
}  // namespace Corvana::Casual
