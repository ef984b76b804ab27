#include "characters/NpcDlc.h"

#include "characters/NpcCollection.h"
#include "characters/PlayerNpcMatches.h"
#include "foundation/Game.h"
#include "platform/analytics/FirebaseHelper.h"

namespace Corvana::Casual {

NpcDlc::NpcDlc(const NpcMessage& npcMessage) : remoteConfigDlc(npcMessage.Key()), dlcNpc(npcMessage.Npc()) {
  if (IsValid()) requiredNpc = Game::Instance().NpcCollection()->GetNpc(remoteConfigDlc.requiredNpc);
}

bool NpcDlc::IsUnlocked() const {
  const PlayerNpcMatches& matches = *Game::Instance().PlayerNpcMatches();
  const PlayerNpcMatch* own = matches.FindMatch(dlcNpc);
  if (own && remoteConfigDlc.requiredNpc < 0 && own->dlcIsUnlocked) return true;
  const PlayerNpcMatch* required = matches.FindMatch(requiredNpc);
  if (!required) return false;
  return required->levelIndex >= RequiredNpcGameIndex() ||
         (required->lastMessage && required->lastMessage->Key() == remoteConfigDlc.requiredNpcMessage);
}

void NpcDlc::LogUnlock() const {
  const auto nameOf = [](const Npc* npc) { return npc ? std::string_view(npc->Name()) : ""; };
  FirebaseHelper::LogDlcUnlock({nameOf(dlcNpc), nameOf(requiredNpc), IsUnlocked()});
}

}  // namespace Corvana::Casual
