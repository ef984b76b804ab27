/*
 * Invites the player to the group, counts how often that was seen, and reports how each invitation
 * ended. Both kinds of invitation go through Open, which shares one stored counter between them,
 * and end in Hide, which logs the result. Following the link from anywhere goes through OpenGroup,
 * whose stored mark silences ShowIfNecessary but not Show.
 */
#include "menus/asking/ModalDiscordBehaviour.h"

#include "config/RemoteConfigPopUps.h"
#include "data/player/GameSparksPlayer.h"
#include "engine/base/Preferences.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"
#include "menus/Menu.h"
#include "platform/analytics/FirebaseHelper.h"
#include "platform/links/Browser.h"

namespace Corvana::Casual {

namespace {

constexpr const char* kClicked = "discordClicked";

}  // namespace

COMPONENT(ModalDiscordBehaviour)

void ModalDiscordBehaviour::Describe(Binder& b) {
  OPERATIONS(ModalDiscordBehaviour, OnClickButtonDiscord, OnClickButtonClose);
}

void ModalDiscordBehaviour::Show(const std::string& source) {
  Open(Game::Instance().Menu()->modalEventValentineDiscordBehaviour, "modalEventValentine_Discord", source);
}

void ModalDiscordBehaviour::ShowIfNecessary() {
  const RemoteConfigDiscordPopup config;
  const int levelsSinceStart = Game::Instance().LocalPlayer()->Level() - config.levelStart;
  // A level before the start has to be sorted out here: -5 % 5 is 0 too and would count as due
  // below.
  if (!config.enabled || levelsSinceStart < 0 || Preferences::GetInt(kClicked) == 1) return;
  // With a start of 10 and an interval of 5, levels 10, 15 and 20 are due, and 12 is not (2 % 5 =
  // 2). Without an interval only level 10 itself is, which also avoids a division by zero.
  const bool isDue = config.levelInterval > 0 ? levelsSinceStart % config.levelInterval == 0 : levelsSinceStart == 0;
  if (isDue) Open(Game::Instance().Menu()->modalDiscordBehaviour, "modalDiscord", "popup");
}

void ModalDiscordBehaviour::Open(Ref<ModalDiscordBehaviour>& slot, const char* templateName,
                                 const std::string& source) {
  constexpr const char* kSeen = "discordSeen";
  auto* modal = Game::Instance().Menu()->MakeIfAbsent(slot, {"home", templateName, 1});
  // An invitation that doesn't get shown must not raise the counter or replace the source.
  if (!modal || !modal->popUp.Show([modal] { modal->OnClickButtonClose(); })) return;
  modal->source = source;
  modal->seenCount = Preferences::GetInt(kSeen) + 1;
  Preferences::SetInt(kSeen, modal->seenCount);
}

void ModalDiscordBehaviour::Hide(bool discordButtonTapped) {
  if (popUp.Hide()) FirebaseHelper::LogDiscordPopup(seenCount, discordButtonTapped);
}

void ModalDiscordBehaviour::OnClickButtonDiscord() {
  if (!popUp.IsVisible()) return;
  Hide(true);
  FirebaseHelper::LogDiscordTap(source);
  OpenGroup();
}

void ModalDiscordBehaviour::OpenGroup() {
  Preferences::SetInt(kClicked, 1);
  Browser::Open(AppSettings::Installed().discordURL);
}

}  // namespace Corvana::Casual
