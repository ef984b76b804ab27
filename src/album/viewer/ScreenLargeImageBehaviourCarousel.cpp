/*
 * Lets the player swipe through a ring of pictures with just three items, whose order in the
 * vector is their place: left, middle, right. The Show methods set match, onClosed and source
 * before Open, which fills the items from them. While a finger drags, x follows it and LateUpdate
 * turns the ring past the threshold; without a finger, LateUpdate brings x back to 0. Closing
 * reports the items first and hides them through the pop-up's callback.
 */
#include "album/viewer/ScreenLargeImageBehaviourCarousel.h"

#include <algorithm>
#include <cmath>

#include "engine/scene/Time.h"
#include "engine/ui/Canvas.h"
#include "foundation/Game.h"

namespace Corvana::Casual {

namespace {

constexpr float kSmoothSeconds = 0.075f;
constexpr float kFlickSpeed = 0.3f;
constexpr float kReturnSeconds = 0.12f;
// With a distance of 1000, a turn at x = -551 leaves the new middle at 449. The finger must go
// back by more than 100 before 550 is passed and the ring turns the other way.
constexpr float kTurnsAt = 0.55f;  // of the distance: past the middle, so that a finger that rests there turns once

}  // namespace

COMPONENT(ScreenLargeImageBehaviourCarousel)

void ScreenLargeImageBehaviourCarousel::Describe(Binder& b) {
  using Viewer = ScreenLargeImageBehaviourCarousel;
  FIELDS(Viewer, items, distance);
  OPERATIONS(Viewer, OnClickClose);
}

// --- Opening and closing

void ScreenLargeImageBehaviourCarousel::ShowTexture(PlayerNpcMatch& newMatch, int cgIndex, bool isTriggeredFromChat) {
  if (!popUp.Show([this] { OnClickClose(); })) return;
  match = &newMatch;
  onClosed = nullptr;
  source = isTriggeredFromChat ? Source::Chat : Source::Album;
  Open(cgIndex, source);
}

void ScreenLargeImageBehaviourCarousel::ShowAsReward(PlayerNpcMatch& newMatch, int cgIndex,
                                                     std::function<void()> whenClosed) {
  // A refused reward still calls whenClosed, so whatever waits for the end of the viewer goes on.
  if (!popUp.Show([this] { OnClickClose(); })) return whenClosed();
  match = &newMatch;
  onClosed = std::move(whenClosed);
  // Only the middle picture is the reward; the neighbours, and what later turns bring in, are
  // reported as seen from the chat.
  source = Source::Chat;
  Open(cgIndex, Source::Reward);
}

void ScreenLargeImageBehaviourCarousel::ShowPuzzleCg(int cgId, std::function<void()> whenClosed) {
  if (!popUp.Show([this] { OnClickClose(); })) return;
  match = nullptr;
  onClosed = std::move(whenClosed);
  source = Source::Album;
  Open(cgId, source);
}

void ScreenLargeImageBehaviourCarousel::Open(int index, Source middleSource) {
  indexOfMiddle = index;
  // In a ring of one picture the neighbour is the picture itself, so swiping is off and both sides
  // stay hidden.
  allowSwipe = Neighbour(index, 1) != index;
  finger.reset();
  Place(0);
  ShowItem(1, index, middleSource);
  for (const size_t side : {size_t{0}, size_t{2}}) {
    allowSwipe ? ShowItem(side, Neighbour(index, static_cast<int>(side) - 1), source) : items[side]->Hide();
  }
}

void ScreenLargeImageBehaviourCarousel::OnClickClose() {
  const auto hideItems = [this] {
    if (popUp.IsVisible()) return;  // it shows another picture already
    for (const auto& item : items) item->Hide();
  };
  if (!popUp.Hide(hideItems)) return;
  for (const auto& item : items) item->Close();
  // The member is emptied before the call, so the callback may open the viewer again and set a new
  // onClosed without losing it.
  if (const auto callback = std::exchange(onClosed, nullptr)) callback();
}

// --- The ring of pictures. A character's begins with her portrait, 0; the puzzle pictures count from 1.

int ScreenLargeImageBehaviourCarousel::Neighbour(int index, int steps) const {
  const int first = match ? 0 : 1;
  const int count = match ? match->pictures + 1 : Game::Instance().PlayerPuzzleCgs()->PuzzleCgCount();
  return first + (index - first + steps + count) % count;
}

void ScreenLargeImageBehaviourCarousel::ShowItem(size_t place, int index, Source itemSource) {
  match ? items[place]->ShowTexture(*match, index, itemSource) : items[place]->ShowPuzzleCg(index);
}

void ScreenLargeImageBehaviourCarousel::Turn(int steps) {
  // Left, middle, right becomes middle, right, left for the next picture, and right, left, middle
  // for the one before.
  std::ranges::rotate(items, items.begin() + (steps > 0 ? 1 : 2));
  const size_t reused = steps > 0 ? 2 : 0;  // it has left on the other side
  indexOfMiddle = Neighbour(indexOfMiddle, steps);
  // Close must come before ShowItem, which overwrites the picture and the start time that Close
  // reports.
  items[reused]->Close();
  Game::Instance().AudioEngine()->PlaySoundAndForget("sfx-button-cancel");
  ShowItem(reused, Neighbour(indexOfMiddle, steps), source);
  // The roles move by one place, so x moves by one distance the other way and nothing jumps on
  // screen: at x = -560 with a distance of 1000, the right item already stood at 440, the new x.
  // The grip shifts along, so the next OnDrag still finds the same x.
  const float shift = static_cast<float>(steps) * distance;
  if (finger) finger->grip -= shift;
  Place(x + shift);
}

void ScreenLargeImageBehaviourCarousel::Place(float newX) {
  x = newX;
  for (size_t place = 0; place < items.size(); ++place) {
    const float offset = (static_cast<float>(place) - 1) * distance;
    items[place]->Owner().SetPosition({x + offset, 0, 0});
  }
}

// --- The finger

// A critically damped spring.
void ScreenLargeImageBehaviourCarousel::Finger::Follow(float seconds) {
  const float stiffness = 2 / kSmoothSeconds, decay = std::exp(-stiffness * seconds);
  const float away = smoothX - x, pull = speed + stiffness * away;
  smoothX = x + (away + pull * seconds) * decay;
  speed = (speed - stiffness * pull * seconds) * decay;
}

void ScreenLargeImageBehaviourCarousel::OnBeginDrag(const Pointer& pointer) {
  if (finger) return;
  // The grip includes the current x, so a row that is still returning can be caught without a
  // jump.
  const float at = Canvas::LocalPoint(Owner(), pointer.position).x;
  finger = {.id = pointer.id, .grip = at - x, .x = at / Owner().Size().x, .smoothX = at / Owner().Size().x};
}

void ScreenLargeImageBehaviourCarousel::OnDrag(const Pointer& pointer) {
  if (!finger || finger->id != pointer.id) return;
  const float at = Canvas::LocalPoint(Owner(), pointer.position).x;
  finger->x = at / Owner().Size().x;
  Place(at - finger->grip);
}

void ScreenLargeImageBehaviourCarousel::OnEndDrag(const Pointer& pointer) {
  if (!finger || finger->id != pointer.id) return;
  finger->Follow(Time::Delta());  // a flick may be over within this frame
  const float speed = finger->speed;
  finger.reset();
  // Speed and offset must agree: a flick that only pushes the picture back to the middle turns
  // nothing. After Turn(1) the speed is still negative, so the next line cannot turn back.
  if (speed < -kFlickSpeed && x < 0) Turn(1);
  if (speed > kFlickSpeed && x > 0) Turn(-1);
}

void ScreenLargeImageBehaviourCarousel::LateUpdate() {
  if (!popUp.IsVisible()) return;
  // Each frame takes away a share of what is left: 0.03 s removes a quarter, 200 becoming 150. The
  // cap at 1 keeps a long frame from overshooting the middle.
  if (!finger) return Place(x - x * std::min(1.0f, Time::Delta() / kReturnSeconds));
  finger->Follow(Time::Delta());
  if (x < -distance * kTurnsAt) Turn(1);
  if (x > distance * kTurnsAt) Turn(-1);
}

}  // namespace Corvana::Casual
