// Calls an operation when it is pressed and let go. It sinks under the finger and springs back.
#pragma once

#include <functional>
#include <string>

#include "engine/motion/Tween.h"
#include "engine/scene/Call.h"
#include "engine/scene/Component.h"
#include "engine/ui/Pointers.h"

namespace Corvana::Engine {

class Button : public Component, public PressHandler {
 public:
  Call click;
  std::string sound = "sfx-button";  // empty is silent
  Ref<Node> face;                    // what sinks: all that is seen of it
  bool sells = false;                // a tap that lands just as the screen changes was meant for what stood there
  static void ScreenHasChanged();

  bool IsInteractable() const { return interactable; }
  void SetInteractable(bool newInteractable);  // else it is grey, and takes fingers without an answer
  void Press();                                // as if the player had pressed it

  static void SetSoundPlayer(std::function<void(const std::string&)> player);  // of all controls
  static void PlaySound(const std::string& name);

  void Created();
  void OnPointerDown(const Pointer&) override;
  void OnPointerUp(const Pointer&) override;
  void OnPointerClick(const Pointer&) override;
  static void Describe(Binder& b);

 private:
  bool interactable = true;
  Tween motion;
};

}  // namespace Corvana::Engine
