/*
 * Turns the text form of a level into a version and collects what is wrong with it, line by line.
 * The text is first split into numbered lines of words; a reader then takes the settings one after
 * another and writes them into the version, while the tables of pieces and squares wait until all
 * settings are read. A setting that can't be read becomes a fault and reading goes on, so one pass
 * can report several. The check for winnable levels is a separate step on the finished result.
 */
#include "data/levels/LevelText.h"

#include <algorithm>
#include <charconv>
#include <functional>

#include "data/levels/FactoryTags.h"
#include "data/levels/LevelCheck.h"
#include "engine/base/Errors.h"

namespace Corvana::Casual {
using namespace Engine;
namespace {

struct Line {
  int number = 0;
  size_t indent = 0;
  std::vector<std::string> words;
};

// Lines without words are dropped but still counted, so the numbers in faults match the text. With
// a firstLine above 1, they match a larger text that the level is a part of.
std::vector<Line> Split(std::string_view text, int firstLine, std::string& idea) {
  std::vector<Line> lines;
  for (int number = firstLine; !text.empty(); ++number) {
    std::string_view rest = text.substr(0, text.find('\n'));
    // The extra 1 takes the line break along; the last line may have none, and then the minimum
    // keeps the cut within the text.
    text.remove_prefix(std::min(rest.size() + 1, text.size()));
    // A tab counts as one step of indent, just like a space, so the two shouldn't be mixed within
    // a block.
    Line line{number, std::min(rest.find_first_not_of(" \t"), rest.size()), {}};
    while (true) {
      const size_t start = rest.find_first_not_of(" \t\r");
      if (start == rest.npos) break;
      rest.remove_prefix(start);
      // A comment starts only where a word could start: "a#b" stays one word. The first comment
      // with any text becomes the idea, even one that stands behind a setting.
      if (rest[0] == '#') {
        rest.remove_prefix(std::min(rest.find_first_not_of("# "), rest.size()));
        if (idea.empty()) idea = rest;
        break;
      }
      const std::string_view word = rest.substr(0, rest.find_first_of(" \t\r"));
      line.words.emplace_back(word);
      rest.remove_prefix(word.size());
    }
    if (!line.words.empty()) lines.push_back(std::move(line));
  }
  return lines;
}

int Number(std::string_view word, int least = 0, int most = LevelCheck::kMaxScore) {
  int number = 0;
  const auto read = std::from_chars(word.data(), word.data() + word.size(), number);
  // The end is compared because from_chars would read "12x" as 12 and stop there. An empty word
  // fails too, so "refill 3:" is a fault and not a weight of 0.
  if (read.ec != std::errc() || read.ptr != word.data() + word.size()) {
    throw FormatError("not a number: " + std::string(word));
  }
  if (number < least || number > most) {
    throw FormatError(std::string(word) + " is not between " + std::to_string(least) + " and " + std::to_string(most));
  }
  return number;
}

// "2.0" is row 2, column 0. The limits are those of the largest board, not of this level's own.
PlacedTag Cell(const std::string& code, std::string_view word) {
  const size_t point = word.find('.');
  if (point == word.npos) throw FormatError("not a cell (row.column): " + std::string(word));
  return {code, Number(word.substr(0, point), 0, LevelCheck::kMaxRows - 1),
          Number(word.substr(point + 1), 0, LevelCheck::kMaxColumns - 1)};
}

int LineOf(const LevelText& level, std::string_view setting) {
  const auto line = level.lines.find(setting);
  return line == level.lines.end() ? 1 : line->second;
}

// A table of the board as it stands in the text: the top row first.
using Grid = std::vector<Line>;

class Reader {
 public:
  Reader(LevelText& level, std::vector<Line> lines) : level(level), version(level.version), lines(std::move(lines)) {}

  // The order of the steps counts. Settings may stand in any order, so missing ones, the board's
  // size and the level as a whole can be judged only after the loop.
  void Read() {
    for (size_t i = 0; i < lines.size();) {
      const Line& line = lines[i];
      Grid below;
      // A line owns all that follows with a deeper indent; the first line as far out as itself, or
      // further, ends the block. The loop's first step moves past the owner, so the outer loop
      // goes on at the next setting.
      for (++i; i < lines.size() && lines[i].indent > line.indent; ++i) below.push_back(lines[i]);
      Try(line.number, [&] { ReadSetting(line, below); });
    }
    for (const char* needed : {"moves", "refill", "stars"}) {
      // Whether the level is a duel is known only now, as "moves" may stand below other settings.
      if (level.lines.contains(needed) || (version.IsMultiplayer() && needed == std::string_view("stars"))) continue;
      Fault(FirstLine(), std::string("no line with \"") + needed + "\"");
    }
    BuildBoard();
    // With faults already found, parts of the version may be unset, and this check would judge a
    // level that nobody wrote.
    if (level.faults.empty()) CheckPlayable();
    KeepForSaving();
  }

 private:
  void Fault(int line, std::string what) { level.faults.push_back({line, std::move(what)}); }
  int FirstLine() const { return lines.empty() ? 1 : lines.front().number; }

  void Try(int line, const std::function<void()>& read) {
    try {
      read();
    } catch (const FormatError& error) {
      Fault(line, error.what());
    }
  }

  void ReadSetting(const Line& line, const Grid& below) {
    const std::string& name = line.words[0];
    const std::vector<std::string> values(line.words.begin() + 1, line.words.end());
    const auto expect = [&](size_t count) {
      if (values.size() != count) throw FormatError("\"" + name + "\" takes " + std::to_string(count) + " values");
    };
    const bool isBlock = name == "board" || name == "squares" || name == "tutorial";
    // Recorded and not thrown, so that the setting itself is still read.
    if (!isBlock && !below.empty()) Fault(below[0].number, "nothing belongs below \"" + name + "\"");
    const bool isRepeated = name == "target" || name == "spawn";
    // The name is noted before its values are read: "moves x" then gives one fault and isn't
    // reported as missing as well. For repeated targets and spawns the map keeps the line of the
    // first.
    if (!level.lines.emplace(name, line.number).second && !isRepeated) throw FormatError("a second \"" + name + "\"");

    if (name == "moves") {
      expect(1);
      version.SetMoveLimit(Number(values[0], 1, kMultiplayerMoveLimit));
    } else if (name == "refill") {
      for (const std::string& value : values) ReadRefill(value);
      if (values.empty()) throw FormatError("\"refill\" needs a colour");
    } else if (name == "stars") {
      expect(3);
      version.SetTargetScore1(Number(values[0]));
      version.SetTargetScore2(Number(values[1]));
      version.SetTargetScore3(Number(values[2]));
    } else if (name == "target") {
      if (values.empty() || values.size() > 2) throw FormatError("\"target\" takes a colour or kind, and how many");
      ReadTarget(values[0], values.size() > 1 ? Number(values[1], 0, LevelCheck::kMaxTargetCount) : 0);
    } else if (name == "spawn") {
      expect(2);
      if (!FactoryTags::IsPiece(values[0]) && values[0] != LevelCheck::kMultiPointCube) {
        throw FormatError("unknown piece: " + values[0]);
      }
      version.AddSpawnPiece(values[0], Number(values[1], 1, LevelCheck::kMaxSpawnCount));
    } else if (name == "generator") {
      expect(1);
      version.SetGeneratorSpawnPercentage(Number(values[0], 1, 100));
    } else if (name == "hard") {
      expect(0);
      version.SetIsHardLevel(true);
    } else if (name == "friend") {
      expect(0);
      version.SetAuthorComment("[friend]");
    } else if (name == "position") {
      expect(1);
      version.SetPosition(Number(values[0]));
    } else if (name == "seed") {
      expect(1);
      // The upper limit has to fit into an int, which ends at 2147483647, because Number() reads
      // into one before the cast.
      level.seed = static_cast<uint32_t>(Number(values[0], 0, 2'000'000'000));
    } else if (name == "board") {
      expect(0);
      // Only kept for now, since "squares" may follow and the two tables have to be compared.
      board = below;
    } else if (name == "squares") {
      expect(0);
      squares = below;
    } else if (name == "tutorial") {
      expect(0);
      for (const Line& step : below) Try(step.number, [&] { ReadTutorialLine(step); });
    } else {
      throw FormatError("unknown setting: " + name);
    }
  }

  void ReadRefill(const std::string& value) {
    // "3:2" is colour 3 with weight 2. Without a colon, substr takes the whole word and the weight
    // is 1.
    const size_t colon = value.find(':');
    const int colour = Number(std::string_view(value).substr(0, colon), 1, LevelCheck::kMaxRefillColour);
    const int weight =
        colon == value.npos ? 1 : Number(std::string_view(value).substr(colon + 1), 1, LevelCheck::kMaxWeight);
    version.AddPieceType(colour, weight);
  }

  void ReadTarget(const std::string& tag, int count) {
    if (std::ranges::count(version.PieceTargets(), tag, &ColourCount::tag) > 0 || version.HasClearTarget(tag)) {
      throw FormatError("a second target " + tag);
    }
    if (std::all_of(tag.begin(), tag.end(), [](char c) { return c >= '0' && c <= '9'; })) {
      // A number left out arrives here as 0. A kind may have that, but a colour may not.
      if (count < 1) throw FormatError("none of a colour is no target");
      version.AddPieceTarget(Number(tag, 1, LevelCheck::kMaxTargetColour), count);
    } else if (FactoryTags::IsTarget(tag)) {
      version.AddClearTarget(tag, count);
    } else {
      throw FormatError("unknown target: " + tag);
    }
  }

  void ReadTutorialLine(const Line& line) {
    if (line.words[0] == "drop") {
      for (size_t i = 1; i < line.words.size(); ++i) {
        if (!FactoryTags::IsPiece(line.words[i])) throw FormatError("unknown piece: " + line.words[i]);
        // Each piece goes into a list of its own, the shape that AddTutorialFromJSON() reads.
        drops.push_back(Data::List{line.words[i]});
      }
    } else if (line.words[0] == "step") {
      Data::List step;
      std::string code;
      for (size_t i = 1; i < line.words.size(); ++i) {
        // A word without a point is a code and holds for all cells up to the next code: "step S
        // 0.0 1.0 T 2.1" marks 0.0 and 1.0 with S, and 2.1 with T.
        if (line.words[i].find('.') == std::string::npos) {
          code = line.words[i];
          continue;
        }
        if (code.empty()) throw FormatError("a cell without a code before it: " + line.words[i]);
        const PlacedTag cell = Cell(code, line.words[i]);
        step.push_back(Data::List{cell.tag, cell.row, cell.column});
      }
      if (step.empty()) throw FormatError("a step without a cell");
      steps.push_back(std::move(step));
    } else {
      throw FormatError("a tutorial has lines with \"drop\" and \"step\", not with \"" + line.words[0] + "\"");
    }
  }

  // The board has the size of its table of pieces, or of its squares when all pieces come by chance.
  void BuildBoard() {
    // When both tables are there, the board sets the size and the squares have to match it.
    const Grid& shape = board.empty() ? squares : board;
    if (shape.empty()) return Fault(FirstLine(), "neither a board nor squares");
    const size_t columns = shape[0].words.size();
    if (shape.size() > LevelCheck::kMaxRows || columns > LevelCheck::kMaxColumns) {
      return Fault(shape[0].number, "a board has 9 rows and 9 columns at the most");
    }
    // The size must be set before HasSize() runs, as that compares each table with the version's
    // rows and columns.
    version.SetRows(static_cast<int>(shape.size()));
    version.SetColumns(static_cast<int>(columns));
    // The indexing below relies on full tables; with a short row it would read past the end of the
    // words.
    if (!HasSize(board, "the board") || !HasSize(squares, "the squares")) return;

    std::vector<PlacedTag> allSquares;
    std::vector<PlacedTag> allPieces;
    for (int row = 0; row < version.Rows(); ++row) {
      for (int column = 0; column < version.Columns(); ++column) {
        // Row 0 is the bottom one, but the text starts at the top: of 3 lines, row 0 is found at
        // index 3 - 1 - 0 = 2.
        const Line* squareLine = squares.empty() ? nullptr : &squares[shape.size() - 1 - static_cast<size_t>(row)];
        const std::string square = squareLine ? squareLine->words[static_cast<size_t>(column)] : ".";
        if (square != "." && !FactoryTags::IsSquare(square)) Fault(squareLine->number, "unknown square: " + square);
        // Every cell gets a square, with the short forms written out. An unknown one is added too,
        // since its fault is already recorded and the loop can go on to find more.
        allSquares.push_back({square == "." ? "default" : square == "h" ? "hole" : square, row, column});
        if (board.empty()) continue;
        const Line& pieceLine = board[shape.size() - 1 - static_cast<size_t>(row)];
        const std::string& piece = pieceLine.words[static_cast<size_t>(column)];
        // No entry is made for a piece that comes by chance, so the version can hold fewer pieces
        // than squares.
        if (piece == ".") continue;
        if (!FactoryTags::IsPiece(piece)) Fault(pieceLine.number, "unknown piece: " + piece);
        allPieces.push_back({piece, row, column});
      }
    }
    version.SetSquares(std::move(allSquares));
    version.SetPieces(std::move(allPieces));
  }

  bool HasSize(const Grid& grid, const std::string& name) {
    const auto rows = static_cast<size_t>(version.Rows());
    const auto columns = static_cast<size_t>(version.Columns());
    // A table left out is fine here; BuildBoard() has already made sure that one of the two is
    // there.
    if (grid.empty()) return true;
    if (grid.size() != rows) {
      Fault(grid[0].number, name + " has " + std::to_string(grid.size()) + " rows and not " + std::to_string(rows) +
                                ": there are cells without a square or a piece");
      return false;
    }
    for (const Line& line : grid) {
      if (line.words.size() == columns) continue;
      Fault(line.number, "a row with " + std::to_string(line.words.size()) + " cells and not " +
                             std::to_string(columns) + ": there are cells without a square or a piece");
      return false;
    }
    return true;
  }

  // What shows only when all of the level is read.
  void CheckPlayable() {
    for (const LevelCheck::Fault& fault : LevelCheck::WhyNotPlayable(version)) {
      // A fault with a row is shown at that row of the board, counted from the bottom as in
      // BuildBoard(). Without a row, or without a table of pieces, it goes to the line of its
      // setting.
      const bool isOnBoard = fault.row >= 0 && !board.empty();
      Fault(isOnBoard ? board[board.size() - 1 - static_cast<size_t>(fault.row)].number : LineOf(level, fault.setting),
            fault.what);
    }
  }

  // Writes each cell as tag, row and column, such as ["default",0,0], which is what the version's
  // own JSON readers take apart again.
  void KeepForSaving() {
    const auto write = [](const std::vector<PlacedTag>& placed) {
      Data json = Data::List{};
      for (const PlacedTag& each : placed) json.Add(Data::List{each.tag, each.row, each.column});
      return json.ToJson();
    };
    version.SetContentsJson(write(version.Squares()));
    version.SetPieceContentsJson(write(version.Pieces()));
    if (drops.empty() && steps.empty()) return;
    // Pieces come first and steps second. "drop 1 3" and "step S 0.0" give
    // [[["1"],["3"]],[[["S",0,0]]]]. The moves empty both members, so nothing after this may use
    // them.
    const Data tutorial = Data::List{std::move(drops), std::move(steps)};
    version.AddTutorialFromJSON(tutorial);
    version.SetTutorialContentsJson(tutorial.ToJson());
  }

  LevelText& level;
  // Refers to level.version, so each setter writes straight into the result.
  LevelVersion& version;
  std::vector<Line> lines;
  Grid board;
  Grid squares;
  Data::List drops;
  Data::List steps;
};

}  // namespace

LevelText ReadLevelText(std::string_view text, int firstLine) {
  LevelText level;
  std::vector<Line> lines = Split(text, firstLine, level.idea);
  // The reader keeps a reference to the level and fills it in place; what it finds wrong is in
  // level.faults afterwards.
  Reader(level, std::move(lines)).Read();
  return level;
}

// Adds to the faults found while reading and doesn't repeat them, so a caller has to look at both.
std::vector<LevelFault> CheckLevel(const LevelText& level) {
  std::vector<LevelFault> faults;
  const auto fault = [&](std::string_view setting, std::string what) {
    faults.push_back({LineOf(level, setting), std::move(what)});
  };
  if (level.idea.empty()) fault("", "the first line says what the level's idea is, after a \"#\"");
  if (level.seed) fault("seed", "only scenarios have a seed");
  if (level.lines.contains("position")) fault("position", "the position comes from the lists");
  for (const LevelCheck::Fault& each : LevelCheck::WhyNotWinnable(level.version)) fault(each.setting, each.what);
  return faults;
}

}  // namespace Corvana::Casual
