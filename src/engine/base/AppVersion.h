// The version of the app, as the store shows it ("1.4").
#pragma once

#include <string>

namespace Corvana::Engine {

const std::string& AppVersion();
void SetAppVersion(std::string version);  // for tests

}  // namespace Corvana::Engine
