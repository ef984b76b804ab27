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

  // It costs something, or can't be taken back. So it takes a finger only in a calm moment: for half a second the
  // screen hasn't changed, the button has stood there, and nobody has tapped, nor does another finger come down with
  // it. Any other finger was meant for what was there before.
  bool sells = false;
  static void ScreenHasChanged();
  static bool ScreenIsCalm();  // whoever taps: for a board that has just come to light
  static bool MomentIsCalm();  // wherever the button is: for a back key that gives something up
  bool TakesFinger() const;    // one that comes down now

  bool IsInteractable() const { return interactable; }
  void SetInteractable(bool newInteractable);  // else it is grey, and takes fingers without an answer
  void Press();                                // as if the player had pressed it

  static void SetSoundPlayer(std::function<void(const std::string&)> player);  // of all controls
  static void PlaySound(const std::string& name);

  void Created();
  void Enabled();
  void Update();
  void OnPointerDown(const Pointer&) override;
  void OnPointerUp(const Pointer&) override;
  void OnPointerClick(const Pointer&) override;
  static void Describe(Binder& b);

 private:
  bool interactable = true;
  bool isMeant = false;  // by the finger that is on it
  Vec3 standsAt;         // its upper right corner
  double standsSince = 0;
  Tween motion;
};

}  // namespace Corvana::Engine
