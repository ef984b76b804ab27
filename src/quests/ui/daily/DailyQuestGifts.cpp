#include "quests/ui/daily/DailyQuestGifts.h"

#include "engine/assets/Library.h"
#include "foundation/Game.h"
#include "foundation/TimeUtil.h"
#include "menus/Menu.h"
#include "wallet/EarnedEvents.h"
#include "wallet/RewardFlights.h"
#include "wallet/ScreenCrateOpenBehaviour.h"

namespace Corvana::Casual {

namespace {

BackupPlayerQuests& DailyQuests() { return Game::Instance().QuestManager()->PlayerQuests(); }

// The counter shows them only when they arrive.
void FlyLater(int gems, Vec3 from, double delay) {
  Game& game = Game::Instance();
  const auto fly = [gems, from, withheld = game.Wallet()->Withhold(Currency::Gems, gems)]() mutable {
    withheld.reset();
    RewardFlights::Fly(Currency::Gems, gems, {.from = from});
  };
  game.StepletExecuter()->DelayedCallback(Seconds(delay), fly);
}

}  // namespace

bool PayDailyReward(int gems, int boosters, Vec3 from, double flightDelay, const Wallet::Mark& mark) {
  Game& game = Game::Instance();
  QuestManager& manager = *game.QuestManager();
  if (!manager.CanClaim()) return false;
  const auto markAndSave = [&] {
    mark();
    manager.SavePlayerQuests();
  };
  if (boosters > 0) {
    Crate crate{.type = Crate::CrateType::QuestionMark, .hardCurrency = gems};
    crate.AddRandomBooster(boosters);
    if (!game.Menu()->screenCrateOpenBehaviour->UnpackCrate(crate, markAndSave)) return false;
  } else {
    if (!game.Wallet()->Grant(Crate{.hardCurrency = gems}, markAndSave)) return false;
    FlyLater(gems, from, flightDelay);
  }
  LogEarned({.hardCurrency = gems}, "dailyQuest");
  manager.RaiseOnCollectableCountChanged();
  return true;
}

COMPONENT(ButtonGiftBehaviour)

void ButtonGiftBehaviour::Describe(Binder& b) {
  FIELDS(ButtonGiftBehaviour, animator, textTimeRemaining, image);
  OPERATIONS(ButtonGiftBehaviour, OnClickButton);
}

void ButtonGiftBehaviour::Created() { Game::Instance().QuestManager()->Attach(*this); }

void ButtonGiftBehaviour::Configure(int newGiftIndex, int newGems, int newBoosters) {
  giftIndex = newGiftIndex;
  gems = newGems;
  boosters = newBoosters;
  Draw();
}

void ButtonGiftBehaviour::Draw() {
  const std::optional<int64_t> seconds = DailyQuests().SecondsToGift(giftIndex);
  const bool isCollected = DailyQuests().GiftIsCollected(giftIndex);
  const bool isDue = seconds == 0 && Game::Instance().QuestManager()->CanClaim();
  isWaiting = !isCollected && seconds > 0;
  image->SetSprite(Library::Find<Sprite>(boosters > 0 ? "crate-questionmark-artwork" : "coins-artwork"));
  textTimeRemaining->text = "";
  animator->Play(isCollected ? "Collected" : isDue ? "ReadyToCollect" : "TimeRemaining");
}

void ButtonGiftBehaviour::Update() {
  if (!isWaiting) return;
  const int64_t left = DailyQuests().SecondsToGift(giftIndex).value_or(0);
  textTimeRemaining->text = FormatTimeSpanString(std::chrono::seconds(left), true);
  if (left == 0) Draw();
}

void ButtonGiftBehaviour::OnClickButton() {
  constexpr double kSecondsToFlight = 0.2;
  if (animator->CurrentState() == "ReadyToCollect") {
    PayDailyReward(gems, boosters, Owner().WorldPosition(), kSecondsToFlight, [this] {
      DailyQuests().giftCollectTimeStamps[static_cast<size_t>(giftIndex)] = TimeUtil::UnixTimeNow();
    });
  } else if (const auto toolTip = Game::Instance().Menu()->crateToolTipBehaviour) {
    toolTip->Show(Owner().WorldPosition() - Vec3(0, 1.09f), gems > 0 ? std::to_string(gems) : "",
                  boosters > 0 ? "x" + std::to_string(boosters) : "");
  }
}

std::string ButtonGiftBehaviour::FormatTimeSpanString(DateTime::Span timeSpan, bool shortFormatting) {
  const ILocalizationEngine& texts = *Game::Instance().LocalizationEngine();
  const int64_t total = std::chrono::duration_cast<std::chrono::seconds>(timeSpan).count();
  const std::string hours = std::to_string(total / 3600 % 24), minutes = std::to_string(total / 60 % 60),
                    seconds = std::to_string(total % 60);
  if (total < 60) return seconds + " " + texts.Get(shortFormatting ? "secondsShort" : "secondsLong");
  if (!shortFormatting)
    return total < 3600 ? minutes + " " + texts.Get("minutesLong") : hours + " " + texts.Get("hoursLong");
  if (total < 3600) return minutes + texts.Get("minutesShort") + " " + seconds + texts.Get("secondsShort");
  return hours + texts.Get("hoursShort") + " " + minutes + texts.Get("minutesShort");
}

}  // namespace Corvana::Casual
