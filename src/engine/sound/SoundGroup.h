#pragma once

#include <memory>
#include <string>
#include <vector>

#include "engine/sound/Sound.h"
#include "engine/sound/SoundFile.h"

namespace Corvana::Engine {

// What the game plays by name: one or more recordings of the same sound, and how they are played.
struct SoundGroup {
  std::string name;
  SoundSettings settings;
  std::vector<std::shared_ptr<const Sound>> recordings;  // "NAME-1", "NAME-2"; a single one has the group's name

  static std::shared_ptr<const SoundGroup> Read(const std::string& name, const std::string& content);  // a SoundFile
};

}  // namespace Corvana::Engine
