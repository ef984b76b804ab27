/*
 * Keeps the texts of the current language: those shipped with the game, combined with imported
 * ones from Preferences. SetCurrentLanguage and UpdateGoogle both load them through LoadTexts,
 * which sets the Language that Get and Find read, and raise OnLanguageChanged afterwards.
 */
#include "platform/LocalizationEngine.h"

#include <algorithm>
#include <iterator>

#include "config/RemoteConfigTranslations.h"
#include "engine/assets/Resources.h"
#include "engine/base/Log.h"
#include "engine/base/Preferences.h"
#include "engine/text/Language.h"

namespace Corvana::Casual {
namespace {

constexpr std::string_view kSupportedLanguages[] = {"English", "Spanish"};
constexpr std::string_view kImportedSheetKey = "importedTranslations";

// A sheet that can't be parsed counts as an empty one, so the shipped texts are used alone.
RemoteConfigTranslations::Sheet ImportedSheet() try {
  return FromJson<RemoteConfigTranslations::Sheet>(Preferences::GetText(kImportedSheetKey, "{}"));
} catch (const FormatError&) {
  return {};
}

}  // namespace

LocalizationEngine::LocalizationEngine() { SetCurrentLanguage(kSupportedLanguages[0]); }

std::span<const std::string_view> LocalizationEngine::SupportedLanguages() const { return kSupportedLanguages; }

void LocalizationEngine::SetCurrentLanguage(std::string_view name) {
  const auto language = std::find(std::begin(kSupportedLanguages), std::end(kSupportedLanguages), name);
  if (language != std::end(kSupportedLanguages) && *language != currentLanguage) {
    currentLanguage = *language;
    LoadTexts();
  }
  // Raised even if the name is unknown or already set, when nothing was loaded.
  OnLanguageChanged.Raise();
}

void LocalizationEngine::LoadTexts() {
  const auto shipped = Resources::Load<Language>(currentLanguage);
  const auto imported = ImportedSheet()[CurrentLanguage()];
  Language::SetCurrent(shipped && !imported.empty() ? shipped->With(imported) : shipped);
}

void LocalizationEngine::UpdateGoogle(bool forceUpdate, bool justCheck) {
  const RemoteConfigTranslations remote;
  // Without force, equal sheets end it here; with justCheck, a difference is logged but not taken
  // in.
  if (!forceUpdate && remote.sheet == ImportedSheet()) return;
  Log::Info("There are newer translations.");
  if (justCheck) return;
  // Saved first, because LoadTexts reads the sheet back from Preferences.
  Preferences::SetText(kImportedSheetKey, ToJson(remote.sheet));
  LoadTexts();
  OnLanguageChanged.Raise();
}

std::string LocalizationEngine::Get(std::string_view key) const {
  return std::string(Language::Current().Require(key));
}

std::string LocalizationEngine::Find(std::string_view key) const { return std::string(Language::Current().Find(key)); }

}  // namespace Corvana::Casual
