#pragma once

#include "foundation/PopUp.h"
#include "level/banners/BannerBehaviour.h"

namespace Corvana::Casual {

// The goal is reached. When the banner leaves, the moves that are left become specials.
class BannerYouWonBehaviour : public BannerBehaviour {
 public:
  void Show();
  static void Describe(Binder& b) { BannerBehaviour::Describe(b); }

 private:
  void OnLeaving() override { popUp.Hide(); }
  Steplet GoOn() override;
  PopUp popUp{*this, PopUp::Kind::Announced};
};

}  // namespace Corvana::Casual
