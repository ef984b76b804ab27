// A light that flies from a cleared piece to where it counts. The turn doesn't end while one flies.
#pragma once

#include <functional>
#include <vector>

#include "board/PieceWhorl.h"
#include "engine/motion/Animator.h"
#include "engine/motion/Tween.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

class PointTrailBehaviour : public StagioBaseComponent {
 public:
  static void CacheRequiredResources();
  // A piece of the booster's colour sends a trail to the charge button, where the level has one.
  static void ChargeBoosterWhenNeeded(const PieceWhorl& piece);

  void ChargeBooster(const PieceWhorl& piece, const class BoosterButtonBehaviour& button);
  void DeliverPoint(const PieceWhorl& piece);  // its multiplier, as points to the side whose turn it is

  // The curve from a cell to the local side's end of the screen. The other side's is PieceSharedBehavior::FlightPath.
  static Bezier LocalPath(Vec3 start, Vec3 end, BoardPosition cell);

  static void Describe(Binder& b);

 private:
  static const BoosterButtonBehaviour* FindButtonToCharge(const PieceWhorl& piece);
  void Fly(const PieceWhorl& piece, Vec3 destination, std::function<void()> onArrival);
  void FinishChargeBooster();
  Steplet DelayedRecycle();
  std::string_view Pool() const;
  void MarkPath(const Bezier& path);

  Ref<Animator> animator;
  bool isLocalBoosterTrail = false, isRemoteBoosterTrail = false;
  bool showPathMarkers = false;  // for whoever tunes the curve: its ends and handles

  bool targetIsLocalPlayer = true;
  std::vector<Ref<Node>> pathMarkers;
};

}  // namespace Corvana::Casual
