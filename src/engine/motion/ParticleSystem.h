// Many small pictures that fly out of a node and fade: sparks, confetti, dust.
//
//   <ParticleSystem sprites="confetti-1, confetti-2" bursts="0:40" life="1.2 2" speed="300 700"
//                   direction="90" spread="40" gravity="-900" spin="-360 360" sizeOverLife="0:1 0.8:1 1:0"/>
//
// It begins anew each time the node becomes active. Lengths are in interface units, in the world as on a canvas. Where
// a range is asked for, one number will do.
#pragma once

#include <memory>
#include <span>
#include <vector>

#include "engine/draw/Renderer.h"
#include "engine/motion/Ease.h"
#include "engine/motion/Movers.h"

namespace Corvana::Engine {

struct Range {
  float low = 0, high = 0;
};
template <>
struct ValueOf<Range> {
  static void Read(Range& value, const Data& data, const Names* names);
};

// Colours that follow each other: "0:yellow 0.5:orange 1:red-deep".
struct Gradient {
  struct Key {
    float time;
    Colour colour;
  };
  std::vector<Key> keys;
  Colour At(float time) const;  // white without keys
};
template <>
struct ValueOf<Gradient> {
  static void Read(Gradient& value, const Data& data, const Names* names);
};

enum class EmitterShape { Point, Circle, Ring, Box };  // a circle's and a ring's particles fly outwards
ENUM_TEXTS(EmitterShape, {EmitterShape::Point, "point"}, {EmitterShape::Circle, "circle"}, {EmitterShape::Ring, "ring"},
           {EmitterShape::Box, "box"})

struct Particle {
  Vec3 place, velocity;  // seen from the node, or in the world
  float age = 0, life = 1;
  float size = 1;            // times the sprite's
  float flips = 0;           // a second, about its own upright axis, as paper does
  float turn = 0, spin = 0;  // degrees, and degrees a second
  Colour colour;
  int picture = 0;  // which sprite, or which column of the sheet
};

class ParticleSystem : public Renderer, public Mover {
 public:
  // --- When
  float rate = 0;  // particles a second
  Curve bursts;    // "0:20 0.3:10": so many more at these times
  float duration = 1;
  bool loop = false;
  bool prewarm = false;  // a loop that has been going on already
  int most = 500;        // particles at a time

  // --- Where and whither
  EmitterShape shape = EmitterShape::Point;
  Vec2 area;                           // the width and height of the shape
  float direction = 90, spread = 360;  // degrees; 90 is up
  Range speed{0, 0};
  float gravity = 0;     // negative falls
  float drag = 0;        // the share of its speed that a particle loses in a second, about
  bool inWorld = false;  // particles stay where they are when the node moves on

  // --- How they look
  Range life{1, 1};  // seconds
  Range size{1, 1};  // times the sprite's
  Range turn, spin, flips;
  bool turnsAlong = false;            // the sprite's top leads
  std::vector<Colour> colours;        // each takes one
  Curve sizeOverLife, alphaOverLife;  // from 0 to 1
  Gradient colourOverLife;
  std::vector<SpriteRef> sprites;   // each takes one
  int columns = 1, rows = 1;        // the first sprite is a sheet: each takes a column of the row
  int row = 0;                      // counted from the top
  bool runsThroughColumns = false;  // shows them one after another over its life
  MaterialRef material;
  bool isAdditive = false;  // light, where there is no material

  void Play();                      // from its beginning; a node that becomes active does it by itself
  void Stop();                      // no new ones; those that fly end their lives
  void SetEmitting(bool emitting);  // the same switch while it plays on
  void Burst(int count);            // now; nothing on an inactive node
  void Clear();
  bool IsPlaying() const { return isPlaying || !particles.empty(); }
  std::span<Particle> Particles() { return particles; }  // may be changed; to remove one, let its age be its life

  void Enabled();
  void Disabled();
  void Draw(Painter& painter, float alpha) const override;
  static void Describe(Binder& b);

 private:
  bool Move(float delta) override;
  bool IsIdle() const override { return loop; }
  void Emit(float delta);
  void EmitBursts(float after, float upTo);
  void Add(int count);
  Particle Make() const;
  void Fly(float delta);
  float Unit() const;
  Placement Space() const;
  bool IsSheet() const { return columns > 1 || rows > 1; }
  const Sprite* SpriteOf(const Particle& particle) const;
  void AddCorners(const Particle& particle, const Sprite& sprite, float scale, const Placement& space,
                  const Ink& ink) const;

  std::vector<Particle> particles;
  float time = 0;
  float due = 0;  // the fraction of a particle that is still owed
  bool isPlaying = false, isEmitting = true, isFresh = false, isPaused = false;
};

}  // namespace Corvana::Engine
