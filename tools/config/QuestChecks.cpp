#include "tools/config/QuestChecks.h"

#include <algorithm>
#include <set>

#include "album/puzzle/PuzzleCg.h"
#include "config/RemoteConfigQuestEvents.h"
#include "engine/assets/Pictures.h"
#include "engine/base/Log.h"
#include "quests/monitors/QuestMonitorFactory.h"
#include "tools/config/Gaps.h"

namespace Corvana::Casual {

using namespace Engine;

namespace {

const std::map<std::string_view, std::set<std::string_view>> kMetasOfType = {
    {"cube", {"1", "2", "3", "4", "5"}},
    {"booster", {"1", "2", "3"}},
    {"special",
     {"rocket", "bomb", "lightning", "bomb+bomb", "bomb+rocket", "rocket+rocket", "lightning+bomb", "lightning+rocket",
      "lightning+lightning"}},
    {"pre-special", {"rocket", "bomb", "lightning"}},
};

bool CanBeDone(const Quest& quest) {
  if (const auto metas = kMetasOfType.find(quest.type); metas != kMetasOfType.end())
    return metas->second.contains(quest.meta);
  const bool takesNumber = quest.type == "level-moves" || quest.type == "level-stars" || quest.type.ends_with("-npc");
  return takesNumber ? quest.MetaNumber().has_value() : quest.meta.empty();
}

void CheckQuest(const Quest& quest) {
  const std::string name = quest.RequirementAction();
  if (!QuestMonitorFactory::Knows(quest.type)) return Log::Error("nothing counts the quest " + name);
  if (!CanBeDone(quest)) Log::Error("the quest " + name + " can't be done");
  const bool isPaid = quest.reward && quest.reward->NumberOfRewardTypesDefined() == 1 && quest.reward->cgId == 0 &&
                      quest.reward->animCgId == 0;
  if (!isPaid || quest.target < 1) Log::Error("the quest " + name + " must pay one kind of reward");
}

void CheckThatRewardsNameCoins(const Data& data, const std::string& key) {
  if (data.IsList()) {
    for (const Data& item : data.Items()) CheckThatRewardsNameCoins(item, key);
  } else if (data.IsRecord()) {
    if (const Data* reward = data.Find("reward"); reward && !reward->Find("sc"))
      Log::Error("a reward in " + key + " doesn't name its \"sc\": " + reward->ToJson());
    for (const auto& [name, member] : data.Fields()) CheckThatRewardsNameCoins(member, key);
  }
}

// Its picture is among what the build has drawn.
void CheckThatPrizeExists(const SizzlePassReward& prize) {
  const std::string puzzle = PuzzleCg::Locked(prize.cgId).GetTextureFull();
  if (prize.cgId > 0 && (!Pictures::Exists(puzzle) || prize.cgPart < 1 || prize.cgPart > 2))
    Log::Error("there is no part " + std::to_string(prize.cgPart) + " of " + puzzle + " to win");
}

void CheckEvent(const QuestEvent& event) {
  for (const Quest& quest : event.quests) CheckQuest(quest);
  const bool hasPicture = event.reward && (event.reward->cgId > 0 || event.reward->animCgId > 0);
  if (event.quests.empty() || !event.reward || event.reward->NumberOfRewardTypesDefined() < 1 ||
      (hasPicture && event.reward->NumberOfRewardTypesDefined() > 1)) {
    Log::Error("the quest event " + event.id + " needs quests, and one big prize");
  }
  if (event.reward) CheckThatPrizeExists(*event.reward);
}

// Players see it from their midnight on, wherever they are.
void CheckThatEventsRun(const RemoteConfigQuestEvents& config, DateTime localTime) {
  std::set<std::string> themes;
  int loginStreaks = 0;
  for (const QuestSlotEvents& slot : config.questSlotLists) {
    const auto running = std::ranges::find_if(
        slot.questEvents, [&](const auto& event) { return event.start <= localTime && localTime < event.end; });
    if (running == slot.questEvents.end()) return ReportGap("no quest event runs", localTime.ToText());
    themes.insert(running->spriteSheet);
    loginStreaks += static_cast<int>(std::ranges::count(running->quests, "streak", &Quest::type));
  }
  if (themes.size() != config.questSlotLists.size()) ReportGap("two quest events look alike", localTime.ToText());
  if (loginStreaks > 1) ReportGap("two quests count the days in a row", localTime.ToText());
}

}  // namespace

void CheckQuests(UtcTime now, const std::map<std::string, std::string>& values) {
  const RemoteConfigQuestEvents config;
  if (config.questSlotLists.empty() || !config.defaultQuestEvent) return Log::Error("there are no quest events");
  for (const QuestSlotEvents& slot : config.questSlotLists) std::ranges::for_each(slot.questEvents, CheckEvent);
  std::ranges::for_each(config.substituteQuests, CheckQuest);
  CheckEvent(*config.defaultQuestEvent);
  for (const int zone : {-12, 14}) {
    CheckThatEventsRun(config, DateTime(now + std::chrono::hours(zone)).WithKind(DateTime::Kind::Unspecified));
  }
  for (const auto& [key, text] : values) {
    if (key.find("uest") != key.npos) CheckThatRewardsNameCoins(Data::FromJson(text), key);
  }
}

}  // namespace Corvana::Casual
