#pragma once

#include "engine/text/Label.h"
#include "engine/ui/Image.h"
#include "platform/SystemScreen.h"
#include "platform/store/Purchase.h"

namespace Corvana::Casual {

// The stand-in store's sheet: what is bought, for how much, and how it went.
class ModalStoreSheetBehaviour : public SystemScreen {
 public:
  static ModalStoreSheetBehaviour& Open(const IAPProduct& product, std::string_view iconName);
  bool IsConfirmed() const { return isConfirmed; }
  // Either closes it after a moment; only the first call counts.
  void ShowResult(PurchaseResult result);
  void ShowPending() { Conclude("store_pending", 2.5); }

  void OnClickButtonBuy();
  void OnClickButtonClose();
  static void Describe(Binder& b);

 private:
  void Conclude(const std::string& textKey, double seconds);
  Steplet CloseAfter(double seconds);

  Ref<Image> icon;
  Ref<Label> title, description, price, status;
  Ref<Node> buyButton, closeButton, spinner, tick;
  bool isConfirmed = false, isConcluded = false;
};

}  // namespace Corvana::Casual
