/*
 * Writes small level texts and lists into a test folder, compiles the folder into a database file
 * and compares the returned faults with the expected file, line and wording. The fixture's Compile
 * replaces the level named one and the plain list on each call, while other texts and lists that a
 * test has written stay in the folder and are compiled along with it. One test reads a level
 * without the compiler, from a text that begins in the middle of another file.
 */
#include "data/levels/LevelText.h"
#include "tests/data/DataTest.h"
#include "tools/levels/LevelCompiler.h"

namespace Corvana::Casual {
namespace {

using namespace Engine;

class LevelTextTest : public DataTest {
 protected:
  // An empty result means that the texts were accepted. With the default list, a test that names
  // one in a further list has it in two lists at once.
  std::vector<std::string> Compile(const std::string& level, const std::string& list = "one\n") {
    Files::Write(folder + "/texts/one.level", level);
    Files::Write(folder + "/texts/List.list", list);
    return CompileLevels(folder + "/texts", folder + "/data.db", UtcTime::FromUnix(now));
  }
};

TEST_F(LevelTextTest, EachFaultIsNamedWithItsLine) {
  const std::string head = "# Idea\nmoves 9\nrefill 1 2\nstars 1 2 3\n";  // four lines
  const std::string board = "board\n  . .\n  . .\n";
  struct Case {
    std::string text;
    int line;
    const char* what;
  };
  const Case cases[] = {
      {head + "board\n  . roket\n", 6, "unknown piece: roket"},
      {head + "squares\n  . .\n  . holes\n", 7, "unknown square: holes"},
      {head + board + "squares\n  . .\n", 9, "without a square"},
      {head + "board\n  . .\n  .\n", 7, "a row with 1 cells"},
      {head + "board\n  1 .\nsquares\n  h .\n", 6, "a piece in a hole: 1"},
      {head + "board\n  largeTeddy-1 largeTeddy-2\n  largeTeddy-3 .\n", 6, "misses its part largeTeddy-4"},
      {head + "board\n  . .\n  . largeSafe-4\n", 7, "largeSafe-4 belongs to nothing"},
      {head + board + "target 1 5\ntarget 2 5\ntarget 3 3\n", 8, "more than two targets"},
      {head + board + "target 3 5\n", 8, "the board never holds 5 cubes of colour 3"},
      {head + board + "target 1 5\ntarget 1 3\n", 9, "a second target 1"},
      {head + board + "target teddy\n", 8, "nothing on the board counts for the target teddy"},
      {head + board + "spawn teddy 2\ntarget teddy\n", 9, "nothing on the board counts for the target teddy"},
      {head + "board\n  teddy .\n  . .\ntarget teddy 1\n", 8, "takes no number"},
      {head + "board\n  alienEggBlocker3 .\n  . .\nspawn alienEggBlocker3 2\ntarget alienEgg 2\n", 9,
       "takes no number"},
      {head + "board\n  iceCube .\n  . .\nspawn iceCube 2\ntarget ice 3\n", 9, "only 2 come"},
      {head + "board\n  teddy .\n  . .\n  . .\nsquares\n  . .\n  h .\n  h .\n", 5, "no way home"},
      {head + board + "spawn multiPointCube 3\n", 8, "only duels"},
      {"# Idea\nmoves 999\nrefill 1 4\nboard\n  2 4\n", 4, "a duel has no 4"},
      {"# Idea\nmoves 999\nrefill 1 4\nboard\n  choco-1-2 chain-wall-3-red\n", 4, "a duel has no chain-wall-3-red"},
      {"# Idea\nmoves 999\nrefill 1 4\nboard\n  . iceCube-1-lightning-4\n", 4, "change places"},
      {head + board + "target tedy 2\n", 8, "unknown target: tedy"},
      {head + board + "moves 10\n", 8, "a second \"moves\""},
      {"# Idea\nmoves 9\nrefill 1 2\nstars 1 3 2\n" + board, 4, "each star needs more"},
      {"# Idea\nmoves nine\nrefill 1 2\nstars 1 2 3\n" + board, 2, "not a number: nine"},
      {"moves 9\nrefill 1 2\nstars 1 2 3\n" + board, 1, "the level's idea"},
  };
  for (const Case& each : cases) {
    const std::vector<std::string> faults = Compile(each.text);
    ASSERT_FALSE(faults.empty()) << each.text;
    EXPECT_NE(faults[0].find("one.level:" + std::to_string(each.line) + ": "), std::string::npos) << faults[0];
    EXPECT_NE(faults[0].find(each.what), std::string::npos) << faults[0];
  }
  // Has to come before the next compile, which is expected to succeed: up to here each compile had
  // faults, and none of them may leave a database behind.
  EXPECT_FALSE(Files::Exists(folder + "/data.db"));
  EXPECT_EQ(Compile(head + board + "target 1 5\n"), std::vector<std::string>());
  EXPECT_EQ(Compile(head + board, "one\nten\none\n").size(), 2u);  // no such level; one a second time
}

TEST_F(LevelTextTest, NoKindComesBeforeItsLesson) {
  const std::string head = "# Idea\nmoves 9\nrefill 1 2\nstars 1 2 3\n";
  // This level lies in a subfolder and is listed by its bare name. It takes position 1, so that
  // one comes at position 2, ahead of the lessons at 21, 51, 61 and 233.
  Files::Write(folder + "/texts/first/plain.level", head + "board\n  specialBomb\n");
  Files::Write(folder + "/texts/Production-new-oyster.list", "plain\none\n");
  EXPECT_EQ(Compile(head + "board\n  . choco-3\n"), std::vector<std::string>());  // walls are taught at position 2
  const std::pair<const char*, const char*> cases[] = {{"board\n  . choco-1-2\n", "lesson at 51"},
                                                       {"board\n  . chain-oyster-2-red\n", "lesson at 233"},
                                                       {"squares\n  . bubble2\n", "lesson at 61"},
                                                       {"board\n  . .\nspawn iceCube 2\n", "lesson at 21"}};
  for (const auto& [text, what] : cases) {
    const std::vector<std::string> faults = Compile(head + text);
    ASSERT_EQ(faults.size(), 1u) << text;  // any other list may have it anywhere
    EXPECT_NE(faults[0].find("oyster.list:2: one: "), std::string::npos) << faults[0];
    EXPECT_TRUE(faults[0].ends_with(what)) << faults[0];
  }
}

TEST_F(LevelTextTest, NoLevelRepeatsTheBoardOfAnEarlierOne) {
  const std::string head = "# Idea\nmoves 9\nrefill 1 2\nstars 1 2 3\n";
  const std::string plain = "  . . . .\n", first = head + "board\n" + plain + "  specialBomb specialBomb 1 .\n";
  Files::Write(folder + "/texts/first.level", first);
  Files::Write(folder + "/texts/Production-new-oyster.list", "first\n");
  Files::Write(folder + "/texts/Basket-hard.list", "one\n");
  const std::string board = head + "board\n" + plain;
  // Each text fills the two cells that the bombs fill in first, or their mirror image. The kind of
  // piece makes no difference, clouds on the squares count like pieces, and the plain cube 1 in
  // first counts for nothing.
  const std::string repeating[] = {board + "  choco-1 choco-1 . .\n", board + "  . . teddy teddy\n",  // a mirror
                                   board + "  . . . .\nsquares\n" + plain + "  cloud cloud . .\n"};
  for (const std::string& text : repeating) {
    const std::vector<std::string> faults = Compile(text);
    ASSERT_EQ(faults.size(), 1u) << text;
    EXPECT_TRUE(faults[0].ends_with("one repeats the board of first")) << faults[0];
  }
  // Moving the pair to the middle, adding a third piece or cutting holes into the upper corners is
  // enough for a board of its own. The last text has its ice cubes just where first has its bombs,
  // so only the holes tell them apart.
  const std::string own[] = {board + "  . iceCube iceCube .\n", board + "  iceCube iceCube iceCube .\n",
                             board + "  iceCube iceCube . .\nsquares\n  h . . h\n" + plain};
  for (const std::string& text : own) EXPECT_EQ(Compile(text), std::vector<std::string>()) << text;
}

TEST_F(LevelTextTest, ALessonKeepsItsPosition) {
  const std::string plain = "# Idea\nmoves 9\nrefill 1 2\nstars 1 2 3\nboard\n  . .\n";
  Files::Write(folder + "/texts/lesson-002.level", plain);  // without steps, which is a fault of its own
  Files::Write(folder + "/texts/Production-new-oyster.list", "one\nlesson-002\n");
  // The number in the lesson's name is its position. In second place only the lack of steps is a
  // fault; in first place the wrong position adds another.
  EXPECT_EQ(Compile(plain).size(), 1u);
  Files::Write(folder + "/texts/Production-new-oyster.list", "lesson-002\none\n");
  EXPECT_EQ(Compile(plain).size(), 2u);
}

TEST_F(LevelTextTest, TheSameTextsMakeTheSameFile) {
  const std::string text = "# Idea\nmoves 9\nrefill 1 2\nstars 1 2 3\nsquares\n  . .\n";
  Compile(text);
  // Has to be read before the second compile writes the file again. Both compiles get the same
  // now, so the time can't make the files differ.
  const auto first = Files::Read(folder + "/data.db");
  Compile(text);
  EXPECT_TRUE(first == Files::Read(folder + "/data.db"));
}

TEST_F(LevelTextTest, AScenariosLevelStandsInsideItsText) {
  // The 12 is the number given to the first line of this text. Indented lines, a remark after a
  // value and the lack of an idea line are no faults here.
  const LevelText level = ReadLevelText(
      "  position 0\n  moves 30\n  seed 12345\n  refill 1 2 3 4\n  stars 1000000 1000000 1000000\n"
      "  target 2 10  # a colour\n  spawn teddyBearBlocker 3\n  board\n    choco-2 . specialLightning1\n",
      12);
  EXPECT_TRUE(level.faults.empty());
  EXPECT_EQ(level.seed, 12345u);
  // The last number is the column, counted from 0: the dot takes column 1 without making an entry,
  // so the lightning stands in 2.
  EXPECT_EQ(level.version.Pieces(), (std::vector<PlacedTag>{{"choco-2", 0, 0}, {"specialLightning1", 0, 2}}));
  // The misspelt word is on the second line of the text, hence 12 + 1.
  EXPECT_EQ(ReadLevelText("  moves 30\n  mvoes\n", 12).faults.at(0).line, 13);
}

}  // namespace
}  // namespace Corvana::Casual
