#pragma once

#include "level/banners/BannerBehaviour.h"

namespace Corvana::Casual {

// The moves are used up, and a life is gone. The level-failed screen follows.
class BannerYouLostBehaviour : public BannerBehaviour {
 public:
  void Show();
  static void Describe(Binder& b);

 private:
  Steplet GoOn() override;
  Ref<Node> energyIcon;  // the life
};

}  // namespace Corvana::Casual
