// Buying with money. A feature says once, in its installation, how its kind of purchase is delivered:
//
//   store.SetDelivery("pack", [](const Purchase& purchase) { GrantAndSave(FromJson<Pack>(purchase.contents)); });
//
// A view only asks, and celebrates if it is still there when the answer comes, which may take minutes:
//
//   priceLabel->text = store.Product(pack.productId).price;
//   store.Buy({pack.productId, "pack", ToJson(pack)}, WhileAlive(this, &ShopItemPack::OnAnswered));
//
// What was paid is delivered once: the profile and the records that a delivery saves reach the disk in one write with
// the note that it was delivered. The store keeps the purchase until then, and hands it over again after the next start
// if the game was killed before that, or the delivery threw. One that goes into a StoredRecord must throw while that
// isn't loaded, since its Save would do nothing.
#pragma once

#include <functional>
#include <map>
#include <optional>
#include <set>
#include <vector>

#include "engine/base/Event.h"
#include "foundation/IGameObserver.h"
#include "foundation/StagioBase.h"
#include "online/cache/StoredRecord.h"
#include "platform/store/StandInStore.h"

namespace Corvana::Casual {

class IAPEngine : public StagioBase, public IGameObserver {
 public:
  using Delivery = std::function<void(const Purchase&)>;
  using Answer = std::function<void(PurchaseResult)>;

  // --- The catalogue, in the player's language
  std::vector<IAPProduct> Products() const { return store.Products(); }
  IAPProduct Product(std::string_view productId) const { return store.Product(productId); }
  bool Lists(std::string_view productId) const { return !Product(productId).id.empty(); }
  const std::optional<IAPProduct>& LastBoughtProduct() const { return lastBought; }

  // --- Buying
  void SetDelivery(const std::string& kind, Delivery delivery) { deliveries[kind] = std::move(delivery); }
  // Exactly one answer; "completed" comes after the delivery. False, and none, for a product that isn't listed, while
  // the store's sheet is open, and while a purchase of the same kind waits for its answer.
  bool Buy(const Purchase& purchase, Answer onAnswered = nullptr);
  bool IsBuying(const std::string& kind) const { return kindsBeingBought.contains(kind); }

  Event<const std::string& /*productId*/, const std::string& /*transactionId*/> OnPurchaseCompleted;  // once for each
  // Nobody saw it come: the store was slow, or it was paid in an earlier run, or its answer found no place to show it.
  Event<const IAPProduct&> onCameUnseen;
  void TellOfIt() { isUnseen = true; }  // for such an answer, before it returns

  void Update();

 private:
  struct Paid {
    Purchase purchase;
    Answer onAnswered;
    bool isLate;
    Ref<const Lifetime> boughtIn;  // the window
  };

  struct DeliveredPurchases {
    std::vector<std::string> transactionIds;  // the latest ones

    static void Describe(Engine::Binder& b);
  };

  void OnAppStarted() override;
  bool CanDeliver();
  void HandOver(const Paid& paid);
  bool IsNoted(const Purchase& purchase) const;  // and so delivered
  bool Deliver(const Purchase& purchase);

  StandInStore store;
  std::map<std::string, Delivery> deliveries;
  std::set<std::string> kindsBeingBought;
  std::vector<Paid> toDeliver;
  bool isUnseen = false;  // what is handed over now
  StoredRecord<DeliveredPurchases> delivered{"purchases", "delivered"};
  bool isDeliveredAskedFor = false;
  std::vector<std::string> toAcknowledge;  // transactions that are delivered, and perhaps not yet saved
  std::optional<IAPProduct> lastBought;
};

}  // namespace Corvana::Casual
