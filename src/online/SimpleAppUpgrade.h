// The version of the app's data, and the one that the device has stored. Only players of one version meet in duels.
#pragma once

#include "engine/base/Preferences.h"

namespace Corvana::Casual {

class SimpleAppUpgrade {
 public:
  static constexpr int MaxVersion() { return 34; }
  int CurrentVersion() const { return currentVersion; }  // 0 until it was read

  void ReadMaxVersion() { currentVersion = Engine::Preferences::GetInt(kKey, currentVersion); }
  static void Upgrade() {
    Engine::Preferences::SetInt(kKey, MaxVersion());
    Engine::Preferences::Flush();
  }

 private:
  static constexpr std::string_view kKey = "AppVersion";
  int currentVersion = 0;
};

}  // namespace Corvana::Casual
