// What moves by itself in every frame, after the tweens: animators, clip players, particles.
#pragma once

#include <string>

#include "engine/base/Life.h"

namespace Corvana::Engine {

class Animator;
class Node;

class Mover {
 public:
  Mover() = default;
  Mover(const Mover&) = delete;
  Mover& operator=(const Mover&) = delete;

 protected:
  virtual ~Mover();
  void StartMoving(const Node& node);  // from this frame on, if its movers are still to come
  void StopMoving();
  // While the animator hides its node, whatever below it is idle stands still.
  static void HideBelow(Animator& animator);

 private:
  friend class Movers;
  virtual bool Move(float delta) = 0;            // whether there is more to come
  virtual bool IsIdle() const { return false; }  // whether all it does now is to be looked at
  bool IsHidden();

  const Node* node = nullptr;
  int slot = -1;
  Ref<Animator> hiddenBy;
};

class Movers {
 public:
  static void Advance(float delta);
  static int Count();
};

}  // namespace Corvana::Engine
