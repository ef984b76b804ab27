/*
 * Holds the content of one version of a level and answers questions about it: cells, refill
 * colours, targets, spawns and tutorial. The JSON readers go through lists and records alike and
 * mostly take values by their place; several of them fill the tables through the same Add methods
 * that mark the version as changed. Counts are looked up by tag and are 0 for what isn't there.
 * The targets can be turned into a fresh counter for a running game.
 */
#include "data/levels/LevelVersion.h"

#include <algorithm>
#include <cmath>

#include "data/levels/FactoryTags.h"
#include "engine/base/Errors.h"
#include "engine/base/Log.h"

namespace Corvana::Casual {
using namespace Engine;
namespace {

// The values of a list or of a record, whose names don't matter.
std::vector<const Data*> Entries(const Data& json) {
  // The pointers lead into the JSON that was passed in, so it has to outlive the result.
  std::vector<const Data*> entries;
  if (json.IsRecord()) {
    for (const Data::Member& member : json.Fields()) entries.push_back(&member.second);
  } else if (!json.IsNothing()) {
    for (const Data& item : json.Items()) entries.push_back(&item);
  }
  return entries;
}

std::vector<const Data*> Entry(const Data& json, size_t values) {
  std::vector<const Data*> entry = Entries(json);
  // Only too few values are an error; further ones are ignored.
  if (entry.size() < values) throw FormatError("too few values: " + json.ToJson());
  return entry;
}

int Rounded(const Data& json) {
  // In the usual rounding mode 2.5 becomes 2 and 3.5 becomes 4.
  const double number = std::nearbyint(json.Number());  // halves to even
  // The test is negated so that NaN, for which every comparison is false, fails as well. The bound
  // also keeps the cast below within the range of an int.
  if (!(std::abs(number) <= 1e9)) throw FormatError("too large: " + json.ToJson());
  return static_cast<int>(number);
}

std::string Tag(const Data& json) {
  std::string tag = json.Text();
  std::erase(tag, '"');
  return tag;
}

PlacedTag ReadPlaced(const Data& json) {
  const auto entry = Entry(json, 3);
  return {Tag(*entry[0]), Rounded(*entry[1]), Rounded(*entry[2])};
}

// An empty text stands for colour 0 and isn't an error.
int Colour(const Data& json) { return json.Text().empty() ? 0 : Rounded(json); }

// By the tag, which stays with its count when the colours of a duel change places.
int CountOf(const std::vector<ColourCount>& table, int colour) {
  // Only the first entry with the tag counts; a second one of the same colour isn't added to it.
  const auto found = std::ranges::find(table, std::to_string(colour), &ColourCount::tag);
  return found == table.end() ? 0 : found->count;
}

}  // namespace

void LevelVersion::SetTutorialContentsJson(std::string json) {
  Change(tutorialContentsJson, std::move(json));
  // The flag is set even if the text is the same as before.
  tutorialContentsJsonIsDirty = true;
}

void LevelVersion::SetAuthor(User user) {
  // Compared before the move replaces the old author, and by GUID alone: a new name under the same
  // GUID is stored but doesn't make the version dirty.
  if (author.userGUID != user.userGUID) SetDirty();
  author = std::move(user);
}

void LevelVersion::SetLevel(class Level newLevel) {
  if (level.levelGUID != newLevel.levelGUID) SetDirty();
  level = std::move(newLevel);
}

// Pieces and squares are added up, so a target that both kinds of cell content count for gets the
// sum.
int LevelVersion::NumberOnBoard(std::string_view target) const {
  const auto ofPieces = std::count_if(
      pieces.begin(), pieces.end(), [&](const PlacedTag& piece) { return FactoryTags::CountsFor(target, piece.tag); });
  const auto ofSquares = std::count_if(squares.begin(), squares.end(), [&](const PlacedTag& square) {
    return FactoryTags::SquareCountsFor(target, square.tag);
  });
  return static_cast<int>(ofPieces + ofSquares);
}

int LevelVersion::NumberOfSquares(std::string_view tag) const {
  return static_cast<int>(std::ranges::count(squares, tag, &PlacedTag::tag));
}

int LevelVersion::NumberOfPieces(std::string_view tag) const {
  return static_cast<int>(std::ranges::count_if(pieces, [&](const PlacedTag& piece) {
    const FactoryTags::PieceTag* known = FactoryTags::FindPiece(piece.tag);
    // The tag may name one exact piece or a whole kind. A piece that matches both ways still
    // counts once.
    return piece.tag == tag || (known && known->kind == tag);
  }));
}

void LevelVersion::AddPieceType(int colour, int weight) {
  pieceTypes.push_back({colour, std::to_string(colour), weight});
  SetDirty();
}

void LevelVersion::AddPieceTarget(int colour, int target) {
  pieceTargets.push_back({colour, std::to_string(colour), target});
  SetDirty();
}

void LevelVersion::AddSpawnPiece(std::string_view tag, int numberOfPieces) {
  // A later entry replaces an earlier one of the same tag: 3 and then 5 leave 5, not 8. Piece
  // types and targets are simply appended instead.
  std::erase_if(spawnPieces, [&](const SpawnPiece& each) { return each.tag == tag; });
  spawnPieces.push_back({std::string(tag), numberOfPieces});
  SetDirty();
}

void LevelVersion::AddClearTarget(std::string_view name, int target) {
  clearTargets.push_back({std::string(name), target});
  SetDirty();
}

void LevelVersion::ClearSpawnPieces() {
  spawnPieces.clear();
  SetDirty();
}

void LevelVersion::ResetClearTargets() {
  clearTargets.clear();
  SetDirty();
}

int LevelVersion::GetPieceType(int colour) const { return CountOf(pieceTypes, colour); }
int LevelVersion::GetPieceTarget(int colour) const { return CountOf(pieceTargets, colour); }

int LevelVersion::GetSpawnPiece(std::string_view tag) const {
  const auto found = std::ranges::find(spawnPieces, tag, &SpawnPiece::tag);
  return found == spawnPieces.end() ? 0 : found->count;
}

bool LevelVersion::HasClearTarget(std::string_view name) const {
  return std::ranges::count(clearTargets, name, &ClearTarget::name) > 0;
}

ClearTarget LevelVersion::GetClearTarget(std::string_view name) const {
  const auto found = std::ranges::find(clearTargets, name, &ClearTarget::name);
  // An unknown name gives a count of 0, which a known target may have too; HasClearTarget() tells
  // the two apart.
  return found == clearTargets.end() ? ClearTarget{std::string(name), 0} : *found;
}

int LevelVersion::TotalPieceTarget() const {
  int total = 0;
  for (const ColourCount& target : pieceTargets) total += target.count;
  return total;
}

void LevelVersion::SortPieceTypes(bool localPlayerIsFirstMover) {
  if (localPlayerIsFirstMover) return;
  for (ColourCount& type : pieceTypes) {
    // Swaps 1 and 4, as 5 - 1 = 4 and 5 - 4 = 1, and leaves other colours alone. The tags stay, so
    // GetPieceType(1) still finds the weight that was entered for 1. A second call would swap the
    // colours back.
    if (type.colour == 1 || type.colour == 4) type.colour = 5 - type.colour;
  }
}

void LevelVersion::GenerateLevelTarget() {
  // Each call makes a new object, so counting starts afresh, and whoever still holds the old one
  // doesn't see the new counts. Counts under the same tag are added together.
  levelTarget = std::make_shared<class LevelTarget>();
  for (const ColourCount& target : pieceTargets) levelTarget->AddTarget(target.tag, target.count);
  for (const ClearTarget& target : clearTargets) levelTarget->AddTarget(target.name, target.target);
}

void LevelVersion::AddSquaresFromJSON(const Data& json) {
  for (const Data* square : Entries(json)) squares.push_back(ReadPlaced(*square));
}

void LevelVersion::AddPiecesFromJSON(const Data& json) {
  for (const Data* entry : Entries(json)) {
    PlacedTag piece = ReadPlaced(*entry);
    // Squares are taken with whatever tag they have, but an unknown piece is left out with a
    // warning, and the rest still loads.
    if (FactoryTags::IsPiece(piece.tag)) {
      pieces.push_back(std::move(piece));
    } else {
      Log::Warning("AddPiecesFromJSON piece json: " + piece.tag + " is unknown and is skipped");
    }
  }
}

void LevelVersion::AddPieceTypesFromJSON(const Data& json) {
  for (const Data* type : Entries(json)) {
    const auto entry = Entry(*type, 2);
    // Entries with a weight of 0 or less are dropped. The test comes after rounding, so 0.5
    // becomes 0 and goes as well.
    if (const int weight = Rounded(*entry[1]); weight > 0) AddPieceType(Colour(*entry[0]), weight);
  }
}

void LevelVersion::AddPieceTargetsFromJSON(const Data& json) {
  for (const Data* target : Entries(json)) {
    const auto entry = Entry(*target, 2);
    if (const int count = Rounded(*entry[1]); count > 0) AddPieceTarget(Colour(*entry[0]), count);
  }
}

void LevelVersion::AddSpawnPiecesFromJSON(const Data& json) {
  for (const Data* piece : Entries(json)) {
    const auto entry = Entry(*piece, 2);
    if (const int count = Rounded(*entry[1]); count > 0) AddSpawnPiece(Tag(*entry[0]), count);
  }
}

void LevelVersion::AddClearTargetsFromJSON(const Data& json) {
  for (const Data* target : Entries(json)) {
    // Two forms are read: a plain text such as "teddy", which gets the default count, and a record
    // such as {"name":"ice","target":3}, whose fields are found by name and must both be there.
    if (!target->IsRecord()) {
      AddClearTarget(target->Text());
      continue;
    }
    const Data* name = target->Find("name");
    const Data* count = target->Find("target");
    if (!name || !count) throw FormatError("a clear target without name or count: " + target->ToJson());
    AddClearTarget(name->Text(), Rounded(*count));
  }
}

void LevelVersion::AddTutorialFromJSON(const Data& json) {
  // Nothing or an empty list means no tutorial and leaves what is there untouched; a single part,
  // without the other, is an error.
  if (Entries(json).empty()) return;
  const auto both = Entry(json, 2);
  tutorialPieceQueue.clear();
  for (const Data* piece : Entries(*both[0])) tutorialPieceQueue.push_back(Tag(*Entry(*piece, 1)[0]));
  for (const Data* tutorial : Entries(*both[1])) {
    // The reference is good only until the next emplace_back, which may move the storage; it is
    // used up within this round.
    std::vector<PlacedTag>& steps = tutorials.emplace_back();
    for (const Data* step : Entries(*tutorial)) steps.push_back(ReadPlaced(*step));
  }
}

}  // namespace Corvana::Casual
