// Named states of a node and what is below it, each a movement: "Appear", "Idle", "Disappear", "Hidden".
//
//   <Animator set="pop-up"/>                            ready-made states
//   <Animator set="pop-up" first="Appear">              begins with another than the set does
//     <state name="Idle"><part node="panel/heart" scale="0:1 0.4:1.1 0.8:1"/></state>     an idea of its own
//     <state name="Shine" clip="button-shine" when="Shine" then="Idle"/>
//   </Animator>
//
// A state says
//   clip     what it plays, or the clip's parts and events right inside it
//   loop     round and round; else it stays at its end, and code may change what it moved
//   speed    2 is twice as fast, -1 backwards
//   then     the state that follows at its end
//   layer    0 or 1: the two layers play beside each other, the upper one wins
//   when     the trigger that begins it, or a bool that turned true; "!Selected" for one that turned false
//   from     the only states that `when` leads away from; any by default
//   hides    nothing of the node can be seen: what loops below it waits meanwhile, and costs nothing
//
// Each time the node becomes active its first state begins (on layer 1 the first one listed there). What a state moved
// and the next one doesn't is put back. While it moves something, code had better not: SetOn(false) leaves everything
// as it is to tweens and code, SetOn(true) goes on.
#pragma once

#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "engine/motion/Clip.h"
#include "engine/motion/ClipRun.h"
#include "engine/motion/Movers.h"
#include "engine/scene/Component.h"

namespace Corvana::Engine {

struct AnimatorState {
  std::string name;
  ClipRef clip;  // none moves nothing
  bool loop = false;
  float speed = 1;
  std::string then, when;
  std::vector<std::string> from;
  int layer = 0;
  bool hides = false;
};

// States that many animators share: a file that ends in ".animator" and holds what an <Animator> element does.
struct AnimatorSet {
  std::string first;
  std::vector<AnimatorState> states;

  static std::shared_ptr<const AnimatorSet> Read(const std::string& name, std::string_view xml);  // throws FormatError
};
using AnimatorSetRef = std::shared_ptr<const AnimatorSet>;

// In templates a set's name, or the states themselves.
template <>
struct ValueOf<AnimatorSetRef> {
  static void Read(AnimatorSetRef& value, const Data& data, const Names* names);
};

class Animator : public Component, public Mover {
 public:
  // --- States. On an inactive node these do nothing; a state that isn't there is reported in the log, once.
  void Play(std::string_view state);                          // goes on if it is playing already
  void Play(std::string_view state, int layer, float ratio);  // from there on, in any case; 0 is its start
  void PlayFromStart(std::string_view state) { Play(state, kAnyLayer, 0); }
  bool HasState(std::string_view state) const;
  const std::string& CurrentState(int layer = 0) const;  // empty without one
  float CurrentRatio(int layer = 0) const;               // 1 is its end; a loop goes on above it
  bool IsHiding() const;

  // --- Triggers begin a state in this frame, or as soon as a state allows it; then they are used up. Bools last, also
  // while the node is inactive.
  void SetTrigger(std::string_view name);
  void ResetTrigger(std::string_view name);
  void SetBool(std::string_view name, bool value);
  bool GetBool(std::string_view name) const;

  float speed = 1;        // of all states
  bool realTime = false;  // it goes on while game time stands still

  void SetStates(AnimatorSetRef states);  // instead of those of the template
  void Enabled();
  void Disabled();
  static void Describe(Binder& b);

 private:
  static constexpr int kAnyLayer = -1;
  static constexpr int kLayers = 2;
  struct Lane {  // a state with what it needs to play
    const AnimatorState* state;
    std::unique_ptr<ClipRun> run;
  };
  struct Parameter {
    std::string name;
    bool value = false;
    bool isTrigger = false;
    bool isNew = false;  // no state has answered yet
  };

  bool Move(float delta) override;
  bool IsIdle() const override;
  void MoveLayer(int layer, float delta);
  void Prepare();
  int Find(std::string_view state, int layer) const;
  void Begin(int lane, float ratio);
  void BeginFirst();
  bool Answer(Parameter& parameter);
  Parameter& ParameterOf(std::string_view name);
  const AnimatorState* StateOn(int layer) const;

  AnimatorSetRef set, own;
  std::string first;
  std::vector<Lane> lanes;
  std::vector<Parameter> parameters;
  int current[kLayers] = {-1, -1};
  bool isRunning[kLayers] = {false, false};  // not at its end yet
  int begins[kLayers] = {0, 0};              // how many states so far
  bool hasBegun = false;
};

}  // namespace Corvana::Engine
