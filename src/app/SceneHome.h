#pragma once

#include "foundation/BaseLoader.h"

namespace Corvana::Casual {

// Starts the game and keeps it running. The way to the player's first tap: fit the screen, show the loading screen,
// read the bundles, show the splash screen.
class SceneHome : public BaseLoader {
 public:
  void Started();
  void Update();
  void FixedUpdate();
  void Destroyed();
  static void FitScreen();  // asset size, camera and canvases: what even a single message needs

 private:
  Steplet StartUp();
  static Steplet WaitForThePlayersData(class Loading& loading);
  Steplet TellOnceOfFailedSaves();
  static void ChooseLanguage();
};

}  // namespace Corvana::Casual
