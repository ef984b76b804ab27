#pragma once

#include <optional>

#include "board/Hit.h"
#include "engine/base/Maths.h"

namespace Corvana::Casual {

// With three moves in a turn of a duel, a group that makes a special is free.
class PlusOneMoveBehaviour {
 public:
  static std::optional<Engine::Vec3> GetExtraMovePosition(Hit hit);  // where its special comes; none if the move counts
};

}  // namespace Corvana::Casual
