#pragma once

#include <memory>

#include "engine/assets/Library.h"
#include "engine/draw/Sprite.h"

namespace Corvana::Engine {

// Knows every sprite by its name, and needs no window.
class NamedSprites : public AssetSource {
 public:
  std::shared_ptr<const void> Load(const std::type_info& kind, std::string_view name) override {
    if (kind != typeid(Sprite)) return nullptr;
    auto sprite = std::make_shared<Sprite>();
    sprite->name = name;
    return sprite;
  }
};

}  // namespace Corvana::Engine
