#include "dating/carousel/CarouselBottomTabNotificationBehaviour.h"

#include "characters/CarouselMenuManager.h"
#include "data/player/GameSparksPlayer.h"
#include "foundation/Game.h"

namespace Corvana::Casual {

COMPONENT(CarouselBottomTabNotificationBehaviour)

void CarouselBottomTabNotificationBehaviour::Describe(Binder& b) {
  FIELDS(CarouselBottomTabNotificationBehaviour, badge, girlImage, vipOutlineImage, numberMask, textAmount,
         standardColor, vipColor);
}

Steplet CarouselBottomTabNotificationBehaviour::ShowCarouselNotificationWhenReady() {
  co_await EndOfFrame();
  if (!CarouselMenuManager::IsOn()) co_return;
  Game& game = Game::Instance();
  while (!game.CarouselMenuManager()->IsDataReady()) co_await Seconds(0.5);
  game.PlayerNpcMatches()->Attach(*this);
  Refresh();
}

void CarouselBottomTabNotificationBehaviour::Refresh() {
  Game& game = Game::Instance();
  const std::vector<const Npc*> waiting = game.CarouselMenuManager()->GetListOfUnlockedNpc(game.LocalPlayer()->Level());
  badge->SetActive(!waiting.empty());
  if (waiting.empty()) return;
  girlImage->ShowPicture(CarouselMenuManager::GetNpcTexture(*waiting.back(), ECarouselMenuTextureType::avatar));
  vipOutlineImage->colour = waiting.back()->IsVip() ? vipColor : standardColor;
  numberMask->SetActive(waiting.size() >= 2);
  textAmount->text = FormatIndexed("+{0}", waiting.size() - 1);
}

}  // namespace Corvana::Casual
