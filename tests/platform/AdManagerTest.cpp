/*
 * Checks rewarded clips from request to payment, together with the daily caps on them and the
 * consent that decides what advertising may know. A test asks the ad manager for a clip on behalf
 * of a screen and then lets frames run until the clip has played, been interrupted or been
 * removed. The outcome is read from the listener, the reward counter and the counts kept on the
 * player. The consent tests instead write preference texts and look at what the engines make of
 * them.
 */
#include <gtest/gtest.h>

#include "data/player/GameSparksPlayer.h"
#include "engine/base/Preferences.h"
#include "engine/scene/Scene.h"
#include "engine/scene/Time.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"
#include "online/SecureTime.h"
#include "platform/ads/AdManager.h"
#include "platform/ads/IronSourceEngine.h"
#include "platform/consent/Consent.h"
#include "platform/consent/GoogleMobileAdsEngine.h"
#include "tests/level/TestGame.h"

namespace Corvana::Casual {
namespace {

// Collects the calls in one text, so a single comparison checks their number and their order.
struct AdListener : IAdManagerObserver {
  std::string heard;
  void OnRewardedVideoAdOpened() override { heard += "opened "; }
  void OnRewardedVideoRewarded() override { heard += "rewarded "; }
  void OnRewardedVideoAdClosed() override { heard += "closed "; }
};

class AdManagerTest : public testing::Test {
 protected:
  AdManagerTest() {
    Game::Instance().IronSourceEngine()->Init();
    running.Frames(2);
  }
  // Runs fifty frames for each second, so Pass(20) makes 1000 frames.
  void Pass(int seconds) { running.Frames(seconds * 50); }

  TestGame running;
  AdManager& ads = *Game::Instance().AdManager();
  GameSparksPlayer& player = *Game::Instance().LocalPlayer();
  // Stands for the screen that asks for a clip. Restarting it ends the life under which the
  // request was made.
  Lifetime screen;
  int rewards = 0;
  const VideoRequest energy{.kind = CappedVideo::Energy, .onRewarded = [this] { ++rewards; }};
};

TEST_F(AdManagerTest, TheGameStandsStillUnderAClipAndTheClipInTheBackground) {
  AdListener listener;
  ads.Attach(listener);
  ads.WatchVideo(&screen, energy);
  // The game's time must not move from here on, although many frames pass below.
  const double stoppedAt = Time::Now();
  Game::Instance().IronSourceEngine()->OnAppPause(true);
  // Far longer than the clip needs, as the twelve seconds further down show. That only "opened"
  // was heard means the clip itself is paused.
  Pass(20);
  EXPECT_EQ(listener.heard, "opened ");
  EXPECT_EQ(Time::Now(), stoppedAt);
  Game::Instance().IronSourceEngine()->OnAppPause(false);
  Pass(12);
  EXPECT_EQ(listener.heard, "opened rewarded closed ");
  EXPECT_EQ(rewards, 1);
}

TEST_F(AdManagerTest, AScreenThatIsGoneIsNotPaidAndAClipThatIsGoneIsClosed) {
  ads.WatchVideo(&screen, energy);
  // The clip still runs to its end, but the reward callback belongs to a screen that no longer
  // exists and must not be called. The unpaid clip doesn't use up the cap either.
  screen.Restart();
  Pass(13);
  EXPECT_EQ(rewards, 0);
  EXPECT_FALSE(ads.IsCapped(CappedVideo::Energy));

  bool isClosed = false;
  ASSERT_TRUE(ads.WatchVideo(&screen, {.onClosed = [&] { isClosed = true; }}));
  // Takes the clip away without its regular end. The manager still has to report it closed and set
  // the time scale back to 1, or the game would stand still for good.
  Scene::Find("screenAdClip")->Destroy();
  Pass(1);
  EXPECT_TRUE(isClosed);
  EXPECT_EQ(Time::Scale(), 1);
}

TEST_F(AdManagerTest, TheOverallCapHoldsOnlyForAKindThatWasWatchedToday) {  // it is 1 by default
  const UtcTime yesterday = SecureTime::UtcNow() + -std::chrono::hours(24);
  player.SetRVEnergyCollectedDate(yesterday);
  // Both counts lie above the cap of 1 but carry yesterday's date, so neither may block a clip
  // today.
  player.SetRVEnergyCollectedDayCount(3);
  player.SetRVLevelReviveCollectedDate(yesterday);
  player.SetRVLevelReviveCollectedDayCount(2);
  ASSERT_TRUE(ads.IsOffered(CappedVideo::Energy));
  ads.WatchVideo(&screen, energy);
  Pass(13);
  // The count starts again and becomes 1, not 3 + 1 = 4.
  EXPECT_EQ(player.RVEnergyCollectedDayCount(), 1);
  EXPECT_EQ(player.RVTotalCollectedDayCount(SecureTime::UtcNow()), 1) << "yesterday's don't count";
  EXPECT_FALSE(ads.IsOffered(CappedVideo::Energy));
  // Today's total has already reached the cap, yet this kind stays on offer because none of it was
  // watched today.
  EXPECT_TRUE(ads.IsOffered(CappedVideo::LevelRevive));
  // The cap ends at the next midnight. If yesterday was Monday, its start plus 48 hours is the
  // start of Wednesday.
  EXPECT_EQ(ads.CapEndsAt(CappedVideo::Energy), yesterday.Date() + std::chrono::hours(48));
}

TEST_F(AdManagerTest, TheMediationKnowsThePlayerOnlyForPersonalisedAdvertising) {
  const auto& mediation = static_cast<IronSourceEngine&>(*Game::Instance().IronSourceEngine());
  player.SetUserId("me");
  // The round without the form has to come first, since the settings installed for the other one
  // stay in force.
  for (const bool hasForm : {false, true}) {  // where it is required, the consent service's was answered with yes
    if (hasForm) {
      AppSettings::AddInstalled(Data::FromJson(R"({"standIns": {"consentIsRequired": true}})"));
      Preferences::SetText("IABTCF_PublisherConsent", "1");
      static_cast<GoogleMobileAdsEngine&>(*Game::Instance().GoogleMobileAdsEngine()).CheckConsent();
      running.Frames(2);
    }
    // Yes comes before no, so the second answer must remove a player id that was already set.
    for (const bool isAllowed : {true, false}) {
      Consent::Answer(isAllowed, true);
      EXPECT_EQ(mediation.UserId(), isAllowed ? "me" : "") << hasForm;
    }
  }
}

TEST_F(AdManagerTest, ConsentTextsCountOnlyWithAOneAndForTheWholeVendor) {
  GoogleMobileAdsEngine consent;
  // One "1" anywhere in either text is enough. Texts of zeros count as no, just like empty ones.
  const std::tuple<const char*, const char*, bool> purposes[] = {
      {"", "", false}, {"0", "", false}, {"0000000000", "00", false}, {"0", "1", true}, {"10", "", true}};
  for (const auto& [given, legitimate, isValid] : purposes) {
    Preferences::SetText("IABTCF_PublisherConsent", given);
    Preferences::SetText("IABTCF_PublisherLegitimateInterests", legitimate);
    EXPECT_EQ(consent.IsPublisherConsentValid(), isValid) << given << " " << legitimate;
  }
  // Only the numbers between the first and second tilde count, and whole ones only: 1046 inside
  // 110461 is no match, nor is 1046 after "dv.". The last case has the misleading number first, so
  // a search that gives up after it would fail.
  const std::pair<const char*, bool> vendors[] = {{"", false},
                                                  {"1~1046", true},
                                                  {"2~7.1046.9~dv.3", true},
                                                  {"2~110461~dv.", false},
                                                  {"2~7~dv.1046", false},
                                                  {"2~110461.1046", true}};
  for (const auto& [text, hasConsent] : vendors) {
    Preferences::SetText("IABTCF_AddtlConsent", text);
    EXPECT_EQ(consent.GetConsentInTCString("1046"), hasConsent) << text;
  }
}

}  // namespace
}  // namespace Corvana::Casual
