#pragma once

#include <vector>

#include "engine/motion/Animator.h"
#include "engine/text/Label.h"
#include "engine/ui/Image.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// What shows a side of a duel: its score, on a panel that is greyed while the side waits.
class DuelPanelBehaviour : public StagioBaseComponent {
 public:
  void SetScore(int score);
  void SetActive(bool isActive);

  void Created();
  static void Describe(Binder& b);

 private:
  Ref<Animator> pointsAnimator;
  Ref<Label> textPoints;
  std::vector<Ref<Image>> panel;
  MaterialRef material = std::make_shared<Material>();
};

}  // namespace Corvana::Casual
