#include "engine/ui/Toggle.h"

#include "engine/scene/Node.h"
#include "engine/ui/Button.h"
#include "engine/ui/Locked.h"

namespace Corvana::Engine {

COMPONENT(Toggle)

void Toggle::Describe(Binder& b) {
  b.Field("changed", &Toggle::changed);
  b.Field("sound", &Toggle::sound);
  b.OptionalField("whenOn", &Toggle::whenOn);
  b.OptionalField("whenOff", &Toggle::whenOff);
  b.Field("value", &Toggle::value);
  b.Field("interactable", &Toggle::interactable);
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

void Toggle::SetInteractable(bool newInteractable) {
  interactable = newInteractable;
  Show();
}

void Toggle::Press() {
  if (!interactable) return;
  Button::PlaySound(sound);
  SetValue(!value);
}

}  // namespace Corvana::Engine
