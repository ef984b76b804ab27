#include "engine/video/VideoPlayer.h"

#include "engine/base/Files.h"
#include "engine/base/Log.h"
#include "engine/scene/Node.h"
#include "engine/scene/Time.h"

namespace Corvana::Engine {

COMPONENT(VideoPlayer)

void VideoPlayer::Prepare(const std::string& newUrl) {
  Stop();
  url = newUrl;
  film = std::make_unique<FilmReader>(Files::AssetPath(url));
}

void VideoPlayer::Stop() {
  film = nullptr;
  isPrepared = isPlaying = false;
  secondsPlayed = 0;
}

void VideoPlayer::Update() {
  if (!film) return;
  if (const std::string error = film->Error(); !error.empty()) {
    Log::Error("The film " + url + " can't be played: " + error);
    return Stop();
  }
  if (!isPrepared && film->IsReady()) {
    isPrepared = true;
    ShowPictureThatIsDue();
    prepareCompleted.Raise();
  }
  if (!film || !isPrepared || !isPlaying) return;
  secondsPlayed += Time::Delta();
  ShowPictureThatIsDue();
}

void VideoPlayer::ShowPictureThatIsDue() {
  if (!film->Take(secondsPlayed, *shown)) return;
  const auto fill = [pixels = shown](Texture& filled) {
    filled.Update(0, 0, pixels->width, pixels->height, pixels->pixels);
  };
  if (texture && texture->Width() == shown->width && texture->Height() == shown->height) return fill(*texture);
  texture = Texture::Make(shown->width, shown->height, shown->pixels);
  texture->SetRestore(fill);
  texture->SetOpaque();
  Owner().Get<Image>()->SetTexture(texture);
}

}  // namespace Corvana::Engine
