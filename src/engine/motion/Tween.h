// Tweens: a node's place, turn or size, or any value, goes to another in some time.
//
//   Tween::Move(piece, target, 0.4f).By(Ease::OutBack).After(0.1f).Then([this] { Landed(); });
//
// A tween belongs to the node that it moves: it goes on while the node is inactive, and is dropped without its end
// callback when the node is destroyed or a pool takes it back. The start is read when the delay is over. Ends are
// exact.
#pragma once

#include <cstdint>
#include <functional>

#include "engine/base/Maths.h"
#include "engine/motion/Ease.h"

namespace Corvana::Engine {

class Node;

// A path between two points, bent by two controls.
struct Bezier {
  Vec3 start, startControl, endControl, end;

  Vec3 At(float ratio) const;  // also beyond 0 and 1
  Vec3 Heading(float ratio) const;
};

class Tween {
 public:
  // --- What moves
  static Tween Move(Node& node, Vec3 worldTarget, float seconds);
  static Tween MoveLocal(Node& node, Vec3 target, float seconds);
  static Tween Along(Node& node, const Bezier& worldPath, float seconds);
  static Tween Scale(Node& node, Vec3 target, float seconds);
  static Tween Scale(Node& node, float target, float seconds) { return Scale(node, {target, target, 1}, seconds); }
  static Tween Rotate(Node& node, Vec3 byDegrees, float seconds);  // from where it is, about its own axes
  static Tween Value(Node& owner, float from, float to, float seconds, std::function<void(float)> step);
  static Tween Value(Node& owner, Vec3 from, Vec3 to, float seconds, std::function<void(Vec3)> step);

  // --- How
  Tween& By(Ease ease);
  Tween& After(float delaySeconds);
  Tween& Begin(std::function<void()> callback);  // when the delay is over
  Tween& Then(std::function<void()> callback);   // at the end of the last round
  Tween& Repeat(int rounds = -1);                // -1 for ever
  Tween& PingPong(int rounds = -1);              // there and back are two rounds
  Tween& SetTarget(Vec3 target);                 // another end while it runs

  // --- Its life; all harmless once it is over
  void Cancel();  // stays where it is, no end callback
  bool IsRunning() const;
  static void CancelAllOf(const Node& node);

  Tween() = default;

  // For the frame loop.
  static void Advance(float delta);
  static void Clear();
  static int Count();

 private:
  friend struct Tweens;
  Tween(uint32_t slot, uint32_t use) : slot(slot), use(use) {}
  uint32_t slot = 0;
  uint32_t use = 0;  // a slot serves many tweens, one after another
};

}  // namespace Corvana::Engine
