#include "events/seasonal/ModalEventValentineDiscordBehaviour.h"

#include "engine/base/Preferences.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"
#include "menus/Menu.h"
#include "platform/analytics/FirebaseHelper.h"
#include "platform/links/Browser.h"

namespace Corvana::Casual {

COMPONENT(ModalEventValentineDiscordBehaviour)

void ModalEventValentineDiscordBehaviour::Describe(Binder& b) {
  b.Operation("OnClickButtonDiscord", &ModalEventValentineDiscordBehaviour::OnClickButtonDiscord);
  b.Operation("OnClickButtonClose", &ModalEventValentineDiscordBehaviour::OnClickButtonClose);
}

void ModalEventValentineDiscordBehaviour::Show(const std::string& source) {
  constexpr const char* kSeen = "discordSeen";
  Menu& menu = *Game::Instance().Menu();
  auto* modal = menu.MakeIfAbsent(menu.modalEventValentineDiscordBehaviour, {"home", "modalEventValentine_Discord", 1});
  if (!modal || !modal->popUp.Show([modal] { modal->OnClickButtonClose(); })) return;
  modal->source = source;
  modal->seenCount = Preferences::GetInt(kSeen) + 1;
  Preferences::SetInt(kSeen, modal->seenCount);
}

void ModalEventValentineDiscordBehaviour::Hide(bool discordButtonTapped) {
  if (popUp.Hide()) FirebaseHelper::LogDiscordPopup(seenCount, discordButtonTapped);
}

void ModalEventValentineDiscordBehaviour::OnClickButtonDiscord() {
  if (!popUp.IsVisible()) return;
  Hide(true);
  FirebaseHelper::LogDiscordTap(source);
  OpenGroup();
}

void ModalEventValentineDiscordBehaviour::OpenGroup() {
  Preferences::SetInt("discordClicked", 1);
  Browser::Open(AppSettings::Installed().discordURL);
}

}  // namespace Corvana::Casual
