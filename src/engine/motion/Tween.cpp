/*
 * Keeps running tweens in one shared store of records; a Tween is just a slot in it and a use
 * number. Start fills an idle slot, the chained setters change the record while the handle still
 * matches, and Tween::Advance moves them once a frame. Callbacks may start or cancel tweens during
 * that walk, so ending one merely clears a flag, and Sweep gives the slots back afterwards.
 * Nothing here locks, so all calls belong on one thread.
 */
#include "engine/motion/Tween.h"

#include <algorithm>
#include <deque>
#include <memory>
#include <utility>
#include <vector>

#include "engine/scene/Guard.h"
#include "engine/scene/Node.h"
#include "engine/scene/Stillness.h"

namespace Corvana::Engine {
namespace {

constexpr float kTweenRounding = 1e-5f;  // frames that should add up to a tween's length do

}  // namespace

// All running tweens, in the order of their start.
struct Tweens {
  enum class What : uint8_t { Move, MoveLocal, Along, Scale, Rotate, Value };

  // What few tweens have.
  struct Extras {
    std::function<void(Vec3)> step;
    std::function<void()> begin, then;
    // The course of Along; Rotate keeps the angles it started from in path.start.
    Bezier path;
  };
  struct Record {
    Node* node = nullptr;  // cancels its tweens before it goes
    // Begin reads `from` off the node, except for Value, which gets it from the caller, and Along,
    // which follows its path.
    Vec3 from, to;
    float seconds = 0;
    float time = 0;  // negative during the delay
    // Counts down to 0, which ends the tween; a negative number is never counted and goes on for
    // ever.
    int roundsLeft = 1;
    uint32_t use = 0;
    What what = What::Move;
    Ease ease = Ease::Linear;
    bool running = false;
    bool begun = false;
    bool pingPong = false;
    bool backwards = false;
    std::unique_ptr<Extras> extras;
  };

  std::deque<Record> records;  // stable while callbacks start further tweens
  // Slots in use, among them ended ones that wait for Sweep; a slot is either here or in idle.
  std::vector<uint32_t> order;
  std::vector<uint32_t> idle;

  static Tweens& All() {
    static Tweens all;
    return all;
  }

  static Tween Start(Node& node, What what, Vec3 to, float seconds) {
    Tweens& all = All();
    if (all.idle.empty()) {
      all.idle.push_back(static_cast<uint32_t>(all.records.size()));
      all.records.emplace_back();
    }
    const uint32_t slot = all.idle.back();
    all.idle.pop_back();
    all.order.push_back(slot);
    Record& record = all.records[slot];
    // The number outlives the reset and goes up by one, so handles to the slot's earlier tweens no
    // longer match. It starts at 1, as 0 marks an empty handle.
    const uint32_t use = record.use + 1;
    record = Record{};
    record.node = &node;
    record.what = what;
    record.to = to;
    record.seconds = seconds;
    record.use = use;
    record.running = true;
    node.NoteTweens();
    return Tween(slot, use);
  }

  // Null for an empty handle, an ended tween or a reused slot: a handle with use 1 finds nothing
  // once the slot is at use 2. The setters then do nothing.
  Record* Find(const Tween& tween) {
    if (tween.use == 0 || tween.slot >= records.size()) return nullptr;
    Record& record = records[tween.slot];
    return record.running && record.use == tween.use ? &record : nullptr;
  }

  static Extras& ExtrasOf(Record& record) {
    if (!record.extras) record.extras = std::make_unique<Extras>();
    return *record.extras;
  }

  static void Begin(Record& record) {
    record.begun = true;
    const Node& node = *record.node;
    switch (record.what) {
      case What::Move:
        record.from = node.WorldPosition();
        break;
      case What::MoveLocal:
        record.from = node.Position();
        break;
      case What::Scale:
        record.from = node.Scale();
        break;
      case What::Rotate:
        // Rotate counts the degrees turned so far, from zero to the target, and Apply adds them to
        // the starting angles.
        record.from = {};
        ExtrasOf(record).path.start = node.Rotation().InDegrees();
        break;
      case What::Along:
      case What::Value:
        break;
    }
    // The start has been read by now, so a callback that moves the node doesn't change where the
    // tween starts from.
    if (record.extras && record.extras->begin) Guard(record.node, record.extras->begin);
  }

  static void Apply(Record& record, float ratio) {
    // On the way back the ratio is turned round before easing, so the node retraces the same
    // course.
    const float eased = Eased(record.ease, record.backwards ? 1 - ratio : ratio);
    // At the end the target itself is taken, as interpolation could miss it by a rounding error.
    const Vec3 value = eased == 1 ? record.to : Lerp(record.from, record.to, eased);
    Node& node = *record.node;
    switch (record.what) {
      case What::Move:
        node.SetWorldPosition(value);
        break;
      case What::MoveLocal:
        node.SetPosition(value);
        break;
      case What::Scale:
        node.SetScale(value);
        break;
      case What::Rotate:
        node.SetRotation(Quaternion::Degrees(record.extras->path.start) * Quaternion::Degrees(value));
        break;
      case What::Along:
        node.SetWorldPosition(record.extras->path.At(eased));
        break;
      case What::Value:
        Guard(&node, [&] { record.extras->step(value); });
        break;
    }
  }

  void Advance(uint32_t slot, float delta) {
    Record& record = records[slot];
    const uint32_t use = record.use;
    // Any callback may cancel this tween, so this is asked again after each step that can run one.
    const auto stillRuns = [&] { return record.running && record.use == use; };
    // What is left of a delay's last frame counts as movement: from -0.02, a step of 0.05 starts
    // the tween at 0.03.
    record.time += delta;
    if (record.time < -kTweenRounding) return;
    if (!record.begun) Begin(record);
    // One long frame can finish several rounds: at 0.2 seconds a round, a time of 0.5 passes two
    // ends and leaves 0.1.
    while (stillRuns() && record.time >= record.seconds - kTweenRounding) {
      Apply(record, 1);
      if (!stillRuns()) return;
      if (record.roundsLeft > 0 && --record.roundsLeft == 0) {
        // The callback is taken out and the tween ended before it runs, so inside it IsRunning is
        // false and the node can be given its next tween.
        const auto then = record.extras ? std::move(record.extras->then) : nullptr;
        Node* node = record.node;
        End(record);
        if (then) Guard(node, then);
        return;
      }
      if (record.seconds <= 0) return;  // a round without length would never let go
      record.time -= record.seconds;
      if (record.pingPong) record.backwards = !record.backwards;
    }
    // The rounding tolerance can leave the time slightly below zero, hence the limit.
    if (stillRuns()) Apply(record, std::max(0.0f, record.time / record.seconds));
  }

  static void End(Record& record) { record.running = false; }

  // Gives ended slots back, after a walk that may not be disturbed.
  void Sweep() {
    std::erase_if(order, [this](uint32_t slot) {
      if (records[slot].running) return false;
      // Freed here and not in End, because a callback that cancels its own tween is still running
      // out of these extras.
      records[slot].extras.reset();
      idle.push_back(slot);
      return true;
    });
  }
};

using What = Tweens::What;

// A cubic curve whose four weights add up to 1: at 0.5 they are 1/8, 3/8, 3/8 and 1/8. It passes
// through start and end, but is only drawn towards the controls.
Vec3 Bezier::At(float t) const {
  const float u = 1 - t;
  return start * (u * u * u) + startControl * (3 * u * u * t) + endControl * (3 * u * t * t) + end * (t * t * t);
}

// The derivative of At: its length is the speed along the curve, not 1, and it is zero at 0 if
// startControl lies on start.
Vec3 Bezier::Heading(float t) const {
  const float u = 1 - t;
  return (startControl - start) * (3 * u * u) + (endControl - startControl) * (6 * u * t) +
         (end - endControl) * (3 * t * t);
}

Tween Tween::Move(Node& node, Vec3 target, float seconds) { return Tweens::Start(node, What::Move, target, seconds); }
Tween Tween::MoveLocal(Node& node, Vec3 target, float seconds) {
  return Tweens::Start(node, What::MoveLocal, target, seconds);
}
Tween Tween::Scale(Node& node, Vec3 target, float seconds) { return Tweens::Start(node, What::Scale, target, seconds); }
Tween Tween::Rotate(Node& node, Vec3 byDegrees, float seconds) {
  return Tweens::Start(node, What::Rotate, byDegrees, seconds);
}

Tween Tween::Along(Node& node, const Bezier& path, float seconds) {
  const Tween tween = Tweens::Start(node, What::Along, path.end, seconds);
  // Find can't fail here, as the tween was started just before.
  Tweens::ExtrasOf(*Tweens::All().Find(tween)).path = path;
  return tween;
}

Tween Tween::Value(Node& owner, Vec3 from, Vec3 to, float seconds, std::function<void(Vec3)> step) {
  const Tween tween = Tweens::Start(owner, What::Value, to, seconds);
  Tweens::Record& record = *Tweens::All().Find(tween);
  record.from = from;
  Tweens::ExtrasOf(record).step = std::move(step);
  return tween;
}

Tween Tween::Value(Node& owner, float from, float to, float seconds, std::function<void(float)> step) {
  // The number travels in x of the vector, so both kinds share one path through Apply.
  return Value(owner, Vec3{from, 0}, Vec3{to, 0}, seconds, [step = std::move(step)](Vec3 value) { step(value.x); });
}

Tween& Tween::By(Ease ease) {
  if (auto* record = Tweens::All().Find(*this)) record->ease = ease;
  return *this;
}

Tween& Tween::After(float delaySeconds) {
  // A delay is negative time that Advance counts up to zero.
  if (auto* record = Tweens::All().Find(*this)) record->time = -delaySeconds;
  return *this;
}

Tween& Tween::Begin(std::function<void()> callback) {
  if (auto* record = Tweens::All().Find(*this)) Tweens::ExtrasOf(*record).begin = std::move(callback);
  return *this;
}

Tween& Tween::Then(std::function<void()> callback) {
  if (auto* record = Tweens::All().Find(*this)) Tweens::ExtrasOf(*record).then = std::move(callback);
  return *this;
}

Tween& Tween::Repeat(int rounds) {
  // Counts the current round: Repeat(3) plays three in all.
  if (auto* record = Tweens::All().Find(*this)) record->roundsLeft = rounds;
  return *this;
}

Tween& Tween::PingPong(int rounds) {
  if (auto* record = Tweens::All().Find(*this)) record->pingPong = true;
  // With 2 rounds the node ends where it began, with 1 or 3 at the target; Then comes after the
  // last.
  return Repeat(rounds);
}

Tween& Tween::SetTarget(Vec3 target) {
  // The start and the time stay, so the value jumps: halfway from 0 to 10 in a linear tween, a new
  // target of 20 moves it from 5 to 10.
  if (auto* record = Tweens::All().Find(*this)) record->to = target;
  return *this;
}

void Tween::Cancel() {
  if (auto* record = Tweens::All().Find(*this)) Tweens::End(*record);
}

bool Tween::IsRunning() const { return Tweens::All().Find(*this) != nullptr; }

// Just flags the records, so it may also be called from a callback during the walk.
void Tween::CancelAllOf(const Node& node) {
  for (Tweens::Record& record : Tweens::All().records) {
    if (record.running && record.node == &node) Tweens::End(record);
  }
}

void Tween::Advance(float delta) {
  Tweens& all = Tweens::All();
  for (size_t i = 0, count = all.order.size(); i < count; ++i) {  // those that start now move from the next frame on
    const Tweens::Record& record = all.records[all.order[i]];
    // A held node's tweens stand still with their delays, since their time isn't counted.
    if (record.running && !Stillness::Holds(*record.node)) all.Advance(all.order[i], delta);
  }
  all.Sweep();
}

// Drops everything without end callbacks. The records stay with their use numbers, so old handles
// remain without effect.
void Tween::Clear() {
  for (Tweens::Record& record : Tweens::All().records) Tweens::End(record);
  Tweens::All().Sweep();
}

// Includes tweens that ended since the last sweep.
int Tween::Count() { return static_cast<int>(Tweens::All().order.size()); }

}  // namespace Corvana::Engine
