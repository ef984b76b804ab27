#include "tests/scenario/UnaskedWindows.h"

#include <algorithm>
#include <array>
#include <sstream>

#include "data/player/GameSparksPlayer.h"
#include "foundation/Game.h"
#include "menus/Menu.h"

namespace Corvana::Casual::Scenario {
namespace {

constexpr const char* kDiary = "unasked windows";  // a line for each return home and each window, "day level name"
constexpr const char* kAskedAt = "unasked windows: last press";
constexpr const char* kReturn = "-";
constexpr int64_t kFramesToAnswer = 4 * 60;  // what was asked for opens so soon

constexpr std::array kAsksForNothing = {"answer",     "tab",          "btnChat",    "buttonGiveUp",
                                        "buttonHome", "screenSplash", "homeButton", "close",
                                        "chatInput",  "playLevel",    "buttonStart"};
constexpr std::array kSelling = {"modalCustomOffer",     "modalOfferStarterPack",  "modalChristmasOffer",
                                 "modalOfferRemoveAds",  "modalOfferLosingStreak", "screenPremiumGirlPromo",
                                 "screenSizzlePassPromo"};
// The screens of the way into a level and of the game's start, the pictures of a story, and what was won or is given.
constexpr std::array kPartOfTheWay = {
    "screenSplash",   "screenPreLevel",      "screenLoading",    "tutorialChatScreen",    "screenLargeImage",
    "screenGiftOpen", "screenSwipeUI_Match", "modalHelpImprove", "modalFlashEventReward", "modalCalendar"};

template <class Words>
bool HasOneOf(const std::string& text, const Words& words) {
  return std::ranges::any_of(words, [&](const char* word) { return text.find(word) != text.npos; });
}

struct Entry {
  int64_t day = 0;
  int level = 0;
  std::string window;
};

std::vector<Entry> Diary(Run& run) {
  std::vector<Entry> entries;
  std::istringstream text(run.world.values[kDiary]);
  for (Entry entry; text >> entry.day >> entry.level >> entry.window;) entries.push_back(entry);
  return entries;
}

void Write(Run& run, const std::string& window) {
  const int64_t day = run.DeviceNow().Ticks() / UtcTime::Span(std::chrono::days(1)).count();
  run.world.values[kDiary] +=
      std::to_string(day) + " " + std::to_string(Casual::Game::Instance().LocalPlayer()->Level()) + " " + window + "\n";
}

void NoteIfUnasked(Run& run, const std::string& window) {
  const std::string& askedAt = run.world.values[kAskedAt];
  const bool wasAsked = !askedAt.empty() && run.world.frames - std::stoll(askedAt) < kFramesToAnswer;
  const bool isAtHome = Casual::Game::Instance().Menu()->IsVisible();
  if (wasAsked || HasOneOf(window, kPartOfTheWay) || (!isAtHome && !HasOneOf(window, kSelling))) return;
  if (!isAtHome) Write(run, kReturn);  // an offer after a level belongs to no return
  Write(run, window);
}

void Follow(Run& run) {
  Casual::Game& game = Casual::Game::Instance();
  game.onWindowOpened.Add(&game, [&run](const std::string& window) {
    if (window != "modalDialog_QuitGame") NoteIfUnasked(run, window);  // the back key asks for that one
  });
  Write(run, kReturn);
  game.Menu()->onReturned.Add(&game, [&run] { Write(run, kReturn); });
}

struct Counts {
  int atOneReturn = 0, sellingInOneDay = 0, all = 0;
};

Counts Count(const std::vector<Entry>& entries) {
  Counts most;
  int now = 0, selling = 0;
  int64_t day = 0;
  for (const Entry& entry : entries) {
    if (std::exchange(day, entry.day) != entry.day) selling = 0;
    if (entry.window == kReturn) {
      now = 0;
      continue;
    }
    ++most.all;
    most.atOneReturn = std::max(most.atOneReturn, ++now);
    if (HasOneOf(entry.window, kSelling)) most.sellingInOneDay = std::max(most.sellingInOneDay, ++selling);
  }
  return most;
}

void Print(Run& run, const Line&) {
  const Counts most = Count(Diary(run));
  printf("%s%d unasked windows, %d at one return, %d selling in a day\n", run.world.values[kDiary].c_str(), most.all,
         most.atOneReturn, most.sellingInOneDay);
}

// expect unasked windows 6 [at a return 1] [selling a day 4]: at most so many
void Expect(Run& run, const Line& line) {
  const Counts most = Count(Diary(run));
  int allowed = ToInt(Word(line, 3)), atOneReturn = allowed, selling = allowed;
  for (size_t i = 4; i + 3 < line.words.size(); i += 4) {
    (line.words[i] == "at" ? atOneReturn : selling) = ToInt(line.words[i + 3]);
  }
  if (most.all > allowed || most.atOneReturn > atOneReturn || most.sellingInOneDay > selling)
    throw Difference(run.world.values[kDiary] + "are " + std::to_string(most.all) + ", " +
                     std::to_string(most.atOneReturn) + " at one return, " + std::to_string(most.sellingInOneDay) +
                     " selling in a day");
}

const bool kWindowCommands[] = {Register("print unasked windows", Print), Register("expect unasked windows", Expect),
                                AfterLaunch(Follow)};

}  // namespace

void PlayerAsks(Run& run, const std::string& pressed) {
  if (!HasOneOf(pressed, kAsksForNothing)) run.world.values[kAskedAt] = std::to_string(run.world.frames);
}

}  // namespace Corvana::Casual::Scenario
