// What the sources of the chat ask for all the time.
#pragma once

#include <string>

#include "characters/PlayerNpcMatches.h"

namespace Corvana::Casual {
class ScreenHomeChatUIBehaviour;
}

namespace Corvana::Casual::ChatHelper {

PlayerNpcMatches& Matches();
ScreenHomeChatUIBehaviour* ChatScreen();  // none while a level runs
bool IsNewPlayer();                       // no level is won yet: the first-time flow
void MeetOthers();                        // turns to who isn't matched yet
void PlaySound(const std::string& sound);
void StopVoiceLine();

// The text of a key with "[npc-name]" and "[other-npc-name]" filled; the second is left out without another character.
std::string ReplaceNpcNames(std::string_view key, const Npc& npc, const Npc* otherNpc = nullptr);

}  // namespace Corvana::Casual::ChatHelper
