/*
 * Chooses the piece that enters the board next. Dequeue asks its sources in a fixed order,
 * tutorial, schedule, duel guest and star, and falls back on ChoosePiece when none has anything.
 * Against an online player each column throws its own dice, seeded from the level's Random, so
 * that refilling one column doesn't shift the star throws of another; otherwise they share that
 * Random. Initialize comes first, since it sets the rules, the dice and the schedule.
 */
#include "board/PieceQueue.h"

#include <algorithm>
#include <cmath>

#include "board/ILevel.h"
#include "board/PieceSharedBehavior.h"

namespace Corvana::Casual {

void PieceQueue::Initialize(RefillRules newRules) {
  rules = std::move(newRules);
  if (rules.isAgainstOnlinePlayer) rules.tutorialPieceQueue.clear();
  pieceTypes.clear();
  TakeNewDice();
  Schedule();
  if (isListening) return;
  ILevel::Current().Attach(*this);
  isListening = true;
}

void PieceQueue::TakeNewDice() {
  columnDice.clear();
  if (rules.isAgainstOnlinePlayer) {
    FastRandom& random = ILevel::Current().Random();
    // Seeds are drawn in column order, the guest's last, so one more draw from Random before them
    // changes them all.
    for (int column = 0; column < ILevel::Current().Board().Columns(); ++column)
      columnDice.emplace_back(random.NextInt());
    guestDice.Reinitialise(random.NextInt());
  }
  AwaitGuest();
}

// Each of the level's special guests gets a move after which it comes, early enough for the player to deal with it.
void PieceQueue::Schedule() {
  constexpr int kQuietMovesAtEnd = 6;
  schedule.clear();
  // In a duel the numbers in spawnPieces are percents for NextDuelPiece, not counts.
  if (rules.isMultiplayer) return;
  FastRandom& random = ILevel::Current().Random();
  for (const auto& [tag, count] : rules.spawnPieces) {
    for (int i = 0; i < count; ++i) {
      // With 30 moves a throw of 0.5 gives 0.5 * 24, so the guest is due after 12. A limit of six
      // or less makes it due at once.
      const float move =
          static_cast<float>(random.NextDouble()) * static_cast<float>(rules.moveLimit - kQuietMovesAtEnd);
      schedule.push_back({static_cast<int>(std::ceil(move)), tag});
    }
  }
  std::stable_sort(schedule.begin(), schedule.end(),
                   [](const Scheduled& a, const Scheduled& b) { return a.afterMoves < b.afterMoves; });
}

void PieceQueue::AwaitGuest() {
  searchedForSpawnPiece = false;
  if (!columnDice.empty()) guestColumn = guestDice.Next(static_cast<int32_t>(columnDice.size()));
}

PieceWhorl& PieceQueue::Dequeue(BoardPosition position) {
  if (PieceWhorl* piece = NextTutorialPiece()) return *piece;
  if (PieceWhorl* piece = NextScheduledPiece()) return *piece;
  if (PieceWhorl* piece = NextDuelPiece(position)) return *piece;
  if (PieceWhorl* piece = NextStar(position.column)) return *piece;
  return ChoosePiece(position.column);
}

FastRandom& PieceQueue::DiceOf(int column) {
  // at() throws for a column beyond those that the board had when the dice were made.
  return columnDice.empty() ? ILevel::Current().Random() : columnDice.at(static_cast<size_t>(column));
}

PieceWhorl* PieceQueue::NextTutorialPiece() {
  PieceWhorl* piece = nullptr;
  // The queue is used from its back, and a tag that spawns nothing is dropped for the next one.
  while (!piece && !rules.tutorialPieceQueue.empty()) {
    piece = ILevel::Current().PieceFactory().Spawn(rules.tutorialPieceQueue.back());
    rules.tutorialPieceQueue.pop_back();
  }
  return piece;
}

PieceWhorl* PieceQueue::NextScheduledPiece() {
  PieceWhorl* piece = nullptr;
  while (!piece && !schedule.empty() && schedule.front().afterMoves <= ILevel::Current().TotalMoveCount()) {
    piece = ILevel::Current().PieceFactory().Spawn(schedule.front().tag);
    schedule.erase(schedule.begin());
  }
  return piece;
}

// One throw for all columns and all kinds: each kind has its percents of the range.
double PieceQueue::ThrowForGuests() {
  double percents = 0;
  for (const auto& [tag, percent] : rules.spawnPieces) percents += std::max(percent, 0);
  // With 8 columns the range is 12.5, so a kind of 5 percent is drawn in 40% of the throws; as one
  // column in eight is the guest's, that is 5% for each. Percents that add up to more than 12.5
  // widen the range instead.
  return guestDice.NextDouble() * std::max(100.0 / static_cast<double>(columnDice.size()), percents);
}

PieceWhorl* PieceQueue::NextDuelPiece(BoardPosition position) {
  ILevel& level = ILevel::Current();
  if (!rules.isMultiplayer || searchedForSpawnPiece || position.row != level.Board().Rows() - 1) return nullptr;
  if (!columnDice.empty() && position.column != guestColumn) return nullptr;
  double roll = columnDice.empty() ? 0 : ThrowForGuests();
  const auto isDrawn = [&](int percent) {
    if (columnDice.empty()) return static_cast<float>(level.Random().NextDouble()) * 100 < static_cast<float>(percent);
    roll -= percent;
    // With kinds of 5 and 3, a throw of 6 leaves 1 and then -2, which draws the second. The lower
    // bound keeps later kinds from being drawn too when the drawn one gave no piece.
    return roll < 0 && roll >= -percent;
  };
  for (const auto& [tag, percent] : rules.spawnPieces) {
    if (percent < 1 || !isDrawn(percent)) continue;
    // Set before the spawn, so a drawn guest that can't be made still ends the search until
    // AwaitGuest.
    searchedForSpawnPiece = true;
    if (tag == "multiPointCube") {
      PieceWhorl& cube = level.PieceFactory().SpawnPiece(2);
      if (cube.SharedBehavior()) cube.SharedBehavior()->ConvertToMultiPoint();
      return &cube;
    }
    std::string_view factoryTag;
    if (tag == "alienBlocker") factoryTag = "alienBlocker";
    if (tag == "iceCube") factoryTag = "iceCube3";
    if (tag == "ufoBlocker") factoryTag = "ufoBlocker1";
    if (factoryTag.empty()) continue;
    if (PieceWhorl* piece = level.PieceFactory().Spawn(factoryTag)) return piece;
  }
  return nullptr;
}

PieceWhorl* PieceQueue::NextStar(int column) {
  ILevel& level = ILevel::Current();
  if (rules.generatorSpawnPercentage < 1) return nullptr;
  if (DiceOf(column).NextDouble() * 100 >= rules.generatorSpawnPercentage) return nullptr;
  PieceWhorl* star = level.PieceFactory().Spawn("starBlocker");
  if (!star) return nullptr;
  star->SetPieceColor(ChoosePieceType(column).PieceColor());
  if (PieceSharedBehavior* view = star->SharedBehavior()) {
    view->SetPiece(*star);
    view->Default();
  }
  return star;
}

PieceWhorl& PieceQueue::ChoosePieceType(int column) { return ChooseByWeight(pieceTypes, DiceOf(column)); }

}  // namespace Corvana::Casual
