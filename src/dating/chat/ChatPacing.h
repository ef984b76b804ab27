// How long she types, and how long a message is left to be read. In seconds.
#pragma once

#include "characters/messages/NpcMessage.h"
#include "foundation/FastRandom.h"

namespace Corvana::Casual::ChatPacing {

float GetTypingTime(const NpcMessage& message, float extraWaitTime, FastRandom& random);
float GetWaitBeforeNextMessageTime(const NpcMessage& message, const NpcMessage* nextMessage, FastRandom& random);
bool WaitToReadMessageFirst(const NpcMessage& message, const NpcMessage* nextMessage);  // the other one speaks next

}  // namespace Corvana::Casual::ChatPacing
