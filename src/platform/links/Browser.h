// The ways out of the game. The player is asked first, and sees where a link leads.
#pragma once

#include <functional>
#include <string>

namespace Corvana::Casual {

struct Browser {
  // Addresses come from settings and from remote configuration, and the system would open a file or start a program
  // just as well: all but http and https is refused, with a warning.
  static void Open(const std::string& url);

  static void OpenStorePage();  // of this game; where there is no store, the page that the settings name

  enum class Page { PrivacyPolicy, Terms, Support, AfterReset };
  static void OpenPage(Page page);  // the game's own text, unless the settings name an address

  std::function<void(const std::string& url)> launch;  // in place of the system's, in Game::Owned: for tests
};

}  // namespace Corvana::Casual
