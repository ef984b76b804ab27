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
#include "engine/motion/Tween.h"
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
  virtual void Move(BoardPosition destination);       // from rest, or on with the speed that it has
  void FallOneStep();                                 // of a composed piece, the main piece moves all parts
  void DropIn();                                      // behind everything, until it comes to its column's first cell
  void ForceCompleteMovement();                       // it lands now
  void FallOnLike(const PieceSharedBehavior& other);  // takes over the other's fall

  // --- Being collected
  virtual void CollectPiece(bool /*moveToHeader*/) {}
  static ILevelTarget* GetLevelTarget(std::string_view tag, bool ignoreIfCompleted) {
    return ILevel::Current().GetLevelTarget(tag, ignoreIfCompleted);
  }
  // What a piece holds while it is being collected. Asking twice takes one lock; the collection's end frees them.
  void LockLevelUntilCollected();  // the turn can't end
  void LockBoardUntilCollected();  // and no tap is taken
  // Flies to the target, is counted there, and the collection is finished. Where it can't fly it is finished at once,
  // uncounted.
  virtual void MovePieceToHeader(ILevelTarget* levelTarget, float extraAnimationTime);
  static bool CanFlyTo(const ILevelTarget* levelTarget);  // there is one, and the level is being played
  // The one end of every collection: CompleteMovePieceToHeader, then the board goes on, and only then the level's locks
  // are freed. In any other order the turn could end before the pieces above have fallen.
  void FinishCollection();
  virtual void CompleteMovePieceToHeader() {}  // what becomes of the view; it frees no lock
  virtual void DestroyPiece();                 // back to its pool; frees what it still holds
  void StartDelayedDestroyPiece(float delay);

  // How flights to the header begin: the node backs away from the target and grows. Answers where it comes to be.
  static Vec3 WindUp(Node& node, Vec3 target, float fromScale);
  // The curve of everything that flies from a piece on `cell`: out to the side, and in from below.
  static Bezier FlightPath(Vec3 start, Vec3 end, BoardPosition cell);

  void PlayIdleAnim(Animator& animator, std::string animationName);  // now, and once more a little later

  static void Describe(Binder& b);

 protected:
  float gravityModifier = 1;
  bool resumesBoardWhenCollected = true;

 private:
  struct Locks {
    bool level = false, board = false;
  };
  static void Release(Locks held, bool resumeBoard);
  void MoveDown(float distance);
  Steplet DelayedDestroyPiece(float delay);
  Steplet IdleAnim(Ref<Animator> animator, std::string animationName);
  bool IsCloseToPieceBelow() const;
  void ComeIntoSight();

  PieceWhorl* piece = nullptr;
  Locks locks;
  Vec3 targetWorldPosition;
  float velocity = 0;                     // upwards
  std::optional<float> comesIntoSightAt;  // this height, while it drops in
};

}  // namespace Corvana::Casual
