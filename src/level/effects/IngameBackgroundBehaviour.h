#pragma once

#include <string>
#include <vector>

#include "engine/draw/SpriteRenderer.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// The picture behind the board. Every ten levels have another place (tools/backdrops draws them), and each of the daily
// basket has its own.
class IngameBackgroundBehaviour : public StagioBaseComponent {
 public:
  void Created();
  static void Describe(Binder& b);

 private:
  std::vector<std::string> pictures;
  Ref<SpriteRenderer> sky;  // what lies above the board, in front of the pieces that are to come
};

}  // namespace Corvana::Casual
