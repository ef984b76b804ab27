// The bundle event: for some days, two characters are sold together with gems and unlimited lives.
#pragma once

#include <string>
#include <string_view>

#include "board/ILevelPlayObserver.h"
#include "engine/base/DateTime.h"
#include "engine/base/Describe.h"
#include "foundation/StagioBase.h"

namespace Corvana::Casual {

// Game holds the one that counts, from the first load of the menu on.
class RemoteConfigBundleEvent {
 public:
  std::string id;
  DateTime start = DateTime::Max(), end = DateTime::Max();  // on the player's own clock
  int npc1 = 0, npc2 = 0;                                   // 0 is none
  std::string iap;
  int hc = 0, energyMinutes = 0;
  int showLevelInterval = 0;  // level starts between two pop-ups

  static RemoteConfigBundleEvent Read();
  RemoteConfigBundleEvent AsPaid() const;  // gems take the place of whom the player has, who is -1 then
  bool IsExpired() const;
  bool IsActive() const;  // never without the trusted time, and only while one of the two is no match
  static void Describe(Binder& b);
};

// Counts the levels that were started since the bundle's pop-up was shown.
class BundleEventManager : public StagioBase, public ILevelPlayObserver {
 public:
  static constexpr std::string_view levelStartedPlayerPrefsKey = "bundleEventLevelsStarted";

  void Start();
  bool EnoughLevelsStartedToShowPopup() const;
  void ResetLevelsStartedSinceBundlePopup();

 private:
  void OnGameStarted() override;
};

}  // namespace Corvana::Casual
