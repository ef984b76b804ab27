// The star gauge in a duel's footer. A collected star charges it, and a full one fires at once: the star comes down on
// a cube and strikes everything around it. What was not fired is gone with the turn.
#pragma once

#include "board/ILevel.h"
#include "engine/motion/Animator.h"
#include "engine/ui/Image.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

class GaugeBehaviour : public StagioBaseComponent, public StarGauge, private ILevelPlayObserver {
 public:
  bool IsCharged() const { return currentCharge > 0; }
  void Charge() override;
  Vec3 StarPosition() const override { return gaugeIcon->Owner().WorldPosition(); }
  void SetCurrentCharge(int charge);
  void Show();

  void Created();
  static void Describe(Binder& b);

 private:
  void OnTurnStarted(bool) override { SelectActivePlayerBackground(); }
  void OnTurnEnded(bool) override { SetCurrentCharge(0); }
  void UpdateGauge();
  void SelectActivePlayerBackground();

  Steplet AppearSoon();
  Steplet Discharge();
  bool DeliverStar();  // false without a cube to fire at
  void Land(Node& star, BoardPosition cell);

  Ref<Animator> animator;
  Ref<Image> gaugeFill, gaugeIcon, gaugeBackground;
  bool starIsFlying = false;
};

}  // namespace Corvana::Casual
