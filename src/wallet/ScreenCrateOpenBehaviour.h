#pragma once

#include <vector>

#include "engine/motion/Animator.h"
#include "engine/text/Label.h"
#include "engine/ui/Image.h"
#include "foundation/PopUp.h"
#include "wallet/Wallet.h"

namespace Corvana::Casual {

// One card of a crate: gems, or a charge booster.
class CrateCardBehaviour : public StagioBaseComponent {
 public:
  void ConfigureCoins(int amount);
  void ConfigureBooster(const struct BoosterType& boosterType, int amount);
  void Hide() { Owner().SetActive(false); }
  static void Describe(Binder& b);

 private:
  void ShowLabel(int amount, bool isCoins);

  Ref<Node> typeIsBooster, typeIsOther, coinsArt, labelRound, labelRect;
  Ref<Image> boosterArt;
};

// Pays a crate's gems, and its items as charge boosters; nothing else of it. The crate falls, and its cards are dealt.
class ScreenCrateOpenBehaviour : public StagioBaseComponent {
 public:
  bool UnpackCrate(const Crate& crate, const Wallet::Mark& mark = nullptr);  // false if the wallet can't pay
  void OnClickButtonOK() { popUp.Hide(); }
  static void Describe(Binder& b);

 private:
  static void AddChargeBoosters(const Crate& crate);
  void FillSummary(const Crate& crate);
  Steplet UnpackCrateRoutine(Crate crate);

  Ref<Animator> crateAnimator, summaryAnimator;
  Ref<Image> crateFrontLabel;
  std::vector<Ref<CrateCardBehaviour>> summaryCards;
  float screenAppearWaitTime = 0.33f, crateFallWaitTime = 1.16f;
  PopUp popUp{*this, {.isAnnounced = false, .showSound = "sfx-crate-unpack-button-open", .hideSound = ""}};
};

// A bubble that tells what a gift holds that can't be collected yet. A line with an empty text is left out.
class CrateToolTipBehaviour : public StagioBaseComponent {
 public:
  void Show(Vec3 position, const std::string& coinsText, const std::string& boostersText);
  static void Describe(Binder& b);

 private:
  Ref<Animator> animator;
  Ref<Label> coinsLine, boostersLine;
};

// The stars that were won with one match, out of 280. When it is full it begins again.
class ButtonStarCrateBehaviour : public StagioBaseComponent {
 public:
  Ref<Node> star;  // where stars land

  void Draw(class PlayerNpcMatch* match);  // without one it isn't shown
  void DrawCurrentMatch();                 // else the one visited last
  void ReceiveStar();
  static void Describe(Binder& b);

 private:
  void DrawGauge();
  Steplet ResetCrate();

  Ref<Animator> animator;
  Ref<Image> fill;
  Ref<Label> text;
  Ref<class PlayerNpcMatch> playerNpcMatch;
  StepletHandle reset;
};

}  // namespace Corvana::Casual
