/*
 * Collects everything wrong with a level version instead of stopping at the first fault.
 * WhyNotPlayable checks numbers and tables, and looks at the board only when those are in order.
 * WhyNotWinnable asks whether stars, targets and pieces can be fulfilled in play; it does not
 * repeat the first check, so a caller who wants both must call both. ThrowIfAny turns such a list
 * into an exception.
 */
#include "data/levels/LevelCheck.h"

#include <algorithm>
#include <map>
#include <set>
#include <utility>

#include "data/levels/FactoryTags.h"
#include "engine/base/Errors.h"

namespace Corvana::Casual::LevelCheck {
namespace {

using Faults = std::vector<Fault>;
using TagsByCell = std::map<std::pair<int, int>, std::string>;  // row, column

// Both bounds are allowed values.
void CheckRange(Faults& faults, const char* setting, const std::string& what, int value, int least, int most) {
  if (value >= least && value <= most) return;
  faults.push_back({setting, what + " " + std::to_string(value) + " is not between " + std::to_string(least) + " and " +
                                 std::to_string(most)});
}

void CheckNumbers(const LevelVersion& version, Faults& faults) {
  CheckRange(faults, "board", "the number of rows", version.Rows(), 1, kMaxRows);
  CheckRange(faults, "board", "the number of columns", version.Columns(), 1, kMaxColumns);
  CheckRange(faults, "moves", "the move limit", version.MoveLimit(), 1, kMultiplayerMoveLimit);
  CheckRange(faults, "generator", "the percentage", version.GeneratorSpawnPercentage(), 0, 100);
  for (const int score : {version.TargetScore1(), version.TargetScore2(), version.TargetScore3()}) {
    CheckRange(faults, "stars", "the score", score, 0, kMaxScore);
  }
}

void CheckTables(const LevelVersion& version, Faults& faults) {
  if (version.PieceTypes().empty()) faults.push_back({"refill", "no colour refills the board"});
  std::set<int> colours;
  for (const ColourCount& type : version.PieceTypes()) {
    CheckRange(faults, "refill", "the colour", type.colour, 1, kMaxRefillColour);
    CheckRange(faults, "refill", "the weight", type.count, 1, kMaxWeight);
    // The set refuses a colour that it already has, so the second entry of a colour is the one
    // reported.
    if (!colours.insert(type.colour).second) faults.push_back({"refill", "colour " + type.tag + " twice"});
  }
  for (const ColourCount& target : version.PieceTargets()) {
    CheckRange(faults, "target", "the colour", target.colour, 1, kMaxTargetColour);
    CheckRange(faults, "target", "the count", target.count, 1, kMaxTargetCount);
  }
  for (const ClearTarget& target : version.ClearTargets()) {
    if (!FactoryTags::IsTarget(target.name)) faults.push_back({"target", "unknown target: " + target.name});
    // Unlike a colour's count, this may be 0, since some targets take their number from the board.
    // WhyNotReachable decides where 0 is right.
    CheckRange(faults, "target", "the count", target.target, 0, kMaxTargetCount);
  }
  for (const SpawnPiece& piece : version.SpawnPieces()) {
    CheckRange(faults, "spawn", "the count", piece.count, 1, kMaxSpawnCount);
  }
}

bool IsOnBoard(const PlacedTag& placed, const LevelVersion& version) {
  return placed.row >= 0 && placed.row < version.Rows() && placed.column >= 0 && placed.column < version.Columns();
}

// Keeps the first tag of each cell and reports later ones. Tags outside the board are reported and
// left out, so the size of the result is the number of different cells on the board that are
// filled.
TagsByCell ByCell(const std::vector<PlacedTag>& all, const LevelVersion& version, Faults& faults) {
  TagsByCell cells;
  for (const PlacedTag& placed : all) {
    if (!IsOnBoard(placed, version)) {
      faults.push_back({"board", placed.tag + " lies outside the board"});
    } else if (!cells.emplace(std::pair(placed.row, placed.column), placed.tag).second) {
      faults.push_back({"board", placed.tag + " lies on a cell that is taken", placed.row});
    }
  }
  return cells;
}

// Every part of a piece of two by two cells stands where its first part expects it.
void CheckComposed(const TagsByCell& pieces, Faults& faults) {
  // The cells of parts 2 to 4 that a first part has claimed; the second loop reports such parts
  // that nobody claimed.
  std::set<std::pair<int, int>> covered;
  for (const auto& [cell, tag] : pieces) {
    const FactoryTags::Part first = FactoryTags::PartOf(tag);
    if (first.number != 1) continue;
    for (int number = 2; number <= 4; ++number) {
      // Rows count upwards, and part 1 is the upper left. With part 1 at row 3, column 2, part 2
      // is looked for at row 3, column 3, part 3 at row 2, column 2, and part 4 at row 2, column
      // 3.
      const auto other = pieces.find({cell.first - (number > 2 ? 1 : 0), cell.second + (number == 3 ? 0 : 1)});
      const FactoryTags::Part part = other == pieces.end() ? FactoryTags::Part{} : FactoryTags::PartOf(other->second);
      // An empty cell yields number 0, which matches none of the parts. Name and number must both
      // agree, so a neighbouring piece of another kind doesn't fill the gap.
      if (part.piece == first.piece && part.number == number) {
        covered.insert(other->first);
      } else {
        const std::string missing = std::string(first.piece) + "-" + std::to_string(number);
        faults.push_back(
            {"board", tag + " misses its part " + missing + (number == 2 ? " beside it" : " below it"), cell.first});
      }
    }
  }
  // Needs the first loop to be finished, as parts 3 and 4 lie in a lower row and come earlier in
  // the map than their part 1.
  for (const auto& [cell, tag] : pieces) {
    if (FactoryTags::PartOf(tag).number > 1 && !covered.contains(cell)) {
      faults.push_back({"board", tag + " belongs to nothing", cell.first});
    }
  }
}

void CheckBoard(const LevelVersion& version, Faults& faults) {
  const TagsByCell squares = ByCell(version.Squares(), version, faults);
  const TagsByCell pieces = ByCell(version.Pieces(), version, faults);
  // Doubled squares and those outside were not counted, so a 9 by 9 board passes only with 81
  // different cells. Returning here keeps squares.at() below from throwing for a piece on a cell
  // without a square.
  if (std::ssize(squares) < version.Rows() * version.Columns()) {
    return faults.push_back({"board", "there are cells without a square"});
  }
  if (std::ranges::none_of(squares, [](const auto& square) { return FactoryTags::HoldsPieces(square.second); })) {
    faults.push_back({"squares", "the board has nothing but holes"});
  }
  for (const auto& [cell, tag] : pieces) {
    if (!FactoryTags::HoldsPieces(squares.at(cell)))
      faults.push_back({"board", "a piece in a hole: " + tag, cell.first});
  }
  CheckComposed(pieces, faults);
}

// Speakers, boxes of chocolate and the star generator go on giving out what is collected.
bool IsMadeInPlay(std::string_view target, const LevelVersion& version) {
  // Stars come from a percentage of the whole level, whereas the other two need their source
  // standing on the board.
  if (target == "starBlocker") return version.GeneratorSpawnPercentage() > 0;
  return (target == "generator" || target == "chocolateGenerator") && version.NumberOnBoard(target) > 0;
}

// Empty when play can reach it, but not before the first move.
std::string WhyNotReachable(const ClearTarget& target, const LevelVersion& version) {
  const std::string name = "the target " + target.name;
  const int onBoard = version.NumberOnBoard(target.name);
  const bool areEggsThere = target.name == "alienEgg" && onBoard > 0;  // without any, those that fall in count
  // Here the board sets the amount: something must stand there, and a number in the level's text
  // is a fault.
  if (FactoryTags::CountsEach(target.name) > 0 || areEggsThere) {
    if (onBoard == 0) return "nothing on the board counts for " + name;
    return target.target > 0 ? name + " takes no number: it is what the board holds" : "";
  }
  // The supply has no fixed end, so there is no upper limit to compare with, but the level must
  // say when it is enough.
  if (IsMadeInPlay(target.name, version)) return target.target > 0 ? "" : name + " needs a number";
  // What falls in later is limited by the counts of the spawn table.
  int toCome = 0;
  for (const SpawnPiece& piece : version.SpawnPieces()) {
    if (FactoryTags::CountsFor(target.name, piece.tag)) toCome += piece.count;
  }
  if (onBoard + toCome == 0) return "nothing on the board counts for " + name;
  // The number is asked for on top of what stands on the board. With 3 on the board and 5 to come,
  // 5 passes and 6 fails, although 8 exist in all.
  if (target.target > toCome) return "besides those on the board, only " + std::to_string(toCome) + " come for " + name;
  // A number of 0 is fine while the board holds some, as those are then the whole target. If all
  // of them are yet to fall in, the level must give a number.
  return onBoard + target.target > 0 ? "" : name + " needs a number";
}

bool IsTeddy(std::string_view tag) {
  // Looks through chains, so that a chained teddy needs its way home as well.
  const FactoryTags::PieceTag* piece = FactoryTags::FindUnchained(tag);
  return piece && piece->kind == "teddyBearBlocker";
}

// Teddies are at home on the two lowest rows.
bool HasWayHome(int column, const LevelVersion& version) {
  // One square that holds pieces, in either row, is enough. Only the given column is searched.
  return std::ranges::any_of(version.Squares(), [&](const PlacedTag& square) {
    return square.column == column && square.row <= 1 && FactoryTags::HoldsPieces(square.tag);
  });
}

// The colours 1 and 4 change places in the refill of a duel's second player, and not on the board that it begins with.
bool DiffersBetweenDuellists(std::string_view tag) {
  const FactoryTags::PieceTag* piece = FactoryTags::FindPiece(tag);
  // Asks the content in turn, so a cube of colour 2 that carries a piece of colour 4 differs too.
  // A tag that nobody knows counts as the same for both.
  return piece && (piece->colour == 1 || piece->colour == 4 || DiffersBetweenDuellists(piece->content));
}

}  // namespace

std::vector<Fault> WhyNotPlayable(const LevelVersion& version) {
  Faults faults;
  CheckNumbers(version, faults);
  CheckTables(version, faults);
  // The board's checks rely on the numbers of rows and columns, so they wait until these are known
  // to be in range.
  if (faults.empty()) CheckBoard(version, faults);
  return faults;
}

std::vector<Fault> WhyNotWinnable(const LevelVersion& version) {
  Faults faults;
  const auto fault = [&](const char* setting, std::string what) { faults.push_back({setting, std::move(what)}); };
  // Strictly rising from above 0: 1000, 2000, 3000 passes, but 1000, 2000, 2000 doesn't. Duels are
  // exempt.
  const bool rises = 0 < version.TargetScore1() && version.TargetScore1() < version.TargetScore2() &&
                     version.TargetScore2() < version.TargetScore3();
  if (!rises && !version.IsMultiplayer()) fault("stars", "each star needs more than the one before");

  // Colours and other targets share the same places in the header.
  if (version.PieceTargets().size() + version.ClearTargets().size() > kMaxTargets) {
    fault("target", "more than two targets");
  }
  for (const ColourCount& target : version.PieceTargets()) {
    const bool refills = std::ranges::any_of(version.PieceTypes(),
                                             [&](const ColourCount& type) { return type.colour == target.colour; });
    const auto cubes = std::count_if(version.Pieces().begin(), version.Pieces().end(), [&](const PlacedTag& piece) {
      return FactoryTags::CubeColour(piece.tag) == target.colour;
    });
    // A colour that refills can't run out. Any other must be covered by the cubes placed at the
    // start: a target of 12 with 8 such cubes is a fault.
    if (!refills && cubes < target.count) {
      fault("target", "the board never holds " + std::to_string(target.count) + " cubes of colour " + target.tag);
    }
  }
  for (const ClearTarget& target : version.ClearTargets()) {
    if (std::string why = WhyNotReachable(target, version); !why.empty()) fault("target", std::move(why));
  }
  for (const PlacedTag& piece : version.Pieces()) {
    if (IsTeddy(piece.tag) && !HasWayHome(piece.column, version)) fault("board", "a teddy has no way home");
    if (version.IsMultiplayer() && DiffersBetweenDuellists(piece.tag)) {
      fault("board", "a duel has no " + piece.tag + ": the colours 1 and 4 change places for the second player");
    }
  }
  for (const SpawnPiece& piece : version.SpawnPieces()) {
    if (!version.IsMultiplayer() && piece.tag == kMultiPointCube) fault("spawn", "only duels have a " + piece.tag);
  }
  return faults;
}

void ThrowIfAny(const std::vector<Fault>& faults) {
  // Faults after the first are dropped; an empty list passes silently.
  if (!faults.empty()) throw Engine::FormatError(faults[0].setting + ": " + faults[0].what);
}

}  // namespace Corvana::Casual::LevelCheck
