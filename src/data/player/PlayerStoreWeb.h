// Small values of the player on this device: finished tutorials, best scores, what the rating prompt counts, ids of
// services. Most are kept encrypted; one that is missing or can't be decrypted reads as 0 or as an empty text. They
// reach the disk with the preference store's next flush.
#pragma once

#include <cstdint>
#include <string>
#include <string_view>

namespace Corvana::Casual {

class PlayerStoreWeb {
 public:
  bool CompletedTutorial(int tutorial) const;
  void SetCompletedTutorial(int tutorial);
  int GetPlayerLevelScore(int level) const;
  void SetPlayerLevelScore(int level, int score);
  int GetHighestCompletedLevel() const { return Read<int>("HighestCompletedLevel"); }  // nothing writes it

#define ENCRYPTED(Type, Getter, Setter, key)      \
  Type Getter() const { return Read<Type>(key); } \
  void Setter(const Type& value) { Write(key, value); }

  // The rating prompt: how often it was shown, and the wins since.
  ENCRYPTED(int, AskedForRating, SetAskedForRating, "askedForRating")
  ENCRYPTED(int, WonSPLevelsSinceLastRating, SetWonSPLevelsSinceLastRating, "wonSPLevelsSinceLastRating")
  ENCRYPTED(int, WonMPLevelsSinceLastRating, SetWonMPLevelsSinceLastRating, "wonMPLevelSinceLastRating")

  // An account on the device alone. The game's own lives and balances are those of the profile, GameSparksPlayer.
  ENCRYPTED(int, GetNumberOfLives, SaveLives, "playerLives")
  ENCRYPTED(int64_t, GetRegenerateFromTimeStamp, SaveRegenerateTimeStamp, "regenerateTimeStamp")
  ENCRYPTED(int, GetNumberOfCoins, SaveCoins, "playerCoins")
  ENCRYPTED(int, GetBackendHighestLevelSync, SaveBackendHighestLevelSync, "backendHighestLevelSync")
  ENCRYPTED(int64_t, GetBackendSyncTimeStamp, SaveBackendSyncTimeStamp, "backendLastSync")
  ENCRYPTED(std::string, GetUserName, SetUserName, "userName")
  ENCRYPTED(std::string, GetPassword, SetPassword, "password")
  ENCRYPTED(std::string, GetLinkEngineUserID, SetLinkEngineUserID, "linkEngineUserID")
  ENCRYPTED(std::string, GetRemoteNotificationUserID, SetRemoteNotificationUserID, "remoteNotificationUserID")
#undef ENCRYPTED
  bool IsInitialized() const;
  void Initialize();                  // no lives, no gems
  void RemoveLoginDetails();          // user name and password
  int GetPendingCoinChanges() const;  // not yet sent to the server
  void AddPendingCoinChanges(int coins);
  void ResetPendingCoinChanges();

  bool AskForReviewIsPending() const { return askForReviewIsPending; }  // forgotten when the app ends
  void SetAskForReviewIsPending(bool pending);

  // Duels.
  bool GetCompletedFirstMultiplayerMove() const;
  void SetCompletedFirstMultiplayerMove();
  int GetIssuedChallengeCount() const;
  void SetIssuedChallengeCount(int count);

  static std::string GetValueString(std::string_view key);  // decrypted
  static void SaveValueString(std::string_view key, std::string_view value);
  void Clear();  // every value of the preference store, those of other features too

 private:
  template <class T>
  static T Read(std::string_view key);  // for the three types above
  static void Write(std::string_view key, int64_t value) { SaveValueString(key, std::to_string(value)); }
  static void Write(std::string_view key, std::string_view value) { SaveValueString(key, value); }

  bool askForReviewIsPending = false;
};

}  // namespace Corvana::Casual
