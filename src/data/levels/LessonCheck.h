// The rules that the steps of a level's lesson must keep; level/play/Tutorial.h tells what their codes mean.
#pragma once

#include <functional>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "data/levels/LevelVersion.h"

namespace Corvana::Casual::LessonCheck {

std::optional<int> BoosterOf(std::string_view code);  // 2 for "B2"

// With any of these the game plays the level without its lesson.
std::vector<std::string> WhyNotPlayable(const LevelVersion& version);

// What else is wrong with a lesson of our own. `hasText` is asked with the number of a step, from 1 on.
std::vector<std::string> WhyNotFitToShip(const LevelVersion& version, const std::function<bool(int step)>& hasText);

}  // namespace Corvana::Casual::LessonCheck
