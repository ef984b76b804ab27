// Help for developers at a desktop: ./play --developer.
#pragma once

#include <string>

#include "engine/text/Label.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// Shift+P stops the game's time, and lets it go on. Shift+H hides what stands around a running level, for pictures.
class WindowsBuildHelper : public StagioBaseComponent {
 public:
  void Update();
  static void Describe(Binder&) {}

 private:
  void ToggleInterface();
  bool uiIsHidden = false;
};

// How many frames the game plays in a second.
class FPSDisplayBehaviour : public StagioBaseComponent {
 public:
  void SetPostFix(std::string text) { postfix = std::move(text); }
  void Update();
  static void Describe(Binder& b);

 private:
  Ref<Label> text;
  float deltaTime = 0;  // of a frame, smoothed
  std::string postfix;
};

// Leads on to the game: the place for a scene of its own in front of it, ./play --scene timeline.
class TimelineDummy : public StagioBaseComponent {
 public:
  void Started();
  static void Describe(Binder&) {}
};

}  // namespace Corvana::Casual
