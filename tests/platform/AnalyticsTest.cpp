/*
 * Checks the text and number of analytics events, the attribution log and the encoding of one
 * protobuf message. The helpers combine their arguments with the local player and with facts, a
 * set of functions that a test fills in as needed. What they log lands in the test configuration's
 * event list, which Logged turns into one line of text. Attribution is different: it writes to a
 * file, which its test reads back.
 */
#include "UserActionEvent.pb.h"
#include "data/player/GameSparksPlayer.h"
#include "foundation/AppSettings.h"
#include "platform/analytics/FirebaseHelper.h"
#include "platform/analytics/SingularEngine.h"
#include "platform/analytics/SingularHelper.h"
#include "tests/config/TestConfig.h"
#include "tests/data/DataTest.h"

namespace Corvana::Casual {
namespace {

using namespace FirebaseHelper;

// The player is installed at level 7 before each test, which is where last_level_finished=7 comes
// from. The game object is shared, so it is reset afterwards.
class AnalyticsTest : public DataTest {
 protected:
  AnalyticsTest() {
    game.LocalPlayer.Install(std::make_shared<GameSparksPlayer>());
    game.LocalPlayer()->SetLevel(7);
  }
  ~AnalyticsTest() override { Game::Reset(); }

  // What was logged since the last call.
  std::string Logged() {
    std::string text;
    // The exchange leaves an empty list behind, so each call tells only what is new. A test that
    // doesn't call this between two actions sees both in one text, parted by a semicolon.
    for (const auto& [name, parameters] : std::exchange(analytics.events, {})) {
      text += (text.empty() ? "" : "; ") + name;
      for (const FirebaseParameter& parameter : parameters) {
        text +=
            " " + parameter.name + "=" + std::visit([](const auto& v) { return Data(v).ToJson(); }, parameter.value);
      }
    }
    // Lets the expected texts do without escaped quotes.
    std::ranges::replace(text, '"', '\'');
    return text;
  }

  Game& game = Game::Instance();
  TestConfig& analytics = TestConfig::Install();
  AnalyticsFacts& facts = game.Owned<AnalyticsFacts>();
};

TEST_F(AnalyticsTest, CurrencyEventsLeaveOutWhatTheyDoNotKnow) {
  // Without a level in the details the last finished level is logged, and without a season there
  // is no multiplier, although one was asked for.
  LogEarnVirtualCurrencyEvent(5, "quest", "hc", {.logMultiplier = true});
  EXPECT_EQ(Logged(),
            "earn_virtual_currency value=5 source='quest' virtual_currency_name='hc' last_level_finished=7 "
            "double_reward_ad=0");

  facts.season = [] { return AnalyticsFacts::Season{.startDate = {}, .scMultiplier = 1.5f}; };
  // A given level takes the place of last_level_finished. The streak of 0 is still logged, as zero
  // is a value and differs from not given.
  LogEarnVirtualCurrencyEvent(5, "win", "sc", {.logMultiplier = true, .level = 3, .streak = 0, .rewardTier = 2});
  EXPECT_EQ(Logged(),
            "earn_virtual_currency value=5 source='win' virtual_currency_name='sc' level=3 double_reward_ad=0 "
            "multiplier=1.5 reward_tier=2 streak=0");

  facts.lastVisitedNpc = [] { return AnalyticsFacts::Character{"Ingrid"}; };
  const auto spent = [&](const char* item, const SpendDetails& details) {
    LogSpendVirtualCurrencyEvent(9, item, "hc", details);
    const std::string event = Logged();
    // Keeps only what follows the currency name; the 5 skips the four characters of 'hc' and the
    // space.
    return event.substr(event.find("'hc'") + 5);
  };
  // For DLC without a girl the last visited character fills in. A girl that is given wins, and a
  // booster gets no girl at all.
  EXPECT_EQ(spent("DLC", {}), "girl='Ingrid' last_girl='Ingrid'");
  EXPECT_EQ(spent("DLC", {.girl = "Sol"}), "last_girl='Ingrid' girl='Sol'");
  EXPECT_EQ(spent("booster", {.streak = "2", .animCgPiece = 4}), "last_girl='Ingrid' streak='2' puzzle_piece_id=4");
}

TEST_F(AnalyticsTest, SomeCallsLogTwoEventsAndSomeNone) {
  // With a basket present, a second level_start follows the first and carries only the basket's
  // values.
  facts.basket = [] { return AnalyticsFacts::Basket{2, 4}; };
  LogLevelStartEvent(8);
  EXPECT_EQ(Logged(),
            "level_start number=8 energy_left=5 attempt=0; level_start basket_version=2 gift_box_progression=4");

  const int answers[] = {2, 0};
  // An unfinished survey logs only that it was shown, even though answers are passed along.
  LogSurveyPopupResult(3, 1, false, answers);
  EXPECT_EQ(Logged(), "survey_popup_shown popup_shown_count=1 survey_complete='false'");
  LogSurveyPopupResult(3, 1, true, answers);
  EXPECT_TRUE(Logged().ends_with("; survey_popup_complete survey_id=3 answers='[2,0]'"));

  AnalyticsFacts::Match match;
  // The limit lies one second ahead, so the event is logged. Once the clock reaches it exactly,
  // nothing is logged any more.
  match.offLineUntil = UtcTime::FromUnix(now + 1);
  facts.currentMatch = [&] { return match; };
  LogTimeGateReachedEvent("wait");
  EXPECT_NE(Logged(), "");
  ++now;
  LogTimeGateReachedEvent("wait");
  EXPECT_EQ(Logged(), "");
}

TEST_F(AnalyticsTest, APassLevelTellsEachRewardThatThePlayerGets) {
  AnalyticsFacts::Season season{.id = 4, .durationDays = 14, .startDate = DateTime(2027, 1, 12)};
  facts.season = [&] { return season; };
  // 3630 divided by 60 is 60.5, and the event carries 60.0: the half is dropped. The multiplier is
  // passed too but left out, as the pass isn't bought yet.
  const SizzlePassReward energy({.energy = 3630});
  SizzlePassReward multiplier{RewardAmounts()};
  multiplier.scMultiplier = 1.125f;
  LogPassLevelEvent(2, &energy, &multiplier);
  EXPECT_EQ(Logged(),
            "pass_level passLevel=2 type='passFree' reward='Energy' current_season=4 seasons_participated=0 "
            "initial_duration=14 value=60.0");
  // Now the second reward counts, and the missing first one is skipped. Its 1.125 is logged with
  // two decimals as 1.12, not 1.13.
  season.isBought = true;
  LogPassLevelEvent(2, nullptr, &multiplier);
  EXPECT_TRUE(Logged().ends_with("value=1.12"));
  // A reward of two currencies at once has no single name and is logged as a present.
  LogPassLevelSubEvent(SizzlePassReward({.hc = 5, .sc = 250}), 2, "passFree");
  EXPECT_NE(Logged().find("reward='Present'"), std::string::npos);
  LogPassSizzleUnlock();
  EXPECT_NE(Logged().find("day_unlock=3 "), std::string::npos);
}

TEST_F(AnalyticsTest, TheOfflinePopUpIsCountedForOneQuestEventAtATime) {
  std::string counts;
  for (const char* event : {"a", "a", "a", "b"}) {
    LogOfflinePopupEvent(event);
    // The count is the last character of the event, which works as long as it has one digit.
    counts += Logged().back();
  }
  // The count rises to 3 for "a" and begins again at 1 when the event changes.
  EXPECT_EQ(counts, "1231");
}

TEST_F(AnalyticsTest, AttributionHearsNothingWithoutConsentAndNeverTheSecret) {
  // A file that doesn't exist reads as empty, so both count as nothing written.
  const auto written = [] { return Files::Read(Files::PlayerPath("attribution/run-00001.txt")).value_or(""); };
  AppSettings::AddInstalled(Data::FromJson(R"({"singularApiKey": "k", "singularApiSecret": "hush"})"));
  game.SingularEngine.Install(std::make_shared<SingularEngine>());
  game.SingularEngine()->InitializeSDK();
  SingularHelper::LogAdReward("energy");
  SingularHelper::LogAdImpression("a", "b", "c", "d", 0.01, "USD");
  EXPECT_EQ(written(), "");

  // The engine has to be initialised again after the setting changes; the first attempt was made
  // while it was off.
  AppSettings::Current().metricsEngineEnabled = true;
  game.SingularEngine()->InitializeSDK();
  for (const char* girl : {"A", "B", "C", "D"}) SingularHelper::LogTimeGameCustom(girl);
  SingularHelper::LogInAppPurchaseLastBoughtProduct();  // there is none
  // Four calls and a purchase without a product leave two lines. The last is for "C", so the call
  // for "D" added nothing.
  EXPECT_EQ(std::ranges::count(written(), '\n'), 2);
  EXPECT_TRUE(written().ends_with("sg_timegate_custom girl=\"C\"\n"));
  EXPECT_EQ(written().find("hush"), std::string::npos);
}

TEST(UserActionEvent, AnOptionalZeroIsSentAndAPlainOneIsNot) {
  UserActionEvent event;
  event.set_movements_left(0);
  event.set_sequence_id(0);
  event.add_pieces()->set_column(2);
  // The length has to be given, because the bytes contain a zero at which a plain C string would
  // end.
  EXPECT_EQ(event.SerializeAsString(), std::string("\x20\x00\x72\x02\x20\x02", 6));
}

}  // namespace
}  // namespace Corvana::Casual
