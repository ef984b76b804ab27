// While a booster is aimed: a line that says what to do, the button and the back key that cancel, and the news of all
// that for whoever takes part. Observers hear in the order in which they attached.
#pragma once

#include "board/BoardPosition.h"
#include "engine/motion/Animator.h"
#include "engine/text/Label.h"
#include "engine/ui/Image.h"
#include "foundation/AndroidHelperBehaviour.h"

namespace Corvana::Casual {

class IBoosterTargetingUIObserver : public Engine::Observer {
 public:
  virtual void OnCancel() {}
  virtual void OnCommit() {}
  virtual void OnValidPositionSelected(BoardPosition) {}
};

class BoosterTargetingUIBehaviour : public StagioBaseComponent, private IAndroidHelperObserver {
 public:
  void Show(int boosterId, bool canCancel);
  void Hide();
  void OnClickButtonClose() { observers.Raise(&IBoosterTargetingUIObserver::OnCancel); }

  void Attach(IBoosterTargetingUIObserver& observer) { observers.Attach(observer); }
  void Detach(IBoosterTargetingUIObserver& observer) { observers.Detach(observer); }
  void RaiseOnValidPositionSelected(BoardPosition position) {
    observers.Raise(&IBoosterTargetingUIObserver::OnValidPositionSelected, position);
  }
  void RaiseOnCommit() { observers.Raise(&IBoosterTargetingUIObserver::OnCommit); }

  static void Describe(Binder& b);

 private:
  void OnBackButtonPressed() override;

  Ref<Animator> animator;
  Ref<Label> text;
  Ref<Image> icon;
  Ref<Node> closeButton;
  QueuedObservers<IBoosterTargetingUIObserver> observers;
};

}  // namespace Corvana::Casual
