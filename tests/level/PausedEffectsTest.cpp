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

  // In each frame in which the level is played: where all rockets are, and the score.
  std::vector<std::string> Film(const std::string& specials, std::optional<size_t> pauseAt) {
    constexpr size_t kFrames = 130;
    Play(specials);
    game.Tap({2, 2});
    std::vector<std::string> film;
    while (film.size() < kFrames) {
      if (film.size() == pauseAt) {
        pauseAt.reset();
        OpenSettings();
        game.Frames(150);
        Game::Instance().AndroidHelper()->PressBackButton();
      }
      if (game.Level().IsPlaying()) film.push_back(Rockets() + std::to_string(game.Level().LocalPlayer().Score()));
      game.Frames(1);
    }
    return film;
  }
  std::string Rockets() const {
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
    return places;
  }
  TestGame game;
};

TEST_F(PausedEffectsTest, EverySpecialStrikesWhenAndWhereItIsSeen) {
  for (const char* specials : {"specialBlastHorizontal 2", "specialBomb 2", "specialLightning2 3",
                               "specialBlastVertical specialBlastHorizontal", "specialBomb specialBlastHorizontal",
                               "specialBomb specialBomb", "specialLightning1 specialLightning2",
                               "specialLightning1 specialBomb", "specialLightning1 specialBlastVertical"}) {
    const std::vector<std::string> unpaused = Film(specials, std::nullopt);
    for (const size_t pauseAt : {5, 20, 60}) {
      const std::vector<std::string> film = Film(specials, pauseAt);
      const auto different = std::ranges::mismatch(film, unpaused).in1 - film.begin();
      EXPECT_EQ(different, std::ssize(film)) << specials << ", paused at " << pauseAt;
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
