// The numbers and names that the whole game goes by. Three kinds: constants; what is settled anew for a level, a duel
// or a player (AppSettings::Current()); and what differs between installations (AppSettings::Installed()), which comes
// from a file.
#pragma once

#include <cstdint>
#include <string>
#include <string_view>
#include <vector>

#include "engine/base/Data.h"
#include "engine/base/Describe.h"

namespace Corvana::Casual {

struct CurrentSettings {
  // The sizes of a group of cubes that make a special, in the running level.
  int groupMinimumBlast = 50;
  int groupMinimumBomb = 70;
  int groupMinimumLightning = 90;
  bool onlyUnCubedSpecials = true;

  int multiplayerPlayTurns = 4;  // of each side
  int multiplayerPlayMovesPerTurn = 4;
  float multiplayerTurnTimeOutSeconds = 30;

  bool metricsEngineEnabled = false;
  std::string syncConfigFile;  // of the table sync, if a developer has chosen another than the live one
  std::vector<std::string> facebookReadPermissions{"email", "user_friends"};
  std::vector<std::string> productOfferStarterAllIDs{"com.brightmoor.heartline.pack_starter"};
};

// How the stand-ins for a phone's advertising, consent service and store behave. Times are real seconds.
struct StandInSettings {
  double videoSeconds = 10, interstitialSeconds = 5;  // 5 to 15
  double adPauseSeconds = 1;                          // after a clip, until the next of its kind is ready
  bool adsAreAvailable = true;
  bool adsFail = false;     // when they are to be shown
  double adRevenue = 0.01;  // dollars for each clip; below 0 it isn't known

  bool consentIsRequired = false;  // in the player's region
  bool consentFails = false;
  double consentDelaySeconds = 0;

  double storeDelaySeconds = 1;  // from the tap on "buy" to the answer
  bool storeCancels = false, storeFails = false;

  static void Describe(Engine::Binder& b);
};

struct InstalledSettings {
  std::string leaderboardGlobalId;
  std::string appleAppStoreAppID;
  std::string attributionApiKey;
  std::string discordURL;                   // where the players' group invites
  std::string twitterURL, facebookPageURL;  // without an address, the settings have no button for any of the three
  std::string upgradeURLAndroid;
  std::string upgradeURLIOS;
  std::string betaStoreURL;
  std::string levelManagerAuthenticationServiceURL;
  std::string levelManagerAPIURL;
  std::string crossPromoLink;
  std::string adMediationAppKey;
  std::string adMediationPrivacyURL, attributionPrivacyURL, analyticsPrivacyURL;  // none: the game's own policy
  StandInSettings standIns;
  std::string singularApiKey;
  std::string singularApiSecret;
  std::string storeHost;         // of the game's page, for when the store's review sheet fails
  std::string reviewFailsAt;     // "request" or "launch": for the stand-in
  std::string feedbackURL;       // the form for what players miss
  std::string privacyPolicyURL;  // without these four the game shows texts of its own
  std::string termsURL;
  std::string supportURL;
  std::string afterResetURL;  // how to go on once all progress is gone

  // The outside services. The repository names none, and the game then plays offline: services/README.md.
  std::string gameServerHost;  // reached with TLS, unless it is this machine
  int gameServerPort = 7350;
  std::string gameServerKey;
  std::string backEndURL;  // without a path: time, version switch and table sync are below it
  std::string connectivityProbeURL;
  std::string countryURL;
  std::string realtimeDatabaseURL;
  std::string remoteConfigURL;
  std::string socialNetworkURL;  // its people and their pictures are below it
  std::string servicePassword;   // of the tokens for the back end, which knows salt and initial vector, too
  std::string serviceSalt;
  std::string serviceInitialVector;
  bool opponentsByStrength = false;  // computer players in duels: the game server holds what they are chosen by
  std::string syncUserId = "game";   // at the table sync; a level editor has a secret one of their own

  static void Describe(Engine::Binder& b);
};

struct AppSettings {
  static CurrentSettings& Current();
  static const InstalledSettings& Installed();         // what the file leaves out is empty
  static void AddInstalled(const Engine::Data& file);  // over those; throws FormatError

  // --- The board. Lengths in world units, times in seconds.
  static constexpr float kSquareSize = 0.77f;
  static constexpr float kNewPieceMinimumDistance = 0.2f;  // between two new pieces that drop into one column
  static constexpr float kSpecialBlastSpeed = 17.1f;
  static constexpr int kSpecialBlastBoardPositionPadding = 6;  // cells that a rocket flies on beyond the board
  static constexpr float kHandTapAnimationDelay = 0.225f;
  static constexpr int kPieceColorRed = 1;
  static constexpr int kPieceColorBlue = 4;
  static constexpr int kGroupMinimumBlastDefault = 5;
  static constexpr int kGroupMinimumBombDefault = 7;
  static constexpr int kGroupMinimumLightningDefault = 9;
  static constexpr int kGroupMinumumDisabled = 99;  // for a special that isn't unlocked

  // --- The screen, in world units
  static constexpr float kScreenTargetWidthWorldUnits = 7.2f;
  static constexpr float kScreenTargetHeightWorldUnits = 12.8f;

  // --- Levels and duels
  static constexpr std::string_view kLevelListName = "Live-2";
  static constexpr int kMaxStars = 280;  // of a full star crate
  static constexpr int kScoreDiffMinStars2 = 20;
  static constexpr int kScoreDiffMinStars3 = 30;
  static constexpr int kMultiplayerMoveLimit = 999;  // marks a level that is played as a duel
  static constexpr float kMultiplayerCountdownThreshold1 = 10;
  static constexpr float kMultiplayerCountdownThreshold2 = 5;
  static constexpr float kNetworkBufferSeconds = 1.25f;  // a duel shows the other side's moves this much later
  static constexpr float kMultiplayerRequestTimeOutSeconds = 7;

  // --- Messages between the two sides of a duel
  static constexpr int64_t kOpCodeMatchSetup = 1;
  static constexpr int64_t kOpCodeMatchReady = 2;
  static constexpr int64_t kOpCodeTurnStart = 3;
  static constexpr int64_t kOpCodeTurnTimeOut = 4;
  static constexpr int64_t kOpCodeMove = 5;
  static constexpr int64_t kOpCodeChallengedBooster = 6;
  static constexpr int64_t kOpCodeRequestMatchState = 7;
  static constexpr int64_t kOpCodeMatchState = 8;
  static constexpr std::string_view kChatSysMsgPrefix = "sysmsg:";
  static constexpr std::string_view kChatMovePrefix = "move:";
  static constexpr std::string_view kChatSysMsgChallengeInitialized = "challengeInitialized";

  // --- The player
  static constexpr std::string_view kDefaultPlayerName = "Guest";
  static constexpr int kMaxLives = 5;
  static constexpr int64_t kLifeRegenerateTimeMinutes = 25;
  static constexpr int kStartCoins = 250;
  static constexpr int kStartSC = 250;
  static constexpr int kOfferStarterNpcId = 15;
  static constexpr int kCrossPromoNpcId = 97;

  // --- The store, and what it sells
  static constexpr std::string_view kAndroidPlayStoreAppID = "com.brightmoor.heartlines";
#define PRODUCT(Name, suffix) static constexpr std::string_view kProductId##Name = "com.brightmoor.heartline." suffix
  PRODUCT(Prefix, "");  // of them all
  PRODUCT(CoinsSmall, "coins_small");
  PRODUCT(CoinsSmall2, "coins_small2");
  PRODUCT(ConsMedium, "coins_medium");
  PRODUCT(CoinsBig, "coins_big");
  PRODUCT(CoinsLarge, "coins_large");
  PRODUCT(CoinsXLarge, "coins_xlarge");
  PRODUCT(OfferStarter, "pack_starter");
  PRODUCT(PackNoAds1, "pack_no_ads1");
  PRODUCT(PackNoAds2, "pack_no_ads2");
  PRODUCT(PackNoAds3, "pack_no_ads3");
  PRODUCT(PackBronze, "pack_bronze");
  PRODUCT(PackSilver, "pack_silver");
  PRODUCT(PackGold, "pack_gold");
  PRODUCT(PackPlatinum, "pack_platinum");
  PRODUCT(PackDiamond, "pack_diamond");
  PRODUCT(LoseStreakOffer, "helpinghand1");
  PRODUCT(LoseStreakOffer2, "helpinghand2");
  PRODUCT(LoseStreakOffer3, "helpinghand5");
  PRODUCT(LoseStreakOffer4, "helpinghand10");
  PRODUCT(LoseStreakOffer5, "helpinghand20");
  PRODUCT(LoseStreakOffer6, "helpinghand50");
  PRODUCT(SCPackSmallest, "sc_pack2");
  PRODUCT(SCPackSmall, "sc_pack5");
  PRODUCT(SCPackSmallMedium, "sc_pack10");
  PRODUCT(SCPackMedium, "sc_pack20");
  PRODUCT(SCPackBig, "sc_pack50");
  PRODUCT(SCPackBiggest, "sc_pack100");
  PRODUCT(SeasonalSizzlePass6, "sizzle_pass6");
  PRODUCT(SeasonalSizzlePass8, "sizzle_pass8");
  PRODUCT(SeasonalSizzlePass9, "sizzle_pass9");
  PRODUCT(SeasonalSizzlePass10, "sizzle_pass10");
  PRODUCT(SeasonalSizzlePass12, "sizzle_pass12");
  PRODUCT(NpcPartial, "npc");  // followed by the character's id
  PRODUCT(PackHoliday, "pack_holiday");
  PRODUCT(PackChristmas, "pack_christmas");
  PRODUCT(PackValentine, "pack_valentine");
  PRODUCT(PackEastern, "pack_easter");
  PRODUCT(SizzleTreasure1, "sizzle_treasure1");
  PRODUCT(SizzleTreasure2, "sizzle_treasure2");
  PRODUCT(SizzleTreasure3, "sizzle_treasure3");
  PRODUCT(SizzleTreasure4, "sizzle_treasure4");
  PRODUCT(SizzleTreasure5, "sizzle_treasure5");
  PRODUCT(SizzleTreasure6, "sizzle_treasure6");
  PRODUCT(SizzleTreasure7, "sizzle_treasure7");
  PRODUCT(SizzleTreasure8, "sizzle_treasure8");
  PRODUCT(SizzleTreasure9, "sizzle_treasure9");
  PRODUCT(CustomOffer1, "custom_offer_2");
  PRODUCT(CustomOffer2, "custom_offer_5");
  PRODUCT(CustomOffer3, "custom_offer_10");
  PRODUCT(CustomOffer4, "custom_offer_20");
  PRODUCT(CustomOffer5, "custom_offer_50");
#undef PRODUCT

  // --- Nothing goes by these yet
  static constexpr float kSpecialExcuteDelay = 0.22f;
  static constexpr float kOffScreenPosition = 10000;
  static constexpr float kAPICallTimeOut = 4;
  static constexpr float kAPITokenTimeOut = 60;
  static constexpr std::string_view kChatSysMsgTurnTimeOutPrefix = "turnTimeOut:";
  static constexpr std::string_view kChatSysMsgChallengerFirstMove = "challengerFirstMove";
  static constexpr std::string_view kChatSysMsgBoosterExecuted = "boosterExecuted";
  static constexpr std::string_view kChatSysMsgBoosterButtonClicked = "boosterButtonClicked";
  static constexpr std::string_view kChatSysMsgRankChangesCalculated = "rankChangesCalculated";
  static constexpr std::string_view kChatSysMsgChallengedSetBoosters = "challengedSetBoosters";
  static constexpr int kStartRank = 0;
  static constexpr double kRankInitialMean = 1000;
  static constexpr double kRankInitialStandardDeviation = 333.3333;
  static constexpr double kRankBeta = 166.66666;
  static constexpr double kRankDynamicFactor = 3.33333333;
  static constexpr double kRankDrawProbability = 0.03;
  static constexpr double kRankInitialPlayerStandardDeviation = 100;
  static constexpr std::string_view kTeamTypePersonal = "personal";
  static constexpr int kWatchAdRewardCoins = 50;
  static constexpr bool kGetPlayerLevelFeedback = false;
  static constexpr bool kIsStoreBuild = true;
  static constexpr bool kIsDebugBuild = false;
  static constexpr bool kAttributionEnabled = true;
};

}  // namespace Corvana::Casual
