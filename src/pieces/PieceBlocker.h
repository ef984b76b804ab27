// What blockers have in common, and how a kind of blocker is written:
//
//   one source file      the model, derived from PieceBlocker, says what it is: names, points, whether it falls.
//                        Where it does more than to give way layer by layer, a view derived from PieceBlockerBehaviour
//                        says so. At the end its PieceKind, by which the factory makes it.
//   content/ingame/KIND  the template of its view, with its layers, sounds and bursts
//   its rows             in the tables of data/levels/FactoryTags.cpp: the words of levels that stand for it
//
// PieceSingleBalloonBlocker.cpp is the shortest, PieceTeddyBearBlocker.cpp is collected in its own time. Blockers of
// two by two cells: PieceComposedBlocker.h.
//
// Pieces come from pools: a view sets all of its own state in SetPiece, a model in SetUp. To keep a piece for an effect
// use Seize (hits/Strikes.h); to make the level wait, LockLevelUntilCollected and its kin
// (board/PieceSharedBehavior.h).
#pragma once

#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "board/IPieceObserver.h"
#include "pieces/PieceBodyBehavior.h"
#include "pieces/PieceKind.h"

namespace Corvana::Casual {

class PieceBlocker : public PieceWhorl {
 public:
  PieceBlocker(std::string tag, Node* sceneNode);
  void SetUp(const PieceTag& tag);  // as the tag says

  int Layers() const { return layers; }  // hits that it still takes
  void SetLayers(int value) { layers = value; }
  int Color() const { return color; }  // of the only cubes that break it from beside; 0 for any
  void SetColor(int value) { color = value; }
  const std::string& Content() const { return content; }  // the tag of the piece inside

  PieceWhorl* Clone() override;
  std::string FactoryTag() const override;
  void LoadFromFactoryTag(std::string_view factoryTag) override;

  // Either way it comes to stand on its cell: placed or fallen, or set free by chains.
  void OnMoveCompleted() override;
  void OnGameStarted() override { HoldCell(true); }
  bool HoldsItsCell() const { return holdsItsCell; }  // it never falls, and nothing falls through it
  void HoldCell(bool holds);                          // does nothing for a kind that falls

 protected:
  bool holdsItsCell = false;

 private:
  int layers = 1;
  int color = 0;
  std::string content;
};

// In templates, beside its layers:
//   animator         a second one, for the states of its kind; `animation` has the poses that all pieces share
//   points           not its score, which the model's Points() says, but its multiplier when it breaks, and what the
//                    computer player thinks it is worth
//   fliesToTarget    else it is counted where it breaks
//   secondsToVanish  it plays the state "Destroy" for so long; without, it is gone at once
class PieceBlockerBehaviour : public PieceBodyBehavior, public IPieceObserver {
 public:
  // What is seen while so many layers are left, and what happens when one breaks. In templates:
  //   <layer shows="bitten" effect="crumbs" sound="sfx-crunch"/> <layer shows="whole" .../>       the last one first
  struct Layer {
    std::vector<Ref<Node>> shows;
    std::string effect, sound;
    static void Describe(Binder& b);
  };

  PieceBlocker& Blocker() const { return static_cast<PieceBlocker&>(*GetPiece()); }
  void SetPiece(PieceWhorl& newPiece) override;
  virtual void Draw();  // its layers in its colour; kinds add what else differs between their pieces

  void OnHit(const Hit&, float) override { MoveToNextState(); }
  void OnAdjacentHit(const Hit& hit, float) override;

  void FillEffectPools() const;  // those of its layers
  static void Describe(Binder& b);

 protected:
  // --- Taking hits
  // Whether cubes that clear beside it break it. Here: those of its colour, and once for each special that strikes.
  virtual bool YieldsTo(const Hit& adjacentHit) const;
  virtual void MoveToNextState();          // a layer goes; with the last one it breaks
  virtual void ShowLayerBreaking();        // the burst and sound of the outermost one
  virtual void ShowLayerLost();            // those that are left, and a shake
  void PlayState(std::string_view state);  // of `animator`, from its start

  // --- Its end. Break is the usual one, and the rest are its steps.
  virtual void Break();
  virtual void LeaveBoard();                 // its cell is free and empty, unless a kind leaves something there
  void Score();                              // its points, and their message
  virtual ILevelTarget* FindTarget() const;  // by either of its names; none if it is completed
  void Vanish();                             // nothing more is seen of it, and it goes back to its pool
  // For kinds that count as collected: it keeps its cell to the end of the frame, then it is scored and leaves.
  Steplet CollectAtEndOfFrame();
  // For kinds that leave in their own time: after so long, and not in a pause, it is scored and flies to the target.
  Steplet DelayedFlyToTarget(double seconds, std::string targetTag);
  // A piece that comes out of it, a pearl or a diamond, flies to the target in its stead. Nothing without a target.
  void SendToTarget(std::string_view factoryTag, ILevelTarget* target, Vec3 worldPosition);

  // For ever: an eye is hidden for a moment now and then, or its lid is shown.
  static Steplet EyeblinkingSteplet(Ref<Node> eyeOrLid, bool isLid);

  Ref<Animator> animator;
  int points = 1;

 private:
  const Layer* OutermostLayer() const;
  Steplet DelayedDestroyPiece();

  std::vector<Layer> layer;
  bool fliesToTarget = false;
  float secondsToVanish = 0;
};

// For kinds that only a tapped group breaks from beside, and that the computer player believes to be gone after any
// hit.
class PieceFragileBlockerBehaviour : public PieceBlockerBehaviour {
 public:
  std::optional<HiddenHitResult> OnHiddenHit(const Hit& hit) override;
  std::optional<HiddenHitResult> OnHiddenAdjacentHit(const Hit& hit) override;
  void OnRollbackHiddenHit(const Hit&) override { Blocker().HoldCell(true); }
  void OnRollbackHiddenAdjacentHit(const Hit& hit) override;

 protected:
  bool YieldsTo(const Hit& adjacentHit) const override { return adjacentHit.IsGroupOfCubes(); }
};

}  // namespace Corvana::Casual
