// Unpacks a film on a thread of its own, again and again from its beginning. The game takes the picture that is due:
//
//   FilmReader film(Files::AssetPath("videoCg/animCg1.webm"));
//   if (film.Take(secondsPlayed, bitmap)) texture->Update(0, 0, bitmap.width, bitmap.height, bitmap.pixels);
#pragma once

#include <condition_variable>
#include <deque>
#include <mutex>
#include <string>
#include <thread>

#include "engine/draw/Bitmap.h"

namespace Corvana::Engine {

class FilmReader {
 public:
  explicit FilmReader(std::string fullPath);  // begins at once

  bool IsReady();       // its first picture is there
  std::string Error();  // empty while nothing went wrong

  // The newest picture that is due so many seconds after the beginning, over all rounds. False when it was taken
  // before.
  bool Take(double seconds, Bitmap& picture);

  // Scripts play frames faster than any thread: each call above then waits until it can be answered.
  static void SetWaiting(bool waits);

 private:
  struct Picture {
    double at;  // over all rounds
    Bitmap bitmap;
  };

  void Unpack(const std::stop_token& stop, const std::string& path);
  bool Keep(const std::stop_token& stop, Picture picture);
  void WaitFor(std::unique_lock<std::mutex>& guard, const auto& isThere);

  std::mutex mutex;
  std::condition_variable_any pictureTaken, newsForGame;
  std::deque<Picture> pictures;  // ready, and not yet due
  std::string error;
  std::jthread reader;  // the last member: it ends before the others do
};

}  // namespace Corvana::Engine
