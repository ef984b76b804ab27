#pragma once

#include <string>

#include "Synth.h"

namespace Corvana::Studio {

std::string ToWave(const Track& track, int channels);  // 1 joins both sides
std::string ToOgg(const Track& track);

}  // namespace Corvana::Studio
