#pragma once

#include "album/animated/AnimCgCover.h"
#include "album/animated/AnimatedCgManager.h"
#include "engine/motion/Animator.h"
#include "engine/motion/Tween.h"
#include "engine/text/Label.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/video/VideoPlayer.h"

namespace Corvana::Casual {

// One animated picture at large: the film under its cover, how much is uncovered, what all of it pays, and the button
// that buys a piece. A complete picture plays, with its sound. It stands in the album and in the pop-up for won pieces.
class AnimCgDetails : public StagioBaseComponent {
 public:
  void Setup(const AnimCg& cg);              // at once; it may lack pieces that the player already has
  void ShowPiece(const AnimCgPiece& piece);  // just bought or won
  void ResetVideo();                         // when it goes out of sight
  void OnClickButton();

  void Created();
  void Update();
  static void Describe(Binder& b);

 private:
  void Show(const AnimCg& cg);
  void ShowReward();
  void StartFilm();
  void FillBar(int from, int to);
  void ShowRefund(const AnimCgPiece& piece);
  Steplet DelayedPieceReset();

  Ref<VideoPlayer> animCgVideoPlayer;
  Ref<AnimCgCover> cover;
  Ref<Image> still;  // in place of the film, until its first picture is there
  Ref<Node> coverFrame, bubbleText, description, completeText, loadingCover, reward, refund;
  Ref<Label> currencyText, progressText, rewardText, refundText;
  Ref<Image> rewardIcon, barFill;
  Ref<Button> button;

  AnimCg shown;
  Tween filling;
  StepletHandle refundReset;
  std::optional<double> filmIsLateAt;  // while it is awaited
};

}  // namespace Corvana::Casual
