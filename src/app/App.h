// The running game: opens its window, loads the first scene and plays frame by frame. The game itself, the scenarios
// and the benchmarks all run it, each with a clock of its own.
#pragma once

#include <functional>
#include <memory>
#include <string>
#include <string_view>

#include "engine/draw/DrawList.h"
#include "engine/draw/Painter.h"
#include "engine/draw/Window.h"

namespace Corvana::Casual {

struct AppOptions {
  std::string assetFolder;   // the game's files
  std::string playerFolder;  // the player's, made when missing
  int width = 720;           // of the window, in pixels
  int height = 1280;
  int seed = 0;                   // the same one gives the same game; 0 for another game each time
  std::string language = "";      // "es" as if the phone spoke it; else the phone's own
  std::string settingsFile = "";  // JSON, laid over the game's own settings: where its services are
  std::string scene = "home";
  bool showsDeveloperHelp = false;  // the rate of frames, and two keys (devtools/desktop/DesktopHelp.h)
  bool opensArenas = false;         // of the duels, in place of the first tab
};

class App {
 public:
  explicit App(const AppOptions& options);
  ~App();
  App(const App&) = delete;
  App& operator=(const App&) = delete;

  void Run();  // until the player quits: 60 frames a second at most, none drawn while paused
  void SyncBeforeQuit(const std::function<void(double seconds)>& wait);  // at most 3 seconds; `wait` lets them pass
  void RunOnlyMessage(std::string_view textKey);  // in the scene "messageOnly": until its button, or a few seconds
  void RunFrame(double seconds);                  // one frame, drawn
  void SkipFrame(double seconds);                 // the same, not drawn: many times faster
  // Of the last drawn frame.
  void SavePicture(const std::string& path) const;
  int Calls() const { return painter.Calls(); }  // to the graphics card
  float Fills() const { return painter.Fills(); }

 private:
  void Draw();

  Engine::Window window;
  Engine::Painter painter;
  Engine::DrawList drawList;
};

}  // namespace Corvana::Casual
