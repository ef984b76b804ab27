// What the tiles of the map editor stand for, in its three layers.
#include <algorithm>
#include <span>

#include "pieces/PieceFactory.h"

namespace Corvana::Casual {

namespace {

// One line of a table: a tile's number in the map and the tag it stands for. A number has its
// meaning within its own layer: 65 is "frozenPiece" among the squares and "choco-2" among the
// pieces, so a caller has to ask the method of the right layer. The tags view string literals, so
// what the lookups return stays valid for the whole run.
struct MapTile {
  int gid;
  std::string_view tag;
};

// clang-format off
constexpr MapTile kSquareTiles[] = {
    {65, "frozenPiece"}, {66, "hole"}, {67, "gsuper"}, {73, "frozen"}, {74, "sprinkles"}, {75, "gplus"},
    {81, "umbrella"}, {82, "sun"}, {83, "gbomb"}, {89, "multiLayerBlocker5"}, {90, "bob"}, {91, "gsplit"},
    {97, "multiLayerBlocker4"}, {105, "multiLayerBlocker3"}, {113, "multiLayerBlocker2"}, {130, "hole"},
    {162, "holeBlock"}, {170, "thunderCloud"}, {177, "gift"}, {178, "cloud"}, {185, "bubble"}, {186, "bubble2"},
};

// A number known to another layer may be unknown here: 162 is "holeBlock" among the squares but
// isn't listed in this table, so it gives "empty".
constexpr MapTile kTutorialTiles[] = {
    {138, "ML1"}, {139, "MR1"}, {146, "ML2"}, {147, "MR2"}, {161, "SWP"}, {193, "B1"}, {194, "S"}, {195, "M"},
    {201, "B2"}, {209, "B3"}, {217, "B4"}, {218, "T"}, {219, "TB"}, {226, "AS"}, {227, "AM"},
};

// The four parts of a large teddy lie like a square in rows of eight: 55 and 56, then 63 and 64.
// Those of the large plant do the same with 20, 21, 28 and 29. Variants with a digit at the end
// lie eight apart: "choco-2" is 65, "choco-2-1" is 73 and "choco-2-5" is 105. Still, a tag can't
// be worked out from its number in general: 9 is "4", 17 is "3" and 25 is "5". Some numbers, such
// as 7 and 88, are left out.
constexpr MapTile kPieceTiles[] = {
    {1, "starBlocker"}, {2, "teddy"}, {3, "boxPositive"}, {4, "empty"}, {5, "iceCube-2-bomb"},
    {6, "iceCube-2-blast-vertical"}, {8, "safe"}, {9, "4"}, {10, "specialBomb"}, {11, "specialLightning4"},
    {12, "specialBlastHorizontal"}, {13, "specialBlastVertical"}, {14, "iceCube-1-blast-vertical"},
    {15, "iceCube-1-lightning-1"}, {16, "iceCube-2-lightning-1"}, {17, "3"}, {18, "generator"},
    {19, "specialLightning3"}, {20, "largePlant-1"}, {21, "largePlant-2"}, {22, "iceCube-2-blast-horizontal"},
    {23, "iceCube-1-lightning-2"}, {24, "iceCube-2-lightning-2"}, {25, "5"}, {26, "grow"}, {27, "specialLightning5"},
    {28, "largePlant-3"}, {29, "largePlant-4"}, {30, "iceCube-1-blast-horizontal"}, {31, "iceCube-1-lightning-3"},
    {32, "iceCube-2-lightning-3"}, {33, "2"}, {34, "piece2-bomb"}, {35, "specialLightning2"}, {36, "largeSafe-1"},
    {37, "largeSafe-2"}, {38, "iceCube-1-bomb"}, {39, "iceCube-1-lightning-4"}, {40, "iceCube-2-lightning-4"},
    {41, "1"}, {42, "piece1-bomb"}, {43, "specialLightning1"}, {44, "largeSafe-3"}, {45, "largeSafe-4"},
    {46, "iceCube-2-empty"}, {47, "iceCube-1-lightning-5"}, {48, "iceCube-2-lightning-5"}, {49, "fiveBalloons-1"},
    {50, "fiveBalloons-2"}, {51, "targetGallery-1"}, {52, "targetGallery-2"}, {53, "chocolateBox"},
    {54, "iceCube-1-empty"}, {55, "largeTeddy-1"}, {56, "largeTeddy-2"}, {57, "fiveBalloons-3"}, {58, "fiveBalloons-4"},
    {59, "targetGallery-3"}, {60, "targetGallery-4"}, {61, "bunnyMechanic_Right"}, {62, "bunnyMechanic_Left"},
    {63, "largeTeddy-3"}, {64, "largeTeddy-4"}, {65, "choco-2"}, {66, "choco-1"}, {67, "oyster-2"}, {68, "oyster-1"},
    {69, "choco-3"}, {70, "singleBalloon-0"}, {71, "lightBulb-0"}, {72, "applePieBlocker"}, {73, "choco-2-1"},
    {74, "choco-1-1"}, {75, "oyster-2-1"}, {76, "oyster-1-1"}, {77, "choco-3-1"}, {78, "singleBalloon-1"},
    {79, "lightBulb-1"}, {80, "breakableHeart"}, {81, "choco-2-2"}, {82, "choco-1-2"}, {83, "oyster-2-2"},
    {84, "oyster-1-2"}, {85, "choco-3-2"}, {86, "singleBalloon-2"}, {87, "lightBulb-2"}, {89, "choco-2-3"},
    {90, "choco-1-3"}, {91, "oyster-2-3"}, {92, "oyster-1-3"}, {93, "choco-3-3"}, {94, "singleBalloon-3"},
    {95, "lightBulb-3"}, {96, "chameleonBlocker"}, {97, "choco-2-4"}, {98, "choco-1-4"}, {99, "oyster-2-4"},
    {100, "oyster-1-4"}, {101, "choco-3-4"}, {102, "singleBalloon-4"}, {103, "lightBulb-4"},
    {104, "batteryBunnyMechanic_Left"}, {105, "choco-2-5"}, {106, "choco-1-5"}, {107, "oyster-2-5"},
    {108, "oyster-1-5"}, {109, "choco-3-5"}, {110, "singleBalloon-5"}, {111, "lightBulb-5"},
    {112, "batteryBunnyMechanic_Right"}, {113, "chocolateEater-1"}, {114, "chocolateEater-2"},
    {121, "chocolateEater-3"}, {122, "chocolateEater-4"}, {257, "chain-singleBalloon-0"}, {259, "chain-wall-3"},
    {260, "chain-oyster-2"}, {262, "chain-lightBulb-0"}, {263, "chain-bear"}, {264, "chain-safe"},
    {265, "chain-singleBalloon-1"}, {267, "chain-wall-3-red"}, {268, "chain-oyster-2-red"}, {270, "chain-lightBulb-1"},
    {271, "chain-lightning-red"}, {272, "chain-blast-horizontal"}, {273, "chain-singleBalloon-2"},
    {275, "chain-wall-3-yellow"}, {276, "chain-oyster-2-yellow"}, {278, "chain-lightBulb-2"},
    {279, "chain-lightning-yellow"}, {280, "chain-blast-vertical"}, {281, "chain-singleBalloon-3"},
    {283, "chain-wall-3-green"}, {284, "chain-oyster-2-green"}, {286, "chain-lightBulb-3"},
    {287, "chain-lightning-green"}, {288, "chain-bomb"}, {289, "chain-singleBalloon-4"}, {291, "chain-wall-3-blue"},
    {292, "chain-oyster-2-blue"}, {294, "chain-lightBulb-4"}, {295, "chain-lightning-blue"}, {296, "chain-speaker"},
    {297, "chain-singleBalloon-5"}, {299, "chain-wall-3-purple"}, {300, "chain-oyster-2-purple"},
    {302, "chain-lightBulb-5"}, {303, "chain-lightning-purple"}, {304, "chain-ivy"}, {305, "chain-bunnyMechanic_Right"},
    {306, "chain-bunnyMechanic_Left"}, {313, "chain-chocolateBox"},
};
// clang-format on

std::string_view TagOfTile(std::span<const MapTile> tiles, int gid, std::string_view otherwise) {
  // Looks from the front and stops at the first match, so a number entered twice would give the
  // earlier tag, and the order of the tables is free. For 178 among the squares it passes the
  // entries up to 177 and stops at "cloud".
  const auto found = std::ranges::find(tiles, gid, &MapTile::gid);
  // 0 and negative numbers are in none of the tables and take the fallback like other unknown
  // ones; nothing is thrown.
  return found == tiles.end() ? otherwise : found->tag;
}

}  // namespace

// Two numbers may share a tag: 66 and 130 both give "hole", so the number can't be had back from
// the tag.
std::string_view PieceFactory::GetSquareTag(int tiledGid) { return TagOfTile(kSquareTiles, tiledGid, "empty"); }
std::string_view PieceFactory::GetTutorialTag(int tiledGid) { return TagOfTile(kTutorialTiles, tiledGid, "empty"); }
// Tags such as "4" or "1" are text, not numbers: 41 gives "1".
std::string_view PieceFactory::GetPieceTag(int tiledGid) { return TagOfTile(kPieceTiles, tiledGid, ""); }

}  // namespace Corvana::Casual
