// The two footers that a duel can have: with boosters that are charged and the star gauge, or with boosters that can be
// used a few times. No duel of the game shows one at present.
#pragma once

#include "level/boosters/charge/BoosterButtonBehaviour.h"
#include "level/boosters/duel/GaugeBehaviour.h"

namespace Corvana::Casual {

class Footer2Behaviour : public StagioBaseComponent {
 public:
  void Show();
  void ShowBoosters(const SpriteRef& local, const SpriteRef& remote);
  const BoosterButtonBehaviour& Button(bool ofLocalPlayer) const {
    return ofLocalPlayer ? *localBoosterButton : *remoteBoosterButton;
  }
  GaugeBehaviour& Gauge() const { return *gaugeBehaviour; }
  void ShowCharges(int local, int remote, int gauge);
  static void Describe(Binder& b);

 private:
  Steplet ShowGaugesOfBothSides();

  Ref<Animator> animator;
  Ref<BoosterButtonBehaviour> localBoosterButton, remoteBoosterButton;
  Ref<GaugeBehaviour> gaugeBehaviour;                             // fired for the side whose turn it is
  Ref<GaugeBehaviour> localGaugeBehaviour, remoteGaugeBehaviour;  // one of each side, where the layout has them
};

class FooterBBehaviour : public StagioBaseComponent {
 public:
  void ShowBoosters(const SpriteRef& local, const SpriteRef& remote);
  static void Describe(Binder& b);

 private:
  Ref<BoosterButtonFixedBehaviour> localBoosterButton, remoteBoosterButton;
  Ref<Image> localBoosterImage, remoteBoosterImage;
};

// They come into the running duel, with the boosters that its sides have brought.
Footer2Behaviour& AttachFooterChargeBooster();
FooterBBehaviour& AttachFooterFixedBooster();

}  // namespace Corvana::Casual
