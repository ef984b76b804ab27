/*
 * Makes a Sound from the bytes of a file. Content that begins with OggS is kept packed, and a
 * stream is opened only to learn its channels and length. Anything else is read as WAV and
 * converted once to 16-bit samples at kRate, in one or two channels.
 */
#include "engine/sound/Sound.h"

#include <SDL.h>

#include <cstring>

#include "engine/base/Errors.h"
#include "engine/sound/SoundStream.h"

namespace Corvana::Engine {
namespace {

void ReadWave(Sound& sound, const std::string& content) {
  SDL_AudioSpec from;
  Uint8* bytes = nullptr;
  Uint32 size = 0;
  SDL_RWops* file = SDL_RWFromConstMem(content.data(), static_cast<int>(content.size()));
  // The 1 has SDL close the file, also when loading fails.
  if (!SDL_LoadWAV_RW(file, 1, &from, &bytes, &size)) throw FormatError(sound.name + ": " + SDL_GetError());
  const std::unique_ptr<Uint8, void (*)(Uint8*)> wave(bytes, SDL_FreeWAV);

  sound.channels = from.channels == 1 ? 1 : 2;
  SDL_AudioCVT change;
  const int isNeeded = SDL_BuildAudioCVT(&change, from.format, from.channels, from.freq, AUDIO_S16SYS,
                                         static_cast<Uint8>(sound.channels), Sound::kRate);
  if (isNeeded < 0) throw FormatError(sound.name + ": " + SDL_GetError());
  const Uint8* result = bytes;
  std::vector<Uint8> buffer;
  if (isNeeded) {
    // SDL converts in place and may need more room on the way than the result takes, hence
    // len_mult; len_cvt is the final length.
    buffer.resize(static_cast<size_t>(size) * change.len_mult);
    std::memcpy(buffer.data(), bytes, size);
    change.buf = buffer.data();
    change.len = static_cast<int>(size);
    SDL_ConvertAudio(&change);
    result = buffer.data();
    size = static_cast<Uint32>(change.len_cvt);
  }
  const size_t moment = sizeof(int16_t) * sound.channels;
  // Only whole moments count: in stereo, 4098 bytes make 1024 moments and 2048 samples.
  sound.samples.resize(size / moment * sound.channels);
  std::memcpy(sound.samples.data(), result, sound.samples.size() * sizeof(int16_t));
  sound.seconds = static_cast<double>(size / moment) / Sound::kRate;
}

}  // namespace

std::shared_ptr<const Sound> Sound::Read(std::string name, std::string content) {
  const auto sound = std::make_shared<Sound>();
  sound->name = std::move(name);
  if (content.starts_with("OggS")) {
    sound->packed = std::move(content);
    const SoundStream stream(*sound);
    sound->channels = stream.Channels();
    sound->seconds = stream.Seconds();
  } else {
    ReadWave(*sound, content);
  }
  return sound;
}

}  // namespace Corvana::Engine
