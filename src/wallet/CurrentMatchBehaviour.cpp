#include "wallet/CurrentMatchBehaviour.h"

#include "characters/NpcHelper.h"

namespace Corvana::Casual {

COMPONENT(CurrentMatchBehaviour)

void CurrentMatchBehaviour::Describe(Binder& b) { FIELDS(CurrentMatchBehaviour, person); }

void CurrentMatchBehaviour::Update() {
  const auto npc = NpcHelper::SelectNpc();
  if (npc && *npc != person->Npc()) person->SetNpc(*npc);
}

}  // namespace Corvana::Casual
