#pragma once

#include <functional>

#include "engine/motion/Animator.h"
#include "engine/ui/Image.h"
#include "foundation/PopUp.h"
#include "foundation/StagioBaseComponent.h"
#include "wallet/Crate.h"

namespace Corvana::Casual {

// Grants a gift of hers and unpacks it. False, and the callback never comes, if the wallet can't.
bool OpenAffectionGift(const Crate& crate, std::function<void()> callback = nullptr);

// The picture of the date that ends the current match's story, and her gift. Nothing opens it yet.
class ScreenDateFinishedBehaviour : public StagioBaseComponent {
 public:
  void Show();
  void OnClickButton();

  static void Describe(Binder& b);

 private:
  Steplet ShowRoutine();
  void ShowGift();

  Ref<Animator> buttonAnimator;
  Ref<Image> image;
  bool isGiftShown = false;
  PopUp popUp{*this, {.isAnnounced = false, .showSound = "sfx-ingame-present-thank-you-giggle"}};
};

}  // namespace Corvana::Casual
