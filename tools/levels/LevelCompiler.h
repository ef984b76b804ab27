// Makes the level database that the game ships, from a folder of texts:
//   NAME.level   one level (how it is written: src/data/levels/LevelText.h), in any sub-folder
//   NAME.list    a play list: one level's name a line, in the order of play
//   lessons/lessons.texts   what is said in the steps of lessons (src/data/levels/LessonTextKey.h)
#pragma once

#include <set>
#include <string>
#include <utility>
#include <vector>

#include "engine/base/Dates.h"

namespace Corvana::Casual {

// Returns what is wrong, as "file:line: what"; the database is written only when nothing is. The same texts make the
// same file, but for the time of the build.
std::vector<std::string> CompileLevels(const std::string& folder, const std::string& database,
                                       Engine::UtcTime buildTime);

std::set<std::pair<std::string, std::string>> FindLevelFiles(const std::string& folder);  // names and paths

}  // namespace Corvana::Casual
