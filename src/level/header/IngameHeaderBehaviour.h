// The top of the screen in a single-player level: the moves left, the score, the gauge with its three stars, up to two
// targets, and the person whom the player is getting to know.
#pragma once

#include "board/ILevelPlayObserver.h"
#include "engine/motion/Tween.h"
#include "engine/text/Label.h"
#include "level/header/GaugeStarBehaviour.h"
#include "level/header/LevelTargetBehaviour.h"

namespace Corvana::Casual {

class LevelPlay;

class IngameHeaderBehaviour : public StagioBaseComponent, public ILevelPlayObserver {
 public:
  void Initialize(LevelPlay& newLevelPlay);  // once the level's targets are known
  void Show();
  void Hide();  // but for the picture, which the screen after the level takes over
  void UpdateMoves();
  void SkipGameplay();  // for developers, called each frame by who wants it: three quick taps beside the board win

  LevelTargetBehaviour* GetLevelTargetBehaviour(std::string_view longTag) const;  // none if no slot shows it
  Vec3 MovesPosition() const { return textMoves->Owner().WorldPosition(); }

  void OnMove(const Hit&) override { UpdateMoves(); }
  void OnMovesPerTurnChanged(int) override { UpdateMoves(); }
  void OnPointsAdded(bool, int score) override { totalPlayerScore = score; }

  void Created();
  void Update();
  void Destroyed();
  static void Describe(Binder& b);

 private:
  void PlaceStars();
  float FillFor(float score) const;
  void ShowHeartForStars();
  void GaugeAnimUpdateCallback(float score);
  void LightStars(int score);

  Ref<Animator> animator, movesAnimator, objectiveAnimator, textMoves, textScore, gaugeAnimator;
  Ref<Animator> alienAnimator;  // a decoration; may be none
  Ref<Label> textLevel;
  Ref<Image> imageGauge;
  Ref<Node> gaugeTip;  // a light where the gauge ends
  Ref<GaugeStarBehaviour> star1, star2, star3;
  Ref<GaugeStarBehaviour> dateHeart;  // in place of the stars, on the last level of a story
  Ref<LevelTargetBehaviour> target1, target2;

  LevelPlay* levelPlay = nullptr;
  float gaugeMax = 1;            // the score at which the gauge is full
  int totalPlayerScore = 0;      // in the level
  int animationTargetScore = 0;  // where the gauge goes
  int visibleScore = 0;          // where it is
  int starsLit = 0;
  Tween scoreGaugeAnim;
  double previousClickTime = 0;
  int numberOfClicks = 0;
};

}  // namespace Corvana::Casual
