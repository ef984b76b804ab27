#include "engine/draw/Window.h"

#include <GLES2/gl2.h>
#include <SDL.h>

#include <algorithm>
#include <string_view>

#include "engine/base/Errors.h"
#include "engine/base/Files.h"

namespace Corvana::Engine {
namespace {

unsigned contextCount = 0;
SDL_Window* openWindow = nullptr;

bool HasDisplay() { return SDL_GetCurrentVideoDriver() != std::string_view("offscreen"); }

// How much smaller a window must be so that all of it, with its frame, fits the desktop.
float FitToDesktop(int width, int height) {
  constexpr float kWithoutFrame = 0.94f;
  SDL_Rect room;
  if (!HasDisplay() || SDL_GetDisplayUsableBounds(0, &room) != 0) return 1;
  return std::min({1.0f, kWithoutFrame * static_cast<float>(room.w) / static_cast<float>(width),
                   kWithoutFrame * static_cast<float>(room.h) / static_cast<float>(height)});
}

}  // namespace

Window::Window(const std::string& title, int width, int height) {
  if (openWindow) throw GameError("a window is open already");
  if (SDL_InitSubSystem(SDL_INIT_VIDEO) != 0) throw GameError(std::string("no screen: ") + SDL_GetError());
  if (!HasDisplay() && !SDL_getenv("SDL_VIDEODRIVER")) {  // else it would play on, and nobody would see it
    SDL_QuitSubSystem(SDL_INIT_VIDEO);
    throw GameError("There is no display to play on. With SDL_VIDEODRIVER=offscreen it runs without one.");
  }
  SDL_GL_SetAttribute(SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_ES);
  SDL_GL_SetAttribute(SDL_GL_CONTEXT_MAJOR_VERSION, 2);
  SDL_GL_SetAttribute(SDL_GL_CONTEXT_MINOR_VERSION, 0);
  for (const SDL_GLattr channel : {SDL_GL_RED_SIZE, SDL_GL_GREEN_SIZE, SDL_GL_BLUE_SIZE}) {
    SDL_GL_SetAttribute(channel, 8);  // phones would pick fewer, and the dusk sky would show stripes
  }
  SDL_GL_SetAttribute(SDL_GL_DEPTH_SIZE, 0);
  const float fit = FitToDesktop(width, height);
  window = SDL_CreateWindow(title.c_str(), SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED,
                            static_cast<int>(static_cast<float>(width) * fit),
                            static_cast<int>(static_cast<float>(height) * fit),
                            SDL_WINDOW_OPENGL | SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI);
  context = window ? SDL_GL_CreateContext(window) : nullptr;
  if (!context) {
    const std::string reason = SDL_GetError();
    if (window) SDL_DestroyWindow(window);
    SDL_QuitSubSystem(SDL_INIT_VIDEO);
    throw GameError("no window: " + reason);
  }
  SDL_GL_SetSwapInterval(HasDisplay() ? 1 : 0);
  openWindow = window;
  ++contextCount;
}

Window::~Window() {
  openWindow = nullptr;
  SDL_GL_DeleteContext(context);
  SDL_DestroyWindow(window);
  SDL_QuitSubSystem(SDL_INIT_VIDEO);
}

int Window::Width() const {
  int width = 0;
  SDL_GL_GetDrawableSize(window, &width, nullptr);
  return width;
}

int Window::Height() const {
  int height = 0;
  SDL_GL_GetDrawableSize(window, nullptr, &height);
  return height;
}

bool Window::IsFullScreen() { return openWindow && (SDL_GetWindowFlags(openWindow) & SDL_WINDOW_FULLSCREEN_DESKTOP); }

void Window::SetFullScreen(bool isFullScreen) {
  if (openWindow) SDL_SetWindowFullscreen(openWindow, isFullScreen ? SDL_WINDOW_FULLSCREEN_DESKTOP : 0);
}

void Window::Resize(int width, int height) {
  if (!openWindow || width <= 0 || height <= 0) return;
  SDL_SetWindowSize(openWindow, width, height);
  // The desktop's own full screen is always as large as the desktop. The other kind takes the size that was just set.
  if (IsFullScreen()) SDL_SetWindowFullscreen(openWindow, SDL_WINDOW_FULLSCREEN);
}

void Window::Present() {
  SDL_GL_SwapWindow(window);
  if (!HasDisplay()) glFinish();  // nothing else would ever make the driver work off its queue of frames
}

Bitmap Window::Picture() const {
  Bitmap picture{Width(), Height(), {}};
  const size_t row = static_cast<size_t>(picture.width) * 4;
  picture.pixels.resize(row * picture.height);
  glPixelStorei(GL_PACK_ALIGNMENT, 4);
  glReadPixels(0, 0, picture.width, picture.height, GL_RGBA, GL_UNSIGNED_BYTE, picture.pixels.data());
  for (int top = 0, bottom = picture.height - 1; top < bottom; ++top, --bottom) {  // OpenGL counts rows from below
    std::swap_ranges(&picture.pixels[row * top], &picture.pixels[row * top] + row, &picture.pixels[row * bottom]);
  }
  for (size_t i = 3; i < picture.pixels.size(); i += 4) picture.pixels[i] = 255;  // a screen lets nothing through
  return picture;
}

void Window::SavePicture(const std::string& fullPath) const { Files::Write(fullPath, WritePng(Picture())); }

unsigned Window::GraphicsContext() { return openWindow ? contextCount : 0; }
void Window::LoseGraphicsContext() { ++contextCount; }

}  // namespace Corvana::Engine
