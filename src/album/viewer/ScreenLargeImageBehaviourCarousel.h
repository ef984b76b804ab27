#pragma once

#include <array>
#include <functional>
#include <optional>

#include "album/viewer/ScreenLargeImageBehaviour.h"
#include "engine/ui/Pointers.h"
#include "foundation/PopUp.h"

namespace Corvana::Casual {

// The viewer: one picture over the whole screen, with its neighbours beside it. Three items take turns: where a finger
// pushes the middle one far enough, a neighbour becomes the middle, and the one that left shows the next picture.
class ScreenLargeImageBehaviourCarousel : public StagioBaseComponent, public DragHandler {
 public:
  void ShowTexture(PlayerNpcMatch& newMatch, int cgIndex, bool isTriggeredFromChat);  // 0 is her portrait
  void ShowAsReward(PlayerNpcMatch& newMatch, int cgIndex, std::function<void()> whenClosed);
  void ShowPuzzleCg(int cgId, std::function<void()> whenClosed = nullptr);
  void OnClickClose();

  void LateUpdate();
  void Paused(bool) { finger.reset(); }
  void Focused(bool) { finger.reset(); }
  void Disabled() { finger.reset(); }
  bool IsDraggable() const override { return popUp.IsVisible() && allowSwipe; }
  void OnBeginDrag(const Pointer& pointer) override;
  void OnDrag(const Pointer& pointer) override;
  void OnEndDrag(const Pointer& pointer) override;
  static void Describe(Binder& b);

 private:
  using Source = ScreenLargeImageBehaviour::Source;

  // A finger, and how fast it moves, smoothed: in widths of the viewer, and widths a second.
  struct Finger {
    int id;
    float grip;  // where it holds the middle picture
    float x;
    float smoothX, speed = 0;

    void Follow(float seconds);
  };

  void Open(int index, Source middleSource);
  void ShowItem(size_t place, int index, Source source);
  int Neighbour(int index, int steps) const;
  void Turn(int steps);  // 1 shows the next picture, -1 the one before
  void Place(float newX);

  std::vector<Ref<ScreenLargeImageBehaviour>> items;  // left, middle, right: their roles change
  float distance = 0;                                 // from one picture to the next
  PopUp popUp{*this, {.isAnnounced = false, .showSound = "", .hideSound = "sfx-button-cancel"}};

  Ref<PlayerNpcMatch> match;  // whose pictures they are; none for the puzzle pictures
  Source source = Source::Album;
  int indexOfMiddle = 0;
  bool allowSwipe = false;
  float x = 0;  // of the middle picture
  std::optional<Finger> finger;
  std::function<void()> onClosed;
};

}  // namespace Corvana::Casual
