// The words that levels are written in: the tags of pieces and squares, the pieces that need others beside them, and
// what counts for which target. The piece factory builds by the same table, so that what the levels' checker lets pass
// is what the game knows.
#pragma once

#include <string>
#include <string_view>
#include <vector>

namespace Corvana::Casual::FactoryTags {

// What a tag says of the piece that it stands for.
struct PieceTag {
  std::string kind;          // "chocolateBlocker": which class builds it, and the name of its pool
  int colour = 0;            // 0 for none, or for any
  int layers = 1;            // hits that it takes
  int part = 1;              // of a composed piece
  std::string content = {};  // the tag of the piece inside: frozen, chained, or carried by a cube
};
const PieceTag* FindPiece(std::string_view tag);      // none for a tag that nobody knows
const PieceTag* FindUnchained(std::string_view tag);  // the same, but of chains what they hold
inline bool IsPiece(std::string_view tag) { return FindPiece(tag); }
bool IsSquare(std::string_view tag);
bool HoldsPieces(std::string_view squareTag);  // false for holes

// The colour of a cube's tag ("3", "piece3", "piece3-bomb"); 0 for anything else.
int CubeColour(std::string_view tag);

// A piece that covers two by two cells is written as four: "largeTeddy-1" and "-2" above "-3" and "-4". The name of the
// piece that a part belongs to, and its number from 1 to 4; an empty name for any other tag.
struct Part {
  std::string_view piece;
  int number = 0;
};
Part PartOf(std::string_view tag);

// Whether pieces or squares of a tag count for a target that isn't a colour.
bool IsTarget(std::string_view target);
bool CountsFor(std::string_view target, std::string_view pieceTag);
bool SquareCountsFor(std::string_view target, std::string_view squareTag);

// How often each of them counts that stands on the board at first. 0 when the level says how many are to be collected.
int CountsEach(std::string_view target);

}  // namespace Corvana::Casual::FactoryTags
