#pragma once

#include "engine/ui/ScrollView.h"

namespace Corvana::Casual {

// A scroll view that fingers don't move until code thaws it: SetStatic(false).
class StaticScrollRectBehaviour : public Engine::ScrollView {
 public:
  StaticScrollRectBehaviour() { isFrozen = true; }
  bool IsStatic() const { return isFrozen; }
  void SetStatic(bool isStatic) { isFrozen = isStatic; }
  void SetOnDragAction(std::function<void()> onDragAction) { dragged.Add(this, std::move(onDragAction)); }
};

}  // namespace Corvana::Casual
