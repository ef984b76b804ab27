// The roster. Whatever stores a character keeps her id, and finds her here.
#pragma once

#include <deque>

#include "dating/Npc.h"

namespace Corvana::Casual {

class NpcCollection : public StagioBase {
 public:
  Npc& Add(int npcId) { return npcs.emplace_back(npcId); }

  Npc* GetNpc(int npcId) {
    for (Npc& npc : npcs) {
      if (npc.Id() == npcId) return &npc;
    }
    return nullptr;
  }

 private:
  std::deque<Npc> npcs;  // they keep their addresses
};

}  // namespace Corvana::Casual
