// Shows a film in the picture on its node, round after round: <image><VideoPlayer/></image>. The game first prepares
// it, and plays it when its first picture is there.
#pragma once

#include <memory>
#include <string>

#include "engine/base/Event.h"
#include "engine/scene/Component.h"
#include "engine/ui/Image.h"
#include "engine/video/FilmReader.h"

namespace Corvana::Engine {

class VideoPlayer : public Component {
 public:
  void Prepare(const std::string& newUrl);  // one of the game's files
  void Play() { isPlaying = true; }
  void Pause() { isPlaying = false; }
  void Stop();  // and forgets the film; the last picture stays

  bool IsPrepared() const { return isPrepared; }
  bool IsPlaying() const { return isPlaying; }
  Event<> prepareCompleted;

  void Update();

 private:
  void ShowPictureThatIsDue();

  std::string url;
  std::unique_ptr<FilmReader> film;
  std::shared_ptr<Texture> texture;
  std::shared_ptr<Bitmap> shown = std::make_shared<Bitmap>();  // the texture's pixels
  double secondsPlayed = 0;
  bool isPrepared = false, isPlaying = false;
};

}  // namespace Corvana::Engine
