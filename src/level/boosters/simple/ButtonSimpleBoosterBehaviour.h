// A booster in the footer, with its count. A press begins the aiming; without stock it opens the buy screen first.
#pragma once

#include <functional>
#include <memory>

#include "engine/motion/Animator.h"
#include "engine/text/Label.h"
#include "engine/ui/Button.h"
#include "foundation/StagioBaseComponent.h"
#include "level/boosters/simple/ISimpleBooster.h"
#include "rewards/stock/SimpleBoosterCollection.h"

namespace Corvana::Casual {

class ButtonSimpleBoosterBehaviour : public StagioBaseComponent, private ISimpleBoosterObserver {
 public:
  void OnClickButton();
  void SetOnClickCallback(std::function<void()> callback) { onclickCallback = std::move(callback); }  // runs first
  void GrabAttention();
  bool IsUnlocked() const { return boosterType->isUnlocked; }

  void Created();
  void Started() { UpdateState(); }
  static void Describe(Binder& b);

 private:
  void OnBoosterTypeChanged(const SimpleBoosterType&) override { UpdateState(); }
  void UpdateState();
  void ExecuteBoosterIfPossible();

  int simpleBoosterId = 1;
  Ref<Animator> buttonAnimator;
  Ref<Button> button;
  Ref<Node> lockSceneNode;  // may be none
  Ref<Node> textAmountSceneNode, badgePlusSceneNode;
  Ref<Label> textAmount;

  std::function<void()> onclickCallback;
  const SimpleBoosterType* boosterType = nullptr;
  std::shared_ptr<ISimpleBooster> booster;
};

}  // namespace Corvana::Casual
