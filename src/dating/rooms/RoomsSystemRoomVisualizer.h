#pragma once

#include <vector>

#include "dating/rooms/RoomLayout.h"
#include "engine/motion/Ease.h"
#include "engine/ui/Image.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// One stroke of the player's tool, there and back, each time its node becomes active. Behind it the new picture comes
// to light, and stays.
class RoomsSystemPaintingAnimation : public StagioBaseComponent {
 public:
  Ref<Node> paintTrail;  // a window that opens from the left
  Ref<Image> paintBrush;

  float Duration() const { return 2 * oneWayDuration; }
  void Enabled();
  static void Describe(Binder& b);

 private:
  Steplet Paint();
  Steplet Stroke(bool isForward);

  Curve ratioOverTime;
  float oneWayDuration = 0.45f;
  float width = 0;
};

// A room as a picture of pieces. Tasks are numbered as RoomsSystemManager does it: each shows its old or its new
// pieces, and may be marked with a colour in their shape.
class RoomsSystemRoomVisualizer : public StagioBaseComponent {
 public:
  void Build(int newNpcID, const RoomLayout& newLayout);  // once
  int NPCID() const { return npcID; }

  // --- What it shows
  void DrawCurrentStateImmediately();  // what the player has done so far
  void DrawStateBeforeAnyRenovation();
  void DrawStateAfterAllRenovations();
  void DrawStateAfterAllDecorations();
  void EnableTaskMask(int taskIndex, bool beforeRenovation);
  void SetTaskMaskColor(int taskIndex, Colour colour);

  // --- The work on a renovation
  bool TryPlayRenovationAnimation(int taskIndex);  // false if there is none
  float TotalRenovationAnimationsTime(int taskIndex) const;

  // --- A task's place
  std::string GetTaskGiftSprite(int taskIndex) const;  // the picture of what the player brings; empty if it has none
  Vec3 GetTaskWorldPosition(int taskIndex) const;
  Vec2 GetTaskScreenPosition(int taskIndex) const;
  bool IsConsideredOverTaskItemForPlacingPurposes(int taskIndex, Vec2 pixels) const;

  static void Describe(Binder& b);

 private:
  struct Piece {
    const RoomPiece* drawn;
    Ref<Node> node, mask;
  };
  struct Work {  // what a renovation looks and sounds like
    SpriteRef tool;
    std::string sound;
    static void Describe(Binder& b);
  };

  static void Place(Node& node, const RoomPiece& piece, Vec2 origin = {});
  int IndexOf(const RoomPiece& piece) const;
  void Draw(int renovationsDone, int decorationsDone);
  void SetTask(int taskIndex, bool isDone, bool isMasked);
  std::vector<const Piece*> SolidPieces(int taskIndex, bool isDone) const;
  const RoomPiece& ReferencePiece(int taskIndex) const;
  Rect WithWhatGoesOn(Rect area) const;
  void AddStroke(Rect band, const std::vector<const Piece*>& painted, const Work& work, float delay);
  Steplet PlayStroke(Ref<Node> stroke, std::string sound, float delay, float duration);

  Ref<Node> pieceTemplate, strokeTemplate, strokes;
  std::vector<Work> works;  // one for each renovation
  Vec2 marginsForRaycast;   // how near a decoration may be dropped
  int npcID = -1;
  int renovationTasks = 0, decorationTasks = 0;
  std::vector<Piece> pieces;
};

// Holds one room at a time, and gives it the size that covers its own box.
class RoomsSystemVisualizerManager : public StagioBaseComponent {
 public:
  RoomsSystemRoomVisualizer& Get(int npcID);
  void LateUpdate() { Cover(); }
  static void Describe(Binder& b);

 private:
  void Cover();

  Ref<Node> roomTemplate;
  Ref<RoomsSystemRoomVisualizer> cachedVisualizer;
};

}  // namespace Corvana::Casual
