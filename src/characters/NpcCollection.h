// The roster: the fixed cast of the story. Whatever stores a character keeps her id, and finds her here.
#pragma once

#include <deque>
#include <vector>

#include "characters/Npc.h"

namespace Corvana::Casual {

class NpcCollection : public StagioBase {
 public:
  NpcCollection();  // reads each character's own remote record, so not before the configuration has arrived

  Npc* GetNpc(int npcId);  // none for an id that it doesn't know
  std::deque<Npc>& Npcs() { return npcs; }
  int Count() const { return static_cast<int>(npcs.size()); }

  // Those who are offered to a swipe deck, in the roster's order.
  std::vector<Npc*> GetUnlockedNps(int arenaId, bool isVIP);

  // The premium characters take turns, month by month of the trusted clock.
  Npc* GetVipNpcThisMonth();
  Npc* GetVipNpcNextMonth();

 private:
  Npc* VipNpcOf(const DateTime& date);

  std::deque<Npc> npcs;  // they keep their addresses
};

}  // namespace Corvana::Casual
