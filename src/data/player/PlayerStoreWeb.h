// Small values of the player on this device: finished tutorials, best scores, what the rating prompt counts. Scores and
// counts are kept encrypted; one that can't be decrypted reads as missing.
#pragma once

#include <string>

namespace Corvana::Casual {

class PlayerStoreWeb {
 public:
  bool CompletedTutorial(int tutorial) const;
  void SetCompletedTutorial(int tutorial);

  int GetPlayerLevelScore(int level) const;  // 0 for a level without one
  void SetPlayerLevelScore(int level, int score);

  // Since the last rating prompt, but for the first, which counts the prompts.
  int AskedForRating() const;
  void SetAskedForRating(int times);
  int WonSPLevelsSinceLastRating() const;
  void SetWonSPLevelsSinceLastRating(int levels);
  int WonMPLevelsSinceLastRating() const;
  void SetWonMPLevelsSinceLastRating(int duels);

  bool AskForReviewIsPending() const { return askForReviewIsPending; }  // forgotten when the app ends
  void SetAskForReviewIsPending(bool pending);

  void Clear();  // every value of the preference store, those of other features too

 private:
  bool askForReviewIsPending = false;
};

}  // namespace Corvana::Casual
