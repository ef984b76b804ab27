#include "wallet/EarnedEvents.h"

namespace Corvana::Casual {

void LogEarned(const Crate& paid, std::string_view source, const FirebaseHelper::EarnDetails& details) {
  for (const auto& [amount, currency] :
       {std::pair(paid.hardCurrency, "hc"), {paid.softCurrency, "sc"}, {paid.infiniteEnergyDuration, "energy"}}) {
    if (amount > 0) FirebaseHelper::LogEarnVirtualCurrencyEvent(amount, source, currency, details);
  }
}

}  // namespace Corvana::Casual
