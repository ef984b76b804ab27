// Leads the player through the steps of the running level's lesson (LevelPlay::Tutorials). It starts the first open
// step when play begins and whenever the board has settled; the states in states/ present it, and remove it when it is
// done:
//
//   StateTutorialInitialize  ->  StateTutorialTapHint  ->  StateTutorialText, if the step has a finish text
//                            ->  StateTutorialSimpleBoosterSelect  ->  StateTutorialSimpleBoosterSelectTarget
//                            ->  StateTutorialMoveCounter
//
// Where the list of levels has no lesson for rockets, it adds a step for the first special that the player ever makes.
// It stands in the level's world, and ends with the level like everything that it shows.
#pragma once

#include "board/BoardProcessor.h"
#include "foundation/GameStateMachine.h"
#include "foundation/StagioBaseComponent.h"
#include "level/play/Tutorial.h"
#include "tutorial/BoardLock.h"
#include "tutorial/IngameUIMaskBehavior.h"
#include "tutorial/TutorialCharacterBehaviour.h"
#include "tutorial/TutorialHeaderBehaviour.h"

namespace Corvana::Casual {

class LevelPlay;
class SquareMask;

class TutorialRenderer : public StagioBaseComponent, public ILevelPlayObserver, public IBoardProcessorObserver {
 public:
  static bool WantsSpecialPieceStep();

  void Created();
  void Update();  // also while the level is paused
  void Start(const Tutorial& tutorial);
  void CleanUp();

  // --- For the states
  IStateMachine& StateMachine() { return stateMachine; }
  TutorialCharacterBehaviour& Character() const { return *characterBehaviour; }
  TutorialHeaderBehaviour& Header() const { return *tutorialHeader; }
  IngameUIMaskBehavior* MaskUI() const { return maskUI.Get(); }  // none in a level without steps of its own
  void RemoveStep();                                             // the first: it is done
  void FinishTapStep();  // the same, and the last one counts as a completed lesson
  void StartNextStep();  // or lets the player play on
  BoardLock boardLock;   // from the end of a step until the next one shows

  // --- The dark over the board
  void ShowBoardMask();
  void ShowMaskAroundBoard();  // only holes and surroundings are dark
  void HideBoardMask();
  void ResetBoardMask();  // no square is left out any more
  SquareMask* GetSquareMask(BoardPosition position);

  void OnGameStarted() override { StartNextStep(); }
  void OnSpecialCreated(PieceWhorl&) override;
  void OnBooster(int) override { lentCount = 0; }  // now they are the player's
  void OnProcessingCompleted() override;
  void OnGameFinished(bool) override { CleanUp(); }
  void OnUnloadGame() override { CleanUp(); }
  void OnRemotePlayerDisconnected() override { CleanUp(); }

 private:
  void AddSpecialPieceStep();
  void LendBoosters(int boosterId);
  void TakeBoostersBack();

  LevelPlay* level = nullptr;
  GameStateMachine stateMachine;
  Ref<TutorialCharacterBehaviour> characterBehaviour;
  Ref<TutorialHeaderBehaviour> tutorialHeader;
  Ref<IngameUIMaskBehavior> maskUI;
  int lentBooster = 0, lentCount = 0;
  bool footerIsHidden = false;  // until the last step is done
  bool waitingToTriggerSpecialTutorial = false;
};

}  // namespace Corvana::Casual
