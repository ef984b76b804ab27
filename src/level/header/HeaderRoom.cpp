#include "level/header/HeaderRoom.h"

#include <algorithm>

#include "engine/scene/Node.h"

namespace Corvana::Casual {

COMPONENT(HeaderRoom)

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
  return true;
}

}  // namespace Corvana::Casual
