#include "platform/analytics/FirebaseHelper.h"

#include <algorithm>
#include <cmath>

#include "config/RemoteConfigEvent.h"
#include "data/levels/LevelAttemptCounter.h"
#include "data/player/GameSparksPlayer.h"
#include "data/player/PlayerSettingStoreWeb.h"
#include "engine/base/Preferences.h"
#include "foundation/Game.h"
#include "online/SecureTime.h"
#include "platform/analytics/FirebaseOfferPopupHelper.h"

namespace Corvana::Casual::FirebaseHelper {
namespace {

const AnalyticsFacts& Facts() { return Game::Instance().Owned<AnalyticsFacts>(); }
const GameSparksPlayer& Player() { return *Game::Instance().LocalPlayer(); }

// A parameter, or none: so an event is one list in the service's order, whatever it leaves out.
struct Entry {
  template <class T>
  Entry(const char* name, const T& value) : parameter({name, value}) {}
  template <class T>
  Entry(const char* name, const std::optional<T>& value) {
    if (value) parameter = {name, *value};
  }
  std::optional<FirebaseParameter> parameter;
};

void Send(Text event, std::initializer_list<Entry> entries) {
  FirebaseParameters parameters;
  for (const Entry& entry : entries) {
    if (entry.parameter) parameters.push_back(*entry.parameter);
  }
  if (IFirebaseEngine* analytics = Game::Instance().FirebaseEngine()) analytics->LogEvent(event, std::move(parameters));
}

template <class T>
std::optional<T> When(bool condition, T value) {
  return condition ? std::optional(value) : std::nullopt;
}
std::optional<int> AboveZero(int value) { return When(value > 0, value); }
std::optional<Text> NotEmpty(Text text) { return When(!text.empty(), text); }

Entry LevelOrLastFinished(int level) {
  return level >= 1 ? Entry("level", level) : Entry("last_level_finished", Player().Level());
}

Entry Multiplier(bool isAskedFor) {
  const auto season = isAskedFor ? Ask(Facts().season) : std::nullopt;
  return {"multiplier", When(season.has_value(), season ? season->scMultiplier : 0)};
}

std::optional<std::string> LastGirl() {
  const auto character = Ask(Facts().lastVisitedNpc);
  return character ? std::optional(character->name) : std::nullopt;
}

Entry TotalHearts() {
  const auto season = Ask(Facts().season);
  return {"total_hearts", When(season.has_value(), season ? season->totalHearts : 0)};
}

// While the daily basket runs, a level's event has a second one of the same name.
void SendBasketProgress(Text event) {
  const auto basket = Ask(Facts().basket);
  if (!basket) return;
  Send(event, {{"basket_version", basket->basketVersion}, {"gift_box_progression", basket->currentDayLevelIndex}});
}

AnalyticsFacts::Season CurrentSeason() { return Ask(Facts().season).value_or(AnalyticsFacts::Season()); }

bool IsBoughtInAChat(Text itemName) {
  constexpr Text kItems[] = {"chatMessageNormal", "chatMessagePremium", "timegateSkipHc", "premiumGirls", "DLC",
                             "DLC_timegate"};
  return std::ranges::count(kItems, itemName) > 0;
}

std::optional<double> ValueOfPassReward(const SizzlePassReward& reward) {
  using enum RewardType;
  switch (const RewardType kind = reward.Type()) {
    case WinMultiplier:
      return std::nearbyint(reward.scMultiplier * 100.0) / 100;  // halves to even
    case Present:
      return reward.NumberOfRewardTypesDefined();
    case Energy:
    case Gems:
    case Coins:
    case Booster1:
    case Booster2:
    case Booster3:
      return InMinutes({kind, reward.AmountOf(kind)});
    default:
      return std::nullopt;
  }
}

}  // namespace

// --- The wallet -----------------------------------------------------------------------------------------------------

void LogEarnVirtualCurrencyEvent(int eventValue, Text source, Text virtualCurrencyName, const EarnDetails& details) {
  Send("earn_virtual_currency", {{"value", eventValue},
                                 {"source", source},
                                 {"virtual_currency_name", virtualCurrencyName},
                                 LevelOrLastFinished(details.level),
                                 {"double_reward_ad", details.doubleRewardAd},
                                 Multiplier(details.logMultiplier),
                                 {"event_source", details.eventSource},
                                 {"room_stage", details.roomStage},
                                 {"reward_tier", details.rewardTier},
                                 {"day_nr_in_calendar", details.dayInCalendar},
                                 {"streak", details.streak},
                                 {"puzzle_piece_id", details.animCgPiece}});
}

void LogSpendVirtualCurrencyEvent(int eventValue, Text itemName, Text virtualCurrencyName,
                                  const SpendDetails& details) {
  const auto lastGirl = LastGirl();
  Send("spend_virtual_currency", {{"puzzle_piece_id", details.puzzlePieceId},
                                  LevelOrLastFinished(details.level),
                                  {"value", eventValue},
                                  {"item_name", itemName},
                                  {"virtual_currency_name", virtualCurrencyName},
                                  {"girl", !details.girl && IsBoughtInAChat(itemName) ? lastGirl : std::nullopt},
                                  {"last_girl", lastGirl},
                                  {"girl", details.girl},
                                  {"pass_level", details.sizzlePassSkippedLevel},
                                  {"room_stage", details.roomStage},
                                  {"reward_tier", details.rewardTier},
                                  {"day_nr_in_calendar", details.dayInCalendar},
                                  {"streak", details.streak},
                                  {"voiceover_incremental", details.voiceoverUnlocked},
                                  {"puzzle_piece_id", details.animCgPiece}});
}

void LogPlayerWalletEvent(Text currencySource, const WalletDetails& details) {
  Send("player_wallet", {{"coins_amount", Player().SoftCurrency() + details.coinsModifier},
                         {"gems_amount", Player().Coins()},
                         {"energy_amount", Player().Lives().CurrentLives()},
                         {"last_level_finished", Player().Level()},
                         {"currency_source", currencySource},
                         Multiplier(details.logMultiplier),
                         {"event_source", details.eventSource},
                         {"girl", details.girl}});
}

void LogLivesRegenerated(int periods) {
  LogEarnVirtualCurrencyEvent(periods, "energyAuto", "energy");
  LogPlayerWalletEvent("energyAuto");
}

void LogIAPBoughtEvent(Text itemName, Text source, const BoughtDetails& details) {
  const bool isInLevel = details.level > 0;
  Send("iap_bought", {{"item_name", itemName},
                      {"last_level_finished", Player().Level()},
                      {"source", source},
                      {"hc", AboveZero(details.hc)},
                      {"energy", AboveZero(details.energy)},
                      {"boosters", AboveZero(details.boosters)},
                      {"girl", NotEmpty(details.girl)},
                      {"number", When(isInLevel, details.level)},
                      {"total_moves", When(isInLevel, details.totalMoves)},
                      {"moves_left", When(isInLevel, details.movesLeft)},
                      {"level_target", When(isInLevel, details.levelTarget)},
                      {"level_progress", When(isInLevel, details.levelProgress)},
                      {"last_girl", LastGirl()},
                      {"timegate", AboveZero(details.timegate)}});
}

// --- Levels ---------------------------------------------------------------------------------------------------------

void LogLevelStartEvent(int levelPosition) {
  Send("level_start", {{"number", levelPosition},
                       {"girl", LastGirl()},
                       {"energy_left", Player().Lives().CurrentLives()},
                       {"attempt", LevelAttemptCounter::GetAttempts(levelPosition)},
                       TotalHearts(),
                       {"story_key", Ask(Facts().lastChatMessageKey)}});
  SendBasketProgress("level_start");
}

void LogLevelFinishEvent(Text action, const Attempt& attempt) {
  Send("level_finish", {{"action_taken", action},
                        {"number", attempt.level},
                        {"girl", LastGirl().value_or("")},
                        {"moves_left", attempt.movesLeft},
                        {"score", attempt.score},
                        {"booster_singleUsed", attempt.boosterUses[0]},
                        {"booster_lineUsed", attempt.boosterUses[1]},
                        {"booster_areaUsed", attempt.boosterUses[2]},
                        {"revive_number", attempt.continues},
                        {"attempt", Player().LevelAttempt()},
                        {"total_moves", attempt.totalMoves},
                        {"level_type", attempt.levelType},
                        {"created_rockets", attempt.created.rockets},
                        {"created_bombs", attempt.created.bombs},
                        {"created_clouds", attempt.created.clouds},
                        {"stars", attempt.stars},
                        {"time_spent", attempt.seconds},
                        TotalHearts(),
                        {"story_key", Ask(Facts().lastChatMessageKey)},
                        {"level_target", attempt.target},
                        {"level_progress", attempt.progress},
                        {"extraMoves_rockets", AboveZero(attempt.withExtraMoves.rockets)},
                        {"extraMoves_bombs", AboveZero(attempt.withExtraMoves.bombs)},
                        {"extraMoves_clouds", AboveZero(attempt.withExtraMoves.clouds)},
                        {"preLevel_rockets", AboveZero(attempt.preLevel.rockets)},
                        {"preLevel_bombs", AboveZero(attempt.preLevel.bombs)},
                        {"preLevel_clouds", AboveZero(attempt.preLevel.clouds)}});
  SendBasketProgress("level_finish");
}

void LogLevelReviveEvent(Text action, const Attempt& attempt, Text currency) {
  Send("level_revive", {{"action_taken", action},
                        {"number", attempt.level},
                        {"girl", LastGirl()},
                        {"score", attempt.score},
                        {"chat_choices", attempt.stars},
                        {"booster_singleUsed", attempt.boosterUses[0]},
                        {"booster_lineUsed", attempt.boosterUses[1]},
                        {"booster_areaUsed", attempt.boosterUses[2]},
                        {"revive_number", attempt.continues},
                        {"total_moves", attempt.totalMoves},
                        {"level_target", attempt.target},
                        {"level_progress", attempt.progress},
                        {"level_type", attempt.levelType},
                        {"moves_left", attempt.movesLeft},
                        {"created_rockets", attempt.created.rockets},
                        {"created_bombs", attempt.created.bombs},
                        {"created_clouds", attempt.created.clouds},
                        {"time_spent", attempt.seconds},
                        {"stars", attempt.stars},
                        TotalHearts(),
                        {"story_key", Ask(Facts().lastChatMessageKey)},
                        {"preLevel_rockets", AboveZero(attempt.preLevel.rockets)},
                        {"preLevel_bombs", AboveZero(attempt.preLevel.bombs)},
                        {"preLevel_clouds", AboveZero(attempt.preLevel.clouds)},
                        {"revive_currency", NotEmpty(currency)},
                        {"extraMoves_rockets", AboveZero(attempt.withExtraMoves.rockets)},
                        {"extraMoves_bombs", AboveZero(attempt.withExtraMoves.bombs)},
                        {"extraMoves_clouds", AboveZero(attempt.withExtraMoves.clouds)}});
  SendBasketProgress("level_revive");
}

void LogLevelQuitEvent(int stars) {
  const auto level = Ask(Facts().level).value_or(AnalyticsFacts::Level());
  Send("level_quit", {{"number", level.position},
                      {"girl", LastGirl()},
                      {"moves_left", level.movesLeft},
                      {"time_spent", level.secondsPlayed},
                      {"stars", stars},
                      TotalHearts(),
                      {"story_key", Ask(Facts().lastChatMessageKey)}});
  SendBasketProgress("level_quit");
}

void LogBoosterUsedEvent(int boosterId) {
  const auto booster = Ask(Facts().booster, boosterId).value_or(AnalyticsFacts::Booster());
  const auto level = Ask(Facts().level).value_or(AnalyticsFacts::Level());
  Send("booster_used", {{"type", booster.name},
                        {"number", level.position},
                        {"moves_left", level.movesLeft},
                        {"inventory_booster", booster.available},
                        {"time_spent", level.secondsPlayed}});
}

void LogMissingStars(int level, int stars, bool adWatch, int value) {
  Send("missing_stars", {{"level", level},
                         {"stars", stars},
                         {"ad_watch", adWatch},
                         {"value", value},
                         {"virtual_currency_name", adWatch ? "ad" : "hc"}});
}

void LogLosingProgressionAction(Text action, int level, int hcAmount, int scAmount) {
  Send("play_on_popup_close", {{"action", action}, {"level", level}, {"hc_amount", hcAmount}, {"sc_amount", scAmount}});
}

// --- The story ------------------------------------------------------------------------------------------------------

void LogDlcUnlock(const Dlc& dlc) {
  Send("dlc_unlock", {{"girl", dlc.girl},
                      {"requirement_fulfilled1", dlc.girl},
                      {"requirement_fulfilled2", dlc.isUnlocked ? dlc.requiredGirl : ""},
                      {"paid", !dlc.isUnlocked}});
}

void LogGirlProgression(const AnalyticsFacts::Match& match) {
  const bool isUnlimited = Player().HasUnlimitedEnergy();
  Send("girl_progression", {{"girl", match.character.name},
                            {"last_level_finished", match.lastFinishedLevel},
                            {"unlocked_order", match.order},
                            {"unlocked_pictures", match.pictures},
                            {"premium", Ask(Facts().lastVisitedNpc).value_or(match.character).isVip},
                            {"vip_level_order", When(match.character.isVip, match.levelIndex)},
                            {"unlimited_energy", isUnlimited},
                            {"energy_amount", isUnlimited ? 0 : Player().Lives().CurrentLives()},
                            {"timegate_reached", match.timeGatesReached},
                            {"dlc", match.dlcIsUnlocked},
                            {"from_dlc", match.isRedirectedFromDlc}});
}

void LogTimeGateReachedEvent(Text actionTaken) {
  const auto match = Ask(Facts().currentMatch);
  if (!match || match->offLineUntil <= DeviceClock::UtcNow()) return;
  Send("timegate_reached", {{"length", match->timeGateDuration},
                            {"girl", match->character.name},
                            {"action", actionTaken},
                            {"count", match->timeGatesReached},
                            {"dlc", match->dlcIsUnlocked}});
}

void LogRoomProgressEvent(int taskCompletedIndex, int totalTasksCount, Text npcName) {
  Send("room_progress", {{"room_task", taskCompletedIndex}, {"room_goal", totalTasksCount}, {"girl", npcName}});
}

void LogRoomTaskPopupShown(int nextTaskToBeCompleted, Text npcName) {
  Send("room_task_popup_shown", {{"room_task", nextTaskToBeCompleted}, {"girl", npcName}});
}

void LogRoomTaskPopupClosed(int nextTaskToBeCompleted, Text npcName, bool closedInsteadOfOpened) {
  Send("room_task_popup_closed", {{"room_task", nextTaskToBeCompleted},
                                  {"girl", npcName},
                                  {"action", closedInsteadOfOpened ? "Closed" : "Opened"}});
}

void LogPuzzleCgEvent(int puzzlePieceId, int puzzleId, int piecesNeeded, int piecesCollected, Text source,
                      Text cgSource) {
  Send("puzzle_cg", {{"puzzle_piece_id", puzzlePieceId},
                     {"puzzle_id", puzzleId},
                     {"pieces_needed", piecesNeeded},
                     {"pieces_collected", piecesCollected},
                     {"source", NotEmpty(source)},
                     {"cg_source", cgSource}});
}

void LogAnimatedCgPieceCollected(int piece, Text animCg, int piecesUnlocked, Text source) {
  Send(
      "puzzle_collection",
      {{"puzzle_piece_id", piece}, {"main_puzzle", animCg}, {"puzzle_completion", piecesUnlocked}, {"source", source}});
}

void LogVoiceoverInteraction(Text source, Text girl, Text voiceoverId) {
  Send("voiceover_interaction", {{"source", source}, {"girl", girl}, {"voiceover_id", voiceoverId}});
}

// --- The season pass and the treasure -------------------------------------------------------------------------------

void LogPassLevelSubEvent(const SizzlePassReward& reward, int level, Text type) {
  const AnalyticsFacts::Season season = CurrentSeason();
  Send("pass_level", {{"passLevel", level},
                      {"type", type},
                      {"reward", EnumName(reward.Type())},
                      {"current_season", season.id},
                      {"seasons_participated", Player().SeasonsParticipatedCount()},
                      {"initial_duration", season.durationDays},
                      {"value", ValueOfPassReward(reward)}});
}

void LogPassLevelEvent(int level, const SizzlePassReward* free, const SizzlePassReward* sizzle) {
  if (free) LogPassLevelSubEvent(*free, level, "passFree");
  if (sizzle && CurrentSeason().isBought) LogPassLevelSubEvent(*sizzle, level, "passSizzle");
}

void LogPassSizzleUnlock() {
  const AnalyticsFacts::Season season = CurrentSeason();
  const DateTime today = DateTime(SecureTime::UtcNow()).ToLocal().Date().WithKind(season.startDate.GetKind());
  Send("pass_sizzleUnlock", {{"passLevel", season.level},
                             {"last_level_finished", Player().Level()},
                             {"current_season", season.id},
                             {"seasons_participated", Player().SeasonsParticipatedCount()},
                             {"day_unlock", (today - season.startDate.Date()) / std::chrono::days(1)},
                             {"days_participated", Player().DaysParticipatedInCurrentSeason()},
                             {"initial_duration", season.durationDays},
                             {"repurchases_count_total", Player().SeasonalSizzlePassPurchasedCount()},
                             {"repurchases_count_row", Player().SeasonalSizzlePassPurchasedInARowCount()}});
}

void LogPassProgress(int hearts) {
  const auto& holiday = Game::Instance().event;
  const bool isMultiplied = holiday && holiday->MultipliesHearts();
  Send("pass_progress",
       {{"value", hearts}, {"multiplier", isMultiplied ? std::optional(holiday->name) : std::nullopt}});
}

void LogPastSeasonRewardsAutoClaimed(bool sizzlePassPurchased, int seasonID, int seasonDurationInDays,
                                     int unclaimedRewardsFree, int unclaimedRewardsSizzle) {
  Send("pass_claimed", {{"sizzle_pass", sizzlePassPurchased},
                        {"unclaimed_rewards_free", unclaimedRewardsFree},
                        {"unclaimed_rewards_sizzle", unclaimedRewardsSizzle},
                        {"current_season", seasonID},
                        {"seasons_participated", Player().SeasonsParticipatedCount()},
                        {"initial_duration", seasonDurationInDays}});
}

void LogClaimSizzleTreasureRewardEvent(int rewardTier, Text currencySpent, int currencyAmount, Text rewards, int amount,
                                       int lastLevelWon, int timeGatesCount) {
  Send("sizzle_treasure_rewards", {{"reward_tier", rewardTier},
                                   {"currency_spent", currencySpent},
                                   {"value_currency", currencyAmount},
                                   {"rewards", rewards},
                                   {"amount", amount},
                                   {"last_level_finished", lastLevelWon},
                                   {"timegates_count", timeGatesCount}});
}

// --- Quests and live events -----------------------------------------------------------------------------------------

void LogEventProgressEvent(UtcTime firstUnlock, Text reward, int rewardDuration, int value, Text source, int streak) {
  Send("event_progress", {{"firstUnlock", firstUnlock.IsSet() ? firstUnlock.Unix() : 0},
                          {"reward", reward},
                          {"reward_duration", AboveZero(rewardDuration)},
                          {"value", value},
                          {"source", source},
                          {"streak", streak}});
}

void LogTaskEvent(Text requirementAction, int requirementAmount, int progress, Text reward, int rewardAmount,
                  int rewardMinutes, Text taskStatus, Text source) {
  Send("task_event", {{"task_requirement_action", requirementAction},
                      {"task_requirement_amount", requirementAmount},
                      {"task_progress", progress},
                      {"task_reward", reward},
                      {"task_reward_amount", rewardAmount},
                      {"task_reward_minutes", rewardMinutes},
                      {"task_status", taskStatus},
                      {"source", source}});
}

void LogRewardClaimedEvent(Text itemName, int value, Text source) {
  LogBoosterRewardClaimedEvent(itemName, value, source);
}

void LogRewardClaimedEvent(Text itemName, int value, Text source, int taskNumber, bool isAutoClaim, bool eventExpired,
                           Text requirementAction, int rewardDuration) {
  Send("reward_claimed", {{"item_name", itemName},
                          {"value", value},
                          {"source", source},
                          {"task_number", taskNumber},
                          {"claim_type", isAutoClaim ? "autoclaim" : "claim"},
                          {"event_expired", eventExpired},
                          {"task_requirement_action", requirementAction},
                          {"reward_duration", rewardDuration}});
}

void LogBoosterRewardClaimedEvent(Text itemName, int value, Text source, std::optional<Text> eventSource) {
  Send("reward_claimed",
       {{"item_name", itemName}, {"value", value}, {"source", source}, {"event_source", eventSource}});
}

void LogCalendarRewardStatusEvent(Text calendarType, Text rewardType, int amount, int streak, int dayCount, Text status,
                                  bool streakRetrieved, bool isBigReward) {
  Send("calendar_event", {{"calendar_type", calendarType},
                          {"reward_type", rewardType},
                          {"amount", amount},
                          {"streak", streak},
                          {"day_nr_in_calendar", dayCount},
                          {"status", status},
                          {"streak_revived", streakRetrieved ? "True" : "False"},
                          {"big_reward", isBigReward ? "True" : "False"}});
}

void LogCompetitionStart(int level, int betAmount, int betRetries, int botThreat) {
  Send("competition_start",
       {{"level", level}, {"bet_amount", betAmount}, {"bet_retries", betRetries}, {"bot_threat", botThreat}});
}

void LogCompetitionOutcome(int level, int betAmount, int betRetries, Text outcome, int botThreat) {
  Send("competition_outcome", {{"level", level},
                               {"bet_amount", betAmount},
                               {"bet_retries", betRetries},
                               {"outcome", outcome},
                               {"bot_threat", botThreat}});
}

void LogOfflinePopupEvent(Text questEventId) {
  constexpr Text kEventId = "offlinePopupEventId", kSeen = "offlinePopupSeen";
  const bool isSameEvent = Preferences::HasKey(kEventId) && Preferences::GetText(kEventId) == questEventId;
  const int seen = isSameEvent ? Preferences::GetInt(kSeen) + 1 : 1;
  Preferences::SetText(kEventId, questEventId);
  Preferences::SetInt(kSeen, seen);
  Send("offline_popup", {{"event_source", questEventId}, {"popup_seen", seen}});
}

// --- Advertising and offers -----------------------------------------------------------------------------------------

void LogAdWatchEvent(Text type, bool success, Text placement, Text girl) {
  Send("ad_watch_custom", {{"placement", placement},
                           {"success", success ? "true" : "false"},
                           {"girl", NotEmpty(girl)},
                           {"type", type},
                           {"ad_network", "ironSource"}});
}

void LogInterstitialStarted() {
  const auto conversations = Ask(Facts().conversations).value_or(AnalyticsFacts::Conversations());
  Send("interstitial_started", {{"number", Player().Level()},
                                {"HC_owned", Player().Coins()},
                                {"SC_owned", Player().SoftCurrency()},
                                {"girls_conversations", conversations.count},
                                {"girls_finished", conversations.completed},
                                {"timegates_reached", conversations.timeGatesReached},
                                {"level_completed", Player().Level()},
                                {"start_attempt", Player().LevelAttempt()}});
}

void LogAdImpression(Text platform, Text source, Text unitName, Text format, double value) {
  Send("ad_impression", {{"ad_platform", platform},
                         {"ad_source", source},
                         {"ad_unit_name", unitName},
                         {"ad_format", format},
                         {"value", value},
                         {"currency", "USD"}});
}

void LogCrossPromoClick(Text placement, Text girl) {
  Send("cross_promo_click", {{"placement", placement}, {"girl", NotEmpty(placement == "timegate" ? girl : "")}});
}

void LogOfferPopupEvent(Text source, Text offerShown, Text vipGirl, int lastLevelFinished) {
  const PopupHelperRecord record =
      Game::Instance().FirebaseOfferPopupHelper()->CountShowing({source, offerShown, vipGirl, lastLevelFinished});
  Send("offer_popup", {{"source", source},
                       {"offer_shown", NotEmpty(offerShown)},
                       {"offer_seen", record.OfferSeen},
                       {"vip_girl", NotEmpty(vipGirl)},
                       {"last_level_finished", When(lastLevelFinished != -1, lastLevelFinished)}});
}

void LogOfferPopupCloseEvent(Text source, Text offerShown, int justBoughtInstances, Text vipGirl,
                             int lastLevelFinished) {
  const PopupHelperRecord record = Game::Instance().FirebaseOfferPopupHelper()->CountClosing(
      {source, offerShown, vipGirl, lastLevelFinished}, justBoughtInstances);
  Send("offer_popup_close", {{"source", source},
                             {"offer_shown", NotEmpty(offerShown)},
                             {"offer_seen", record.OfferSeen},
                             {"bought_instances", record.BoughtInstances},
                             {"vip_girl", NotEmpty(vipGirl)},
                             {"last_level_finished", When(lastLevelFinished != -1, lastLevelFinished)}});
}

// --- Settings, support and the players' group -----------------------------------------------------------------------

void LogMenuOptions(const PlayerSettings& playerSettings) {
  const auto status = [](bool isOn) { return isOn ? "On" : "Off"; };
  Send("menu_options", {{"music_status", status(playerSettings.musicOn)},
                        {"sound_effects", status(playerSettings.sfxOn)},
                        {"notifications", status(playerSettings.notificationsOn)}});
}

void LogSurveyPopupResult(int surveyID, int shownCount, bool complete, std::span<const int> answer) {
  Send("survey_popup_shown", {{"popup_shown_count", shownCount}, {"survey_complete", complete ? "true" : "false"}});
  if (!complete) return;
  Send("survey_popup_complete",
       {{"survey_id", surveyID}, {"answers", ToJson(std::vector<int>(answer.begin(), answer.end()))}});
}

void LogSupportGifts(Text itemName, int value, Text state, std::optional<Text> interstitialStatus) {
  Send("support_gifts",
       {{"item_name", itemName}, {"value", value}, {"state", state}, {"interstitial_status", interstitialStatus}});
}

void LogResetProgress(Text state) { Send("reset_progress", {{"state", state}}); }
void LogDiscordTap(Text source) { Send("discord_tap", {{"source", source}}); }

void LogDiscordPopup(int popupSeen, bool discordButtonClicked) {
  Send("discord_popup", {{"popup_seen", popupSeen}, {"popup_outcome", discordButtonClicked ? "discord_tap" : "close"}});
}

}  // namespace Corvana::Casual::FirebaseHelper
