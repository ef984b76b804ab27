// The shipped configuration, day by day until the end of 2030, for players who are at different places in the game.
#include <gtest/gtest.h>

#include <array>
#include <filesystem>

#include "album/PicturePrizes.h"
#include "album/animated/AnimatedCgManager.h"
#include "album/puzzle/PlayerPuzzleCgs.h"
#include "characters/CarouselMenuManager.h"
#include "characters/NpcCollection.h"
#include "characters/PlayerNpcDeck.h"
#include "characters/PlayerNpcMatches.h"
#include "config/RemoteConfigCalendar.h"
#include "config/RemoteConfigCustomOffers.h"
#include "config/RemoteConfigEvent.h"
#include "config/RemoteConfigFlashEvents.h"
#include "config/RemoteConfigSizzlePass.h"
#include "config/RemoteConfigSizzleTreasure.h"
#include "config/RemoteConfigSpecials.h"
#include "config/RemoteConfigTutorial.h"
#include "data/database/DataAdapter.h"
#include "data/player/GameSparksPlayer.h"
#include "dating/rooms/RoomsSystemManager.h"
#include "engine/assets/Pictures.h"
#include "engine/base/Files.h"
#include "online/GameSparksChallenge.h"
#include "online/SecureTime.h"
#include "platform/analytics/FirebaseDatabaseEngine.h"
#include "quests/QuestEventLoading.h"
#include "quests/monitors/QuestMonitorBase.h"
#include "quests/ui/QuestEventCache.h"
#include "services/web/Schedule.h"
#include "store/custom/CustomOfferSale.h"
#include "store/offers/BundleEvent.h"
#include "tests/config/TestConfig.h"
#include "tools/levels/Trial.h"
#include "wallet/Wallet.h"

namespace Corvana::Casual {
namespace {

constexpr auto kDay = std::chrono::hours(24);

// What services/config hands out at a time. Its files are read once.
class ShippedConfiguration {
 public:
  ShippedConfiguration() {
    for (const auto& file : std::filesystem::recursive_directory_iterator("config")) {
      const auto text = Files::Read(file.path());
      if (file.path().extension() == ".json") lasting[file.path().stem()] = *text;
      if (file.path().extension() == ".schedule") schedules.push_back(Data::FromJson(*text));
    }
  }
  std::map<std::string, std::string> At(UtcTime time) const {
    auto values = lasting;
    for (const Data& schedule : schedules) values.merge(Services::KeysOfSchedule(schedule, time));
    return values;
  }

 private:
  std::map<std::string, std::string> lasting;
  std::vector<Data> schedules;
};

// What is wrong, with the first day on which it is.
class Findings {
 public:
  ~Findings() {
    std::string list;
    for (const auto& [what, days] : found) {
      const auto& [first, count] = days;
      list +=
          "\n" + first.ToText().substr(0, 10) + " " + what + (count > 1 ? ", " + std::to_string(count) + " times" : "");
    }
    if (!list.empty()) ADD_FAILURE() << list;
  }
  void Add(const std::string& what, UtcTime day) { ++found.try_emplace(what, day, 0).first->second.second; }

 private:
  std::map<std::string, std::pair<UtcTime, int>> found;
};

struct ConfigWithDatabase : TestConfig {
  IFirebaseDatabase* Database() override {
    if (!database) database = std::make_unique<FirebaseDatabaseEngine>("");
    return database.get();
  }
  std::unique_ptr<FirebaseDatabaseEngine> database;
};

class YearsAheadTest : public testing::Test {
 protected:
  YearsAheadTest() {
    running.emplace();
    SecureTime::SetIsSecure(true);
  }
  ~YearsAheadTest() override { DeviceClock::Set(nullptr); }

  static UtcTime Date(const char* text) { return DateTime::Parse(text).WithKind(DateTime::Kind::Utc).ToUtc(); }
  TestConfig& Begin() {
    DeviceClock::Set([this] { return now; });
    const auto installed = std::make_shared<ConfigWithDatabase>();
    installed->values = shipped.At(now);
    Game::Instance().FirebaseEngine.Install(installed);
    return *installed;
  }
  template <class Visit>
  void OnEachDay(Visit visit) {
    for (const UtcTime end = Date("2031-01-01"); now < end; now = now + kDay) {
      config.values = shipped.At(now);
      visit();
    }
  }

  const ShippedConfiguration shipped;
  UtcTime now = Date("2026-01-01T12:00:00");
  TestConfig& config = Begin();
  std::optional<Trial> running;
  Game& game = Game::Instance();
  Findings findings;
};

// The level in which the last thing that a quest asks for comes to the player.
int LevelOf(const Quest& quest) {
  const RemoteConfigTutorial lessons;
  const RemoteConfigSpecialsUnlockLevel specials;
  const auto names = [&quest](std::string_view what) { return quest.meta.find(what) != quest.meta.npos; };
  if (quest.type == "booster") return names("1") ? lessons.booster1 : names("2") ? lessons.booster2 : lessons.booster3;
  if (quest.type == "special") return names("lightning") ? lessons.cloud : lessons.bomb;
  if (quest.type != "pre-special") return 0;
  return names("lightning") ? specials.cloud : names("bomb") ? specials.bomb : specials.rocket;
}

// --- Quest events and their prizes

enum class Life { New, AtLevel60, AtLevel339, FinishedAll };  // the third doesn't see a purple cube for long

class QuestsAheadTest : public YearsAheadTest, public testing::WithParamInterface<Life> {
 protected:
  QuestsAheadTest() {
    const int level = GetParam() == Life::New ? 10 : GetParam() == Life::AtLevel60 ? 60 : 339;
    game.LocalPlayer()->SetLevel(level);
    if (GetParam() == Life::AtLevel60) Meet([](const Npc& npc) { return npc.Id() % 2 == 0; });
    if (GetParam() == Life::AtLevel339)
      Meet([](const Npc& npc) { return Game::Instance().LocalPlayer()->Level() >= npc.carouselUnlockLevel; });
    if (GetParam() != Life::FinishedAll) PlayAhead(level);
    if (GetParam() == Life::FinishedAll) {
      LevelVersionStore levels = game.DataAdapter()->LevelVersionStore();
      const int last = levels.GetHighestLevelPosition(*game.GetCurrentLevelList());
      movesOfLastLevel = levels.LoadFromLevelList(*game.GetCurrentLevelList(), last).at(last)->MoveLimit();
      game.LocalPlayer()->SetLevel(last + 1);
      Meet([](const Npc& npc) { return npc.RemoteConfigNpc().ActiveType() != ActiveTypes::iap; });
    }
    game.Owned<PicturePrizes>().ofRunningEvents = [] { return PicturePrizes::Prizes(); };
  }

  // All is read, and all rooms are done up.
  void Meet(bool (*isMet)(const Npc&)) {
    RoomsSystemManager& rooms = *game.RoomsSystemManager();
    for (PlayerNpcDeck* deck : {game.PlayerNpcDeck(), game.PlayerNpcVipDeck()}) {
      const auto cards = deck->GetPlayerNpcDeckItems();
      for (const PlayerNpcDeckItem& card : cards) {
        const Npc& npc = card.Npc();
        if (!isMet(npc)) continue;
        PlayerNpcMatch& match = game.PlayerNpcMatches()->AddNpc(npc, false, false);
        match.pictures = npc.MaxCGs() - 1;
        match.timeGatesReached = 99;
        for (int task = 0; rooms.IsEnabled(npc.Id()) && task < rooms.TasksCount(); ++task)
          rooms.OnTaskComplete(npc.Id(), task);
      }
      deck->TrimInvalidGirls();
    }
  }

  // Plays the levels that a busy player wins during an event, to see what they bring.
  void PlayAhead(int level) {
    constexpr int kLevels = 20, kNoEnd = 1000000;
    QuestEvent all;
    for (const char* color : {"1", "2", "3", "4", "5"}) all.quests.push_back({"cube", color, kNoEnd, {}});
    all.quests.push_back({"level-moves", "16", kNoEnd, {}});
    played.emplace(all, 0);
    played->StartMonitor();
    for (int position = level; position < level + kLevels; ++position) {
      auto next = GameSparksChallenge::ForLevelAfter(position);
      next->seed = position;
      running->Play(next);
    }
    played->StopMonitor();
    game.LocalPlayer()->SetLevel(level);
    peopleToMeet = static_cast<int>(game.CarouselMenuManager()->GetListOfUnlockedNpc(level + kLevels).size());
  }
  bool CameAbout(const Quest& quest) const {
    for (const auto& one : played->playerQuests) {
      if (one->quest.type == quest.type && one->quest.meta == quest.meta) return one->Progress() >= quest.target;
    }
    static const std::set<std::string_view> kOfStories = {"chat", "heart", "cg", "cg-complete", "timegate"};
    if (kOfStories.contains(quest.type)) return peopleToMeet > 0;  // whoever was met is read
    return quest.type != "match" || peopleToMeet >= quest.target;
  }

  // In every level, the last one included, and at once: there are neither boosters nor lightnings at the start.
  static bool IsForEverybody(const std::shared_ptr<PlayerQuest>& one) {
    const Quest& quest = one->quest;
    return quest.type == "cube" || quest.type == "level-finish" || quest.type == "level-streak" ||
           quest.type == "level-stars" || (quest.type == "special" && quest.meta.find("lightning") == quest.meta.npos);
  }

  // What can be done for ever, whatever has become of the stories and the levels.
  bool IsEndless(const Quest& quest) const {
    if (quest.type == "level-moves") return movesOfLastLevel > quest.MetaNumber().value();
    return LevelMonitors().contains(quest.type) || quest.type == "streak";
  }

  auto Belongings() const {
    int parts = 0, pieces = 0;
    for (int id = 1; id <= game.PlayerPuzzleCgs()->PuzzleCgCount(); ++id)
      parts += game.PlayerPuzzleCgs()->GetPuzzleCg(id)->UnlockedParts();
    for (int id = 1; id <= game.AnimatedCgManager()->GetAnimCgCount(); ++id)
      pieces += game.AnimatedCgManager()->GetAnimCg(id)->UnlockedCount();
    return std::array{game.Wallet()->Gems(), game.Wallet()->Coins(), parts, pieces};
  }

  void CheckQuestsOf(const PlayerQuestEvent& event) {
    for (const auto& quest : event.playerQuests) {
      const bool canBeDone = GetParam() == Life::FinishedAll ? IsEndless(quest->quest) : CameAbout(quest->quest);
      if (!canBeDone) findings.Add("can't be done: " + quest->quest.RequirementAction(), now);
      if (GetParam() == Life::New && LevelOf(quest->quest) > kLevelAfterADay)
        findings.Add("comes too late for a new player: " + quest->quest.RequirementAction(), now);
    }
  }
  void Win(PlayerQuestEvent& event) {
    const auto before = Belongings();
    game.Wallet()->Grant(Crate::Of(*event.questEvent.reward, event.questEvent.id));
    if (Belongings() == before) findings.Add("the prize of " + event.questEvent.id + " pays nothing", now);
    event.collectedTimeStamp = 1;
    for (const auto& quest : event.playerQuests) quest->SetProgress(quest->quest.target), quest->collectedTimeStamp = 1;
  }

  static constexpr int kLevelAfterADay = 15;
  int movesOfLastLevel = 0;
  std::optional<PlayerQuestEvent> played;
  int peopleToMeet = 0;
  QuestEventLoading::Events events;  // of more than a year: whoever was away for long still has them
};

TEST_P(QuestsAheadTest, EachDayHasEventsThatCanBeFinishedAndPay) {
  OnEachDay([this] {
    const RemoteConfigQuestEvents quests;
    std::erase_if(events, [](const auto& one) { return one->questEvent.end.AddDays(400) < PlayerQuestEvent::Now(); });
    QuestEventLoading loading(quests, events);
    loading.FollowSlots();
    loading.CheckForMissingAssets(QuestEventCache::LacksBranding);
    loading.RetrieveUserCondition();
    size_t count = 0;
    bool isOneForEverybody = false;
    for (const auto& event : QuestEventLoading::Events(events)) {
      if (!event->IsRunning()) continue;
      ++count;
      isOneForEverybody |= std::ranges::all_of(event->playerQuests, IsForEverybody);
      if (event->collectedTimeStamp != 0) continue;
      if (event->questEvent.id == "default") findings.Add("an event lacks its art or title", now);
      CheckQuestsOf(*event);
      Win(*event);
    }
    if (count != quests.questSlotLists.size()) findings.Add("a slot has no event", now);
    if (!isOneForEverybody) findings.Add("no event is for everybody", now);
  });
}

TEST_P(QuestsAheadTest, NobodyIsSoldWhomTheBuyerHas) {
  const auto isMet = [this](int id) { return game.PlayerNpcMatches()->ContainsNpc(game.NpcCollection()->GetNpc(id)); };
  OnEachDay([&] {
    std::vector<std::string> keys;
    ReadRemoteConfig("availableOffersList", keys);
    for (const std::string& key : keys) {
      CustomOfferConfig offer;
      ReadRemoteConfig(key, offer);
      if (isMet(CustomOfferSale::AsPaid(offer).npcReward)) findings.Add(key + " sells somebody again", now);
    }
    const auto bundle = RemoteConfigBundleEvent::Read();
    const auto paid = bundle.AsPaid();
    if (bundle.IsActive() && (isMet(paid.npc1) || isMet(paid.npc2)))
      findings.Add("the bundle of " + std::to_string(bundle.npc1) + " sells somebody again", now);
  });
}

INSTANTIATE_TEST_SUITE_P(, QuestsAheadTest,
                         testing::Values(Life::New, Life::AtLevel60, Life::AtLevel339, Life::FinishedAll));

// --- The calendar

struct Titled {
  std::string title, look;
  DateTime start, end;  // on the player's clock
};

class TitlesAheadTest : public YearsAheadTest {
 protected:
  std::string TextOf(const std::string& key) const { return game.LocalizationEngine()->Get(key); }
  std::vector<Titled> DatedEvents() const {
    std::vector<Titled> events;
    for (const QuestSlotEvents& slot : RemoteConfigQuestEvents().questSlotLists) {
      for (const QuestEvent& event : slot.questEvents)
        events.push_back({TextOf("questEvent-" + event.id), event.spriteSheet, event.start, event.end});
    }
    for (const SeasonConfig& season : RemoteConfigSeasonalCalendar().seasons)
      events.push_back({TextOf("calendarEvent-" + season.id), "", season.start, season.end});
    const RemoteConfigEvent holiday;
    events.push_back({holiday.NameLocalized(), "", holiday.start, holiday.end});
    for (const FlashEventConfig& event : RemoteConfigFlashEvents().flashEvents)
      events.push_back({TextOf("questEvent-" + event.id), event.spriteSheet, event.start, event.end});
    for (const SizzleTreasureEvent& event : RemoteConfigSizzleTreasure().eventList)
      events.push_back({TextOf("sizzleTreasureEvent-" + event.id), event.spriteSheet, event.start, event.end});
    return events;
  }
};

// By looks, and by words of titles: the first month and the last.
constexpr std::tuple<std::string_view, int, int> kSeasons[] = {
    {"surf", 5, 9},    {"aurora", 11, 3},  {"harvest", 3, 11},  {"Beach", 5, 9},        {"Summer", 6, 9},
    {"Snow", 11, 3},   {"Winter", 11, 3},  {"Fireside", 11, 3}, {"First Snow", 11, 12}, {"Pumpkin", 10, 11},
    {"Apple", 8, 11},  {"Harvest", 8, 11}, {"Turnip", 9, 11},   {"Spring", 3, 6},       {"April", 4, 4},
    {"Blossom", 3, 6}, {"Sprout", 3, 6},   {"Lamb", 3, 6}};

bool IsInSeason(const Titled& event) {
  return std::ranges::all_of(kSeasons, [&](const auto& season) {
    const auto& [word, first, last] = season;
    if (event.look != word && event.title.find(word) == std::string::npos) return true;
    const int month = event.start.AddDays(3).Month();
    return first <= last ? first <= month && month <= last : month >= first || month <= last;
  });
}

TEST_F(TitlesAheadTest, FitTheirSeasonAndComeBackAfterTwoMonths) {
  std::map<std::string, Titled> last;
  OnEachDay([&] {
    for (const Titled& event : DatedEvents()) {
      if (event.start > DateTime(now)) continue;
      const auto [earlier, isNew] = last.try_emplace(event.title, event);
      if (!isNew && earlier->second.start == event.start && earlier->second.look == event.look) continue;
      if (!isNew && earlier->second.end.AddDays(60) > event.start) findings.Add(event.title + " is back too soon", now);
      if (!IsInSeason(event)) findings.Add(event.title + " is out of season", now);
      earlier->second = event;
    }
  });
}

// Milestones come one after the other: only the last may wait for what a few more levels bring.
TEST_F(YearsAheadTest, FlashEventsCanBeBegunByWhomTheyAreNewTo) {
  constexpr int kWeeksUntilAllHaveRun = 12;
  for (int week = 0; week < kWeeksUntilAllHaveRun; ++week, now = now + 7 * kDay) {
    config.values = shipped.At(now);
    const RemoteConfigFlashEvents flash;
    for (const MilestoneGroup& group : flash.flashEvents.front().milestonesPerSegment) {
      for (const Milestone& milestone : group.milestones) {
        if (&milestone != &group.milestones.back() && LevelOf(milestone.quest) > flash.unlockLevel)
          findings.Add("stops at " + milestone.milestoneid, now);
      }
    }
  }
}

TEST_F(YearsAheadTest, EachMonthHasAnAnimatedPictureOfItsOwn) {
  int last = 0;
  OnEachDay([&] {
    if (DateTime(now).Day() != 1) return;
    const int picture = RemoteConfigAnimCg().GetHigherMonthlyCG();
    if (picture == last || !Pictures::Exists(AnimCg{.id = picture}.GetTextureThumbnail()))
      findings.Add("no new picture", now);
    last = picture;
  });
}

// What the calendar and the treasure give for nothing to who has read all stories.
TEST_F(YearsAheadTest, TwoThirdsOfThePassFillWithoutStories) {
  int hearts = 0, day = 0;
  const auto ofDay = [](const CalendarWeek& week, int place) {
    return place < 6 ? week.dailyRewards[static_cast<size_t>(place)].hearts : week.weeklyReward.hearts;
  };
  const auto ofTreasure = [](const SizzleTreasureEvent& event) {
    int sum = 0;
    const auto chain =
        std::ranges::find(event.segmentizedOffers, "regulars", &SizzleTreasureSegmentizedOffer::segmentID);
    for (const SizzleTreasureOffer& offer : RemoteConfigSizzleTreasure::ReadOffers(chain->offers)) {
      if (offer.CostsMoney() || offer.CostsAVideo()) break;
      sum += offer.rewards.hearts;
    }
    return sum;
  };
  OnEachDay([&] {
    const RemoteConfigRegularCalendar calendar;
    int today = ofDay(calendar.weeksList[static_cast<size_t>(day / 7) % calendar.weeksList.size()], day % 7);
    ++day;
    for (const SeasonConfig& season : RemoteConfigSeasonalCalendar().seasons) {
      if (season.RunsAt(now)) today += ofDay(*season.eventWeek, DateTime(now).Day() - season.start.Day());
    }
    const RemoteConfigEvent holiday;
    hearts += today * (holiday.MultipliesHearts() ? holiday.heartMultiplier : 1);
    for (const SizzleTreasureEvent& event : RemoteConfigSizzleTreasure().eventList) {
      if (event.RunsAt(now) && event.start.Date() == DateTime(now).Date().WithKind(event.start.GetKind()))
        hearts += ofTreasure(event);
    }
    if (DateTime(now + kDay).Day() != 1) return;
    const SizzlePassSeasonConfig season = RemoteConfigSizzlePass().seasons.SeasonAt(now);
    int all = 0;
    for (int level = 0; level < season.levelsCount; ++level)
      all += RemoteConfigSizzlePass().tiers.GetConfigForLevel(level).size;
    if (hearts * 3 < all * 2) findings.Add("only " + std::to_string(hearts) + " hearts of " + std::to_string(all), now);
    hearts = 0;
  });
}

// In Kiritimati a day begins 14 hours before that of London, and in Pago Pago it ends 11 hours later.
TEST_F(YearsAheadTest, HolidaysAndBundlesLastTheirDaysEverywhere) {
  const auto runAt = [this](UtcTime time, int zone) {
    config.values = shipped.At(time);
    const DateTime local = DateTime(time + std::chrono::hours(zone)).WithKind(DateTime::Kind::Unspecified);
    const RemoteConfigEvent holiday;
    const auto bundle = RemoteConfigBundleEvent::Read();
    return std::pair(holiday.start < local && local < holiday.end, bundle.start < local && local < bundle.end);
  };
  OnEachDay([&] {
    const auto inLondon = runAt(now, 0);
    if (runAt(now + std::chrono::minutes(1 - 26 * 60), 14) != inLondon) findings.Add("late in the east", now);
    if (runAt(now + std::chrono::minutes(23 * 60 - 1), -11) != inLondon) findings.Add("over in the west", now);
  });
}

}  // namespace
}  // namespace Corvana::Casual
