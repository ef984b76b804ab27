/*
 * Simulates small sprites that fly out of a node, and draws them as textured quads. Play resets
 * the clock and starts the mover; each Move then ages and moves the living particles, and Emit
 * turns the time passed into new ones through Add and Make. Draw gathers the quads in one shared
 * sheet and hands it to the painter when the texture changes or the indices run out. Places are
 * kept in the node's space or, with inWorld, in the world's, and Make, Fly and Space have to agree
 * on which.
 */
#include "engine/motion/ParticleSystem.h"

#include <algorithm>
#include <cmath>
#include <utility>

#include "engine/base/Chance.h"
#include "engine/base/Palette.h"
#include "engine/draw/DrawSprite.h"
#include "engine/scene/Names.h"

namespace Corvana::Engine {

COMPONENT(ParticleSystem)

namespace {

constexpr float kWarmingStep = 1.0f / 30;
// Four corners each make 64000, so the highest index, 63999, still fits in 16 bits.
constexpr size_t kMostAtOnce = 16000;  // quads that one list of indices can name

// Equal ends give the value itself and draw no random number.
float Any(Range range) { return range.low == range.high ? range.low : Chance::Between(range.low, range.high); }

// The corners of one system while it is drawn; kept, so that drawing allocates nothing.
struct Sheets {
  std::vector<Corner> corners;
  std::vector<uint16_t> indices;

  void Draw(Painter& painter, const std::shared_ptr<Texture>& texture) {
    const size_t quads = corners.size() / 4;
    // Indices depend on a quad's position alone, so they are kept and only extended: quad 1 gets
    // 4, 5, 6, 4, 6, 7.
    for (size_t i = indices.size() / 6; i < quads; ++i) {
      for (const size_t corner : {0, 1, 2, 0, 2, 3}) indices.push_back(static_cast<uint16_t>(i * 4 + corner));
    }
    if (quads > 0) painter.Triangles(texture, corners, std::span(indices).first(quads * 6));
    corners.clear();
  }
};
Sheets sheets;

}  // namespace

void ValueOf<Range>::Read(Range& value, const Data& data, const Names* names) {
  // A space marks two numbers: "300 700" gives low 300 and high 700, while "300" sets both ends.
  if (data.IsText() && data.Text().find(' ') != std::string::npos) {
    Vec2 both;
    ValueOf<Vec2>::Read(both, data, names);
    value = {both.x, both.y};
  } else {
    value.low = value.high = static_cast<float>(data.Number());
  }
}

void ValueOf<Gradient>::Read(Gradient& value, const Data& data, const Names*) {
  value.keys.clear();
  std::string text = data.Text();
  // Spaces become commas so that SplitList can part the keys: "0:yellow 0.5:orange" is read as
  // "0:yellow,0.5:orange".
  std::replace(text.begin(), text.end(), ' ', ',');
  for (const Data& key : SplitList(text)) {
    const std::string one = key.Text();
    const size_t colon = one.find(':');
    const auto colour = colon == one.npos ? std::nullopt : ParseColour(one.substr(colon + 1));
    if (!colour) throw FormatError("no time and colour: " + one);
    value.keys.push_back({static_cast<float>(Data(one.substr(0, colon)).Number()), *colour});
  }
}

// Blends the two keys around the time and holds the end colours outside them. The key before is at
// or under the time and the one after is above it, so the divisor can't be zero, even with two
// keys at one time. Between keys at 0 and 0.5, time 0.25 gives an even mix.
Colour Gradient::At(float time) const {
  if (keys.empty()) return {};
  size_t next = 0;
  while (next < keys.size() && keys[next].time <= time) ++next;
  if (next == 0) return keys.front().colour;
  if (next == keys.size()) return keys.back().colour;
  const Key &from = keys[next - 1], &to = keys[next];
  return Lerp(from.colour, to.colour, (time - from.time) / (to.time - from.time));
}

void ParticleSystem::Describe(Binder& b) {
  Renderer::Describe(b);
  FIELDS(ParticleSystem, rate, bursts, duration, loop, prewarm, most, shape, area, direction, spread, speed, gravity,
         drag, inWorld, life, size, turn, spin, flips, turnsAlong, colours, sizeOverLife, alphaOverLife, colourOverLife,
         sprites, columns, rows, row, runsThroughColumns, material, isAdditive);
  OPERATIONS(ParticleSystem, Play, Stop, Burst);
}

void ParticleSystem::Enabled() {
  // A system that was paused goes on with its old particles and clock; otherwise it starts over.
  if (std::exchange(isPaused, false)) {
    StartMoving(Owner());
  } else {
    Play();
  }
}

void ParticleSystem::Disabled() {
  StopMoving();
  // If the node itself is still active, particles and clock are kept for Enabled to resume. If the
  // node went inactive, all is dropped.
  isPaused = Owner().IsActiveInHierarchy();  // only switched off
  if (isPaused) return;
  isPlaying = false;
  Clear();
}

void ParticleSystem::Play() {
  if (!IsEnabled()) return;
  // A negative limit counts as 0; cast directly to size_t it would ask for an enormous block.
  particles.reserve(static_cast<size_t>(std::max(most, 0)));
  Clear();
  time = due = 0;
  // Nothing is emitted yet: isFresh leaves that to the first Move.
  isPlaying = isEmitting = isFresh = true;
  StartMoving(Owner());
}

void ParticleSystem::Stop() { isPlaying = false; }
void ParticleSystem::SetEmitting(bool emitting) { isEmitting = emitting; }
void ParticleSystem::Clear() { particles.clear(); }

// Leaves isPlaying alone, so a stopped system can burst too; Move then goes on until the last
// particle has died.
void ParticleSystem::Burst(int count) {
  if (!IsEnabled()) return;
  particles.reserve(static_cast<size_t>(std::max(most, 0)));
  Add(count);
  StartMoving(Owner());
}

bool ParticleSystem::Move(float delta) {
  // The first step after Play ignores delta, so particles of time 0 are seen at their starting
  // place.
  if (std::exchange(isFresh, false)) {
    if (loop && prewarm) {
      // Runs through the longest life in advance, so that particles of every age are there at
      // once: a life of up to 2 seconds takes about 60 steps.
      for (float warmed = 0; warmed < life.high; warmed += kWarmingStep) {
        Fly(kWarmingStep);
        Emit(kWarmingStep);
      }
    } else {
      // Starting from -1 lets bursts at time 0 through, as EmitBursts leaves out its lower end.
      EmitBursts(-1, 0);
    }
  } else {
    // Flying comes before emitting, so new particles aren't aged by a frame in which they weren't
    // there.
    Fly(delta);
    if (isPlaying) Emit(delta);
  }
  return IsPlaying();
}

void ParticleSystem::Emit(float delta) {
  const float before = time;
  time += delta;
  // Without a loop the last frame counts only up to the duration: from 0.99 of 1 second, a step of
  // 0.02 emits for 0.01.
  const float emittingTime = loop ? delta : std::clamp(duration - before, 0.0f, delta);
  // Fractions carry over: at 50 a second and 60 frames, 0.83 gives none, then 1.67 gives one and
  // leaves 0.67.
  due += rate * emittingTime;
  const int whole = static_cast<int>(due);
  due -= static_cast<float>(whole);
  // What was due is used up even while emission is off, so switching it on again releases no
  // backlog.
  if (isEmitting) Add(whole);
  if (loop && duration > 0 && time >= duration) {
    // A frame across the loop's end is split in two: with duration 1, going from 0.95 to 1.05
    // fires bursts after 0.95 up to 1, then those from 0 to 0.05.
    EmitBursts(before, duration);
    time = std::fmod(time, duration);
    EmitBursts(-1, time);
  } else {
    EmitBursts(before, time);
    if (!loop && time >= std::max(duration, bursts.Length())) isPlaying = false;
  }
}

// The lower end is left out and the upper one included, so a burst exactly between two frames
// fires once.
void ParticleSystem::EmitBursts(float after, float upTo) {
  if (!isEmitting) return;
  for (const Curve::Key& burst : bursts.keys) {
    if (burst.time > after && burst.time <= upTo) Add(static_cast<int>(burst.value));
  }
}

void ParticleSystem::Add(int count) {
  // What exceeds the limit is dropped, not saved for later: with 490 of 500 alive, 40 more add 10.
  // If the limit was lowered, room is negative and nothing is added.
  const int room = std::max(most, 0) - static_cast<int>(particles.size());
  for (int i = std::min(count, room); i > 0; --i) particles.push_back(Make());
}

// The length of an interface unit where the node stands: canvases measure in it, the world doesn't.
float ParticleSystem::Unit() const {
  for (const Node* node = &Owner(); node; node = node->Parent()) {
    if (node->GetBox()) return 1;
  }
  return kWorldUnit;
}

// Takes a particle's place into the world; with inWorld it is there already.
Placement ParticleSystem::Space() const { return inWorld ? Placement{} : Owner().World(); }

Particle ParticleSystem::Make() const {
  Particle made;
  // Draw divides by the life, so it mustn't be zero.
  made.life = std::max(Any(life), 0.001f);
  made.size = Any(size);
  made.turn = Any(turn);
  made.spin = Any(spin);
  made.flips = Any(flips);
  if (!colours.empty()) made.colour = colours[static_cast<size_t>(Chance::Below(static_cast<int>(colours.size())))];
  const int pictures = IsSheet() ? columns : static_cast<int>(sprites.size());
  if (pictures > 1) made.picture = Chance::Below(pictures);

  // Spread is the whole angle: direction 90 with spread 40 gives 70 to 110 degrees.
  float heading = (direction + Chance::Between(-0.5f, 0.5f) * spread) * kDegrees;
  switch (shape) {
    case EmitterShape::Point:
      break;
    case EmitterShape::Circle:
    case EmitterShape::Ring: {
      // The root spreads particles evenly over the disc: a quarter of them land within half the
      // radius, which holds a quarter of the area.
      const float far = shape == EmitterShape::Ring ? 1 : std::sqrt(Chance::Between(0, 1));
      made.place = {std::cos(heading) * far * area.x / 2, std::sin(heading) * far * area.y / 2};
      break;
    }
    case EmitterShape::Box:
      made.place = {Chance::Between(-0.5f, 0.5f) * area.x, Chance::Between(-0.5f, 0.5f) * area.y};
      break;
  }
  made.velocity = Vec3{std::cos(heading), std::sin(heading)} * Any(speed);
  const float unit = Unit();
  made.place = made.place * unit;
  made.velocity = made.velocity * unit;
  if (inWorld) {
    const Placement& world = Owner().World();
    made.place = world.Point(made.place);
    made.velocity = world.Direction(made.velocity);
    // Space no longer applies the node's scale to such particles, so the size takes it here.
    made.size *= world.up.Length();
  }
  return made;
}

void ParticleSystem::Fly(float delta) {
  // Gravity gets the same unit and scale as the speeds that Make set.
  const float fall = gravity * Unit() * (inWorld ? Owner().World().up.Length() : 1) * delta;
  // An exponential makes drag independent of the frame rate: two half steps slow a particle as
  // much as one whole step.
  const float kept = drag > 0 ? std::exp(-drag * delta) : 1;
  for (size_t i = 0; i < particles.size();) {
    Particle& particle = particles[i];
    particle.age += delta;
    if (particle.age >= particle.life) {
      // The last particle fills the gap, and i stays so that it gets its own turn. The order of
      // particles isn't kept.
      particle = particles.back();
      particles.pop_back();
      continue;
    }
    particle.velocity = particle.velocity * kept;
    particle.velocity.y += fall;
    particle.place += particle.velocity * delta;
    particle.turn += particle.spin * delta;
    ++i;
  }
}

const Sprite* ParticleSystem::SpriteOf(const Particle& particle) const {
  if (sprites.empty()) return nullptr;
  // The remainder keeps the index valid when the list of sprites has become shorter since the
  // particle was made.
  return sprites[IsSheet() ? 0 : static_cast<size_t>(particle.picture) % sprites.size()].get();
}

void ParticleSystem::Draw(Painter& painter, float alpha) const {
  static const Material kLight = [] {
    Material light;
    light.isAdditive = true;
    return light;
  }();
  // A material takes precedence over isAdditive.
  const Material* look = material ? material.get() : isAdditive ? &kLight : nullptr;
  const Placement space = Space();
  const float unit = Unit();
  std::shared_ptr<Texture> texture;
  for (const Particle& particle : particles) {
    const Sprite* sprite = SpriteOf(particle);
    if (!sprite) continue;
    // One call takes one texture, so what has gathered is drawn before the switch. On the first
    // sprite nothing has gathered yet.
    if (sprite->texture != texture || sheets.corners.size() >= kMostAtOnce * 4) {
      sheets.Draw(painter, texture);
      texture = sprite->texture;
    }
    const float ratio = particle.age / particle.life;
    Colour colour = particle.colour * colourOverLife.At(ratio);
    colour.a *= alpha * (alphaOverLife.keys.empty() ? 1 : alphaOverLife.At(ratio));
    const float scale = particle.size * unit * (sizeOverLife.keys.empty() ? 1 : sizeOverLife.At(ratio));
    if (colour.a > 0 && scale > 0) AddCorners(particle, *sprite, scale, space, Ink(colour, look));
  }
  // Draws the rest, and leaves the shared sheet empty for the next system.
  sheets.Draw(painter, texture);
}

void ParticleSystem::AddCorners(const Particle& particle, const Sprite& sprite, float scale, const Placement& space,
                                const Ink& ink) const {
  Rect picture = sprite.area;
  Vec2 extent = sprite.size * scale;
  if (IsSheet()) {
    const float ratio = particle.age / particle.life;
    // With 4 columns, a particle at 0.6 of its life shows column 2, as 2.4 is cut off.
    const int column = runsThroughColumns ? static_cast<int>(ratio * static_cast<float>(columns)) : particle.picture;
    picture.width /= static_cast<float>(columns);
    picture.height /= static_cast<float>(rows);
    picture.x += picture.width * static_cast<float>(column);
    picture.y += picture.height * static_cast<float>(row);
    extent = {extent.x / static_cast<float>(columns), extent.y / static_cast<float>(rows)};
  }
  // The width follows a cosine: at one flip a second it is zero after 0.25 seconds and mirrored
  // after 0.5.
  if (particle.flips != 0) extent.x *= std::cos(particle.flips * particle.age * 2 * kPi);
  float angle = particle.turn * kDegrees;
  // A sprite's top points to 90 degrees, so a quarter turn is taken off: flying straight up means
  // no rotation.
  if (turnsAlong) angle += std::atan2(particle.velocity.y, particle.velocity.x) - kPi / 2;
  const float cosine = std::cos(angle), sine = std::sin(angle);
  const Vec2 right{cosine * extent.x, sine * extent.x}, up{-sine * extent.y, cosine * extent.y};
  // Steps back from the place by the pivot's share of each side; a pivot of 0.5, 0.5 centres the
  // sprite.
  const Vec2 corner = particle.place.Flat() - right * sprite.pivot.x - up * sprite.pivot.y;
  const auto add = [&](Vec2 point, float x, float y) {
    sheets.corners.push_back({space.Point({point, particle.place.z}), {x, y}, ink});
  };
  // Bottom left, bottom right, top right, top left, as the index pattern in Sheets expects.
  // Picture rows count downwards, so the bottom corners take the larger y.
  add(corner, picture.x, picture.y + picture.height);
  add(corner + right, picture.x + picture.width, picture.y + picture.height);
  add(corner + right + up, picture.x + picture.width, picture.y);
  add(corner + up, picture.x, picture.y);
}

}  // namespace Corvana::Engine
