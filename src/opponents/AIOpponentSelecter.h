// Chooses a computer player who is about as strong as the player should meet. The game server holds how strong that is,
// duel after duel, compared with the player (the cycle), and what a computer player of each foresight scores on a
// level.
//
// It only works where the installation wants it ("opponentsByStrength"). Everywhere else it has no answer, and a guest
// plays.
#pragma once

#include <functional>
#include <memory>
#include <optional>
#include <string>
#include <vector>

#include "board/ILevelPlayObserver.h"
#include "online/NKRecords.h"
#include "online/NakamaManagerBehaviour.h"
#include "opponents/MatchResult.h"

namespace Corvana::Casual {

class Arena;
class GameSparksPlayer;
class LevelVersion;

class AIOpponentSelecter : public StagioBase, private INakamaManagerObserver, private ILevelPlayObserver {
 public:
  static constexpr const char* kCycleAIUserId = "cycleAI";
  using OnAIOpponentSelected = std::function<void(std::shared_ptr<GameSparksPlayer> player)>;

  static AIOpponentSelecter& Instance();
  void Init();  // with the menu; from then on it hears of connections and of duels, where it is wanted

  // Needs the connection. Each selection gets exactly one answer: a player, or none. A new one ends the last.
  void SelectAIPlayer(const LevelVersion& levelVersion, const Arena& arena, OnAIOpponentSelected whenSelected);
  float StrengthMultiplier() const { return strengthMultiplier; }  // of the last player that was selected

 private:
  struct PlayerStrength {
    std::string levelVersionGuid;
    int score = 0;  // the player's average there
  };
  void AfterConnected() override;
  void OnGameFinished(bool fullMatchCompleted) override;
  void RecordResult();

  void GetAICycle();
  void OnAICycle(const std::string& reply);
  void GetPlayerLastMatches();
  void MeasurePlayer();
  void GetScoresOfLevels();
  void ChooseReference(const std::vector<NKStorageRecord>& records);
  void GetAIStrength();
  void OnAIStrength(const std::string& reply);
  std::shared_ptr<GameSparksPlayer> MakePlayer(int foreSight) const;
  void ReportSelected(const MatchResult& chosen, bool smartEnoughAINotFound) const;
  void Answer(std::shared_ptr<GameSparksPlayer> player);
  template <class Use>
  void UseReply(Use use);  // one that can't be read ends the selection

  bool isAttached = false;
  std::vector<float> strengthCycle;
  bool isFetchingCycle = false;
  int getCycleAttempts = 0, getPlayerLastMatchesAttempts = 0;
  std::optional<MatchResultSet> matchesLast;  // none until it was read: what is stored must not be lost

  // --- The selection
  Lifetime selection;  // late answers to an earlier one are dropped
  OnAIOpponentSelected opponentSelectedCallback;
  bool waitsForMatches = false, waitsForCycle = false;
  std::string levelVersionGuid;
  const Arena* arena = nullptr;
  std::optional<MatchResultSet> currentLevelVersionResultSet;  // of the player; likewise
  PlayerStrength playerStrength;
  float strengthMultiplier = 0;
};

}  // namespace Corvana::Casual
