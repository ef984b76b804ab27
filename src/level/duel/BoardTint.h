#pragma once

#include "engine/draw/Material.h"

namespace Corvana::Casual {

class LevelPlay;

// The light that a duel's board lies in: greyed while the opponent plays, with a border in the colour of whose turn it
// is.
class BoardTint {
 public:
  ~BoardTint();
  void Show(float grey, Engine::Colour border);
  void Dress(LevelPlay& level);  // each frame: new pieces come all the time

 private:
  Engine::MaterialRef pieces = std::make_shared<Engine::Material>(), border = std::make_shared<Engine::Material>();
};

}  // namespace Corvana::Casual
