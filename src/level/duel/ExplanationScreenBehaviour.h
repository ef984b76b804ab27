// Explains a kind of piece while the first duel that has it is loading, once on each device. The level starts only when
// the player closes it (LevelPlay::explanationScreen).
#pragma once

#include <string>

#include "board/ILevelPlayObserver.h"
#include "data/levels/LevelVersion.h"
#include "engine/motion/Animator.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

class ExplanationScreenBehaviour : public StagioBaseComponent, public ILevelPlayObserver {
 public:
  // For the search of an opponent, in place of the loading tips: shows the screen of the first kind in the level that
  // isn't explained yet. False if there is none. The bundle "home" must be there.
  static bool LoadTutorialScreens(const LevelVersion& version);

  void ShowOKButton();  // the level is loaded; until then nothing closes the screen
  void OnClickButtonClose();
  void Hide();     // it counts as explained
  void Destroy();  // at once, and it doesn't

  void Created();
  void Update();
  void OnUnloadGame() override { Destroy(); }
  static void Describe(Binder& b);

 private:
  Steplet DelayedShow();
  Steplet CloseSoon();  // a person on the other device waits
  Steplet DelayedDestroy();

  Ref<Animator> animator, buttonAnimator;
  bool allTapsCloseScreen = false;  // short ones, anywhere
  std::string mechanicName;
  bool mayClose = false;
  double touchStartTimeStamp = 0;
};

}  // namespace Corvana::Casual
