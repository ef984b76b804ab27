#include "platform/store/IAPEngine.h"

#include <algorithm>

#include "engine/base/Preferences.h"
#include "engine/base/RetriedSave.h"
#include "engine/scene/Guard.h"

namespace Corvana::Casual {
namespace {

// 1 from the delivery until the store has forgotten the transaction.
std::string DeliveredKey(const std::string& transactionId) { return "iapDelivered-" + transactionId; }

// The goods and their mark lie in different files. A disk that kept only the goods would have them delivered twice, so
// a delivery waits until the disk works.
bool CanBeMarked(const Purchase& purchase) {
  if (RetriedSave::AnyIsFailing()) return false;
  Preferences::SetInt(DeliveredKey(purchase.transactionId), 0);
  Preferences::Flush();
  return !RetriedSave::AnyIsFailing();
}

}  // namespace

void Purchase::Describe(Binder& b) {
  b.Field("productId", &Purchase::productId);
  b.Field("kind", &Purchase::kind);
  b.Field("contents", &Purchase::contents);
  b.Field("transactionId", &Purchase::transactionId);
}

bool IAPEngine::Buy(const Purchase& purchase, Answer onAnswered) {
  if (!deliveries.contains(purchase.kind)) throw ArgumentError("nobody delivers a purchase of " + purchase.kind);
  if (!Lists(purchase.productId) || store.SheetIsOpen() || IsBuying(purchase.kind)) return false;
  store.Buy(purchase, [this, onAnswered = std::move(onAnswered)](PurchaseResult result, const Purchase& answered) {
    if (result == PurchaseResult::Completed) return toDeliver.push_back({answered, onAnswered});
    kindsBeingBought.erase(answered.kind);
    if (onAnswered) onAnswered(result);
  });
  kindsBeingBought.insert(purchase.kind);
  return true;
}

// By now the player's records are loaded. What waits for an answer in this run is no leftover.
void IAPEngine::OnAppStarted() {
  for (const Purchase& purchase : store.Unacknowledged()) {
    const auto isSame = [&](const Paid& paid) { return paid.purchase.transactionId == purchase.transactionId; };
    if (Preferences::GetInt(DeliveredKey(purchase.transactionId)) == 1) {
      toAcknowledge.push_back(purchase.transactionId);
    } else if (deliveries.contains(purchase.kind) && std::ranges::none_of(toDeliver, isSame)) {
      toDeliver.push_back({purchase, nullptr});
    }
  }
}

void IAPEngine::Update() {
  store.Update();
  if (!toDeliver.empty() && CanBeMarked(toDeliver.front().purchase)) {
    const Paid paid = std::move(toDeliver.front());
    toDeliver.erase(toDeliver.begin());
    const bool isDelivered = Deliver(paid.purchase);
    kindsBeingBought.erase(paid.purchase.kind);
    if (paid.onAnswered) {
      Guard(nullptr, [&] { paid.onAnswered(isDelivered ? PurchaseResult::Completed : PurchaseResult::Failed); });
    }
  }
  if (RetriedSave::AnyIsFailing()) return;
  for (const std::string& transactionId : std::exchange(toAcknowledge, {})) {
    if (store.Acknowledge(transactionId)) Preferences::Delete(DeliveredKey(transactionId));
  }
}

bool IAPEngine::Deliver(const Purchase& purchase) {
  const std::string mark = DeliveredKey(purchase.transactionId);
  lastBought = Product(purchase.productId);
  lastBought->transactionId = purchase.transactionId;
  Preferences::SetInt(mark, 1);
  bool isDelivered = false;
  Guard(nullptr, [&] {
    deliveries.at(purchase.kind)(purchase);
    isDelivered = true;
  });
  if (!isDelivered) Preferences::Delete(mark);
  Preferences::Flush();
  if (!isDelivered) return false;
  toAcknowledge.push_back(purchase.transactionId);
  Guard(nullptr, [&] { OnPurchaseCompleted.Raise(purchase.productId, purchase.transactionId); });
  return true;
}

}  // namespace Corvana::Casual
