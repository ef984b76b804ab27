// The commands about the season pass and live events.
#include "data/player/GameSparksPlayer.h"
#include "engine/base/Preferences.h"
#include "events/calendar/CalendarManager.h"
#include "events/competitions/CompetitionManager.h"
#include "events/treasure/SizzleTreasureManager.h"
#include "foundation/Game.h"
#include "level/basket/BasketSystemManager.h"
#include "menus/Menu.h"
#include "menus/asking/ModalDiscordBehaviour.h"
#include "online/cache/NKCache.h"
#include "pass/SizzlePassProgressPopupBehaviour.h"
#include "tests/scenario/Script.h"

namespace Corvana::Casual::Scenario {
namespace {

void GiveHearts(Run&, const Line& line) {
  const int hearts = ToInt(Word(line, 2));
  ThePass().GrantHearts(hearts);
  const bool isAtOnce = line.words.size() > 3;
  isAtOnce ? ThePass().ReceiveHeartsUnderWay()
           : Game::Instance().Menu()->sizzlePassProgressPopupBehaviour->FlyHearts({}, hearts);
}

void ExpectMembers(const std::string& json, const Line& line) {
  const Data record = Data::FromJson(json);
  for (size_t i = 2; i < line.words.size(); i += 2) {
    const Data* member = record.FindAnyCase(line.words[i]);
    if (!member || (member->IsText() ? member->Text() : member->ToJson()) != Word(line, i + 1))
      throw Difference("it is " + json);
  }
}

void ExpectSeason(Run&, const Line& line) {
  if (!ThePass().HasReadySeason()) throw Difference("no season is ready");
  ExpectMembers(ToJson(*ThePass().CurrentSeasonPlayer()->operator->()), line);
}

void ExpectTreasure(Run&, const Line& line) {
  ExpectMembers(ToJson(Game::Instance().SizzleTreasureManager()->LastSizzleTreasureSaveData()), line);
}

void OpenTreasure(Run& run, const Line&) {
  SizzleTreasureManager& treasure = *Game::Instance().SizzleTreasureManager();
  treasure.LastSizzleTreasureSaveData().featureUnlocked ? treasure.ShowSizzleTreasureModalIfNeeded()
                                                        : treasure.ShowDailySizzleTreasureIfNeeded();
  run.Seconds(0.5);
}

void OpenCalendar(Run& run, const Line&) {
  Game::Instance().CalendarManager()->ShowDailyRewardModalIfNeeded();
  run.Seconds(0.5);
}

void ExpectCalendar(Run&, const Line& line) {
  ExpectMembers(ToJson(Game::Instance().CalendarManager()->LastCalendarSave()), line);
}

void ExpectBasket(Run&, const Line& line) {
  ExpectMembers(ToJson(Game::Instance().BasketSystemManager()->PlayerBasketData()), line);
}

void OpenCompetition(Run& run, const Line&) {
  Game::Instance().CompetitionManager()->ShowPopupBasedOnStatus();
  run.Seconds(0.5);
}

void ExpectCompetition(Run&, const Line& line) {
  ExpectMembers(ToJson(Game::Instance().CompetitionManager()->LastCompetitionData()), line);
}

void OpenInvitation(Run& run, const Line&) {
  ModalDiscordBehaviour::Show("popup");
  run.Seconds(0.5);
}

void StoreRecord(Run&, const Line& line) {
  Game& game = Game::Instance();
  NKStorageRecord record{.bucket = "cc", .collection = Word(line, 2), .record = Word(line, 3)};
  record.recordValue = line.block;
  record.userId = game.LocalPlayer()->UserId();
  game.NakamaCache()->StorageWrite({record}, nullptr, nullptr);
}

// Or it would stand in the way of every scenario that has services.
void AnnounceThePassBeforehand(Run&) {
  constexpr const char* kShownCount = "ModalSizzlePassUnlockedShownCount";
  if (!Preferences::HasKey(kShownCount)) Preferences::SetInt(kShownCount, 1);
}

const bool kEventCommands[] = {
    AfterLaunch(AnnounceThePassBeforehand),
    Register("give hearts", GiveHearts),
    Register("expect season", ExpectSeason),
    Register("expect treasure", ExpectTreasure),
    Register("open treasure", OpenTreasure),
    Register("store record", StoreRecord),
    Register("open calendar", OpenCalendar),
    Register("expect calendar", ExpectCalendar),
    Register("expect basket", ExpectBasket),
    Register("open competition", OpenCompetition),
    Register("expect competition", ExpectCompetition),
    Register("open invitation", OpenInvitation),
};

}  // namespace
}  // namespace Corvana::Casual::Scenario
