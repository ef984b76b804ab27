#include "platform/store/StandInStore.h"

#include <algorithm>

#include "engine/base/Files.h"
#include "engine/base/Guid.h"
#include "engine/base/Log.h"
#include "engine/scene/Guard.h"
#include "engine/scene/Time.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"

namespace Corvana::Casual {
namespace {

// --- The catalogue

constexpr int kLastNpcId = 99;

struct Listing {
  std::string id;
  std::string_view dollars;
  std::string_view family;  // its texts are "product_FAMILY" and "product_FAMILY_description"
  std::string_view icon;
};

std::vector<Listing> MakeListings() {
  using S = AppSettings;
  using Prices = std::initializer_list<std::pair<std::string_view, std::string_view>>;
  std::vector<Listing> all;
  const auto add = [&](std::string_view family, std::string_view icon, Prices prices) {
    for (const auto& [id, dollars] : prices) all.push_back({std::string(id), dollars, family, icon});
  };
  // clang-format off
  add("gems", "currency-gem",
      {{S::kProductIdCoinsSmall, "1.99"}, {S::kProductIdCoinsSmall2, "4.99"}, {S::kProductIdConsMedium, "9.99"},
       {S::kProductIdCoinsBig, "19.99"}, {S::kProductIdCoinsLarge, "49.99"}, {S::kProductIdCoinsXLarge, "99.99"}});
  add("coins", "currency-coin",
      {{S::kProductIdSCPackSmallest, "1.99"}, {S::kProductIdSCPackSmall, "4.99"},
       {S::kProductIdSCPackSmallMedium, "9.99"}, {S::kProductIdSCPackMedium, "19.99"},
       {S::kProductIdSCPackBig, "49.99"}, {S::kProductIdSCPackBiggest, "99.99"}});
  add("starter", "store-gift", {{S::kProductIdOfferStarter, "2.99"}});
  add("noAds", "store-gift",
      {{S::kProductIdPackNoAds1, "4.99"}, {S::kProductIdPackNoAds2, "7.99"}, {S::kProductIdPackNoAds3, "9.99"}});
  add("pack", "store-gift",
      {{S::kProductIdPackBronze, "1.99"}, {S::kProductIdPackSilver, "9.99"}, {S::kProductIdPackGold, "19.99"},
       {S::kProductIdPackPlatinum, "49.99"}, {S::kProductIdPackDiamond, "99.99"}});
  add("helpingHand", "currency-life",
      {{S::kProductIdLoseStreakOffer, "0.99"}, {S::kProductIdLoseStreakOffer2, "1.99"},
       {S::kProductIdLoseStreakOffer3, "4.99"}, {S::kProductIdLoseStreakOffer4, "9.99"},
       {S::kProductIdLoseStreakOffer5, "19.99"}, {S::kProductIdLoseStreakOffer6, "49.99"}});
  add("pass", "currency-star",
      {{S::kProductIdSeasonalSizzlePass6, "5.99"}, {S::kProductIdSeasonalSizzlePass8, "7.99"},
       {S::kProductIdSeasonalSizzlePass9, "8.99"}, {S::kProductIdSeasonalSizzlePass10, "9.99"},
       {S::kProductIdSeasonalSizzlePass12, "11.99"}});
  add("holiday", "store-gift",
      {{S::kProductIdPackHoliday, "9.99"}, {S::kProductIdPackChristmas, "9.99"}, {S::kProductIdPackValentine, "9.99"},
       {S::kProductIdPackEastern, "9.99"}});
  add("treasure", "store-gift",
      {{S::kProductIdSizzleTreasure1, "0.99"}, {S::kProductIdSizzleTreasure2, "1.99"},
       {S::kProductIdSizzleTreasure3, "2.99"}, {S::kProductIdSizzleTreasure4, "4.99"},
       {S::kProductIdSizzleTreasure5, "6.99"}, {S::kProductIdSizzleTreasure6, "9.99"},
       {S::kProductIdSizzleTreasure7, "14.99"}, {S::kProductIdSizzleTreasure8, "19.99"},
       {S::kProductIdSizzleTreasure9, "49.99"}});
  add("offer", "store-gift",
      {{S::kProductIdCustomOffer1, "1.99"}, {S::kProductIdCustomOffer2, "4.99"}, {S::kProductIdCustomOffer3, "9.99"},
       {S::kProductIdCustomOffer4, "19.99"}, {S::kProductIdCustomOffer5, "49.99"}});
  // clang-format on
  for (int npc = 1; npc <= kLastNpcId; ++npc) {
    add("match", "currency-life", {{std::string(S::kProductIdNpcPartial) + std::to_string(npc), "4.99"}});
  }
  return all;
}

const std::vector<Listing>& Listings() {
  static const std::vector<Listing> kListings = MakeListings();
  return kListings;
}

const Listing* FindListing(std::string_view productId) {
  const auto found = std::ranges::find(Listings(), productId, &Listing::id);
  return found == Listings().end() ? nullptr : &*found;
}

IAPProduct ProductOf(const Listing& listing) {
  const ILocalizationEngine& texts = *Game::Instance().LocalizationEngine();
  const std::string key = "product_" + std::string(listing.family);
  const size_t point = listing.dollars.find('.');
  return {.id = listing.id,
          .title = texts.Get(key),
          .description = texts.Get(key + "_description"),
          .price = texts.Get("store_price", listing.dollars.substr(0, point), listing.dollars.substr(point + 1)),
          .currencyCode = "USD",
          .priceCurrency = Decimal::Parse(listing.dollars),
          .transactionId = "",
          .productCodeId = listing.id.substr(AppSettings::kProductIdPrefix.size())};
}

// --- What was paid

std::string LedgerPath() { return Files::PlayerPath("store.json"); }

// None when it can't be read: then it isn't written either, or what else was paid would be lost.
std::optional<std::vector<Purchase>> ReadLedger() {
  std::optional<std::vector<Purchase>> paid;
  Guard(nullptr, [&] { paid = FromJson<std::vector<Purchase>>(Files::Read(LedgerPath()).value_or("[]")); });
  return paid;
}

bool WriteLedger(const std::vector<Purchase>& paid) {
  try {
    Files::Write(LedgerPath(), ToJson(paid));
    return true;
  } catch (const GameError& error) {
    Log::Warning(std::string("The store can't keep its purchases: ") + error.what());
    return false;
  }
}

PurchaseResult Charge(Purchase& purchase) {
  const StandInSettings& settings = AppSettings::Installed().standIns;
  if (settings.storeCancels) return PurchaseResult::Cancelled;
  if (settings.storeFails) return PurchaseResult::Failed;
  purchase.transactionId = Guid::New().ToText();
  auto paid = ReadLedger();
  if (paid) paid->push_back(purchase);
  return paid && WriteLedger(*paid) ? PurchaseResult::Completed : PurchaseResult::Failed;
}

}  // namespace

bool StandInStore::Sells(std::string_view productId) { return FindListing(productId) != nullptr; }

std::vector<IAPProduct> StandInStore::Products() const {
  std::vector<IAPProduct> products;
  for (const Listing& listing : Listings()) products.push_back(ProductOf(listing));
  return products;
}

IAPProduct StandInStore::Product(std::string_view productId) const {
  const Listing* listing = FindListing(productId);
  return listing ? ProductOf(*listing) : IAPProduct();
}

void StandInStore::Buy(const Purchase& purchase, Answer answer) {
  const Listing* listing = FindListing(purchase.productId);
  if (!listing) throw ArgumentError("the store doesn't list " + purchase.productId);
  orders.push_back({purchase, std::move(answer), &ModalStoreSheetBehaviour::Open(ProductOf(*listing), listing->icon)});
}

bool StandInStore::SheetIsOpen() const {
  return std::ranges::any_of(orders, [](const Order& order) { return order.sheet.Get(); });
}

std::vector<Purchase> StandInStore::Unacknowledged() const {
  std::vector<Purchase> paid = ReadLedger().value_or(std::vector<Purchase>());
  for (const Order& order : orders) {
    std::erase_if(paid, [&](const Purchase& one) { return one.transactionId == order.purchase.transactionId; });
  }
  return paid;
}

bool StandInStore::Acknowledge(const std::string& transactionId) {
  auto paid = ReadLedger();
  if (!paid) return false;
  std::erase_if(*paid, [&](const Purchase& one) { return one.transactionId == transactionId; });
  return WriteLedger(*paid);
}

void StandInStore::Update() {
  for (size_t i = 0; i < orders.size(); ++i) {
    if (!Advance(orders[i])) continue;
    const Order order = std::move(orders[i]);
    orders.erase(orders.begin() + static_cast<ptrdiff_t>(i));
    Guard(nullptr,
          [&] { order.answer(order.result.value_or(PurchaseResult::Cancelled), order.purchase, order.isLate); });
    return;  // the answer may have ordered something else
  }
}

// The game is answered when the sheet is gone, so that nothing covers what it shows then.
bool StandInStore::Advance(Order& order) {
  constexpr double kPatienceSeconds = 3;
  if (!order.result) {
    if (!order.sheet) return true;
    if (!order.sheet->IsConfirmed()) return false;
    order.result = Charge(order.purchase);
    order.confirmedAt = Time::Real();
  }
  const double waited = Time::Real() - order.confirmedAt;
  const bool isDue = waited >= AppSettings::Installed().standIns.storeDelaySeconds;
  if (!order.sheet) return isDue;
  if (isDue) {
    order.sheet->ShowResult(*order.result);
  } else if (waited >= kPatienceSeconds) {
    order.sheet->ShowPending();
    order.isLate = true;
  }
  return false;
}

}  // namespace Corvana::Casual
