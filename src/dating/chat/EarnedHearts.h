#pragma once

#include "characters/messages/PlayerNpcMessages.h"

namespace Corvana::Casual {

// The hearts of an answer come with her next message. They are read from the story again then, so that nothing has to
// remember them in between, and are credited in the save that stores that message.
struct EarnedHearts {
  int count = 0;       // below 0 is a loss, which is only shown
  int multiplier = 0;  // of a holiday event; 0 without one

  // For her message that is about to join the history. None while the pass counts no hearts.
  static EarnedHearts Credit(const PlayerNpcMessages& history);
  int Total() const { return count < 1 ? 0 : count * std::max(1, multiplier); }
};

}  // namespace Corvana::Casual
