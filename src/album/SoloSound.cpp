#include "album/SoloSound.h"

#include "data/database/DataAdapter.h"
#include "engine/base/Files.h"
#include "engine/sound/Sounds.h"
#include "foundation/Game.h"

namespace Corvana::Casual {

namespace {

PlayerSettings Settings() { return Game::Instance().DataAdapter()->PlayerSettingsStore().Load(); }

}  // namespace

SoloSound& SoloSound::Instance() { return Game::Instance().Owned<SoloSound>(); }

bool SoloSound::IsAudioOn() { return Settings().sfxOn; }

bool SoloSound::LoadAudio(const std::string& newFolder, const std::vector<std::string>& recordings) {
  if (Sounds::IsOpen(newFolder)) return true;
  Stop();
  Sounds::Close(folder);
  Sounds::Set groups;
  for (const std::string& name : recordings) {
    const auto file = Files::Read(Files::AssetPath(newFolder + "/" + name + ".sound"));
    if (!file) return false;
    groups.push_back(SoundGroup::Read(name, *file));
  }
  folder = newFolder;
  Sounds::Open(folder, std::move(groups));
  return true;
}

bool SoloSound::Play(const std::string& recording, std::function<void()> onEnded) {
  if (!IsAudioOn()) return false;
  Stop();
  IAudioEngine& audio = *Game::Instance().AudioEngine();
  playing = recording;
  if (Settings().musicOn) audio.MuteBus("music");
  const auto end = [this, play = ++plays, onEnded = std::move(onEnded)] { End(play, onEnded); };
  audio.PlaySound(recording, WhileAlive(this, end));
  return !playing.empty();
}

void SoloSound::Stop() {
  if (!playing.empty()) Game::Instance().AudioEngine()->StopAllOfSound(std::string(playing));
}

void SoloSound::End(int ended, const std::function<void()>& onEnded) {
  if (ended == plays) {
    playing.clear();
    if (Settings().musicOn) Game::Instance().AudioEngine()->UnmuteBus("music");
  }
  if (onEnded) onEnded();
}

float SoloSound::PlayedShare() const {
  return playing.empty() ? 0 : Game::Instance().AudioEngine()->GetPlayedPercentage(playing);
}

}  // namespace Corvana::Casual
