#include "wallet/refill/StoreButtons.h"

#include "foundation/Game.h"
#include "foundation/Loading.h"

namespace Corvana::Casual {

void ShowStorePrice(Label& label, const std::string& productId) {
  const std::string price = Game::Instance().IAPEngine()->Product(productId).price;
  if (!price.empty()) label.text = price;
}

bool BuyInStore(const Purchase& purchase, std::function<void()> onCompleted) {
  return Game::Instance().IAPEngine()->Buy(purchase, [onCompleted = std::move(onCompleted)](PurchaseResult result) {
    if (result == PurchaseResult::Completed && onCompleted) onCompleted();
  });
}

std::function<bool()> IsStillInSight(const StagioBaseComponent& card) {
  // The card itself may go with the purchase, as the one that ends the ads. The window is only an address: a Ref to one
  // that was closed would equal that there is none.
  return [place = Ref(card.Owner().Parent()), window = Game::Instance().FrontWindow().Get()] {
    Game& game = Game::Instance();
    return place && place->IsActiveInHierarchy() && game.FrontWindow() == window && !game.Loading();
  };
}

}  // namespace Corvana::Casual
