/*
 * Reads a story line by line and gives each spoken line its position. Read sends headings to
 * ReadHeading, which moves the chapter on, and spoken lines to ReadLine, which takes marks, label
 * and picture tag out of the text before Place counts the line. The counters carry over from one
 * line to the next, so lines must be read in order. Errors don't stop the reading, so one run can
 * report many.
 */
#include "Story.h"

#include <utility>

namespace Corvana::Stories {
namespace {

// The short keys in saved histories have room for no more.
constexpr int kMaxOpenings = 9, kMaxAnswers = 3, kMaxBranchLines = 98;
// What fits a bubble and a button.
constexpr size_t kMaxLineLength = 140, kMaxLabelLength = 34;

// The second is empty when there is no separator.
std::pair<std::string, std::string> SplitAt(const std::string& text, std::string_view separator) {
  // Only the first separator splits: "12 Ana Lee" at a space gives "12" and "Ana Lee".
  const size_t at = text.find(separator);
  if (at == text.npos) return {text, ""};
  return {Trimmed(text.substr(0, at)), Trimmed(text.substr(at + separator.size()))};
}

// Serves for one file only, as nothing resets the story or its counters.
class StoryReader {
 public:
  explicit StoryReader(Errors& errors) : errors(errors) {}

  Story Read(const std::filesystem::path& file) {
    for (const SourceLine& source : ReadSource(file, errors)) {
      where = source.where;
      // A sign needs a space after it: "<Hi" is one word and ends up refused as an unknown
      // heading.
      const auto [word, rest] = SplitAt(source.text.english, " ");
      if (word == "<" || word == ">" || word == "?") {
        ReadLine(word[0], {rest, source.text.spanish}, source.isIndented);
      } else {
        if (!source.text.spanish.empty()) Refuse("only what is said has a Spanish line");
        ReadHeading(word, rest);
      }
    }
    // Only the "character" heading sets story.where, so an empty one means that it was missing.
    if (story.where.empty()) errors.push_back(file.string() + ":1: expected \"character ID NAME\"");
    if (chapter > 0 && message == 0) Refuse("the last chapter is empty");
    return story;
  }

 private:
  void Refuse(const std::string& what) { errors.push_back(where + ": " + what); }

  int Number(const std::string& text, const std::string& what) {
    const std::optional<int> number = WholeNumber(text);
    if (!number) Refuse(what + " must be a whole number, not \"" + text + "\"");
    return number.value_or(0);
  }

  void ReadHeading(const std::string& word, const std::string& rest) {
    if (word == "character") {
      const auto [id, name] = SplitAt(rest, " ");
      story.where = where;
      story.id = Number(id, "the id");
      story.name = name;
    } else if (word == "retells") {
      story.retells = Number(rest, "the id");
    } else if (word == "chapter") {
      const int next = Number(rest, "the chapter");
      // Chapters must rise but may leave out numbers: 4 can follow 2.
      if (next <= chapter) Refuse("chapter " + rest + " can't follow chapter " + std::to_string(chapter));
      chapter = next;
      message = slot = 0;
    } else if (word == "open") {
      if (chapter > 0) Refuse("the opening comes before the chapters");
    } else {
      Refuse("a line begins with \"< \", \"> \", \"? \" or \"= \"");
    }
  }

  // The order matters. Marks stand at the very end, so they go first, or they would become part of
  // an answer's line. Place comes last because it needs the final kind: by then a picture is no
  // longer Hers, and so is refused inside a branch.
  void ReadLine(char sign, Translated text, bool isIndented) {
    Line line;
    line.where = where;
    line.kind = sign == '<' ? Line::Kind::Hers : sign == '>' ? Line::Kind::Players : Line::Kind::Answer;
    line.text = std::move(text);
    TakeMarks(line);
    if (line.kind == Line::Kind::Answer) TakeLabel(line);
    if (line.text.english.starts_with('#')) {
      TakePicture(line);
    } else {
      CheckText(line.text, kMaxLineLength, where, errors);
    }
    if (line.text.english.starts_with("[girl") || line.text.spanish.starts_with("[girl")) {
      Refuse("a picture is written \"< #1\"");
    }
    Place(line, isIndented);
    story.lines.push_back(std::move(line));
  }

  void TakeMarks(Line& line) {
    std::string& text = line.text.english;
    // Works from the end: "Hi @gate @voice" loses @voice first, then @gate. Each round shortens
    // the text, so the loop ends. Words after a mark count as part of it and make it unknown.
    for (size_t at = text.rfind(" @"); at != text.npos; at = text.rfind(" @")) {
      const std::string mark = text.substr(at + 1);
      text = Trimmed(text.substr(0, at));
      if (mark == "@gate") {
        line.startsGate = true;
      } else if (mark == "@voice") {
        line.isVoiced = true;
      } else if (mark == "@continuation") {
        line.holdsContinuation = true;
      } else {
        Refuse(mark + " is none of @gate, @voice and @continuation");
      }
    }
    if (line.text.spanish.find(" @") != text.npos) Refuse("marks stand on the English line only");
  }

  // "Love them [2] : I never miss one!"; without the colon, the player says what the button says.
  void TakeLabel(Line& line) {
    auto [label, said] = SplitAt(line.text.english, " : ");
    const auto [spanishLabel, spanishSaid] = SplitAt(line.text.spanish, " : ");
    if (const size_t open = label.rfind('['); label.ends_with(']') && open != label.npos) {
      // In "Love them [2]" the bracket opens at 10 and the size is 13, which leaves one character,
      // the "2".
      line.hearts = Number(label.substr(open + 1, label.size() - open - 2), "the hearts");
      label = Trimmed(label.substr(0, open));
    }
    if (label.ends_with(']') || spanishLabel.ends_with(']')) Refuse("a label must not end in \"]\"");
    if (!spanishLabel.empty() && said.empty() != spanishSaid.empty()) Refuse("only one language has \"label : line\"");
    line.label = {label, spanishLabel};
    line.text = {said.empty() ? label : said, spanishSaid.empty() ? spanishLabel : spanishSaid};
    // Without Spanish, the text lacks it as well, and ReadLine's check of the text reports that;
    // checking the label too would say it twice.
    if (!spanishLabel.empty()) CheckText(line.label, kMaxLabelLength, where + ": label", errors);
  }

  void TakePicture(Line& line) {
    const auto [number, rest] = SplitAt(line.text.english.substr(1), " ");
    if (line.kind != Line::Kind::Hers) Refuse("only she sends pictures");
    if (!rest.empty() || !line.text.spanish.empty()) Refuse("no text may follow a picture's tag");
    line.kind = Line::Kind::Picture;
    line.picture = Number(number, "the picture");
  }

  // After message 1, a first answer gets message 2, slot 1, branchMessage 1, and her indented
  // reply branchMessage 2. A second answer gets message 2, slot 2, branchMessage 1. The next line
  // that isn't indented is message 3 with slot 0.
  void Place(Line& line, bool isIndented) {
    if (line.kind == Line::Kind::Answer) {
      // Slot 0 means that no choice is open, so this answer begins one. Answers with no unindented
      // line between them therefore belong to the same choice.
      if (slot == 0) ++message;
      if (++slot > kMaxAnswers) Refuse("more than 3 answers");
      if (chapter == 0 || isIndented) Refuse("answers stand in a chapter, outside any branch");
      branchMessage = 1;
    } else if (isIndented) {
      if (slot == 0) Refuse("an indented line belongs below an answer");
      if (line.kind != Line::Kind::Hers) Refuse("a branch holds only her texts");
      // The answer itself is 1, so the branch's lines are 2 to 99, and the 99th of them finds 99
      // here. Comparing for equality reports a branch that is too long only once.
      if (branchMessage++ == kMaxBranchLines + 1) Refuse("more than 98 branch lines");
    } else {
      slot = branchMessage = 0;
      if (message++ == kMaxOpenings && chapter == 0) Refuse("more than 9 openings");
    }
    line.chapter = chapter;
    line.message = message;
    line.slot = slot;
    line.branchMessage = branchMessage;
  }

  Errors& errors;
  Story story;
  std::string where;
  // The position of the last line placed; chapter 0 means that the openings are still being read.
  int chapter = 0, message = 0, slot = 0, branchMessage = 0;
};

}  // namespace

Story ReadStory(const std::filesystem::path& file, Errors& errors) { return StoryReader(errors).Read(file); }

}  // namespace Corvana::Stories
