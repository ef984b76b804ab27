// A level that is paused in the middle of its effects: all of them go on from the same moment.
#include <cmath>

#include "engine/draw/SpriteRenderer.h"
#include "engine/sound/Sounds.h"
#include "foundation/Game.h"
#include "hits/SpecialBlastBehavior.h"
#include "level/footer/IngameFooterBehaviour.h"
#include "level/footer/ScreenIngameSettingsBehaviour.h"
#include "tests/engine/EngineTest.h"
#include "tests/level/TestGame.h"

namespace Corvana::Casual {
namespace {

class PausedEffectsTest : public testing::Test {
 protected:
  PausedEffectsTest() { game.Level().Loader().goToMenu = nullptr; }

  void Play(const std::string& specials) {
    game.Play("moves 20\nrefill 2 3\nstars 900000 900001 900002\nboard\n  2 3 2 3 2 3 2\n  3 2 3 2 3 2 3\n  2 3 " +
              specials + " 2 3 2\n  3 2 1 2 1 2 3\n  2 3 2 3 2 3 2\n");
  }
  void OpenSettings() {
    Game::Instance().AndroidHelper()->PressBackButton();
    ASSERT_TRUE(game.Level().IsPaused());
  }

  // Where all rockets are once the level has been played for so many frames.
  std::string Rockets(const std::string& specials, int frames, std::optional<int> pauseAt) {
    Play(specials);
    game.Tap({2, 2});
    for (int played = 0; played < frames;) {
      if (played == pauseAt) {
        pauseAt.reset();
        OpenSettings();
        game.Frames(150);
        Game::Instance().AndroidHelper()->PressBackButton();
      }
      played += game.Level().IsPlaying();
      game.Frames(1);
    }
    std::string places;
    game.Level().ContainerWorld().Each<SpecialBlastBehavior>(
        [&](const SpecialBlastBehavior& rocket) {
          rocket.Owner().Each<SpriteRenderer>(
              [&](const SpriteRenderer& part) {
                const Vec3 at = part.Owner().WorldPosition();
                places += std::to_string(std::lround(at.x * 10)) + "," + std::to_string(std::lround(at.y * 10)) + " ";
              },
              true);
        },
        true);
    return places + std::to_string(game.Level().LocalPlayer().Score());
  }
  TestGame game;
};

TEST_F(PausedEffectsTest, RocketsStrikeWhereTheyAreSeen) {
  const struct {
    std::string specials;
    int pauseAt;
    std::vector<int> frames;
  } kCases[] = {{"specialBlastHorizontal 2", 5, {7, 9, 12}},
                {"specialBlastVertical specialBlastHorizontal", 20, {40, 52, 68, 75}},
                {"specialBomb specialBlastHorizontal", 20, {40, 52, 68, 75}}};
  for (const auto& [specials, pauseAt, allFrames] : kCases) {
    for (const int frames : allFrames) {
      const std::string unpaused = Rockets(specials, frames, std::nullopt);
      EXPECT_EQ(Rockets(specials, frames, pauseAt), unpaused) << specials << " " << frames;
    }
  }
}

TEST_F(PausedEffectsTest, AShuffleLeavesEachPieceWhereATapFindsIt) {
  for (int frames = 5; frames < 140; frames += 15) {
    game.Play("moves 20\nrefill 2 3\nstars 900000 900001 900002\nboard\n  2 3 2 3 2\n  3 2 3 2 3\n");
    for (int i = 0; i < 100 && !game.Level().IsShuffling(); ++i) game.Frames(1);
    ASSERT_TRUE(game.Level().IsShuffling());
    game.Frames(frames);
    OpenSettings();
    game.Frames(30);
    Game::Instance().AndroidHelper()->PressBackButton();
    for (int i = 0; i < 300 && !game.Level().TakesTaps(); ++i) game.Frames(1);
    ASSERT_TRUE(game.Level().TakesTaps());
    WhorlBoard& board = game.Level().Board();
    for (const PieceWhorl* piece : board.GetPiecesOfTag("cubePiece")) {
      const Vec3 place = game.Level().BoardView().GetDefaultPiecePosition(piece->Position());
      EXPECT_LT((piece->SceneNode()->WorldPosition() - place).Flat().Length(), 0.05f)
          << piece->Position().Key() << " after " << frames;
    }
  }
}

TEST_F(PausedEffectsTest, TheSoundsOfALevelRestWithItAndEndWithIt) {
  constexpr std::string_view kLoop = "sfx-spawn-lightning-loop";
  Play("specialLightning1 2");
  game.Tap({2, 2});
  game.Frames(10);
  ASSERT_TRUE(Sounds::IsPlaying(kLoop));
  OpenSettings();
  game.Frames(100);
  EXPECT_TRUE(Sounds::IsPlaying(kLoop)) << "it waits";
  game.Level().Loader().Unload();
  game.Frames(2);
  EXPECT_FALSE(Sounds::IsPlaying(kLoop));
}

}  // namespace
}  // namespace Corvana::Casual
