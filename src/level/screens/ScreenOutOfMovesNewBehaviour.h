#pragma once

#include "level/screens/LosingProgressBehaviour.h"
#include "level/screens/ScreenOutOfMovesBehaviour.h"

namespace Corvana::Casual {

// The newer screen for a level that is out of moves. Remote configuration sets its prices; each paid continue drops one
// special more onto the board than the last; and a player who would lose progress in quests is asked once more.
class ScreenOutOfMovesNewBehaviour : public ScreenOutOfMovesBehaviour {
 public:
  void Show() override;
  void OnClickButtonGiveUp() override;
  void OnClickQuitButton();
  static void Describe(Binder& b);

 private:
  Offer MakeOffer() const override;
  FirebaseHelper::Attempt AttemptFor(Choice choice) const override;
  void OnContinued(Choice choice) override;
  std::string_view TypeOfVideo() const override;

  void SetLosingProgressState(bool isLosing);
  void LogLosingProgress(std::string_view action) const;
  Steplet DropSpecials(int count);

  Ref<Node> rocketIcon, bombIcon, cloudIcon;
  Ref<Node> defaultHeader, headerBackground, targetArea, buttonQuit;
  Ref<Label> title;
  Ref<LosingProgressBehaviour> losingProgress;
  bool isLosingProgressState = false;
};

}  // namespace Corvana::Casual
