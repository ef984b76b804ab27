// A character whom the player has matched, and how far their chat has come.
#pragma once

#include "dating/chat/NpcMessage.h"

namespace Corvana::Casual {

struct PlayerNpcMatch {
  const Npc* npc = nullptr;
  NpcMessagePtr lastMessage;  // none before the first
};

}  // namespace Corvana::Casual
