// The window that the game is drawn in: the whole screen of a phone, a portrait window on a desktop. One exists at a
// time; a test may open another after it is gone.
#pragma once

#include <string>

#include "engine/base/Maths.h"
#include "engine/draw/Bitmap.h"

struct SDL_Window;

namespace Corvana::Engine {

class Window {
 public:
  // In pixels, but never larger than the desktop. Throws GameError where nothing can be drawn.
  Window(const std::string& title, int width, int height);
  ~Window();
  Window(const Window&) = delete;
  Window& operator=(const Window&) = delete;

  int Width() const;  // in pixels, as they are now: the player may turn or pull it
  int Height() const;
  // Of the open window, for developers at a desktop.
  static bool IsFullScreen();
  static void SetFullScreen(bool isFullScreen);
  static void Resize(int width, int height);

  void Present();  // shows what was drawn since the last call

  // What was drawn. With a display it is only there until Present; without one it stays.
  Bitmap Picture() const;
  void SavePicture(const std::string& fullPath) const;  // as PNG

  // Which graphics context is current, counted from 1, and 0 while no window is open. Whatever lies on the graphics
  // card belongs to one context and is lost with it.
  static unsigned GraphicsContext();
  static void LoseGraphicsContext();  // a phone lost it while the game was paused, and a new one is current

 private:
  SDL_Window* window = nullptr;
  void* context = nullptr;
};

}  // namespace Corvana::Engine
