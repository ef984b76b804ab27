/*
 * Brings a match to a chosen message of its story, so that a test can begin there. StoreUntil
 * walks on from lastMessage and does nothing but save if that message already has the key.
 */
#include "tests/dating/TestStory.h"

#include "characters/NpcCollection.h"
#include "characters/PlayerNpcMatches.h"
#include "characters/messages/PlayerNpcMessages.h"
#include "foundation/Game.h"

namespace Corvana::Casual {

PlayerNpcMatch& TestStory::MatchWith(int npcId) {
  Game& game = Game::Instance();
  return game.PlayerNpcMatches()->RestoreNpc(*Ref(game.NpcCollection()->GetNpc(npcId)));
}

void TestStory::StoreUntil(PlayerNpcMatch& match, const std::string& shortKey) {
  PlayerNpcMessages history(match.Npc());
  while (!match.lastMessage || match.lastMessage->SK() != shortKey) {
    const NpcMessageList next = match.GetNextMessage();
    // An empty list means the story ended before the key came; what was added until then stays
    // saved.
    if (next.empty()) throw ArgumentError("her story doesn't pass " + shortKey);
    match.lastMessage = next.front();
    match.levelIndex = next.front()->LevelId();
    history.AddMessage(next.front());
    history.Save();
  }
  Game::Instance().PlayerNpcMatches()->Save();
}

}  // namespace Corvana::Casual
