/*
 * Plays named states on a node, each with its clip, on two layers beside each other. Prepare lists
 * the states of both sets as lanes, and Begin is the one place where a lane becomes current and
 * running on its layer. Each frame Move first answers the parameters that are new, then advances
 * both layers, where a state that ends hands over to the one it names. The lanes hold plain
 * pointers into the sets that `own` and `set` keep alive, so they must be cleared before either
 * set is replaced. StartMoving asks for frames, and the result of Move says whether more are
 * needed.
 */
#include "engine/motion/Animator.h"

#include <algorithm>

#include "engine/assets/Bundle.h"
#include "engine/base/Log.h"
#include "engine/scene/Template.h"
#include "engine/scene/Time.h"

namespace Corvana::Engine {

COMPONENT(Animator)

namespace {

// Nobody reads this constant: constructing it at startup is what ties the kind "animator" to
// AnimatorSet::Read.
[[maybe_unused]] const AssetKind kSets = AssetKind::Of<AnimatorSet>({"animator"}, AnimatorSet::Read);

constexpr int kMostStates = 8;  // in one frame: states without length that follow each other in a ring would never end

AnimatorState ReadState(const Data& data) {
  AnimatorState state;
  bool hasParts = false;
  for (const auto& [name, value] : data.Fields()) {
    if (name == "name") {
      state.name = value.Text();
    } else if (name == "clip") {
      ValueOf<ClipRef>::Read(state.clip, value, nullptr);
    } else if (name == "speed") {
      state.speed = static_cast<float>(value.Number());
    } else if (name == "then") {
      state.then = value.Text();
    } else if (name == "when") {
      state.when = value.Text();
    } else if (name == "from") {
      ValueOf<std::vector<std::string>>::Read(state.from, value, nullptr);
    } else if (name == "layer") {
      // The layer is an index into arrays of two, so anything outside is pulled in: 5 becomes 1,
      // -3 becomes 0.
      state.layer = std::clamp(static_cast<int>(value.Whole()), 0, 1);
    } else if (name == "hides") {
      state.hides = value.GetBool();
    } else if (name == "part" || name == "event" || name == "length") {
      hasParts = true;
    } else if (name != "loop") {
      // "loop" gets past this without being read, as its default depends on the clip, which is
      // known after all fields are through.
      throw FormatError("a state has no " + name);
    }
  }
  // Parts right inside the state win over a clip named by it. The whole element is read as a clip,
  // which works because Clip::From looks up what it knows and ignores fields like "speed" or
  // "then".
  if (hasParts) state.clip = Clip::From(data);
  const Data* loop = data.Find("loop");
  // What the state says goes before what its clip says: loop="false" on a state stops a looping
  // clip at its end. With neither a word nor a clip it is false.
  state.loop = loop ? loop->GetBool() : state.clip && state.clip->loop;
  return state;
}

std::vector<AnimatorState> ReadStates(std::span<const Data> list) {
  std::vector<AnimatorState> states;
  for (const Data& one : list) states.push_back(ReadState(one));
  return states;
}

}  // namespace

AnimatorSetRef AnimatorSet::Read(const std::string& name, std::string_view xml) {
  const auto set = std::make_shared<AnimatorSet>();
  try {
    const Data data = ReadXml(xml);
    if (const Data* first = data.Find("first")) set->first = first->Text();
    set->states = ReadStates(Entries(data, "state"));
    // Finds a misspelt name while loading instead of in the middle of play. Empty is fine: no
    // first state was chosen, or nothing follows.
    const auto check = [&](const std::string& named) {
      const auto isNamed = [&](const AnimatorState& state) { return state.name == named; };
      if (!named.empty() && std::none_of(set->states.begin(), set->states.end(), isNamed)) {
        throw FormatError("no state " + named);
      }
    };
    check(set->first);
    for (const AnimatorState& state : set->states) check(state.then);
  } catch (const FormatError& error) {
    // Caught and thrown again to add the set's name, as the inner message tells just what is
    // wrong, not where.
    throw FormatError("animator " + name + ": " + error.what());
  }
  return set;
}

void ValueOf<AnimatorSetRef>::Read(AnimatorSetRef& value, const Data& data, const Names*) {
  // Cleared first, so that an empty name means no set, and a failed read doesn't leave the former
  // one.
  value = nullptr;
  if (data.IsText()) {
    const std::string name = data.Text();
    if (name.empty()) return;
    value = Library::Find<AnimatorSet>(name);
    if (!value) throw MissingError("no animator set " + name);
  } else {
    const auto set = std::make_shared<AnimatorSet>();
    // A single <state> arrives as a record and not as a list, and is then treated as a list of
    // one. A set made here has no `first`, so BeginFirst looks to the animator's own field or the
    // shared set.
    set->states = ReadStates(data.IsList() ? std::span<const Data>(data.Items()) : std::span<const Data>(&data, 1));
    value = set;
  }
}

void Animator::Describe(Binder& b) {
  FIELDS(Animator, set);
  b.Field("state", &Animator::own);
  FIELDS(Animator, first, speed, realTime);
  // The cast picks the overload with one argument, as the name alone is ambiguous.
  b.Operation("Play", static_cast<void (Animator::*)(std::string_view)>(&Animator::Play));
  OPERATIONS(Animator, PlayFromStart, SetTrigger, ResetTrigger);
}

void Animator::SetStates(AnimatorSetRef states) {
  // What the old states moved is put back while their runs still exist. The lanes go next, before
  // `own` lets go of the states they point to.
  for (const Lane& lane : lanes) {
    if (lane.run) lane.run->PutBack();
  }
  lanes.clear();
  own = std::move(states);
  set = nullptr;
  if (own) first = own->first;
  std::fill(std::begin(current), std::end(current), -1);
  if (IsEnabled()) BeginFirst();
}

// Its own states go before the set's of the same name.
void Animator::Prepare() {
  // Lanes are built once and then keep their order, since `current` holds indexes into them.
  if (!lanes.empty()) return;
  for (const AnimatorSetRef& states : {own, set}) {
    if (!states) continue;
    for (const AnimatorState& state : states->states) {
      // Name and layer together make a state the same: an own "Idle" on layer 0 replaces the set's
      // "Idle" there, while one on layer 1 still gets its lane.
      if (Find(state.name, state.layer) < 0) lanes.push_back({&state, nullptr});
    }
  }
}

// The first match counts, so with kAnyLayer a name that exists on both layers gives the lane
// listed earlier. -1 if there is none.
int Animator::Find(std::string_view name, int layer) const {
  for (size_t i = 0; i < lanes.size(); ++i) {
    const AnimatorState& state = *lanes[i].state;
    if (state.name == name && (layer == kAnyLayer || layer == state.layer)) return static_cast<int>(i);
  }
  return -1;
}

bool Animator::HasState(std::string_view name) const {
  // Asks the sets and not the lanes, so that it also answers before the first state has begun.
  const auto has = [&](const AnimatorSetRef& states) {
    return states && std::any_of(states->states.begin(), states->states.end(),
                                 [&](const AnimatorState& state) { return state.name == name; });
  };
  return has(own) || has(set);
}

void Animator::Enabled() {
  // Still true if just the component was off while its node stayed active: the states then go on
  // where they stopped.
  if (hasBegun) {
    StartMoving(Owner());
  } else {
    BeginFirst();
  }
}

void Animator::Disabled() {
  StopMoving();
  if (Owner().IsActiveInHierarchy()) return;  // only switched off
  hasBegun = false;
  // The upper layer is put back before the lower one, the reverse of how they lie over each other.
  for (int layer = kLayers - 1; layer >= 0; --layer) {
    if (current[layer] >= 0 && lanes[static_cast<size_t>(current[layer])].run) {
      lanes[static_cast<size_t>(current[layer])].run->PutBack();
    }
    current[layer] = -1;
  }
  // A trigger belongs to the moment and is dropped with the node's activity. Bools stay for the
  // next time.
  std::erase_if(parameters, [](const Parameter& parameter) { return parameter.isTrigger; });
}

void Animator::BeginFirst() {
  Prepare();
  hasBegun = true;
  // The animator's own choice goes before the set's.
  const std::string& wanted = !first.empty() || !set ? first : set->first;
  int lane = wanted.empty() ? -1 : Find(wanted, kAnyLayer);
  if (!wanted.empty() && lane < 0) Log::ErrorOnce(Owner().Name() + ": its animator has no first state " + wanted);
  for (int layer = 0; layer < kLayers; ++layer) {
    const auto listed =
        std::find_if(lanes.begin(), lanes.end(), [&](const Lane& l) { return l.state->layer == layer; });
    // The layer of the wanted state begins with that one, the other with the first listed there.
    // With first="Appear" on layer 0 and "Shine" on layer 1, both begin.
    if (lane >= 0 && lanes[static_cast<size_t>(lane)].state->layer == layer) {
      Begin(lane, 0);
    } else if (listed != lanes.end()) {
      Begin(static_cast<int>(listed - lanes.begin()), 0);
    }
  }
  // A bool that is true counts as just turned, so its state can follow in the next Move. One that
  // is false isn't news, so "!Selected" doesn't begin by itself here.
  for (Parameter& parameter : parameters) parameter.isNew = parameter.value;
}

void Animator::Play(std::string_view state) {
  if (!IsEnabled()) return;
  const int lane = Find(state, kAnyLayer);
  // A state that has reached its end is still the current one, so this doesn't restart it either.
  // An unknown name goes on to the other overload, which reports it.
  if (lane < 0 || current[lanes[static_cast<size_t>(lane)].state->layer] != lane) Play(state, kAnyLayer, 0);
}

void Animator::Play(std::string_view state, int layer, float ratio) {
  if (!IsEnabled()) return;
  const int lane = Find(state, layer);
  if (lane < 0) return Log::ErrorOnce(Owner().Name() + ": its animator has no state " + std::string(state));
  Begin(lane, ratio);
}

void Animator::Begin(int index, float ratio) {
  Lane& lane = lanes[static_cast<size_t>(index)];
  const int layer = lane.state->layer;
  if (!lane.run) {
    // A state without a clip gets an empty one of length 0, so that the rest of the code can rely
    // on a run.
    static const ClipRef kNothing = std::make_shared<Clip>();
    lane.run = std::make_unique<ClipRun>(lane.state->clip ? lane.state->clip : kNothing);
  }
  const float length = lane.run->Played().length;
  // Backwards, the start lies at the clip's end: with length 2 and speed -1, ratio 0 starts at 2
  // and ratio 0.25 at 1.5.
  lane.run->Start(Owner(), (lane.state->speed < 0 ? 1 - ratio : ratio) * length);
  if (current[layer] >= 0 && current[layer] != index) {
    // The former state on this layer puts back what it moved, except for what the new run moves
    // too. `current` must still hold the old index here.
    lanes[static_cast<size_t>(current[layer])].run->PutBackAllBut(*lane.run);
  }
  current[layer] = index;
  isRunning[layer] = true;
  // Tells MoveLayer that a state has begun, even if it is the same one again.
  ++begins[layer];
  if (lane.state->hides) HideBelow(*this);
  StartMoving(Owner());
}

const AnimatorState* Animator::StateOn(int layer) const {
  return current[layer] < 0 ? nullptr : lanes[static_cast<size_t>(current[layer])].state;
}

const std::string& Animator::CurrentState(int layer) const {
  // The result is a reference, so the empty name has to outlive the call.
  static const std::string kNone;
  const AnimatorState* state = StateOn(layer);
  return state ? state->name : kNone;
}

float Animator::CurrentRatio(int layer) const {
  const AnimatorState* state = StateOn(layer);
  if (!state) return 0;
  const float ratio = lanes[static_cast<size_t>(current[layer])].run->Ratio();
  // Turns the clip's place back into the state's progress, the reverse of Begin: backwards at 0.25
  // of the clip is 0.75 done.
  return state->speed < 0 ? 1 - ratio : ratio;
}

bool Animator::IsHiding() const {
  const AnimatorState *lower = StateOn(0), *upper = StateOn(1);
  return IsEnabled() && ((lower && lower->hides) || (upper && upper->hides));
}

Animator::Parameter& Animator::ParameterOf(std::string_view name) {
  for (Parameter& parameter : parameters) {
    if (parameter.name == name) return parameter;
  }
  // Made on first use, with value false. Adding one may move the others in memory, so don't keep
  // the reference across another call.
  return parameters.emplace_back(Parameter{std::string(name)});
}

void Animator::SetTrigger(std::string_view name) {
  if (!IsEnabled()) return;
  Parameter& parameter = ParameterOf(name);
  parameter.value = parameter.isTrigger = parameter.isNew = true;
  StartMoving(Owner());
}

void Animator::ResetTrigger(std::string_view name) {
  Parameter& parameter = ParameterOf(name);
  parameter.value = parameter.isNew = false;
}

void Animator::SetBool(std::string_view name, bool value) {
  Parameter& parameter = ParameterOf(name);
  // A name not used before counts as false, so setting it to false at first is no change and
  // begins nothing.
  if (parameter.value == value) return;
  parameter.value = value;
  parameter.isNew = true;
  if (IsEnabled()) StartMoving(Owner());
}

bool Animator::GetBool(std::string_view name) const {
  return std::any_of(parameters.begin(), parameters.end(),
                     [&](const Parameter& parameter) { return parameter.name == name && parameter.value; });
}

// Begins the state that waits for it. Not done yet if that may only follow another state than the current one.
bool Animator::Answer(Parameter& parameter) {
  bool isAwaited = false;
  for (size_t i = 0; i < lanes.size(); ++i) {
    const AnimatorState& state = *lanes[i].state;
    std::string_view when = state.when;
    const bool wantsFalse = when.starts_with('!');
    if (wantsFalse) when.remove_prefix(1);
    // Skips other names and the wrong direction: "!Selected" fits when the value is false,
    // "Selected" when it is true.
    if (when != parameter.name || wantsFalse == parameter.value) continue;
    isAwaited = true;
    // `from` is compared with the current state on the layer of the waiting state, not on the
    // other layer.
    if (!state.from.empty() &&
        std::find(state.from.begin(), state.from.end(), CurrentState(state.layer)) == state.from.end()) {
      continue;
    }
    // Used up before the state begins, so one trigger begins one state. A bool keeps its value.
    if (parameter.isTrigger) parameter.value = false;
    Begin(static_cast<int>(i), 0);
    return true;
  }
  if (!isAwaited && parameter.isTrigger) {
    Log::ErrorOnce(Owner().Name() + ": its animator has no state for the trigger " + parameter.name);
  }
  // True if no state waits for it at all, so that Move doesn't ask again each frame. False leaves
  // it new until `from` allows it.
  return !isAwaited;
}

// Loops without events matter only to who sees them.
bool Animator::IsIdle() const {
  for (int layer = 0; layer < kLayers; ++layer) {
    const AnimatorState* state = StateOn(layer);
    if (isRunning[layer] && (!state->loop || !state->clip || !state->clip->events.empty())) return false;
  }
  return std::none_of(parameters.begin(), parameters.end(), [](const Parameter& p) { return p.isNew; });
}

bool Animator::Move(float delta) {
  if (realTime) delta = Time::RealDelta();
  // Before the layers, so that a state begun by a parameter already moves in this frame.
  for (size_t i = 0; i < parameters.size(); ++i) {
    if (parameters[i].isNew) parameters[i].isNew = !Answer(parameters[i]);
  }
  for (int layer = 0; layer < kLayers; ++layer) MoveLayer(layer, delta * speed);
  // A parameter that still waits for its `from` keeps the frames coming, even when both layers
  // stand at their ends.
  return IsEnabled() && (isRunning[0] || isRunning[1] ||
                         std::any_of(parameters.begin(), parameters.end(), [](const Parameter& p) { return p.isNew; }));
}

void Animator::MoveLayer(int layer, float delta) {
  for (int states = 0; states < kMostStates && IsEnabled() && isRunning[layer]; ++states) {
    // A count and not the index, since an event may restart the very state that is playing.
    const int begun = begins[layer];
    const Lane& lane = lanes[static_cast<size_t>(current[layer])];
    const bool goesOn = lane.run->Advance(delta, lane.state->speed, lane.state->loop);
    if (goesOn || !IsEnabled() || begins[layer] != begun) return;  // an event may have begun another state
    // Cleared before Play, because Begin sets it again. If the next state lies on the other layer,
    // it stays false and this layer rests at its end.
    isRunning[layer] = false;
    if (!lane.state->then.empty()) Play(lane.state->then, kAnyLayer, 0);
  }
}

}  // namespace Corvana::Engine
