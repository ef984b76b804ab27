/*
 * Finishes a track that is already played: adds echoes and a room, closes loops or trims the end,
 * and brings the loudness to a wanted level. Loudness is measured on a filtered copy of the
 * signal, roughly as an ear would judge it, and then corrected by scaling and by holding back
 * peaks. Gains and levels are passed in dB and turned into factors by Times. The filters and delay
 * lines remember past samples, so each side of a track needs its own.
 */
#include "Master.h"

#include <algorithm>
#include <array>
#include <numbers>

namespace Corvana::Studio {
namespace {

constexpr float kCeiling = -1.5f;    // dB; packing music may add a little
constexpr float kHoldBack = 0.004f;  // seconds in which a peak is taken back
constexpr float kAudible = 200;      // Hz: what is lower is felt rather than heard
constexpr float kEarGain = -0.7f;    // dB, so that a tone of 1 kHz keeps its level
// A share of the track's own peak, about 68 dB below it.
constexpr float kSilence = 0.0004f;

// A filter by its factors: of the last three samples that came in, and of the last two that went out.
class Biquad {
 public:
  constexpr Biquad(std::array<float, 3> in, std::array<float, 2> out) : in(in), out(out) {}
  // s1 and s2 carry what earlier samples still add to the next two results, so the samples must
  // come in order and from one signal only.
  float Next(float sample) {
    const float result = in[0] * sample + s1;
    s1 = s2 + in[1] * sample - out[0] * result;
    s2 = in[2] * sample - out[1] * result;
    return result;
  }

 private:
  std::array<float, 3> in;
  std::array<float, 2> out;
  float s1 = 0, s2 = 0;
};

// High tones seem louder than low ones: a shelf of 4 dB above 1.5 kHz, as in ITU-R BS.1770.
constexpr Biquad kEar({1.530841f, -2.650980f, 1.169079f}, {-1.663655f, 0.712595f});

// The small speaker of a phone: half as loud with each octave below 600 Hz, and half again.
constexpr Biquad kPhoneSpeaker({0.941342f, -1.882684f, 0.941342f}, {-1.879240f, 0.886127f});

// The room: echoes that run in circles of different lengths and get darker, then are smeared.
class Circle {
 public:
  // An echo goes round kRate * tail / length times in `tail` seconds. With this factor for each
  // round it has then fallen to a thousandth, which is 60 dB, whatever the length of the circle.
  Circle(size_t length, float tail) : samples(length), keep(std::pow(10.f, -3.f * length / kRate / tail)) {}
  float Next(float in) {
    const float out = samples[place];
    dark += (out - dark) * 0.6f;
    samples[place] = in + dark * keep;
    place = (place + 1) % samples.size();
    return out;
  }

 private:
  std::vector<float> samples;
  size_t place = 0;
  float keep, dark = 0;
};

class Smear {
 public:
  explicit Smear(size_t length) : samples(length) {}
  // A single 1 comes out as -1 at once, and then, each time `length` samples later, as 1, 0.5,
  // 0.25 and so on: one echo becomes many.
  float Next(float in) {
    const float held = samples[place];
    samples[place] = in + held * 0.5f;
    place = (place + 1) % samples.size();
    return held - in;
  }

 private:
  std::vector<float> samples;
  size_t place = 0;
};

// The size of `wet` decides how long the room rings, so it must be set before; after the end of
// `dry`, silence goes in. The circles run side by side and are summed, the smears follow one
// another. `apart` lengthens them all, so that two sides don't answer alike.
void FillRoom(const std::vector<float>& dry, float tail, size_t apart, std::vector<float>& wet) {
  std::vector<Circle> circles;
  for (const size_t length : {1116, 1188, 1277, 1356, 1422, 1491, 1557, 1617})
    circles.emplace_back(length + apart, tail);
  std::vector<Smear> smears;
  for (const size_t length : {556, 441, 341, 225}) smears.emplace_back(length + apart);
  float rumble = 0;
  for (size_t i = 0; i < wet.size(); ++i) {
    const float in = i < dry.size() ? dry[i] : 0;
    rumble += (in - rumble) * 0.03f;  // a room of deep tones is mud
    float sum = 0;
    for (Circle& circle : circles) sum += circle.Next(in - rumble);
    for (Smear& smear : smears) sum = smear.Next(sum);
    wet[i] = sum * 0.25f;
  }
}

void Scale(Track& track, float times) {
  for (std::vector<float>* side : {&track.left, &track.right}) {
    for (float& sample : *side) sample *= times;
  }
}

// First finds the gain that each sample needs, then smooths the way there and back. Both passes
// only ever lower a gain, so a peak stays under the ceiling.
void HoldBackPeaks(Track& track) {
  const float ceiling = Times(kCeiling), change = 1 / (kHoldBack * kRate);
  std::vector<float> gain(track.Size(), 1);
  for (size_t i = 0; i < gain.size(); ++i) {
    const float peak = std::max(std::abs(track.left[i]), std::abs(track.right[i]));
    if (peak > ceiling) gain[i] = ceiling / peak;
  }
  // Forwards: after a peak the gain recovers ten times more slowly than it fell. From 0.5 back to
  // 1 takes 20 ms.
  for (size_t i = 1; i < gain.size(); ++i) gain[i] = std::min(gain[i], gain[i - 1] + change * 0.1f);
  // Backwards: the gain begins to fall before the peak arrives, 2 ms ahead for a gain of 0.5, so
  // there is no sudden step.
  for (size_t i = gain.size() - 1; i-- > 0;) gain[i] = std::min(gain[i], gain[i + 1] + change);
  for (size_t i = 0; i < gain.size(); ++i) {
    track.left[i] *= gain[i];
    track.right[i] *= gain[i];
  }
}

}  // namespace

void Master::Read(Line& line) {
  line.Take("loudness", loudness);
  line.Take("room", room);
  line.Take("tail", tail);
  line.Take("echo", echo);
  line.Take("echo-gain", echoGain);
  line.Take("end", end);
  line.Finish();
}

void AddEcho(Track& track, float seconds, float gain) {
  const size_t delay = static_cast<size_t>(seconds * kRate);
  // Enough echoes to fall by 50 dB: -12 dB gives 4 + 1 = 5. Taking at least 3 dB for each keeps a
  // gain near 0 from dividing by zero or making the track endless; 17 is the most.
  const size_t echoes = static_cast<size_t>(-50 / std::min(gain, -3.f)) + 1;
  track.Resize(track.Size() + delay * echoes);
  for (std::vector<float>* side : {&track.left, &track.right}) {
    float dark = 0;
    for (size_t i = delay; i < side->size(); ++i) {
      // The earlier sample already holds its own echo, so a single pass makes echoes of echoes,
      // each duller than the one before.
      dark += ((*side)[i - delay] - dark) * 0.5f;
      (*side)[i] += dark * Times(gain);
    }
  }
}

Track RoomOf(const Track& track, float tail) {
  Track room;
  room.Resize(track.Size() + static_cast<size_t>(tail * kRate));
  FillRoom(track.left, tail, 0, room.left);
  FillRoom(track.right, tail, 23, room.right);
  return room;
}

void Mix(const Track& from, float decibels, Track& to) {
  if (to.Size() < from.Size()) to.Resize(from.Size());
  for (size_t i = 0; i < from.Size(); ++i) {
    to.left[i] += from.left[i] * Times(decibels);
    to.right[i] += from.right[i] * Times(decibels);
  }
}

// `size` must not be 0. A tail longer than the loop goes round again: with a size of 100, sample
// 250 is added to sample 50.
void CloseLoop(Track& track, size_t size) {
  for (size_t i = size; i < track.Size(); ++i) {
    track.left[i % size] += track.left[i];
    track.right[i % size] += track.right[i];
  }
  track.Resize(size);
}

// Cuts the track at `size` and fades its last third along half a cosine, down to exactly 0 at the
// last sample.
void FadeEnd(Track& track, size_t size) {
  track.Resize(std::min(track.Size(), size));
  const size_t fade = track.Size() / 3;
  for (size_t i = 1; i <= fade; ++i) {
    const float level = 0.5f - 0.5f * std::cos(std::numbers::pi_v<float> * static_cast<float>(i - 1) / fade);
    track.left[track.Size() - i] *= level;
    track.right[track.Size() - i] *= level;
  }
}

void CutSilence(Track& track) {
  const float silence = kSilence * Times(PeakOf(track));
  size_t size = track.Size();
  while (size > 1 && std::max(std::abs(track.left[size - 1]), std::abs(track.right[size - 1])) < silence) --size;
  track.Resize(size);
}

void JoinSides(Track& track) {
  for (size_t i = 0; i < track.Size(); ++i) track.left[i] = track.right[i] = (track.left[i] + track.right[i]) / 2;
}

// Slides a window over the energy, adding the newest sample and dropping the one that leaves it,
// and keeps the largest sum. A sound shorter than the window is still divided by the whole span,
// so it counts as quieter. With a window of 0 nothing is dropped and the result is the mean. The
// 1e-12 gives silence about -120 dB instead of the logarithm of 0.
float LoudnessOf(const Track& track, float window) {
  const size_t span = window > 0 ? static_cast<size_t>(window * kRate) : std::max<size_t>(track.Size(), 1);
  const float follow = 1 - std::exp(-2 * std::numbers::pi_v<float> * kAudible / kRate);
  std::vector<float> energy(track.Size());
  float low[2] = {0, 0};
  Biquad ears[2] = {kEar, kEar};
  for (size_t i = 0; i < track.Size(); ++i) {
    const float in[2] = {track.left[i], track.right[i]};
    for (int side = 0; side < 2; ++side) {
      low[side] += (in[side] - low[side]) * follow;
      const float heard = ears[side].Next(in[side] - low[side]);
      energy[i] += heard * heard / 2;
    }
  }
  double sum = 0, most = 0;
  for (size_t i = 0; i < energy.size(); ++i) {
    sum += energy[i];
    if (i >= span) sum -= energy[i - span];
    most = std::max(most, sum);
  }
  return kEarGain + static_cast<float>(10 * std::log10(most / static_cast<double>(span) + 1e-12));
}

// Works on its own copy, with a fresh filter for each side.
Track ThroughPhone(Track track) {
  for (std::vector<float>* side : {&track.left, &track.right}) {
    Biquad speaker = kPhoneSpeaker;
    for (float& sample : *side) sample = speaker.Next(sample);
  }
  return track;
}

float PeakOf(const Track& track) {
  float peak = 1e-6f;
  for (const std::vector<float>* side : {&track.left, &track.right}) {
    for (const float sample : *side) peak = std::max(peak, std::abs(sample));
  }
  return 20 * std::log10(peak);
}

// Each round measures what the last one left and corrects the rest. Peaks are held back after
// scaling, so the ceiling also holds at the end, even where the wanted loudness can't be reached.
void SetLoudness(Track& track, float wanted, float window) {
  for (int times = 0; times < 3; ++times) {  // held back peaks take some of it away again
    Scale(track, Times(wanted - LoudnessOf(track, window)));
    HoldBackPeaks(track);
  }
}

}  // namespace Corvana::Studio
