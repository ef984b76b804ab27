// A place in Game for something that a higher floor supplies: a manager, an adapter of the platform, a record. What
// nobody installed reads as none, so that a test installs only what it needs.
//
//   game.AudioEngine.Install(std::make_shared<AudioEngine>());
//   game.CalendarManager.Install({.make = [] { return std::make_shared<CalendarManager>(); },
//                                 .start = &CalendarManager::Load});
//   if (auto* calendar = game.CalendarManager()) calendar->...
#pragma once

#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "engine/base/Errors.h"
#include "foundation/StagioBase.h"

namespace Corvana::Casual {

// How a manager is made when it is first asked for. `make` only constructs it; what reaches for other managers, or
// through Game for the new one itself, belongs into `start`, which runs once it stands in its place.
template <class T>
struct Maker {
  std::function<std::shared_ptr<T>()> make;
  std::function<void(T&)> start = nullptr;
  // Once a frame, and once a fixed step: but only for the slots that Game::Update and FixedUpdate name.
  std::function<void(T&)> update = nullptr, fixedUpdate = nullptr;
};

// Sets a flag while it stands, whatever is thrown meanwhile.
class During {
 public:
  explicit During(bool& flag) : flag(flag) { flag = true; }
  ~During() { flag = false; }
  During(const During&) = delete;

 private:
  bool& flag;
};

class AnyInstalled {
 public:
  AnyInstalled() = default;
  AnyInstalled(const AnyInstalled&) = delete;
  AnyInstalled& operator=(const AnyInstalled&) = delete;
  static void EndAll();  // the newest first, since it may use the older ones to the last

 protected:
  ~AnyInstalled() { std::erase(inOrder, this); }
  virtual void End() = 0;
  static inline std::vector<AnyInstalled*> inOrder;  // of their making
  static inline bool isEnding = false;               // nothing is made any more
};

template <class T>
class Installed : public AnyInstalled {
 public:
  void Install(std::shared_ptr<T> newObject) {
    std::erase(inOrder, this);
    if (newObject) inOrder.push_back(this);
    object = std::move(newObject);
  }
  void Install(Maker<T> newMaker) { maker = std::move(newMaker); }

  T* operator()() {
    if (!object && maker.make && !isEnding) Make();
    return object.get();
  }
  std::shared_ptr<T> Share() { return (*this)() ? object : nullptr; }

  // For Game. They make nothing.
  void Update() {
    if (object && maker.update) maker.update(*object);
  }
  void FixedUpdate() {
    if (object && maker.fixedUpdate) maker.fixedUpdate(*object);
  }

 private:
  void Make() {
    if (isBeingMade) throw GameError("a manager was asked for while it is being made; that belongs into its start");
    {
      const During during(isBeingMade);
      Install(maker.make());
    }
    if (object && maker.start) maker.start(*object);
  }
  void End() override { object = nullptr; }

  std::shared_ptr<T> object;
  Maker<T> maker;
  bool isBeingMade = false;
};

// The same for a component that stands in the scene, on a node known by its name.
template <class T>
class InScene {
 public:
  explicit InScene(std::string_view nodeName) : nodeName(nodeName) {}
  T* operator()() {
    if (!node) node = StagioBase::FindSceneNode(nullptr, nodeName, false);
    return node ? node->template Get<T>() : nullptr;
  }

 private:
  std::string_view nodeName;
  Ref<Node> node;
};

}  // namespace Corvana::Casual
