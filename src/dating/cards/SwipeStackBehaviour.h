#pragma once

#include <array>
#include <functional>
#include <optional>

#include "dating/cards/SwipeCardBehaviour.h"
#include "engine/motion/Tween.h"
#include "foundation/PopUp.h"

namespace Corvana::Casual {

// A deck on the table: its current card on top of the next one, whatever its size. The top card follows a finger along
// a curve to either side. What a swipe means is the screen's to say; until it calls PutBack or MoveOn, the card stays
// where it flew.
class SwipeStackBehaviour : public StagioBaseComponent {
 public:
  std::function<void(bool toTheRight)> onSwiped;

  void Draw(PlayerNpcDeck& deck);
  SwipeCardBehaviour& Top() const { return *cards[1]; }
  bool IsBusy() const { return hold || flight.IsVisible(); }

  void Fly(bool toTheRight, std::function<void()> whenGone);  // as a button does
  void PutBack();                                             // the same card is on top again
  void MoveOn(PlayerNpcDeck& deck);                           // the one beneath is, and the deck says who follows

  void Update();
  void Disabled() { LetGo(); }
  static void Describe(Binder& b);

 private:
  struct Hold {
    bool isMovingRight;
    Vec2 startInputPosition;
    float currentRatio = 0;  // along the path
  };

  Bezier GetSwipePath(bool swipeRight) const;
  bool IsOnTheCard(Vec2 pixels) const;
  void Follow(Vec2 position);
  void StartPlayerMovingCard(Vec2 position);
  void MovePlayerMovingCard(Vec2 position);
  void StopPlayerMovingCard();
  void LetGo();
  void PlaceInHand(bool toTheRight, float ratio);

  std::vector<Ref<SwipeCardBehaviour>> cards;  // the one beneath, and the top one
  Ref<Node> swipeCardLast, cardBacks;

  PopUp flight{*this, PopUpStyle::Lock()};
  bool isMovingCard = false;  // a finger went down on it, and is followed
  Vec2 previousInputPosition;
  std::optional<Hold> hold;  // once that finger has moved
};

}  // namespace Corvana::Casual
