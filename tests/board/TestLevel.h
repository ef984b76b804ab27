// A level to play on in tests: a board from a few lines of text, without header, sounds or pictures.
//
//   TestLevel level(R"(
//     1 1 2
//     2 # 2)");                      // top row first; "." is an empty cell, "#" a hole; the rest are factory tags
//   level.Tap({0, 2});
//   level.Settle();
//   EXPECT_EQ(level.Text(), Lines("6 1 6, 2 # 6"));
//
// What drops in is a cube of colour 6, by default. Falls take their time, frame by frame. The plain factory knows
// cubes, and makes a nameless piece for any other tag; the plain animator takes away what is hit. The floors above give
// their own in TestParts.
#pragma once

#include <functional>
#include <map>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "board/BoardProcessor.h"
#include "board/ILevel.h"
#include "board/MoveFinder.h"
#include "board/PieceCollectManager.h"
#include "board/PieceQueue.h"
#include "board/WhorlBoardView.h"

namespace Corvana::Casual {

// Text as TestLevel::Text gives it: rows end at a line's end or a comma, and indentation doesn't count.
std::string Lines(std::string_view text);

// What must not be on a settled board: gaps that something could fall into, locks, pieces that believe to be elsewhere.
std::string BoardProblems(ILevel& level);

class TestPieceFactory : public IPieceFactory {
 public:
  explicit TestPieceFactory(bool withViews) : withViews(withViews) {}
  PieceWhorl* Spawn(std::string_view factoryTag) override;  // none for "unknown"
  PieceWhorl& SpawnPiece(int pieceColor) override;
  void Recycle(PieceWhorl& piece) override;

 private:
  bool withViews;
  std::vector<std::unique_ptr<PieceWhorl>> pieces;
  std::map<std::string, std::vector<PieceWhorl*>> pools;
};

// Takes the pieces off the board at once, and is done with the next step.
class TestHitAnimator : public IHitAnimator {
 public:
  explicit TestHitAnimator(Hit hit) : hit(std::move(hit)) {}
  void ProcessHit() override;
  void Update() override { isFinished = true; }
  bool IsFinished() const override { return isFinished; }

 private:
  Hit hit;
  bool isFinished = false;
};

struct TestParts {
  IPieceFactory* factory = nullptr;  // none: the plain one
  bool withViews = true;             // of the plain factory's pieces
  HitAnimatorMaker makeHitAnimator = [](Hit hit) { return std::make_unique<TestHitAnimator>(std::move(hit)); };
  std::function<std::unique_ptr<SquareWhorl>(std::string_view tag)> makeSquare{};  // for words of `squares`
  std::string squares{};       // like the board's text; "." is plain
  std::vector<int> refill{6};  // colours
  int seed = 1;
};

class TestLevel : public ILevel {
 public:
  explicit TestLevel(std::string_view board, TestParts parts = {});
  ~TestLevel() override;

  // --- Playing
  void Fill();                       // every empty cell, by chance
  bool Shuffle();                    // as the level does when there is no move left
  bool Tap(BoardPosition position);  // as a player does; false for an invalid move
  void Step(int count = 1);          // frames
  void Settle();                     // until the processor has completed; throws GameError if it never does

  // --- Looking
  std::string Text() const;  // the board as it stands
  std::string Problems() const;
  int points = 0;
  int shown = 0;  // of them
  int locks = 0;
  int shuffles = 0;
  std::vector<std::string> sounds;
  std::vector<PieceWhorl*> collected;

  // --- What a test may set
  std::function<ILevelTarget*(std::string_view tag)> findTarget;
  double frameSeconds = 0.02;  // one fixed step in each
  bool isPlaying = true;
  int moves = 0;
  int levelPosition = 100;
  bool hasCompletedTutorials = true;

  // --- ILevel
  WhorlBoard& Board() override { return *board; }
  WhorlBoardView& BoardView() override { return *boardView; }
  class BoardProcessor& BoardProcessor() override {
    return processor;
  }
  class MoveFinder& MoveFinder() override {
    return moveFinder;
  }
  class PieceQueue& PieceQueue() override {
    return pieceQueue;
  }
  class PieceCollectManager& PieceCollectManager() override {
    return collectManager;
  }
  IPieceFactory& PieceFactory() override { return *factory; }
  Node& ContainerWorld() override { return *container; }
  FastRandom& Random() override { return random; }
  bool IsPlaying() const override { return isPlaying; }
  bool IsRunningPostLevelCompleteSequence() const override { return false; }
  int LevelPosition() const override { return levelPosition; }
  int TotalMoveCount() const override { return moves; }
  int TurnMoveCount() const override { return moves; }
  void SetTurnMoveCount(int) override {}
  bool LocalPlayerIsActive() const override { return true; }
  std::string ActivePlayerId() const override { return "player"; }
  bool CompletedTutorial(int) const override { return hasCompletedTutorials; }
  void AddLock() override { ++locks; }
  void RemoveLock() override { --locks; }
  bool IsLocked() const override { return locks > 0; }
  void Attach(ILevelPlayObserver& observer) override { observers.Attach(observer); }
  void Detach(ILevelPlayObserver& observer) override { observers.Detach(observer); }
  void RaiseOnPieceCollected(PieceWhorl& piece) override { collected.push_back(&piece); }
  void RaiseOnSpecialCreated(PieceWhorl&) override {}
  void RaiseOnSpecialExecuted(PieceWhorl&) override {}
  ILevelTarget* GetLevelTarget(std::string_view tag, bool ignoreIfCompleted) override;
  void DeliverPoints(const PieceWhorl& piece) override { points += piece.Points(); }
  void ShowScoreMessage(const Hit&, int credited) override { shown += credited; }
  void PlaySound(std::string_view soundGroup) override { sounds.emplace_back(soundGroup); }
  void ShakeCamera(float, float, float) override {}
  void SetModalIsVisible(bool) override {}
  void StartShuffle() override { ++shuffles; }
  bool IsShuffling() const override { return false; }

  QueuedObservers<ILevelPlayObserver> observers;

 private:
  void Lay(std::string_view text, const TestParts& parts);
  void ShowPieces();

  std::unique_ptr<IPieceFactory> ownFactory;
  IPieceFactory* factory;
  std::vector<std::unique_ptr<PieceWhorl>> prototypes;
  Ref<Node> container;
  FastRandom random;
  std::unique_ptr<WhorlBoard> board;
  std::unique_ptr<WhorlBoardView> boardView;
  class BoardProcessor processor;
  class MoveFinder moveFinder;
  class PieceQueue pieceQueue;
  class PieceCollectManager collectManager;
};

}  // namespace Corvana::Casual
