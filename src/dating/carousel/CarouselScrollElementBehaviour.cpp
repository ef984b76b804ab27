#include "dating/carousel/CarouselScrollElementBehaviour.h"

#include <algorithm>
#include <cmath>

#include "characters/CarouselMenuManager.h"
#include "characters/PlayerNpcMatches.h"
#include "foundation/Game.h"

namespace Corvana::Casual {

COMPONENT(CarouselScrollElementBehaviour)

void CarouselScrollElementBehaviour::Describe(Binder& b) {
  using Cell = CarouselScrollElementBehaviour;
  FIELDS(Cell, body, avatarImage, textName, lockImage, notificationImage, premiumLook);
  OPERATIONS(Cell, ButtonClicked);
}

void CarouselScrollElementBehaviour::ScrollCellIndex(int index) {
  using enum ECarouselMenuTextureType;
  Game& game = Game::Instance();
  const CarouselMenuManager& carousel = *game.CarouselMenuManager();
  scrollIndex = index;
  realIndex = carousel.GetRealIndexFromIndex(index);
  const Npc& npc = carousel.GetNpcByIndex(realIndex);
  const bool locked = CarouselMenuManager::IsLocked(npc);
  lockImage->SetActive(locked);
  notificationImage->SetActive(!locked && !game.PlayerNpcMatches()->ContainsNpc(&npc));
  premiumLook->SetActive(npc.IsVip());
  const bool isObscured = locked && carousel.LockedProfileShouldBeObscured();
  avatarImage->ShowPicture(carousel.GetNpcTextureByIndex(realIndex, isObscured ? fullblur : profile));
  textName->text = FormatIndexed("{0}, {1}", npc.Name(), npc.Age());
}

// The cells grow towards the centre.
void CarouselScrollElementBehaviour::LateUpdate() {
  constexpr float kScaleAtTheSides = 0.86f;
  const float distance = std::min(std::abs(Owner().Position().x) / Owner().Size().x, 1.0f);
  body->SetScale(Lerp(1.0f, kScaleAtTheSides, distance));
}

void CarouselScrollElementBehaviour::ScrollSnappedToThisObject(int index) {
  Game::Instance().CarouselMenuManager()->ShowNpc(realIndex, index, false);
}

void CarouselScrollElementBehaviour::ButtonClicked() {
  Game::Instance().CarouselMenuManager()->ShowNpc(realIndex, scrollIndex, true);
}

}  // namespace Corvana::Casual
