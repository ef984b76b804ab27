// A picture that comes in several colours: <PieceSpriteBehavior name="balloon-#"/> shows "balloon-3" on a green piece.
#pragma once

#include <string>

#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

class PieceSpriteBehavior : public StagioBaseComponent {
 public:
  void Show(int color);  // on the renderer beside it

  // "#" becomes the colour's number, or `neutral` where there is no colour.
  static std::string NameOf(std::string pattern, int color, const std::string& neutral);
  static void Describe(Binder& b);

 private:
  std::string name;
  std::string neutral = "neutral";
};

}  // namespace Corvana::Casual
