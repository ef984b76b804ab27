#include "dating/chat/ChatHelper.h"

#include "album/voices/VoiceoversManager.h"
#include "characters/CarouselMenuManager.h"
#include "data/player/GameSparksPlayer.h"
#include "dating/chat/ScreenHomeChatUIBehaviour.h"
#include "foundation/Game.h"
#include "menus/MainUIBehaviour.h"
#include "menus/Menu.h"

namespace Corvana::Casual {

PlayerNpcMatches& ChatHelper::Matches() { return *Game::Instance().PlayerNpcMatches(); }

ScreenHomeChatUIBehaviour* ChatHelper::ChatScreen() {
  const Menu* menu = Game::Instance().Menu();
  return menu ? menu->screenHomeChatUIBehaviour.Get() : nullptr;
}

bool ChatHelper::IsNewPlayer() { return Game::Instance().LocalPlayer()->Level() < 1; }

void ChatHelper::MeetOthers() {
  Game& game = Game::Instance();
  game.Menu()->mainUIBehaviour->OnClickButtonSwipUI();
  if (CarouselMenuManager::IsOn()) game.CarouselMenuManager()->ShowSomebodyNew();
}

void ChatHelper::PlaySound(const std::string& sound) { Game::Instance().AudioEngine()->PlaySoundAndForget(sound); }

void ChatHelper::StopVoiceLine() {
  if (VoiceoversManager* voices = Game::Instance().VoiceoversManager()) voices->StopVoiceover();
}

std::string ChatHelper::ReplaceNpcNames(std::string_view key, const Npc& npc, const Npc* otherNpc) {
  const std::string text = FillNamed(Game::Instance().LocalizationEngine()->Get(key), "[npc-name]", npc.Name());
  return FillNamed(text, "[other-npc-name]", otherNpc ? otherNpc->Name() : "");
}

}  // namespace Corvana::Casual
