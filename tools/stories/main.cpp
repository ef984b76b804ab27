// Checks the cast's texts and the stories as the build does, and tells how large each story is.
#include <algorithm>
#include <cctype>
#include <cstdio>
#include <iostream>
#include <map>
#include <set>

#include "StoryCompiler.h"

namespace {

using namespace Corvana::Stories;
namespace fs = std::filesystem;

// `taps` includes the choices, while `herLines` and `branchLines` share no line.
struct Counts {
  int chapters = 0, herLines = 0, taps = 0, choices = 0, branchLines = 0, voiced = 0, choicesBeforeGate = 0;
};

// How many of her lines shout: with an exclamation mark, or a word in capitals.
class Loudness {
 public:
  // A line counts once, however loud it is. Two ASCII capitals side by side are enough, so "NO"
  // shouts, but "I" alone doesn't.
  void Add(const std::string& text) {
    ++lines_;
    const auto isCapital = [](char c) { return c >= 'A' && c <= 'Z'; };
    const auto areCapitals = [&](char a, char b) { return isCapital(a) && isCapital(b); };
    loud_ += text.find('!') != std::string::npos || std::ranges::adjacent_find(text, areCapitals) != text.end();
  }
  // Rounds down: one loud line of three gives 33. Without lines there is nothing to divide by, and
  // it gives 0.
  int Percent() const { return lines_ == 0 ? 0 : 100 * loud_ / lines_; }

 private:
  int lines_ = 0, loud_ = 0;
};

Counts Count(const Story& story) {
  Counts counts;
  bool isBeforeGate = true;
  for (const Line& line : story.lines) {
    // The answer in slot 1 stands for the whole choice; answers in other slots add neither a
    // choice nor a tap.
    const bool isChoice = line.kind == Line::Kind::Answer && line.slot == 1;
    // Each line overwrites it, so the chapter of the last line remains.
    counts.chapters = line.chapter;
    if (line.kind == Line::Kind::Hers) ++(line.slot == 0 ? counts.herLines : counts.branchLines);
    counts.taps += isChoice || line.kind == Line::Kind::Players;
    counts.choices += isChoice;
    counts.voiced += line.isVoiced;
    counts.choicesBeforeGate += isChoice && isBeforeGate;
    // Cleared only after the line has been counted. In a story without a gate, all choices count
    // as before it.
    if (line.startsGate) isBeforeGate = false;
  }
  return counts;
}

void Print(const Story& story) {
  const Counts counts = Count(story);
  // The split lies after chapter 6: the opening and chapters 1 to 6 go to the first, chapter 7 and
  // later to the second. Branch lines count too, but only the English text is measured.
  Loudness firstHalf, sequels;
  for (const Line& line : story.lines) {
    if (line.kind == Line::Kind::Hers) (line.chapter <= 6 ? firstHalf : sequels).Add(line.text.english);
  }
  // The widths fit the heading that main prints; a new column has to change both.
  std::printf("%3d %9d %10d %5d %8d %13d %7d %20d %5d%% %5d%%  %s\n", story.id, counts.chapters, counts.herLines,
              counts.taps, counts.choices, counts.branchLines, counts.voiced, counts.choicesBeforeGate,
              firstHalf.Percent(), sequels.Percent(), story.name.c_str());
  for (const Line& line : story.lines) {
    // A line whose key is npc5_game1_3_npc is listed as dlc_npc5_game1_3_npc.
    if (line.holdsContinuation) std::printf("    continuation: dlc_%s\n", KeyOf(line, story.id).c_str());
  }
}

std::vector<std::string> WordsOf(const std::string& text) {
  std::vector<std::string> words(1);
  for (const char c : text) {
    // The cast matters: isalpha is undefined for a negative char, which bytes of UTF-8 can be.
    if (std::isalpha(static_cast<unsigned char>(c)))
      words.back() += static_cast<char>(std::tolower(static_cast<unsigned char>(c)));
    else if (!words.back().empty())
      words.emplace_back();
  }
  // Also removes the empty word that may be left at the end. "Don't stop" splits into don, t and
  // stop, and only stop remains.
  std::erase_if(words, [](const std::string& word) { return word.size() < 4; });
  return words;
}

// A punch line in the main line falls flat if most players never saw its set-up. So this lists the rare words that a
// story explains only in an answer or a branch, and builds on later. Many are harmless: a writer has to look.
void PrintToldOnlyInBranches(const std::vector<Story>& stories, const std::vector<std::string>& ids) {
  constexpr int kStoriesOfCommonWord = 7;
  // Counted over all stories, even if `ids` picks a few to print, because a word is rare only in
  // comparison with the whole. A set of ids counts a story once, however often it uses the word.
  std::map<std::string, std::set<int>> users;
  for (const Story& story : stories)
    for (const Line& line : story.lines)
      for (const std::string& word : WordsOf(line.text.english)) users[word].insert(story.id);
  for (const Story& story : stories) {
    // Ids are compared as text, so "5" finds story 5 and "05" finds none.
    if (!ids.empty() && std::ranges::count(ids, std::to_string(story.id)) == 0) continue;
    std::map<std::string, std::string> toldInBranch;
    std::set<std::string> told;
    for (const Line& line : story.lines) {
      for (const std::string& word : WordsOf(line.text.english)) {
        // emplace keeps the first branch that told the word. In the main line, insert succeeds
        // only at the word's first use, so a word is reported once at most, and never if the main
        // line had it before the branch did.
        if (line.slot > 0)
          toldInBranch.emplace(word, line.where);
        else if (told.insert(word).second && toldInBranch.contains(word) && users[word].size() <= kStoriesOfCommonWord)
          std::printf("%s: \"%s\" stands before only in %s\n", line.where.c_str(), word.c_str(),
                      toldInBranch[word].c_str());
      }
    }
  }
}

// A line each, for tools/voices: the character, her voice, the text's key, and the text in both languages.
void PrintSpokenLines(const Compiled& compiled) {
  for (const SpokenLine& line : compiled.spokenLines) {
    // at() throws if a spoken line has no text under its key, so no half-empty line is printed.
    const Translated& text = compiled.texts.at(line.key);
    std::printf("%d\t%s\t%s\t%s\t%s\n", line.npc, line.voice.c_str(), line.key.c_str(), text.english.c_str(),
                text.spanish.c_str());
  }
}

}  // namespace

int main(int count, char** arguments) {
  if (count < 2 || !fs::is_directory(arguments[1])) {
    std::cerr << "check-stories FOLDER [ID...]: checks all .person and .story files below FOLDER (src/dating/content), "
                 "and tells the sizes of the stories with these ids, or of all\n"
                 "check-stories FOLDER --branches [ID...]: lists words that are told only in a branch, and come back\n"
                 "check-stories FOLDER --spoken: lists what tools/voices speaks\n";
    return 1;
  }
  // The order of a directory walk is unspecified. Sorting gives Compile the files in the same
  // order each time.
  std::vector<fs::path> files(fs::recursive_directory_iterator(arguments[1]), {});
  std::ranges::sort(files);
  Errors errors;
  Compiled compiled = Compile(files, errors);

  const std::vector<std::string> ids(arguments + 2, arguments + count);
  // Works only as the single word after the folder. Errors show only in the exit code here, as
  // with --branches, so the output holds nothing but the list.
  if (ids == std::vector<std::string>{"--spoken"}) {
    PrintSpokenLines(compiled);
    return errors.empty() ? 0 : 1;
  }
  // Both the table and the list of branch words come out by id.
  std::ranges::sort(compiled.stories, {}, &Story::id);
  if (!ids.empty() && ids.front() == "--branches") {
    PrintToldOnlyInBranches(compiled.stories, {ids.begin() + 1, ids.end()});
    return errors.empty() ? 0 : 1;
  }
  std::puts(" id  chapters  her lines  taps  choices  branch lines  voiced  choices before gate  loud  later");
  for (const Story& story : compiled.stories) {
    if (ids.empty() || std::ranges::count(ids, std::to_string(story.id)) > 0) Print(story);
  }
  // These totals cover everything compiled, also when ids narrow the table.
  std::printf("%zu stories, %zu texts in each language\n", compiled.stories.size(), compiled.texts.size());
  // stdout may be buffered while stderr isn't; without the flush the errors could appear before or
  // within the table.
  std::fflush(stdout);
  for (const std::string& error : errors) std::cerr << error << "\n";
  return errors.empty() ? 0 : 1;
}
