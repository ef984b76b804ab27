#pragma once

#include "characters/PlayerNpcMatch.h"
#include "engine/motion/Animator.h"
#include "engine/motion/ParticleSystem.h"
#include "engine/text/Label.h"
#include "engine/ui/Image.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// A heart on the affection meter, which fills at its threshold and never empties by itself.
class AffectionMeterHeartBehaviour : public StagioBaseComponent {
 public:
  int heartNumber = 1;
  bool thresholdReachedIsPending = false;  // it has filled, and nobody has asked since

  void Draw(int currentScore);
  void UpdateProgress(int currentScore);

  void Enabled() { Draw(lastKnownScore); }
  static void Describe(Binder& b);

 private:
  Ref<Animator> animator;
  int scoreThreshold = 0, lastKnownScore = 0;
};

// The gauge of a match's stars, with three hearts along it. No screen carries it yet: <affection-meter/>.
class AffectionMeterBehaviour : public StagioBaseComponent {
 public:
  void Draw(PlayerNpcMatch* match);  // the others need one
  void ReceiveStar();
  void LoseStars(int numberOfStars);
  void UpdateMeter(bool showBump);
  int TriggerPendingPresentUnpack();  // the number of the lowest heart that has filled since; 0 for none
  void ResetCrate() { StartSteplet(DelayedReset()); }

  static void Describe(Binder& b);

 private:
  void DrawGauge(int stars);
  void LogAffectionMeterChangeEvent() const;
  Steplet Bleed(int count);
  Steplet DelayedDisableBleedingHearts();
  Steplet DelayedReset();

  Ref<Animator> animator;
  Ref<Image> fill;
  Ref<Label> textGauge;
  Ref<ParticleSystem> particlesBleedingHearts;
  std::vector<Ref<AffectionMeterHeartBehaviour>> hearts;
  Ref<PlayerNpcMatch> playerNpcMatch;
};

}  // namespace Corvana::Casual
