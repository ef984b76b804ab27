// What every button that sells for money does.
#pragma once

#include <functional>
#include <string>

#include "engine/text/Label.h"
#include "platform/store/IAPEngine.h"

namespace Corvana::Casual {

// The label keeps its text for a product that the store doesn't list.
void ShowStorePrice(Label& label, const std::string& productId);

// False when the store doesn't take it (IAPEngine::Buy). `onCompleted` comes after the delivery, and may be none.
bool BuyInStore(const Purchase& purchase, std::function<void()> onCompleted);

}  // namespace Corvana::Casual
