// A burst where a piece was: shards, crumbs, a puff. It comes from the pool of its template's name and goes back there
// by itself. Its shards can take the piece's colour: <PieceEffectBehavior seconds="1" debris="cube-shard-#-chunk"/>
#pragma once

#include <functional>
#include <string>
#include <string_view>
#include <vector>

#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

class PieceEffectBehavior : public StagioBaseComponent {
 public:
  // `callback` is called a quarter of a second later.
  static void Explode(std::string_view effect, Vec3 worldPosition, int color = 0, std::function<void()> callback = {});

  static void Describe(Binder& b);

 private:
  void TakeColor(int color);
  Steplet Play(std::string effect, std::function<void()> callback);

  float seconds = 1;
  std::vector<std::string> debris;  // sprites; "#" stands for the colour
  std::string neutral = "neutral";  // and for this, without a colour
};

}  // namespace Corvana::Casual
