#pragma once

#include <functional>

#include "engine/motion/Animator.h"
#include "engine/text/Label.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "foundation/StagioBaseComponent.h"
#include "online/CountDownBehaviour.h"

namespace Corvana::Casual {

// The banner of a live event: its picture, title and countdown, and a badge with what waits to be claimed. Each kind of
// event derives its own from it.
class BaseScrollContainer : public StagioBaseComponent {
 public:
  virtual void OnClickButton() = 0;
  static void Describe(Binder& b);

 protected:
  void SetupStartingStatus(bool isCurrent);  // one that hasn't begun can't be pressed
  void ShowCountDown(DateTime end);          // at whose end the banner goes
  void ShowBadge(int count);
  virtual void OnEventExpired();

  Ref<Image> background;
  Ref<CountDownBehaviour> eventCountdown;
  Ref<Node> countdown, content;
  Ref<Label> textTile, badgeText;
  Ref<Animator> badgeAnimator;
  Ref<Button> button;
  bool isCurrentEvent = false;
  std::function<void()> onExpiredCallback;
};

}  // namespace Corvana::Casual
