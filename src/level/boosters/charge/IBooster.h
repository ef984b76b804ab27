// A booster that the cleared cubes of its colour charge, and that fires when it is full. It lives with its level.
#pragma once

#include <string_view>

#include "board/BoardPosition.h"

namespace Corvana::Casual {

class IBooster {
 public:
  virtual ~IBooster() = default;
  virtual int Id() const = 0;                 // not the id of its BoosterType
  virtual std::string_view Name() const = 0;  // for metrics and quests
  virtual int ChargeRequirement() const = 0;
  virtual int PieceColor() const = 0;
  virtual bool Execute() = 0;  // at a target of its own choice; false, and nothing happens, when it finds none
  virtual void Execute(BoardPosition target) = 0;
  virtual void FinishExecute() = 0;  // its effect has given the board back
};

class AbstractBooster : public StagioBase, public IBooster {
 public:
  int Id() const override { return 0; }
  std::string_view Name() const override { return ""; }
  int ChargeRequirement() const override { return 0; }
  int PieceColor() const override { return 1; }
  bool Execute() override { return false; }
  void Execute(BoardPosition) override {}
  void FinishExecute() override {}

  static Vec3 StartPosition();  // in the middle, just below the screen
};

}  // namespace Corvana::Casual
