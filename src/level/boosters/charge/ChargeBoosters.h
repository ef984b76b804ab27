// The four charge boosters. Each chooses a target and begins its effect when the board is at rest; what is seen and
// what it takes belongs to its view (BoosterViewBehaviour.h).
#pragma once

#include <optional>

#include "level/boosters/charge/BoosterViewBehaviour.h"
#include "level/boosters/charge/IBooster.h"

namespace Corvana::Casual {

class ChargeBooster : public AbstractBooster {
 public:
  bool Execute() override;
  void Execute(BoardPosition target) override;

 protected:
  virtual std::optional<BoardPosition> ChooseTarget() const;  // any cube
  virtual void DelayedExecuteCallback() = 0;                  // the board is at rest: the effect begins
  void Announce(std::string_view sound);                      // the use, to the level and to the player

  Ref<BoosterViewBehaviour> behaviour;
  BoardPosition targetBoardPosition;
};

// A ray gun clears a plus of five cells.
class BoosterLaserZapper : public ChargeBooster {
 public:
  BoosterLaserZapper();
  std::string_view Name() const override { return "LaserZapper"; }
  int ChargeRequirement() const override { return 15; }

 private:
  std::optional<BoardPosition> ChooseTarget() const override;
  void DelayedExecuteCallback() override;
};

// Each meteor takes one cube, anywhere on the board.
class BoosterMeteors : public ChargeBooster {
 public:
  BoosterMeteors();
  std::string_view Name() const override { return "BoosterMeteors"; }
  int ChargeRequirement() const override { return 15; }

 private:
  void DelayedExecuteCallback() override;
};

// A hammer clears the cubes in a plus of five cells, and spares blockers. It has no type, so the factory makes none.
class BoosterSmallHammer : public ChargeBooster {
 public:
  BoosterSmallHammer();
  int Id() const override { return 1; }
  int ChargeRequirement() const override { return 20; }
  using ChargeBooster::Execute;
  void Execute(BoardPosition target) override;
  void FinishExecute() override;

 private:
  void DelayedExecuteCallback() override;
};

// The booster of friend levels. It brings the friend, who fires by himself (FriendBehaviour.h): Execute only keeps the
// target.
class BoosterRowBlasterHero : public ChargeBooster {
 public:
  BoosterRowBlasterHero();
  std::string_view Name() const override { return "RowBlasterHero"; }
  int ChargeRequirement() const override { return 10; }
  using ChargeBooster::Execute;
  void Execute(BoardPosition target) override { targetBoardPosition = target; }

  // For whoever plays BoosterRowBlasterHeroBehaviour instead, which frees the locks that this takes.
  void DelayedExecuteCallback() override;
};

}  // namespace Corvana::Casual
