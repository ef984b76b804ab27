// What makes a node do something. A component class names its fields in Describe and registers itself in its source
// file with COMPONENT(Class); templates and Node::Add make it by that name, which no other may have.
//
// The engine calls the operations below, those that a class declares itself, in this order:
//   Created    once, inside the call that made or first activated the node; references are already set
//   Enabled    each time the node (with all its ancestors) becomes active and the component is switched on
//   Started    once, before its first Update, after everything made in the same frame was created
//   FixedUpdate, Update, LateUpdate    on each fixed step, each frame, and after the frame's tweens and clips
//   Disabled   the counterpart of Enabled
//   Destroyed  once, at the end of the frame in which the node was destroyed, if it was ever created
#pragma once

#include <string_view>
#include <type_traits>
#include <typeinfo>

#include "engine/base/Describe.h"
#include "engine/base/Life.h"
#include "engine/scene/Steplet.h"

namespace Corvana::Engine {

class Layout;
class Node;
class Renderer;
class Surrounding;
struct ComponentClass;

class Component : public Trackable {
 public:
  Component() = default;
  Component(const Component&) = delete;
  Component& operator=(const Component&) = delete;

  Node& Owner() const { return *node; }
  const ComponentClass& Class() const { return *componentClass; }

  bool IsOn() const { return on; }
  void SetOn(bool on);  // the component's own switch, beside the node's
  bool IsEnabled() const { return enabled; }

  // Does nothing on an inactive node.
  StepletHandle StartSteplet(Steplet steplet);

  static void Describe(Binder&) {}

  void Created() {}
  void Enabled() {}
  void Started() {}
  void FixedUpdate() {}
  void Update() {}
  void LateUpdate() {}
  void Disabled() {}
  void Destroyed() {}
  void Paused(bool paused) { (void)paused; }  // the app went to the background or came back
  void Focused(bool focused) { (void)focused; }

 private:
  friend class Node;
  friend class Scene;
  friend struct ComponentClass;

  Node* node = nullptr;
  const ComponentClass* componentClass = nullptr;
  bool on = true;
  bool created = false;
  bool enabled = false;
  bool started = false;
  int slots[4] = {-1, -1, -1, -1};  // where the scene's lists hold it
};

// What the engine knows of a component class.
struct ComponentClass {
  using Hook = void (*)(Component&);
  using FlagHook = void (*)(Component&, bool);

  std::string_view name;
  Component* (*make)();
  const Binder* binder;
  const std::type_info* type;
  // None where the class doesn't declare the operation.
  Hook created, enabled, started, fixedUpdate, update, lateUpdate, disabled, destroyed;
  FlagHook paused, focused;
  bool isRenderer, isSurrounding, isLayout;  // what drawing looks for

  static const ComponentClass* Find(std::string_view name);
  static const ComponentClass& Register(const ComponentClass& made);
  template <class T>
  static const ComponentClass& Of();
};

#define COMPONENT(T) [[maybe_unused]] static const auto& registered##T = ::Corvana::Engine::ComponentClass::Of<T>();

// --- How it works ---------------------------------------------------------------------------------------------------

namespace Details {

// A class declares an operation when the name no longer means Component's own.
#define HOOK(member, Name)                                                         \
  if constexpr (!std::is_same_v<decltype(&T::Name), decltype(&Component::Name)>) { \
    made.member = [](Component& component) { static_cast<T&>(component).Name(); }; \
  }
#define FLAG_HOOK(member, Name)                                                                   \
  if constexpr (!std::is_same_v<decltype(&T::Name), decltype(&Component::Name)>) {                \
    made.member = [](Component& component, bool flag) { static_cast<T&>(component).Name(flag); }; \
  }
template <class T>
ComponentClass DescribeComponent(std::string_view name) {
  ComponentClass made{};
  made.name = name;
  made.make = []() -> Component* { return new T; };
  made.binder = &Binder::Of<T>();
  made.type = &typeid(T);
  HOOK(created, Created)
  HOOK(enabled, Enabled)
  HOOK(started, Started)
  HOOK(fixedUpdate, FixedUpdate)
  HOOK(update, Update)
  HOOK(lateUpdate, LateUpdate)
  HOOK(disabled, Disabled)
  HOOK(destroyed, Destroyed)
  FLAG_HOOK(paused, Paused)
  FLAG_HOOK(focused, Focused)
  made.isRenderer = std::is_base_of_v<Renderer, T>;
  made.isSurrounding = std::is_base_of_v<Surrounding, T>;
  made.isLayout = std::is_base_of_v<Layout, T>;
  return made;
}
#undef HOOK
#undef FLAG_HOOK

std::string_view ClassName(const std::type_info& type);  // without its namespaces

}  // namespace Details

template <class T>
const ComponentClass& ComponentClass::Of() {
  static const ComponentClass& registered = Register(Details::DescribeComponent<T>(Details::ClassName(typeid(T))));
  return registered;
}

}  // namespace Corvana::Engine
