// What the player has, and that a kill takes none of it.
#include "album/puzzle/PlayerPuzzleCgs.h"
#include "characters/NpcCollection.h"
#include "characters/PlayerNpcDeck.h"
#include "characters/PlayerNpcMatches.h"
#include "characters/messages/PlayerNpcMessages.h"
#include "data/database/DataAdapter.h"
#include "data/levels/LevelList.h"
#include "data/player/GameSparksPlayer.h"
#include "dating/rooms/RoomsSystemManager.h"
#include "events/calendar/CalendarManager.h"
#include "events/flash/FlashEventManager.h"
#include "events/treasure/SizzleTreasureManager.h"
#include "foundation/Game.h"
#include "level/play/LevelPlay.h"
#include "menus/Menu.h"
#include "online/cache/NKCache.h"
#include "pass/SizzlePassManager.h"
#include "quests/QuestEventManager.h"
#include "rewards/stock/BoosterCollection.h"
#include "rewards/stock/PlayerSpecialsManager.h"
#include "rewards/stock/SimpleBoosterCollection.h"
#include "services/game/Api.h"
#include "tests/scenario/Script.h"
#include "wallet/Wallet.h"

namespace Corvana::Casual::Scenario {
namespace {

// Puts both booster collections and the specials under plain names. The prefixes keep equal ids
// apart: id 3 becomes "booster3" in one collection and "charge3" in the other.
std::map<std::string, int> Stock() {
  Game& game = Game::Instance();
  std::map<std::string, int> stock;
  for (const auto& [id, type] : game.SimpleBoosterCollection()->BoosterTypes())
    stock["booster" + std::to_string(id)] = type.available;
  for (const auto& [id, type] : game.BoosterCollection()->BoosterTypes())
    stock["charge" + std::to_string(id)] = type.available;
  const PlayerSpecials& specials = game.PlayerSpecialsManager()->PlayerSpecials();
  stock.insert(
      {{"rocket", specials.Rocket.Inventory}, {"bomb", specials.Bomb.Inventory}, {"cloud", specials.Cloud.Inventory}});
  return stock;
}

void ExpectStock(Run&, const Line& line) {
  const std::map<std::string, int> stock = Stock();
  // Names and amounts come in pairs from word 2 on, as in "expect stock booster3 2 rocket 0". A
  // name that Stock doesn't know makes at() throw; a name without an amount is left to Word.
  for (size_t i = 2; i < line.words.size(); i += 2) {
    const int owned = stock.at(line.words[i]);
    if (owned != ToInt(Word(line, i + 1))) throw Difference(line.words[i] + " is " + std::to_string(owned));
  }
}

// Everybody is met whom money alone doesn't sell, their stories are told, their rooms done up, and all levels won.
void FinishEverything(Run&, const Line&) {
  Game& game = Game::Instance();
  RoomsSystemManager& rooms = *game.RoomsSystemManager();
  for (PlayerNpcDeck* deck : {game.PlayerNpcDeck(), game.PlayerNpcVipDeck()}) {
    const auto cards = deck->GetPlayerNpcDeckItems();
    for (const PlayerNpcDeckItem& card : cards) {
      const Npc& npc = card.Npc();
      if (npc.RemoteConfigNpc().ActiveType() == ActiveTypes::iap) continue;
      PlayerNpcMatch& match = game.PlayerNpcMatches()->AddNpc(npc, false, false);
      PlayerNpcMessages history(npc);
      // Tells the whole story by taking the first message offered each time. Setting lastMessage
      // is what moves the match on: without it the same messages would be offered again and the
      // loop would not end.
      for (NpcMessageList next = match.GetNextMessage(); !next.empty(); next = match.GetNextMessage()) {
        match.lastMessage = next.front();
        match.levelIndex = next.front()->LevelId();
        history.AddMessage(next.front());
      }
      // Saved once per person, after the whole story is in the history; IsTold later reads such a
      // history anew.
      history.Save();
      match.pictures = npc.MaxCGs() - 1;
      match.timeGatesReached = 99;
      // Whether the person has rooms is asked in the loop's condition, so that somebody without
      // them completes no task.
      for (int task = 0; rooms.IsEnabled(npc.Id()) && task < rooms.TasksCount(); ++task)
        rooms.OnTaskComplete(npc.Id(), task);
    }
    deck->TrimInvalidGirls();
  }
  game.PlayerNpcMatches()->Save();
  LevelVersionStore levels = game.DataAdapter()->LevelVersionStore();
  // One past the highest position in the current list, so that the last level too counts as won.
  game.LocalPlayer()->SetLevel(levels.GetHighestLevelPosition(*game.GetCurrentLevelList()) + 1);
  game.LocalPlayer()->Save();
}

using Facts = std::map<std::string, std::string>;

// Adds one fact for each quest that has progress. An event that isn't running adds nothing, and a
// quest still at zero has no key, so its later progress isn't taken for a difference.
void AddQuests(Facts& progress, const PlayerQuestEvent& event) {
  if (!event.IsRunning()) return;
  for (const auto& quest : event.playerQuests) {
    if (quest->Progress() > 0)
      progress["quest " + event.questEvent.id + " " + quest->quest.type + " " + quest->quest.meta] =
          FormatIndexed("{0}, claimed at {1}", quest->Progress(), quest->collectedTimeStamp);
  }
}

// What was done in events that still run.
void AddEvents(Facts& progress) {
  Game& game = Game::Instance();
  for (const auto& event : game.QuestEventManager()->PlayerQuestEvents()) AddQuests(progress, *event);
  if (const PlayerQuestEvent* event = TheFlashEvents().GetCurrentActiveEventQuest()) AddQuests(progress, *event);
  if (ThePass().HasReadySeason()) {
    SizzlePassSeasonPlayer& season = *ThePass().CurrentSeasonPlayer();
    // Both amounts are added up, so the fact stays the same when hearts move from those under way
    // to the total.
    progress["season " + std::to_string(season->SeasonID)] = FormatIndexed(
        "{0} hearts, bought {1}", season->TotalHearts + season.HeartsUnderWay(), season->BoughtSeasonalSizzlePass);
  }
  progress["calendar"] = std::to_string(game.CalendarManager()->LastCalendarSave().lastCalendarRewardDayCount);
  const PlayerSizzleTreasureData& treasure = game.SizzleTreasureManager()->LastSizzleTreasureSaveData();
  if (treasure.IsActive()) progress["treasure"] = std::to_string(treasure.prizeClaimCount);
}

void AddAlbum(Facts& progress) {
  PlayerPuzzleCgs& puzzles = *Game::Instance().PlayerPuzzleCgs();
  // Pictures and their two parts are numbered from 1, hence the <= in the condition. A part that
  // is missing or locked gets no key.
  for (int picture = 1; picture <= puzzles.PuzzleCgCount(); ++picture) {
    for (const int part : {1, 2}) {
      const PuzzleCgPart* there = puzzles.GetPart({picture, part});
      if (there && there->Unlocked) progress[FormatIndexed("part {0} of puzzle {1}", part, picture)] = "won";
    }
  }
  const auto record = [](const char* collection, const char* key) {
    return NKStorageRecord{.bucket = "cc", .collection = collection, .record = key};
  };
  // These records are compared as whole texts, so a change to whatever AsStored keeps of them
  // shows up as a difference.
  const NKCache::Records records{record("animatedCg", "playerAnimatedCgData"), record("player", "playerVoiceoverData"),
                                 record("roomsSystem", "playerData")};
  for (const NKStorageRecord& stored : Game::Instance().NakamaCache()->StorageRead(records, true)) {
    // As the game server hands it to another device.
    if (!stored.recordValue.empty()) progress[stored.record] = Services::AsStored(stored.recordValue);
  }
}

// Gathers everything that has to outlive a kill as pairs of text. NoteProgress stores the result
// and ExpectProgressKept compares it with a fresh one, so a key must be built the same way in both
// runs and must not depend on passing state.
Facts Progress() {
  const GameSparksPlayer& player = *Game::Instance().LocalPlayer();
  Facts progress{{"gems", std::to_string(Game::Instance().Wallet()->Gems())},
                 {"coins", std::to_string(Game::Instance().Wallet()->Coins())},
                 {"stars", std::to_string(player.Stars())},
                 {"level", std::to_string(player.Level())},
                 {"rank", std::to_string(player.Rank())}};
  const bool hasLent = Game::Instance().LevelPlay()->CurrentTutorial();  // a lesson gives what it is about
  for (const auto& [thing, owned] : Stock()) {
    if (!hasLent) progress[thing] = std::to_string(owned);
  }
  for (const auto& match : Game::Instance().PlayerNpcMatches()->Matches()) {
    const std::string whose = " of " + std::to_string(match->npcId);
    progress["pictures" + whose] = std::to_string(match->pictures);
    // A match without any message yet gets an empty text, which IsTold accepts as told.
    progress["story" + whose] = match->lastMessage ? match->lastMessage->Key() : "";
  }
  AddEvents(progress);
  AddAlbum(progress);
  return progress;
}

// Tells whether a noted message is still in the history, for a story that has since moved on. The
// id is what follows the last space of the key: "story of 36" gives 36. The message must be there
// exactly once, so one stored twice fails as well as one that was lost.
bool IsTold(const std::string& story, const std::string& message) {
  const int npcId = ToInt(story.substr(story.rfind(' ') + 1));
  const PlayerNpcMessages history(*Game::Instance().NpcCollection()->GetNpc(npcId));
  return message.empty() || std::ranges::count(history.Messages(), message, &NpcMessage::Key) == 1;
}

constexpr const char* kProgressKey = "note progress";

void NoteProgress(Run& run, const Line&) {
  // Before loading is complete nothing is noted, and an earlier note stays as it was.
  if (!Game::Instance().Menu()->initialLoadingIsCompleted) return;
  Data noted = Data::Members{};
  for (const auto& [key, value] : Progress()) noted.Add(key, value);
  run.world.values[kProgressKey] = noted.ToJson();
}

void ExpectProgressKept(Run& run, const Line&) {
  // Taking the note out of the world's values means that each is compared only once. Without a
  // note there is nothing to check and the command passes.
  const auto noted = run.world.values.extract(kProgressKey);
  if (noted.empty()) return;
  if (!run.FramesUntil([] { return Game::Instance().Menu()->initialLoadingIsCompleted; }, 60))
    throw Difference("the game never finishes loading");
  const Facts now = Progress();
  std::string differences;
  const Data before = Data::FromJson(noted.mapped());
  // Goes through the noted keys only, so what was won since under a new key is no difference.
  // Under a noted key the value must be equal, and a gain fails like a loss: 20 gems noted and 25
  // now gives "gems was 20 and is 25". Only a story may have gone on. All differences are
  // collected first, so that one failure shows the full list.
  for (const auto& [key, value] : before.Fields()) {
    const auto kept = now.find(key);
    if (kept != now.end() && (kept->second == value.Text() || (key.starts_with("story") && IsTold(key, value.Text()))))
      continue;
    differences += key + " was " + value.Text() + " and is " + (kept == now.end() ? "gone" : kept->second) + "\n";
  }
  if (!differences.empty()) throw Difference(differences);
}

const bool kProgressCommands[] = {
    Register("expect stock", ExpectStock),
    Register("finish everything", FinishEverything),
    Register("note progress", NoteProgress),
    Register("expect progress kept", ExpectProgressKept),
};

}  // namespace
}  // namespace Corvana::Casual::Scenario
