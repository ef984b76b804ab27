// Values that the game's operators tune from afar: prices, unlock levels, rules of pop-ups. Each key holds one JSON
// text, kept as a file of its own beside the player's data (remote-config/KEY.json); a missing or blank one leaves the
// built-in defaults in force.
//
// A reader is a record whose fields are named as the members of its JSON, with the defaults as their initial values:
//
//   struct RemoteConfigLevelRevive {
//     int coins = 900;
//     RemoteConfigLevelRevive() { ReadRemoteConfig("levelRevive", *this); }
//     static void Describe(Engine::Binder& b) { b.Field("coins", &RemoteConfigLevelRevive::coins); }
//   };
//
//   const auto revive = BuildRemoteConfig<RemoteConfigLevelRevive>();
//
// It reads its key once, when it is built; who wants newer values builds a new one.
#pragma once

#include <string>
#include <string_view>
#include <utility>

#include "engine/base/Data.h"
#include "engine/base/Describe.h"
#include "engine/base/Errors.h"

namespace Corvana::Casual {

// The JSON of a key; nothing when the key has no value. Throws FormatError, which names the key.
Engine::Data RemoteConfigValue(std::string_view key);

template <class Record>
void ReadRemoteConfig(std::string_view key, Record& record);  // throws FormatError, which names the key

// How the game builds its readers: one whose value can't be read is built from the defaults, and the log names its key.
template <class Reader, class... Args>
Reader BuildRemoteConfig(const Args&... args);

// --- How it works ---------------------------------------------------------------------------------------------------

namespace Details {

[[noreturn]] void BlameKey(std::string_view key, const Engine::GameError& error);
void LogUnreadable(const Engine::GameError& error);

// While one of these lives, no key has a value.
class DefaultsOnly {
 public:
  DefaultsOnly();
  DefaultsOnly(const DefaultsOnly&) = delete;
  DefaultsOnly& operator=(const DefaultsOnly&) = delete;
  ~DefaultsOnly();
};

}  // namespace Details

template <class Record>
void ReadRemoteConfig(std::string_view key, Record& record) {
  const Engine::Data value = RemoteConfigValue(key);
  if (value.IsNothing()) return;
  try {
    Engine::ReadRecord(record, value);
  } catch (const Engine::GameError& error) {
    Details::BlameKey(key, error);
  }
}

template <class Reader, class... Args>
Reader BuildRemoteConfig(const Args&... args) {
  try {
    return Reader(args...);
  } catch (const Engine::GameError& error) {
    Details::LogUnreadable(error);
  }
  const Details::DefaultsOnly defaults;
  return Reader(args...);
}

}  // namespace Corvana::Casual
