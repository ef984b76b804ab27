// How a tutorial tells the player to move, as its texts write it.
#pragma once

#include <string_view>

#include "engine/base/Enum.h"
#include "foundation/StagioBase.h"

namespace Corvana::Casual {

enum class MoveType { Right1, Right2, Left1, Left2, Unknown, Swipe, Tap };
ENUM_TEXTS(MoveType, {MoveType::Right1, "MR1"}, {MoveType::Right2, "MR2"}, {MoveType::Left1, "ML1"},
           {MoveType::Left2, "ML2"}, {MoveType::Unknown, "UNKNOWN"}, {MoveType::Swipe, "SWP"}, {MoveType::Tap, "TAP"})

inline MoveType GetMoveType(std::string_view code) { return ParseEnum<MoveType>(code).value_or(MoveType::Unknown); }

}  // namespace Corvana::Casual
