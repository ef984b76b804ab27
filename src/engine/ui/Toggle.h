// A switch with two states. Its handler is called with the new state whenever it changes, also when code changes it.
#pragma once

#include <string>

#include "engine/scene/Call.h"
#include "engine/scene/Component.h"
#include "engine/ui/Pointers.h"

namespace Corvana::Engine {

class Toggle : public Component, public PressHandler {
 public:
  Call changed;
  std::string sound = "sfx-button";
  Ref<Node> whenOn, whenOff;  // each is shown in its state alone

  bool Value() const { return value; }
  void SetValue(bool newValue);
  void Press();  // as if the player had pressed it

  void Created();
  void OnPointerClick(const Pointer&) override { Press(); }
  static void Describe(Binder& b);

 private:
  void Show();
  bool value = false;
  bool interactable = true;
};

}  // namespace Corvana::Engine
