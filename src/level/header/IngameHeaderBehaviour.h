// The top of the screen in a single-player level: the moves left, the score, the gauge with its three stars, up to two
// targets, and the person whom the player is getting to know.
#pragma once

#include "board/ILevelPlayObserver.h"
#include "engine/motion/Tween.h"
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

  LevelTargetBehaviour* GetLevelTargetBehaviour(std::string_view longTag) const;  // none if no slot shows it
  Vec3 MovesPosition() const { return movesText->Owner().WorldPosition(); }

  void OnMove(const Hit&) override { UpdateMoves(); }
  void OnMovesPerTurnChanged(int) override { UpdateMoves(); }
  void OnPointsAdded(bool, int totalPlayerScore) override { totalScore = totalPlayerScore; }

  void Created();
  void Update();
  void Destroyed();
  static void Describe(Binder& b);

 private:
  void PlaceStars();
  void ShowScore(float score);
  void LightStars(int score);

  Ref<Animator> animator, movesAnimator, objectiveAnimator, movesText, scoreText, gaugeAnimator;
  Ref<Image> imageGauge;
  Ref<Node> gaugeTip;  // a light where the gauge ends
  Ref<GaugeStarBehaviour> star1, star2, star3;
  Ref<LevelTargetBehaviour> target1, target2;

  LevelPlay* levelPlay = nullptr;
  float gaugeMax = 1;       // the score at which the gauge is full
  int totalScore = 0;       // in the level
  int animationTarget = 0;  // where the gauge goes
  int visibleScore = 0;     // where it is
  int starsLit = 0;
  Tween scoreGaugeAnim;
};

}  // namespace Corvana::Casual
