#pragma once

#include <string_view>

namespace Corvana::Casual {

class IAudioEngine {
 public:
  virtual ~IAudioEngine() = default;
  // Plays one sound of the group, "sfx-button"; a missing group is silent.
  virtual void PlaySoundAndForget(std::string_view /*soundGroup*/, float /*volumePercentage*/ = 1) {}
};

}  // namespace Corvana::Casual
