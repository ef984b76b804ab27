#pragma once

#include <string>

#include "engine/base/Decimal.h"
#include "engine/base/Describe.h"

namespace Corvana::Casual {

// What the store sells. One that it doesn't list has every field empty, and the price 0.
struct IAPProduct {
  std::string id, title, description;
  std::string price;  // as the player reads it
  std::string currencyCode;
  Engine::Decimal priceCurrency;
  std::string transactionId;  // of the last bought product only
  std::string productCodeId;  // the id without the game's prefix
};

// All that is needed to deliver it, also in a later run in which the offer has changed or is over.
struct Purchase {
  std::string productId;
  std::string kind;                // who delivers it: "pack", "seasonPass" ...
  std::string contents = {};       // what the player was promised, as the JSON of a record of that kind's own
  std::string transactionId = {};  // the store's, once it is paid

  static void Describe(Engine::Binder& b);
};

enum class PurchaseResult { Completed, Cancelled, Failed };

}  // namespace Corvana::Casual
