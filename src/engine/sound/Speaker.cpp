/*
 * Plays sounds through SDL_mixer in two ways: short ones as whole copies on its channels, long
 * ones unpacked bit by bit in the music hook. MixStreams and HoldBack run on the device's thread,
 * the rest on the caller's; they share the streams under streamLock and the hush flag as an
 * atomic. Orders find their sound by its voice number, and a number that is no longer there is
 * ignored. Volumes of streams move in small steps, and HoldBack keeps the sum of everything below
 * the ceiling.
 */
#include "engine/sound/Speaker.h"

#include <SDL.h>
#include <SDL_mixer.h>

#include <algorithm>
#include <array>
#include <atomic>
#include <cmath>
#include <cstdlib>
#include <mutex>
#include <string_view>
#include <vector>

#include "engine/base/Log.h"
#include "engine/sound/SoundStream.h"

namespace Corvana::Engine::Speaker {
namespace {

constexpr int kChannels = 32;
constexpr int kBuffer = 1024;               // moments: 23 ms
constexpr int kMoment = 2 * sizeof(float);  // left and right
constexpr float kShare = 0.8f;              // of its full volume for each sound
// The recovery is for each moment: in 0.15 seconds about 63 percent of the way back to full is
// made.
constexpr float kCeiling = 0.95f, kRecovery = 1 / (0.15f * Sound::kRate);

// Short sounds play on the mixer's channels, each from a copy at its own pitch.
struct Channel {
  // Stays after the sound has ended, until the next one takes the channel.
  Voice voice = 0;
  std::vector<float> samples;
  Mix_Chunk chunk{};
};

// The change for each moment: 0.03 seconds make 1323 steps at 44100 a second. From a volume of
// 0.4, silence is reached in 0.4 of the time.
constexpr float StepOf(float seconds) { return 1 / (seconds * Sound::kRate); }  // from silent to full

// The mixer knows only one music track at a time. Ours cross-fade, so that several are unpacked here.
struct Stream {
  Voice voice = 0;
  std::shared_ptr<const Sound> sound;
  std::unique_ptr<SoundStream> reader;
  bool loops = false;
  float volume = 0, wanted = 0, step = StepOf(0.03f);
  // isOver is set on the device's thread; the stream itself is freed later by RemoveEnded.
  bool isPaused = false, isEnding = false, isOver = false;
};

bool isOpen = false;
std::atomic<bool> isHushed = false;
Voice lastVoice = 0;
std::array<Channel, kChannels> channels;
std::mutex streamLock;  // guards the streams, which the device's thread reads
std::vector<std::unique_ptr<Stream>> streams;

float FromFile(float sample) { return sample / 32768; }

void MixStream(Stream& stream, float* to, int count) {
  // Kept between calls to save allocations. That works because only MixStreams calls this, with
  // the lock held.
  static std::vector<int16_t> read;
  read.resize(static_cast<size_t>(count) * 2);
  const int filled = stream.reader->Read(read.data(), count, stream.loops);
  for (int i = 0; i < filled; ++i) {
    stream.volume += std::clamp(stream.wanted - stream.volume, -stream.step, stream.step);
    // Adds to what is there, so that several streams sound together.
    for (int side = 0; side < 2; ++side) to[i * 2 + side] += FromFile(read[i * 2 + side]) * stream.volume;
  }
  stream.isOver = filled < count || (stream.isEnding && stream.volume <= 0);
}

void MixStreams(void*, Uint8* bytes, int size) {
  // Nothing is read while hushed, so each stream keeps its place.
  if (isHushed) return;
  const std::lock_guard guard(streamLock);
  for (const auto& stream : streams) {
    if (!stream->isOver && !stream->isPaused) MixStream(*stream, reinterpret_cast<float*>(bytes), size / kMoment);
  }
}

// When many sounds meet, all together get softer for a moment, where the device would crackle.
void HoldBack(void*, Uint8* bytes, int size) {
  // The channels are mixed in by now and have moved on, so their sound is wiped here.
  if (isHushed) std::fill_n(bytes, size, Uint8{0});
  static float level = 1;
  float* samples = reinterpret_cast<float*>(bytes);
  for (int i = 0; i < size / kMoment; ++i) {
    const float peak = std::max(std::abs(samples[i * 2]), std::abs(samples[i * 2 + 1]));
    // Drops at once but recovers slowly: a peak of 1.9 gives 0.95 / 1.9 = 0.5. Up to the ceiling
    // the second term is 1, and only the recovery counts.
    level = std::min(level + (1 - level) * kRecovery, kCeiling / std::max(peak, kCeiling));
    samples[i * 2] *= level;
    samples[i * 2 + 1] *= level;
  }
}

void RemoveEnded() {
  const std::lock_guard guard(streamLock);
  std::erase_if(streams, [](const auto& stream) { return stream->isOver; });
}

// The reader is made before the lock is taken: opening can throw and takes time, and the device's
// thread should not wait for it. Volume and wanted begin equal, so there is no fade-in.
Voice PlayLong(const std::shared_ptr<const Sound>& sound, float volume, bool loops) {
  RemoveEnded();
  auto stream = std::make_unique<Stream>();
  stream->voice = ++lastVoice;
  stream->sound = sound;
  stream->reader = std::make_unique<SoundStream>(*sound);
  stream->loops = loops;
  stream->volume = stream->wanted = volume * kShare;
  const std::lock_guard guard(streamLock);
  streams.push_back(std::move(stream));
  return lastVoice;
}

// Left and right, at another pitch.
void CopyAtPitch(const Sound& sound, float pitch, std::vector<float>& to) {
  // The samples must not be empty, or this wraps around; Play checks that.
  const size_t last = sound.samples.size() / sound.channels - 1;
  // Five moments at pitch 2 become three, from places 0, 2 and 4. At pitch 0.5 they become nine,
  // every other one blended from its two neighbours.
  const size_t count = static_cast<size_t>(static_cast<double>(last) / pitch) + 1;
  to.resize(count * 2);
  // For mono this is 0, so both sides read the same sample.
  const int right = sound.channels - 1;
  for (size_t i = 0; i < count; ++i) {
    const double place = std::min(static_cast<double>(i) * pitch, static_cast<double>(last));
    const size_t before = static_cast<size_t>(place);
    const float share = static_cast<float>(place - static_cast<double>(before));
    const int16_t* a = &sound.samples[before * sound.channels];
    const int16_t* b = &sound.samples[std::min(before + 1, last) * sound.channels];
    to[i * 2] = FromFile(a[0] + (b[0] - a[0]) * share);
    to[i * 2 + 1] = FromFile(a[right] + (b[right] - a[right]) * share);
  }
}

// SDL_mixer counts to 128: a volume of 0.5 gives 0.5 * 0.8 * 128, rounded to 51.
int MixerVolume(float volume) {
  return static_cast<int>(std::lround(std::clamp(volume, 0.f, 1.f) * kShare * MIX_MAX_VOLUME));
}

}  // namespace

void Open() {
  if (isOpen) return;
  [[maybe_unused]] static const int atExit = std::atexit(Close);  // before what the device's thread reads is gone
  if (SDL_InitSubSystem(SDL_INIT_AUDIO) != 0) {
    Log::Warning(std::string("No sound: ") + SDL_GetError());
    return;
  }
  const char* driver = SDL_GetCurrentAudioDriver();
  // The dummy driver plays to nobody, so it counts as no device, but without a warning.
  const bool isHeard = driver && std::string_view(driver) != "dummy";
  if (isHeard && Mix_OpenAudioDevice(Sound::kRate, AUDIO_F32SYS, 2, kBuffer, nullptr, 0) == 0) {
    Mix_AllocateChannels(kChannels);
    Mix_HookMusic(MixStreams, nullptr);
    Mix_SetPostMix(HoldBack, nullptr);
    isOpen = true;
    return;
  }
  if (isHeard) Log::Warning(std::string("No sound: ") + SDL_GetError());
  SDL_QuitSubSystem(SDL_INIT_AUDIO);
}

void Close() {
  if (!isOpen) return;
  // Comes first: it ends the callbacks, and only then can the streams and samples that they read
  // be freed.
  Mix_CloseAudio();
  SDL_QuitSubSystem(SDL_INIT_AUDIO);
  streams.clear();
  channels = {};
  isOpen = false;
}

Voice Play(const std::shared_ptr<const Sound>& sound, float volume, float pitch, bool loops) {
  if (!isOpen) return 0;
  if (sound->IsLong()) return PlayLong(sound, volume, loops);
  const int free = Mix_GroupAvailable(-1);
  // With all channels taken the sound goes unheard, and voice 0 makes later orders to it do
  // nothing.
  if (free < 0 || sound->samples.empty()) return 0;
  Channel& channel = channels[free];
  // The channel is free, so the mixer no longer reads the samples that are overwritten here.
  CopyAtPitch(*sound, pitch, channel.samples);
  // The samples belong to the vector, so the mixer must not free them.
  channel.chunk.allocated = 0;
  channel.chunk.abuf = reinterpret_cast<Uint8*>(channel.samples.data());
  channel.chunk.alen = static_cast<Uint32>(channel.samples.size() * sizeof(float));
  channel.chunk.volume = MIX_MAX_VOLUME;
  Mix_Volume(free, MixerVolume(volume));
  if (Mix_PlayChannel(free, &channel.chunk, loops ? -1 : 0) < 0) return 0;
  return channel.voice = ++lastVoice;
}

void SetVolume(Voice voice, float volume) {
  if (!isOpen || voice == 0) return;
  for (int i = 0; i < kChannels; ++i) {
    // One that fades out takes its volume from the mixer.
    if (channels[i].voice == voice && Mix_FadingChannel(i) == MIX_NO_FADING) Mix_Volume(i, MixerVolume(volume));
  }
  const std::lock_guard guard(streamLock);
  for (const auto& stream : streams) {
    // A stream that is ending keeps its goal of 0, or it would never be over.
    if (stream->voice == voice && !stream->isEnding) stream->wanted = volume * kShare;
  }
}

void Pause(Voice voice, bool isPaused) {
  if (!isOpen || voice == 0) return;
  for (int i = 0; i < kChannels; ++i) {
    if (channels[i].voice == voice) isPaused ? Mix_Pause(i) : Mix_Resume(i);
  }
  const std::lock_guard guard(streamLock);
  for (const auto& stream : streams) {
    if (stream->voice == voice) stream->isPaused = isPaused;
  }
}

void Hush(bool hushed) { isHushed = hushed; }

void Stop(Voice voice, float seconds) {
  if (!isOpen || voice == 0) return;
  Pause(voice, false);  // one that rests would never come to its end
  for (int i = 0; i < kChannels; ++i) {
    if (channels[i].voice == voice) Mix_FadeOutChannel(i, static_cast<int>(seconds * 1000));
  }
  // Taken only after Pause, which locks the same mutex: holding it there would be a deadlock.
  const std::lock_guard guard(streamLock);
  for (const auto& stream : streams) {
    // The first Stop sets the pace. Sounds::Advance stops an ended sound once more with the short
    // default, which would otherwise cut off the dying music.
    if (stream->voice == voice && !stream->isEnding) {
      stream->isEnding = true;
      stream->wanted = 0;
      stream->step = StepOf(seconds);
    }
  }
}

}  // namespace Corvana::Engine::Speaker
