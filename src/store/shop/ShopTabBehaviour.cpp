#include "foundation/Game.h"
#include "menus/Menu.h"
#include "online/CountDownBehaviour.h"
#include "online/cache/NKCache.h"
#include "store/offers/StarterPack.h"
#include "store/shop/ScreenShopBehaviour.h"

namespace Corvana::Casual {

// The shop's button in the tab bar: the starter pack's countdown in place of its icon, and a "!" while a video pays.
class ShopTabBehaviour : public StagioBaseComponent {
 public:
  void Update();
  static void Describe(Binder& b);

 private:
  Ref<Node> shopIconImage, starterPackLook, exclamationMarkShop;
  Ref<CountDownBehaviour> starterPackCountdown;
};

COMPONENT(ShopTabBehaviour)

void ShopTabBehaviour::Describe(Binder& b) {
  FIELDS(ShopTabBehaviour, shopIconImage, starterPackLook, starterPackCountdown, exclamationMarkShop);
}

void ShopTabBehaviour::Update() {
  Game& game = Game::Instance();
  const Ref<ScreenShopBehaviour> shop = game.Menu()->screenShopBehaviour;
  if (!shop || !game.NakamaCache()->IsReady()) return;
  const bool hasStarterPack = StarterPack::IsStarterPackCurrentlyActive();
  if (hasStarterPack && !starterPackLook->IsActive())
    starterPackCountdown->Configure(StarterPack::StarterPackExpirationLocalDateTime(), nullptr, false);
  starterPackLook->SetActive(hasStarterPack);
  shopIconImage->SetActive(!hasStarterPack);
  exclamationMarkShop->SetActive(shop->HasFreeVideo());
}

}  // namespace Corvana::Casual
