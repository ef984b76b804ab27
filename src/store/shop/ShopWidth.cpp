#include "store/shop/ShopWidth.h"

#include <algorithm>

#include "engine/scene/Node.h"

namespace Corvana::Casual {

COMPONENT(ShopWidth)

namespace {

constexpr float kMadeFor = 720, kLargest = 1.25f;

}  // namespace

bool ShopWidth::Arrange() {
  const Engine::Node* parent = Owner().Parent();
  if (!parent || !parent->GetBox()) return false;
  const float scale = std::clamp(parent->Size().x / kMadeFor, 1.0f, kLargest);
  const Engine::Vec2 size = parent->Size() / scale;
  if (Owner().Size() == size) return false;
  Owner().SetScale(scale);
  Owner().SetSize(size);
  return true;
}

}  // namespace Corvana::Casual
