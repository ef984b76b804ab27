#include "characters/messages/StoryPosition.h"

#include <charconv>

#include "engine/base/Errors.h"

namespace Corvana::Casual {
using std::to_string;
namespace {

// Takes `prefix` and the number behind it from the front of `text`, if they stand there.
bool Take(std::string_view& text, std::string_view prefix, int& number) {
  if (!text.starts_with(prefix)) return false;
  const auto [end, error] = std::from_chars(text.data() + prefix.size(), text.data() + text.size(), number);
  text.remove_prefix(end - text.data());
  return error == std::errc();
}

}  // namespace

StoryPosition StoryPosition::FromShortKey(std::string_view shortKey) {
  StoryPosition position;
  std::string_view rest = shortKey;
  Take(rest, "", position.npcId);
  if (Take(rest, "_uw", position.messageId)) {
    position.type = MessageType::WeekUnlock;
  } else if (Take(rest, "_o", position.messageId)) {
    position.type = MessageType::Open;
  } else if (Take(rest, "_g", position.levelId) && Take(rest, "_", position.messageId)) {
    const bool isInBranch = Take(rest, "_r", position.star) && Take(rest, "_", position.branchMessageId);
    position.type = isInBranch ? MessageType::BranchedLevelReward : MessageType::LevelReward;
  }
  position.isFromNpc = position.type == MessageType::WeekUnlock || rest == "_n";
  // Whatever was wrong with it, it doesn't come out the same.
  if (position.ShortKey() != shortKey) throw Engine::FormatError("no message's short key: " + std::string(shortKey));
  return position;
}

std::string StoryPosition::ShortKey() const {
  const std::string npc = to_string(npcId), speaker = isFromNpc ? "_n" : "_p";
  if (type == MessageType::WeekUnlock) return npc + "_uw" + to_string(messageId);
  if (type == MessageType::Open) return npc + "_o" + to_string(messageId) + speaker;
  const std::string message = npc + "_g" + to_string(levelId) + "_" + to_string(messageId);
  if (type == MessageType::LevelReward) return message + speaker;
  return message + "_r" + to_string(star) + "_" + to_string(branchMessageId) + speaker;
}

std::string StoryPosition::Key() const {
  return type == MessageType::WeekUnlock ? Stem() : Stem() + (isFromNpc ? "npc" : "player");
}

std::string StoryPosition::Stem() const {
  const std::string npc = "npc" + to_string(npcId);
  if (type == MessageType::WeekUnlock) return npc + "_unlockweek" + to_string(messageId);
  if (type == MessageType::Open) return npc + "_open" + to_string(messageId) + "_";
  const std::string message = npc + "_game" + to_string(levelId) + "_" + to_string(messageId) + "_";
  if (type == MessageType::LevelReward) return message;
  return message + "reward" + to_string(star) + "_" + to_string(branchMessageId) + "_";
}

}  // namespace Corvana::Casual
