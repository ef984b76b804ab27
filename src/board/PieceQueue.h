// Decides what drops into the board: first what the level prescribes, then chance.
#pragma once

#include <string>
#include <utility>
#include <vector>

#include "board/ILevelPlayObserver.h"
#include "board/WhorlBoard.h"

namespace Corvana::Casual {

// What a level says about its refills.
struct RefillRules {
  std::vector<std::string> tutorialPieceQueue{};           // served from its end
  std::vector<std::pair<std::string, int>> spawnPieces{};  // how many of each; in duels the chance of each in percent
  int moveLimit = 0;
  bool isMultiplayer = false;
  bool isAgainstOnlinePlayer = false;
  int generatorSpawnPercentage = 0;  // of star blockers
};

class PieceQueue : public StagioBase, public ILevelPlayObserver {
 public:
  void Initialize(RefillRules rules);  // also forgets the piece types
  void TakeNewDice();                  // from the level's; only against another device it has any of its own
  void AddPieceType(PieceWhorl& prototype, float weight) { pieceTypes.push_back({&prototype, weight}); }

  PieceWhorl& Dequeue(BoardPosition position);  // the piece that drops to that cell
  PieceWhorl& ChoosePieceType(int column);      // by chance; a prototype
  PieceWhorl& ChoosePiece(int column) { return *ChoosePieceType(column).Clone(); }

  void OnMove(const Hit&) override { AwaitGuest(); }

 private:
  struct Scheduled {
    int afterMoves;
    std::string tag;
  };
  void Schedule();
  void AwaitGuest();
  PieceWhorl* NextTutorialPiece();
  PieceWhorl* NextScheduledPiece();
  double ThrowForGuests();
  PieceWhorl* NextDuelPiece(BoardPosition position);
  PieceWhorl* NextStar(int column);
  FastRandom& DiceOf(int column);

  RefillRules rules;
  std::vector<WeightedPiece> pieceTypes;
  std::vector<Scheduled> schedule;
  // Against another device. The columns of one move may get their pieces there in another order, but each the same
  // ones. So a duel's guest comes in a column that is known beforehand, and there it is as likely as it would be in
  // all.
  std::vector<FastRandom> columnDice;
  FastRandom guestDice;
  int guestColumn = 0;
  bool searchedForSpawnPiece = false;  // one of a duel's has come since the last move
  bool isListening = false;
};

}  // namespace Corvana::Casual
