// Plays sounds by the name of their group:
//
//   Sounds::Play("sfx-button");
//   Sounds::Play("music-win", {.delay = 0.2f, .onEnded = [this] { ShowStars(); }});
//
// Groups come in sets, which are opened and closed by name. Each group belongs to a bus, "music" or "sfx", that can be
// muted as a whole. Of the music one group plays at a time: another one fades it out while it begins, and the same one
// again just goes on.
#pragma once

#include <functional>
#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "engine/sound/SoundGroup.h"

namespace Corvana::Engine::Sounds {

// --- What can be played
using Set = std::vector<std::shared_ptr<const SoundGroup>>;
void Open(const std::string& set, Set groups);  // replaces a set of that name
void Close(std::string_view set);               // and silences its groups
bool IsOpen(std::string_view set);

// --- Playing
struct Order {
  float volume = 1;
  std::optional<float> pitch = {};     // 2 is an octave higher; none leaves it to the group
  double delay = 0;                    // seconds of real time
  std::string recording = {};          // one of the group's; empty leaves it to the group
  std::function<void()> onEnded = {};  // called once, however the sound ends. When none is played: at once.
};
bool Play(std::string_view group, Order order = {});  // false when nothing is played; an unknown name is an error
bool IsPlaying(std::string_view group);
void Stop(std::string_view group);  // everything of the group, also what waits for its delay
void FadeOut(std::string_view group, double seconds);

// --- A set as a whole, but for its music
void Rest(std::string_view set);  // what plays of it now waits until the set goes on
void GoOn(std::string_view set);
void Silence(std::string_view set);

// How much was played of the first sound with `part` in its recording's name, 0 to 1; 0 without one.
float PlayedShare(std::string_view part);

// --- Buses
void Mute(std::string_view bus);  // what plays goes on unheard
void Unmute(std::string_view bus);
bool IsMuted(std::string_view bus);
void SetVolume(std::string_view bus, float volume);

// --- For the frame loop
void Advance();
void Clear();

}  // namespace Corvana::Engine::Sounds
