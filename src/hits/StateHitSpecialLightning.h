// A lightning: rays leap to every cube of its colour, one after another.
//
//   alone      the struck cubes crackle, what lies beside them is hit as by a tap, and all are collected together
//   in a combo each struck cube turns into a bomb or a rocket, and these fire next
#pragma once

#include <optional>
#include <vector>

#include "hits/ComboBehavior.h"
#include "hits/HitState.h"

namespace Corvana::Casual {

class SpecialLightning;

// What a combo hands over to its lightning.
struct LightningCombo {
  CubeSymbol madeSpecials = CubeSymbol::Bomb;  // bombs or rockets
  Ref<ComboBehavior> effect;
};

class StateHitSpecialLightning : public HitState {
 public:
  explicit StateHitSpecialLightning(Hit hit) : HitState(std::move(hit), kDelay) {}
  // The combo holds the board's lock already, and these squares.
  StateHitSpecialLightning(Hit hit, BusySquares busySquares, LightningCombo combo);
  void Enter(IStateMachine& stateMachine) override;

 private:
  static constexpr double kDelay = 0.1;
  struct Target {
    PieceWhorl* piece;
    BoardPosition position;
    double landsAt = 0;
  };

  void Work(IStateMachine& stateMachine) override;
  bool AnotherOneFires() const;
  void ChooseTargets();
  void FireRay();
  void LandRays();
  bool StandsStill(const Target& target) const;
  void Land(const Target& target);
  void CloseLightning(IStateMachine& stateMachine);
  void Release(const Target& target);

  std::optional<LightningCombo> combo;
  SpecialLightning* pieceSpecial = nullptr;
  std::vector<Target> targets;  // in the order in which they are struck
  size_t firedCount = 0;
  size_t landedCount = 0;
  double lightPieceTimeStamp = 0;
  double finishedTimeStamp = 0;
  std::vector<Ref<Node>> rays, hitEffects;
};

}  // namespace Corvana::Casual
