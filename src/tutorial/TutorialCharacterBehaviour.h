// The one who speaks in lessons. The steps tell her what to say and where; two things she does by herself:
//
//   the move reminder   once it is enabled, she stops the level after five idle seconds and tells the moves left
//   the cubed special   after a tap on a lone cube that carries a special, she shows that it takes two
#pragma once

#include <memory>
#include <string>

#include "board/BoardProcessor.h"
#include "engine/motion/Animator.h"
#include "engine/text/Label.h"
#include "engine/ui/Image.h"
#include "foundation/CameraUtil.h"
#include "foundation/StagioBaseComponent.h"
#include "level/play/LevelPlay.h"

namespace Corvana::Casual {

class TutorialCharacterBehaviour : public StagioBaseComponent,
                                   public ILevelPlayObserver,
                                   public IBoardProcessorObserver {
 public:
  void LoadSceneNodes();  // once, when she stands on her canvas
  void SetText(const std::string& text, bool asksForTap = false);

  // --- Where she appears. The first three keep her on the screen.
  void Show(const Tutorial& tutorial);  // below its squares
  void Show();                          // in the middle
  void Show(Vec3 worldPosition);
  void ShowBelowBoard() { Appear({0, -4.5f}); }
  void ShowAboveBoard() { Appear({0, 1.65f}); }
  void ShowHighAboveBoard() { Appear({0, 2.65f}); }
  void Hide();
  void Dismiss();  // the same, and a reminder or hint ends with it
  bool IsVisible() const { return visible; }
  void OnScreenOrientationChanged(ScreenOrientation previous, ScreenOrientation current);

  // --- The move reminder
  void EnableMoveReminder() { moveReminderEnabled = true; }
  void DisableMoveReminder() { moveReminderEnabled = false; }
  void ResetMoveReminderTiming();

  void OnTurnStarted(bool isLocalPlayerTurn) override;
  void OnMove(const Hit&) override;
  void OnProcessingCompleted() override;
  void OnInvalidMove(const Hit& hit) override;
  void OnTurnEnded(bool) override { Dismiss(); }

  void Update();
  void Disabled() { visible = false; }
  static void Describe(Binder& b);

 private:
  void Appear(Vec3 worldPosition);
  void FixPositioning();
  void UseBalloon(bool withCubes);
  Steplet DelayedRestoreTextBalloon();
  void ShowMoveReminder();
  void HideMoveReminder();
  void ShowCubedSpecialHint(const Hit& hit);
  Steplet DelayedHide();

  Ref<Label> uiText;
  Ref<Node> tapToContinueSceneNode, balloon, balloonSpecialCubes;
  Ref<Image> cube1TopImage, cube1FrontImage, cube1SpecialCubedImage, cube2TopImage, cube2FrontImage;
  float handSpacingBottom = 2.8f;  // between a step's squares and her

  LevelPlay* level = nullptr;
  Vec3 defaultPosition;
  bool visible = false;
  StepletHandle delayedHideRoutine;

  bool moveReminderEnabled = false;
  double moveReminderTimeStamp = 0;                     // of the last activity; 0 while it isn't timing
  std::shared_ptr<const LevelPause> moveReminderPause;  // while it is on the screen
  bool removeLockNextFrame = false;                     // the tap that closes it must be no move
};

// What the move reminder and the move-counter step have in common: the level stands still and is dark but for the count
// of moves, for as long as this is held.
std::shared_ptr<const LevelPause> PointAtMoveCount();
void StopPointingAtMoveCount();
bool IsNewSingleTouch();

}  // namespace Corvana::Casual
