// A scenario: a text that plays the real game and says what must come of it. A line is a command and its words;
// indented lines below it are its block. "#" begins a comment, "quotes" keep words together.
//
//   start                        the game, with an empty folder for the player; "start 1080 2340 seed 7 language es"
//   wait for playButton          until it is there to be pressed, 20 seconds at the most
//   picture splash.png           into build/pictures
//   press playButton
//   expect gone screenSplash
//
// Commands.cpp has the list of all commands; a feature that needs more adds a file with its own.
#pragma once

#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "app/App.h"
#include "engine/base/Errors.h"
#include "foundation/StagioBase.h"

namespace Corvana::Casual::Scenario {

struct Line {
  int number = 0;
  std::vector<std::string> words;
  std::string block;    // the indented lines below it, without their common indent
  int blockNumber = 0;  // the number of the block's first line
};
std::vector<Line> ReadLines(const std::string& text);

// What a scenario expected and didn't find. The message says what is there instead.
struct Difference : GameError {
  using GameError::GameError;
};

class Run {
 public:
  explicit Run(std::string name) : name(std::move(name)) {}

  std::unique_ptr<App> app;
  App& Game();  // throws when the scenario hasn't said "start"

  void Frames(int count);
  void Seconds(double seconds);
  bool FramesUntil(const std::function<bool()>& condition, double mostSeconds = 20);
  void Tap(Vec2 pixels);
  void Start(int width, int height, int seed, const std::string& language = "en");
  void Restart();  // ends the game as a kill would, and starts it again with the same player

  const std::string& Name() const { return name; }

 private:
  std::string name;
  AppOptions options;
};

// The nodes of that name that the player can see, and the texts on and below one.
Node* FindVisible(const std::string& name);
std::string TextsOf(const Node& node);

using Command = void (*)(Run&, const Line&);
// Makes a command known by its first words: Register("expect gone", ...). The longest match wins.
bool Register(const std::string& firstWords, Command command);

// Plays the text; an error or difference is thrown with the line's number in front.
void Play(const std::string& name, const std::string& text);
void Play(Run& run, const std::string& text, int firstNumber = 1);  // in a game that runs already

int ToInt(const std::string& word);
double ToNumber(const std::string& word);

}  // namespace Corvana::Casual::Scenario
