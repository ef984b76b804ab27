#include "album/animated/AnimatedInstallation.h"

#include "album/animated/AnimatedCgManager.h"
#include "foundation/Game.h"
#include "menus/Menu.h"
#include "quests/QuestEventManager.h"

namespace Corvana::Casual {

namespace {

std::vector<int> PrizesOf(const std::vector<PlayerQuestEvent*>& events) {
  std::vector<int> pictures;
  for (const PlayerQuestEvent* event : events) {
    if (event->questEvent.reward) pictures.push_back(event->questEvent.reward->animCgId);
  }
  return pictures;
}

void StartAnimatedPictures(AnimatedCgManager& pictures) {
  if (QuestEventManager* events = Game::Instance().QuestEventManager()) {
    pictures.runningPrizes = [events] { return PrizesOf(events->GetAllActiveEvents()); };
    pictures.pastPrizes = [events] { return PrizesOf(events->GetAllExpiredEventsEvenIfNotSeenByPlayer()); };
  }
  pictures.Load();
}

}  // namespace

void InstallAnimatedPictures(Game& game) {
  game.AnimatedCgManager.Install(
      {.make = [] { return std::make_shared<AnimatedCgManager>(); }, .start = StartAnimatedPictures});
  game.Menu()->AddStart(MenuStart::AnimatedCgManager, [&game] { game.AnimatedCgManager()->Init(); });
}

}  // namespace Corvana::Casual
