// One lock of the running level's board, and only that one: blockers hold theirs at the same time.
#pragma once

#include <utility>

#include "board/ILevel.h"
#include "board/WhorlBoard.h"

namespace Corvana::Casual {

class BoardLock {
 public:
  void Take() {
    if (!std::exchange(isHeld, true)) ILevel::Current().Board().AddLock();
  }
  void Release() {
    if (std::exchange(isHeld, false)) ILevel::Current().Board().RemoveLock();
  }

 private:
  bool isHeld = false;
};

}  // namespace Corvana::Casual
