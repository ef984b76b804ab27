#pragma once

#include <string>

#include "tutorial/states/TutorialState.h"

namespace Corvana::Casual {

// The ordinary step: all is dark but its squares, header and character explain, the hand taps. The next move ends it.
class StateTutorialTapHint : public TutorialState {
 public:
  using TutorialState::TutorialState;
  void Enter(IStateMachine&) override;
  void UpdateState(IStateMachine&) override;
  void Exit() override;
  void OnMove(const Hit&) override;

 private:
  bool handTapStarted = false;
};

// A step's finish text: it comes once the board has settled, and goes with the next move. While steps are left, the
// next one starts before that.
class StateTutorialText : public TutorialState, public IBoardProcessorObserver {
 public:
  StateTutorialText(TutorialRenderer& renderer, Tutorial tutorial, std::string message)
      : TutorialState(renderer, std::move(tutorial)), message(std::move(message)) {}
  void Enter(IStateMachine&) override { level.BoardProcessor().Attach(*this); }
  void UpdateState(IStateMachine&) override;
  void Exit() override;
  void OnProcessingCompleted() override { showMessage = true; }
  void OnMove(const Hit&) override;

 private:
  std::string message;
  bool showMessage = false;
};

}  // namespace Corvana::Casual
