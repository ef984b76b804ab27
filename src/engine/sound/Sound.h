// A recorded sound. Short ones lie in memory, ready to be played at any pitch; long ones (Ogg Vorbis) are unpacked
// while they play.
#pragma once

#include <cstdint>
#include <memory>
#include <string>
#include <vector>

namespace Corvana::Engine {

struct Sound {
  static constexpr int kRate = 44100;  // samples a second, everywhere in the game

  std::string name;
  double seconds = 0;
  int channels = 1;
  std::vector<int16_t> samples;  // of a short sound, channel by channel for each moment
  std::string packed;            // of a long one

  bool IsLong() const { return !packed.empty(); }

  // The content of a WAV or Ogg file. Throws FormatError.
  static std::shared_ptr<const Sound> Read(std::string name, std::string content);
};

}  // namespace Corvana::Engine
