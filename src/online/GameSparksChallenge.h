// What a level is started with: who plays, which level, how many turns and moves. Without a challenged player it is a
// single-player level; with one, a duel. It lives in memory only.
#pragma once

#include <cstdint>
#include <functional>
#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "data/player/GameSparksPlayer.h"
#include "foundation/StagioBase.h"

namespace Corvana::Casual {

// The charge booster that a side brings into a duel. As text "2.0": its id and its charge.
struct GameSparksChallengeBooster {
  int boosterID = 0;
  int charge = 0;

  static GameSparksChallengeBooster FromFactoryTag(std::string_view tag);  // throws FormatError
  std::string FactoryTag() const;
};

class Arena;

class GameSparksChallenge : public StagioBase {
 public:
  using Player = std::shared_ptr<GameSparksPlayer>;

  // The local player's next try at a level, as the play buttons start it.
  static std::shared_ptr<GameSparksChallenge> ForSinglePlayer(const std::string& levelVersionGUID, int levelPosition,
                                                              int moves);
  // The level after the last one that the player has won; at the end of the list, its last one. When it can't be read
  // the record names no version, and the loader tells the player. A database without any playable level is replaced.
  static std::shared_ptr<GameSparksChallenge> ForNextLevel();
  static std::shared_ptr<GameSparksChallenge> ForLevelAfter(int position);  // the first that can be played, or none
  static int HighestPosition();                                             // of the current list; 0 for an empty one

  Player challenger;
  std::vector<Player> challenged;  // the first one is the opponent
  std::vector<Player> accepted;    // who has joined the match on the server
  std::string challengeId;         // of that match; "AIchallenge" against a computer player
  std::string state;               // "ISSUED", once a service of challenges has it
  int64_t timeStamp = 0;           // there

  std::shared_ptr<class DuelConnection> connection;  // to an opponent on another device, until the duel takes it

  const Arena* arena = nullptr;  // that a duel is played in
  std::string levelVersionGUID;
  int levelPosition = 0;  // in the level list; 0 for duels and for levels that are on no list
  int bonusNumber = 0;    // of the day, for a level of the daily basket, which has the position of the last level
  int duelPosition = 0;   // in the list of duels, whose first two are lessons
  int32_t seed = 0;       // of the level's dice, the same for both sides; 0 leaves them to chance
  int turns = 1;          // of each side
  int moves = 0;          // in each turn
  bool isRanked = false;

  // Set for a duel of two computer players, who only try out how strong they are: it counts for nobody, and this is
  // called in place of the result screen.
  std::function<void(const class LevelPlay&)> whenTrialIsOver;
  bool IsTrial() const { return whenTrialIsOver != nullptr; }

  std::string firstMovePlayerId;
  int challengerArenaLevelIndex = 0;
  std::optional<GameSparksChallengeBooster> challengerBooster, challengedBooster;

  bool IsMultiplayer() const { return !challenged.empty(); }
  Player LocalPlayer() const;
  Player RemotePlayer() const;  // only of a duel
  std::optional<GameSparksChallengeBooster>& LocalPlayerBooster();
  std::optional<GameSparksChallengeBooster>& RemotePlayerBooster();

  void ChooseFirstMovePlayer();  // a coin decides between two people; else the local player begins
  bool NextPlayerIsLocalPlayer() const { return firstMovePlayerId == LocalPlayer()->UserId(); }

 private:
  bool LocalPlayerIsChallenger() const;
};

}  // namespace Corvana::Casual
