// For whoever plays lessons: tests, scenarios and the trials of levels.
#pragma once

#include <memory>
#include <optional>
#include <string>

#include "engine/base/Maths.h"
#include "online/GameSparksChallenge.h"

namespace Corvana::Casual::Lessons {

std::string LevelAt(int position);  // "lesson-007"
// A shipped level by its name, whatever list holds it. The player becomes one who meets its lesson.
std::shared_ptr<GameSparksChallenge> Prepare(const std::string& levelName, int position);
std::optional<Engine::Vec2> HandPixels();  // where the hand of an open step points, while it shows

}  // namespace Corvana::Casual::Lessons
