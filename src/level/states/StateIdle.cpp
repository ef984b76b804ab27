#include "level/states/StateIdle.h"

#include "events/competitions/CompetitionManager.h"
#include "foundation/Game.h"

namespace Corvana::Casual {

void StateIdle::Enter(IStateMachine&) {
  if (CompetitionManager* competition = Game::Instance().CompetitionManager())
    competition->RestartBotAutoAdvanceTimer();
}

void StateIdle::UpdateState(IStateMachine&) {
  CompetitionManager* competition = Game::Instance().CompetitionManager();
  if (!competition) return;
  competition->CheckChallengeDuration();
  competition->AutoAdvanceCompetitionBotIfNeeded();
}

}  // namespace Corvana::Casual
