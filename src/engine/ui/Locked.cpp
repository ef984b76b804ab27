/*
 * Greys pictures and texts through one shared material.
 */
#include "engine/ui/Locked.h"

#include "engine/scene/Node.h"
#include "engine/text/Label.h"
#include "engine/ui/Image.h"

namespace Corvana::Engine {

const MaterialRef& LockedMaterial() {
  static const MaterialRef material = [] {
    auto made = std::make_shared<Material>();
    made->saturation = 0.1f;
    made->value = 1.1f;
    return made;
  }();
  return material;
}

void ShowLocked(const Node& node, bool locked) {
  node.Each<Image>([&](Image& image) { image.SetLocked(locked); });
  node.Each<Label>([&](Label& label) {
    if (locked && !label.material) label.material = LockedMaterial();
    // Only the shared grey is taken off again, recognised by its being the same object; a label
    // with a material of its own is left alone both times.
    if (!locked && label.material == LockedMaterial()) label.material = nullptr;
  });
}

}  // namespace Corvana::Engine
