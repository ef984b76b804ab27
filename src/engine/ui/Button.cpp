#include "engine/ui/Button.h"

#include "engine/scene/Node.h"
#include "engine/scene/Time.h"
#include "engine/ui/Locked.h"

namespace Corvana::Engine {

COMPONENT(Button)

namespace {

constexpr float kSunken = 0.92f;
constexpr float kSinkSeconds = 0.07f;
constexpr float kSpringSeconds = 0.25f;

constexpr double kSecondsUntilItSells = 0.3;

std::function<void(const std::string&)> playSound;
double lastChange = -1;

}  // namespace

void Button::Describe(Binder& b) {
  FIELDS(Button, click, sound, interactable, sells);
  OPTIONAL_FIELDS(Button, face);
}

void Button::SetSoundPlayer(std::function<void(const std::string&)> player) { playSound = std::move(player); }

void Button::PlaySound(const std::string& name) {
  if (playSound && !name.empty()) playSound(name);
}

void Button::Created() {
  if (!interactable) ShowLocked(Owner(), true);
}

void Button::SetInteractable(bool newInteractable) {
  if (interactable == newInteractable) return;
  interactable = newInteractable;
  ShowLocked(Owner(), !interactable);
}

void Button::Press() {
  if (!interactable) return;
  PlaySound(sound);
  click();
}

void Button::ScreenHasChanged() { lastChange = Time::Real(); }

void Button::OnPointerClick(const Pointer&) {
  const double sinceChange = Time::Real() - lastChange;
  if (!sells || sinceChange < 0 || sinceChange >= kSecondsUntilItSells) Press();
}

void Button::OnPointerDown(const Pointer&) {
  if (!face || !interactable) return;
  motion.Cancel();
  motion = Tween::Scale(*face, kSunken, kSinkSeconds).By(Ease::OutQuad);
}

void Button::OnPointerUp(const Pointer&) {
  if (!face || (!motion.IsRunning() && face->Scale() == Vec3{1, 1, 1})) return;
  motion.Cancel();
  motion = Tween::Scale(*face, 1, kSpringSeconds).By(Ease::OutBack);
}

}  // namespace Corvana::Engine
