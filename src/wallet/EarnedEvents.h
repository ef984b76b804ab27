// Tells analytics what a crate has paid: its gems, its coins and its minutes of unlimited energy, each as earned.
#pragma once

#include <string_view>

#include "platform/analytics/FirebaseHelper.h"
#include "wallet/Crate.h"

namespace Corvana::Casual {

void LogEarned(const Crate& paid, std::string_view source, const FirebaseHelper::EarnDetails& details = {});

}  // namespace Corvana::Casual
