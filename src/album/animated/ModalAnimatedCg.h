#pragma once

#include "album/animated/AnimCgDetails.h"
#include "foundation/PopUp.h"

namespace Corvana::Casual {

// Shows a piece that an event has paid: first the picture without it, and then how it is uncovered.
class ModalAnimatedCg : public StagioBaseComponent {
 public:
  static bool Open(const AnimCgPiece& piece);  // false while another one is shown
  void OnCloseButtonClick();
  static void Describe(Binder& b);

 private:
  void Show(const AnimCgPiece& piece);
  Steplet Reveal(AnimCgPiece piece);

  Ref<AnimCgDetails> animCgDetails;
  Ref<Node> closeButton;
  PopUp popUp{*this, {.afterwards = PopUpStyle::Afterwards::Destroy}};
};

}  // namespace Corvana::Casual
