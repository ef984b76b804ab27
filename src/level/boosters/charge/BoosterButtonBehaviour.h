// The buttons of charge boosters: one that is charged, and one for duels that has a fixed number of uses.
#pragma once

#include <memory>

#include "board/ILevelPlayObserver.h"
#include "engine/motion/Animator.h"
#include "engine/text/Label.h"
#include "engine/ui/Image.h"
#include "foundation/StagioBaseComponent.h"
#include "level/boosters/charge/IBooster.h"

namespace Corvana::Casual {

// Counts the charge trails that arrive for its side, up to what the level's booster needs. Its side's charge booster
// empties it; one from the player's stock doesn't.
class BoosterButtonBehaviour : public StagioBaseComponent, private ILevelPlayObserver {
 public:
  int CurrentCharge() const { return currentCharge; }
  void SetCurrentCharge(int charge);
  int RemainingToCharge() const;
  bool IsCharged() const { return RemainingToCharge() == 0; }
  void Reset() { SetCurrentCharge(0); }
  void ExecuteBooster();

  Vec3 CubePosition() const { return cube->WorldPosition(); }  // where trails fly to
  Ref<Animator> innerAnimator;
  Ref<Image> boosterImage;

  void Created();
  static void Describe(Binder& b);

 private:
  void OnBoosterCharge(bool toLocalPlayer) override;
  void OnBooster(int boosterId) override;
  void UpdateGauge();

  Ref<Label> textAmount;
  Ref<Image> gaugeFill;
  Ref<Node> cube;
  bool isLocalPlayerBooster = true;

  std::shared_ptr<IBooster> booster;
  int currentCharge = 0;
  bool boosterIsBeingExecuted = false;  // fired, and its OnBooster has not come yet
};

class BoosterButtonFixedBehaviour : public StagioBaseComponent, private ILevelPlayObserver {
 public:
  void OnClickButton();
  bool HasBoostersRemaining() const { return useCount < useMax; }

  void Created();
  void Started();
  static void Describe(Binder& b);

 private:
  void OnBooster(int boosterId) override;
  void OnTurnStarted(bool isLocalPlayerTurn) override;
  void OnMove(const Hit& hit) override;
  void UpdateGauge();
  void UpdateButtonState();

  Ref<Animator> innerAnimator;
  Ref<Label> textAmount;
  bool isLocalPlayerBooster = true;
  int useMax = 3;

  std::shared_ptr<IBooster> booster;
  int useCount = 0;
  bool boosterIsBeingExecuted = false;
};

}  // namespace Corvana::Casual
