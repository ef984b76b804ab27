/*
 * Scrolls the credits by itself until a finger touches them, and goes on after a rest. Show resets
 * the state, and Update runs it frame by frame: a touch stops the scrolling, its end starts the
 * clock, and the clock starts the scrolling again.
 */
#include "menus/profile/ScreenCreditsBehaviour.h"

#include "engine/scene/Time.h"
#include "foundation/PlayerInput.h"

namespace Corvana::Casual {

COMPONENT(ScreenCreditsBehaviour)

void ScreenCreditsBehaviour::Describe(Binder& b) {
  FIELDS(ScreenCreditsBehaviour, scrollView);
  OPERATIONS(ScreenCreditsBehaviour, Hide);
}

void ScreenCreditsBehaviour::Show() {
  if (!popUp.Show([this] { Hide(); })) return;
  touchEndedTimeStamp = 0;
  autoScrolls = true;
  scrollView->SetVerticalPosition(1);
}

void ScreenCreditsBehaviour::Update() {
  constexpr float kUnitsPerSecond = 54;
  constexpr double kRestSeconds = 3;
  if (!popUp.IsVisible()) return;
  const TouchPhase phase = PlayerInput::Phase();
  if (PlayerInput::TouchCount() == 1 && phase == TouchPhase::Began) {
    autoScrolls = false;
    touchEndedTimeStamp = 0;
  }
  // Set anew in each frame, so the speed stays constant.
  if (autoScrolls) return scrollView->SetVelocity({0, kUnitsPerSecond});
  if (phase != TouchPhase::Ended && phase != TouchPhase::Canceled) return;
  // The first frame after the touch only notes the time. If that was 12.0, scrolling resumes in
  // the first such frame after 15.0.
  if (touchEndedTimeStamp == 0) {
    touchEndedTimeStamp = Time::Fixed();
  } else if (Time::Fixed() - touchEndedTimeStamp > kRestSeconds) {
    touchEndedTimeStamp = 0;
    autoScrolls = true;
  }
}

}  // namespace Corvana::Casual
