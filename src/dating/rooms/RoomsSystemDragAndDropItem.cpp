#include "dating/rooms/RoomsSystemDragAndDropItem.h"

#include <algorithm>

#include "engine/scene/Time.h"
#include "engine/ui/Canvas.h"

namespace Corvana::Casual {
namespace {

constexpr float kGlideSeconds = 0.2f;

}  // namespace

COMPONENT(RoomsSystemDragAndDropItem)

void RoomsSystemDragAndDropItem::Configure(RoomsSystemRoomVisualizer& room, int taskIndex, Vec3 restingPosition) {
  roomVisualizer = &room;
  currentTaskIndex = taskIndex;
  defaultLocalPosition = restingPosition;
}

void RoomsSystemDragAndDropItem::Update() {
  if (placementDone || currentPointerID) return;
  const Vec3 position = Owner().Position();
  Owner().SetPosition(Lerp(position, defaultLocalPosition, std::clamp(Time::Delta() / kGlideSeconds, 0.0f, 1.0f)));
  inactivityTime += Time::Delta();
}

void RoomsSystemDragAndDropItem::OnPointerDown(const Pointer& pointer) {
  if (placementDone) return;
  currentPointerID = pointer.id;
  pointerToItem = Canvas::PixelsOf(Owner()) - pointer.position;
  inactivityTime = 0;
}

void RoomsSystemDragAndDropItem::OnDrag(const Pointer& pointer) {
  if (!IsHolder(pointer)) return;
  Owner().SetPosition(Vec3(Canvas::LocalPoint(*Owner().Parent(), pointer.position + pointerToItem)));
}

void RoomsSystemDragAndDropItem::OnPointerUp(const Pointer& pointer) {
  if (!IsHolder(pointer)) return;
  placementDone = roomVisualizer->IsConsideredOverTaskItemForPlacingPurposes(currentTaskIndex, pointer.position);
  currentPointerID = std::nullopt;
}

void RoomsSystemDragAndDropItem::LetGo() {
  currentPointerID = std::nullopt;
  inactivityTime = 0;
}

}  // namespace Corvana::Casual
