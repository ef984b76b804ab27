/*
 * Keeps a list of what plays and decides by the game's clock, not by the device, when each sound
 * begins and ends. Play finds the group, lets music give way, chooses recording and pitch, makes
 * room under the limit and adds an entry. Stopping only marks an entry as over; Advance, called
 * once a frame, begins what was delayed, moves the fades, removes what is over and then tells
 * those who wait. All of it shares one state without a lock, so the calls belong on one thread.
 */
#include "engine/sound/Sounds.h"

#include <algorithm>
#include <cmath>
#include <limits>
#include <map>
#include <utility>

#include "engine/base/Chance.h"
#include "engine/base/Log.h"
#include "engine/scene/Guard.h"
#include "engine/scene/Time.h"
#include "engine/sound/Speaker.h"

namespace Corvana::Engine::Sounds {
namespace {

constexpr double kCrossFade = 0.6;
constexpr float kMusicStop = 1;  // seconds in which stopped music dies away: broken off, it would be a fault to the ear
constexpr double kNever = std::numeric_limits<double>::infinity();

struct Playing {
  std::shared_ptr<const SoundGroup> group;
  std::shared_ptr<const Sound> sound;
  float volume = 1, pitch = 1;
  double begins = 0, ends = 0;  // in real time
  double level = 1, rise = 0;   // of its fade; by how much it changes in a second
  std::function<void()> onEnded;
  bool isHeard = false;  // its delay is over
  // While this is set, the clock does not end the sound, though a stop still does.
  std::optional<double> restsSince;
  // Stays 0 until the sound begins, and the speaker ignores orders to 0. So a sound can be stopped
  // or paused during its delay.
  Speaker::Voice voice = 0;
  // What the speaker was told last, so that it is called only on a change.
  float lastVolume = 0;
};

struct Bus {
  float volume = 1;
  bool isMuted = false;
};

// What a group remembers of its last play.
struct Last {
  double time = -kNever;
  size_t recording = 0;
};

struct State {
  std::map<std::string, Set, std::less<>> sets;
  std::vector<Playing> playing;  // the oldest first
  std::map<std::string, Bus, std::less<>> buses;
  std::map<std::string, Last, std::less<>> last;
  double advanced = 0;  // when, in real time
};
State state;

// Sets are searched in the order of their names: if two hold a group of the same name, the first
// one's is played.
std::shared_ptr<const SoundGroup> Find(std::string_view name) {
  for (const auto& [key, groups] : state.sets) {
    for (const auto& group : groups) {
      if (group->name == name) return group;
    }
  }
  return nullptr;
}

bool IsMusic(const SoundGroup& group) { return group.settings.bus == "music"; }

// Order, group, fade and bus are multiplied: 1 * 0.5 * 0.5 * 0.8 gives 0.2. A bus that nobody has
// set up changes nothing.
float VolumeNow(const Playing& one) {
  const float volume = one.volume * one.group->settings.volume * static_cast<float>(one.level);
  const auto bus = state.buses.find(one.group->settings.bus);
  if (bus == state.buses.end()) return volume;
  return bus->second.isMuted ? 0 : volume * bus->second.volume;
}

void Begin(Playing& one) {
  one.isHeard = true;
  one.lastVolume = VolumeNow(one);
  one.voice = Speaker::Play(one.sound, one.lastVolume, one.pitch, one.group->settings.loops);
}

void FollowVolume(Playing& one) {
  const float volume = VolumeNow(one);
  if (volume != std::exchange(one.lastVolume, volume)) Speaker::SetVolume(one.voice, volume);
}

bool IsOver(const Playing& one) { return one.level <= 0 || (!one.restsSince && Time::Real() >= one.ends); }

// The entry stays in the list, so this may be called while looping over it. A level of 0 is what
// makes IsOver true.
void EndNow(Playing& one) {  // who waits for its end is notified in the next frame
  IsMusic(*one.group) ? Speaker::Stop(one.voice, kMusicStop) : Speaker::Stop(one.voice);
  one.level = 0;
}

void FadeOutOne(Playing& one, double seconds) {
  if (!one.isHeard || seconds <= 0) return EndNow(one);
  // From level 1 over 2 seconds the rise is -0.5. The smaller value wins, so a fade-out also
  // overrides a fade-in.
  one.rise = std::min(one.rise, -one.level / seconds);  // unless it goes sooner already
}

// Expects at least one recording. A wanted name that is missing gives null, and the play is left
// out.
std::shared_ptr<const Sound> Choose(const SoundGroup& group, const std::string& wanted, double begins) {
  const auto& all = group.recordings;
  if (!wanted.empty()) {
    const auto found = std::find_if(all.begin(), all.end(), [&](const auto& sound) { return sound->name == wanted; });
    if (found != all.end()) return *found;
    Log::ErrorOnce("no sound " + wanted + " in " + group.name);
    return nullptr;
  }
  const auto last = state.last.find(group.name);
  if (last == state.last.end()) return all[group.settings.climb > 0 ? 0 : Chance::Below(static_cast<int>(all.size()))];
  if (group.settings.climb > 0) {
    const size_t next = last->second.recording + 1;
    const bool goesOn = begins - last->second.time < group.settings.climb;
    // With 6 recordings, 3 follows 2, and after 5 it goes back to 3. A later play takes next % 2,
    // so it begins with 0 or 1.
    if (goesOn) return all[next < all.size() ? next : all.size() / 2];
    return all[next % std::max<size_t>((all.size() + 1) / 3, 1)];
  }
  if (all.size() == 1) return all[0];
  // Goes ahead by 1 to size - 1 places and so cannot land on the last one again: of 4, from place
  // 2, 3 ahead is place 1. One recording alone was handled above, as there is nothing to draw
  // from.
  const size_t ahead = 1 + static_cast<size_t>(Chance::Below(static_cast<int>(all.size()) - 1));
  return all[(last->second.recording + ahead) % all.size()];
}

float ChoosePitch(const SoundGroup& group) {
  const float spread = group.settings.spread;
  // Twelve half tones double the pitch: a spread of 2 gives factors from about 0.89 to 1.12.
  return spread > 0 ? std::exp2(Chance::Between(-spread, spread) / 12) : 1;
}

// The sound must come from this very group, or the search runs past the end. The time is that of
// the beginning, delay included.
void Remember(const SoundGroup& group, const Sound* sound, double time) {
  size_t place = 0;
  while (group.recordings[place].get() != sound) ++place;
  state.last[group.name] = {time, place};
}

// One group of music plays at a time. True if it already does.
bool GiveWayTo(const SoundGroup& music) {
  bool plays = false;
  for (Playing& one : state.playing) {
    if (!IsMusic(*one.group) || IsOver(one)) continue;
    if (one.group->name != music.name) {
      FadeOutOne(one, kCrossFade);
    } else {
      // Turns a fade-out around from where it is: at level 0.4 it is back at full after 0.36
      // seconds.
      one.rise = 1 / kCrossFade;
      plays = true;
    }
  }
  return plays;
}

// Call it before the new sound is in the list. It counts from the newest back: with a limit of 4,
// three others stay and the older ones end. Sounds that wait for their delay count too.
void KeepLimit(const SoundGroup& group) {
  int others = 0;
  for (auto one = state.playing.rbegin(); one != state.playing.rend(); ++one) {
    if (one->group->name == group.name && !IsOver(*one) && ++others >= group.settings.limit) EndNow(*one);
  }
}

// None when the group leaves this play out.
std::optional<Playing> Prepare(const std::shared_ptr<const SoundGroup>& group, const Order& order) {
  if (!group) return std::nullopt;
  Playing one;
  one.group = group;
  one.begins = Time::Real() + std::max(order.delay, 0.0);
  const auto last = state.last.find(group->name);
  // Compares beginnings, not calls. The last play may have had the longer delay and begin after
  // this one, hence the absolute value.
  if (last != state.last.end() && std::abs(one.begins - last->second.time) < group->settings.apart) return std::nullopt;
  one.sound = Choose(*group, order.recording, one.begins);
  if (!one.sound) return std::nullopt;
  one.volume = order.volume;
  one.pitch = one.sound->IsLong() ? 1 : std::clamp(order.pitch.value_or(ChoosePitch(*group)), 0.1f, 10.f);
  // A higher pitch is sooner through: 3 seconds at pitch 2 last 1.5. The clamp above keeps the
  // divisor away from 0.
  one.ends = group->settings.loops ? kNever : one.begins + one.sound->seconds / one.pitch;
  return one;
}

void AlsoTell(Playing& one, std::function<void()> another) {
  if (!another) return;
  one.onEnded = [first = std::move(one.onEnded), another = std::move(another)] {
    if (first) first();
    another();
  };
}

// Skips what is over but not yet removed. The action must not add or remove entries, as the loop
// runs over the list itself.
template <class Action>
void ForAllOf(std::string_view group, Action action) {
  for (Playing& one : state.playing) {
    if (one.group->name == group && !IsOver(one)) action(one);
  }
}

// Goes by name, so it also reaches sounds of a group with the same name from another set.
template <class Action>
void ForAllEffectsOf(std::string_view set, Action action) {
  const auto found = state.sets.find(set);
  if (found == state.sets.end()) return;
  for (const auto& group : found->second) {
    if (!IsMusic(*group)) ForAllOf(group->name, action);
  }
}

}  // namespace

void Open(const std::string& set, Set groups) {
  Close(set);
  state.sets[set] = std::move(groups);
}

void Close(std::string_view set) {
  const auto found = state.sets.find(set);
  if (found == state.sets.end()) return;
  // Entries hold their group and sound themselves, so the set can be erased before Advance removes
  // them.
  for (const auto& group : found->second) Stop(group->name);
  state.sets.erase(found);
}

bool IsOpen(std::string_view set) { return state.sets.contains(set); }

bool Play(std::string_view name, Order order) {
  const std::shared_ptr<const SoundGroup> group = Find(name);
  // An empty name plays nothing and is no error.
  if (!group && !name.empty()) Log::ErrorOnce("no sound " + std::string(name));
  if (group && IsMusic(*group) && GiveWayTo(*group)) {
    // The first match takes the callback and leaves null for others, so it is called only once.
    ForAllOf(name, [&](Playing& one) { AlsoTell(one, std::exchange(order.onEnded, nullptr)); });
    return true;
  }
  std::optional<Playing> one = Prepare(group, order);
  if (!one) {
    // Whoever waits for the end goes on even if nothing is played.
    if (order.onEnded) order.onEnded();
    return false;
  }
  KeepLimit(*group);
  Remember(*group, one->sound.get(), one->begins);
  one->onEnded = std::move(order.onEnded);
  if (order.delay <= 0) Begin(*one);
  state.playing.push_back(std::move(*one));
  return true;
}

bool IsPlaying(std::string_view group) {
  bool plays = false;
  ForAllOf(group, [&](Playing&) { plays = true; });
  return plays;
}

void Stop(std::string_view group) { ForAllOf(group, EndNow); }

void FadeOut(std::string_view group, double seconds) {
  ForAllOf(group, [&](Playing& one) { FadeOutOne(one, seconds); });
}

void Rest(std::string_view set) {
  ForAllEffectsOf(set, [](Playing& one) {
    // A second Rest must not move the start of the first, or GoOn would shift by too little.
    if (one.restsSince) return;
    one.restsSince = Time::Real();
    Speaker::Pause(one.voice, true);
  });
}

void GoOn(std::string_view set) {
  ForAllEffectsOf(set, [](Playing& one) {
    if (!one.restsSince) return;
    const double rested = Time::Real() - *std::exchange(one.restsSince, std::nullopt);
    // A sound from 10 to 13 that rests from 11 to 16 moves by 5 and ends at 18, with its 2 seconds
    // still to come.
    one.begins += rested;
    one.ends += rested;
    Speaker::Pause(one.voice, false);
  });
}

void Silence(std::string_view set) { ForAllEffectsOf(set, EndNow); }

float PlayedShare(std::string_view part) {
  for (const Playing& one : state.playing) {
    if (IsOver(one) || one.sound->name.find(part) == std::string::npos) continue;
    const double length = one.sound->seconds / one.pitch;
    const double played = std::max(Time::Real() - one.begins, 0.0);
    // The remainder serves loops: 10 seconds into a 4-second loop is a share of 0.5. During the
    // delay it is 0.
    return length > 0 ? static_cast<float>(std::fmod(played, length) / length) : 0;
  }
  return 0;
}

// The bus keeps its volume apart from this, so Unmute brings it back. Playing sounds follow in the
// next Advance.
void Mute(std::string_view bus) { state.buses[std::string(bus)].isMuted = true; }
void Unmute(std::string_view bus) { state.buses[std::string(bus)].isMuted = false; }
bool IsMuted(std::string_view bus) { return state.buses[std::string(bus)].isMuted; }
void SetVolume(std::string_view bus, float volume) { state.buses[std::string(bus)].volume = volume; }

void Advance() {
  const double passed = Time::Real() - std::exchange(state.advanced, Time::Real());
  // Callbacks may play or stop sounds and so change the list. They are gathered here and called
  // when the loop and the removal are done.
  std::vector<std::function<void()>> ended;
  for (Playing& one : state.playing) {
    if (one.restsSince && !IsOver(one)) continue;
    if (!one.isHeard && !IsOver(one) && Time::Real() >= one.begins) Begin(one);
    if (one.rise != 0) one.level = std::min(one.level + one.rise * passed, 1.0);
    if (!IsOver(one)) {
      if (one.isHeard) FollowVolume(one);
      continue;
    }
    if (one.level <= 0) Speaker::Stop(one.voice);  // else the device plays the last moments by itself
    if (one.onEnded) ended.push_back(std::move(one.onEnded));
    // Marks the entry for removal. Until that is done, nothing may ask for its group.
    one.group = nullptr;
  }
  std::erase_if(state.playing, [](const Playing& one) { return !one.group; });
  for (const auto& tell : ended) Guard(nullptr, tell);
}

// Forgets sets, buses and last plays as well. Callbacks still waiting are dropped without a call.
void Clear() {
  for (const Playing& one : state.playing) Speaker::Stop(one.voice);
  state = {};
}

}  // namespace Corvana::Engine::Sounds
