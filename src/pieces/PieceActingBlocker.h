// Blockers that act on other pieces, mostly once the board has settled: boxes throw, hearts break, bunnies hop. The
// computer player believes that hits do nothing to them.
#pragma once

#include <functional>

#include "pieces/PieceBlocker.h"

namespace Corvana::Casual {

class PieceActingBlocker : public PieceBlocker {
 public:
  PieceActingBlocker(std::string tag, Node* sceneNode);
  void OnBeforeTurnEnded() override;  // tells its view
};

class PieceActingBlockerBehaviour : public PieceBlockerBehaviour {
 public:
  void OnHit(const Hit& hit, float) override { React(hit); }
  void OnAdjacentHit(const Hit& hit, float) override;
  virtual void OnBeforeTurnEnded() {}

 protected:
  virtual void React(const Hit& hit) = 0;  // to a strike, or to cubes that clear beside it

  // A piece and its cell belong to an action from Reserve to Release: nothing strikes it, and it doesn't fall.
  static void Reserve(PieceWhorl& piece);
  static void Release(PieceWhorl& piece);
};

// What a thrower throws, or what flies away by itself. It jumps back, and then swings over to where it goes.
class PieceThrownBehaviour : public PieceActingBlockerBehaviour {
 public:
  void Appear() { PlayState("Appear"); }
  void OnBoard() { PlayState("OnBoard"); }
  // The curve's side goes by `cell`. With an extra wait it rests so much longer after the jump.
  void FlyTo(Vec3 end, BoardPosition cell, float extraWait, std::function<void()> onArrival);
};

// Puts new pieces in the place of cubes. What it can't throw at once, it owes until the board has settled.
class PieceThrowerBehaviour : public PieceActingBlockerBehaviour {
 public:
  void SetPiece(PieceWhorl& newPiece) override;

 protected:
  static constexpr double kSecondsBeforeThrow = 0.53;

  // Reserves a cube: a free one by chance, or in a tutorial the one so far from the last step's start. After a hit it
  // is none that is about to fall. `hit` may be none.
  PieceWhorl* ReserveTargetCube(const Hit* hit, BoardPosition tutorialOffset);
  // The new piece rises from this one, flies to the reserved cube and bursts it. The board is locked until then.
  PieceThrownBehaviour& Throw(std::string_view factoryTag, PieceWhorl& targetCube,
                              std::function<void()> onLanded = nullptr);

  bool isWaitingToGenerate = false;

 private:
  PieceWhorl* FindTargetCube(const Hit* hit);
  Steplet Deliver(PieceThrownBehaviour* thrown, PieceWhorl* targetCube, std::function<void()> onLanded);
  static void Land(PieceThrownBehaviour& thrown, PieceWhorl& targetCube);
};

}  // namespace Corvana::Casual
