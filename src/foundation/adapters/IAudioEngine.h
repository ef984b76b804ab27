#pragma once

#include <algorithm>
#include <functional>
#include <optional>
#include <string_view>
#include <utility>

#include "engine/scene/Time.h"

namespace Corvana::Casual {

// All sounds and music of the game, by the names of their sound groups: "sfx-button", "music-menu". A group that isn't
// there is silent. Music and sounds lie on two buses, "music" and "sfx".
class IAudioEngine {
 public:
  using SoundEnded = std::function<void()>;
  virtual ~IAudioEngine() = default;

  // `onSoundEnded` is called once: when the sound has ended or was stopped, and at once if there is nothing to play.
  // `pitch` 2 is an octave higher; without one, or without a variation's name, the group chooses.
  virtual void PlaySound(std::string_view /*sType*/, SoundEnded onSoundEnded, float /*volumePercentage*/ = 1,
                         std::optional<float> /*pitch*/ = {}, float /*delaySoundTime*/ = 0,
                         std::string_view /*variationName*/ = {}) {
    if (onSoundEnded) onSoundEnded();
  }
  // The delay counts from `timeToSchedulePlay`, a moment of Time::Real(), if that is still to come.
  void PlaySound(std::string_view sType, SoundEnded onSoundEnded, float volumePercentage, std::optional<float> pitch,
                 float delaySoundTime, std::string_view variationName, std::optional<double> timeToSchedulePlay) {
    const double wait = std::max(timeToSchedulePlay.value_or(0) - Engine::Time::Real(), 0.0);
    PlaySound(sType, std::move(onSoundEnded), volumePercentage, pitch, delaySoundTime + static_cast<float>(wait),
              variationName);
  }
  void PlaySoundAndForget(std::string_view sType, float volumePercentage = 1, std::optional<float> pitch = {},
                          float delaySoundTime = 0, std::string_view variationName = {},
                          std::optional<double> timeToSchedulePlay = {}) {
    PlaySound(sType, SoundEnded(), volumePercentage, pitch, delaySoundTime, variationName, timeToSchedulePlay);
  }
  void PlaySound(std::string_view sType, float volumePercentage = 1) { PlaySoundAndForget(sType, volumePercentage); }

  virtual bool IsSoundGroupPlaying(std::string_view /*sType*/) { return false; }
  virtual void StopAllOfSound(std::string_view /*sType*/) {}  // also what waits for its delay
  virtual void FadeOutAllOfSound(std::string_view /*sType*/, float /*fadeTime*/) {}
  // 0 to 1, of the first sound that plays and has `key` in its recording's name; 0 without one.
  virtual float GetPlayedPercentage(std::string_view /*key*/) { return 0; }

  virtual void MuteBus(std::string_view /*busName*/) {}
  virtual void UnmuteBus(std::string_view /*busName*/) {}

  // Makes the sound groups of a loaded bundle playable, until they are removed by the set's name:
  //   LoadAudioClips("audio/ingame", "ingame")
  // False while the bundle isn't there: ask again in the next frame. True at once for a set that is loaded already.
  // `thenUnload` is for a bundle that was asked for only because of its sounds.
  virtual bool LoadAudioClips(std::string_view /*set*/, std::string_view /*assetBundle*/, bool /*thenUnload*/ = false) {
    return true;
  }
  virtual void RemoveAudioClips(std::string_view /*set*/) {}
  virtual bool ContainsAudioClips(std::string_view /*set*/) { return false; }
};

}  // namespace Corvana::Casual
