#include "platform/LocalizationEngine.h"

#include <algorithm>
#include <iterator>

#include "engine/assets/Resources.h"
#include "engine/text/Language.h"

namespace Corvana::Casual {
namespace {

constexpr std::string_view kSupportedLanguages[] = {"English", "Spanish"};

}  // namespace

LocalizationEngine::LocalizationEngine() { SetCurrentLanguage(kSupportedLanguages[0]); }

std::span<const std::string_view> LocalizationEngine::SupportedLanguages() const { return kSupportedLanguages; }

void LocalizationEngine::SetCurrentLanguage(std::string_view name) {
  const auto language = std::find(std::begin(kSupportedLanguages), std::end(kSupportedLanguages), name);
  if (language != std::end(kSupportedLanguages) && *language != currentLanguage) {
    currentLanguage = *language;
    Language::SetCurrent(Resources::Load<Language>(currentLanguage));
  }
  OnLanguageChanged.Raise();
}

std::string LocalizationEngine::Get(std::string_view key) const {
  return std::string(Language::Current().Require(key));
}

std::string LocalizationEngine::Find(std::string_view key) const { return std::string(Language::Current().Find(key)); }

}  // namespace Corvana::Casual
