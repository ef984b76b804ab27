/*
 * Grows, moves, copies and ends the nodes of the tree. A new node or copy is built while inactive,
 * and then Activate gives its components their created and enabled hooks, which may change the
 * tree again. World placements are cached: a change marks the node and all below it as old, and
 * World() computes them when asked. Boxes are laid out from the parent down. Destroying cuts a
 * node off and marks its subtree dead, but the memory lives on until the scene flushes its queue.
 */
#include "engine/scene/Node.h"

#include <algorithm>
#include <utility>

#include "engine/motion/Tween.h"
#include "engine/scene/Guard.h"
#include "engine/scene/Scene.h"
#include "engine/scene/Steplet.h"

namespace Corvana::Engine {
namespace {

uint32_t nodesMade = 0;

// Components that are being enabled or disabled. Their callbacks do the same to further nodes, so it works as a
// stack: spawning allocates nothing once it has grown.
std::vector<Component*> turning;

Vec3 WorldScale(const Placement& world) { return {world.right.Length(), world.up.Length(), world.forward.Length()}; }

// A zero divisor leaves that axis as it is: a world scale of 2 under a parent scaled 4 becomes
// 0.5, under a parent scaled 0 it stays 2.
Vec3 Divide(Vec3 a, Vec3 b) { return {b.x ? a.x / b.x : a.x, b.y ? a.y / b.y : a.y, b.z ? a.z / b.z : a.z}; }

}  // namespace

Node::Node() : age(++nodesMade) {}
Node::~Node() = default;

Node& Node::Make(std::string name, Node* parent) {
  Node& node = MakeInactive(std::move(name), parent ? *parent : Scene::Root());
  if (node.parent->activeInHierarchy) node.Activate();
  return node;
}

Node& Node::MakeInactive(std::string name, Node& parent) {
  Node* node = new Node;  // the tree owns it; the scene frees it after Destroy
  node->name = std::move(name);
  node->parent = &parent;
  parent.children.push_back(node);
  return *node;
}

Node& Node::Copy() const {
  Node& copy = CopyTree(Scene::Inactive(), name + "(Clone)");
  // Fields come after the whole tree is copied, because a reference to a node further down needs
  // that node's clone to exist. No hook has run yet: the copy stands under the inactive root until
  // SetParent moves it.
  copy.CopyFields(*this, CloneMap(*this));
  copy.SetParent(nullptr, Keep::LocalPlace);
  return copy;
}

Node& Node::CopyTree(Node& newParent, const std::string& newName) const {
  Node& copy = MakeInactive(newName, newParent);
  clone = &copy;
  copy.active = active;
  copy.position = position;
  copy.rotation = rotation;
  copy.scale = scale;
  if (box) copy.box = std::make_unique<Box>(*box);
  copy.components.reserve(components.size());
  // Components and children keep their order, because CopyFields and CloneMap::Of pair original
  // and copy by index.
  for (const auto& component : components) {
    Component& made = *copy.components.emplace_back(component->componentClass->make());
    made.node = &copy;
    made.componentClass = component->componentClass;
    made.on = component->on;
  }
  copy.children.reserve(children.size());
  for (const Node* child : children) child->CopyTree(copy, child->name);
  return copy;
}

void Node::CopyFields(const Node& original, const CloneMap& clones) {
  for (size_t i = 0; i < components.size(); ++i) {
    for (const FieldInfo& field : components[i]->componentClass->binder->fields) {
      field.copy(components[i].get(), original.components[i].get(), &clones);
    }
  }
  for (size_t i = 0; i < children.size(); ++i) children[i]->CopyFields(*original.children[i], clones);
}

void Node::Destroy() {
  if (!IsAlive()) return;
  Detach();
  MarkDead();
  Scene::QueueDestruction(*this);
}

// Leaves component.enabled as it was, because FlushDestroyed reads it to decide who still gets a
// disabled hook.
void Node::MarkDead() {
  Invalidate();
  activeInHierarchy = false;
  if (hasSteplets) Steplets::StopAllOf(*this);
  if (hasTweens) Tween::CancelAllOf(*this);
  for (const auto& component : components) {
    component->Invalidate();
    Scene::RemoveFromUpdateLists(*component);
  }
  for (Node* child : children) child->MarkDead();
}

void Node::Detach() {
  std::erase(parent->children, this);
  parent = nullptr;
}

Node* Node::FindBelow(std::string_view wanted, bool onlyActive) const {
  for (Node* child : children) {
    if (child->name == wanted && (!onlyActive || child->activeInHierarchy)) return child;
    if (Node* found = child->FindBelow(wanted, onlyActive)) return found;
  }
  return nullptr;
}

// Takes one step per round: "../panel" goes to the parent, then to its child panel. An empty path
// gives this node, a slash at the end changes nothing, and ".." at the top gives none.
Node* Node::At(std::string_view path) {
  Node* at = this;
  while (at && !path.empty()) {
    const size_t slash = path.find('/');
    const std::string_view step = path.substr(0, slash);
    path = slash == path.npos ? std::string_view() : path.substr(slash + 1);
    if (step == ".") continue;
    if (step == "..") {
      at = at->Parent();
      continue;
    }
    const auto child = std::find_if(at->children.begin(), at->children.end(), [&](Node* c) { return c->name == step; });
    at = child == at->children.end() ? nullptr : *child;
  }
  return at;
}

Node* Node::Parent() const { return parent == &Scene::Root() || parent == &Scene::Inactive() ? nullptr : parent; }

void Node::SetParent(Node* newParent, Keep keep) {
  Node& to = newParent ? *newParent : Scene::Root();
  if (!parent || parent == &to || to.IsBelow(*this)) return;  // what was destroyed goes nowhere any more
  // The old place is copied before the node is cut loose, since World() returns the cache itself,
  // which is computed afresh under the new parent.
  const Placement oldWorld = World();
  const Quaternion oldRotation = keep == Keep::WorldPlace ? WorldRotation() : Quaternion{};
  Detach();
  parent = &to;
  to.children.push_back(this);
  Moved();
  if (keep == Keep::WorldPlace) {
    // World rotation is the parent's times the node's own, so the new parent's is taken off on the
    // left. Rotation and scale can be written directly because Moved() has already run and
    // SetPosition runs it again.
    rotation = to.WorldRotation().Back() * oldRotation;
    scale = Divide(WorldScale(oldWorld), WorldScale(to.World()));
    SetPosition(to.ToLocal(oldWorld.origin));
  }
  // With WorldPlace, SetPosition has just fitted the box's place to the new anchors, so the layout
  // keeps the position; with LocalPlace the place stays and the position follows it.
  if (box) LayOut();
  if (to.activeInHierarchy && active && !activeInHierarchy) Activate();
  if (!to.activeInHierarchy && activeInHierarchy) Deactivate();
}

int Node::SiblingIndex() const {
  return static_cast<int>(std::find(parent->children.begin(), parent->children.end(), this) - parent->children.begin());
}

void Node::SetSiblingIndex(int index) {
  if (!parent) return;
  auto& siblings = parent->children;
  const auto from = siblings.begin() + SiblingIndex();
  // The index is clamped, so 1 << 30 means last. With A B C D, moving A to 2 rotates the first
  // three and gives B C A D; moving D to 1 gives A D B C.
  const auto to = siblings.begin() + std::clamp(index, 0, static_cast<int>(siblings.size()) - 1);
  if (from < to) std::rotate(from, from + 1, to + 1);
  if (to < from) std::rotate(to, from, from + 1);
}

bool Node::IsBelow(const Node& ancestor) const {
  for (const Node* node = this; node; node = node->parent) {
    if (node == &ancestor) return true;
  }
  return false;
}

void Node::SetActive(bool newActive) {
  if (active == newActive) return;
  active = newActive;
  // Under an inactive parent only the switch changes; Activate reads it when the parent's turn
  // comes.
  if (!parent || !parent->activeInHierarchy) return;
  active ? Activate() : Deactivate();
}

// Everything is created before anything is enabled. Callbacks may deactivate nodes again, move or destroy them.
void Node::Activate() {
  // Hooks may push onto turning and make it grow, so the passes go by index and not by iterator. A
  // nested call works above this one's entries and cuts the list back to where it began.
  const size_t first = turning.size();
  const auto gather = [](Node& node, auto& self) -> void {
    node.activeInHierarchy = true;
    for (const auto& component : node.components) turning.push_back(component.get());
    for (Node* child : node.children) {
      if (child->active) self(*child, self);
    }
  };
  gather(*this, gather);
  const size_t last = turning.size();
  for (size_t i = first; i < last; ++i) {
    Component& component = *turning[i];
    if (component.created || !component.IsAlive() || !component.node->activeInHierarchy) continue;
    component.created = true;
    if (const auto hook = component.componentClass->created) Guard(component.node, [&] { hook(component); });
  }
  for (size_t i = first; i < last; ++i) {
    if (turning[i]->IsAlive() && turning[i]->node->activeInHierarchy) turning[i]->node->Enable(*turning[i]);
  }
  turning.resize(first);
}

// The whole subtree is inactive before anything is notified.
void Node::Deactivate() {
  const size_t first = turning.size();
  const auto gather = [](Node& node, auto& self) -> void {
    node.activeInHierarchy = false;
    if (std::exchange(node.hasSteplets, false)) Steplets::StopAllOf(node);
    for (const auto& component : node.components) turning.push_back(component.get());
    for (Node* child : node.children) {
      if (child->activeInHierarchy) self(*child, self);
    }
  };
  gather(*this, gather);
  for (size_t i = first, last = turning.size(); i < last; ++i) {
    // If a hook has made the node active again, a component not yet disabled stays enabled and
    // hears nothing.
    if (turning[i]->IsAlive() && !turning[i]->node->activeInHierarchy) turning[i]->node->Disable(*turning[i]);
  }
  turning.resize(first);
}

void Node::Enable(Component& component) {
  if (component.enabled || !component.on || !component.created) return;
  // Flag and lists come before the hook, so a hook that disables its own component again finds a
  // state that Disable can undo.
  component.enabled = true;
  Scene::AddToUpdateLists(component);
  if (const auto hook = component.componentClass->enabled) Guard(this, [&] { hook(component); });
}

void Node::Disable(Component& component) {
  if (!component.enabled) return;
  component.enabled = false;
  Scene::RemoveFromUpdateLists(component);
  if (const auto hook = component.componentClass->disabled) Guard(this, [&] { hook(component); });
}

void Node::Moved() const {
  // An old node has only old nodes below it, so the walk may stop here. World() keeps this rule by
  // refreshing the parent first, and SetParent by marking the node it moves.
  if (worldIsOld) return;
  worldIsOld = true;
  for (const Node* child : children) child->Moved();
}

void Node::SetPosition(Vec3 newPosition) {
  position = newPosition;
  // Kept in step with the position, or the next LayOut would put the node back.
  if (box) box->place = position.Flat() - AnchorPoint();
  Moved();
}

void Node::SetRotation(Quaternion newRotation) {
  rotation = newRotation;
  Moved();
}

void Node::SetScale(Vec3 newScale) {
  scale = newScale;
  Moved();
}

const Placement& Node::World() const {
  if (worldIsOld) {
    const Placement own = Placement::Of(position, rotation, scale);
    world = parent ? parent->World() * own : own;
    worldIsOld = false;
  }
  return world;
}

void Node::SetWorldPosition(Vec3 worldPosition) {
  SetPosition(parent ? parent->ToLocal(worldPosition) : worldPosition);
}

Quaternion Node::WorldRotation() const { return parent ? parent->WorldRotation() * rotation : rotation; }

void Node::SetWorldRotation(Quaternion worldRotation) {
  SetRotation(parent ? parent->WorldRotation().Back() * worldRotation : worldRotation);
}

void Node::StopTweens() {
  if (std::exchange(hasTweens, false)) Tween::CancelAllOf(*this);
  for (Node* child : children) child->StopTweens();
}

// The point of the parent's box that `place` is counted from, in the parent's space.
Vec2 Node::AnchorPoint() const {
  if (!parent || !parent->box) return {};
  const Rect room = parent->box->Area();
  // On one axis, anchors 0 and 1 with pivot 0.5 give 0.5; in a parent's area that begins at -50
  // and is 100 wide, that point lies at 0.
  const Vec2 anchor = box->anchorMin + (box->anchorMax - box->anchorMin) * box->pivot;
  return Vec2{room.x, room.y} + anchor * room.Size();
}

// Needs a box of its own, and the parent laid out first, as it reads the parent's size. A child
// without a box ends the layout on its branch.
void Node::LayOut() {
  const Vec2 room = parent && parent->box ? parent->box->size : Vec2{};
  // Anchors 0 and 1 in a parent 200 wide with extra -20 give 180; equal anchors give just the
  // extra.
  box->size = (box->anchorMax - box->anchorMin) * room + box->extra;
  const Vec2 at = AnchorPoint() + box->place;
  position = {at, position.z};
  Moved();
  for (Node* child : children) {
    if (child->box) child->LayOut();
  }
}

void Node::SetBox(const Box& newBox) {
  if (box) {
    *box = newBox;
  } else {
    box = std::make_unique<Box>(newBox);
  }
  LayOut();
}

void Node::SetSize(Vec2 size) {
  Box changed = box ? *box : Box{};
  const Vec2 room = parent && parent->box ? parent->box->size : Vec2{};
  changed.extra = size - (changed.anchorMax - changed.anchorMin) * room;
  if (!box || changed.extra != box->extra) SetBox(changed);
}

void Node::SetPlace(Vec2 place) {
  if (!box) return SetPosition({place, position.z});
  SetPosition({AnchorPoint() + place, position.z});
  box->place = place;  // to the bit, so that what comes back comes back exactly
}

Component& Node::Add(const ComponentClass& componentClass) {
  Component& made = *components.emplace_back(componentClass.make());
  made.node = this;
  made.componentClass = &componentClass;
  // On an active node the component is created and, if still wanted, enabled before this returns;
  // otherwise it waits for Activate.
  if (activeInHierarchy) {
    made.created = true;
    if (componentClass.created) Guard(this, [&] { componentClass.created(made); });
    if (made.IsAlive() && activeInHierarchy) Enable(made);
  }
  return made;
}

Component* CloneMap::Of(Component* component) const {
  // What lies outside the copied tree is shared, so the reference stays as it is.
  if (!component || !component->Owner().IsBelow(original)) return component;
  const auto& components = component->Owner().components;
  for (size_t i = 0; i < components.size(); ++i) {
    if (components[i].get() == component) return component->Owner().clone->components[i].get();
  }
  return nullptr;
}

}  // namespace Corvana::Engine
