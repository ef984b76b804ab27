// The player's switches for music, sounds and notifications. They are read afresh at each use.
#pragma once

namespace Corvana::Casual {

struct PlayerSettings {
  bool musicOn = true;
  bool sfxOn = true;
  bool notificationsOn = true;
};

class PlayerSettingStoreWeb {
 public:
  PlayerSettings Load() const;                // all on until all three were saved
  void Save(const PlayerSettings& settings);  // on the disk at once
  bool Exists() const;
  void RemoveSettings();
};

}  // namespace Corvana::Casual
