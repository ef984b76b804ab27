// The commands about quests.
#include "engine/base/DateTime.h"
#include "foundation/Game.h"
#include "online/cache/NKCache.h"
#include "quests/QuestEventManager.h"
#include "quests/daily/QuestManager.h"
#include "tests/scenario/Script.h"

namespace Corvana::Casual::Scenario {
namespace {

// "cube/3" is the type and the meta.
Quest QuestNamed(const std::string& word) {
  // Without a slash, find gives npos, which min turns into the length, so both substr calls stay
  // in range. "cube/3" has its slash at 4 and gives "cube" and "3"; "cube" alone gives "cube" and
  // an empty meta.
  const size_t slash = std::min(word.find('/'), word.size());
  Quest quest;
  quest.type = word.substr(0, slash);
  quest.meta = word.substr(std::min(slash + 1, word.size()));
  return quest;
}

// quest event surf1 cube/3 20 level-finish 3: in a slot of its own, from the day before yesterday on for a week.
void ConfigureEvent(Run& run, const Line& line) {
  QuestEvent event;
  event.id = Word(line, 2);
  event.npc = -1;
  event.rvEnabled = true;
  // The sheet is named by the id up to its first digit: "surf1" gives "surf". An id without digits
  // is used whole.
  event.spriteSheet = event.id.substr(0, event.id.find_first_of("0123456789"));
  event.fontMaterial = "Dosis Medium Corvana SDF Lanterns";
  // Taken from the run's trusted time and cut to midnight, so start and end don't depend on the
  // hour at which the scenario plays.
  const DateTime today = DateTime(run.TrustedNow()).Date().WithKind(DateTime::Kind::Unspecified);
  event.start = today.AddDays(-2);
  event.end = today.AddDays(5);
  event.reward = SizzlePassReward({.hc = 20});
  for (size_t i = 3; i < line.words.size(); i += 2) {
    event.quests.push_back(QuestNamed(line.words[i]));
    event.quests.back().target = ToInt(Word(line, i + 1));
    event.quests.back().reward = SizzlePassReward({.sc = 10});
  }
  // Kept in the world's values, so that events configured one after another add up instead of
  // replacing each other. It holds the quoted names with commas between them and no brackets;
  // those are added when the list is configured. Configuring the same id again doesn't list its
  // slot twice.
  std::string& slots = run.world.values["quest event slots"];
  const std::string slot = "quest-slot-" + event.id;
  if (slots.find(slot) == slots.npos) slots += (slots.empty() ? "" : ",") + Data(slot).ToJson();
  // Plays a "config" line as if the script had it. The line is copied so that everything in it but
  // the words stays that of the command being played.
  const auto configure = [&](const std::string& key, const std::string& json) {
    Line config = line;
    config.words = {"config", key, json};
    Play(run, config);
  };
  // The three entries form a chain: the list of slots names the slot, the slot names its list of
  // events, and that list holds the event itself. For surf1 the keys are questEventSlots,
  // quest-slot-surf1 and quest-slot-surf1-events.
  configure("questEventSlots", "[" + slots + "]");
  configure(slot, "[" + Data(slot + "-events").ToJson() + "]");
  configure(slot + "-events", ToJson(std::vector{event}));
}

const QuestEventManager& Manager() { return *Game::Instance().QuestEventManager(); }

// "expect quest cube/3 5 completed"
void ExpectQuest(Run&, const Line& line) {
  // Indexed by the number of the quest's state, so the order has to be that of the enumeration.
  constexpr const char* kStates[] = {"open", "completed", "collected"};
  const Quest wanted = QuestNamed(Word(line, 2));
  std::string there;
  for (const auto& event : Manager().PlayerQuestEvents()) {
    for (const auto& quest : event->playerQuests) {
      const std::string state = kStates[static_cast<int>(quest->QuestState())];
      const bool isIt = quest->quest.type == wanted.type && quest->quest.meta == wanted.meta;
      // The state is optional: with only four words any state will do. The search goes on after a
      // mismatch, as another event may have a quest of the same type and meta.
      if (isIt && quest->Progress() == ToInt(Word(line, 3)) && (line.words.size() < 5 || line.words[4] == state))
        return;
      there += " " + quest->quest.RequirementAction() + ":" + std::to_string(quest->Progress()) + " " + state;
    }
  }
  throw Difference("the quests are:" + there);
}

// "expect pending quest cube/3 5": counted in the running level
void ExpectPendingQuest(Run&, const Line& line) {
  const Quest wanted = QuestNamed(Word(line, 3));
  // Stays 0 if the quest isn't among those with pending progress, so expecting 0 passes then. If
  // several match, the last one counts.
  int pending = 0;
  for (const QuestPendingProgressData& quest : Manager().GetAllQuestsWithPendingProgress()) {
    if (quest.type == wanted.type && quest.meta == wanted.meta) pending = quest.pendingProgress;
  }
  if (pending != ToInt(Word(line, 4))) throw Difference("it is " + std::to_string(pending));
}

void ExpectQuestEvents(Run&, const Line& line) {
  std::string events;
  for (const PlayerQuestEvent* event : Manager().GetAllActiveEvents()) events += event->questEvent.id + " ";
  std::string wanted;
  // "none" adds nothing, so "expect quest events none" wants an empty list. Otherwise the ids must
  // come in the manager's order, as the two texts are compared whole.
  for (size_t i = 3; i < line.words.size(); ++i) wanted += line.words[i] == "none" ? "" : line.words[i] + " ";
  if (events != wanted) throw Difference("the active events are: " + events);
}

std::string StoredQuests() {
  const NKStorageRecord request{.bucket = "cc", .collection = "player", .record = "playerQuestEvents"};
  const auto stored = Game::Instance().NakamaCache()->StorageRead({request}, true);
  // No record and an empty record both give an empty text.
  return stored.empty() ? "" : stored[0].recordValue;
}

void RememberQuests(Run& run, const Line&) { run.world.values["quests remembered"] = StoredQuests(); }

void ExpectSameQuests(Run& run, const Line&) {
  // If nothing was remembered, this is empty, and the check passes only while nothing is stored.
  const std::string& before = run.world.values["quests remembered"];
  if (StoredQuests() != before) throw Difference("stored is " + StoredQuests() + "\nand it was " + before);
}

// Returns the manager's own quest, not a copy, so that AdvanceDailyQuest changes the real one. The
// first quest of that type is taken; if there is none, the error lists the types seen.
BackupPlayerQuest& DailyQuest(const std::string& monitorType) {
  QuestManager* manager = Game::Instance().QuestManager();
  if (!manager) throw Difference("there are no daily quests");
  std::string there;
  for (const auto& quest : manager->PlayerQuests().currentPlayerQuests) {
    const std::string type = quest->questBackup ? quest->questBackup->monitorType : "none";
    if (type == monitorType) return *quest;
    there += " " + type;
  }
  throw Difference("the daily quests are:" + there);
}

// "expect daily quest MatchPlay 2 [collected]"
void ExpectDailyQuest(Run&, const Line& line) {
  const BackupPlayerQuest& quest = DailyQuest(Word(line, 3));
  const std::string state = std::to_string(quest.Progress()) + (quest.IsCollected() ? " collected" : "");
  // Both sides are built alike, so a collected quest matches only if the line says so: "2
  // collected" differs from "2".
  if (state != Word(line, 4) + (line.words.size() > 5 ? " " + line.words[5] : "")) throw Difference("it is " + state);
}

void AdvanceDailyQuest(Run&, const Line& line) {
  BackupPlayerQuest& quest = DailyQuest(Word(line, 3));
  quest.SetProgress(quest.Progress() + ToInt(Word(line, 4)));
  Game::Instance().QuestManager()->OnProgressChanged(quest, true);
}

const bool kQuestCommands[] = {
    Register("expect daily quest", ExpectDailyQuest),
    Register("advance daily quest", AdvanceDailyQuest),
    Register("quest event", ConfigureEvent),
    Register("expect quest", ExpectQuest),
    Register("expect quest events", ExpectQuestEvents),
    Register("remember quests", RememberQuests),
    Register("expect same quests", ExpectSameQuests),
    Register("expect pending quest", ExpectPendingQuest),
};

}  // namespace
}  // namespace Corvana::Casual::Scenario
