// The player's books: whatever was paid or spent has an event, and the events make up what the player has.
#include <algorithm>
#include <cmath>
#include <sstream>

#include "data/player/GameSparksPlayer.h"
#include "engine/base/DateTime.h"
#include "engine/base/Files.h"
#include "foundation/Game.h"
#include "pass/SizzlePassManager.h"
#include "tests/scenario/Script.h"
#include "wallet/Wallet.h"

namespace Corvana::Casual::Scenario {
namespace {

struct Books {
  std::optional<int64_t> gems, coins;  // from what the first run began with
  int64_t lives = Lives::kMaxLives;
  int64_t unlimitedUntil = 0;  // in seconds since 1970

  int64_t seasonStart = 0;  // likewise: the pass counts hearts from here on
  int64_t hearts = 0;
  int64_t heartsBeforeHoliday = 0;  // gifts whose events don't tell that a holiday has doubled them

  void Enter(const std::string& event);
  void EnterGift(const std::string& event);
  void EnterEnergy(const std::string& source, int64_t amount, int64_t time);
};

// The text after " NAME=", up to the next parameter.
std::string Parameter(const std::string& event, const std::string& name) {
  const size_t at = event.find(" " + name + "=");
  if (at == event.npos) return "";
  const size_t start = at + name.size() + 2;
  return event[start] == '"' ? event.substr(start + 1, event.find('"', start + 1) - start - 1)
                             : event.substr(start, event.find(' ', start) - start);
}

int64_t TimeOf(const std::string& event) {
  return DateTime::Parse(event.substr(0, event.find(' ')) + "Z").ToUtc().Unix();
}

void Books::Enter(const std::string& event) {
  if (const std::string start = Parameter(event, "hc"); !gems && !start.empty()) gems = ToInt(start);
  if (const std::string start = Parameter(event, "sc"); !coins && !start.empty()) coins = ToInt(start);
  if (event.find(" support_gifts ") != event.npos) return EnterGift(event);
  if (event.find("=\"hearts\" ") != event.npos && TimeOf(event) >= seasonStart)
    heartsBeforeHoliday += ToInt(Parameter(event, "amount"));  // from the calendar or the treasure
  const bool isEarned = event.find(" earn_virtual_currency ") != event.npos;
  if (!isEarned && event.find(" spend_virtual_currency ") == event.npos) return;
  if (Parameter(event, "item_name") == "Play_on_popup") return;  // "levelRevive" tells of the same gems
  const std::string currency = Parameter(event, "virtual_currency_name");
  const std::string multiplier = Parameter(event, "source") == "stars" ? Parameter(event, "multiplier") : "";
  const double factor = multiplier.empty() ? 1 : ToNumber(multiplier);  // the stars' own value stands beside it
  const int64_t amount = (isEarned ? 1 : -1) * std::llround(factor * Data(Parameter(event, "value")).Whole());
  if (gems && EqualAnyCase(currency, "hc")) *gems += amount;
  if (coins && EqualAnyCase(currency, "sc")) *coins += amount;
  if (currency == "heart" && TimeOf(event) >= seasonStart) hearts += amount;
  if (currency == "energy") EnterEnergy(Parameter(event, isEarned ? "source" : "item_name"), amount, TimeOf(event));
}

// The support takes away, too, and never more than there is.
void Books::EnterGift(const std::string& event) {
  const std::string item = Parameter(event, "item_name");
  const int64_t value = ToInt(Parameter(event, "value"));
  if (item == "hc") *gems = std::max<int64_t>(*gems + value, 0);
  if (item == "sc") *coins = std::max<int64_t>(*coins + value, 0);
  if (item == "energy") EnterEnergy("support", value, TimeOf(event));
}

// The service counts lives and minutes of unlimited energy in one currency. More than five lives nobody has.
void Books::EnterEnergy(const std::string& source, int64_t amount, int64_t time) {
  constexpr std::array kLives = {"levelStart", "levelAfter", "energyAuto", "energyBig",
                                 "com.brightmoor.heartline.helpinghand5"};
  if (std::ranges::count(kLives, source) > 0) {
    lives = std::min<int64_t>(lives + amount, Lives::kMaxLives);
  } else if (amount > 0) {
    unlimitedUntil = std::max(unlimitedUntil, time) + 60 * amount;
    lives = Lives::kMaxLives;
  }
}

// Of all runs, in the order in which they were written. Of two installations only the phone's clock tells it.
Books ReadBooks(const Run& run) {
  std::vector<std::string> events;
  std::vector<std::string> folders = {run.PlayerFolder()};
  if (run.world.values.contains("switch installation")) folders.push_back(run.PlayerFolder() + "-other");
  for (const std::string& folder : folders) {
    for (const std::string& file : Files::List(folder + "/analytics")) {
      std::istringstream lines(Files::Read(folder + "/analytics/" + file).value_or(""));
      for (std::string line; std::getline(lines, line);) events.push_back(line);
    }
  }
  if (folders.size() > 1)
    std::ranges::stable_sort(events, {}, [](const std::string& event) { return event.substr(0, event.find(' ')); });
  Books books;
  if (ThePass().HasReadySeason()) books.seasonStart = ThePass().CurrentSeasonStartDate().ToUtc().Unix();
  for (const std::string& event : events) books.Enter(event);
  return books;
}

void ExpectBooksBalanced(Run& run, const Line&) {
  const Books books = ReadBooks(run);
  if (!books.gems || !books.coins) throw Difference("no event tells what the player began with: was there consent?");
  const GameSparksPlayer& player = *Game::Instance().LocalPlayer();
  const int64_t until = player.UnlimitedEnergyExpirationDateUtc().Unix();
  const bool isUnlimited = player.HasUnlimitedEnergy() || books.unlimitedUntil > DeviceClock::UtcNow().Unix();
  std::string differences;
  const auto compare = [&](const char* what, int64_t there, int64_t written, int64_t tolerance = 0) {
    if (std::abs(there - written) <= tolerance) return;
    differences += FormatIndexed("the {0} are {1}, and by the events {2}\n", what, there, written);
  };
  compare("gems", Game::Instance().Wallet()->Gems(), *books.gems);
  compare("coins", Game::Instance().Wallet()->Coins(), *books.coins);
  compare("lives", player.Lives().CurrentLives(), books.lives);
  if (isUnlimited) compare("seconds of unlimited energy", until, books.unlimitedUntil, 60);
  if (ThePass().HasReadySeason()) {
    SizzlePassSeasonPlayer& season = *ThePass().CurrentSeasonPlayer();
    const int64_t gifts = season->TotalHearts + season.HeartsUnderWay() - books.hearts;
    if (gifts < 0 || gifts > 2 * books.heartsBeforeHoliday) compare("hearts", gifts, books.heartsBeforeHoliday);
  }
  if (!differences.empty()) throw Difference(differences);
}

const bool kBooksCommands[] = {Register("expect books balanced", ExpectBooksBalanced)};

}  // namespace
}  // namespace Corvana::Casual::Scenario
