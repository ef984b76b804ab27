#include "store/Installation.h"

#include "foundation/Game.h"
#include "menus/Menu.h"
#include "store/CurrencyPacks.h"
#include "store/PopupHowToWinCoinsBehaviour.h"
#include "store/ScreenBuyMoreCoinsBehaviour.h"

namespace Corvana::Casual {

void InstallStore(Game& game) {
  SetCurrencyPackDeliveries();
  Menu& menu = *game.Menu();
  menu.AddScreen(MenuStep::Offers, menu.screenBuyMoreCoinsBehaviour,
                 {.bundle = "home", .blueprint = "screenBuyMoreCoins", .canvas = 2, .isKept = Menu::Always});
  menu.AddScreen(MenuStep::SwipeUI, menu.popupHowToWinCoinsBehaviour, {"home", "popupHowToWinCoins", 0});
}

}  // namespace Corvana::Casual
