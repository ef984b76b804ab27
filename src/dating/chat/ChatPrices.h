// What the chat sells, and how it is paid.
#pragma once

#include <functional>
#include <string_view>

#include "characters/Npc.h"
#include "characters/messages/NpcMessage.h"
#include "dating/GirlsRvManager.h"
#include "wallet/Wallet.h"

namespace Corvana::Casual::ChatPrices {

// Every answer costs coins; of three, the first with the most hearts costs gems instead, but never for a new player.
void SetAnswerCosts(const NpcMessageList& answers, bool isNewPlayer);

// Calls `buy` at once if the player has the price. Else gems lead to their shop, and `buy` follows if they are enough
// afterwards; coins lead to the pop-up on how to win them. `buy` first asks whether the thing is still for sale.
void WhenAffordable(Price price, std::function<void()> buy);
void LogSpent(Price price, std::string_view item);  // after the payment: the wallet, the spending, the attribution

// --- Videos in place of a price
bool IsVideoOf(const Npc& npc);                                                           // the one that has just ended
bool CountVideo(const Npc& npc, GirlRvInteractionType type, std::string_view placement);  // true for the last one
void LogFailedVideo(std::string_view placement);

}  // namespace Corvana::Casual::ChatPrices
