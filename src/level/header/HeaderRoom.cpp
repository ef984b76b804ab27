#include "level/header/HeaderRoom.h"

#include "engine/scene/Node.h"

namespace Corvana::Casual {

COMPONENT(HeaderRoom)

// The board hangs on the middle of the screen, whatever the screen's height.
bool HeaderRoom::Arrange() {
  const Engine::Node* parent = Owner().Parent();
  if (!parent || !parent->GetBox()) return false;
  const Engine::Vec2 size{parent->Size().x, parent->Size().y / 2 - boardTop};
  if (Owner().Size() == size) return false;
  Owner().SetSize(size);
  return true;
}

}  // namespace Corvana::Casual
