// A test with a camera, three canvases and fingers.
#pragma once

#include "engine/draw/Camera.h"
#include "engine/draw/Screen.h"
#include "engine/input/Input.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Image.h"
#include "tests/engine/EngineTest.h"

namespace Corvana::Engine {

class InterfaceTest : public EngineTest {
 protected:
  InterfaceTest() {
    Screen::SetSize({720, 1280});
    Node& eye = Node::Make("camera");
    eye.SetPosition({0, 0, -10});
    camera = &eye.Add<Camera>();
    for (int i = 0; i < 3; ++i) {
      canvases[i] = &Node::Make("Canvas" + std::to_string(i));
      canvases[i]->Add<Canvas>().number = i;
    }
  }

  static Node& Place(const std::string& name, Node& parent, Vec2 at, Vec2 size) {
    Node& node = Node::Make(name, &parent);
    Box box;
    box.place = at;
    box.extra = size;
    node.SetBox(box);
    return node;
  }
  static Node& Picture(const std::string& name, Node& parent, Vec2 at = {}, Vec2 size = {100, 100}) {
    Node& node = Place(name, parent, at, size);
    node.Add<Image>();
    return node;
  }
  static void Tap(Vec2 pixels) {
    Input::FeedDown(pixels);
    Frames(1);
    Input::FeedUp(pixels);
    Frames(1);
  }

  Ref<Camera> camera;
  Ref<Node> canvases[3];
};

constexpr Vec2 kMiddle{360, 640};

}  // namespace Corvana::Engine
