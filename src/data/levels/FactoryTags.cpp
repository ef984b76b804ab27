#include "data/levels/FactoryTags.h"

#include <algorithm>
#include <map>
#include <set>

namespace Corvana::Casual::FactoryTags {
namespace {

constexpr std::string_view kColours[] = {"red", "yellow", "green", "blue", "purple"};

// All pieces that there are. One row can stand for many tags: "{colour 1-5}" for each number from 1 to 5, and so for
// layers, parts and plain numbers; "{name}" for the names of the colours 1 to 5.
// What a tag says may be repeated in its kind and its content.
struct Row {
  std::string_view tags, kind;
  int layers = 1;  // where the tag doesn't say
  std::string_view content = {};
};
constexpr Row kRows[] = {
    // --- Cubes, specials, and cells that stay empty until the first fall
    {"{colour 1-6}", "cubePiece"},
    {"piece{colour 1-6}", "cubePiece"},
    {"cubePiece", "cubePiece"},
    {"piece{colour 1-6}-bomb", "cubePiece", 1, "specialBomb"},
    {"piece{colour 1-6}-blast-horizontal", "cubePiece", 1, "specialBlastHorizontal"},
    {"piece{colour 1-6}-blast-vertical", "cubePiece", 1, "specialBlastVertical"},
    {"piece{colour 1-5}-superCooled", "cubePiece", 1, "specialLightning{colour}"},
    {"piece{colour 6-6}-superCooled", "cubePiece", 1, "specialBomb"},  // there is no lightning of the sixth colour
    {"specialBomb", "specialBomb"},
    {"specialBlastHorizontal", "specialBlastHorizontal"},
    {"specialBlastVertical", "specialBlastVertical"},
    {"specialLightning{colour 1-5}", "specialLightning{colour}"},
    {"empty", "pieceEmpty"},
    {"pieceEmpty", "pieceEmpty"},

    // --- Blockers of one cell
    {"chocolateBlocker", "chocolateBlocker"},
    {"choco-{layers 1-3}", "chocolateBlocker"},
    {"choco-{layers 1-3}-{colour 1-5}", "chocolateBlocker"},
    {"chameleonBlocker", "chameleonBlocker"},
    {"crateBlocker", "crateBlocker"},
    {"iceCube", "iceCube", 2},
    {"iceCube1", "iceCube", 1},
    {"iceCube{number 2-5}", "iceCube", 2},
    {"iceCube-{layers 1-2}-empty", "iceCube"},
    {"iceCube-{layers 1-2}-bomb", "iceCube", 1, "specialBomb"},
    {"iceCube-{layers 1-2}-blast-vertical", "iceCube", 1, "specialBlastVertical"},
    {"iceCube-{layers 1-2}-blast-horizontal", "iceCube", 1, "specialBlastHorizontal"},
    {"iceCube-{layers 1-2}-lightning-{number 1-5}", "iceCube", 1, "specialLightning{number}"},
    {"lightBulb-{colour 0-5}", "lightBulb", 2},
    {"singleBalloon-{colour 0-5}", "singleBalloon"},
    {"teddy", "teddyBearBlocker"},
    {"teddyBearBlocker", "teddyBearBlocker"},
    {"alienBlocker", "teddyBearBlocker"},
    {"plantBlocker", "plantBlocker"},
    {"plantBlocker{layers 1-2}", "plantBlocker"},
    {"blockerJailedUfo", "plantBlocker"},
    {"ufoBlocker", "ufoBlocker"},
    {"ufoBlocker{layers 1-2}", "ufoBlocker"},
    {"alienEggBlocker", "alienEggBlocker"},
    {"alienEggBlocker{layers 1-3}", "alienEggBlocker"},
    {"starBlocker", "starBlocker", 2},
    {"grow", "growBlockerBase"},
    {"growBlockerBase", "growBlockerBase"},
    {"growBlockerVariant{number 1-3}", "growBlockerVariant{number}"},
    {"oysterBlocker", "oysterBlocker"},
    {"oyster-{layers 1-2}", "oysterBlocker"},
    {"oyster-{layers 1-2}-{colour 1-5}", "oysterBlocker"},
    {"oysterBlockerPearl", "oysterBlockerPearl"},
    {"safe", "safeBlocker"},
    {"safeBlocker", "safeBlocker"},
    {"safeDiamond", "safeDiamond"},
    {"applePieBlocker", "applePieBlocker", 3},

    // --- Blockers of two by two cells: the main piece, and its parts
    {"largeSafeBlocker", "largeSafeBlocker"},
    {"largeSafe-1", "largeSafeBlocker"},
    {"largeSafe-{part 2-4}", "largeSafe-part"},
    {"largeSafeDiamond", "largeSafeDiamond"},
    {"largePlantBlocker", "largePlantBlocker"},
    {"largePlant-1", "largePlantBlocker"},
    {"largePlant-{part 2-4}", "largePlant-part"},
    {"teddyBearLargeBlocker", "largeTeddy-1"},
    {"largeTeddy", "largeTeddy-1"},
    {"largeTeddy-1", "largeTeddy-1"},
    {"largeTeddy-{part 2-4}", "largeTeddy-part"},
    {"largeDonnie-1", "largeTeddy-1"},
    {"largeDonnie-{part 2-4}", "largeTeddy-part"},
    {"fiveBalloonsBlocker", "fiveBalloonsBlocker"},
    {"fiveBalloons-1", "fiveBalloonsBlocker"},
    {"fiveBalloons-{part 2-4}", "fiveBalloons-part"},
    {"targetGalleryBlocker", "targetGalleryBlocker"},
    {"targetGallery-1", "targetGalleryBlocker"},
    {"targetGallery-{part 2-4}", "targetGallery-part"},
    {"chocolateEaterBlocker", "chocolateEater-1"},
    {"chocolateEater-1", "chocolateEater-1"},
    {"chocolateEater-{part 2-4}", "chocolateEater-part"},

    // --- Pieces that act on others
    {"chocolateBox", "chocolateBox"},
    {"chocolateBox_chocolate", "chocolateBox_chocolate"},
    {"breakableHeart", "breakableHeart"},
    {"breakableHeart_halfHeart", "breakableHeart_halfHeart"},
    {"bunnyMechanic_Left", "bunnyMechanic_Left"},
    {"bunnyMechanic_Right", "bunnyMechanic_Right"},
    {"batteryBunnyMechanic_Left", "batteryBunnyMechanic_Left"},
    {"batteryBunnyMechanic_Right", "batteryBunnyMechanic_Right"},
    {"generator", "generator"},
    {"spaceShipGenerator", "generator"},
    {"spaceshipGenerator", "generator"},

    // --- Pieces in chains
    {"chainsBlocker", "chainsBlocker"},
    {"chain-bear", "chainsBlocker", 1, "teddy"},
    {"chain-blast-horizontal", "chainsBlocker", 1, "specialBlastHorizontal"},
    {"chain-blast-vertical", "chainsBlocker", 1, "specialBlastVertical"},
    {"chain-bomb", "chainsBlocker", 1, "specialBomb"},
    {"chain-lightning-{name}", "chainsBlocker", 1, "specialLightning{colour}"},
    {"chain-bunnyMechanic_Left", "chainsBlocker", 1, "bunnyMechanic_Left"},
    {"chain-bunnyMechanic_Right", "chainsBlocker", 1, "bunnyMechanic_Right"},
    {"chain-chocolateBox", "chainsBlocker", 1, "chocolateBox"},
    {"chain-ivy", "chainsBlocker", 1, "grow"},
    {"chain-lightBulb-{colour 0-5}", "chainsBlocker", 1, "lightBulb-{colour}"},
    {"chain-oyster-2", "chainsBlocker", 1, "oyster-2"},
    {"chain-oyster-2-{name}", "chainsBlocker", 1, "oyster-2-{colour}"},
    {"chain-safe", "chainsBlocker", 1, "safe"},
    {"chain-singleBalloon-{colour 0-5}", "chainsBlocker", 1, "singleBalloon-{colour}"},
    {"chain-speaker", "chainsBlocker", 1, "generator"},
    {"chain-wall-3", "chainsBlocker", 1, "choco-3"},
    {"chain-wall-3-{name}", "chainsBlocker", 1, "choco-3-{colour}"},
};

using Table = std::map<std::string, PieceTag, std::less<>>;

void Replace(std::string& text, std::string_view what, std::string_view with) {
  if (const size_t at = text.find(what); at != text.npos) text.replace(at, what.size(), with);
}

// Adds `tag` with each value of its first placeholder, and so on for the rest.
void Add(Table& table, const std::string& tag, const PieceTag& piece) {
  const size_t open = tag.find('{');
  if (open == tag.npos) {
    table.emplace(tag, piece);
    return;
  }
  const std::string holder = tag.substr(open, tag.find('}') + 1 - open);
  const bool isName = holder == "{name}";
  const std::string word = isName ? "colour" : holder.substr(1, holder.find(' ') - 1);
  const int first = isName ? 1 : holder[holder.size() - 4] - '0';
  const int last = isName ? 5 : holder[holder.size() - 2] - '0';
  for (int value = first; value <= last; ++value) {
    const std::string number = std::to_string(value);
    std::string next = tag;
    Replace(next, holder, isName ? kColours[value - 1] : std::string_view(number));
    PieceTag said = piece;
    if (word == "colour") said.colour = value;
    if (word == "layers") said.layers = value;
    if (word == "part") said.part = value;
    Replace(said.kind, "{" + word + "}", number);
    Replace(said.content, "{" + word + "}", number);
    Add(table, next, said);
  }
}

Table MakePieces() {
  Table table;
  for (const Row& row : kRows) {
    Add(table, std::string(row.tags),
        {.kind = std::string(row.kind), .layers = row.layers, .content = std::string(row.content)});
  }
  return table;
}

// What counts for a target: kinds of pieces, also in chains, or the beginning of a square's tag.
struct Counted {
  std::string_view target;
  std::vector<std::string_view> kinds;
  std::string_view square = {};
  int countsEach = 1;
};
const std::vector<Counted>& Targets() {
  static const std::vector<std::string_view> kIvy = {"growBlockerBase", "growBlockerVariant1", "growBlockerVariant2",
                                                     "growBlockerVariant3"};
  static const std::vector<Counted> kTargets = {
      {"alienEgg", {"alienEggBlocker"}, {}, 0},
      {"alienEggBlocker", {"alienEggBlocker"}},
      {"applePieBlocker", {"applePieBlocker"}},
      {"batteryBunny", {"batteryBunnyMechanic_Left", "batteryBunnyMechanic_Right"}},
      {"breakableHeart", {"breakableHeart"}, {}, 2},
      {"bubble", {}, "bubble"},
      {"bunny", {"bunnyMechanic_Left", "bunnyMechanic_Right"}},
      {"chameleon", {"chameleonBlocker"}},
      {"chameleonBlocker", {"chameleonBlocker"}, {}, 0},
      {"chocolate", {"chocolateBlocker"}},
      {"chocolateBlocker", {"chocolateBlocker"}},
      {"chocolateEater", {"chocolateEater-1"}},
      {"chocolateGenerator", {"chocolateBox"}, {}, 0},
      {"cloud", {}, "cloud"},
      {"fiveBalloons", {"fiveBalloonsBlocker"}},
      {"generator", {"generator"}, {}, 0},
      {"gift", {}, "gift"},
      {"grow", kIvy},
      {"growBlockerBase", kIvy},
      {"ice", {"iceCube"}, {}, 0},
      {"iceCube", {"iceCube"}, {}, 0},
      {"largePlant", {"largePlantBlocker"}},
      {"largeSafe", {"largeSafeBlocker"}},
      {"largeSafeBlocker", {"largeSafeBlocker"}},
      {"largeTeddy", {"largeTeddy-1"}},
      {"largeUfo", {"ufoBlocker"}},
      {"lightBulb", {"lightBulb"}},
      {"oyster", {"oysterBlocker"}},
      {"oysterBlocker", {"oysterBlocker"}},
      {"plant", {"plantBlocker"}},
      {"plantBlocker", {"plantBlocker"}},
      {"safe", {"safeBlocker"}},
      {"safeBlocker", {"safeBlocker"}},
      {"singleBalloon", {"singleBalloon"}},
      {"star", {"starBlocker"}},
      {"starBlocker", {"starBlocker"}, {}, 0},
      {"targetGallery", {"targetGalleryBlocker"}},
      {"teddy", {"teddyBearBlocker"}},
      {"thunderCloud", {}, "thunderCloud"},
  };
  return kTargets;
}

const Counted* Find(std::string_view target) {
  const auto found = std::ranges::find(Targets(), target, &Counted::target);
  return found == Targets().end() ? nullptr : &*found;
}

}  // namespace

const PieceTag* FindPiece(std::string_view tag) {
  static const Table kPieces = MakePieces();
  const auto found = kPieces.find(tag);
  return found == kPieces.end() ? nullptr : &found->second;
}

bool IsSquare(std::string_view tag) {
  static const std::set<std::string, std::less<>> kSquares = {"default", "cloud",        "gift", "bubble",
                                                              "bubble2", "thunderCloud", "hole", "h"};
  return kSquares.contains(tag);
}

bool HoldsPieces(std::string_view squareTag) { return squareTag != "hole" && squareTag != "h"; }

int CubeColour(std::string_view tag) {
  if (tag.starts_with("piece")) tag.remove_prefix(5);
  const bool isCube = !tag.empty() && tag[0] >= '1' && tag[0] <= '6' && (tag.size() == 1 || tag[1] == '-');
  return isCube ? tag[0] - '0' : 0;
}

Part PartOf(std::string_view tag) {
  constexpr std::string_view kComposed[][3] = {{"largeSafe", "largeSafeBlocker", "largeSafe-part"},
                                               {"largePlant", "largePlantBlocker", "largePlant-part"},
                                               {"largeTeddy", "largeTeddy-1", "largeTeddy-part"},
                                               {"fiveBalloons", "fiveBalloonsBlocker", "fiveBalloons-part"},
                                               {"targetGallery", "targetGalleryBlocker", "targetGallery-part"},
                                               {"chocolateEater", "chocolateEater-1", "chocolateEater-part"}};
  const PieceTag* piece = FindPiece(tag);
  for (const auto& [name, mainKind, partKind] : kComposed) {
    if (piece && (piece->kind == mainKind || piece->kind == partKind)) return {name, piece->part};
  }
  return {};
}

const PieceTag* FindUnchained(std::string_view tag) {
  const PieceTag* piece = FindPiece(tag);
  return piece && piece->kind == "chainsBlocker" ? FindPiece(piece->content) : piece;
}

bool IsTarget(std::string_view target) { return Find(target) != nullptr; }

bool CountsFor(std::string_view target, std::string_view pieceTag) {
  const Counted* counted = Find(target);
  const PieceTag* piece = FindUnchained(pieceTag);
  return counted && piece && std::ranges::count(counted->kinds, piece->kind) > 0;
}

bool SquareCountsFor(std::string_view target, std::string_view squareTag) {
  const Counted* counted = Find(target);
  return counted && !counted->square.empty() && squareTag.starts_with(counted->square);
}

int CountsEach(std::string_view target) {
  const Counted* counted = Find(target);
  return counted ? counted->countsEach : 0;
}

}  // namespace Corvana::Casual::FactoryTags
