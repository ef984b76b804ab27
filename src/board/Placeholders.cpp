/*
 * Two kinds of piece without a node, whose Clone asks the level's factory for a piece: by a fixed
 * name, or by the colour that PieceAbstract also carries as its tag.
 */
#include "board/Placeholders.h"

#include "board/ILevel.h"

namespace Corvana::Casual {

PieceEmpty::PieceEmpty() : PieceWhorl("pieceEmpty") { SetTag("pieceEmpty"); }

PieceWhorl* PieceEmpty::Clone() { return ILevel::Current().PieceFactory().Spawn("pieceEmpty"); }

PieceAbstract::PieceAbstract(int color) : PieceWhorl("abstract") {
  SetTag(std::to_string(color));
  SetPieceColor(color);
}

PieceWhorl* PieceAbstract::Clone() { return &ILevel::Current().PieceFactory().SpawnPiece(PieceColor()); }

}  // namespace Corvana::Casual
