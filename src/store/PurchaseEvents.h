#pragma once

#include "platform/analytics/FirebaseHelper.h"

namespace Corvana::Casual {

// Where the player stands while buying: in a level, or before a time gate. For "iap_bought".
FirebaseHelper::BoughtDetails PurchaseContext();

}  // namespace Corvana::Casual
