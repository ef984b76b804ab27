// A scenario: a text that plays the real game and says what must come of it. docs/scenarios.md has its form and all
// commands. A feature that needs more adds a file to this folder:
//
//   void ExpectHearts(Run&, const Line& line) {
//     if (Hearts() != ToInt(Word(line, 2))) throw Difference("the hearts are " + std::to_string(Hearts()));
//   }
//   const bool kDatingCommands[] = {Register("expect hearts", ExpectHearts)};
#pragma once

#include <cstdint>
#include <functional>
#include <map>
#include <memory>
#include <string>
#include <vector>

#include "app/App.h"
#include "engine/base/Dates.h"
#include "engine/base/Errors.h"
#include "foundation/StagioBase.h"

namespace Corvana::Casual {
class GameSparksChallenge;
class TestServices;
}  // namespace Corvana::Casual

namespace Corvana::Casual::Scenario {

// --- The text

struct Line {
  int number = 0;
  std::vector<std::string> words;
  std::string block;    // the indented lines below it, without their common indent
  int blockNumber = 0;  // the number of the block's first line
  std::string place;    // "file:line", after those of the lines that led here
};

// The commands in the order in which they are played: "repeat", "do" and "restart" are written out.
std::vector<Line> ReadScript(const std::string& file);
std::vector<Line> ReadBlock(const Line& line);  // the same for the lines below one

const std::string& Word(const Line& line, size_t index);  // throws when the line is shorter
int ToInt(const std::string& word);
double ToNumber(const std::string& word);

// What a scenario expected and didn't find. The message says what is there instead.
struct Difference : GameError {
  using GameError::GameError;
};

// Thrown by a command during which the game has closed itself: a new process opens it, and begins the same line anew.
struct GameWasLeft : GameError {
  GameWasLeft() : GameError("the game has closed itself") {}
};

// --- The run

// All that outlives the game's process, beside the player's folder.
struct World {
  int width = 720, height = 1280, seed = 1;
  std::string language = "en";
  std::string zone = "UTC";
  int frameRate = 60;                         // of the game; a scenario's frames stay sixtieths of a second
  int64_t frames = 0;                         // of all processes
  int64_t trustedStart = 0, deviceStart = 0;  // what each clock showed at frame 0, in ticks
  std::map<std::string, std::string> values;  // for any command to keep, under keys that begin with its name
};

class Run {
 public:
  explicit Run(std::string name);
  ~Run();

  World world;
  std::unique_ptr<TestServices> services;  // none unless the scenario asked for them
  std::unique_ptr<App> app;
  App& Game();  // throws while the game isn't running

  void Start(int width, int height, int seed, const std::string& language = "en");  // with a new player
  void Launch();                                                                    // with the player there is
  void Quit();
  std::string PlayerFolder() const { return "player/scenario-" + name; }
  std::string ServicesFolder() const { return PlayerFolder() + "-services"; }

  void Frames(int count);
  int FramesToSee() const;  // so many, and the game has drawn one
  void Seconds(double seconds);
  bool FramesUntil(const std::function<bool()>& condition, double mostSeconds = 20);
  void Tap(Vec2 pixels);
  // For long runs: frames that nobody sees aren't drawn.
  void PassUnseen(double seconds);
  void TapUnseen(Vec2 pixels);
  void Drag(Vec2 from, Vec2 to, double seconds);

  // Both run with the frames. The game's DeviceClock shows the first; whatever tells the game the true time (a server,
  // the source of the trusted clock) is given the second.
  UtcTime DeviceNow() const;
  UtcTime TrustedNow() const;

  const std::string& Name() const { return name; }

 private:
  void Frame(bool isDrawn);
  void AdvanceWorld();
  void SettleNetworkOfBoth();

  double secondsDue = 0;  // that the game has not yet played
  std::string name;
};

// A node that the player can see. A path has steps with "/" between them, each looked for below the one before: a name,
// or a name and one of its rows, by number or by a text that it shows: "shop/offers[2]/buy", "friends[Mara]".
Node* FindVisible(const std::string& path);
Node& Visible(const std::string& path);       // throws Difference when there is none
std::vector<Node*> RowsOf(const Node& list);  // its visible children; of a ScrollView those of its content
std::string TextsOf(const Node& node);        // on it and below it
// Who means a button that costs something has read what it costs: time passes until it takes a finger.
void ReadBeforePressing(Run& run, const std::string& path);

// From wherever the game is, or before its start, until the level waits for the player.
void BeginLevel(Run& run, const std::function<std::shared_ptr<GameSparksChallenge>()>& choose);

// --- Commands

using Command = void (*)(Run&, const Line&);
// Makes a command known by its first words: Register("expect gone", ...). The longest match wins.
bool Register(const std::string& firstWords, Command command);
void Play(Run& run, const Line& line);

// Each is called when the game is about to start, before any of it is made; Files knows the player's folder by then.
using Hook = void (*)(Run&);
bool BeforeNewPlayer(Hook hook);  // at "start": fills the empty folder
bool BeforeLaunch(Hook hook);     // then, and in each later process: installs a clock, names a server
bool AfterLaunch(Hook hook);      // and when it is made, before its first frame

}  // namespace Corvana::Casual::Scenario
