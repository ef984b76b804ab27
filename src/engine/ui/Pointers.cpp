/*
 * Turns the touches of each frame into calls to the controls under them. When a finger lands,
 * Begin settles which component it presses and which it may drag, and both stay with it until it
 * lifts or the press gives way to a drag. Move and End then notify those two, wherever the finger
 * is by now. The fingers that are down are kept between frames, while what lies under a point is
 * collected anew for each question.
 */
#include "engine/ui/Pointers.h"

#include <algorithm>

#include "engine/draw/Camera.h"
#include "engine/draw/DrawList.h"
#include "engine/draw/Screen.h"
#include "engine/input/Input.h"
#include "engine/scene/Guard.h"
#include "engine/scene/Scene.h"
#include "engine/ui/CanvasGroup.h"

namespace Corvana::Engine {
namespace {

constexpr float kTapMoves = 12.0f / 720;  // a finger that moves no farther only taps; in widths of the screen

struct Finger {
  int id = 0;
  Vec2 start, last;
  Ref<Component> pressed, dragged;
  bool drags = false;
};

std::vector<Finger> fingers;
DrawList list;  // what lies where; filled anew for each question

// Calls `use` for each thing under a point that takes fingers, the foremost first, until it answers true.
void EachUnder(Vec2 pixels, const std::function<bool(Node&)>& use) {
  Surroundings all;
  if (const Camera* camera = Camera::Main()) all.view = camera->Sight();
  list.Collect(Scene::Root(), all);
  const Vec2 screen{pixels.x / Screen::Size().x, pixels.y / Screen::Size().y};
  list.FromFront([&](const Renderer& renderer, const Surroundings& around) {
    const Touchable* thing = around.takesPointer ? dynamic_cast<const Touchable*>(&renderer) : nullptr;
    if (!thing) return false;
    Node& node = renderer.Owner();
    const Placement& place = node.World();
    // Without width or height there is no way back from the world to the node's own space.
    if (place.right == Vec3{} || place.up == Vec3{}) return false;  // shrunk to nothing
    // The point is taken at the node's own depth, so that the hit is right where things lie at
    // different depths.
    const Vec3 there = around.view.ToWorld(screen, node.WorldPosition().z);
    if (around.clip && !around.clip->Contains(there.Flat())) return false;
    return thing->TakesPointer(node.ToLocal(there).Flat()) && use(node);
  });
}

bool IsInteractable(const Node* node) {
  for (; node; node = node->Parent()) {
    if (const auto* group = node->Get<CanvasGroup>(); group && !group->interactable) return false;
  }
  return true;
}

template <class Handler>
Component* HandlerFor(const Node* node, auto&& suits) {
  // Asked for the touched node and all above it, before any search: under a group that isn't
  // interactable the finger finds no handler, not even one above that group.
  if (!IsInteractable(node)) return nullptr;
  for (; node; node = node->Parent()) {
    for (const auto& component : node->Components()) {
      const Handler* handler = component->IsEnabled() ? dynamic_cast<const Handler*>(component.get()) : nullptr;
      if (handler && suits(*handler)) return component.get();
    }
  }
  return nullptr;
}
Component* PressHandlerFor(const Node* node) {
  return HandlerFor<PressHandler>(node, [](const PressHandler&) { return true; });
}

// What is gone hears nothing more.
template <class Handler>
void Notify(const Ref<Component>& component, void (Handler::*operation)(const Pointer&), const Pointer& pointer) {
  if (!component) return;
  // The handler classes are no bases of Component, so this casts sideways; it holds because
  // HandlerFor picked the component by the same cast.
  Guard(&component->Owner(), [&] { (dynamic_cast<Handler&>(*component).*operation)(pointer); });
}

void Begin(const Pointer& pointer) {
  const Node* node = Pointers::Under(pointer.position);
  Finger finger{pointer.id, pointer.position, pointer.position, {}, {}, false};
  finger.pressed = PressHandlerFor(node);
  // Sought apart from the press: on a button in a scroll view, the button can be pressed while the
  // view is what gets dragged.
  finger.dragged = HandlerFor<DragHandler>(node, [](const DragHandler& handler) { return handler.IsDraggable(); });
  fingers.push_back(finger);
  Notify(finger.dragged, &DragHandler::OnTouched, pointer);
  Notify(finger.pressed, &PressHandler::OnPointerDown, pointer);
}

// A drag begins where the finger's way became too long for a tap, however far it is by this frame.
void Move(Finger& finger, const Pointer& pointer) {
  const float tap = kTapMoves * std::min(Screen::Size().x, Screen::Size().y);
  const Vec2 way = pointer.position - finger.start;
  if (!finger.drags && finger.dragged && way.Length() > tap) {
    finger.drags = true;
    // A drag elsewhere ends the press with an up and no click. If one node handles both, the press
    // goes on beside the drag and may still click.
    if (finger.pressed && &finger.pressed->Owner() != &finger.dragged->Owner()) {
      Notify(finger.pressed, &PressHandler::OnPointerUp, pointer);
      finger.pressed = nullptr;
    }
    // On a screen 720 wide a tap reaches 12 pixels. A finger that went 48 in one frame begins its
    // drag 12 from its start, and the OnDrag that follows brings it to where it is.
    Notify(finger.dragged, &DragHandler::OnBeginDrag, {pointer.id, finger.start + way * (tap / way.Length()), {}});
  }
  if (finger.drags) Notify(finger.dragged, &DragHandler::OnDrag, pointer);
}

void End(const Finger& finger, const Pointer& pointer, bool mayClick) {
  Notify(finger.pressed, &PressHandler::OnPointerUp, pointer);
  // Looked up afresh after the up, so a control that has been hidden or covered by then gets no
  // click. Canceled touches never click.
  if (mayClick && finger.pressed && PressHandlerFor(Pointers::Under(pointer.position)) == finger.pressed.Get()) {
    Notify(finger.pressed, &PressHandler::OnPointerClick, pointer);
  }
  if (finger.drags) Notify(finger.dragged, &DragHandler::OnEndDrag, pointer);
}

}  // namespace

Node* Pointers::Under(Vec2 pixels) {
  Node* foremost = nullptr;
  // Answering true stops the search at the foremost; AllUnder answers false to go on.
  EachUnder(pixels, [&](Node& node) { return foremost = &node, true; });
  return foremost;
}

std::vector<Node*> Pointers::AllUnder(Vec2 pixels) {
  std::vector<Node*> all;
  EachUnder(pixels, [&](Node& node) { return all.push_back(&node), false; });
  return all;
}

void Pointers::Advance() {
  for (const Touch& touch : Input::Touches()) {
    if (touch.phase == TouchPhase::Began) {
      Begin({touch.id, touch.position, {}});
      continue;
    }
    const auto known = std::find_if(fingers.begin(), fingers.end(), [&](const Finger& f) { return f.id == touch.id; });
    // Touches whose beginning wasn't seen here are passed over.
    if (known == fingers.end()) continue;
    const Pointer pointer{touch.id, touch.position, touch.position - known->last};
    known->last = touch.position;
    // Before the end is dealt with, so that a finger which moves and lifts in one frame still
    // begins its drag before it ends it.
    if (pointer.moved != Vec2{}) Move(*known, pointer);
    if (touch.phase != TouchPhase::Ended && touch.phase != TouchPhase::Canceled) continue;
    // Copied, since erasing makes the iterator invalid, and End needs the finger after it has left
    // the list.
    const Finger finger = *known;
    fingers.erase(known);
    End(finger, pointer, touch.phase == TouchPhase::Ended);
  }
}

void Pointers::Clear() {
  // No handler is notified. A finger that stays down is unknown from here on, until it touches
  // anew.
  fingers.clear();
  list = {};
}

}  // namespace Corvana::Engine
