// Before a duel the player chooses the charge booster that it is played for. One item of the three is open, and leads
// into the search for an opponent; who doesn't own its booster buys one with the same tap.
#pragma once

#include <vector>

#include "engine/motion/Animator.h"
#include "engine/text/Label.h"
#include "engine/ui/Image.h"
#include "foundation/PopUp.h"

namespace Corvana::Casual {

class Arena;
struct BoosterType;

class SelectBoosterItemBehaviour : public StagioBaseComponent {
 public:
  void OnClickButton();  // the item itself
  void OnClickButtonInfo();
  void OnClickButtonPlay();
  void OnClickButtonPayAndPlay();

  void OnBoosterItemSelected(int selectedId);
  void OnHide() { ToNormal(); }
  void Draw();
  static void Describe(Binder& b);

 private:
  const BoosterType& Type() const;
  class ScreenSelectBoosterBehaviour& Screen() const;
  void ToNormal();

  int boosterId = 1;
  Ref<Animator> animator;
  Ref<Image> art;
  Ref<Node> amountBadge, price;            // how many there are, or what one costs
  Ref<Node> playButton, payAndPlayButton;  // likewise
  Ref<Node> info;                          // what it does
  Ref<Label> textPrice, textPriceButton, textAvailable, textInfo;
  bool isSelected = false;
};

class ScreenSelectBoosterBehaviour : public StagioBaseComponent {
 public:
  void Show(const Arena& arena);  // of the duel that is to be played
  void OnClickButtonBack();
  void Select(int boosterId);
  void Play(const BoosterType& booster);  // seeks an opponent
  static void Describe(Binder& b);

 private:
  Steplet SelectLastUsed();
  bool Hide();  // false if it is hidden already

  std::vector<Ref<SelectBoosterItemBehaviour>> items;
  const Arena* duelArena = nullptr;
  PopUp popUp{*this, {.appearDelay = 0.3, .afterwards = PopUp::Afterwards::Deactivate}};
};

}  // namespace Corvana::Casual
