// What every button that sells for money does.
#pragma once

#include <functional>
#include <string>

#include "engine/text/Label.h"
#include "foundation/StagioBaseComponent.h"
#include "platform/store/IAPEngine.h"

namespace Corvana::Casual {

// The label keeps its text for a product that the store doesn't list.
void ShowStorePrice(Label& label, const std::string& productId);

// False when the store doesn't take it (IAPEngine::Buy). `onCompleted` comes after the delivery, and may be none.
bool BuyInStore(const Purchase& purchase, std::function<void()> onCompleted);

// For `onCompleted`, which may come late: whether the player still looks at the place of this card, as now. What comes
// in a chest is unpacked only then; else IAPEngine::TellOfIt.
std::function<bool()> IsStillInSight(const StagioBaseComponent& card);

}  // namespace Corvana::Casual
