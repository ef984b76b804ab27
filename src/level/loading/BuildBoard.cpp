#include "level/loading/BuildBoard.h"

#include "board/PieceSharedBehavior.h"
#include "config/RemoteConfigTutorial.h"
#include "data/database/DataAdapter.h"
#include "engine/base/Log.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"
#include "hits/HitAnimator.h"
#include "hits/ICube.h"
#include "level/duel/Duel.h"
#include "level/effects/MovesToSpecialTrailBehaviour.h"
#include "level/effects/MultiplierMessageBehaviour.h"
#include "level/effects/PointTrailBehaviour.h"
#include "level/effects/ScoreMessageBehaviour.h"
#include "level/header/IngameHeaderBehaviour.h"
#include "level/play/LevelPlay.h"
#include "pieces/PieceFactory.h"

namespace Corvana::Casual {
namespace {

// The level's pieces stand on this line or just below it, whatever row of holes lies under them.
constexpr float kOffset = -2.16f;
constexpr float kOffsetWithoutBottomRow = -2.48f;
constexpr float kOffsetOfFriendLevels = 1.15f;

// What pieces, hits and points show, so that none of it is made in the middle of a move.
void CachePieces() {
  HitAnimator::CacheRequiredResources();
  PieceFactory::Instance().CacheRequiredResources();
  PointTrailBehaviour::CacheRequiredResources();
  MultiplierMessageBehaviour::CacheRequiredResources();
  ScoreMessageBehaviour::CacheRequiredResources();
  MovesToSpecialTrailBehaviour::CacheRequiredResources();
}

RefillRules HowToRefill(const LevelPlay& level) {
  LevelVersion& version = *level.LevelVersion();
  RefillRules rules{.tutorialPieceQueue = version.TutorialPieceQueue(),
                    .spawnPieces = {},
                    .moveLimit = version.MoveLimit(),
                    .isMultiplayer = version.IsMultiplayer(),
                    .isAgainstOnlinePlayer = level.Duel() && level.Duel()->Connection(),
                    .generatorSpawnPercentage = version.GeneratorSpawnPercentage()};
  for (const SpawnPiece& piece : version.SpawnPieces()) rules.spawnPieces.emplace_back(piece.tag, piece.count);
  return rules;
}

// The sizes of a group that make a special. Level 0 is on no list, and knows them all.
void ConfigureSpecials(int levelPosition) {
  const LevelList* list = Game::Instance().GetCurrentLevelList();
  const auto unlocks = RemoteConfigTutorial(list ? list->Name() : "");
  const auto minimum = [&](int unlockedAt, int size) {
    return levelPosition == 0 || levelPosition >= unlockedAt ? size : AppSettings::kGroupMinumumDisabled;
  };
  CurrentSettings& settings = AppSettings::Current();
  settings.groupMinimumBlast = minimum(unlocks.rocket, AppSettings::kGroupMinimumBlastDefault);
  settings.groupMinimumBomb = minimum(unlocks.bomb, AppSettings::kGroupMinimumBombDefault);
  settings.groupMinimumLightning = minimum(unlocks.cloud, AppSettings::kGroupMinimumLightningDefault);
}

void FillBoard(LevelPlay& level, WhorlBoard& board) {
  const LevelVersion& version = *level.LevelVersion();
  PieceFactory& factory = PieceFactory::Instance();
  for (const ColourCount& type : version.PieceTypes()) {
    PieceWhorl& prototype = factory.GetAbstractPiece(type.colour);
    board.AddPieceType(prototype, static_cast<float>(type.count));
    level.PieceQueue().AddPieceType(prototype, static_cast<float>(type.count));
  }
  for (const PlacedTag& square : version.Squares()) {
    board.ReplaceSquare(PieceFactory::GetSquare(square.tag), {square.row, square.column});
  }
  for (const PlacedTag& placed : version.Pieces()) {
    PieceWhorl* piece = factory.Spawn(placed.tag);
    if (!piece) {
      Log::Warning("The factory can't make the piece " + placed.tag + ", which is skipped");
      continue;
    }
    Target* target = version.LevelTarget()->GetTarget(piece->ShortTag());
    if (!target) target = version.LevelTarget()->GetTarget(piece->Tag());  // levels may call it by either name
    if (target && !piece->TagStartsWith("cube") && !piece->TagStartsWith("generator")) {
      target->longTag = piece->Tag();
      ++target->remaining;
    }
    piece->ListenToLevelPlay();
    board.ReplacePiece(*piece, {placed.row, placed.column});
  }
}

float BoardOffset(const WhorlBoard& board, const LevelVersion& version) {
  bool hasBottomRow = false;
  for (int column = 0; column < board.Columns(); ++column) {
    hasBottomRow = hasBottomRow || !SquareWhorl::IsHole(board.GetSquare({0, column}));
  }
  return (hasBottomRow ? kOffset : kOffsetWithoutBottomRow) + (version.IsFriendLevel() ? kOffsetOfFriendLevels : 0);
}

// They are for one level. A duel has none: both sides must see the same board.
void SetLevelPlaySpecials(LevelPlay& level) {
  const LevelPlaySpecials armed = std::exchange(level.armedSpecials, {});
  level.placedSpecials = level.Challenge().IsMultiplayer() ? LevelPlaySpecials() : armed;
  if (level.placedSpecials.rocket > 0) SetSpecialToRandomPosition(level, CubeSymbol::Blast);
  if (level.placedSpecials.bomb > 0) SetSpecialToRandomPosition(level, CubeSymbol::Bomb);
  if (level.placedSpecials.cloud > 0) SetSpecialToRandomPosition(level, CubeSymbol::Lightning);
}

}  // namespace

void BuildBoard(LevelPlay& level) {
  LevelVersion& version = *level.LevelVersion();
  ConfigureSpecials(version.Position());
  version.SortPieceTypes(level.LocalPlayerIsActive());
  version.GenerateLevelTarget();
  CachePieces();

  auto newBoard = std::make_unique<WhorlBoard>(version.Rows(), version.Columns());
  auto newView = std::make_unique<WhorlBoardView>(*newBoard, level.ContainerWorld());
  WhorlBoard& board = *newBoard;
  WhorlBoardView& view = *newView;
  level.SetBoard(std::move(newBoard), std::move(newView));
  level.MoveFinder().Initialize(board);

  level.PieceQueue().Initialize(HowToRefill(level));
  FillBoard(level, board);

  view.squareSize = AppSettings::kSquareSize;
  board.SetupBoard();
  level.BoardProcessor().Initialize(board, view);
  SetLevelPlaySpecials(level);
  view.yPositionAdjustment = WhorlBoardView::kDefaultYPositionAdjustment + BoardOffset(board, version);
  if (level.HeaderSinglePlayer()) level.HeaderSinglePlayer()->Initialize(level);
  view.Draw();
  level.BoardProcessor().SetCubeSymbols();
}

// The columns that a lesson's step spans are left alone. If there are no others, only its own cubes are: the special is
// paid for.
PieceWhorl* SetSpecialToRandomPosition(LevelPlay& level, CubeSymbol symbol) {
  WhorlBoard& board = level.Board();
  std::vector<PieceWhorl*> cubes, inLessonColumns;
  for (PieceWhorl* cube : board.GetPiecesOfTag("cubePiece")) {
    const BoardPosition cell = cube->Position();
    const auto marks = [&](const Tutorial& step) { return step.IsTutorialPosition(cell); };
    const auto spans = [&](const Tutorial& step) {
      return step.BottomLeftBoardPosition().column <= cell.column && cell.column <= step.TopRightBoardPosition().column;
    };
    const SquareWhorl* square = board.GetSquare(cell);
    if (!square->CanCollectPiece() || !square->CanMovePiece() || std::ranges::any_of(level.Tutorials(), marks))
      continue;
    (std::ranges::any_of(level.Tutorials(), spans) ? inLessonColumns : cubes).push_back(cube);
  }
  if (cubes.empty()) cubes = inLessonColumns;
  if (cubes.empty()) return nullptr;
  PieceWhorl& chosen = *cubes[static_cast<size_t>(board.Random().Next(static_cast<int32_t>(cubes.size())))];
  return &dynamic_cast<ICube&>(*chosen.SharedBehavior()).ConvertToSpecial(symbol);
}

}  // namespace Corvana::Casual
