// Plays one hit to its end, over several fixed steps, beside the others. The board processor is given a function that
// makes one.
#pragma once

#include <functional>
#include <memory>

#include "board/Hit.h"

namespace Corvana::Casual {

class IHitAnimator {
 public:
  virtual ~IHitAnimator() = default;
  virtual void ProcessHit() = 0;  // begins; what the tap does at once is done when this returns
  virtual void Update() = 0;      // one fixed step
  virtual bool IsFinished() const = 0;
};

using HitAnimatorMaker = std::function<std::unique_ptr<IHitAnimator>(Hit)>;

}  // namespace Corvana::Casual
