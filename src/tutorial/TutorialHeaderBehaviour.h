// The card at the top of the screen during a step: a picture of what the level teaches. The level's position tells
// which; the pictures are the children of one node, found by their names.
#pragma once

#include <string>

#include "engine/motion/Animator.h"
#include "engine/text/Label.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

class TutorialHeaderBehaviour : public StagioBaseComponent {
 public:
  void Show(int levelPosition, int tutorialID);
  void ShowLive(int levelPosition, int tutorialID);  // only chooses the picture; a position without a lesson has none
  void Hide();                                       // the picture stays while the card leaves
  void HideAll();
  void ShowBlastHorizontalTutorial() { HideAll(); }
  static void Describe(Binder& b);

 private:
  void ShowArt(const std::string& name);

  Ref<Animator> animator;
  Ref<Node> tutorialParentObject, backgroundObject;
  Ref<Label> textMechanic;  // how many cubes the first level wants
};

}  // namespace Corvana::Casual
