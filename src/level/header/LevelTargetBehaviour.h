// A target in the level's header: its picture, and how many are still to be collected. Collected pieces fly to it and
// count when they arrive.
#pragma once

#include <vector>

#include "board/ILevel.h"
#include "board/Piece.h"
#include "data/levels/LevelVersion.h"
#include "engine/motion/Animator.h"
#include "engine/text/Label.h"
#include "engine/ui/Image.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

class LevelTargetBehaviour : public StagioBaseComponent, public ILevelTarget {
 public:
  void Initialize(Target& newTarget, const LevelVersion& version);  // counts the target's pieces on the board
  void SetID(int newID) { id = newID; }
  bool Shows(std::string_view longTag) const;  // by any name of its kind: "safe", "safeBlocker"

  int ID() const override { return id; }
  int Remaining() const override { return target ? target->remaining : 0; }
  Node* SceneNode() const override { return targetImage ? &targetImage->Owner() : nullptr; }
  void Increase() override;
  void Decrease() override;

  // --- Groups of pieces that count as one
  void AddPositionElementsGroup(const std::vector<const Piece*>& elementPiecesList);
  bool RemoveTargetPositionFromElementsGroup(const Piece& pieceToRemove);  // true if it was the last of its group

  // --- For every screen that speaks of targets
  static std::string GetTargetNameKey(const Target& target);  // of its text; empty for none
  static std::string GetTargetName(const Target& target);     // in the player's language
  static SpriteRef GetTargetSprite(const Target& target, const LevelVersion& version);

  static void Describe(Binder& b);

 private:
  void ShowCount();

  Ref<Animator> animator;
  Ref<Image> targetImage;
  Ref<Label> targetText;
  std::shared_ptr<LevelTarget> targets;  // of the running level: keeps the target
  Target* target = nullptr;
  std::vector<std::vector<int>> targetElementGroups;  // the numbers of the pieces that are left
  int id = 0;
  double pointsSfxStartedTimeStamp = -1;
};

}  // namespace Corvana::Casual
