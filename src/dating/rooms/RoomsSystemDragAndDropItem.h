#pragma once

#include <optional>

#include "dating/rooms/RoomsSystemRoomVisualizer.h"
#include "engine/ui/Pointers.h"

namespace Corvana::Casual {

// What the player carries into the room. Dropped beside its place it glides home. Where the finger is decides.
class RoomsSystemDragAndDropItem : public StagioBaseComponent, public PressHandler, public DragHandler {
 public:
  void Configure(RoomsSystemRoomVisualizer& room, int taskIndex, Vec3 restingPosition);
  bool PlacementDone() const { return placementDone; }     // from then on it stays where it is
  float InactivityTime() const { return inactivityTime; }  // since it was last held

  void OnPointerDown(const Pointer& pointer) override;
  void OnPointerUp(const Pointer& pointer) override;
  void OnDrag(const Pointer& pointer) override;
  void Update();
  void Paused(bool) { LetGo(); }
  void Focused(bool) { LetGo(); }

 private:
  bool IsHolder(const Pointer& pointer) const { return !placementDone && currentPointerID == pointer.id; }
  void LetGo();

  Ref<RoomsSystemRoomVisualizer> roomVisualizer;
  int currentTaskIndex = 0;
  Vec3 defaultLocalPosition;
  Vec2 pointerToItem;  // in pixels
  std::optional<int> currentPointerID;
  bool placementDone = false;
  float inactivityTime = 0;
};

}  // namespace Corvana::Casual
