// What the game asks the phone itself.
#pragma once

#include <string>

namespace Corvana::Engine::Device {

std::string Language();  // what the whole phone speaks: "English", "Spanish"; another language by its code, or empty
void SetLanguage(std::string code);  // "es" in place of the phone's own, for tests; empty ends it

}  // namespace Corvana::Engine::Device
