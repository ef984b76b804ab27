// What the views of all specials share: their poses are the states of an animator, and their pictures lie in a sorting
// group.
#pragma once

#include "board/PieceSharedBehavior.h"
#include "engine/draw/SortingGroup.h"
#include "hits/ISpecial.h"

namespace Corvana::Casual {

// Plays a special's poses as animations, two of them named by the subclass, and keeps its drawing
// order in the node's sorting group. SetPiece and DestroyPiece both set the order to 0, so a view
// that is used again doesn't keep an earlier change.
class SpecialBehavior : public PieceSharedBehavior, public ISpecial {
 public:
  void SetPiece(PieceWhorl& newPiece) override;
  void Default() override { Play(defaultAnimation); }
  void UnCube() override { Play(uncubeAnimation); }
  void Bounce() override { Play("cubePieceBounceAnim"); }
  void MoveToSortingLayer(SortingLayer layer) override { Group().sortingLayer = layer; }
  // Adds to the present order, so calls pile up: 5 and then 3 give 8, until
  // MoveToOrderInLayerDefault sets 0.
  void MoveToOrderInLayer(int orderChange) override { Group().sortingOrder += orderChange; }
  void MoveToOrderInLayerDefault() override { Group().sortingOrder = 0; }
  void DestroyPiece() override;

 protected:
  SpecialBehavior(std::string_view defaultAnimation, std::string_view uncubeAnimation)
      : defaultAnimation(defaultAnimation), uncubeAnimation(uncubeAnimation) {}
  void Play(std::string_view animation) { Owner().Get<Animator>()->PlayFromStart(animation); }

 private:
  SortingGroup& Group() const { return *Owner().Get<SortingGroup>(); }
  // These only point to the text, so a subclass has to pass strings that outlive the object, such
  // as literals.
  std::string_view defaultAnimation, uncubeAnimation;
};

class SpecialBombBehavior : public SpecialBehavior {
 public:
  SpecialBombBehavior() : SpecialBehavior("defaultSpecialBombAnim", "uncubeSpecialAnim") {}
};

}  // namespace Corvana::Casual
