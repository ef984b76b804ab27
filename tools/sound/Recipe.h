// Short sounds from a recipe, `NAME.sound`, and music from a score, `NAME.music`. `build/hear --help` tells how to
// write them.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "Master.h"
#include "engine/sound/SoundFile.h"

namespace Corvana::Studio {

struct Recorded {
  Engine::SoundSettings settings;
  std::vector<Track> recordings;
};

// Both throw FormatError as "line: what".
Recorded PlayRecipe(std::string_view text);
Recorded PlayScore(std::string_view text);

// What the game reads.
std::string SoundFromRecipe(std::string text);
std::string SoundFromScore(std::string text);

void ReadGroup(Line& line, Engine::SoundSettings& group);

}  // namespace Corvana::Studio
