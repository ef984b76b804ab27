#pragma once

#include <functional>

#include "engine/motion/Animator.h"
#include "engine/motion/ParticleSystem.h"
#include "engine/text/Label.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// Coins or gems burst out of one place and stream to the counter that they belong to, which rises as they arrive.
// This is only to be seen: pay what flies before it starts, and a player who leaves meanwhile loses nothing.
class FlyingRewardBehaviour : public StagioBaseComponent {
 public:
  struct Flight {
    Vec3 position, targetPosition;  // in the world
    int amount = 0;
    bool showAmount = true;  // written where it starts
    std::function<void()> onFirstRewardArrives;
    std::function<void(int)> onUpdate;  // what has arrived since the last call; all of it together is the amount
    std::function<void()> onCompleted;
  };
  void Show(Flight newFlight);  // a flight that is still under way is delivered at once

  void Update();
  static void Describe(Binder& b);

 private:
  void Deliver(int upTo);
  void Steer();

  Ref<Animator> animator;
  Ref<Label> textAmount;
  Ref<ParticleSystem> particles;
  float speed = 15;  // towards the target, in world units a second, beside what the particles do by themselves

  Flight flight;
  bool isPlaying = false;
  double startTime = 0;
  int totalReceivedAmount = 0;
  bool firstRewardArrived = false;
};

}  // namespace Corvana::Casual
