// The kinds of actions that the support can write: what each does, how it is shown, and how analytics hear of it. An
// action whose booster, character or picture doesn't exist does nothing.
#pragma once

#include <string>

#include "support/SupportActionMessage.h"

namespace Corvana::Casual::SupportActions {

std::string FaultOf(const SupportAction& action);      // why it must not be done; empty if it may
bool RecordsAreRead();                                 // all that an action may change
void Perform(const SupportAction& action);             // inside a save of the wallet
std::string RowTemplate(const SupportAction& action);  // empty for what the player isn't told
void Report(const SupportAction& action);

}  // namespace Corvana::Casual::SupportActions
