#include "quests/ui/daily/DailyQuestGifts.h"

#include <algorithm>

#include "engine/assets/Library.h"
#include "foundation/Game.h"
#include "foundation/TimeUtil.h"
#include "menus/Menu.h"
#include "wallet/RewardFlights.h"
#include "wallet/ScreenCrateOpenBehaviour.h"

namespace Corvana::Casual {

namespace {

constexpr int64_t kSecondsBetweenGifts = 4 * 3600;

BackupPlayerQuests& DailyQuests() { return Game::Instance().QuestManager()->PlayerQuests(); }

bool IsToday(int64_t unixTime) {
  return unixTime > 0 && DateTime(UtcTime::FromUnix(unixTime)).ToLocal().Date() == DateTime::Now().Date();
}

}  // namespace

bool PayDailyReward(int gems, int boosters, Vec3 from, const Wallet::Mark& mark) {
  Game& game = Game::Instance();
  QuestManager& manager = *game.QuestManager();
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
    RewardFlights::Fly(Currency::Gems, gems, {.from = from});
  }
  manager.RaiseOnCollectableCountChanged();
  return true;
}

COMPONENT(ButtonGiftBehaviour)

void ButtonGiftBehaviour::Describe(Binder& b) {
  b.Field("animator", &ButtonGiftBehaviour::animator);
  b.Field("textTimeRemaining", &ButtonGiftBehaviour::textTimeRemaining);
  b.Field("image", &ButtonGiftBehaviour::image);
  b.Operation("OnClickButton", &ButtonGiftBehaviour::OnClickButton);
}

void ButtonGiftBehaviour::Created() { Game::Instance().QuestManager()->Attach(*this); }

void ButtonGiftBehaviour::Configure(int newGiftIndex, int newCoins, int newBoosters) {
  giftIndex = newGiftIndex;
  coins = newCoins;
  boosters = newBoosters;
  Draw();
}

int64_t ButtonGiftBehaviour::SecondsLeft() const {
  if (giftIndex == 0) return 0;
  const int64_t before = DailyQuests().giftCollectTimeStamps[static_cast<size_t>(giftIndex - 1)];
  return std::max<int64_t>(before + kSecondsBetweenGifts - TimeUtil::UnixTimeNow(), 0);
}

void ButtonGiftBehaviour::Draw() {
  const auto& stamps = DailyQuests().giftCollectTimeStamps;
  const bool isOpen = std::all_of(stamps.begin(), stamps.begin() + giftIndex, IsToday);
  const bool isCollected = IsToday(stamps[static_cast<size_t>(giftIndex)]);
  isWaiting = !isCollected && isOpen && SecondsLeft() > 0;
  image->SetSprite(Library::Find<Sprite>(boosters > 0 ? "crate-questionmark-artwork" : "coins-artwork"));
  textTimeRemaining->text = "";
  animator->Play(isCollected ? "Collected" : isOpen && !isWaiting ? "ReadyToCollect" : "TimeRemaining");
}

void ButtonGiftBehaviour::Update() {
  if (!isWaiting) return;
  const int64_t left = SecondsLeft();
  textTimeRemaining->text = FormatTimeSpanString(std::chrono::seconds(left), true);
  if (left == 0) Draw();
}

void ButtonGiftBehaviour::OnClickButton() {
  if (animator->CurrentState() == "ReadyToCollect") {
    PayDailyReward(coins, boosters, Owner().WorldPosition(), [this] {
      DailyQuests().giftCollectTimeStamps[static_cast<size_t>(giftIndex)] = TimeUtil::UnixTimeNow();
    });
  } else if (const auto toolTip = Game::Instance().Menu()->crateToolTipBehaviour) {
    toolTip->Show(Owner().WorldPosition() - Vec3(0, 1.09f), coins > 0 ? std::to_string(coins) : "",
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
