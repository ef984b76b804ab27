#include "data/player/PlayerSettingStoreWeb.h"

#include "engine/base/Preferences.h"

namespace Corvana::Casual {
using namespace Engine;
namespace {

constexpr char kMusicOn[] = "PlayerSettings-MusicOn";
constexpr char kSfxOn[] = "PlayerSettings-SFXOn";
constexpr char kNotificationsOn[] = "PlayerSettings-NotificationsOn";

}  // namespace

PlayerSettings PlayerSettingStoreWeb::Load() const {
  if (!Exists()) return {};
  return {Preferences::GetInt(kMusicOn) != 0, Preferences::GetInt(kSfxOn) != 0,
          Preferences::GetInt(kNotificationsOn) != 0};
}

void PlayerSettingStoreWeb::Save(const PlayerSettings& settings) {
  Preferences::SetInt(kMusicOn, settings.musicOn);
  Preferences::SetInt(kSfxOn, settings.sfxOn);
  Preferences::SetInt(kNotificationsOn, settings.notificationsOn);
  Preferences::Flush();
}

bool PlayerSettingStoreWeb::Exists() const {
  return Preferences::HasKey(kMusicOn) && Preferences::HasKey(kSfxOn) && Preferences::HasKey(kNotificationsOn);
}

void PlayerSettingStoreWeb::RemoveSettings() {
  for (const char* key : {kMusicOn, kSfxOn, kNotificationsOn}) Preferences::Delete(key);
  Preferences::Flush();
}

}  // namespace Corvana::Casual
