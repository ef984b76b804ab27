#include "characters/NpcHelper.h"

#include "characters/PlayerNpcMatches.h"
#include "foundation/Game.h"

namespace Corvana::Casual {
namespace {

const Npc* NpcTalkedToLast() {
  const PlayerNpcMatches* matches = Game::Instance().PlayerNpcMatches();
  if (!matches) return nullptr;
  return matches->CurrentMatch() ? &matches->CurrentMatch()->Npc() : matches->LastVisitedNpc();
}

}  // namespace

std::optional<int> NpcHelper::SelectNpc() {
  const Npc* npc = NpcTalkedToLast();
  return npc ? std::optional(npc->Id()) : std::nullopt;
}

std::optional<std::string> NpcHelper::SelectNpcProfilePicture() {
  const Npc* npc = NpcTalkedToLast();
  return npc ? std::optional(npc->GetProfileTexture()) : std::nullopt;
}

std::optional<std::string> NpcHelper::SelectNpcSwipePicture() {
  const Npc* npc = NpcTalkedToLast();
  return npc ? std::optional(npc->GetSwipeTexture()) : std::nullopt;
}

void NpcHelper::SaveLastFinishedLevel(int levelPosition) {
  PlayerNpcMatches* matches = Game::Instance().PlayerNpcMatches();
  if (!matches || !matches->CurrentMatch()) return;
  matches->CurrentMatch()->lastFinishedLevel = levelPosition;
  matches->Save();
}

}  // namespace Corvana::Casual
