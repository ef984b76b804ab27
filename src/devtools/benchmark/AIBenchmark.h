// The computer player plays against itself, unattended: five results for each level of the duels' list, at each speed
// from 8 to 10 and each foresight from 1 to 10. What was scored lies in the level database, so that a run goes on where
// the last one stopped, also after a restart. It runs on a developer's device while auto-play is on.
//
//   Start -> the menu loads -> search -> duel -> its two results are saved -> MoveNext -> the menu loads ...
#pragma once

#include <memory>
#include <vector>

#include "data/levels/LevelVersion.h"
#include "level/duel/IChallengeNegotiator.h"
#include "online/NKRecords.h"

namespace Corvana::Casual {

class LevelPlay;

class AIBenchmark : public StagioBase {
 public:
  static AIBenchmark& Instance();
  static bool IsEnabled();
  bool IsDone() const;  // also when there is nothing to play

  void Start();                   // finds out what is still to be measured
  void MoveNext();                // the next level and settings that lack results
  void ContinueOnceMenuIsOpen();  // each time that the home side has loaded

  const std::shared_ptr<LevelVersion>& ForcePlayLevelVersion() const { return forcedLevelVersion; }
  float Speed() const { return speed; }
  float ForeSight() const { return foreSight; }
  int PlayCountCurrentSettings() const { return playCount; }
  NKPlayer GetPlayer(bool isLocal) const;

  // In place of the search for an opponent: two computer players. There is no duel once the run is done.
  std::unique_ptr<IChallengeNegotiator> MakeSearch(const DuelWish& wish) const;

 private:
  static constexpr float kMinSpeed = 8, kMaxSpeed = 10, kMinForeSight = 1, kMaxForeSight = 10;
  static constexpr int kMaxPlayCount = 5;

  bool FindSettingsToPlay(const LevelVersion& levelVersion);
  void OnDuelFinished(const LevelPlay& level);

  float speed = kMaxSpeed, foreSight = kMaxForeSight;
  int playCount = 60;
  std::shared_ptr<LevelVersion> forcedLevelVersion;
  std::vector<std::shared_ptr<LevelVersion>> levelVersionList;
  size_t levelListIndexPosition = 0;
};

}  // namespace Corvana::Casual
