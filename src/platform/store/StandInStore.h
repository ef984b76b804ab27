// Stands where a phone's store would. It takes no money. Like a real one it keeps what was paid, in a file of its own,
// until the game acknowledges it. StandInSettings says how long it takes, and whether it cancels or fails.
#pragma once

#include <functional>
#include <optional>
#include <vector>

#include "platform/store/ModalStoreSheetBehaviour.h"
#include "platform/store/Purchase.h"

namespace Corvana::Casual {

class StandInStore {
 public:
  // Late is what comes after the sheet has sent the player on.
  using Answer = std::function<void(PurchaseResult, const Purchase&, bool isLate)>;

  static bool Sells(std::string_view productId);
  std::vector<IAPProduct> Products() const;
  IAPProduct Product(std::string_view productId) const;

  void Buy(const Purchase& purchase, Answer answer);  // opens the sheet; the answer comes in a later Update
  bool SheetIsOpen() const;
  std::vector<Purchase> Unacknowledged() const;        // paid, and not about to be answered
  bool Acknowledge(const std::string& transactionId);  // false when the disk refuses
  void Update();

 private:
  struct Order {
    Purchase purchase;
    Answer answer;
    Ref<ModalStoreSheetBehaviour> sheet;
    std::optional<PurchaseResult> result = {};  // none until the player has confirmed
    double confirmedAt = 0;
    bool isLate = false;
  };
  bool Advance(Order& order);  // whether it is to be answered now

  std::vector<Order> orders;
};

}  // namespace Corvana::Casual
