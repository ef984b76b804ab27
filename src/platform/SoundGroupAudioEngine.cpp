/*
 * Passes the game's audio calls on to Speaker and Sounds, whose state is shared by the whole
 * program. The constructor opens the speaker and the built-in sounds, the destructor closes the
 * speaker; in between, LoadAudioClips adds sets from asset bundles and RemoveAudioClips takes them
 * away by name.
 */
#include "platform/SoundGroupAudioEngine.h"

#include "engine/assets/Resources.h"
#include "engine/sound/Sounds.h"
#include "engine/sound/Speaker.h"
#include "foundation/AssetBundleManager.h"

namespace Corvana::Casual {

SoundGroupAudioEngine::SoundGroupAudioEngine() {
  Speaker::Open();
  if (const auto builtIn = Resources::Find("resources")) Sounds::Open("resources", builtIn->LoadAll<SoundGroup>());
}

SoundGroupAudioEngine::~SoundGroupAudioEngine() { Speaker::Close(); }

void SoundGroupAudioEngine::PlaySound(std::string_view sType, SoundEnded onSoundEnded, float volumePercentage,
                                      std::optional<float> pitch, float delaySoundTime,
                                      std::string_view variationName) {
  Sounds::Play(sType, {.volume = volumePercentage,
                       .pitch = pitch,
                       .delay = delaySoundTime,
                       .recording = std::string(variationName),
                       .onEnded = std::move(onSoundEnded)});
}

bool SoundGroupAudioEngine::IsSoundGroupPlaying(std::string_view sType) { return Sounds::IsPlaying(sType); }
void SoundGroupAudioEngine::StopAllOfSound(std::string_view sType) { Sounds::Stop(sType); }
void SoundGroupAudioEngine::FadeOutAllOfSound(std::string_view sType, float fadeTime) {
  Sounds::FadeOut(sType, fadeTime);
}
float SoundGroupAudioEngine::GetPlayedPercentage(std::string_view key) { return Sounds::PlayedShare(key); }

void SoundGroupAudioEngine::MuteBus(std::string_view busName) { Sounds::Mute(busName); }
void SoundGroupAudioEngine::UnmuteBus(std::string_view busName) { Sounds::Unmute(busName); }

bool SoundGroupAudioEngine::LoadAudioClips(std::string_view set, std::string_view assetBundle, bool thenUnload) {
  // An open set counts as loaded: the bundle isn't looked at, nor unloaded if thenUnload asks for
  // it.
  if (Sounds::IsOpen(set)) return true;
  std::string error;
  const LoadedAssetBundle* bundle = AssetBundleManager::GetLoadedAssetBundle(assetBundle, &error);
  // A bundle that comes with an error is refused like a missing one, before a set is opened.
  if (!bundle || !error.empty()) return false;
  Sounds::Open(std::string(set), bundle->LoadAllAssets<SoundGroup>());
  // Unloaded only once its groups have been loaded for the set.
  if (thenUnload) AssetBundleManager::UnloadAssetBundle(assetBundle, false, "AudioEngine.LoadAudioClips");
  return true;
}

// Takes the name of the set, as given to LoadAudioClips, not that of the bundle.
void SoundGroupAudioEngine::RemoveAudioClips(std::string_view set) { Sounds::Close(set); }
bool SoundGroupAudioEngine::ContainsAudioClips(std::string_view set) { return Sounds::IsOpen(set); }

}  // namespace Corvana::Casual
