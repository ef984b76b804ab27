#pragma once

#include <cstdint>
#include <memory>

#include "engine/sound/Sound.h"

namespace Corvana::Engine {

// Unpacks a long sound block by block. The sound must outlive it.
class SoundStream {
 public:
  explicit SoundStream(const Sound& sound);  // throws FormatError
  ~SoundStream();

  int Channels() const;
  double Seconds() const;
  // Fills `count` moments, left and right. With `loops` its end is followed by its beginning without a gap; else the
  // rest stays as it is. Returns how many were filled.
  int Read(int16_t* leftRight, int count, bool loops);

 private:
  struct Decoder;
  std::unique_ptr<Decoder> decoder;
};

}  // namespace Corvana::Engine
