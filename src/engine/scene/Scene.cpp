#include "engine/scene/Scene.h"

#include <algorithm>
#include <set>
#include <utility>
#include <vector>

#include "engine/motion/Tween.h"
#include "engine/scene/Guard.h"
#include "engine/scene/Steplet.h"

namespace Corvana::Engine {
namespace {

// The enabled components that want a certain call, in the order in which they were enabled. Those that are struck leave
// an empty seat, so that a walk over the list may enable and disable whom it likes.
class Roll {
 public:
  explicit Roll(int seatNumber) : seatNumber(seatNumber) {}

  void Add(Component& component, int* seats) {
    seats[seatNumber] = static_cast<int>(members.size());
    members.push_back(&component);
  }
  void Strike(int* seats) {
    if (seats[seatNumber] < 0) return;
    members[static_cast<size_t>(seats[seatNumber])] = nullptr;
    seats[seatNumber] = -1;
    ++empty;
  }
  // Those that join during the walk wait for the next one.
  template <class Call>
  void Walk(Call call) {
    for (size_t i = 0, count = members.size(); i < count; ++i) {
      if (members[i]) call(*members[i]);
    }
  }
  template <class SeatsOf>
  void CloseRanks(SeatsOf seatsOf) {
    if (empty * 2 <= members.size()) return;
    std::erase(members, nullptr);
    for (size_t i = 0; i < members.size(); ++i) seatsOf(*members[i])[seatNumber] = static_cast<int>(i);
    empty = 0;
  }
  void Clear() {
    members.clear();
    empty = 0;
  }

 private:
  int seatNumber;
  size_t empty = 0;
  std::vector<Component*> members;
};

struct State {
  Node* root = nullptr;
  Node* asleep = nullptr;
  std::set<const Node*> survivors;
  std::vector<Node*> dead;
  Roll starting{0}, fixed{1}, updating{2}, late{3};
};
State state;

}  // namespace

Node& Scene::Root() {
  if (!state.root) {
    state.root = new Node;
    state.root->name = "scene";
    state.root->activeInHierarchy = true;
  }
  return *state.root;
}

Node& Scene::Asleep() {
  if (!state.asleep) {
    state.asleep = new Node;
    state.asleep->name = "asleep";
  }
  return *state.asleep;
}

Node* Scene::Find(std::string_view name) { return Root().FindBelow(name, true); }

void Scene::KeepAcrossScenes(Node& node) { state.survivors.insert(&node); }

void Scene::Change() {
  const std::vector<Node*> roots = Root().children;
  for (Node* node : roots) {
    if (!state.survivors.contains(node)) node->Destroy();
  }
}

void Scene::Enlist(Component& component) {
  const ComponentClass& made = component.Class();
  if (!component.started) {
    if (made.started) {
      state.starting.Add(component, component.seats);
    } else {
      component.started = true;
    }
  }
  if (made.fixedUpdate) state.fixed.Add(component, component.seats);
  if (made.update) state.updating.Add(component, component.seats);
  if (made.lateUpdate) state.late.Add(component, component.seats);
}

void Scene::Strike(Component& component) {
  for (Roll* roll : {&state.starting, &state.fixed, &state.updating, &state.late}) roll->Strike(component.seats);
}

void Scene::FixedUpdate() {
  state.fixed.Walk(
      [](Component& component) { Guard(component.node, [&] { component.componentClass->fixedUpdate(component); }); });
}

void Scene::Update() {
  state.starting.Walk([](Component& component) {
    state.starting.Strike(component.seats);
    component.started = true;
    Guard(component.node, [&] { component.componentClass->started(component); });
  });
  state.updating.Walk([](Component& component) {
    if (component.started) Guard(component.node, [&] { component.componentClass->update(component); });
  });
}

void Scene::LateUpdate() {
  state.late.Walk([](Component& component) {
    if (component.started) Guard(component.node, [&] { component.componentClass->lateUpdate(component); });
  });
}

void Scene::SetPaused(bool paused) {
  Root().Each<Component>([&](Component& component) {
    const auto hook = component.componentClass->paused;
    if (hook && component.created) Guard(component.node, [&] { hook(component, paused); });
  });
}

void Scene::SetFocused(bool focused) {
  Root().Each<Component>([&](Component& component) {
    const auto hook = component.componentClass->focused;
    if (hook && component.created) Guard(component.node, [&] { hook(component, focused); });
  });
}

void Scene::Mourn(Node& node) { state.dead.push_back(&node); }

void Scene::Bury() {
  const auto tell = [](Node& node, auto& self) -> void {
    for (const auto& component : node.components) {
      const ComponentClass& made = *component->componentClass;
      if (std::exchange(component->enabled, false) && made.disabled) Guard(&node, [&] { made.disabled(*component); });
      if (component->created && made.destroyed) Guard(&node, [&] { made.destroyed(*component); });
    }
    for (Node* child : node.children) self(*child, self);
  };
  const auto free = [](Node* node, auto& self) -> void {
    if (node->IsAlive()) node->MarkDead();  // it came here after the others had died
    for (Node* child : node->children) self(child, self);
    state.survivors.erase(node);
    delete node;
  };
  while (!state.dead.empty()) {  // the last words of one may end others
    const std::vector<Node*> dead = std::exchange(state.dead, {});
    for (Node* node : dead) tell(*node, tell);
    for (Node* node : dead) free(node, free);
  }
  const auto seatsOf = [](Component& component) { return component.seats; };
  for (Roll* roll : {&state.starting, &state.fixed, &state.updating, &state.late}) roll->CloseRanks(seatsOf);
}

void Scene::Clear() {
  for (Node** top : {&state.root, &state.asleep}) {
    if (!*top) continue;
    const std::vector<Node*> roots = (*top)->children;
    for (Node* node : roots) node->Destroy();
  }
  Bury();
  Steplets::Clear();
  Tween::Clear();
  delete std::exchange(state.root, nullptr);
  delete std::exchange(state.asleep, nullptr);
  state.survivors.clear();
}

int Scene::NodeCount() {
  const auto count = [](const Node& node, auto& self) -> int {
    int sum = 0;
    for (const Node* child : node.Children()) sum += 1 + self(*child, self);
    return sum;
  };
  return count(Root(), count);
}

}  // namespace Corvana::Engine
