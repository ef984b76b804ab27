#include "platform/links/Browser.h"

#include <SDL.h>

#include <algorithm>

#include "engine/base/Log.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"
#include "platform/ModalNoticeBehaviour.h"

namespace Corvana::Casual {
namespace {

bool IsWebAddress(const std::string& url) {
  const auto isPlain = [](char letter) { return letter > ' ' && letter <= '~'; };
  return (url.starts_with("https://") || url.starts_with("http://")) && std::ranges::all_of(url, isPlain);
}

void Launch(const std::string& url) {
  if (const auto& launch = Game::Instance().Owned<Browser>().launch) return launch(url);
  if (SDL_OpenURL(url.c_str()) != 0) ModalNoticeBehaviour::Open({"linkTitle", "linkFailed", "ok", url});
}

void OpenAddressOrText(const std::string& url, const std::string& key) {
  if (!url.empty()) return Browser::Open(url);
  ModalNoticeBehaviour::Open({.titleKey = key + "Title", .textKey = key + "Text", .isLong = true});
}

}  // namespace

void Browser::Open(const std::string& url) {
  if (!IsWebAddress(url)) return Log::Warning("A link was not opened, since it is no web address");
  ModalNoticeBehaviour::Open({"linkTitle", "linkText", "linkOpen", url, false, [url](bool isAccepted) {
                                if (isAccepted) Launch(url);
                              }});
}

void Browser::OpenStorePage() {
  if (std::string_view(SDL_GetPlatform()) != "Android") return Open(AppSettings::Installed().upgradeURLAndroid);
  Launch("market://details?id=" + std::string(AppSettings::kAndroidPlayStoreAppID));
}

void Browser::OpenPage(Page page) {
  const InstalledSettings& settings = AppSettings::Installed();
  switch (page) {
    case Page::PrivacyPolicy:
      return OpenAddressOrText(settings.privacyPolicyURL, "pagePrivacy");
    case Page::Terms:
      return OpenAddressOrText(settings.termsURL, "pageTerms");
    case Page::Support:
      return OpenAddressOrText(settings.supportURL, "pageSupport");
    case Page::AfterReset:
      return OpenAddressOrText(settings.afterResetURL, "pageAfterReset");
  }
}

}  // namespace Corvana::Casual
