#include "platform/analytics/EventFile.h"

#include <filesystem>
#include <fstream>

#include "engine/base/Data.h"
#include "engine/base/Dates.h"
#include "engine/base/Files.h"
#include "foundation/MathUtil.h"

namespace Corvana::Casual {

using namespace Engine;

void EventFile::Write(std::string_view name, const FirebaseParameters& parameters) {
  if (path.empty()) {
    std::error_code ignored;
    const std::string fullFolder = Files::PlayerPath(folder);
    std::filesystem::create_directories(fullFolder, ignored);
    for (auto run = std::ssize(Files::List(fullFolder)) + 1; path.empty() || Files::Exists(path); ++run) {
      path = fullFolder + "/run-" + MathUtil::ToNumberOfDigits(run, 5) + ".txt";
    }
  }
  std::string line = DeviceClock::UtcNow().ToText() + " " + std::string(name);
  for (const FirebaseParameter& parameter : parameters) {
    line += " " + parameter.name + "=" +
            std::visit([](const auto& value) { return Data(value).ToJson(); }, parameter.value);
  }
  std::ofstream(path, std::ios::app) << line << '\n';
}

}  // namespace Corvana::Casual
