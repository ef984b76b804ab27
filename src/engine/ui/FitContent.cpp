/*
 * Asks the content for its size within a width and gives that size to the node's box. If the width
 * is fitted too, the content may use up to widest, or any width when that is 0. Otherwise the
 * present width stays and only the height follows.
 */
#include "engine/ui/FitContent.h"

#include <algorithm>

#include "engine/scene/Node.h"
#include "engine/scene/Sized.h"

namespace Corvana::Engine {

COMPONENT(FitContent)

void FitContent::Describe(Binder& b) { FIELDS(FitContent, wide, tall, widest, least); }

Vec2 FitContent::Wanted(float width) const {
  if (const Sized* own = Owner().Get<Sized>()) return own->SizeWithin(width);
  for (const Node* child : Owner().Children()) {
    const Sized* content = child->IsActive() && child->GetBox() ? child->Get<Sized>() : nullptr;
    if (!content) continue;
    const Box& box = *child->GetBox();
    // A stretched child with extra.x -40 leaves a margin of 40: in a width of 300 its text gets
    // 260, and the 40 are added again.
    const Vec2 margin{box.anchorMin.x < box.anchorMax.x ? -box.extra.x : 0,
                      box.anchorMin.y < box.anchorMax.y ? -box.extra.y : 0};
    return content->SizeWithin(width - margin.x) + margin;
  }
  return Owner().Size();
}

bool FitContent::Arrange() {
  const Vec2 now = Owner().Size();
  const Vec2 wanted = Wanted(!wide ? now.x : widest > 0 ? widest : Sized::kUnlimited);
  const Vec2 size{wide ? std::max(least.x, widest > 0 ? std::min(widest, wanted.x) : wanted.x) : now.x,
                  tall ? std::max(least.y, wanted.y) : now.y};
  // Tiny differences count as no change, so that the rounds of Layout::Now can end.
  if ((size - now).Length() < 0.01f) return false;
  Owner().SetSize(size);
  return true;
}

}  // namespace Corvana::Engine
