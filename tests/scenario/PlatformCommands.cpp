// The commands about what leaves the game: analytics events and links.
#include <algorithm>
#include <sstream>

#include "engine/base/Files.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"
#include "foundation/adapters/IGooglePlayReviewEngine.h"
#include "platform/links/Browser.h"
#include "tests/scenario/Script.h"

namespace Corvana::Casual::Scenario {
namespace {

// Of all runs, each without its quotes and with a space at its end.
std::vector<std::string> WrittenEvents() {
  std::vector<std::string> events;
  for (const char* service : {"analytics/", "attribution/"}) {
    for (const std::string& file : Files::List(Files::PlayerPath(service))) {
      std::istringstream lines(Files::Read(Files::PlayerPath(service + file)).value());
      for (std::string event; std::getline(lines, event);) {
        std::erase(event, '"');
        // The added space lets the last word of a line be found whole, as TimesWritten looks for a
        // word between two spaces: "level" doesn't match "levels".
        events.push_back(event + " ");
      }
    }
  }
  return events;
}

// Counts the lines that hold all the words from nameIndex to the end of the command, in whatever
// order they stand there.
int TimesWritten(const Line& line, size_t nameIndex) {
  // The result is dropped on purpose. Were there no word at nameIndex, all_of would run over an
  // empty range and every event would count.
  Word(line, nameIndex);
  const auto times = std::ranges::count_if(WrittenEvents(), [&](const std::string& event) {
    return std::all_of(line.words.begin() + static_cast<int>(nameIndex), line.words.end(),
                       [&](const std::string& word) { return event.find(" " + word + " ") != event.npos; });
  });
  return static_cast<int>(times);
}

// Reads the files anew and returns the error instead of throwing it, so that the throw stays
// visible in each command.
Difference ListOfEvents() {
  std::string list = "the events are:";
  for (const std::string& event : WrittenEvents()) list += "\n  " + event;
  return Difference(list);
}

void ExpectEvent(Run&, const Line& line) {
  if (TimesWritten(line, 2) == 0) throw ListOfEvents();
}

void ExpectNoEvent(Run&, const Line& line) {
  if (TimesWritten(line, 3) > 0) throw ListOfEvents();
}

// The count stands before the name: "expect events 2 purchase" wants exactly two lines with
// "purchase", so the name begins at word 3.
void ExpectEventCount(Run&, const Line& line) {
  if (TimesWritten(line, 3) != ToInt(line.words[2])) throw ListOfEvents();
}

void ExpectNoEvents(Run&, const Line&) {
  if (!WrittenEvents().empty()) throw ListOfEvents();
}

void CatchLinks(Run& run) {
  // Only the last link is kept, as each launch overwrites the one before. The function holds a
  // reference to run, which therefore has to outlive its use.
  Game::Instance().Owned<Browser>().launch = [&run](const std::string& url) { run.world.values["browser"] = url; };
}

void OpenLink(Run&, const Line& line) { Browser::Open(Word(line, 2)); }

void OpenPage(Run&, const Line& line) {
  static const std::map<std::string, Browser::Page> kPages{
      {"privacy", Browser::Page::PrivacyPolicy}, {"terms", Browser::Page::Terms}, {"support", Browser::Page::Support}};
  // An unknown page name makes at() throw, so a misspelt scenario fails here.
  Browser::OpenPage(kPages.at(Word(line, 2)));
}

void AskForReview(Run&, const Line&) {
  Game::Instance().GooglePlayReviewEngine()->RequestReviewFlow(AppSettings::kAndroidPlayStoreAppID);
}

void ExpectBrowser(Run& run, const Line& line) {
  // If no link was opened, operator[] adds an empty entry, and the message then shows an empty
  // pair of quotes.
  const std::string& url = run.world.values["browser"];
  if (url != Word(line, 2)) throw Difference("the browser was given \"" + url + "\"");
}

void SetSetting(Run&, const Line& line) {
  Data settings;
  // The command itself is one word, so the key is word 1 and the value word 2.
  settings.Add(Word(line, 1), Word(line, 2));
  AppSettings::AddInstalled(settings);
}

const bool kPlatformCommands[] = {
    Register("expect event", ExpectEvent),
    Register("expect events", ExpectEventCount),
    Register("expect no event", ExpectNoEvent),
    Register("expect no events", ExpectNoEvents),
    Register("open link", OpenLink),
    Register("open page", OpenPage),
    Register("ask for review", AskForReview),
    BeforeLaunch(CatchLinks),  // no scenario may start a real browser
    Register("expect browser", ExpectBrowser),
    Register("setting", SetSetting),
};

}  // namespace
}  // namespace Corvana::Casual::Scenario
