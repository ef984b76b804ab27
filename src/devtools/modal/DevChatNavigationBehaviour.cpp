#include "devtools/modal/DevChatNavigationBehaviour.h"

#include "characters/PlayerNpcMatches.h"
#include "dating/chat/ScreenHomeChatUIBehaviour.h"
#include "engine/base/Text.h"
#include "engine/text/Markup.h"
#include "foundation/Game.h"
#include "menus/Menu.h"

namespace Corvana::Casual {

COMPONENT(DevChatNavigationBehaviour)

namespace {

PlayerNpcMatch* OpenMatch() {
  const Menu& menu = *Game::Instance().Menu();
  PlayerNpcMatch* match = Game::Instance().PlayerNpcMatches()->CurrentMatch();
  const auto& chat = menu.screenHomeChatUIBehaviour;
  return match && menu.IsVisible() && chat && chat->IsOpenOn(*match) ? match : nullptr;
}

// At most so many characters, and then three dots.
std::string Shortened(const std::string& text, int most) {
  size_t at = 0;
  for (int count = 0; count < most && at < text.size(); ++count) NextCodePoint(text, at);
  return at < text.size() ? text.substr(0, at) + "..." : text;
}

}  // namespace

void DevChatNavigationBehaviour::Describe(Binder& b) {
  FIELDS(DevChatNavigationBehaviour, character, key, message);
  OPERATIONS(DevChatNavigationBehaviour, Skip);
}

void DevChatNavigationBehaviour::ShowIfNeeded() {
  const PlayerNpcMatch* match = OpenMatch();
  Owner().SetActive(match != nullptr);
  if (!match) return;
  character->text = EscapeMarkup(match->Npc().Name());
  Show(match->lastMessage.get());
}

void DevChatNavigationBehaviour::Show(const NpcMessage* shown) {
  constexpr int kMostCharacters = 35;
  key->text = shown ? EscapeMarkup(shown->Key()) : "";
  message->text = shown ? EscapeMarkup(Shortened(shown->LocalizedText(), kMostCharacters)) : "";
}

void DevChatNavigationBehaviour::Skip(int messages) {
  PlayerNpcMatch* match = OpenMatch();
  for (int skipped = 0; match && skipped < messages; ++skipped) {
    const NpcMessageList next = match->GetNextMessage();
    if (next.empty()) break;
    match->offLineUntilDateTime = DateTime();
    Game::Instance().Menu()->screenHomeChatUIBehaviour->StoreMessage(next.front());
    Show(next.front().get());
    hasSkipped = true;
  }
}

void DevChatNavigationBehaviour::Destroyed() {
  PlayerNpcMatch* match = hasSkipped && Game::Exists() ? OpenMatch() : nullptr;
  if (match) Game::Instance().Menu()->screenHomeChatUIBehaviour->OnLoadChatDetails(*match);
}

}  // namespace Corvana::Casual
