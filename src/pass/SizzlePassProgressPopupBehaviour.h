// The bar that hearts fly into, wherever they are earned.
#pragma once

#include "engine/motion/Animator.h"
#include "engine/text/Label.h"
#include "engine/ui/Image.h"
#include "foundation/StagioBaseComponent.h"
#include "pass/SizzlePassManager.h"

namespace Corvana::Casual {

// The number of the level that is being filled, and its hearts.
class SizzlePassLoveMeterBehaviour : public StagioBaseComponent, public SizzlePassObserver {
 public:
  void UpdateProgress();
  void BumpHeart() { heartAnimator->PlayFromStart("Bump"); }
  Node& Heart() const { return heartAnimator->Owner(); }

  void Created() { ObserveThePass(); }
  static void Describe(Binder& b);

 private:
  void OnIsReady() override { UpdateProgress(); }
  void OnMovedToNextSizzlePassLevel() override;
  void OnSeasonLevelsFinished() override { UpdateProgress(); }

  Ref<Animator> heartAnimator, rankAnimator;
  Ref<Image> imageFill;
  Ref<Label> textRankEmpty, textRankFull, textAmount;
};

class SizzlePassProgressPopupBehaviour : public StagioBaseComponent, public SizzlePassObserver {
 public:
  // For hearts that are granted already (SizzlePassManager.h), each worth the multiplier: above 1 they fly in pairs.
  // Without a ready season nothing happens.
  void FlyHearts(Vec3 from, int hearts, int multiplier = 1);

  Node& Show();                      // answers where hearts land
  void ReceiveHeart(int worth = 1);  // it hides a moment after the last
  void Hide();

  void Created() { ObserveThePass(); }
  static void Describe(Binder& b);

 private:
  Steplet DelayedDeliverHeartsToAffectionMeter(Vec3 from, int hearts, int worth);
  Steplet DelayedHide();
  void OnMovedToNextSizzlePassLevel() override { justUnlockedNextlevel = isShown; }

  Ref<Animator> animator;
  Ref<SizzlePassLoveMeterBehaviour> loveMeter;
  float timeOutUntilHide = 0.5f, extraTimeOutUnlockLevel = 0.4f;
  StepletHandle delayedHideRoutine;
  bool isShown = false, justUnlockedNextlevel = false;
};

}  // namespace Corvana::Casual
