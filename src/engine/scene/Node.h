// The tree of everything in the game: screens, pieces, effects. A node has a name, a place, children in their drawing
// order, and components. The scene owns all nodes; code that keeps one keeps a Ref<Node>.
#pragma once

#include <memory>
#include <span>
#include <string>
#include <string_view>
#include <typeinfo>
#include <vector>

#include "engine/base/Life.h"
#include "engine/base/Maths.h"
#include "engine/scene/Box.h"
#include "engine/scene/Component.h"

namespace Corvana::Engine {

enum class Keep { WorldPlace, LocalPlace };

class Node final : public Trackable {
 public:
  // --- Making and ending. Without a parent a node stands at the top of the scene.
  static Node& Make(std::string name, Node* parent = nullptr);
  // A copy with everything below it: placements, components, fields. References inside the copy point into the copy.
  // Its name gets "(Clone)" behind it. It is created and enabled before this returns, still without a parent of its
  // own.
  Node& Copy() const;
  // Gone at once for every Ref, look-up and update; what stands on it is notified at the end of the frame.
  void Destroy();

  // --- Names and look-up
  const std::string& Name() const { return name; }
  void SetName(std::string newName) { name = std::move(newName); }
  Node* FindBelow(std::string_view name, bool onlyActive = false) const;  // children before later siblings
  Node* At(std::string_view path);  // "panel/title", "." itself, ".." the parent; none if there is no such node

  // --- The tree
  Node* Parent() const;
  std::span<Node* const> Children() const { return children; }
  void SetParent(Node* parent, Keep keep = Keep::WorldPlace);  // as its last child
  int SiblingIndex() const;
  void SetSiblingIndex(int index);
  void ToFront() { SetSiblingIndex(1 << 30); }  // last of its siblings, drawn above them
  void ToBack() { SetSiblingIndex(0); }
  bool IsBelow(const Node& ancestor) const;  // a node is below itself

  // --- Active or not
  bool IsActive() const { return active; }  // its own switch
  bool IsActiveInHierarchy() const { return activeInHierarchy; }
  void SetActive(bool active);

  // --- Place, in the parent's space and in the world
  Vec3 Position() const { return position; }
  Quaternion Rotation() const { return rotation; }
  Vec3 Scale() const { return scale; }
  void SetPosition(Vec3 position);
  void SetRotation(Quaternion rotation);
  void SetScale(Vec3 scale);
  void SetScale(float scale) { SetScale({scale, scale, 1}); }
  const Placement& World() const;
  Vec3 WorldPosition() const { return World().origin; }
  void SetWorldPosition(Vec3 position);
  Quaternion WorldRotation() const;
  void SetWorldRotation(Quaternion rotation);
  Vec3 ToWorld(Vec3 localPoint) const { return World().Point(localPoint); }
  Vec3 ToLocal(Vec3 worldPoint) const { return World().Undo(worldPoint); }

  void StopTweens();  // of this node and of all below it, without their end callbacks

  // --- The box of an interface node; others have none.
  const Box* GetBox() const { return box.get(); }
  void SetBox(const Box& box);  // also gives a box to a node without one; lays out what hangs on it
  void SetSize(Vec2 size);      // whatever the anchors
  void SetPlace(Vec2 place);    // the position seen from the anchors
  Vec2 Size() const { return box ? box->size : Vec2{}; }

  // --- Components
  template <class T>
  T& Add();
  Component& Add(const ComponentClass& componentClass);
  template <class T>
  T* Get() const;  // of this class, derived from it, or carrying this interface
  template <class T>
  T* GetBelow(bool onlyActive = false) const;  // on this node or the first one below it
  template <class T>
  T* GetAbove() const;  // on this node or the nearest ancestor
  template <class T>
  void Each(auto&& use, bool onlyActive = false) const;  // on this node and all below it, in tree order
  std::span<const std::unique_ptr<Component>> Components() const { return components; }

  // --- For the engine's own parts
  void NoteSteplets() { hasSteplets = true; }
  void NoteTweens() { hasTweens = true; }
  uint32_t Age() const { return age; }  // grows with each node made: settles what is drawn first between equals

 private:
  friend class Component;
  friend class Scene;
  friend class CloneMap;

  Node();
  ~Node() override;
  static Node& MakeInactive(std::string name, Node& parent);
  Node& CopyTree(Node& parent, const std::string& name) const;
  void CopyFields(const Node& original, const CloneMap& clones);
  void Activate();
  void Deactivate();
  void Enable(Component& component);
  void Disable(Component& component);
  void MarkDead();
  void Detach();
  void Moved() const;
  void LayOut();
  Vec2 AnchorPoint() const;

  std::string name;
  Node* parent = nullptr;
  std::vector<Node*> children;
  std::vector<std::unique_ptr<Component>> components;
  std::unique_ptr<Box> box;
  Vec3 position;
  Quaternion rotation;
  Vec3 scale{1, 1, 1};
  mutable Placement world;
  mutable bool worldIsOld = true;  // then it is old for everything below, too
  bool active = true;
  bool activeInHierarchy = false;
  bool hasSteplets = false;
  bool hasTweens = false;
  uint32_t age;
  mutable Node* clone = nullptr;  // while it is being copied: its copy
};

class CloneMap {
 public:
  explicit CloneMap(const Node& original) : original(original) {}
  Node* Of(Node* node) const { return node && node->IsBelow(original) ? node->clone : node; }
  Component* Of(Component* component) const;

 private:
  const Node& original;
};

// --- How it works ---------------------------------------------------------------------------------------------------

template <class T>
T& Node::Add() {
  return static_cast<T&>(Add(ComponentClass::Of<T>()));
}

template <class T>
T* Node::Get() const {
  for (const auto& component : components) {
    if constexpr (std::derived_from<T, Component>) {
      if (typeid(*component) == typeid(T)) return static_cast<T*>(component.get());
    }
    if (T* found = dynamic_cast<T*>(component.get())) return found;
  }
  return nullptr;
}

template <class T>
T* Node::GetBelow(bool onlyActive) const {
  if (onlyActive && !activeInHierarchy) return nullptr;
  if (T* found = Get<T>()) return found;
  for (const Node* child : children) {
    if (T* found = child->GetBelow<T>(onlyActive)) return found;
  }
  return nullptr;
}

template <class T>
T* Node::GetAbove() const {
  for (const Node* node = this; node; node = node->parent) {
    if (T* found = node->Get<T>()) return found;
  }
  return nullptr;
}

template <class T>
void Node::Each(auto&& use, bool onlyActive) const {
  if (onlyActive && !activeInHierarchy) return;
  for (size_t i = 0; i < components.size(); ++i) {
    if (T* found = dynamic_cast<T*>(components[i].get())) use(*found);
  }
  for (size_t i = 0; i < children.size(); ++i) children[i]->Each<T>(use, onlyActive);
}

}  // namespace Corvana::Engine
