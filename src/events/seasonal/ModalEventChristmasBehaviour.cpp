#include "events/seasonal/ModalEventChristmasBehaviour.h"

#include "config/RemoteConfigEvent.h"
#include "engine/assets/Library.h"
#include "engine/draw/Sprite.h"
#include "foundation/Game.h"
#include "menus/Menu.h"
#include "online/CountDownBehaviour.h"

namespace Corvana::Casual {

COMPONENT(ModalEventChristmasBehaviour)

void ModalEventChristmasBehaviour::Describe(Binder& b) {
  using Modal = ModalEventChristmasBehaviour;
  FIELDS(Modal, eventCountdown, picture, title, hearts, heartsText);
  OPERATIONS(Modal, OnClickButtonClose);
}

void ModalEventChristmasBehaviour::ShowIfDue() {
  const auto event = Game::Instance().event;
  if (!event || !event->IsActive() || event->showPopupOnStartup != 1) return;
  Menu& menu = *Game::Instance().Menu();
  if (auto* modal = menu.MakeIfAbsent(menu.modalEventChristmasBehaviour, {"home", "modalEventChristmas", 1}))
    modal->Show();
}

// An event that is newer than the game's art and texts keeps the template's own.
void ModalEventChristmasBehaviour::Show() {
  const RemoteConfigEvent& event = *Game::Instance().event;
  if (!popUp.Show([this] { OnClickButtonClose(); })) return;
  if (const std::string name = event.NameLocalized(); !name.empty()) title->text = name;
  if (const auto art = Library::Find<Sprite>(event.name)) picture->SetSprite(art);
  hearts->SetActive(event.heartMultiplier > 0);
  heartsText->SetParameter(std::to_string(event.heartMultiplier));
  eventCountdown->Configure(event.end, popUp.WhileVisible([this] { OnClickButtonClose(); }), true);
}

}  // namespace Corvana::Casual
