// When the starter pack is on offer: from a level or a time gate on, for a day by the device's clock, and again after a
// pattern of sessions. It brings a premium character, and is over once she is a match. Its state is on the profile.
#pragma once

#include "config/RemoteConfigOffers.h"
#include "engine/base/DateTime.h"

namespace Corvana::Casual::StarterPack {

const OfferStarter& Terms();  // of the player's segment

// The first question of a run counts the session, and may begin the next offering.
bool IsStarterPackCurrentlyActive();
Engine::DateTime StarterPackExpirationLocalDateTime();

bool TryStarterPackFirstActivation(int triggeredByTimeGate);  // so many are reached; true if it began the offering
void EndOffering();                                           // the caller saves the profile

}  // namespace Corvana::Casual::StarterPack
