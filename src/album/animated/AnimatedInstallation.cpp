#include "album/animated/AnimatedInstallation.h"

#include "album/animated/AnimatedCgManager.h"
#include "events/flash/FlashEventManager.h"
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

std::vector<int> RunningPrizes() {
  std::vector<int> pictures = PrizesOf(Game::Instance().QuestEventManager()->GetAllActiveEvents());
  const auto flash = Game::Instance().FlashEventManager()->GetActiveEvent();
  if (flash && flash->event.reward) pictures.push_back(flash->event.reward->animCgId);
  return pictures;
}

std::vector<int> PastPrizes() {
  return PrizesOf(Game::Instance().QuestEventManager()->GetAllExpiredEventsEvenIfNotSeenByPlayer());
}

void StartAnimatedPictures(AnimatedCgManager& pictures) {
  pictures.runningPrizes = RunningPrizes;
  pictures.pastPrizes = PastPrizes;
  Game::Instance().FlashEventManager()->onEventChanged.Add(&pictures, [&pictures] { pictures.AddMissingPictures(); });
  pictures.Load();
}

}  // namespace

void InstallAnimatedPictures(Game& game) {
  game.AnimatedCgManager.Install(
      {.make = [] { return std::make_shared<AnimatedCgManager>(); }, .start = StartAnimatedPictures});
  game.Menu()->AddStart(MenuStart::AnimatedCgManager, [&game] { game.AnimatedCgManager()->Init(); });
}

}  // namespace Corvana::Casual
