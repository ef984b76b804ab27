/*
 * Restores and drives what is seen of a pooled piece. Created notes the colours that the renderers
 * start with, and SetPiece puts them back for the next piece, together with the body, scale,
 * sorting and glow. HideBody counts on that reset to be undone. GiveWayTo hands the cell, or the
 * fall, to another piece.
 */
#include "pieces/PieceBodyBehavior.h"

#include "board/BoardProcessor.h"
#include "board/WhorlBoard.h"
#include "board/WhorlBoardView.h"

namespace Corvana::Casual {

void PieceBodyBehavior::Describe(Binder& b) {
  PieceSharedBehavior::Describe(b);
  OPTIONAL_FIELDS(PieceBodyBehavior, animation, glow);
}

void PieceBodyBehavior::Created() {
  Owner().Each<SpriteRenderer>([this](SpriteRenderer& renderer) { looks.push_back({&renderer, renderer.colour}); });
}

void PieceBodyBehavior::SetPiece(PieceWhorl& newPiece) {
  PieceSharedBehavior::SetPiece(newPiece);
  for (const Look& look : looks) {
    if (look.renderer) look.renderer->colour = look.colour;
  }
  if (animation) animation->Owner().SetActive(true);
  Owner().SetScale(1);
  MoveToSortingLayer(SortingLayer::Default);
  MoveToOrderInLayerDefault();
  DisableGlow();
}

void PieceBodyBehavior::Pose(std::string_view state) {
  if (animation) animation->PlayFromStart(state);
}

void PieceBodyBehavior::HideBody() {
  if (animation) animation->Owner().SetActive(false);
}

void PieceBodyBehavior::EnableGlow() {
  if (glow) glow->SetActive(true);
}

void PieceBodyBehavior::DisableGlow() {
  if (glow) glow->SetActive(false);
}

void PieceBodyBehavior::MoveToSortingLayer(SortingLayer layer) {
  if (SortingGroup* group = Owner().Get<SortingGroup>()) group->sortingLayer = layer;
}

void PieceBodyBehavior::MoveToOrderInLayer(int orderChange) {
  // The value is set, not added, whatever the parameter's name suggests: 1 given twice is still 1,
  // and 0 is the way back to the default.
  if (SortingGroup* group = Owner().Get<SortingGroup>()) group->sortingOrder = orderChange;
}

void PieceBodyBehavior::MoveToOrderInLayerDefault() { MoveToOrderInLayer(0); }

void PieceBodyBehavior::GiveWayTo(PieceWhorl& replacement) {
  ILevel& level = ILevel::Current();
  PieceWhorl& piece = *GetPiece();
  // The replacement becomes a sibling of this node, not its child, so hiding this one doesn't hide
  // it too.
  if (Node* node = replacement.SceneNode()) node->SetParent(Owner().Parent());
  if (piece.IsMoving()) {
    level.BoardProcessor().ReplaceMovingPiece(piece, replacement);
  } else {
    level.Board().ReplacePiece(replacement, piece.Position());
    level.BoardView().AddPiece(replacement);
    piece.SetIsOnBoard(false);
  }
}

}  // namespace Corvana::Casual
