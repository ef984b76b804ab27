#pragma once

#include <string>
#include <vector>

#include "engine/motion/Animator.h"
#include "engine/text/Label.h"
#include "engine/ui/Image.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

class LevelPlayPlayer;

// One of the two sides in a duel's header: who it is, what it has scored, and the turns that it still has.
class DuelSideBehaviour : public StagioBaseComponent {
 public:
  void Initialize(const LevelPlayPlayer& side, bool isLocalPlayer);
  void SetActive(bool isActive);  // it is this side's turn, or it waits
  void SetScore(int score);
  void ShowLastTurn();
  void UseTurn(int index);
  Vec3 PointsPosition() const { return textPoints->Owner().WorldPosition(); }

  void Created();
  static void Describe(Binder& b);

 private:
  Ref<Animator> pointsAnimator;
  Ref<Label> textName, textRank, textPoints;
  Ref<Node> turnText, lastTurnText;  // "Your turn", "Last turn"
  Ref<Node> countDownAdapter;        // holds the turn's clock while this side plays
  Ref<Image> avatar;
  std::vector<Ref<Image>> panel;        // greyed while the side waits
  std::vector<Ref<Node>> turnOn, turnOff;  // a mark for each turn, still to come or played
  MaterialRef material;
};

}  // namespace Corvana::Casual
