#pragma once

#include "level/banners/BannerBehaviour.h"
#include "level/banners/ObjectiveBehaviour.h"

namespace Corvana::Casual {

// What the level asks for. The game begins when the banner leaves.
class BannerObjectiveBehaviour : public BannerBehaviour {
 public:
  BannerObjectiveBehaviour() : BannerBehaviour(false) {}
  void Show();
  static void Describe(Binder& b);

 private:
  Steplet GoOn() override;
  Ref<ObjectiveBehaviour> objective;
};

}  // namespace Corvana::Casual
