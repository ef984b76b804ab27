#pragma once

#include "characters/PlayerNpcMatches.h"
#include "engine/text/Label.h"
#include "engine/ui/Image.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// The badge on the characters' tab: who was unlocked last and is not yet matched, and how many more are waiting.
class CarouselBottomTabNotificationBehaviour : public StagioBaseComponent, public IPlayerNpcMatchesObserver {
 public:
  void Refresh();
  void Enabled() { StartSteplet(ShowCarouselNotificationWhenReady()); }  // the tabs may come and go
  static void Describe(Binder& b);

 private:
  void OnMatchesAreReady() override { Refresh(); }
  void OnMatchUpdated(PlayerNpcMatch*) override { Refresh(); }  // a new one, too
  Steplet ShowCarouselNotificationWhenReady();

  Ref<Node> badge, numberMask;
  Ref<Image> girlImage, vipOutlineImage;
  Ref<Label> textAmount;
  Colour standardColor, vipColor;
};

}  // namespace Corvana::Casual
