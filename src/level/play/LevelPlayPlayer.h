// A side of the level: who it is, what it has scored, and where its moves come from.
#pragma once

#include <memory>

#include "data/player/GameSparksPlayer.h"
#include "foundation/StagioBase.h"
#include "level/play/IMoveGenerator.h"

namespace Corvana::Casual {

class LevelPlayPlayer : public StagioBase {
 public:
  LevelPlayPlayer(std::shared_ptr<GameSparksPlayer> player, int totalTurns,
                  std::unique_ptr<IMoveGenerator> moveGenerator);

  GameSparksPlayer& Player() const { return *player; }
  bool IsOnline() const { return player->IsOnline(); }  // a person on another device
  IMoveGenerator& MoveGenerator() const { return *moveGenerator; }
  int Score() const { return score; }
  void SetScore(int value) { score = value; }
  int TurnsRemaining() const { return turnsRemaining; }
  void SetTurnsRemaining(int value) { turnsRemaining = value; }
  std::shared_ptr<class IBooster> booster;  // a duel's charge booster, once something gives it one

 private:
  std::shared_ptr<GameSparksPlayer> player;
  std::unique_ptr<IMoveGenerator> moveGenerator;
  int score = 0;
  int turnsRemaining = 0;
};

}  // namespace Corvana::Casual
