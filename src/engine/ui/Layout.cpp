/*
 * Runs the Arrange of layouts from the innermost nodes outwards, in rounds that stop as soon as
 * one changes nothing. The frame's pass goes through the three canvases and leaves out groups that
 * are invisible; the pass for a single node includes them, but inactive nodes are left out of
 * both.
 */
#include "engine/ui/Layout.h"

#include "engine/scene/Guard.h"
#include "engine/scene/Node.h"
#include "engine/scene/Scene.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/CanvasGroup.h"

namespace Corvana::Engine {
namespace {

constexpr int kMostRounds = 5;  // outer boxes follow inner ones, and the other way round: so often at the most

bool IsHidden(const Node& node) {
  for (const auto& component : node.Components()) {
    if (!component->Class().isSurrounding || !component->IsEnabled()) continue;
    const auto* group = dynamic_cast<const CanvasGroup*>(component.get());
    if (group && group->alpha <= 0) return true;
  }
  return false;
}

bool ArrangeBelow(Node& node, bool hiddenToo) {
  if (!node.IsActiveInHierarchy() || (!hiddenToo && IsHidden(node))) return false;
  bool changed = false;
  // Children come first, so that a parent measures sizes that are already up to date.
  for (size_t i = 0; i < node.Children().size(); ++i) changed |= ArrangeBelow(*node.Children()[i], hiddenToo);
  for (const auto& component : node.Components()) {
    if (!component->Class().isLayout || !component->IsEnabled()) continue;
    Guard(&node, [&] { changed |= static_cast<Layout&>(*component).Arrange(); });
  }
  return changed;
}

}  // namespace

void Layout::Now(Node& node) {
  for (int round = 0; round < kMostRounds && ArrangeBelow(node, true); ++round) continue;
}

void Layout::Now() {
  // Boxes on a canvas depend on its size, so the canvases are fitted to the screen before anything
  // is arranged.
  Canvas::FitAll();
  for (int number = 0; number < 3; ++number) {
    Canvas* canvas = Canvas::Find(number);
    for (int round = 0; canvas && round < kMostRounds && ArrangeBelow(canvas->Owner(), false); ++round) continue;
  }
}

}  // namespace Corvana::Engine
