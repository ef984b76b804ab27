/*
 * Takes the guided steps of a level from their parsing to their play: the tags of a step, the
 * texts and picture of the lessons, the check of a lesson's JSON, and the hand that points at
 * squares. The tests that play start a level from text, let frames pass, tap, and look at the
 * level's state. A frame lasts 0.02 seconds, so 200 frames are a wait of 4 seconds. Squares are
 * given as row and column, with row 0 at the bottom.
 */
#include <gtest/gtest.h>

#include "data/database/DataAdapter.h"
#include "data/levels/LessonCheck.h"
#include "data/levels/LevelText.h"
#include "engine/assets/Library.h"
#include "engine/assets/Resources.h"
#include "engine/draw/DrawSprite.h"
#include "engine/draw/Window.h"
#include "engine/scene/Template.h"
#include "engine/text/Language.h"
#include "engine/ui/Image.h"
#include "foundation/Game.h"
#include "level/effects/Hand.h"
#include "level/header/IngameHeaderBehaviour.h"
#include "level/play/Tutorial.h"
#include "rewards/stock/SimpleBoosterCollection.h"
#include "tests/hits/TestHits.h"
#include "tests/level/TestGame.h"
#include "tests/tutorial/TestLessons.h"
#include "tutorial/TutorialRenderer.h"

namespace Corvana::Casual {
namespace {

Tutorial StepOf(const std::vector<PlacedTag>& entries) {
  Tutorial step(1);
  for (const PlacedTag& entry : entries) step.AddPosition({entry.row, entry.column}, entry.tag);
  return step;
}

TEST(TutorialTest, CodesDecideItsKindItsBoundsAndWhereTheHandTaps) {
  const Tutorial taps = StepOf({{"S", 2, 3}, {"S", 2, 4}, {"LIT", 5, 5}});
  EXPECT_EQ(taps.SwitchStartPosition(), (BoardPosition{2, 4}));
  EXPECT_EQ(taps.TopRightSelectBoardPosition(), (BoardPosition{2, 4}));
  EXPECT_EQ(taps.TopRightBoardPosition(), (BoardPosition{5, 5}));
  EXPECT_TRUE(taps.IsValidTapPosition({2, 3}));
  EXPECT_FALSE(taps.IsValidTapPosition({3, 3}));

  // The selection starts over at B2. Of 4.4 and 5.2 the lowest row is 4 and the lowest column 2,
  // which gives 4.2, a square that no tag names. The bounds of the whole step still take in 1.1,
  // so the order of the tags counts.
  const Tutorial booster = StepOf({{"S", 1, 1}, {"B2", 4, 4}, {"S", 5, 2}});
  EXPECT_EQ(booster.BoosterID(), 2);
  EXPECT_EQ(booster.BottomLeftSelectBoardPosition(), (BoardPosition{4, 2}))
      << "what came before the booster is forgotten";
  EXPECT_EQ(booster.BottomLeftBoardPosition(), (BoardPosition{1, 1}));

  const Tutorial counter = StepOf({{"TB", 0, 0}});
  EXPECT_TRUE(counter.IsMoveCounterTutorial() && counter.IsValidTapPosition({7, 7}));
  EXPECT_FALSE(counter.SwitchStartPosition());

  const Tutorial rotation = StepOf({{"MR1", 3, 3}, {"SWP", 3, 4}, {"S", 3, 3}});
  EXPECT_EQ(rotation.Type(), MoveType::Right1);
  EXPECT_EQ(rotation.SwitchStartPosition(), (BoardPosition{3, 4}));
  EXPECT_EQ(rotation.SwitchEndPosition(), (BoardPosition{3, 3}));
}

// Strikes the middle of a board with these two, and counts the whole rows and columns that are cleared.
std::pair<int, int> LinesClearedBy(const std::string& pair) {
  // Ones and twos alternate as on a chessboard, so no two neighbours match and what is cleared
  // comes from the specials alone. The pair fills columns 3 and 4 of the middle row; the tap
  // strikes the first of them.
  HitsLevel level("1 2 1 2 1 2 1, 2 1 2 1 2 1 2, 1 2 1 2 1 2 1, 2 1 2 " + pair +
                  " 1 2, 1 2 1 2 1 2 1, 2 1 2 1 2 1 2, 1 2 1 2 1 2 1");
  level.Tap({3, 3});
  level.Settle();
  const std::string struck = level.Struck();  // the two specials themselves are no cubes
  // A cell takes two characters and a row 14, so row r and column c are found at 14r + 2c. Row 3
  // is read from 42 in steps of 2, column 4 from 8 in steps of 14.
  const auto isFull = [&](int from, int step) {
    int cubes = 0;
    for (int i = 0; i < 7; ++i) cubes += struck[static_cast<size_t>(from + i * step)] == 'x';
    // Five, not seven, because the row that holds both specials has only five cubes. Lines that
    // are merely crossed stay below that: three cleared rows strike at most three cubes of a
    // column.
    return cubes >= 5;
  };
  constexpr int kLine = 14, kCell = 2;
  int rows = 0, columns = 0;
  for (int i = 0; i < 7; ++i) {
    rows += isFull(i * kLine, kCell);
    columns += isFull(i * kCell, kLine);
  }
  return {rows, columns};
}

TEST(TutorialTest, LessonsSayWhatSpecialsDo) {
  const TestContent content;
  const HitsLevel level("1");
  std::map<CubeSymbol, std::vector<int>> sizes;  // of the groups that make each
  // Sizes are tried upwards, so index 0 of a list is the smallest group that makes the special.
  for (int size = 5; size < 11; ++size) sizes[SymbolOfGroup(size, 1)].push_back(size);
  const auto size = [&](CubeSymbol made, size_t i) { return std::to_string(sizes[made].at(i)); };
  EXPECT_EQ(sizes[CubeSymbol::Blast].size(), 2u);
  EXPECT_EQ(sizes[CubeSymbol::Bomb].size(), 2u);

  using Lines = std::pair<int, int>;
  EXPECT_EQ(LinesClearedBy("specialBlastVertical specialBlastHorizontal"), Lines(1, 1));
  EXPECT_EQ(LinesClearedBy("specialBomb specialBlastHorizontal"), Lines(3, 0));
  EXPECT_EQ(LinesClearedBy("specialBomb specialBlastVertical"), Lines(0, 3));
  EXPECT_EQ(LinesClearedBy("specialLightning1 specialLightning2"), Lines(7, 7));
  const auto says = [](const char* language, const char* key, const std::string& words) {
    const auto texts = Resources::Load<Language>(language);
    const std::string_view text = texts->Find(key);
    EXPECT_NE(text.find(words), text.npos) << text << "\nlacks: " << words;
  };
  const std::string rocket = size(CubeSymbol::Blast, 0), larger = size(CubeSymbol::Blast, 1);
  const std::string bomb = size(CubeSymbol::Bomb, 0), largest = size(CubeSymbol::Bomb, 1);
  const std::string lightning = size(CubeSymbol::Lightning, 0);
  says("English", "lessonRocketRule1", rocket + " or " + larger);
  says("Spanish", "lessonRocketRule1", rocket + " o " + larger);
  says("English", "lessonBombRule1", bomb + " or " + largest);
  // Spanish writes u instead of o before a number spoken with an o, such as 8 (ocho). If the
  // larger bomb group gets another size, this word may have to change with it.
  says("Spanish", "lessonBombRule1", bomb + " u " + largest);
  says("English", "lessonLightningRule1", lightning + " or more");
  says("Spanish", "lessonLightningRule1", lightning + " o más");
  says("English", "lessonRocketPlusRocketRule", "a row and a column");
  says("Spanish", "lessonRocketPlusRocketRule", "una fila y una columna");
  says("English", "lessonBombPlusRocketRule", "three rows or three columns");
  says("Spanish", "lessonBombPlusRocketRule", "tres filas o tres columnas");
  says("English", "lessonLightningPlusLightningRule", "whole board");
  says("Spanish", "lessonLightningPlusLightningRule", "todo el tablero");
}

// Beside the lesson's words: two boards of seven by seven, on which the cells that are reached are bright.
TEST(TutorialTest, ThePictureOfBombAndRocketShowsWhatTheyReach) {
  const Window window("lesson", 720, 1280);
  TestGame game;
  game.Play("moves 9\nrefill 3 4\nstars 1 2 3\nboard\n  1 1 2");
  SpriteRef reach;
  const Node& lesson = *Library::Require<Template>("tutorialHeader")->Original().FindBelow("bombPlusRocket");
  lesson.Each<Image>([&](const Image& image) {
    if (image.Sprite() && image.Sprite()->name.starts_with("lesson-reach")) reach = image.Sprite();
  });
  ASSERT_TRUE(reach);
  Painter painter;
  painter.Begin(720, 1280, {0, 0, 0, 1});
  painter.SetView({});
  DrawSprite(painter, *reach, {}, NaturalBox(*reach, kWorldUnit), {});
  painter.End();
  const Bitmap picture = window.Picture();
  // Samples the centres of the cells of one board, given the x of its middle column. Cells are 24
  // pixels apart, so for 270 the columns lie at 198 to 342 and the rows at 568 to 712. A line
  // counts when all seven samples are bright.
  const auto rowsAndColumns = [&](int middle) {
    std::array<int, 7> byRow{}, byColumn{};
    for (int row = 0; row < 7; ++row) {
      for (int column = 0; column < 7; ++column) {
        const bool isBright = picture.At(middle + (column - 3) * 24, 640 + (row - 3) * 24)[1] > 128;
        byRow[row] += isBright;
        byColumn[column] += isBright;
      }
    }
    return std::pair<int, int>(std::ranges::count(byRow, 7), std::ranges::count(byColumn, 7));
  };
  EXPECT_EQ(rowsAndColumns(360 - 90), std::pair(3, 0));
  EXPECT_EQ(rowsAndColumns(360 + 90), std::pair(0, 3));
}

TEST(TutorialTest, TheCheckerTellsWhatIsWrongWithALesson) {
  // The lower row holds 1 1 2; the upper one is left to chance and ends in a hole. So 0.0 and 0.1
  // are a fit pair, 1.0 is a random piece, 1.2 the hole, and 2.0 lies above the board.
  const std::pair<const char*, const char*> cases[] = {
      {R"([[["S",0,0],["S",0,1]]])", ""},
      {R"([[]])", "step 1 has no squares"},
      {R"([[["S",2,0]]])", "step 1 marks a square outside the board"},
      {R"([[["S",1,2]]])", "step 1 marks a hole"},
      {R"([[["S",1,0]]])", "step 1 marks a piece that comes by chance"},
      {R"([[["LIT",0,0]]])", "step 1 has no S for the hand"},
      {R"([[["B",0,0]]])", "step 1 names no booster"},
      {R"([[["TAP",0,0]]])", "step 1 would never end: TAP is only a text"},
      {R"([[["TB",0,0]]])", "step 1 explains a duel's turn in a level that is no duel"},
      {R"([[["S",0,0]],[["S",1,0]]])", "step 2 has no text"},
      {R"([[["S",0,0]],[["B1",1,0]]])", "step 2 teaches a booster, but only the first step has the footer"}};
  for (const auto& [steps, fault] : cases) {
    LevelVersion version =
        ReadLevelText("moves 9\nrefill 1\nstars 1 2 3\nboard\n . . .\n 1 1 2\nsquares\n . . h\n . . .").version;
    version.AddTutorialFromJSON(Data::FromJson(std::string("[[],") + steps + "]"));
    // The function tells which steps have a text. Here that is step 1 alone, which is what the
    // case with a second S step fails on.
    const auto faults = LessonCheck::WhyNotFitToShip(version, [](int step) { return step == 1; });
    EXPECT_EQ(faults.empty() ? "" : faults[0], fault) << steps;
  }
}

// A lesson is dropped whole or not at all. In the fourth case the pieces and the first step are in
// order and only row 40 is off the board, yet neither steps nor pieces may remain.
TEST(TutorialTest, ALevelWithABadLessonIsPlayedWithoutIt) {
  TestGame game;
  for (const char* text :
       {"words", "[[]]", R"([[],[[["S",0]]]])", R"([[["1"]],[[["S",0,0]],[["S",40,0]]]])", "[[],[[]]]"}) {
    DataAdapter& data = *Game::Instance().DataAdapter();
    const std::string guid = Lessons::Prepare("lesson-001", 1)->levelVersionGUID;
    data.GetDatabase()->ExecuteNonQuery("UPDATE tblLevelVersion SET tutorial = ? WHERE levelVersionGUID = ?",
                                        {text, guid});
    const auto version = data.LevelVersionStore().Load(Guid::Parse(guid));
    ASSERT_TRUE(version) << text;
    EXPECT_TRUE(version->Tutorials().empty() && version->TutorialPieceQueue().empty()) << text;
  }
}

TEST(TutorialTest, ItsLocksAreItsOwn) {
  TestGame game;
  game.Play("moves 9\nrefill 4 5\nstars 9000 9001 9002\nboard\n 1 1 3 2 2\ntutorial\n step S 0.0 0.1\n step S 0.3 0.4");
  game.Tap({0, 0});
  // The tap has done the first step, but this lock isn't the lesson's. For 4 seconds no hand may
  // show; once the lock is gone, 30 frames are enough for the next step.
  game.Level().Board().AddLock();  // as a praline in the air does
  game.Frames(200);
  EXPECT_FALSE(Lessons::HandPixels()) << "the next step waits for it";
  game.Level().Board().RemoveLock();
  game.Frames(30);
  EXPECT_TRUE(Lessons::HandPixels());
  EXPECT_TRUE(game.Level().TakesTaps());
  EXPECT_FALSE(game.Level().LastTutorialStepStart()) << "one step is left";
}

// What grows after the first tap spoils the pair at 0.3 and 0.4, so the second step must end by
// itself, or the player would be held to a move that is gone. In the second game the only move is
// spent on the first step, and the game's end must not wait for the other.
TEST(TutorialTest, AStepEndsWhenItsMoveIsOvergrownOrNoneIsLeft) {
  TestGame game;
  game.Play(
      "moves 9\nrefill 4\nstars 9000 9001 9002\nboard\n 1 1 3 2 2 grow\ntutorial\n step S 0.0 0.1\n step S 0.3 0.4");
  game.Frames(30);
  game.Tap({0, 0});
  game.Frames(300);
  EXPECT_TRUE(game.Level().Tutorials().empty()) << game.Board();
  EXPECT_TRUE(game.Level().TakesTaps());

  game.Play("moves 1\nrefill 4\nstars 9000 9001 9002\nboard\n 1 1 3 2 2\ntutorial\n step S 0.0 0.1\n step S 0.3 0.4");
  game.Frames(30);
  game.Tap({0, 0});
  game.Frames(300);
  EXPECT_FALSE(game.Level().TurnIsOn()) << "it was the last move";
}

TEST(TutorialTest, AStepAndAChargedFriendDoNotWaitForEachOther) {
  TestGame game;
  game.Play("moves 9\nrefill 4 5\nstars 9000 9001 9002\nboard\n 1 1 3 2 2\ntutorial\n step S 0.0 0.1\n step S 0.3 0.4");
  game.Frames(30);
  game.Tap({0, 0});
  // This lock is on the level, not on the board. Its holder waits for a free board, so a step that
  // kept the board locked while it waited for the level would leave both stuck.
  game.Level().AddLock();  // as she does, until the board is free for her shot
  game.Frames(300);
  EXPECT_FALSE(game.Level().Board().IsLocked());
}

TEST(TutorialTest, ABoostersStepTrapsNobody) {
  TestGame game;
  const std::string level = "moves 9\nrefill 4 5\nstars 9000 9001 9002\nboard\n 1 1 3 .\nsquares\n . . . h\ntutorial\n";
  // Presses where the hand points, as a player would. ASSERT leaves only this lambda when no hand
  // shows: the press is skipped and the test goes on.
  const auto followHand = [&] {
    game.Frames(60);
    ASSERT_TRUE(Lessons::HandPixels());
    game.TapAt(*Lessons::HandPixels());
  };
  const SimpleBoosterType& booster = *Game::Instance().SimpleBoosterCollection()->GetBoosterType(1);
  game.Play(level + " step B1 0.2");
  // The step lends two of booster 1. Unused ones are taken back when the game ends, so replaying
  // the level doesn't pile them up.
  EXPECT_EQ(booster.available, 2);
  game.Level().EndGame();
  EXPECT_EQ(booster.available, 0) << "it was left without a use, and lends them again";
  game.Play(level + " step B1 0.2");
  // During the pause the press does nothing, and the hand must still be there afterwards. Clearing
  // the pointer ends the pause; then one press picks the booster and the next aims it at 0.2.
  auto shuffle = game.Level().Pause();
  followHand();  // a press that begins no aiming
  shuffle = nullptr;
  followHand();
  followHand();
  game.Frames(200);
  EXPECT_TRUE(game.Level().Tutorials().empty());

  game.Play(level + " step B1 0.3");
  game.Frames(30);
  EXPECT_TRUE(game.Level().Tutorials().empty()) << "nothing can be aimed at a hole";
}

TEST(TutorialTest, AnIdlePlayerIsShownTheMovesThatAreLeft) {
  TestGame game;
  game.Play("moves 9\nrefill 4 5\nstars 9000 9001 9002\nboard\n 1 1 3 2 2\ntutorial\n step S 0.0 0.1");
  game.Frames(30);
  game.Tap({0, 0});
  TutorialCharacterBehaviour& character = game.Level().tutorialRenderer->Character();
  character.ShowBelowBoard();
  character.EnableMoveReminder();
  game.Frames(400);
  const Node* window = StagioBase::FindSceneNode(&game.Level().Loader().ContainerUI0(), "countdownOn", true);
  ASSERT_TRUE(window && window->IsActiveInHierarchy());
  const Vec3 moves = window->ToLocal(game.Level().HeaderSinglePlayer()->MovesPosition());
  EXPECT_TRUE(window->GetBox()->Area().Contains({moves.x, moves.y})) << moves.x << " " << moves.y;
}

class HandTest : public testing::Test {
 protected:
  HandTest() { game.Play("moves 9\nrefill 1 2\nstars 9000 9001 9002\nboard\n . . . .\n . . . .\n . . . .\n . . . ."); }
  // Steps the game frame by frame and returns the time in seconds. The limit of 1000 frames, 20
  // seconds, makes a move that never finishes fail a test instead of hanging it.
  double SecondsUntilDone() {
    int frames = 0;
    for (; !Pointer().MoveIsDone() && frames < 1000; ++frames) game.Frames(1);
    return frames * 0.02;
  }
  float DistanceTo(BoardPosition square) {
    const Vec3 way = Pointer().SceneNode()->WorldPosition() - game.Level().BoardView().GetDefaultSquarePosition(square);
    return Vec2{way.x, way.y}.Length();
  }
  Hand& Pointer() { return *game.Level().hand; }
  TestGame game;
};

TEST_F(HandTest, MovesTakeTheirTimeAndEndOnTheirSquares) {
  Pointer().Show({0, 1});
  Pointer().SetUseFastAnimations(true);
  Pointer().MoveSwitch({3, 1});
  EXPECT_NEAR(SecondsUntilDone(), 0.9, 0.05);
  EXPECT_NEAR(DistanceTo({3, 1}), 0, 0.001);

  // From here the ordinary pace counts. Left2 within 0.0 to 3.3 starts at the top left, 3.0, goes
  // down to 0.0 and then right to 0.3. The way takes 2.16 seconds, so 54 frames, 1.08 seconds,
  // reach the corner and as much is left.
  Pointer().SetUseFastAnimations(false);
  Pointer().PrepareMoveRotateFromSelectPositions({0, 0}, {3, 3}, MoveType::Left2);
  Pointer().Show();
  EXPECT_NEAR(DistanceTo({3, 0}), 0, 0.001);
  Pointer().MoveRotate();
  game.Frames(54);
  EXPECT_NEAR(DistanceTo({0, 0}), 0, 0.1) << "half way it is at the corner";
  EXPECT_NEAR(SecondsUntilDone(), 2.16 / 2, 0.05);
  EXPECT_NEAR(DistanceTo({0, 3}), 0, 0.001);
}

TEST_F(HandTest, ADelayedTapRepeatsUntilTheHandIsHidden) {
  const Animator& animator = *Pointer().SceneNode()->Get<Animator>();
  Pointer().Show({0, 0});
  // One second is 50 frames: at 48 the tap hasn't begun, at 55 it has. After 130 more, a ratio
  // below one half means a new round.
  Pointer().FingerTapRepeatDelayed(1);
  game.Frames(48);
  EXPECT_EQ(animator.CurrentState(), "Default");
  game.Frames(7);
  EXPECT_EQ(animator.CurrentState(), "FingerTap");
  game.Frames(130);
  EXPECT_LT(animator.CurrentRatio(), 0.5) << "it has begun again";
  // Hiding must drop the repetition too, or the hand would tap unasked when it is shown next.
  Pointer().Hide();
  Pointer().Show({0, 0});
  game.Frames(200);
  EXPECT_EQ(animator.CurrentState(), "Default");
}

}  // namespace
}  // namespace Corvana::Casual
