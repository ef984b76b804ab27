// One playable definition of a level: the board with its squares and starting pieces, what refills it, the goals, the
// stars, the moves, the tutorials. Pieces and squares are kept as factory tags; the level's loader has them made.
//
// Most values are plain properties: MoveLimit() reads, SetMoveLimit(20) writes and marks the version as changed.
#pragma once

#include <map>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "data/levels/Level.h"
#include "data/levels/LevelTarget.h"
#include "data/levels/User.h"
#include "engine/base/Data.h"
#include "engine/base/Dates.h"
#include "engine/base/Enum.h"
#include "engine/base/Guid.h"
#include "foundation/AppSettings.h"

namespace Corvana::Casual {

// What stands on a cell. Row 0 is the bottom row. In a tutorial the tag is a step's code.
struct PlacedTag {
  std::string tag;
  int row = 0;
  int column = 0;
  bool operator==(const PlacedTag&) const = default;
};

// A colour that refills the board, or that is to be collected.
struct ColourCount {
  int colour = 0;
  std::string tag;  // the colour's number, as the factory takes it
  int count = 0;    // the weight, or how many
  bool operator==(const ColourCount&) const = default;
};

// So many of a kind: a piece that falls in during play, or a blocker to clear.
struct ClearTarget {
  std::string name;
  int target = 0;
  bool operator==(const ClearTarget&) const = default;
};
struct SpawnPiece {
  std::string tag;
  int count = 0;
  bool operator==(const SpawnPiece&) const = default;
};

enum class LevelType { Unspecified, Puzzley, Snipey, Grindy, Explosive };
ENUM_NAMES(LevelType, Unspecified, Puzzley, Snipey, Grindy, Explosive)

inline constexpr int kMultiplayerMoveLimit = AppSettings::kMultiplayerMoveLimit;

class LevelVersion {
 public:
#define TRACKED(Type, Name, field)           \
 private:                                    \
  Type field{};                              \
                                             \
 public:                                     \
  const Type& Name() const { return field; } \
  void Set##Name(Type value) { Change(field, std::move(value)); }

  TRACKED(Engine::Guid, LevelVersionGUID, levelVersionGUID)
  TRACKED(std::string, AuthorComment, authorComment)
  TRACKED(Engine::UtcTime, CreatedAt, createdAt)
  TRACKED(Engine::UtcTime, ModifiedAt, modifiedAt)
  TRACKED(bool, IsPrivate, isPrivate)
  TRACKED(int, Rows, rows)
  TRACKED(int, Columns, columns)
  TRACKED(int, MoveLimit, moveLimit)        // 999 marks a duel
  TRACKED(int, TimeLimit, timeLimit)        // kept for the makers; play has no clock
  TRACKED(int, TargetScore1, targetScore1)  // for one star, and the least that wins
  TRACKED(int, TargetScore2, targetScore2)
  TRACKED(int, TargetScore3, targetScore3)
  TRACKED(int, GeneratorSpawnPercentage, generatorSpawnPercentage)  // how often a refill is a star blocker
  TRACKED(bool, IsHardLevel, isHardLevel)
  TRACKED(enum LevelType, LevelType, levelType)  // for the analytics; no column sets it
  TRACKED(int, PlayerScore, playerScore)
  TRACKED(bool, CompletedByPlayer, completedByPlayer)
  // Marks of the makers' tools, not read in play.
  TRACKED(bool, ClearFrozenPieces, clearFrozenPieces)
  TRACKED(bool, ClearCookies, clearCookies)
  TRACKED(bool, ClearWafels, clearWafels)
  TRACKED(bool, ClearSuns, clearSuns)
  TRACKED(bool, ClearMultiLayerBlockers, clearMultiLayerBlockers)
  TRACKED(bool, ClearMoveableBlockers, clearMoveableBlockers)
  // What a save writes for the board and the tutorials when it isn't empty; a load leaves them empty.
  TRACKED(std::string, Contents, boardContents)
  TRACKED(std::string, ContentsJson, boardContentsJson)
  TRACKED(std::string, PieceContentsJson, pieceContentsJson)
#undef TRACKED
  const std::string& TutorialContentsJson() const { return tutorialContentsJson; }
  void SetTutorialContentsJson(std::string json);
  bool TutorialContentsJsonIsDirty() const { return tutorialContentsJsonIsDirty; }

  const User& Author() const { return author; }
  void SetAuthor(User user);
  const class Level& Level() const { return level; }
  void SetLevel(class Level newLevel);

  int Position() const { return position; }  // in the list it is played from; 0 for none
  void SetPosition(int value) { position = value; }
  int BonusNumber() const { return bonusNumber; }  // of the day, if the daily basket serves it; else 0
  void SetBonusNumber(int value) { bonusNumber = value; }
  bool IsMultiplayer() const { return moveLimit == kMultiplayerMoveLimit; }
  bool IsFriendLevel() const { return authorComment.find("[friend]") != std::string::npos; }

  // The board.
  const std::vector<PlacedTag>& Squares() const { return squares; }  // a cell without one is no part of the board
  void SetSquares(std::vector<PlacedTag> value) { squares = std::move(value); }
  const std::vector<PlacedTag>& Pieces() const { return pieces; }  // the other cells are filled by chance
  void SetPieces(std::vector<PlacedTag> value) { pieces = std::move(value); }
  int NumberOnBoard(std::string_view target) const;  // of pieces and squares that count for a target
  int NumberOfSquares(std::string_view tag) const;
  int NumberOfPieces(std::string_view tag) const;  // by the factory's tag, or by that of the piece's kind
  bool ContainsSquare(std::string_view tag) const { return NumberOfSquares(tag) > 0; }
  bool ContainsPiece(std::string_view tag) const { return NumberOfPieces(tag) > 0; }

  // The tables, each in the order of the level's data.
  const std::vector<ColourCount>& PieceTypes() const { return pieceTypes; }
  const std::vector<ColourCount>& PieceTargets() const { return pieceTargets; }
  const std::vector<SpawnPiece>& SpawnPieces() const { return spawnPieces; }
  const std::vector<ClearTarget>& ClearTargets() const { return clearTargets; }
  void AddPieceType(int colour, int weight);
  void AddPieceTarget(int colour, int target);
  void AddSpawnPiece(std::string_view tag, int numberOfPieces);
  void AddClearTarget(std::string_view name, int target = 0);
  void ClearPieceTypes() { pieceTypes.clear(); }  // these two don't count as a change
  void ClearPieceTargets() { pieceTargets.clear(); }
  void ClearSpawnPieces();
  void ResetClearTargets();

  // What the tables say of one entry; 0 when they don't have it.
  int GetPieceType(int colour) const;  // its weight
  int GetPieceTarget(int colour) const;
  int GetSpawnPiece(std::string_view tag) const;
  bool HasClearTarget(std::string_view name) const;
  ClearTarget GetClearTarget(std::string_view name) const;
  int TotalPieceTarget() const;
  bool TargetScoreIsValid() const { return TotalPieceTarget() < 1 || TotalPieceTarget() >= targetScore1; }

  // The colours 1 and 4 change places for the side of a duel that moves second.
  void SortPieceTypes(bool localPlayerIsFirstMover);

  // The tutorials; a level that has one is a tutorial level.
  std::vector<std::string>& TutorialPieceQueue() { return tutorialPieceQueue; }  // what falls in, last one first
  const std::vector<std::vector<PlacedTag>>& Tutorials() const { return tutorials; }

  // The goals of a run: made anew from the tables, then counted by the running level.
  void GenerateLevelTarget();
  const std::shared_ptr<class LevelTarget>& LevelTarget() const { return levelTarget; }

  // Which lists hold this version, and where.
  const std::vector<std::string>& ListInclusions() const { return listInclusions; }
  const std::vector<int>& ListPositions() const { return listPositions; }
  void AddList(std::string name) { listInclusions.push_back(std::move(name)); }
  void AddListPosition(int listPosition) { listPositions.push_back(listPosition); }

  // The columns of the level database. Entries are read by position, whether a list or a record holds them, since
  // records repeat their names. Each throws FormatError for an entry that is too short or of the wrong kind.
  void AddSquaresFromJSON(const Engine::Data& json);
  void AddPiecesFromJSON(const Engine::Data& json);  // skips a piece that the factory doesn't know
  void AddPieceTypesFromJSON(const Engine::Data& json);
  void AddPieceTargetsFromJSON(const Engine::Data& json);
  void AddSpawnPiecesFromJSON(const Engine::Data& json);
  void AddClearTargetsFromJSON(const Engine::Data& json);
  void AddTutorialFromJSON(const Engine::Data& json);

  bool IsDirty() const { return dirty; }  // changed since tracking was last switched on
  void SetDirty() { dirty = dirty || registerDirty; }
  void SetRegisterDirty(bool track) { registerDirty = track; }

 private:
  template <class T>
  void Change(T& field, T value) {
    if (field == value) return;
    field = std::move(value);
    SetDirty();
  }

  std::string tutorialContentsJson;
  bool tutorialContentsJsonIsDirty = false;
  User author;
  class Level level;
  int position = 0;
  int bonusNumber = 0;
  std::vector<PlacedTag> squares;
  std::vector<PlacedTag> pieces;
  std::vector<ColourCount> pieceTypes;
  std::vector<ColourCount> pieceTargets;
  std::vector<SpawnPiece> spawnPieces;
  std::vector<ClearTarget> clearTargets;
  std::vector<std::string> tutorialPieceQueue;
  std::vector<std::vector<PlacedTag>> tutorials;
  std::shared_ptr<class LevelTarget> levelTarget;
  std::vector<std::string> listInclusions;
  std::vector<int> listPositions;
  bool registerDirty = true;
  bool dirty = false;
};

// The versions of a list by their positions.
using LevelVersions = std::map<int, std::shared_ptr<LevelVersion>>;

}  // namespace Corvana::Casual
