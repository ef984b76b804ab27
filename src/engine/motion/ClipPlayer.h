// Plays clips on its node, one at a time.
//
//   <ClipPlayer clip="egg-idle, egg-hit"/>       the first one starts at each activation, unless auto="false"
//   <ClipPlayer loop="true"><clip><part turn="0:0 2:360"/></clip></ClipPlayer>
#pragma once

#include <memory>
#include <string_view>
#include <vector>

#include "engine/motion/Clip.h"
#include "engine/motion/ClipRun.h"
#include "engine/motion/Movers.h"
#include "engine/scene/Component.h"

namespace Corvana::Engine {

class ClipPlayer : public Component, public Mover {
 public:
  // A clip that plays already goes on; to begin again, Stop it first. On an inactive node nothing happens; a
  // name that isn't there is reported in the log, once.
  void Play();  // the last one played, else the first
  void Play(std::string_view clip);
  void Play(const ClipRef& clip);
  void Stop();  // everything stays where it is; the next Play begins at the start
  bool IsPlaying() const { return isPlaying; }
  bool IsPlaying(std::string_view clip) const;

  float Seconds() const;     // where the clip is
  void Seek(float seconds);  // shows that moment at once, playing or not
  float Length() const;

  bool playsAutomatically = true;  // "auto"
  bool loop = false;               // whatever the clips say
  float speed = 1;                 // negative plays backwards, from the end

  void Enabled();
  void Disabled();
  static void Describe(Binder& b);

 private:
  bool Move(float delta) override;
  bool IsIdle() const override;
  ClipRun* Current() const { return current < runs.size() ? runs[current].get() : nullptr; }
  bool Loops() const { return loop || Current()->Played().loop; }
  void Start();

  std::vector<ClipRef> clips;
  std::vector<std::unique_ptr<ClipRun>> runs;  // of each clip played so far
  size_t current = 0;
  int starts = 0;
  bool isPlaying = false;
  bool isPaused = false;  // switched off while it played
};

}  // namespace Corvana::Engine
