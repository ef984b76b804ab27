// Where the hearts of the chat are counted. The season pass fills this in (Game::Owned); without it no heart is shown
// or credited. As with the wallet, hearts are paid first, and their flight only shows it.
#pragma once

#include <functional>

#include "foundation/StagioBase.h"

namespace Corvana::Casual {

struct HeartMeter {
  std::function<bool()> isCounting = [] { return false; };  // the pass is unlocked, and its season runs
  std::function<void(int hearts)> credit = [](int) {};      // adds and saves them; the meter doesn't show them yet
  std::function<Node*()> show = []() -> Node* { return nullptr; };  // brings the meter up, and answers its heart
  std::function<void(int hearts)> arrive = [](int) {};  // so many that were credited have landed, or will never fly
};

}  // namespace Corvana::Casual
