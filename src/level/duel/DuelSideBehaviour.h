#pragma once

#include <string>
#include <vector>

#include "level/duel/DuelPanelBehaviour.h"
#include "online/social/ProfilePictureBehaviour.h"

namespace Corvana::Casual {

class LevelPlayPlayer;

// One of the two sides in a duel's header: who it is, what it has scored, and the turns that it still has.
class DuelSideBehaviour : public DuelPanelBehaviour {
 public:
  void Initialize(const LevelPlayPlayer& side, bool isLocalPlayer);
  void SetActive(bool isActive);  // it is this side's turn, or it waits
  void ShowInsteadOfRank(std::string text) { textRank->text = std::move(text); }
  void ShowLastTurn();
  void UseTurn(int index);

  void Created();
  static void Describe(Binder& b);

 private:
  Ref<Label> textName, textRank;
  Ref<Node> turnText, lastTurnText;  // "Your turn", "Last turn"
  Ref<Node> countDownAdapter;        // holds the turn's clock while this side plays
  Ref<ProfilePictureBehaviour> avatar;
  std::vector<Ref<Node>> turnOn, turnOff;  // a mark for each turn, still to come or played
};

}  // namespace Corvana::Casual
