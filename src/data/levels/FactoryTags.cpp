#include "data/levels/FactoryTags.h"

#include <algorithm>
#include <set>

namespace Corvana::Casual::FactoryTags {
namespace {

using Tags = std::set<std::string, std::less<>>;

constexpr std::string_view kComposed[] = {"largeTeddy",   "largeDonnie",   "largePlant",    "largeSafe",
                                          "fiveBalloons", "targetGallery", "chocolateEater"};
// Composed pieces under the name of the whole: they stand for its first part.
constexpr std::string_view kWholes[][2] = {
    {"teddyBearLargeBlocker", "largeTeddy"},    {"largeTeddy", "largeTeddy"},
    {"largePlantBlocker", "largePlant"},        {"largeSafeBlocker", "largeSafe"},
    {"fiveBalloonsBlocker", "fiveBalloons"},    {"targetGalleryBlocker", "targetGallery"},
    {"chocolateEaterBlocker", "chocolateEater"}};
constexpr std::string_view kColours[] = {"red", "yellow", "green", "blue", "purple"};

// `pattern` with each "#" replaced by every number from `first` to `last`.
void AddNumbered(Tags& tags, const std::string& pattern, int first, int last) {
  for (int number = first; number <= last; ++number) {
    std::string tag = pattern;
    tag.replace(tag.find('#'), 1, std::to_string(number));
    if (tag.find('#') == tag.npos) {
      tags.insert(tag);
    } else {
      AddNumbered(tags, tag, 1, 5);  // a second one is a colour
    }
  }
}

Tags MakePieces() {
  Tags tags = {// Cubes, specials, cells that stay empty until the first fall.
               "cubePiece", "specialBomb", "specialBlastHorizontal", "specialBlastVertical", "empty", "pieceEmpty",
               // Blockers of one cell.
               "chainsBlocker", "chocolateBlocker", "chameleonBlocker", "crateBlocker", "iceCube", "iceCube-1-empty",
               "iceCube-2-empty", "iceCube-1-bomb", "iceCube-2-bomb", "iceCube-1-blast-vertical",
               "iceCube-2-blast-vertical", "iceCube-1-blast-horizontal", "iceCube-2-blast-horizontal", "teddy",
               "teddyBearBlocker", "alienBlocker", "plantBlocker", "plantBlocker1", "plantBlocker2", "blockerJailedUfo",
               "ufoBlocker", "ufoBlocker1", "ufoBlocker2", "alienEggBlocker", "starBlocker", "grow", "growBlockerBase",
               "oysterBlocker", "oysterBlockerPearl", "safe", "safeBlocker", "safeDiamond", "applePieBlocker",
               // Pieces that act on others.
               "largeSafeDiamond", "chocolateBox", "chocolateBox_chocolate", "breakableHeart",
               "breakableHeart_halfHeart", "bunnyMechanic_Left", "bunnyMechanic_Right", "batteryBunnyMechanic_Left",
               "batteryBunnyMechanic_Right", "generator", "spaceShipGenerator", "spaceshipGenerator",
               // Pieces in chains.
               "chain-bear", "chain-blast-horizontal", "chain-blast-vertical", "chain-bomb", "chain-bunnyMechanic_Left",
               "chain-bunnyMechanic_Right", "chain-chocolateBox", "chain-ivy", "chain-oyster-2", "chain-safe",
               "chain-speaker", "chain-wall-3"};
  for (const char* cube :
       {"#", "piece#", "piece#-bomb", "piece#-blast-horizontal", "piece#-blast-vertical", "piece#-superCooled"}) {
    AddNumbered(tags, cube, 1, 6);
  }
  for (const char* coloured : {"lightBulb-#", "singleBalloon-#", "chain-lightBulb-#", "chain-singleBalloon-#"}) {
    AddNumbered(tags, coloured, 0, 5);
  }
  AddNumbered(tags, "specialLightning#", 1, 5);
  AddNumbered(tags, "choco-#", 1, 3);
  AddNumbered(tags, "choco-#-#", 1, 3);
  AddNumbered(tags, "iceCube-#-lightning-#", 1, 2);
  AddNumbered(tags, "iceCube#", 1, 5);
  AddNumbered(tags, "alienEggBlocker#", 1, 3);
  AddNumbered(tags, "growBlockerVariant#", 1, 3);
  AddNumbered(tags, "oyster-#", 1, 2);
  AddNumbered(tags, "oyster-#-#", 1, 2);
  for (const std::string_view colour : kColours) {
    for (const char* chained : {"chain-lightning-", "chain-oyster-2-", "chain-wall-3-"}) {
      tags.insert(chained + std::string(colour));
    }
  }
  for (const std::string_view piece : kComposed) AddNumbered(tags, std::string(piece) + "-#", 1, 4);
  for (const auto& [whole, piece] : kWholes) tags.insert(std::string(whole));
  return tags;
}

// What counts for a target: the beginnings of piece tags, or a square's tag.
struct Counted {
  std::string_view target;
  std::vector<std::string_view> pieces;
  std::string_view square;
};
const std::vector<Counted>& Targets() {
  static const std::vector<Counted> kTargets = {
      {"alienEgg", {"alienEggBlocker"}, {}},
      {"alienEggBlocker", {"alienEggBlocker"}, {}},
      {"applePieBlocker", {"applePieBlocker"}, {}},
      {"batteryBunny", {"batteryBunnyMechanic"}, {}},
      {"breakableHeart", {"breakableHeart"}, {}},
      {"bubble", {}, "bubble"},
      {"bunny", {"bunnyMechanic", "chain-bunnyMechanic"}, {}},
      {"chameleon", {"chameleonBlocker"}, {}},
      {"chameleonBlocker", {"chameleonBlocker"}, {}},
      {"chocolate", {"choco-", "chocolateBlocker", "chain-wall"}, {}},
      {"chocolateBlocker", {"choco-", "chocolateBlocker", "chain-wall"}, {}},
      {"chocolateEater", {"chocolateEater"}, {}},
      {"chocolateGenerator", {"chocolateBox", "chain-chocolateBox"}, {}},
      {"cloud", {}, "cloud"},
      {"fiveBalloons", {"fiveBalloons"}, {}},
      {"generator", {"generator", "spaceShipGenerator", "spaceshipGenerator", "chain-speaker"}, {}},
      {"gift", {}, "gift"},
      {"grow", {"grow", "chain-ivy"}, {}},
      {"growBlockerBase", {"grow", "chain-ivy"}, {}},
      {"ice", {"iceCube"}, {}},
      {"iceCube", {"iceCube"}, {}},
      {"largePlant", {"largePlant"}, {}},
      {"largeSafe", {"largeSafe"}, {}},
      {"largeSafeBlocker", {"largeSafe"}, {}},
      {"largeTeddy", {"largeTeddy", "largeDonnie", "teddyBearLarge"}, {}},
      {"lightBulb", {"lightBulb", "chain-lightBulb"}, {}},
      {"oyster", {"oyster", "chain-oyster"}, {}},
      {"oysterBlocker", {"oyster", "chain-oyster"}, {}},
      {"safe", {"safe", "chain-safe"}, {}},
      {"safeBlocker", {"safe", "chain-safe"}, {}},
      {"singleBalloon", {"singleBalloon", "chain-singleBalloon"}, {}},
      {"star", {"starBlocker"}, {}},
      {"starBlocker", {"starBlocker"}, {}},
      {"targetGallery", {"targetGallery"}, {}},
      {"teddy", {"teddy", "alienBlocker", "chain-bear"}, {}},
      {"thunderCloud", {}, "thunderCloud"},
  };
  return kTargets;
}

const Counted* Find(std::string_view target) {
  const auto& targets = Targets();
  const auto found =
      std::find_if(targets.begin(), targets.end(), [&](const Counted& each) { return each.target == target; });
  return found == targets.end() ? nullptr : &*found;
}

}  // namespace

bool IsPiece(std::string_view tag) {
  static const Tags kPieces = MakePieces();
  return kPieces.contains(tag);
}

bool IsSquare(std::string_view tag) {
  static const Tags kSquares = {"default", "cloud", "gift", "bubble", "bubble2", "thunderCloud", "hole", "h"};
  return kSquares.contains(tag);
}

bool HoldsPieces(std::string_view squareTag) { return squareTag != "hole" && squareTag != "h"; }

int CubeColour(std::string_view tag) {
  if (tag.starts_with("piece")) tag.remove_prefix(5);
  const bool isCube = !tag.empty() && tag[0] >= '1' && tag[0] <= '6' && (tag.size() == 1 || tag[1] == '-');
  return isCube ? tag[0] - '0' : 0;
}

Part PartOf(std::string_view tag) {
  for (const auto& [whole, piece] : kWholes) {
    if (tag == whole) return {piece, 1};
  }
  for (const std::string_view piece : kComposed) {
    if (tag.size() == piece.size() + 2 && tag.starts_with(piece)) return {piece, tag.back() - '0'};
  }
  return {};
}

bool IsTarget(std::string_view target) { return Find(target) != nullptr; }

bool CountsFor(std::string_view target, std::string_view pieceTag) {
  const Counted* counted = Find(target);
  return counted && std::any_of(counted->pieces.begin(), counted->pieces.end(),
                                [&](std::string_view beginning) { return pieceTag.starts_with(beginning); });
}

bool SquareCountsFor(std::string_view target, std::string_view squareTag) {
  const Counted* counted = Find(target);
  return counted && !counted->square.empty() && squareTag.starts_with(counted->square);
}

}  // namespace Corvana::Casual::FactoryTags
