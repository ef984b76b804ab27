// The quest events and their quests.
#pragma once

#include "config/RemoteConfig.h"
#include "config/SizzlePassReward.h"
#include "engine/base/DateTime.h"

namespace Corvana::Casual {

struct Quest {
  std::string type;  // its objective
  std::string meta;  // narrows the objective: a colour, a character
  int target = 0;
  std::optional<SizzlePassReward> reward;

  std::optional<int> MetaNumber() const;  // a character's id, a colour; none for any other text
  std::string RequirementAction() const;  // for analytics: "cube_3_150"
  std::string ToString() const;           // for the log
  bool operator==(const Quest&) const = default;
  static void Describe(Engine::Binder& b);
};

struct QuestEvent {
  std::string id;
  std::string spriteSheet;
  std::string fontMaterial;
  int npc = 0;  // who is offered in its footer; -1 for nobody
  Engine::DateTime start;
  Engine::DateTime end;
  bool rvEnabled = false;                  // a video doubles a quest's reward
  std::string iapFallback;                 // the product that is offered when she is not
  std::optional<SizzlePassReward> reward;  // the big prize
  std::vector<Quest> quests;

  bool HasDatesOf(const QuestEvent& other) const { return start == other.start && end == other.end; }
  std::string ToString() const;
  bool operator==(const QuestEvent& other) const;  // whatever its quests
  static void Describe(Engine::Binder& b) {
    FIELDS(QuestEvent, id, spriteSheet, fontMaterial, npc, start, end, rvEnabled, iapFallback, reward, quests);
  }
};

// Events that follow each other in one place of the menu.
struct QuestSlotEvents {
  std::vector<std::string> questNames;  // the keys that they were read from
  std::vector<QuestEvent> questEvents;

  void AddQuestEvents(const std::vector<QuestEvent>& more);
};

// "questEventSlots" names a key for each slot, each of those names keys, and each of these holds a list of events.
struct RemoteConfigQuestEvents {
  std::vector<QuestSlotEvents> questSlotLists;  // without the slots that have no value
  std::vector<Quest> substituteQuests;          // for quests that a player can't do
  std::optional<QuestEvent> defaultQuestEvent;  // without one, callers skip what it would fill

  RemoteConfigQuestEvents();
  // The default event, from the start of the player's today to the end of the original one, and with its picture as the
  // prize.
  std::optional<QuestEvent> SetupDefaultForRemainingDays(const QuestEvent& originalEvent) const;
  std::string ToString() const;
};

}  // namespace Corvana::Casual
