#include "config/RemoteConfig.h"

#include <algorithm>

#include "engine/base/Files.h"
#include "engine/base/Log.h"

namespace Corvana::Casual {
using namespace Engine;
namespace {

int defaultsOnly = 0;

bool IsFileName(std::string_view key) {  // some keys come with messages from outside
  return !key.empty() && std::all_of(key.begin(), key.end(), [](char c) {
    return (c >= 'a' && c <= 'z') || (c >= 'A' && c <= 'Z') || (c >= '0' && c <= '9') || c == '_' || c == '-';
  });
}

}  // namespace

Data RemoteConfigValue(std::string_view key) {
  if (defaultsOnly > 0 || !IsFileName(key)) return {};
  const auto text = Files::Read(Files::PlayerPath("remote-config/" + std::string(key) + ".json"));
  if (!text || text->find_first_not_of(" \t\r\n") == text->npos) return {};
  try {
    return Data::FromJson(*text);
  } catch (const GameError& error) {
    Details::BlameKey(key, error);
  }
}

namespace Details {

void BlameKey(std::string_view key, const GameError& error) {
  throw FormatError("remote configuration \"" + std::string(key) + "\": " + error.what());
}

void LogUnreadable(const GameError& error) {
  Log::Error(std::string(error.what()) + "; the built-in defaults stay in force");
}

DefaultsOnly::DefaultsOnly() { ++defaultsOnly; }
DefaultsOnly::~DefaultsOnly() { --defaultsOnly; }

}  // namespace Details
}  // namespace Corvana::Casual
