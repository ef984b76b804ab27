#pragma once

#include <functional>

#include "engine/ui/Button.h"
#include "foundation/PopUp.h"
#include "online/CountDownBehaviour.h"

namespace Corvana::Casual {

// Answers a wish for a video that can't be served: when the day's are used up it counts down to the next day, and when
// none is loaded it offers to look again.
class ModalDialogNoMoreRvBehaviour : public StagioBaseComponent {
 public:
  void Show(std::function<void()> callback);  // it repeats the request, once a video is there
  void OnClickRefresh();
  void OnClickButtonQuit() { popUp.Hide(); }
  static void Describe(Binder& b);

 private:
  void Setup();
  void SetRefreshing(bool isRefreshing);
  Steplet DelayRefresh();
  Steplet DelayedCallback();

  Ref<CountDownBehaviour> countdown;
  Ref<Label> description;
  Ref<Button> refreshButton;
  Ref<Node> confirmButton, refreshIcon, refreshLoading;
  StepletHandle refresh, delayedCallback;
  std::function<void()> lastCallback;
  PopUp popUp{*this, {.isAnnounced = false, .hidden = "Default", .showSound = "", .hideSound = "sfx-button"}};
};

}  // namespace Corvana::Casual
