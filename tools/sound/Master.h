// What happens to a sound after all its notes are played: the room around it, and a loudness that fits its role.
#pragma once

#include "Synth.h"

namespace Corvana::Studio {

struct Master {
  float loudness = -18;  // dB, of the loudest moment; music: of the whole
  float room = -100;     // dB of the room's answer
  float tail = 0.6f;     // seconds until the room is silent again
  float echo = 0;        // seconds between echoes
  float echoGain = -12;  // dB from one to the next
  float end = 0;         // fades the sound out so that it ends here (seconds)

  void Read(Line& line);
};

void AddEcho(Track& track, float seconds, float gain);
Track RoomOf(const Track& track, float tail);  // its answer alone
void Mix(const Track& from, float decibels, Track& to);

// What sounds after `size` comes in at the beginning, so that the end leads into it without a gap.
void CloseLoop(Track& track, size_t size);
void FadeEnd(Track& track, size_t size);
void CutSilence(Track& track);
void JoinSides(Track& track);  // for a single speaker

// How loud it seems, in dB: the loudest `window` seconds, or the mean of the whole with 0.
float LoudnessOf(const Track& track, float window);
Track ThroughPhone(Track track);   // what its small speaker leaves of it
float PeakOf(const Track& track);  // dB

constexpr float kMoment = 0.15f;                             // seconds over which we hear a short sound as one
void SetLoudness(Track& track, float wanted, float window);  // never clips: peaks are held back gently

}  // namespace Corvana::Studio
