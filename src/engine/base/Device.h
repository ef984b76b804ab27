// What the game asks the phone itself.
#pragma once

#include <string>

namespace Corvana::Engine::Device {

std::string Language();  // what the whole phone speaks: "English", "Spanish"; another language by its code, or empty
void SetLanguage(std::string code);  // "es" or "en-GB" in place of the phone's own, for tests; empty ends it

// As the phone's region writes them, whatever language the game speaks: "3/4/2026" and "3:30 PM" in the United States,
// "04/03/2026" and "15:30" in Britain.
std::string ShortDate(int day, int month, int year);
std::string ShortTime(int hour, int minute);

// Names this installation to the outside services, which take it as proof: show it to nobody. It is made at the first
// call, and kept in a file of its own, so that it outlives a wipe of the preferences.
std::string UniqueId();

}  // namespace Corvana::Engine::Device
