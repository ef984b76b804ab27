// The reward for a won level: the stars land one after the other, and their coins fly to the counter. Then the player
// goes on to the next level, or home.
//
//   LevelPlay().ScreenPostLevel()->Show();     // once, when the level is won and nothing moves any more
//
// The screen exists, hidden, as long as its level does, and leaves the level by itself.
#pragma once

#include "foundation/PopUp.h"

namespace Corvana::Casual {

class ScreenPostLevelBehaviour : public StagioBaseComponent {
 public:
  void Show();
  void OnClickButtonPlayNext();
  void OnClickButtonHome();

  void Created();
  static void Describe(Binder& b);

 private:
  PopUp popUp{*this};
};

}  // namespace Corvana::Casual
