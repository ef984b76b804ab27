/*
 * Compiles small cast and story files from a temporary folder and checks either the keyed texts or
 * the first mistake told. The helpers build valid files of a known number of lines, because the
 * tests name the exact line of a mistake. Run forgets earlier errors and fills the list anew, so
 * ExpectRefused has to follow the Run it judges. Changing the length of a helper's text moves the
 * expected line numbers.
 */
#include <gtest/gtest.h>
#include <unistd.h>

#include <fstream>

#include "stories/StoryCompiler.h"

namespace Corvana::Stories {
namespace {
namespace fs = std::filesystem;

// Calls itself until the count is 0, so a negative count would not end.
std::string Times(int count, const std::string& text) { return count == 0 ? "" : text + Times(count - 1, text); }

std::string CastFile(int id, int pictures = 2) {
  std::string text = "id: " + std::to_string(id) + "\npictures: " + std::to_string(pictures) + "\nname: Ada\n";
  for (const char* key : {"tag", "eyeColor", "hairColor", "cupSize", "likes", "dislikes"})
    text += key + std::string(": a\n= b\n");
  return text + "description: One\n  two\n= Uno\n  dos\n";
}

// A gate needs a line of hers after it, so kGate brings its own and can be repeated. It is four
// lines long, kHers and kAnswer two each.
const std::string kHers = "< Hi\n= Hola\n", kGate = "< Bye @gate\n= Adiós\n" + kHers, kAnswer = "? Yes\n= Sí\n";

// A sound story, with `lines` from line 3 on.
std::string StoryWith(const std::string& lines, int id = 5) {
  return "character " + std::to_string(id) + " Ada\nchapter 1\n" + lines + "chapter 2\n< #1\n" + Times(5, kGate);
}

class StoryCompilerTest : public testing::Test {
 protected:
  ~StoryCompilerTest() { fs::remove_all(folder); }

  Compiled Run(const std::map<std::string, std::string>& texts, bool everybodyNeedsAStory = true) {
    fs::create_directories(folder);
    std::vector<fs::path> files;
    // The stream lives only for this statement, so each file is closed and complete before Compile
    // reads it. Files of an earlier Run may remain in the folder, but only those written now are
    // passed on.
    for (const auto& [name, text] : texts) std::ofstream(files.emplace_back(folder / name)) << text;
    errors.clear();
    return Compile(files, errors, everybodyNeedsAStory);
  }
  void ExpectRefused(const std::string& told) {
    // Looks at the first error alone. Without this check an empty list would be read out of
    // bounds.
    ASSERT_FALSE(errors.empty()) << told;
    EXPECT_NE(errors[0].find(told), std::string::npos) << errors[0] << "\nshould tell " << told;
  }

  // The process id keeps test processes that run side by side out of each other's folder.
  const fs::path folder = fs::temp_directory_path() / ("stories-" + std::to_string(getpid()));
  Errors errors;
};

TEST_F(StoryCompilerTest, GivesEachLineTheKeyOfItsPosition) {
  const std::string story =
      "character 5 Ada\nopen\n< Hi @voice\n= Hola\n> Hey\n= Ey\nchapter 1\n"
      "? Yes [2] : I do.\n= Sí : Claro.\n  < Good\n  = Bien\n? No\n= Nunca\n< #1\nchapter 2\n";
  Compiled compiled = Run({{"a.person", CastFile(5)}, {"a.story", story + Times(5, kGate)}});
  EXPECT_EQ(errors, Errors());
  const std::string expected[][3] = {
      {"npc5_name", "Ada", "Ada"},
      {"npc5_description", "One two", "Uno dos"},
      {"npc5_open1_npc", "Hi", "Hola"},
      {"npc5_VO_0", "npc5_open1_npc", "npc5_open1_npc"},
      {"npc5_open2_player", "Hey", "Ey"},
      {"npc5_game1_1_reward1_1_label", "Yes", "Sí"},
      {"npc5_game1_1_reward1_1_player", "I do.", "Claro."},
      {"npc5_game1_1_reward1_1_hearts", "2", "2"},
      {"npc5_game1_1_reward1_2_npc", "Good", "Bien"},
      {"npc5_game1_1_reward2_1_player", "No", "Nunca"},
      {"npc5_game1_1_reward2_1_hearts", "", ""},
      {"npc5_game1_2_npc", "[girl5-cg1]", "[girl5-cg1]"},
      {"npc5_game2_1_npc", "Bye", "Adiós"},
      {"npc5_gate4", "npc5_game2_9_npc", "npc5_game2_9_npc"},
  };
  for (const auto& [key, english, spanish] : expected) {
    EXPECT_EQ(compiled.texts[key].english, english) << key;
    EXPECT_EQ(compiled.texts[key].spanish, spanish) << key;
  }
}

TEST_F(StoryCompilerTest, RefusesWhatTheGameCouldNotPlay) {
  const std::pair<std::string, std::string> mistakes[] = {
      {"character 5 Ada\nopen\n" + Times(10, kHers), ":21: more than 9 openings"},
      {StoryWith(Times(4, kAnswer)), ":9: more than 3 answers"},
      {StoryWith(kAnswer + Times(99, "  < Hi\n  = Hola\n")), ":201: more than 98 branch lines"},
      {StoryWith("> Bye @gate\n= Adiós\n" + kHers), ":3: a gate can't stand on the player's line"},
      {StoryWith("< Bye @gate\n= Adiós\n"), ":3: a gate must be followed"},
      {StoryWith("< Bye @gate\n= Adiós\n" + kAnswer), ":3: a gate must be followed"},
      {StoryWith("< Bye @gate\n= Adiós\n< #1\n"), ":3: a gate must be followed"},
      {StoryWith(kAnswer + "  < Bye @gate\n  = Adiós\n" + kHers), ":5: a gate must be followed"},
      {StoryWith(kHers) + "< End @continuation\n= Fin\n", ":27: a continuation must be followed"},
      {"character 5 Ada\nchapter 1\n< #1\n" + Times(4, kGate), ":1: 4 gates, but Ada needs 5"},
      {StoryWith("< #2\n"), ":3: Ada sends pictures 1 to 1"},
      {StoryWith(kHers) + "< #2\n", ":27: Ada sends pictures 1 to 1"},
      {"character 5 Ada\nchapter 1\n" + Times(5, kGate), ":1: Ada sends pictures 1 to 1"},
      {StoryWith("< #1 Look!\n"), ":3: no text may follow"},
      {StoryWith("? Yes [1.5]\n= Sí\n"), ":3: the hearts must be a whole number"},
      {StoryWith("? Yes [a] [1]\n= Sí\n"), ":3: a label must not end"},
      {StoryWith("? Yes [1]\n= Sí [1]\n"), ":3: a label must not end"},
      {StoryWith("< Hi\n"), ":3: the Spanish is missing"},
      {StoryWith(kHers + "= Hola\n"), ":5: Spanish without"},
      {StoryWith("? Yes : I do.\n= Sí\n"), ":3: only one language"},
      {StoryWith("< Hi\n= Hola @gate\n"), ":3: marks stand on the English line"},
      {StoryWith("< Hi @gat\n= Hola\n"), ":3: @gat is none of"},
      {StoryWith("< Hi ♥\n= Hola\n"), ":3: the English has a character"},
      {StoryWith(""), ":4: chapter 1 is missing"},
      {StoryWith(kHers, 6), ": Ada has no story"},
  };
  for (const auto& [story, told] : mistakes) {
    // Both files are written again for each story, so one mistake can't carry over into the next.
    Run({{"a.person", CastFile(5)}, {"a.story", story}});
    ExpectRefused(told);
  }
  // No story is given here, so the demand for one is switched off. Otherwise its absence could be
  // told as well.
  Run({{"a.person", CastFile(5) + "likes: tea\n"}}, false);
  ExpectRefused("a.person:20: likes: the Spanish is missing");
}

TEST_F(StoryCompilerTest, OnlyShortLinesAndRetellingsMayRepeatAnotherStory) {
  // These stand on both sides of the limit: five words may be repeated in another story, six may
  // not.
  const std::string five = "< One two three four five\n= a\n", six = "< One two three four five six\n= a\n";
  const auto runWith = [&](const std::string& second, int pictures = 2) {
    return Run({{"a.person", CastFile(5)},
                {"a.story", StoryWith(five + six)},
                {"b.person", CastFile(6, pictures)},
                {"b.story", second}});
  };
  runWith(StoryWith(five, 6));
  EXPECT_EQ(errors, Errors());
  // The same six words with other capitals and punctuation still count as a repetition, told at
  // the second story.
  runWith(StoryWith("< one, two, three, four, five, SIX!\n= a\n", 6));
  ExpectRefused("b.story:3: \"one, two");

  Compiled compiled = runWith("character 6 Ada\nretells 5\nchapter 3\n< #2\n", 3);
  EXPECT_EQ(errors, Errors());
  EXPECT_EQ(compiled.texts["npc6_game2_1_npc"].english, "[girl6-cg1]");
  EXPECT_EQ(compiled.texts["npc6_game3_1_npc"].english, "[girl6-cg2]");
  EXPECT_EQ(compiled.texts["npc6_gate0"].spanish, "npc6_game2_2_npc");
}

}  // namespace
}  // namespace Corvana::Stories
