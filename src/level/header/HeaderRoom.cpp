#include "level/header/HeaderRoom.h"

#include <algorithm>

#include "engine/scene/Node.h"

namespace Corvana::Casual {

COMPONENT(HeaderRoom)

void HeaderRoom::Describe(Engine::Binder& b) {
  FIELDS(HeaderRoom, boardTop, madeFor);
  OPTIONAL_FIELDS(HeaderRoom, left, between, right);
}

// The board hangs on the middle of the screen, whatever the screen's height.
bool HeaderRoom::Arrange() {
  const Engine::Node* parent = Owner().Parent();
  if (!parent || !parent->GetBox()) return false;
  const float height = parent->Size().y / 2 - boardTop;
  const float scale = std::clamp(height / madeFor, 0.1f, 1.0f);
  const Engine::Vec2 size{parent->Size().x / scale, height / scale};
  if (Owner().Size() == size) return false;
  Owner().SetScale(scale);
  Owner().SetSize(size);
  if (between) {
    for (const auto& side : {left, right}) side->SetScale(ScaleOfSides());
  }
  return true;
}

// As large as on a screen that has room for everything, if they can be: beside the middle, and above the board.
float HeaderRoom::ScaleOfSides() const {
  const Engine::Vec2 room = Owner().Size(), side = left->Size();
  const float widest = (room.x - between->Size().x) / 2 / side.x;
  return std::max(1.0f, std::min({1 / Owner().Scale().x, widest, room.y / side.y}));
}

}  // namespace Corvana::Casual
