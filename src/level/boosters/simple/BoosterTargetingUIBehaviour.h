// While a booster is aimed: a line that says what to do, the back key that cancels, and the news of both for whoever
// takes part. Observers hear in the order in which they attached.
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
  void Show(int boosterId);
  void Hide();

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
  QueuedObservers<IBoosterTargetingUIObserver> observers;
};

}  // namespace Corvana::Casual
