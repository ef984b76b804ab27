#include "data/player/PlayerStoreWeb.h"

#include "data/database/DatabaseSettings.h"
#include "engine/base/AES.h"
#include "engine/base/Data.h"
#include "engine/base/Errors.h"
#include "engine/base/Log.h"
#include "engine/base/Preferences.h"

namespace Corvana::Casual {
using namespace Engine;
namespace {

constexpr char kAskedForRating[] = "askedForRating";
constexpr char kWonSPLevels[] = "wonSPLevelsSinceLastRating";
constexpr char kWonMPLevels[] = "wonMPLevelSinceLastRating";

std::string TutorialKey(int tutorial) { return "completedTutorial" + std::to_string(tutorial); }
std::string ScoreKey(int level) { return "l" + std::to_string(level); }

int ReadNumber(const std::string& key) {
  const std::string kept = Preferences::GetText(key);
  if (kept.empty()) return 0;
  try {
    return static_cast<int>(Data(AES::Decrypt(kept, DatabaseSettings::DatabaseKey())).Whole());
  } catch (const FormatError&) {
    return 0;
  }
}

void KeepNumber(const std::string& key, int number) {
  Preferences::SetText(key, AES::Encrypt(std::to_string(number), DatabaseSettings::DatabaseKey()));
}

}  // namespace

bool PlayerStoreWeb::CompletedTutorial(int tutorial) const { return Preferences::HasKey(TutorialKey(tutorial)); }

void PlayerStoreWeb::SetCompletedTutorial(int tutorial) {
  if (!CompletedTutorial(tutorial)) Preferences::SetInt(TutorialKey(tutorial), 1);
}

int PlayerStoreWeb::GetPlayerLevelScore(int level) const { return ReadNumber(ScoreKey(level)); }
void PlayerStoreWeb::SetPlayerLevelScore(int level, int score) { KeepNumber(ScoreKey(level), score); }

int PlayerStoreWeb::AskedForRating() const { return ReadNumber(kAskedForRating); }
void PlayerStoreWeb::SetAskedForRating(int times) { KeepNumber(kAskedForRating, times); }
int PlayerStoreWeb::WonSPLevelsSinceLastRating() const { return ReadNumber(kWonSPLevels); }
void PlayerStoreWeb::SetWonSPLevelsSinceLastRating(int levels) { KeepNumber(kWonSPLevels, levels); }
int PlayerStoreWeb::WonMPLevelsSinceLastRating() const { return ReadNumber(kWonMPLevels); }
void PlayerStoreWeb::SetWonMPLevelsSinceLastRating(int duels) { KeepNumber(kWonMPLevels, duels); }

void PlayerStoreWeb::SetAskForReviewIsPending(bool pending) {
  const auto word = [](bool truth) { return std::string(truth ? "True" : "False"); };
  Log::Info("askForReviewIsPending = " + word(askForReviewIsPending));
  Log::Info("set askForReviewIsPending to " + word(pending));
  askForReviewIsPending = pending;
}

void PlayerStoreWeb::Clear() { Preferences::DeleteAll(); }

}  // namespace Corvana::Casual
