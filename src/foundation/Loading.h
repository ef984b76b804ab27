// The loading screen, from its making to its end: it covers one start or one change of scene, with a spinner or a
// gauge. Once hidden it does nothing any more, so that late reports of progress are harmless; the next load makes a new
// one.
#pragma once

#include <functional>

#include "foundation/ScreenLoadingBehaviour.h"

namespace Corvana::Casual {

class Loading : public StagioBase {
 public:
  explicit Loading(bool isFirstTimeLoading = false);
  ~Loading();

  void Show(std::function<void()> continueLoadingCallback, bool hideLogo = false);  // called when it covers the screen
  void ShowInstantly();
  void Hide(std::function<void()> continueUnloadingCallback = nullptr);  // called when it is gone

  static void HideCurrent();  // the one that Game holds, if there is one; Game holds none afterwards

  void EnableSpinner();
  void DisableSpinner();
  void EnableGauge();
  void DisableGauge();
  void SetPercentage(float percentage);  // from 0 to 1; brings the gauge back
  float GetPercentage() const;
  void EnableText();
  void DisableText();
  void EnableSyncText();
  void LeaveOnlySky();      // behind a message that the game ends with: nothing loads any more
  void SetAsLastSibling();  // unless stars were just won: they fly in front of it

  bool IsFirstTimeLoading() const { return isFirstTimeLoading; }
  bool IsHidden() const { return becameInvisible; }

 private:
  ScreenLoadingBehaviour* Screen() const { return becameInvisible ? nullptr : screenLoadingBehaviour.Get(); }
  void Cover();
  void ShowProgress(bool active, std::string_view state);
  void Activate(Ref<Node> ScreenLoadingBehaviour::*part, bool active);

  Ref<ScreenLoadingBehaviour> screenLoadingBehaviour;
  bool becameInvisible = false;
  bool gaugeDisabled = false;
  bool isFirstTimeLoading;
};

}  // namespace Corvana::Casual
