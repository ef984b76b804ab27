/*
 * Gives the game its texts by key in one current language; setting another language or taking in
 * newer translations loads the texts again.
 */
#pragma once

#include "foundation/adapters/ILocalizationEngine.h"

namespace Corvana::Casual {

// Speaks English until another language is set.
class LocalizationEngine : public ILocalizationEngine {
 public:
  LocalizationEngine();

  std::span<const std::string_view> SupportedLanguages() const override;
  std::string CurrentLanguage() const override { return std::string(currentLanguage); }
  void SetCurrentLanguage(std::string_view name) override;
  void UpdateGoogle(bool forceUpdate, bool justCheck) override;  // config/RemoteConfigTranslations.h
  using ILocalizationEngine::Get;
  std::string Get(std::string_view key) const override;
  std::string Find(std::string_view key) const override;

 private:
  void LoadTexts();

  // Views an entry in the table of supported languages, not the caller's string.
  std::string_view currentLanguage;
};

}  // namespace Corvana::Casual
