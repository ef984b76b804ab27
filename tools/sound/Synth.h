// Tones from nothing. An instrument is a list of layers that sound together; each is a wave with an envelope, a pitch
// and filters that may move.
#pragma once

#include <cmath>
#include <string>
#include <vector>

#include "Lines.h"

namespace Corvana::Studio {

constexpr int kRate = 44100;

// What has been played so far, left and right. It grows as needed.
struct Track {
  std::vector<float> left, right;
  size_t Size() const { return left.size(); }
  void Resize(size_t size) {
    left.resize(size);
    right.resize(size);
  }
};

enum class Wave { Sine, Triangle, Saw, Pulse, Noise, Pluck };  // Pluck: a string, see `bright`

struct Layer {
  Wave wave = Wave::Sine;
  float at = 0;                                   // seconds after the note's beginning
  float gain = 0;                                 // dB
  float ratio = 1;                                // to the note's frequency
  Curve bend;                                     // half tones
  float attack = 0.003f, hold = 0, decay = 0.3f;  // seconds; it has decayed when it is 60 dB softer
  float sustain = 0;                              // the share that stays while the note is held
  float release = 0.08f;
  float length = 0;                         // holds the note so long, whatever the player does
  float shimmer = 0;                        // frequency modulation: how much, ...
  float shimmerRatio = 1;                   // ... by which multiple of the frequency, ...
  float shimmerDecay = 0.3f;                // ... and how soon it is gone
  float vibrato = 0, vibratoRate = 5;       // half tones, times a second
  float tremolo = 0, tremoloRate = 4;       // share, times a second
  Curve low = 20000;                        // lets through what is lower, ...
  Curve high = 0;                           // ... what is higher, ...
  Curve band = 0;                           // ... or what is around it, all in Hz
  float width = 1;                          // of the band: 0.1 whistles, 2 is wide
  float bright = 0.5f;                      // how hard the string is plucked
  float pan = 0;                            // -1 left to 1 right
  int voices = 1;                           // several of them, slightly apart: wide and soft
  float detune = 0.08f;                     // half tones
  int repeat = 1;                           // plays it again, ...
  float every = 0.1f, step = 0, fade = -3;  // ... each time later, higher and softer (seconds, half tones, dB)

  static bool IsWave(const std::string& word);
  static Layer Read(Line& line);
};

struct Note {
  float at = 0;        // seconds
  float pitch = 60;    // half tones
  float length = 0;    // seconds; 0 lets it ring
  float strength = 1;  // softer notes are darker, too
  float pan = 0;
  unsigned seed = 1;  // of its noises
};

void Play(const std::vector<Layer>& instrument, const Note& note, Track& track);

inline float Times(float decibels) { return std::pow(10.f, decibels / 20); }

}  // namespace Corvana::Studio
