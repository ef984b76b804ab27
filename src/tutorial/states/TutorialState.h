// What the states of the TutorialRenderer have in common. Each hears the running level while it lives, and takes away
// in Exit all that it has shown, however it is left. Changing to another state ends it: that comes last.
#pragma once

#include <memory>
#include <string>
#include <string_view>

#include "foundation/IStateMachine.h"
#include "foundation/adapters/IMetricsEngine.h"
#include "level/play/LevelPlay.h"
#include "tutorial/TutorialRenderer.h"

namespace Corvana::Casual {

class TutorialState : public StagioBase, public IState, public ILevelPlayObserver {
 public:
  TutorialState(TutorialRenderer& renderer, Tutorial tutorial);

 protected:
  template <class State>
  void ChangeTo() {
    renderer.StateMachine().ChangeState(std::make_shared<State>(renderer, tutorial));
  }
  void ChangeToIdle();
  bool HasLasted(double seconds) const;

  // Empty where the step has none.
  std::string SelectText() const { return TextFor("select"); }
  std::string FinishText() const { return TextFor("finish"); }

  // A special is made where its group was tapped, so the step after it marks each square where it may come to lie.
  bool StartsMove(BoardPosition position) const;
  void BrightenSquares();                             // those of the step; of its "S" only the ones that start a move
  std::optional<BoardPosition> HandPosition() const;  // the step's own, or else its first square that starts a move

  void TapWithHand(BoardPosition position);  // slowly, on and on
  void TapWithHand(Vec3 worldPosition);
  void HideCharacterMaskAndHand();

  // --- Metrics and analytics
  void ReportProgression(MetricsProgression status) const;
  void ReportTutorialStep() const;                             // as the steps of duels do
  bool LogLessonEvent(int position, const char* event) const;  // only in that level, and until its lesson is completed

  TutorialRenderer& renderer;
  LevelPlay& level;
  const Tutorial tutorial;

 private:
  std::string TextFor(std::string_view moment) const;
  void StartSlowTaps();

  double startTimeStamp;
};

}  // namespace Corvana::Casual
