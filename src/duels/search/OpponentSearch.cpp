#include "duels/search/OpponentSearch.h"

#include "boosters/charge/BoosterCollection.h"
#include "engine/scene/Node.h"
#include "foundation/AppSettings.h"
#include "foundation/FastRandom.h"
#include "foundation/Game.h"

namespace Corvana::Casual {

namespace {

// Until players can be found: the computer steps in.
class ComputerSearch : public StagioBase, public IChallengeNegotiator {
 public:
  explicit ComputerSearch(const DuelWish& wish) : wish(wish) {}

  void StartNegotiation(IChallengeNegotiatorObserver& observer) override {
    Game::Instance().StepletExecuter()->DelayedCallback(
        Seconds(0.7), WhileAlive(this, [this, &observer] { observer.OnChallengeIsReady(MakeChallenge()); }));
  }

 private:
  std::shared_ptr<GameSparksChallenge> MakeChallenge() const {
    Game& game = Game::Instance();
    auto opponent = std::make_shared<GameSparksPlayer>("AIFalse", "Guest");
    opponent->SetSpeed(8);
    opponent->SetForeSight(6);
    auto challenge = std::make_shared<GameSparksChallenge>();
    challenge->challenger = game.LocalPlayer.Share();
    challenge->challenged = {opponent};
    challenge->challengeId = "AIchallenge";
    challenge->challengerBooster = GameSparksChallengeBooster{wish.boosterId, 0};
    challenge->challengedBooster = GameSparksChallengeBooster{game.BoosterCollection()->GetRandomBoosterType().id, 0};
    challenge->arena = wish.arena;
    challenge->duelPosition = wish.levelVersion->Position();
    challenge->levelVersionGUID = wish.levelVersion->LevelVersionGUID().ToText();
    challenge->isRanked = true;
    challenge->seed = FastRandom().NextInt();
    challenge->turns = AppSettings::Current().multiplayerPlayTurns;
    challenge->moves = AppSettings::Current().multiplayerPlayMovesPerTurn;
    challenge->ChooseFirstMovePlayer();
    return challenge;
  }

  DuelWish wish;
};

}  // namespace

std::unique_ptr<IChallengeNegotiator> MakeOpponentSearch(const DuelWish& wish) {
  return std::make_unique<ComputerSearch>(wish);
}

}  // namespace Corvana::Casual
