#pragma once

#include "level/banners/BannerBehaviour.h"

namespace Corvana::Casual {

// The goal is reached. When the banner leaves, the moves that are left become specials.
class BannerYouWonBehaviour : public BannerBehaviour {
 public:
  void Show();

 private:
  Steplet GoOn() override;
};

}  // namespace Corvana::Casual
