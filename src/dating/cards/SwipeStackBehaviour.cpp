#include "dating/cards/SwipeStackBehaviour.h"

#include <algorithm>
#include <cmath>
#include <numbers>

#include "engine/ui/Button.h"
#include "engine/ui/Canvas.h"
#include "foundation/Game.h"
#include "foundation/PlayerInput.h"

namespace Corvana::Casual {
namespace {

constexpr float kLeastMovePixels = 0.5f;
constexpr float kRatioPerWorldUnit = 0.125f;
constexpr float kSwipeRatio = 0.23f;  // let go beyond this, it flies on
constexpr float kCompleteSeconds = 0.4f, kReturnSeconds = 0.25f, kFlySeconds = 0.35f;
constexpr float kTiltPerRatio = 48, kMostTilt = 24;  // degrees

void PlayCardSound(std::string_view sound) { Game::Instance().AudioEngine()->PlaySoundAndForget(sound); }

}  // namespace

COMPONENT(SwipeStackBehaviour)

void SwipeStackBehaviour::Describe(Binder& b) {
  FIELDS(SwipeStackBehaviour, cards, cardBacks);
  b.Field("lastCard", &SwipeStackBehaviour::swipeCardLast);
}

void SwipeStackBehaviour::Draw(PlayerNpcDeck& deck) {
  const PlayerNpcDeckItem *current = deck.CurrentDeckItem(), *next = deck.NextDeckItem();
  current ? Top().Show(*current) : Top().Hide();
  next ? cards[0]->Show(*next) : cards[0]->Hide();
  cards[0]->HideIsNewLabel();
  swipeCardLast->SetActive(!next && !deck.IsEmpty());
  cardBacks->SetActive(next);
}

void SwipeStackBehaviour::PutBack() { Top().LayDown(); }

void SwipeStackBehaviour::MoveOn(PlayerNpcDeck& deck) {
  PutBack();
  std::swap(cards[0], cards[1]);
  Top().Owner().ToFront();
  Draw(deck);
}

// It leaves level with the stack, and curls up and out to the side.
Bezier SwipeStackBehaviour::GetSwipePath(bool swipeRight) const {
  const float side = swipeRight ? 1 : -1, length = std::hypot(9.0f, 3.0f);
  const Vec3 from = Owner().WorldPosition(), to = from + Vec3{9 * side, 3, 0};
  return {from, from + Vec3{0.125f * length * side, 0, 0}, to + Vec3{0.5f * length * side, -length / 5, 0}, to};
}

void SwipeStackBehaviour::Fly(bool toTheRight, std::function<void()> whenGone) {
  LetGo();
  flight.Show();
  PlayCardSound("sfx-swipe-execute");
  Top().Lift(toTheRight);
  const auto place = [this, toTheRight](float ratio) {
    const Bezier path = GetSwipePath(toTheRight);
    const Vec3 heading = path.Heading(ratio) * (toTheRight ? 1.0f : -1.0f);
    Top().Owner().SetWorldPosition(path.At(ratio));
    Top().Owner().SetRotation(Quaternion::Degrees(std::atan2(heading.y, heading.x) * 180 / std::numbers::pi_v<float>));
  };
  Tween::Value(Owner(), 0, 1, kFlySeconds, place).By(Ease::InCirc).Then([this, whenGone] {
    flight.Leave();
    whenGone();
  });
}

// --- The finger

void SwipeStackBehaviour::Update() {
  const Game& game = Game::Instance();
  if (game.ModalIsVisible() || game.VisibleModalCount() > 0 || PlayerInput::TouchCount() != 1) return LetGo();
  const Vec2 position = PlayerInput::Position();
  if (PlayerInput::Phase() == TouchPhase::Began) {
    LetGo();
    isMovingCard = IsOnTheCard(position);
  } else if (isMovingCard) {
    Follow(position);
  }
  previousInputPosition = position;
}

bool SwipeStackBehaviour::IsOnTheCard(Vec2 pixels) const {
  const std::vector<Node*> under = Pointers::AllUnder(pixels);
  if (under.empty() || under.front()->GetAbove<Button>()) return false;
  return std::ranges::any_of(under,
                             [this](Node* node) { return node->Name() == "imageProfile" && node->IsBelow(Owner()); });
}

void SwipeStackBehaviour::Follow(Vec2 position) {
  if (PlayerInput::Phase() == TouchPhase::Canceled) return LetGo();
  if (!hold) StartPlayerMovingCard(position);
  if (hold) MovePlayerMovingCard(position);
  if (PlayerInput::Phase() == TouchPhase::Ended) StopPlayerMovingCard();
}

// All of the finger's way counts, or the few frames of a quick swipe would fall short.
void SwipeStackBehaviour::StartPlayerMovingCard(Vec2 position) {
  const float moved = position.x - previousInputPosition.x;
  if (std::abs(moved) <= kLeastMovePixels) return;
  PlayCardSound("sfx-swipe-touch");
  hold = {.isMovingRight = moved > 0, .startInputPosition = hold ? hold->startInputPosition : previousInputPosition};
  Top().Lift(hold->isMovingRight);
}

void SwipeStackBehaviour::MovePlayerMovingCard(Vec2 position) {
  const float way = Canvas::WorldPoint(Owner(), position).x - Canvas::WorldPoint(Owner(), hold->startInputPosition).x;
  const bool hasCrossedBack = hold->isMovingRight ? way < 0 : way > 0;
  hold->currentRatio = hasCrossedBack ? 0 : std::abs(way) * kRatioPerWorldUnit;
  PlaceInHand(hold->isMovingRight, hold->currentRatio);
  if (hasCrossedBack) StartPlayerMovingCard(position);
}

void SwipeStackBehaviour::PlaceInHand(bool toTheRight, float ratio) {
  const float tilt = std::min(ratio * kTiltPerRatio, kMostTilt);
  Top().Owner().SetWorldPosition(GetSwipePath(toTheRight).At(ratio));
  Top().Owner().SetRotation(Quaternion::Degrees(toTheRight ? -tilt : tilt));
}

void SwipeStackBehaviour::StopPlayerMovingCard() {
  isMovingCard = false;
  if (!hold) return;
  const Hold held = *std::exchange(hold, {});
  const bool completes = held.currentRatio > kSwipeRatio, toTheRight = held.isMovingRight;
  PlayCardSound(completes ? "sfx-swipe-execute" : "sfx-swipe-touch");
  flight.Show();
  Tween::Value(Owner(), held.currentRatio, completes ? 1 : 0, completes ? kCompleteSeconds : kReturnSeconds,
               [this, toTheRight](float ratio) { PlaceInHand(toTheRight, ratio); })
      .By(Ease::OutSine)
      .Then([this, completes, toTheRight] {
        flight.Leave();
        completes ? onSwiped(toTheRight) : PutBack();
      });
}

void SwipeStackBehaviour::LetGo() {
  isMovingCard = false;
  if (std::exchange(hold, {}) && cards[1]) PutBack();
}

}  // namespace Corvana::Casual
