// The common grammar of recipes and scores. A line is a word, then more words and settings:
//
//   sine at=0.1 decay=0.3 gain=-6     # a comment
//
// Whatever can't be understood is reported as "line: what".
#pragma once

#include <map>
#include <set>
#include <string>
#include <string_view>
#include <vector>

namespace Corvana::Studio {

// A value that moves: "880", or "0>12:0.1>7:0.3", which goes from 0 to 12 in 0.1 s and then to 7 in 0.3 s.
class Curve {
 public:
  Curve(float value = 0) : points{{0, value}} {}
  explicit Curve(const std::string& text);  // throws std::invalid_argument
  float At(float seconds) const;
  float First() const { return points.front().value; }

 private:
  struct Point {
    float seconds, value;
  };
  std::vector<Point> points;
};

class Line {
 public:
  int number = 0;
  bool isIndented = false;
  std::string word;                // the first one
  std::vector<std::string> words;  // the others

  // Takes a setting if the line has it.
  void Take(const std::string& name, float& value);
  void Take(const std::string& name, int& value);
  void Take(const std::string& name, bool& value);
  void Take(const std::string& name, std::string& value);
  void Take(const std::string& name, Curve& value);
  void Take(const std::string& name, std::vector<float>& value);  // "1,0.5,0.2"
  void Finish() const;                                            // all settings must have been taken
  [[noreturn]] void Fail(const std::string& what) const;

 private:
  friend std::vector<Line> ReadLines(std::string_view text);
  const std::string* Find(const std::string& name);
  std::map<std::string, std::string> settings;
  std::set<std::string> taken;
};

std::vector<Line> ReadLines(std::string_view text);  // those that say something
float NumberFrom(const std::string& text);           // throws std::invalid_argument
// A pitch in half tones, 69 is the A of 440 Hz: "A4", "C#5", "Bb3", or a number.
float PitchFrom(const std::string& text);  // throws std::invalid_argument
std::vector<std::string> Split(const std::string& text, char between);

}  // namespace Corvana::Studio
