// The commands about flash events and the list of events.
#include "engine/base/DateTime.h"
#include "events/flash/FlashEventManager.h"
#include "events/list/EventListManager.h"
#include "foundation/Game.h"
#include "tests/scenario/Script.h"

namespace Corvana::Casual::Scenario {
namespace {

// flash event karaoke cube/1 20 special/bomb+rocket 2: its milestones, from yesterday on for three days
void ConfigureFlashEvent(Run& run, const Line& line) {
  Data::List milestones;
  // Word 2 is the event's id, and from word 3 on the words come in pairs: a quest, then its
  // target.
  for (size_t i = 3; i < line.words.size(); i += 2) {
    // "special/bomb+rocket" becomes the type "special" with the meta "bomb+rocket".
    const size_t slash = line.words[i].find('/');
    Quest quest;
    quest.type = line.words[i].substr(0, slash);
    quest.meta = line.words[i].substr(slash + 1);
    quest.target = ToInt(Word(line, i + 1));
    quest.reward = SizzlePassReward({.hc = 5});
    milestones.push_back(ToData(Milestone{"milestone", quest}));
  }
  // Counted from midnight of the run's trusted day, not from the hour. On the 10th the event lasts
  // from the 9th at 0:00 to the 12th at 0:00, so today is the middle one of its three days.
  const DateTime today = DateTime(run.TrustedNow()).Date().WithKind(DateTime::Kind::Unspecified);
  FlashEventConfig event;
  event.id = event.spriteSheet = Word(line, 2);
  event.fontMaterial = "Dosis Medium Corvana SDF Lanterns";
  event.start = today.AddDays(-1);
  event.end = today.AddDays(2);
  // The milestone ID in this group is the same word as the config key that the list is stored
  // under below. Change both together.
  event.milestonesPerSegment = {FromJson<MilestoneGroup>(
      R"({"segmentID": "all", "milestoneIDS": ["milestones"], "mainReward": {"hc": 100, "sc": 0, "booster1": 2, "energy": 3600}})")};
  // Each value goes through the "config" command, as if the scenario had said it. The copied line
  // keeps everything but its words.
  const auto configure = [&](const std::string& key, const std::string& json) {
    Line config = line;
    config.words = {"config", key, json};
    Play(run, config);
  };
  configure("flashEventList", R"(["flashEvent"])");
  configure("milestones", Data(milestones).ToJson());
  configure("flashEvent", ToJson(event));
}

// expect milestones collected completed 3 0: how far each is
void ExpectMilestones(Run&, const Line& line) {
  const PlayerFlashEventQuest* event = TheFlashEvents().GetCurrentActiveEventQuest();
  std::string wanted, there;
  // Both sides put a blank before each entry, so that they can be compared as whole strings, order
  // included.
  for (size_t i = 2; i < line.words.size(); ++i) wanted += " " + line.words[i];
  if (event) {
    for (const auto& milestone : event->playerQuests) {
      const auto state = milestone->QuestState();
      // A milestone that is neither collected nor completed is told by its progress: "collected
      // completed 3 0" means that the third stands at 3 and the fourth hasn't begun.
      there += state == PlayerQuest::State::Collected   ? " collected"
               : state == PlayerQuest::State::Completed ? " completed"
                                                        : " " + std::to_string(milestone->Progress());
    }
  }
  // Without a current event nothing is gathered, so the command passes only if it names no
  // milestones.
  if (there != wanted) throw Difference("they are" + (event ? there : " none"));
}

// expect listed ongoing surf1 karaoke upcoming
void ExpectListedEvents(Run&, const Line& line) {
  EventListManager& manager = *Game::Instance().EventListManager();
  // Has to come before the list is read, so that the comparison is with events checked just now.
  manager.CheckEvents();
  std::string wanted, there;
  for (size_t i = 2; i < line.words.size(); ++i) wanted += " " + line.words[i];
  for (const EventData& event : manager.TotalEventsForUI()) {
    // Quest events and flash events are told by their id, a competition by one fixed word. What
    // holds none of the three is taken for a header, and its type decides between "ongoing" and
    // "upcoming".
    if (const auto* quest = std::get_if<std::shared_ptr<PlayerQuestEvent>>(&event.data)) {
      there += " " + (*quest)->questEvent.id;
    } else if (std::holds_alternative<CompetitionEventData>(event.data)) {
      there += " competition";
    } else if (const auto* flash = std::get_if<FlashEventData>(&event.data)) {
      there += " " + flash->event.id;
    } else {
      there += event.type == EventItemType::OngoingHeader ? " ongoing" : " upcoming";
    }
  }
  if (there != wanted) throw Difference("they are" + there);
}

// Initialising this array is what runs the Register calls. The handlers count on the length of
// their phrase: after two words, the arguments start at word 2.
const bool kFlashCommands[] = {
    Register("flash event", ConfigureFlashEvent),
    Register("expect milestones", ExpectMilestones),
    Register("expect listed", ExpectListedEvents),
};

}  // namespace
}  // namespace Corvana::Casual::Scenario
