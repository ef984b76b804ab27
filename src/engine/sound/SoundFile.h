// A group of sounds as it lies in a bundle: how the game plays it, and its recordings, each a WAV or Ogg Vorbis file.
#pragma once

#include <string>
#include <vector>

#include "engine/base/Describe.h"

namespace Corvana::Engine {

struct SoundSettings {
  std::string bus = "sfx";  // or "music": of that, one group plays at a time
  float volume = 1;
  float spread = 0;  // each play is up to so many half tones higher or lower
  float apart = 0;   // seconds: a play that follows the last one sooner is left out
  int limit = 4;     // at once: one more ends the oldest
  bool loops = false;
  float climb = 0;  // seconds: plays that follow each other sooner take the recordings in their order, and from the
                    // last one go back to the middle. A later play begins again, with one of the first third. 0 takes
                    // any, but never the same twice in a row.

  static void Describe(Binder& b);
};

struct SoundFile {
  SoundSettings settings;
  std::vector<std::string> recordings;

  static SoundFile Read(const std::string& content);  // throws FormatError. A WAV or Ogg file is a group of one.
  std::string Write() const;
};

}  // namespace Corvana::Engine
