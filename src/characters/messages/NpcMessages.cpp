#include "characters/messages/NpcMessages.h"

#include <algorithm>
#include <charconv>
#include <cmath>

#include "characters/Npc.h"
#include "config/RemoteConfigChat.h"
#include "foundation/Game.h"

namespace Corvana::Casual {
namespace {

constexpr int kAnswerSlots = 3;
constexpr size_t kMaxListLength = 100;

// An answer that names hearts at all gives at least one. A text that is no number names none.
int HeartsOf(const std::string& text) {
  int hearts = 0;
  if (std::from_chars(text.data(), text.data() + text.size(), hearts).ec != std::errc()) return 0;
  const float multiplier = SizzlePassHeartMultiplierRemoteConfig().heartMultiplier;
  const int scaled = static_cast<int>(std::lrint(static_cast<float>(hearts) * multiplier));  // halves go to even
  return scaled == 0 ? 1 : scaled;
}

}  // namespace

NpcMessages::NpcMessages(const class Npc& npc) : npc(npc), localization(*Game::Instance().LocalizationEngine()) {
  const auto durations = RemoteConfigTimeGate(npc.Id());
  int gate = 0;
  for (const std::string& key : ReadKeyList("gate")) timeGates.emplace(key, durations.GateTimeOutSeconds(gate++));
  voiceovers = ReadKeyList("VO_");
}

NpcMessagePtr NpcMessages::GetOpeningMessage(int messageId) const {
  return Find({npc.Id(), MessageType::Open, 0, messageId});
}

NpcMessagePtr NpcMessages::GetRewardMessage(int levelId, int messageId) const {
  return Find({npc.Id(), MessageType::LevelReward, levelId, messageId});
}

NpcMessagePtr NpcMessages::GetRewardMessageFromBranch(int levelId, int messageId, int star, int branchMessageId) const {
  return Find({npc.Id(), MessageType::BranchedLevelReward, levelId, messageId, star, branchMessageId});
}

NpcMessageList NpcMessages::GetRewardMessageBranches(int levelId, int messageId) const {
  NpcMessageList answers;
  for (int star = 1; star <= kAnswerSlots; ++star) {
    const StoryPosition position{npc.Id(), MessageType::BranchedLevelReward, levelId, messageId, star, 1, false};
    const std::string labelKey = position.Stem() + "label";
    if (localization.Find(labelKey).empty()) continue;
    NpcMessage& answer = *answers.emplace_back(Make(position));
    answer.buttonLabelKey = labelKey;
    answer.rewardHearts = HeartsOf(localization.Find(position.Stem() + "hearts"));
  }
  return answers;
}

NpcMessagePtr NpcMessages::GetUnlockWeekMessage(int weekNumber) const {
  return Make({npc.Id(), MessageType::WeekUnlock, 0, weekNumber});
}

std::string NpcMessages::GetTrait(int traitId) const {
  return localization.Find(FormatIndexed("npc{0}_trait{1}", npc.Id(), traitId));
}

int NpcMessages::GetTimeGateDuration(const std::string& key) const {
  return timeGates.contains(key) ? timeGates.at(key) : 0;
}

UtcTime NpcMessages::GetTimeGateUnlock(const std::string& key) const {
  return timeGates.contains(key) ? DeviceClock::UtcNow() + std::chrono::seconds(timeGates.at(key)) : UtcTime();
}

bool NpcMessages::CheckIfIsVoiceover(const std::string& key) const { return std::ranges::count(voiceovers, key) > 0; }

std::vector<std::string> NpcMessages::ReadKeyList(const std::string& name) const {
  std::vector<std::string> keys;
  while (keys.size() < kMaxListLength) {
    std::string key = localization.Find(FormatIndexed("npc{0}_{1}{2}", npc.Id(), name, keys.size()));
    if (key.empty()) break;
    keys.push_back(std::move(key));
  }
  return keys;
}

NpcMessagePtr NpcMessages::Find(StoryPosition position) const {
  for (const bool isFromNpc : {true, false}) {
    position.isFromNpc = isFromNpc;
    if (!localization.Find(position.Key()).empty()) return Make(position);
  }
  return nullptr;
}

NpcMessagePtr NpcMessages::Make(const StoryPosition& position) const {
  const auto message = std::make_shared<NpcMessage>(position);
  const bool isInChapter = position.levelId > 0;
  if (isInChapter) message->timeGateUnlocks = GetTimeGateUnlock(message->Key());
  return message;
}

}  // namespace Corvana::Casual
