// What the views of cubes and blockers have in common. Their node carries a SortingGroup, and below it a node "body"
// with everything that is seen and the animator of the poses: the node itself belongs to falls and flights.
#pragma once

#include <string_view>
#include <vector>

#include "board/PieceSharedBehavior.h"
#include "engine/draw/SortingGroup.h"
#include "engine/draw/SpriteRenderer.h"

namespace Corvana::Casual {

class PieceBodyBehavior : public PieceSharedBehavior {
 public:
  void SetPiece(PieceWhorl& newPiece) override;  // and looks as if nothing had ever happened to it

  // --- Poses: states of the animator
  void Default() override { Pose("Default"); }
  void Falling() override { Pose("Falling"); }
  void Bounce() override { Pose("Bounce"); }
  void Wiggle() override { Pose("Wiggle"); }
  void Shake() override { Pose("Shake"); }
  void EnableGlow() override;
  void DisableGlow() override;

  // --- Before or behind others, as a whole
  void MoveToSortingLayer(SortingLayer layer) override;
  void MoveToOrderInLayer(int orderChange) override;
  void MoveToOrderInLayerDefault() override;

  // --- Its end
  void CompleteMovePieceToHeader() override { DestroyPiece(); }
  // Another piece stands on the cell from now on, or falls on in place of this one, which may be destroyed then.
  void GiveWayTo(PieceWhorl& replacement);

  void Created();
  static void Describe(Binder& b);

 protected:
  void Pose(std::string_view state);
  void HideBody();  // until the next SetPiece; the node stays active

 private:
  struct Look {
    Ref<SpriteRenderer> renderer;
    Colour colour;
  };
  Ref<Animator> animation;
  Ref<Node> glow;
  std::vector<Look> looks;  // as the template has them
};

}  // namespace Corvana::Casual
