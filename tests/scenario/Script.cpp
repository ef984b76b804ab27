// Reading a scenario's text, and finding the command of a line.
#include "tests/scenario/Script.h"

#include <sstream>

#include "engine/base/Data.h"
#include "engine/base/Files.h"

namespace Corvana::Casual::Scenario {
namespace {

// Turns a scenario's text into a flat list of commands, and finds the function that plays a line.
// ReadLines cuts the text into lines with their indented blocks; WriteOut copies plain commands to
// the script and calls itself for the text that a loop or a steps file stands for. Play later
// looks a line up in the table that Register has filled.
constexpr int kDeepestSteps = 20;

std::map<std::string, Command>& Commands() {
  static std::map<std::string, Command> commands;
  return commands;
}

std::vector<std::string> SplitWords(const std::string& line) {
  std::vector<std::string> words;
  for (size_t at = line.find_first_not_of(' '); at < line.size() && line[at] != '#';) {
    const bool quoted = line[at] == '"';
    // For a quoted word, "quoted" counts as 1 and steps over each quote. In say "two words" the
    // quote is at 4 and its partner at 14, which leaves 9 characters from 5. Without a closing
    // quote the word runs to the end of the line.
    const size_t end = std::min(line.find(quoted ? '"' : ' ', at + quoted), line.size());
    words.push_back(line.substr(at + quoted, end - at - quoted));
    at = line.find_first_not_of(' ', end + quoted);
  }
  return words;
}

std::vector<Line> ReadLines(const std::string& text, int firstNumber) {
  std::vector<Line> lines;
  std::istringstream stream(text);
  std::string raw;
  size_t indent = 0;
  for (int number = firstNumber; std::getline(stream, raw); ++number) {
    const size_t start = raw.find_first_not_of(' ');
    if (start == raw.npos) continue;
    // An indented line belongs to the last command, and is a command itself only when none came
    // before. A comment at the margin has no words, so it doesn't end a block.
    if (start > 0 && !lines.empty()) {
      Line& owner = lines.back();
      if (owner.block.empty()) {
        indent = start;
        owner.blockNumber = number;
      }
      // Takes off the indent of the block's first line, or less where a line has less: after a
      // first indent of 2, a line with 6 keeps 4.
      owner.block += raw.substr(std::min(indent, start)) + "\n";
    } else if (auto words = SplitWords(raw); !words.empty()) {
      lines.push_back({number, std::move(words), "", 0, ""});
    }
  }
  return lines;
}

std::string TextOfFile(const std::string& file) {
  auto text = Files::Read(file);
  if (!text) throw MissingError("there is no file " + file);
  return std::move(*text);
}

// $1 is the first word after the name of the steps.
std::string WithArguments(std::string text, const Line& call) {
  for (size_t at = text.find('$'); at < text.size(); at = text.find('$', at)) {
    const char digit = text[at + 1];
    const bool isArgument = digit >= '1' && digit <= '9';
    // The words are "do", the name and then the arguments, so $1 is word 2. A missing argument
    // throws in Word.
    const std::string value = isArgument ? Word(call, static_cast<size_t>(digit - '0') + 1) : "$";
    text.replace(at, isArgument ? 2 : 1, value);
    // Goes on behind the value, so a $ within an argument isn't replaced in turn.
    at += value.size();
  }
  return text;
}

struct Source {
  std::string file, text;
  int firstNumber = 1, depth = 0;
};

// The script is flat, so that a new process can go on at any line.
void WriteOut(const Source& source, std::vector<Line>& script) {
  for (Line& line : ReadLines(source.text, source.firstNumber)) {
    line.place = source.file + ":" + std::to_string(line.number);
    Source inner;
    int times = 0;
    try {
      if (line.words[0] == "repeat") {
        times = ToInt(Word(line, 1));
        inner = {source.file, line.block, line.blockNumber, source.depth};
      } else if (line.words[0] == "do") {
        // Only "do" adds to the depth, as a "repeat" can't contain itself. Twenty files may be
        // nested; the next one throws.
        if (source.depth >= kDeepestSteps) throw FormatError("steps that do themselves");
        const std::string file = "steps/" + Word(line, 1) + ".txt";
        times = 1;
        inner = {line.place + ": " + file, WithArguments(TextOfFile(file), line), 1, source.depth + 1};
      } else if (line.words[0] == "restart") {
        for (const char* word : {"kill", "launch"}) script.push_back({line.number, {word}, "", 0, line.place});
      } else {
        script.push_back(line);
      }
    } catch (const GameError& error) {
      throw GameError(line.place + ": " + error.what());
    }
    // Stands outside the try, so an error from an inner line isn't given the outer place a second
    // time: its own already reads like "a.txt:3: steps/b.txt:2". Zero or fewer times writes
    // nothing.
    for (; times > 0; --times) WriteOut(inner, script);
  }
}

}  // namespace

std::vector<Line> ReadScript(const std::string& file) {
  std::vector<Line> script;
  WriteOut({file, TextOfFile(file)}, script);
  return script;
}

std::vector<Line> ReadBlock(const Line& line) {
  std::vector<Line> script;
  WriteOut({line.place, line.block, line.blockNumber}, script);
  return script;
}

const std::string& Word(const Line& line, size_t index) {
  if (index >= line.words.size()) throw FormatError("something is missing after " + line.words.back());
  return line.words[index];
}

int ToInt(const std::string& word) { return static_cast<int>(Data(word).Whole()); }
double ToNumber(const std::string& word) { return Data(word).Number(); }

bool Register(const std::string& firstWords, Command command) {
  if (!Commands().emplace(firstWords, command).second) Fatal("two commands of scenarios begin with " + firstWords);
  return true;
}

void Play(Run& run, const Line& line) {
  std::string key, longest;
  for (const std::string& word : line.words) {
    key += (key.empty() ? "" : " ") + word;
    // Goes on after a miss, because "device id" is known though "device" alone isn't. Later
    // matches are longer and replace earlier ones.
    if (Commands().contains(key)) longest = key;
  }
  if (longest.empty()) throw FormatError("unknown command " + line.words[0]);
  Commands().at(longest)(run, line);
}

}  // namespace Corvana::Casual::Scenario
