#pragma once

#include "foundation/PopUp.h"
#include "level/banners/BannerBehaviour.h"

namespace Corvana::Casual {

// The moves are used up, and a life is gone. The level-failed screen follows.
class BannerYouLostBehaviour : public BannerBehaviour {
 public:
  void Show();
  static void Describe(Binder& b);

 private:
  void OnLeaving() override { popUp.Hide(); }
  Steplet GoOn() override;
  Ref<Node> energyIcon;  // the life
  PopUp popUp{*this, PopUp::Kind::Announced};
};

}  // namespace Corvana::Casual
