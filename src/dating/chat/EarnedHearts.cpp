#include "dating/chat/EarnedHearts.h"

#include "characters/messages/NpcMessages.h"
#include "config/RemoteConfigEvent.h"
#include "foundation/Game.h"
#include "pass/HeartMeter.h"
#include "pass/SizzlePassManager.h"
#include "platform/analytics/FirebaseHelper.h"

namespace Corvana::Casual {
namespace {

int HeartsSinceHerLastMessage(const PlayerNpcMessages& history) {
  int hearts = 0;
  const NpcMessageList& messages = history.Messages();
  for (auto said = messages.rbegin(); said != messages.rend() && !(*said)->IsFromNPC(); ++said) {
    if ((*said)->BranchMessageId() != 1) continue;
    for (const auto& answer : NpcMessages(history.Npc()).GetRewardMessageBranches((*said)->LevelId(), (*said)->Id())) {
      if (answer->Star() == (*said)->Star()) hearts += answer->rewardHearts;
    }
  }
  return hearts;
}

}  // namespace

EarnedHearts EarnedHearts::Credit(const PlayerNpcMessages& history) {
  Game& game = Game::Instance();
  if (!HeartMeter::IsCounting()) return {};
  const EarnedHearts earned{HeartsSinceHerLastMessage(history),
                            game.event && game.event->MultipliesHearts() ? game.event->heartMultiplier : 0};
  if (earned.Total() > 0) {
    ThePass().GrantHearts(earned.Total());
    FirebaseHelper::LogPassProgress(earned.Total());
    FirebaseHelper::LogEarnVirtualCurrencyEvent(earned.Total(), "chat", "heart");
  }
  return earned;
}

}  // namespace Corvana::Casual
