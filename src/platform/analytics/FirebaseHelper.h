// The catalogue of analytics events, one function for each. The caller passes what only it knows; the catalogue adds
// what every event of the kind carries, from the profile and from AnalyticsFacts.h. The names of events and parameters
// are the service's vocabulary, odd as some are: reports are built on them.
//
//   FirebaseHelper::LogEarnVirtualCurrencyEvent(20, "calendar", "hc", {.dayInCalendar = 3});
//
// A "girl" is a character's name. An optional that is none, and a text marked "may be empty" that is, adds no
// parameter.
#pragma once

#include <array>
#include <optional>
#include <span>
#include <string>
#include <string_view>

#include "config/SizzlePassReward.h"
#include "foundation/AnalyticsFacts.h"

namespace Corvana::Casual {
struct PlayerSettings;
}

namespace Corvana::Casual::FirebaseHelper {

using Text = std::string_view;

// --- The wallet. Without a level, an event tells the last one that the player finished.

struct EarnDetails {
  bool logMultiplier = false;  // the season pass's, while there is one
  int level = 0;
  std::optional<Text> eventSource = {};
  bool doubleRewardAd = false;
  std::optional<int> roomStage = {}, dayInCalendar = {}, streak = {}, rewardTier = {}, animCgPiece = {};
};
void LogEarnVirtualCurrencyEvent(int eventValue, Text source, Text virtualCurrencyName, const EarnDetails& = {});

struct SpendDetails {
  int level = 0;
  std::optional<Text> puzzlePieceId = {};
  std::optional<Text> girl = {};  // for what is bought in a chat, none means the last visited one
  std::optional<int> sizzlePassSkippedLevel = {}, roomStage = {};
  std::optional<Text> dayInCalendar = {}, streak = {};
  std::optional<int> rewardTier = {}, voiceoverUnlocked = {}, animCgPiece = {};
};
void LogSpendVirtualCurrencyEvent(int eventValue, Text itemName, Text virtualCurrencyName, const SpendDetails& = {});

struct WalletDetails {
  bool logMultiplier = false;
  int coinsModifier = 0;  // coins that are not on the profile yet
  std::optional<Text> eventSource = {}, girl = {};
};
void LogPlayerWalletEvent(Text currencySource, const WalletDetails& = {});
void LogLivesRegenerated(int periods);  // as earned energy, and the wallet after it

struct BoughtDetails {
  int hc = 0, energy = 0, boosters = 0;
  int level = 0;   // 0 outside a level, and then the moves and the target don't count
  Text girl = {};  // may be empty
  int totalMoves = 0, movesLeft = 0, levelTarget = 0, levelProgress = 0;
  int timegate = 0;
};
void LogIAPBoughtEvent(Text itemName, Text source, const BoughtDetails& = {});

// --- Levels

void LogLevelStartEvent(int levelPosition);

struct SpecialCounts {
  int rockets = 0, bombs = 0, clouds = 0;
};
struct Attempt {  // at a level, so far
  int level = 0, totalMoves = 0, movesLeft = 0, score = 0, stars = 0, seconds = 0;
  Text levelType = {};
  int target = 0, progress = 0;  // the sums of the header's targets
  std::array<int, 3> boosterUses = {};
  int continues = 0;
  SpecialCounts created = {}, preLevel = {}, withExtraMoves = {};
};
void LogLevelFinishEvent(Text action, const Attempt& attempt);
void LogLevelReviveEvent(Text action, const Attempt& attempt, Text currency);  // the currency may be empty
void LogLevelQuitEvent(int stars);  // of the running level, for the score so far
void LogBoosterUsedEvent(int boosterId);
void LogMissingStars(int level, int stars, bool adWatch, int value);
void LogLosingProgressionAction(Text action, int level, int hcAmount, int scAmount);

// --- The story

struct Dlc {
  Text girl;
  Text requiredGirl = {};  // may be empty
  bool isUnlocked = false;
};
void LogDlcUnlock(const Dlc& dlc);
void LogGirlProgression(const AnalyticsFacts::Match& match);
void LogTimeGateReachedEvent(Text actionTaken);  // only while the current match's gate lasts, by the device's clock
void LogRoomProgressEvent(int taskCompletedIndex, int totalTasksCount, Text npcName);
void LogRoomTaskPopupShown(int nextTaskToBeCompleted, Text npcName);
void LogRoomTaskPopupClosed(int nextTaskToBeCompleted, Text npcName, bool closedInsteadOfOpened);
void LogPuzzleCgEvent(int puzzlePieceId, int puzzleId, int piecesNeeded, int piecesCollected, Text source,
                      Text cgSource);  // the source may be empty
void LogAnimatedCgPieceCollected(int piece, Text animCg, int piecesUnlocked, Text source);
void LogVoiceoverInteraction(Text source, Text girl, Text voiceoverId);

// --- The season pass and the treasure

void LogPassLevelSubEvent(const SizzlePassReward& reward, int level, Text type);
// One event for each reward that the player gets: the paid one only with the paid track. A tier may lack either.
void LogPassLevelEvent(int level, const SizzlePassReward* free, const SizzlePassReward* sizzle);
void LogPassSizzleUnlock();
void LogPassProgress(int hearts);
void LogPastSeasonRewardsAutoClaimed(bool sizzlePassPurchased, int seasonID, int seasonDurationInDays,
                                     int unclaimedRewardsFree, int unclaimedRewardsSizzle);
void LogClaimSizzleTreasureRewardEvent(int rewardTier, Text currencySpent, int currencyAmount, Text rewards, int amount,
                                       int lastLevelWon, int timeGatesCount);

// --- Quests and live events

void LogEventProgressEvent(Engine::UtcTime firstUnlock, Text reward, int rewardDuration, int value, Text source,
                           int streak);
void LogTaskEvent(Text requirementAction, int requirementAmount, int progress, Text reward, int rewardAmount,
                  int rewardMinutes, Text taskStatus, Text source);
void LogRewardClaimedEvent(Text itemName, int value, Text source);
void LogRewardClaimedEvent(Text itemName, int value, Text source, int taskNumber, bool isAutoClaim, bool eventExpired,
                           Text requirementAction, int rewardDuration);
void LogBoosterRewardClaimedEvent(Text itemName, int value, Text source, std::optional<Text> eventSource = {});
void LogCalendarRewardStatusEvent(Text calendarType, Text rewardType, int amount, int streak, int dayCount, Text status,
                                  bool streakRetrieved, bool isBigReward);
void LogCompetitionStart(int level, int betAmount, int betRetries, int botThreat);
void LogCompetitionOutcome(int level, int betAmount, int betRetries, Text outcome, int botThreat);
void LogOfflinePopupEvent(Text questEventId);  // counts the showings for one quest event

// --- Advertising and offers. `girl`, `offerShown` and `vipGirl` may be empty.

void LogAdWatchEvent(Text type, bool success, Text placement, Text girl = {});
void LogInterstitialStarted();
void LogAdImpression(Text platform, Text source, Text unitName, Text format, double value);  // in dollars
void LogCrossPromoClick(Text placement, Text girl = {});
// Both keep the counts of FirebaseOfferPopupHelper.h. A level of -1 is none.
void LogOfferPopupEvent(Text source, Text offerShown, Text vipGirl = {}, int lastLevelFinished = -1);
void LogOfferPopupCloseEvent(Text source, Text offerShown, int justBoughtInstances, Text vipGirl = {},
                             int lastLevelFinished = -1);

// --- Settings, support and the players' group

void LogMenuOptions(const PlayerSettings& playerSettings);
void LogSurveyPopupResult(int surveyID, int shownCount, bool complete, std::span<const int> answer);
void LogSupportGifts(Text itemName, int value, Text state, std::optional<Text> interstitialStatus = {});
void LogResetProgress(Text state);
void LogDiscordTap(Text source);
void LogDiscordPopup(int popupSeen, bool discordButtonClicked);

}  // namespace Corvana::Casual::FirebaseHelper
