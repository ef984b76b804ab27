#include "characters/messages/NpcMessage.h"

#include <charconv>

#include "characters/NpcCollection.h"
#include "characters/messages/NpcMessages.h"
#include "foundation/Game.h"

namespace Corvana::Casual {
namespace {

std::string TextOf(const std::string& key) { return Game::Instance().LocalizationEngine()->Find(key); }

struct StoredMessage {
  std::string shortKey;
  static void Describe(Binder& b) { b.Field("SK", &StoredMessage::shortKey); }
};

}  // namespace

const Npc* NpcMessage::Npc() const {
  NpcCollection* roster = Game::Instance().NpcCollection();
  return roster ? roster->GetNpc(position.npcId) : nullptr;
}

int NpcMessage::NpcId() const { return Npc() ? position.npcId : 0; }

std::string NpcMessage::LocalizedText() const { return TextOf(key); }

std::string NpcMessage::ButtonLabel() const {
  const std::string label = TextOf(buttonLabelKey);
  return label.ends_with(']') ? label.substr(0, label.rfind('[')) : label;
}

bool NpcMessage::IsVo() const { return Npc() && NpcMessages(*Npc()).CheckIfIsVoiceover(key); }

int NpcMessage::CGNumber() const {
  const std::string text = LocalizedText(), prefix = "[girl" + std::to_string(position.npcId) + "-cg";
  int number = 0;
  if (Npc() && text.starts_with(prefix))
    std::from_chars(text.data() + prefix.size(), text.data() + text.size(), number);
  return number;
}

std::string NpcMessage::ImageTexture() const { return IsCG() ? Npc()->GetCGTexture(CGNumber()) : ""; }

std::string NpcMessage::ImageTextureThumbnail() const { return IsCG() ? Npc()->GetCGThumbnailTexture(CGNumber()) : ""; }

}  // namespace Corvana::Casual

namespace Corvana::Engine {

void ValueOf<Casual::NpcMessagePtr>::Read(Casual::NpcMessagePtr& message, const Data& data, const Names*) {
  message = nullptr;
  if (data.IsNothing()) return;
  Casual::StoredMessage stored;
  ReadRecord(stored, data);
  message = std::make_shared<Casual::NpcMessage>(stored.shortKey);
}

Data ValueOf<Casual::NpcMessagePtr>::Write(const Casual::NpcMessagePtr& message) {
  return message ? WriteRecord(Casual::StoredMessage{message->SK()}) : Data();
}

}  // namespace Corvana::Engine
