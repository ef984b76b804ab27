// A target in the level's header: its picture, and how many are still to be collected. Collected pieces fly to it and
// count when they arrive.
#pragma once

#include "board/ILevel.h"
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
  bool Shows(std::string_view longTag) const { return target && target->longTag == longTag; }

  int ID() const override { return id; }
  int Remaining() const override { return target ? target->remaining : 0; }
  Node* SceneNode() const override { return targetImage ? &targetImage->Owner() : nullptr; }
  void Increase() override;
  void Decrease() override;

  // --- For every screen that speaks of targets
  static std::string GetTargetNameKey(const Target& target);  // of its text; empty for none
  static SpriteRef GetTargetSprite(const Target& target, const LevelVersion& version);

  static void Describe(Binder& b);

 private:
  void ShowCount();

  Ref<Animator> animator;
  Ref<Image> targetImage;
  Ref<Label> targetText;
  std::shared_ptr<LevelTarget> targets;  // of the running level: keeps the target
  Target* target = nullptr;
  int id = 0;
  double pointsSfxStartedTimeStamp = -1;
};

}  // namespace Corvana::Casual
