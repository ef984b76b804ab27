#pragma once

#include <span>
#include <string>
#include <string_view>

#include "engine/base/Event.h"
#include "engine/base/Text.h"
#include "foundation/StagioBase.h"

namespace Corvana::Casual {

// The game's texts in the player's language. Labels that show a key follow a change of language by themselves; whoever
// puts texts together listens to OnLanguageChanged.
class ILocalizationEngine {
 public:
  virtual ~ILocalizationEngine() = default;

  Event<> OnLanguageChanged;  // also when the same one was set again

  // By their English names: "Spanish".
  virtual std::span<const std::string_view> SupportedLanguages() const { return {}; }
  virtual std::string CurrentLanguage() const { return "English"; }
  virtual void SetCurrentLanguage(std::string_view /*name*/) {}           // one that isn't supported changes nothing
  virtual void UpdateGoogle(bool /*forceUpdate*/, bool /*justCheck*/) {}  // fetches newer texts, if it has a source

  // Both are empty when there is no such text. Get logs that as an error; Find is for texts that need not exist.
  virtual std::string Get(std::string_view /*key*/) const { return ""; }
  virtual std::string Find(std::string_view key) const { return Get(key); }
  // With "{0}", "{1:n0}" ... filled, numbers as the language writes them. For "[npc-name]" see FillNamed.
  template <class... Args>
  std::string Get(std::string_view key, const Args&... args) const requires(sizeof...(Args) > 0) {
    return FormatIndexed(Locale::Of(CurrentLanguage()), Get(key), args...);
  }
};

}  // namespace Corvana::Casual
