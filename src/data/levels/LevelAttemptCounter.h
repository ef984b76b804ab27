// How often the player has tried each level since last finishing it.
#pragma once

#include <string>

#include "engine/base/Preferences.h"

namespace Corvana::Casual::LevelAttemptCounter {

inline std::string Key(int level) { return "levelattempt" + std::to_string(level); }

inline int GetAttempts(int level) { return Engine::Preferences::GetInt(Key(level)); }
inline void AddAttempt(int level) { Engine::Preferences::SetInt(Key(level), GetAttempts(level) + 1); }
inline void Clear(int level) { Engine::Preferences::Delete(Key(level)); }

}  // namespace Corvana::Casual::LevelAttemptCounter
