#include "engine/ui/Toggle.h"

#include "engine/scene/Node.h"
#include "engine/ui/Button.h"
#include "engine/ui/Locked.h"

namespace Corvana::Engine {

COMPONENT(Toggle)

void Toggle::Describe(Binder& b) {
  FIELDS(Toggle, changed, sound, value, interactable);
  OPTIONAL_FIELDS(Toggle, whenOn, whenOff);
}

void Toggle::Created() { Show(); }

void Toggle::Show() {
  if (whenOn) whenOn->SetActive(value);
  if (whenOff) whenOff->SetActive(!value);
  ShowLocked(Owner(), !interactable);
}

void Toggle::SetValue(bool newValue) {
  if (value == newValue) return;
  value = newValue;
  Show();
  changed(value);
}

void Toggle::Press() {
  if (!interactable) return;
  Button::PlaySound(sound);
  SetValue(!value);
}

}  // namespace Corvana::Engine
