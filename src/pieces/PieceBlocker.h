// What blockers have in common, and how a kind of blocker is written:
//
//   one source file      the model, derived from PieceBlocker, says what it is: names, points, whether it falls.
//                        Where it does more than to give way layer by layer, a view derived from PieceBlockerBehaviour
//                        says so. At the end its PieceKind, by which the factory makes it.
//   content/ingame/KIND  the template of its view, with its layers, sounds and bursts
//   its rows             in the table of data/levels/FactoryTags.cpp: the words of levels that stand for it
//
// PieceSingleBalloonBlocker.cpp is the shortest, PieceCrateBlocker.cpp has a view of its own.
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
  int Color() const { return color; }                     // of the only cubes that break it from beside; 0 for any
  const std::string& Content() const { return content; }  // the tag of the piece inside

  PieceWhorl* Clone() override;
  std::string FactoryTag() const override;
  void LoadFromFactoryTag(std::string_view factoryTag) override;
  void OnMoveCompleted() override;

  void HoldCell(bool holds);  // for a kind that never falls: nothing falls through it either

 protected:
  bool holdsItsCell = false;

 private:
  int layers = 1;
  int color = 0;
  std::string content;
};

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
  // Whether cubes that clear beside it break it. Here: those of its colour, and once for each special that strikes.
  virtual bool YieldsTo(const Hit& adjacentHit) const;
  virtual void LeaveBoard();  // its cell is empty, unless a kind leaves something there
  virtual void MoveToNextState();
  // It is broken: off the board, paid for and counted. Then it is gone, or flies to its target.
  void Break();

  bool fliesToTarget = false;

 private:
  const Layer* OutermostLayer() const;
  ILevelTarget* FindTarget() const;
  Steplet DelayedDestroyPiece();

  std::vector<Layer> layer;
};

}  // namespace Corvana::Casual
