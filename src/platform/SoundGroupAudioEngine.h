#pragma once

#include "foundation/StagioBase.h"
#include "foundation/adapters/IAudioEngine.h"

namespace Corvana::Casual {

// The game's sounds on the engine's. The built-in ones can be played from the start.
class SoundGroupAudioEngine : public StagioBase, public IAudioEngine {
 public:
  SoundGroupAudioEngine();
  ~SoundGroupAudioEngine() override;

  using IAudioEngine::PlaySound;
  void PlaySound(std::string_view sType, SoundEnded onSoundEnded, float volumePercentage, std::optional<float> pitch,
                 float delaySoundTime, std::string_view variationName) override;
  bool IsSoundGroupPlaying(std::string_view sType) override;
  void StopAllOfSound(std::string_view sType) override;
  void FadeOutAllOfSound(std::string_view sType, float fadeTime) override;
  float GetPlayedPercentage(std::string_view key) override;

  void MuteBus(std::string_view busName) override;
  void UnmuteBus(std::string_view busName) override;

  bool LoadAudioClips(std::string_view set, std::string_view assetBundle, bool thenUnload) override;
  void RemoveAudioClips(std::string_view set) override;
  bool ContainsAudioClips(std::string_view set) override;
};

}  // namespace Corvana::Casual
