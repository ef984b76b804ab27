/*
 * Makes the sound of a note and adds it to a track. Play hands the note to each layer of an
 * instrument, PlayLayer multiplies it into repeats and voices, and PlayVoice runs each voice
 * sample by sample through oscillator, filters, envelope and panning. Samples are added to what
 * the track holds, and it grows when needed, so notes may come in any order. Seeds are derived
 * from the note's at each level, which makes voices differ and yet repeats the same sound for the
 * same note.
 */
#include "Synth.h"

#include <algorithm>
#include <numbers>
#include <random>

namespace Corvana::Studio {
namespace {

constexpr float kTau = 2 * std::numbers::pi_v<float>;
// The order has to be that of Wave, as Layer::Read casts the position in this list.
constexpr const char* kWaves[] = {"sine", "triangle", "saw", "pulse", "noise", "pluck"};
// About -66 dB.
constexpr float kSilentLevel = 0.0005f;
constexpr float kLongest = 12;  // seconds of one tone

// Two poles that follow a moving frequency without a click.
class Filter {
 public:
  // Changes only the factors and leaves s1 and s2 as they are, so the sound runs on smoothly. The
  // frequency stays below half the rate, where the tangent would run off to infinity.
  void Set(float frequency, float width) {
    const float g = std::tan(std::numbers::pi_v<float> * std::clamp(frequency, 10.f, 0.45f * kRate) / kRate);
    damping = width;
    a1 = 1 / (1 + g * (g + damping));
    a2 = g * a1;
    a3 = g * a2;
  }
  void Feed(float in) {
    const float v3 = in - s2;
    band = a1 * s1 + a2 * v3;
    low = s2 + a2 * s1 + a3 * v3;
    s1 = 2 * band - s1;
    s2 = 2 * low - s2;
    high = in - damping * band - low;
  }
  float Low() const { return low; }
  float High() const { return high; }
  // The factor keeps the peak at 1 whatever the width; without it, a narrow band would be louder.
  float Band() const { return damping * band; }

 private:
  float damping = 1, a1 = 0, a2 = 0, a3 = 0, s1 = 0, s2 = 0, low = 0, band = 0, high = 0;
};

// Rounds the corner of a saw or pulse, which would else ring with false tones.
float Corner(float phase, float step) {
  // Only the samples within one step of the jump are bent. At phase 0 this gives -1, which lifts a
  // saw from -1 to 0, the middle of its jump, and a step away it is back at 0.
  if (phase < step) {
    const float t = phase / step;
    return t + t - t * t - 1;
  }
  if (phase > 1 - step) {
    const float t = (phase - 1) / step;
    return t * t + t + t + 1;
  }
  return 0;
}

class Oscillator {
 public:
  Oscillator(const Layer& layer, float frequency, unsigned seed) : layer(layer), dice(seed) {
    // Voices that started together would pile up into one loud beat, so several of them begin at
    // random places.
    phase = layer.wave == Wave::Sine ? 0 : Chance(0, 1) * (layer.voices > 1);
    if (layer.wave == Wave::Pluck) String(frequency);
  }
  float Next(float frequency, float seconds) {
    // From 0.5 on, the two ranges in Corner would overlap.
    const float step = std::min(frequency / kRate, 0.45f);
    phase += step;
    phase -= std::floor(phase);
    switch (layer.wave) {
      case Wave::Sine:
        return std::sin(kTau * phase + Shimmer(step, seconds));
      case Wave::Triangle:
        return 1 - 4 * std::abs(phase - 0.5f);
      case Wave::Saw:
        return 2 * phase - 1 - Corner(phase, step);
      case Wave::Pulse: {
        // The pulse falls halfway through its period, where `other` is 0, so the second Corner
        // rounds that fall.
        const float other = phase < 0.5f ? phase + 0.5f : phase - 0.5f;
        return (phase < 0.5f ? 1.f : -1.f) + Corner(phase, step) - Corner(other, step);
      }
      case Wave::Noise:
        return Chance(-1, 1);
      case Wave::Pluck:
        // Takes no frequency: the string has its length from the start, so bend and vibrato don't
        // reach a pluck.
        return Swing();
    }
    return 0;
  }

 private:
  float Chance(float from, float to) { return std::uniform_real_distribution<float>(from, to)(dice); }

  float Shimmer(float step, float seconds) {
    if (layer.shimmer == 0) return 0;
    other += step * layer.shimmerRatio;
    other -= std::floor(other);
    return layer.shimmer * std::exp(-6.9f * seconds / layer.shimmerDecay) * std::sin(kTau * other);
  }

  // A string is a short noise that runs round and round and gets softer and darker each time.
  void String(float frequency) {
    // A period of 100.2 samples gives 100.7: the string holds 100, and Swing makes up the other
    // 0.7 through `share`.
    const float length = kRate / frequency + 0.5f;  // the averaging below takes half a sample away
    string.resize(std::max<size_t>(static_cast<size_t>(length), 2));
    share = length - std::floor(length);
    float before = 0;
    // At a `bright` of 1 the noise stays as it is; a smaller one smooths it and makes the pluck
    // duller.
    for (float& sample : string) sample = before += (Chance(-1, 1) - before) * layer.bright;
    // The mean is taken out because averaging neighbours can't smooth it away, and it would linger
    // as an offset.
    float middle = 0;
    for (const float sample : string) middle += sample / static_cast<float>(string.size());
    for (float& sample : string) sample = (sample - middle) * 1.5f;
  }
  float Swing() {
    const size_t size = string.size();
    const float now = string[place];
    const float next = string[(place + 1) % size];
    const float damped = 0.998f * 0.5f * (now + next);
    const float tuned = share * last + (1 - share) * damped;  // the part of a sample that the length lacks
    last = damped;
    string[place] = tuned;
    place = (place + 1) % size;
    return now;
  }

  const Layer& layer;
  std::minstd_rand dice;
  float phase = 0, other = 0;
  std::vector<float> string;
  size_t place = 0;
  float share = 0, last = 0;
};

class Envelope {
 public:
  // The layer's own length goes before the note's. If neither is above 0, the tone is never let
  // go.
  Envelope(const Layer& layer, float length) : layer(layer), length(layer.length > 0 ? layer.length : length) {}
  float At(float seconds) const {
    // Time stands still for Held once the length is reached, so the release falls from the level
    // at that moment, even in the middle of the attack.
    float level = Held(length > 0 ? std::min(seconds, length) : seconds);
    if (length > 0 && seconds > length) level *= std::exp(-6.9f * (seconds - length) / layer.release);
    return level;
  }
  bool IsOver(float seconds) const {
    // The level is 0 at the very start, so silence counts only after attack and hold.
    return seconds > kLongest || (seconds > layer.attack + layer.hold && At(seconds) < kSilentLevel);
  }

 private:
  float Held(float seconds) const {
    if (seconds < layer.attack) return 0.5f - 0.5f * std::cos(std::numbers::pi_v<float> * seconds / layer.attack);
    const float since = std::max(seconds - layer.attack - layer.hold, 0.f);
    // e^-6.9 is about a thousandth, so `decay` is the time for falling by 60 dB towards the
    // sustain level; release and shimmer work alike.
    return layer.sustain + (1 - layer.sustain) * std::exp(-6.9f * since / layer.decay);
  }
  const Layer& layer;
  float length;
};

void PlayVoice(const Layer& layer, const Note& note, float gain, Track& track) {
  constexpr int kMoves = 16;  // samples between two looks at what moves
  const float pitch = note.pitch;
  const auto frequencyAt = [&](float seconds) {
    // The vibrato takes a third of a second to reach its full depth.
    const float sway = layer.vibrato * std::sin(kTau * layer.vibratoRate * seconds) * std::min(seconds * 3, 1.f);
    return 440 * std::exp2((pitch + layer.bend.At(seconds) + sway - 69) / 12) * layer.ratio;
  };
  const bool hasHigh = layer.high.At(0) > 0 || layer.high.At(kLongest) > 0;
  const bool hasBand = layer.band.At(0) > 0;
  const float softness = 0.6f + 0.4f * std::min(note.strength, 1.f);  // soft notes are darker
  const float pan = std::clamp(layer.pan + note.pan, -1.f, 1.f);
  // The squares of both sides add up to the same at any place, so a voice keeps its power as it
  // moves: 0.71 each in the middle, 1 and 0 at the far left.
  const float left = gain * std::cos((pan + 1) * kTau / 8), right = gain * std::sin((pan + 1) * kTau / 8);
  const Envelope envelope(layer, note.length);
  Oscillator oscillator(layer, frequencyAt(0), note.seed);
  Filter low, high, band;
  float frequency = 0;
  const size_t begin = static_cast<size_t>(std::max(note.at, 0.f) * kRate);
  for (size_t i = 0;; ++i) {
    const float seconds = static_cast<float>(i) / kRate;
    // This also runs for the first sample, so the filters are set before they are fed.
    if (i % kMoves == 0) {
      if (envelope.IsOver(seconds)) return;
      frequency = frequencyAt(seconds);
      low.Set(layer.low.At(seconds) * softness, 1.4f);
      if (hasHigh) high.Set(layer.high.At(seconds), 1.4f);
      if (hasBand) band.Set(layer.band.At(seconds), layer.width);
      // Makes room for the samples up to the next look, and grows by a second at least so that it
      // doesn't resize each time.
      if (track.Size() < begin + i + kMoves) track.Resize(std::max(begin + i + kMoves, track.Size() + kRate));
    }
    float sample = oscillator.Next(frequency, seconds);
    if (hasBand) {
      band.Feed(sample);
      sample = band.Band();
    }
    if (hasHigh) {
      high.Feed(sample);
      sample = high.High();
    }
    low.Feed(sample);
    float level = envelope.At(seconds);
    if (layer.tremolo > 0) level *= 1 - layer.tremolo * (0.5f - 0.5f * std::cos(kTau * layer.tremoloRate * seconds));
    track.left[begin + i] += low.Low() * level * left;
    track.right[begin + i] += low.Low() * level * right;
  }
}

void PlayLayer(const Layer& layer, const Note& note, Track& track) {
  for (int time = 0; time < layer.repeat; ++time) {
    // Voices out of step add up by power, so four of them play at half the gain each.
    const float gain = Times(layer.gain + layer.fade * static_cast<float>(time)) * note.strength /
                       std::sqrt(static_cast<float>(layer.voices));
    for (int voice = 0; voice < layer.voices; ++voice) {
      // Three voices lie at -1, 0 and 1; a single one stays in the middle, and the division by 0
      // is avoided.
      const float place = layer.voices == 1 ? 0 : 2.f * static_cast<float>(voice) / (layer.voices - 1) - 1;  // -1 to 1
      Note one = note;
      one.at += layer.at + layer.every * static_cast<float>(time);
      one.pitch += layer.step * static_cast<float>(time) + layer.detune * place;
      one.pan += 0.6f * place;
      // Up to 31 voices, no two pairs of repeat and voice get the same sum.
      one.seed = note.seed * 7919 + static_cast<unsigned>(time * 31 + voice + 1);
      PlayVoice(layer, one, gain, track);
    }
  }
}

}  // namespace

bool Layer::IsWave(const std::string& word) { return std::ranges::find(kWaves, word) != std::end(kWaves); }

Layer Layer::Read(Line& line) {
  if (!IsWave(line.word)) line.Fail("no such wave: " + line.word);
  Layer layer;
  layer.wave = static_cast<Wave>(std::ranges::find(kWaves, line.word) - std::begin(kWaves));
  // Set before the line is read, so that a decay given there wins.
  if (layer.wave == Wave::Pluck) layer.decay = 3;  // the string decays by itself
  line.Take("at", layer.at);
  line.Take("gain", layer.gain);
  line.Take("ratio", layer.ratio);
  line.Take("bend", layer.bend);
  line.Take("attack", layer.attack);
  line.Take("hold", layer.hold);
  line.Take("decay", layer.decay);
  line.Take("sustain", layer.sustain);
  line.Take("release", layer.release);
  line.Take("length", layer.length);
  line.Take("shimmer", layer.shimmer);
  line.Take("shimmer-ratio", layer.shimmerRatio);
  line.Take("shimmer-decay", layer.shimmerDecay);
  line.Take("vibrato", layer.vibrato);
  line.Take("vibrato-rate", layer.vibratoRate);
  line.Take("tremolo", layer.tremolo);
  line.Take("tremolo-rate", layer.tremoloRate);
  line.Take("low", layer.low);
  line.Take("high", layer.high);
  line.Take("band", layer.band);
  line.Take("width", layer.width);
  line.Take("bright", layer.bright);
  line.Take("pan", layer.pan);
  line.Take("voices", layer.voices);
  line.Take("detune", layer.detune);
  line.Take("repeat", layer.repeat);
  line.Take("every", layer.every);
  line.Take("step", layer.step);
  line.Take("fade", layer.fade);
  line.Finish();
  // PlayLayer divides by the root of the voices.
  if (layer.repeat < 1 || layer.voices < 1) line.Fail("repeat and voices are 1 at least");
  return layer;
}

void Play(const std::vector<Layer>& instrument, const Note& note, Track& track) {
  Note one = note;
  for (const Layer& layer : instrument) {
    // The distance in memory is the layer's index, which holds only while `layer` is a reference
    // and not a copy.
    one.seed = note.seed * 104729 + static_cast<unsigned>(&layer - instrument.data());
    PlayLayer(layer, one, track);
  }
}

}  // namespace Corvana::Studio
