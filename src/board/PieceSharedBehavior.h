// The view of a piece, on the piece's node: it falls, poses, flies to the header when it is collected, and brings the
// piece back to its pool. Every kind has a view derived from this one.
//
// Its renderers share one sorting order, or lie in a SortingGroup: then the pieces of lower rows cover those above.
#pragma once

#include <optional>
#include <string>
#include <string_view>

#include "board/Hit.h"
#include "board/ILevel.h"
#include "board/PieceWhorl.h"
#include "engine/draw/DrawOrder.h"
#include "engine/motion/Animator.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

class PieceSharedBehavior : public StagioBaseComponent {
 public:
  PieceWhorl* GetPiece() const { return piece; }
  virtual void SetPiece(PieceWhorl& newPiece);
  virtual bool IsSpecial() const;  // a cube that carries a special

  // --- Poses
  virtual void Default() {}
  virtual void Falling() {}
  virtual void Bounce() {}
  virtual void Wiggle() {}
  virtual void Shake() {}  // an invalid tap
  virtual void EnableGlow() {}
  virtual void DisableGlow() {}
  virtual void SetSymbol(CubeSymbol) {}  // the special that its group would make; only cubes show it
  virtual void ConvertToMultiPoint() {}  // worth twice as much; only cubes can be
  virtual void Hide() { Owner().SetActive(false); }
  virtual void Show() { Owner().SetActive(true); }
  virtual void MoveToSortingLayer(SortingLayer) {}
  virtual void MoveToOrderInLayer(int /*orderChange*/) {}
  virtual void MoveToOrderInLayerDefault() {}

  // --- Falling. The board processor sends the piece and moves it on with each fixed step.
  virtual void Move(BoardPosition destination);  // from rest, or on with the speed that it has
  void FallOneStep();
  void DropIn();                                      // behind everything, until it comes to its column's first cell
  void ForceCompleteMovement();                       // it lands now
  void FallOnLike(const PieceSharedBehavior& other);  // takes over the other's fall

  // --- Being collected
  virtual void CollectPiece(bool /*moveToHeader*/) {}
  static ILevelTarget* GetLevelTarget(std::string_view tag, bool ignoreIfCompleted) {
    return ILevel::Current().GetLevelTarget(tag, ignoreIfCompleted);
  }
  // Flies to the target, is counted there, and then completed. When it can't fly it is completed at once.
  virtual void MovePieceToHeader(ILevelTarget* levelTarget, float extraAnimationTime);
  virtual void CompleteMovePieceToHeader() {}
  virtual void DestroyPiece();  // back to its pool
  void StartDelayedDestroyPiece(float delay);

  void PlayIdleAnim(Animator& animator, std::string animationName);  // now, and once more a little later

  static void Describe(Binder& b);

 protected:
  float gravityModifier = 1;

 private:
  Steplet DelayedDestroyPiece(float delay);
  Steplet IdleAnim(Ref<Animator> animator, std::string animationName);
  bool IsCloseToPieceBelow() const;
  void ComeIntoSight();

  PieceWhorl* piece = nullptr;
  Vec3 targetWorldPosition;
  float velocity = 0;                     // upwards
  std::optional<float> comesIntoSightAt;  // this height, while it drops in
};

}  // namespace Corvana::Casual
