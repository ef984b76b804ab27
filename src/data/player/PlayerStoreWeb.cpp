#include "data/player/PlayerStoreWeb.h"

#include <charconv>
#include <type_traits>

#include "data/database/DatabaseSettings.h"
#include "engine/base/AES.h"
#include "engine/base/Errors.h"
#include "engine/base/Log.h"
#include "engine/base/Preferences.h"

namespace Corvana::Casual {
using namespace Engine;
namespace {

constexpr char kInitializedKey[] = "init";
constexpr char kPendingCoinsKey[] = "playerCoinsP";
constexpr char kFirstDuelMoveKey[] = "completedFirstMultiplayerMove";
constexpr char kIssuedChallengesKey[] = "issuedChallengeCount";

std::string TutorialKey(int tutorial) { return "completedTutorial" + std::to_string(tutorial); }
std::string ScoreKey(int level) { return "l" + std::to_string(level); }

}  // namespace

std::string PlayerStoreWeb::GetValueString(std::string_view key) {
  const std::string kept = Preferences::GetText(key);
  try {
    return kept.empty() ? "" : AES::Decrypt(kept, DatabaseSettings::DatabaseKey());
  } catch (const FormatError&) {
    return "";
  }
}

void PlayerStoreWeb::SaveValueString(std::string_view key, std::string_view value) {
  Preferences::SetText(key, AES::Encrypt(value, DatabaseSettings::DatabaseKey()));
}

template <class T>
T PlayerStoreWeb::Read(std::string_view key) {
  const std::string text = GetValueString(key);
  if constexpr (std::is_same_v<T, std::string>) {
    return text;
  } else {
    T number = 0;
    const char* end = text.data() + text.size();
    return std::from_chars(text.data(), end, number).ptr == end ? number : 0;
  }
}
template int PlayerStoreWeb::Read(std::string_view);
template int64_t PlayerStoreWeb::Read(std::string_view);
template std::string PlayerStoreWeb::Read(std::string_view);

bool PlayerStoreWeb::CompletedTutorial(int tutorial) const { return Preferences::HasKey(TutorialKey(tutorial)); }

void PlayerStoreWeb::SetCompletedTutorial(int tutorial) {
  if (!CompletedTutorial(tutorial)) Preferences::SetInt(TutorialKey(tutorial), 1);
}

int PlayerStoreWeb::GetPlayerLevelScore(int level) const { return Read<int>(ScoreKey(level)); }
void PlayerStoreWeb::SetPlayerLevelScore(int level, int score) { Write(ScoreKey(level), score); }

bool PlayerStoreWeb::IsInitialized() const { return Preferences::HasKey(kInitializedKey); }

void PlayerStoreWeb::Initialize() {
  SaveRegenerateTimeStamp(0);
  SaveLives(0);
  SaveCoins(0);
  Write(kInitializedKey, "true");
}

void PlayerStoreWeb::RemoveLoginDetails() {
  Preferences::Delete("userName");
  Preferences::Delete("password");
}

int PlayerStoreWeb::GetPendingCoinChanges() const { return Read<int>(kPendingCoinsKey); }
void PlayerStoreWeb::AddPendingCoinChanges(int coins) {
  Write(kPendingCoinsKey, int64_t{GetPendingCoinChanges()} + coins);
}
void PlayerStoreWeb::ResetPendingCoinChanges() { Write(kPendingCoinsKey, int64_t{0}); }

void PlayerStoreWeb::SetAskForReviewIsPending(bool pending) {
  const auto word = [](bool value) { return std::string(value ? "True" : "False"); };
  Log::Info("askForReviewIsPending = " + word(askForReviewIsPending));
  Log::Info("set askForReviewIsPending to " + word(pending));
  askForReviewIsPending = pending;
}

bool PlayerStoreWeb::GetCompletedFirstMultiplayerMove() const { return Preferences::HasKey(kFirstDuelMoveKey); }

void PlayerStoreWeb::SetCompletedFirstMultiplayerMove() {
  if (!GetCompletedFirstMultiplayerMove()) Preferences::SetText(kFirstDuelMoveKey, "True");
}

int PlayerStoreWeb::GetIssuedChallengeCount() const { return Preferences::GetInt(kIssuedChallengesKey); }
void PlayerStoreWeb::SetIssuedChallengeCount(int count) { Preferences::SetInt(kIssuedChallengesKey, count); }

void PlayerStoreWeb::Clear() { Preferences::DeleteAll(); }

}  // namespace Corvana::Casual
