/*
 * Keeps one ClipRun for each clip played, and turns requests by name, by clip or at activation
 * into a start of one of them. Play picks or makes the run and puts back what the last one moved;
 * Start sets it to its first moment and signs up as a Mover, and Move then advances it until it
 * ends. Once runs isn't empty, current points into it, and isPlaying implies that there is a
 * current run.
 */
#include "engine/motion/ClipPlayer.h"

#include <algorithm>
#include <utility>

#include "engine/assets/Library.h"
#include "engine/base/Log.h"

namespace Corvana::Engine {

COMPONENT(ClipPlayer)

void ClipPlayer::Describe(Binder& b) {
  b.Field("clip", &ClipPlayer::clips);
  b.Field("auto", &ClipPlayer::playsAutomatically);
  FIELDS(ClipPlayer, loop, speed);
  b.Operation("Play", static_cast<void (ClipPlayer::*)(std::string_view)>(&ClipPlayer::Play));
  OPERATIONS(ClipPlayer, Stop);
}

void ClipPlayer::Enabled() {
  if (std::exchange(isPaused, false)) {
    isPlaying = true;
    StartMoving(Owner());
  } else if (playsAutomatically && !clips.empty()) {
    Play(clips[0]);
  }
}

void ClipPlayer::Disabled() {
  StopMoving();
  if (Owner().IsActiveInHierarchy()) {  // only switched off
    // Remembers whether to go on, so that Enabled resumes at the same moment. When the node itself
    // went inactive, the clip ends instead and its parts are put back.
    isPaused = std::exchange(isPlaying, false);
    return;
  }
  isPlaying = false;
  if (ClipRun* run = Current()) run->PutBack();
}

void ClipPlayer::Play() {
  if (Current()) {
    if (IsEnabled() && !isPlaying) Start();
  } else if (!clips.empty()) {
    Play(clips[0]);
  }
}

void ClipPlayer::Play(std::string_view name) {
  if (!IsEnabled()) return;
  const auto isNamed = [&](const ClipRef& clip) { return clip && clip->name == name; };
  if (const auto own = std::find_if(clips.begin(), clips.end(), isNamed); own != clips.end()) return Play(*own);
  if (const ClipRef found = Library::Find<Clip>(name)) return Play(found);
  Log::ErrorOnce(Owner().Name() + ": no clip " + std::string(name));
}

void ClipPlayer::Play(const ClipRef& clip) {
  if (!IsEnabled() || !clip) return;
  const auto isOfClip = [&](const std::unique_ptr<ClipRun>& run) { return &run->Played() == clip.get(); };
  const auto found = static_cast<size_t>(std::find_if(runs.begin(), runs.end(), isOfClip) - runs.begin());
  if (found == runs.size()) runs.push_back(std::make_unique<ClipRun>(clip));
  if (found == current && isPlaying) return;
  if (found != current) runs[current]->PutBackAllBut(*runs[found]);
  current = found;
  Start();
}

void ClipPlayer::Start() {
  ClipRun& run = *Current();
  // Backwards begins at the end: with speed -1, a clip of 2 seconds starts at 2.
  run.Start(Owner(), speed < 0 ? run.Played().length : 0);
  isPlaying = true;
  ++starts;
  StartMoving(Owner());
}

void ClipPlayer::Stop() { isPlaying = isPaused = false; }

bool ClipPlayer::IsPlaying(std::string_view clip) const { return isPlaying && Current()->Played().name == clip; }

float ClipPlayer::Seconds() const { return Current() ? Current()->Seconds() : 0; }

float ClipPlayer::Length() const {
  if (const ClipRun* run = Current()) return run->Played().length;
  return clips.empty() || !clips[0] ? 0 : clips[0]->length;
}

void ClipPlayer::Seek(float seconds) {
  if (!Current()) {
    if (clips.empty() || !clips[0]) return;
    runs.push_back(std::make_unique<ClipRun>(clips[0]));
    Current()->Start(Owner());
  }
  Current()->Seek(seconds);
}

bool ClipPlayer::IsIdle() const { return isPlaying && Loops() && Current()->Played().events.empty(); }

bool ClipPlayer::Move(float delta) {
  if (!isPlaying) return false;
  const int start = starts;
  const bool goesOn = Current()->Advance(delta, speed, Loops());
  // An event called by Advance may have started a clip. The end of the old run must not stop the
  // new one, so a changed count leaves isPlaying alone.
  if (!goesOn && starts == start) isPlaying = false;
  return isPlaying;
}

}  // namespace Corvana::Engine
