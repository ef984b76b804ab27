// The clocks. Only the frame loop moves them, so that a test or a script can play any stretch of time in any steps, and
// two runs with the same steps are the same to the bit.
#pragma once

#include <cstdint>

namespace Corvana::Engine::Time {

constexpr double kFixedStep = 0.02;  // seconds between two fixed steps

double Now();       // game time: the sum of all frames, slowed or stopped by the scale
float Delta();      // game time of the current frame
double Fixed();     // the time of the last fixed step, also when read from a frame's callbacks
double Real();      // time since the start, whatever the scale
float RealDelta();  // and of the current frame
uint64_t Frame();   // frames since the start

// Whether the fixed clock is past `stamp`: two steps that should meet do, in spite of rounding.
bool FixedIsPast(double stamp);

float Scale();
void SetScale(float scale);  // 1 as the player knows it, 0 stands still

// For the frame loop.
int Advance(double realSeconds);  // begins a frame; returns how many fixed steps are due
void AdvanceFixed();              // begins a fixed step
void Restart();

}  // namespace Corvana::Engine::Time
