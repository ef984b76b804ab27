// How the two sides of a duel come together. The search screen (duels/search/) says what the player wants, starts the
// negotiation, and is told its one outcome: a record that the level can start with, with its arena and
// duelPosition, or that there is no duel.
#pragma once

#include <memory>
#include <vector>

#include "data/levels/LevelVersion.h"
#include "engine/base/Observers.h"
#include "online/GameSparksChallenge.h"

namespace Corvana::Casual {

class Arena;

struct DuelWish {
  const Arena* arena = nullptr;
  int boosterId = 1;                           // the charge booster that the player brings, and stakes
  std::shared_ptr<LevelVersion> levelVersion;  // chosen for this duel
  LevelVersions filteredLevelVersionsList;     // all that would have done
  bool forceLocalPlayerFirstMove = false;
};

class IChallengeNegotiatorObserver : public Engine::Observer {
 public:
  virtual void OnChallengeIsReady(std::shared_ptr<GameSparksChallenge> challenge) = 0;
  virtual void OnChallengeNegotiationFailed() = 0;
};

class IChallengeNegotiator {
 public:
  virtual ~IChallengeNegotiator() = default;  // ends it: the observer hears nothing more
  virtual void StartNegotiation(IChallengeNegotiatorObserver& observer) = 0;
};

}  // namespace Corvana::Casual
