/*
 * Holds the two roots of the tree, the lists of components that want calls, and the queue of
 * destroyed nodes. Enabling puts a component on the lists for the hooks its class has, and the
 * frame's walks call it from there through Guard. Lists change during a walk, so a removed entry
 * is only blanked, and tidying waits for FlushDestroyed. That call belongs after the walks: it
 * notifies what was destroyed, then frees it. The state is one global without a lock, so a single
 * thread must do all this.
 */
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
// an empty slot, so that a walk over the list may enable and disable whom it likes.
class UpdateList {
 public:
  explicit UpdateList(int listIndex) : listIndex(listIndex) {}

  void Add(Component& component, int* slots) {
    slots[listIndex] = static_cast<int>(members.size());
    members.push_back(&component);
  }
  void Remove(int* slots) {
    // A negative slot means that the component isn't on this list, so RemoveFromUpdateLists can
    // try all four without asking.
    if (slots[listIndex] < 0) return;
    members[static_cast<size_t>(slots[listIndex])] = nullptr;
    slots[listIndex] = -1;
    ++empty;
  }
  // Those that join during the walk wait for the next one.
  template <class Call>
  void Walk(Call call) {
    // By index, as Add may move the vector's memory.
    for (size_t i = 0, count = members.size(); i < count; ++i) {
      if (members[i]) call(*members[i]);
    }
  }
  template <class SlotsOf>
  void Compact(SlotsOf slotsOf) {
    // Compacts when more than half is empty: of 10 slots, 5 empty ones stay and 6 go. Members move
    // and their slots are numbered anew, so no walk may be under way.
    if (empty * 2 <= members.size()) return;
    std::erase(members, nullptr);
    for (size_t i = 0; i < members.size(); ++i) slotsOf(*members[i])[listIndex] = static_cast<int>(i);
    empty = 0;
  }
  void Clear() {
    members.clear();
    empty = 0;
  }

 private:
  int listIndex;
  size_t empty = 0;
  std::vector<Component*> members;
};

struct State {
  Node* root = nullptr;
  Node* inactive = nullptr;
  std::set<const Node*> survivors;
  std::vector<Node*> dead;
  UpdateList starting{0}, fixed{1}, updating{2}, late{3};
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

Node& Scene::Inactive() {
  if (!state.inactive) {
    state.inactive = new Node;
    state.inactive->name = "inactive";
  }
  return *state.inactive;
}

Node* Scene::Find(std::string_view name) { return Root().FindBelow(name, true); }

void Scene::KeepAcrossScenes(Node& node) { state.survivors.insert(&node); }

void Scene::Change() {
  // A copy, because Destroy takes nodes out of Root().children. Only nodes at the top are looked
  // up, so a survivor deeper down goes with its ancestor.
  const std::vector<Node*> roots = Root().children;
  for (Node* node : roots) {
    if (!state.survivors.contains(node)) node->Destroy();
  }
}

void Scene::AddToUpdateLists(Component& component) {
  const ComponentClass& made = component.Class();
  if (!component.started) {
    if (made.started) {
      state.starting.Add(component, component.slots);
    } else {
      // Without a hook to wait for it counts as started, or Update would pass it over for good.
      component.started = true;
    }
  }
  if (made.fixedUpdate) state.fixed.Add(component, component.slots);
  if (made.update) state.updating.Add(component, component.slots);
  if (made.lateUpdate) state.late.Add(component, component.slots);
}

void Scene::RemoveFromUpdateLists(Component& component) {
  for (UpdateList* list : {&state.starting, &state.fixed, &state.updating, &state.late}) list->Remove(component.slots);
}

void Scene::FixedUpdate() {
  state.fixed.Walk(
      [](Component& component) { Guard(component.node, [&] { component.componentClass->fixedUpdate(component); }); });
}

void Scene::Update() {
  state.starting.Walk([](Component& component) {
    // Off the list and marked before the hook, so it starts once even if the hook throws or
    // disables it.
    state.starting.Remove(component.slots);
    component.started = true;
    Guard(component.node, [&] { component.componentClass->started(component); });
  });
  state.updating.Walk([](Component& component) {
    // One that was enabled during the starting walk and has a started hook waits for the next
    // Update.
    if (component.started) Guard(component.node, [&] { component.componentClass->update(component); });
  });
}

void Scene::LateUpdate() {
  state.late.Walk([](Component& component) {
    if (component.started) Guard(component.node, [&] { component.componentClass->lateUpdate(component); });
  });
}

void Scene::SetPaused(bool paused) {
  // Reaches inactive nodes too, if their components were created; what stands under the inactive
  // root is not asked.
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

void Scene::QueueDestruction(Node& node) { state.dead.push_back(&node); }

void Scene::FlushDestroyed() {
  const auto notify = [](Node& node, auto& self) -> void {
    for (const auto& component : node.components) {
      const ComponentClass& made = *component->componentClass;
      if (std::exchange(component->enabled, false) && made.disabled) Guard(&node, [&] { made.disabled(*component); });
      if (component->created && made.destroyed) Guard(&node, [&] { made.destroyed(*component); });
    }
    for (Node* child : node.children) self(*child, self);
  };
  const auto free = [](Node* node, auto& self) -> void {
    if (node->IsAlive()) node->MarkDead();  // it came here after the others were destroyed
    for (Node* child : node->children) self(child, self);
    // A later node could get the same address and would pass for a survivor.
    state.survivors.erase(node);
    delete node;
  };
  while (!state.dead.empty()) {  // a Destroyed callback may destroy more nodes
    const std::vector<Node*> dead = std::exchange(state.dead, {});
    for (Node* node : dead) notify(*node, notify);
    // Freed only after the whole batch is notified, so a hook can still look at the others.
    for (Node* node : dead) free(node, free);
  }
  const auto slotsOf = [](Component& component) { return component.slots; };
  for (UpdateList* list : {&state.starting, &state.fixed, &state.updating, &state.late}) list->Compact(slotsOf);
}

void Scene::Clear() {
  for (Node** top : {&state.root, &state.inactive}) {
    if (!*top) continue;
    const std::vector<Node*> roots = (*top)->children;
    for (Node* node : roots) node->Destroy();
  }
  FlushDestroyed();
  Steplets::Clear();
  Tween::Clear();
  // The roots go last, as the hooks above may still ask for them.
  delete std::exchange(state.root, nullptr);
  delete std::exchange(state.inactive, nullptr);
  state.survivors.clear();
}

int Scene::NodeCount() {
  const auto count = [](const Node& node, auto& self) -> int {
    int sum = 0;
    // Inactive nodes count; the roots and what stands under the inactive one don't.
    for (const Node* child : node.Children()) sum += 1 + self(*child, self);
    return sum;
  };
  return count(Root(), count);
}

}  // namespace Corvana::Engine
