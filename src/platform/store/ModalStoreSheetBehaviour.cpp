#include "platform/store/ModalStoreSheetBehaviour.h"

#include "engine/assets/Library.h"

namespace Corvana::Casual {

COMPONENT(ModalStoreSheetBehaviour)

void ModalStoreSheetBehaviour::Describe(Binder& b) {
  using T = ModalStoreSheetBehaviour;
  FIELDS(T, icon, title, description, price, status, buyButton, closeButton, spinner, tick);
  OPERATIONS(T, OnClickButtonBuy, OnClickButtonClose);
}

ModalStoreSheetBehaviour& ModalStoreSheetBehaviour::Open(const IAPProduct& product, std::string_view iconName) {
  auto& sheet = Make<ModalStoreSheetBehaviour>("modalStoreSheet");
  sheet.icon->SetSprite(Library::Require<Sprite>(iconName));
  sheet.title->text = product.title;
  sheet.description->text = product.description;
  sheet.price->text = product.price;
  sheet.popUp.Show([&sheet] { sheet.OnClickButtonClose(); });
  return sheet;
}

void ModalStoreSheetBehaviour::OnClickButtonBuy() {
  isConfirmed = true;
  buyButton->SetActive(false);
  closeButton->SetActive(false);
  spinner->SetActive(true);
}

void ModalStoreSheetBehaviour::OnClickButtonClose() {
  if (!isConfirmed || isConcluded) popUp.Hide();
}

void ModalStoreSheetBehaviour::ShowResult(PurchaseResult result) {
  if (isConcluded) return;
  tick->SetActive(result == PurchaseResult::Completed);
  if (result == PurchaseResult::Completed) return Conclude("store_completed", 0.9);
  Conclude(result == PurchaseResult::Failed ? "store_failed" : "store_cancelled", 2);
}

void ModalStoreSheetBehaviour::Conclude(const std::string& textKey, double seconds) {
  if (std::exchange(isConcluded, true)) return;
  spinner->SetActive(false);
  status->Say(textKey);
  popUp.Run(CloseAfter(seconds));
}

Steplet ModalStoreSheetBehaviour::CloseAfter(double seconds) {
  co_await Seconds(seconds);
  popUp.Hide();
}

}  // namespace Corvana::Casual
