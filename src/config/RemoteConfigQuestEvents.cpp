/*
 * Loads the quest events slot by slot: "questEventSlots" names the slots, each slot names keys of
 * events, and the lists under those keys are joined in the slot. It also derives a substitute from
 * the default event for the days that another event has left, and gives quests and events their
 * text forms.
 */
#include "config/RemoteConfigQuestEvents.h"

#include <charconv>
#include <tuple>

#include "engine/base/Text.h"
#include "online/SecureTime.h"

namespace Corvana::Casual {
using namespace Engine;

void Quest::Describe(Binder& b) { FIELDS(Quest, type, meta, target, reward); }

// The whole of `meta` must be a number that fits an int: "12" gives 12, while "", "12a" and " 12"
// give nothing, since from_chars skips no spaces.
std::optional<int> Quest::MetaNumber() const {
  int number = 0;
  const char* end = meta.data() + meta.size();
  const auto [read, error] = std::from_chars(meta.data(), end, number);
  return error == std::errc() && read == end ? std::optional(number) : std::nullopt;
}

// Type "win", meta "7" and target 3 give "win_7_3"; with an empty meta it is "win_3", without a
// double underscore.
std::string Quest::RequirementAction() const {
  return type + "_" + (meta.empty() ? "" : meta + "_") + std::to_string(target);
}

std::string Quest::ToString() const {
  return FormatIndexed("type:{0}, meta:{1}, target:{2}, reward:{3}", type, meta, target,
                       reward ? reward->ToString() : "");
}

std::string QuestEvent::ToString() const {
  std::string text = FormatIndexed("id:{0}, spriteSheet:{1}, fontMaterial:{2}, npc:{3}, start:{4}, end:{5}, ", id,
                                   spriteSheet, fontMaterial, npc, start.ToText(), end.ToText()) +
                     FormatIndexed("rvEnabled:{0}, iapFallback:{1}, reward:{2}", rvEnabled ? "True" : "False",
                                   iapFallback, reward ? reward->ToString() : "");
  for (const Quest& quest : quests) text += " quest:: " + quest.ToString();
  return text;
}

// The quests take no part, so two events that differ only in them are equal. std::tie holds
// references, so nothing is copied to compare.
bool QuestEvent::operator==(const QuestEvent& other) const {
  const auto facts = [](const QuestEvent& event) {
    return std::tie(event.id, event.npc, event.spriteSheet, event.start, event.end, event.fontMaterial,
                    event.iapFallback, event.reward, event.rvEnabled);
  };
  return facts(*this) == facts(other);
}

void QuestSlotEvents::AddQuestEvents(const std::vector<QuestEvent>& more) {
  questEvents.insert(questEvents.end(), more.begin(), more.end());
}

RemoteConfigQuestEvents::RemoteConfigQuestEvents() {
  ReadRemoteConfig("substituteQuests", substituteQuests);
  std::vector<QuestEvent> defaults;
  ReadRemoteConfig("defaultQuestEvent", defaults);
  // Only the first default counts. Without one, SetupDefaultForRemainingDays() returns nothing.
  if (!defaults.empty()) defaultQuestEvent = defaults.front();

  std::vector<std::string> slotKeys;
  ReadRemoteConfig("questEventSlots", slotKeys);
  for (const std::string& slotKey : slotKeys) {
    QuestSlotEvents slot;
    // A slot that can't be read is left out. An event key that can't be read adds no events, but
    // its name stays in questNames and so in ToString().
    if (!ReadRemoteConfig(slotKey, slot.questNames)) continue;
    for (const std::string& eventKey : slot.questNames) {
      if (std::vector<QuestEvent> events; ReadRemoteConfig(eventKey, events)) slot.AddQuestEvents(events);
    }
    questSlotLists.push_back(std::move(slot));
  }
}

std::optional<QuestEvent> RemoteConfigQuestEvents::SetupDefaultForRemainingDays(const QuestEvent& originalEvent) const {
  // Works on a copy, so the default itself stays as it was loaded.
  std::optional<QuestEvent> event = defaultQuestEvent;
  if (!event) return event;
  // Starts at the midnight that began the player's current day, and ends when the original does.
  event->start = DateTime(SecureTime::UtcNow()).ToLocal().Date().WithKind(DateTime::Kind::Unspecified);
  event->end = originalEvent.end;
  // The default keeps its own reward except for these two fields, which are taken over only when
  // both events have a reward.
  if (event->reward && originalEvent.reward) {
    event->reward->cgId = originalEvent.reward->cgId;
    event->reward->cgPart = originalEvent.reward->cgPart;
  }
  return event;
}

std::string RemoteConfigQuestEvents::ToString() const {
  std::string text;
  for (const QuestSlotEvents& slot : questSlotLists) {
    for (const std::string& name : slot.questNames) text += " QuestEvents:: " + name;
  }
  return text;
}

}  // namespace Corvana::Casual
