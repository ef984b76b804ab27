// What a duel shows when a side has lost its connection.
#pragma once

#include "engine/base/Event.h"
#include "foundation/PopUp.h"
#include "level/play/LevelPlay.h"

namespace Corvana::Casual {

// "modalConnectionProblems". It shows itself when the opponent is gone.
class ModalConnectionProblemsBehaviour : public StagioBaseComponent, private ILevelPlayObserver {
 public:
  enum class Problem { NoInternet, OpponentDisconnected, LocalCantConnect };
  void Show(Problem problem);
  void Hide() { popUp.Hide(); }
  Event<> OnAccepted;  // the player has read that the duel is over

  void OnClickButtonRetry();
  void OnClickButtonOK();
  void Created();
  static void Describe(Binder& b);

 private:
  void OnRemotePlayerDisconnected() override { Show(Problem::OpponentDisconnected); }

  Ref<Node> noInternet, opponentDisconnected, localCantConnect;
  PopUp popUp{*this, {.showSound = "", .hideSound = ""}};
};

// "screenReconnecting"
class ScreenReconnectingBehaviour : public StagioBaseComponent {
 public:
  void Show() { popUp.Show(); }
  void Hide() { popUp.Hide(); }
  bool IsVisible() const { return popUp.IsVisible(); }

 private:
  PopUp popUp{*this, {.showSound = "", .hideSound = ""}};
};

}  // namespace Corvana::Casual
