#pragma once

#include "foundation/BaseLoader.h"

namespace Corvana::Casual {

// Starts the game and keeps it running. The way to the player's first tap: fit the screen, show the loading screen,
// read the bundles, bring the levels up to date, load the menu, show the splash screen.
class SceneHome : public BaseLoader {
 public:
  void Started();
  void Update();
  void FixedUpdate();
  void Paused(bool paused);
  void Destroyed();
  static void FitScreen();  // asset size, camera and canvases: what even a single message needs

 private:
  Steplet StartUp();
  Steplet TellOnceOfFailedSaves();
  static void ChooseLanguage();
};

}  // namespace Corvana::Casual
