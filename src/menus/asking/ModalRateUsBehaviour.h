#pragma once

#include <cstdint>

#include "config/RemoteConfigPopUps.h"
#include "foundation/PopUp.h"
#include "online/cache/StoredRecord.h"

namespace Corvana::Casual {

// What the player has answered so far, on any device.
struct RateUsStatus {
  int shownAfterLevel = 0;         // 0: never
  int64_t lastKnownSessionId = 0;  // the run of the app in which it was shown last
  bool ratingIsCompleted = false;  // it never comes again
  int timesShowed = 0;

  static void Describe(Binder& b);
};

// Asks for a rating in the store, now and then after a level that was won.
class ModalRateUsBehaviour : public StagioBaseComponent {
 public:
  bool ShowIfNeeded();  // before the next level
  void Show();

  void OnClickButtonRate();
  void OnClickButtonClose() { Answer("later"); }
  void OnClickButtonSupport();

  void Created();
  static void Describe(Binder& b);

 private:
  bool IsDue() const;
  bool Answer(std::string_view action);

  const RemoteConfigRatingAndroid rules;
  StoredRecord<RateUsStatus> status{"rateUs", "rateUsStatus"};
  PopUp popUp{*this, {.showSound = "sfx-vip-popup-appear", .hideSound = ""}};
};

}  // namespace Corvana::Casual
