// The game with a level in it, as the player has it but for the menus: bundles, canvases, header, sounds by name.
//
//   TestGame game;
//   game.Play(R"(
//     moves 20
//     refill 4
//     stars 1000 2000 3000
//     board
//       1 1 2
//       2 . 2
//   )");
//   game.Tap({0, 2});
//   game.Settle();
//   EXPECT_EQ(game.Board(), Lines("..."));
#pragma once

#include <memory>
#include <string>
#include <string_view>

#include "board/BoardPosition.h"
#include "level/play/LevelPlay.h"

namespace Corvana::Casual {

// A level with two pairs at the bottom; what drops in never fits anything.
constexpr std::string_view kTwoPairs = R"(
moves 2
refill 4 5
stars 100000 200000 300000
board
  4 5 4 5
  5 4 5 4
  1 1 2 2
)";

class TestGame {
 public:
  TestGame();
  ~TestGame();

  LevelPlay& Level() const;
  void Play(std::string_view levelText, int32_t seed = 1);  // until the player may move; throws GameError
  void Tap(BoardPosition position);                         // with a finger, for two frames
  void TapAt(Vec2 pixels);
  void Aim(int boosterId);  // gives the player one, and presses its button
  void Frames(int count);   // of one fixed step each
  void Settle();            // until the board has settled and nothing flies any more; throws GameError if it never does
  std::string Board() const;     // the words of the level's text
  std::string Problems() const;  // what must not be on a settled board; empty when all is well

 private:
  std::string folder;  // of the player
};

// These serve every game that is running, also one that a scenario plays.
namespace RunningLevel {

std::shared_ptr<GameSparksChallenge> Store(std::string_view levelText);  // into the level database, to be played
std::string Board();
std::string Problems();
bool IsSettled();
void Strike(BoardPosition position);  // as a special does, each time another one; it is no move
Vec2 PixelsOf(BoardPosition position);

}  // namespace RunningLevel
}  // namespace Corvana::Casual
