#pragma once

#include "platform/analytics/FirebaseHelper.h"

namespace Corvana::Casual {

constexpr int kEnergyOfAnOffer = 5;  // what "iap_bought" tells of unlimited lives, however long they last

// Where the player stands while buying: in a level, or before a time gate. For "iap_bought".
FirebaseHelper::BoughtDetails PurchaseContext();

}  // namespace Corvana::Casual
