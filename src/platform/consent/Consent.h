// What the player has allowed. Where the region requires it the consent service asks with its own form; elsewhere the
// game does (ModalHelpImproveBehaviour.h), unless that is switched off from afar.
#pragma once

#include <string_view>

namespace Corvana::Casual::Consent {

// Preferences, 1 or 0, of the game's own pop-ups.
constexpr std::string_view kPersonalizedAdsKey = "PersonalizedAdsEnabled";
constexpr std::string_view kAnalyticsKey = "AnalyticsEnabled";

bool IsSettled();  // the service has told whether the region requires consent, or has failed to
bool IsAskedInGame();
bool IsAnsweredInGame();
bool IsAwaited();  // one of the two has a question open

bool AllowsAdvertising();
bool AllowsPersonalizedAds();
bool AllowsAnalytics();
bool AllowsAttribution();

// The answer to either of the game's pop-ups: it is stored, and holds at once. But what the service's form was refused,
// only that form can allow: it is shown again, and nothing changes unless it is given.
void Answer(bool personalizedAds, bool analytics);

}  // namespace Corvana::Casual::Consent
