// A clip at work on a node. Animators and clip players keep one for each clip that they have played, so that playing it
// again allocates nothing.
#pragma once

#include <memory>
#include <vector>

#include "engine/draw/Sprite.h"
#include "engine/motion/Clip.h"
#include "engine/scene/Node.h"

namespace Corvana::Engine {

// How something is when no clip moves it, and what a clip last made of it. All clips that move it share this.
struct Rest {
  Ref<Node> node;
  bool touched = false;
  float value = 0, shown = 0;
  Quaternion turn, shownTurn;
  SpriteRef sprite, shownSprite;
};

class ClipRun {
 public:
  explicit ClipRun(ClipRef clip) : clip(std::move(clip)) {}

  const Clip& Played() const { return *clip; }
  void Start(Node& carrier, float seconds = 0);  // shows nothing yet
  // Moves on, shows where it is, and calls the events that it passed; false at its end. The first call after Start
  // shows the start. Negative speed plays backwards.
  bool Advance(float delta, float speed, bool loop);
  void Seek(float seconds);  // passes no events

  float Seconds() const { return time; }
  float Ratio() const;  // of its length; a loop counts its rounds

  void PutBack();                              // how it was at rest, but for what somebody else has changed since
  void PutBackAllBut(const ClipRun& another);  // the same for what the other one doesn't move

 private:
  struct Moved {
    const Clip::Track* track;
    Ref<Node> node;
    void* field;  // where the property is one
    const std::type_info* type;
    bool absolute;
    std::shared_ptr<Rest> rest;
    std::vector<SpriteRef> sprites;
  };
  void Bind(Node& carrier);
  void Bind(Node& carrier, const Clip::Track& track);
  void Show();
  static void Show(Moved& moved, float time);
  static void PutBack(Moved& moved);
  static float Get(const Moved& moved);
  static void Set(Moved& moved, float value);
  void CallEvents(float after, float upTo, int round);

  ClipRef clip;
  Ref<Node> carrier;
  std::vector<Moved> moved;
  float time = 0;
  int rounds = 0;
  int starts = 0;
  bool isFresh = true;
};

}  // namespace Corvana::Engine
