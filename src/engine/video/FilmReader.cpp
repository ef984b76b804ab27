#include "engine/video/FilmReader.h"

#include <vpx/vp8dx.h>
#include <vpx/vpx_decoder.h>

#include <algorithm>
#include <memory>

#include "engine/base/Errors.h"
#include "engine/base/Files.h"
#include "engine/video/WebM.h"

namespace Corvana::Engine {
namespace {

constexpr size_t kMostReadyPictures = 6;
bool filmsWait = false;

uint8_t ToByte(int scaled) { return static_cast<uint8_t>(std::clamp(scaled >> 8, 0, 255)); }

// Brightness is there for every pixel, the two colour differences for four together.
Bitmap ToBitmap(const vpx_image& image) {
  Bitmap bitmap{static_cast<int>(image.d_w), static_cast<int>(image.d_h), {}};
  bitmap.pixels.resize(static_cast<size_t>(bitmap.width) * bitmap.height * 4);
  uint8_t* to = bitmap.pixels.data();
  for (int y = 0; y < bitmap.height; ++y) {
    const uint8_t* brightness = image.planes[VPX_PLANE_Y] + y * image.stride[VPX_PLANE_Y];
    const uint8_t* blueness = image.planes[VPX_PLANE_U] + y / 2 * image.stride[VPX_PLANE_U];
    const uint8_t* redness = image.planes[VPX_PLANE_V] + y / 2 * image.stride[VPX_PLANE_V];
    for (int x = 0; x < bitmap.width; ++x, to += 4) {
      const int light = 298 * (brightness[x] - 16) + 128, blue = blueness[x / 2] - 128, red = redness[x / 2] - 128;
      to[0] = ToByte(light + 409 * red);
      to[1] = ToByte(light - 100 * blue - 208 * red);
      to[2] = ToByte(light + 516 * blue);
      to[3] = 255;
    }
  }
  return bitmap;
}

class Vp8Decoder {
 public:
  Vp8Decoder() {
    if (vpx_codec_dec_init(&codec, vpx_codec_vp8_dx(), nullptr, 0) != VPX_CODEC_OK)
      throw GameError("films can't be unpacked here");
  }
  ~Vp8Decoder() { vpx_codec_destroy(&codec); }
  Vp8Decoder(const Vp8Decoder&) = delete;
  Vp8Decoder& operator=(const Vp8Decoder&) = delete;

  const vpx_image* Decode(std::string_view packet) {  // none for a packet that shows nothing
    const auto* bytes = reinterpret_cast<const uint8_t*>(packet.data());
    if (vpx_codec_decode(&codec, bytes, static_cast<unsigned>(packet.size()), nullptr, 0) != VPX_CODEC_OK)
      throw FormatError("a damaged film");
    vpx_codec_iter_t next = nullptr;
    return vpx_codec_get_frame(&codec, &next);
  }

 private:
  vpx_codec_ctx codec{};
};

}  // namespace

FilmReader::FilmReader(std::string fullPath) {
  reader = std::jthread([this, path = std::move(fullPath)](const std::stop_token& stop) { Unpack(stop, path); });
}

void FilmReader::SetWaiting(bool waits) { filmsWait = waits; }

void FilmReader::Unpack(const std::stop_token& stop, const std::string& path) {
  try {
    const auto file = Files::Read(path);
    if (!file) throw MissingError("there is no film " + path);
    const WebM film = WebM::Read(*file);
    Vp8Decoder decoder;
    for (double round = 0;; round += film.seconds) {
      bool isEmpty = true;
      for (const WebM::Packet& packet : film.packets) {
        const vpx_image* image = decoder.Decode(packet.bytes);
        if (!image) continue;
        isEmpty = false;
        if (!Keep(stop, {round + packet.at, ToBitmap(*image)})) return;
      }
      if (isEmpty) throw FormatError("a film that shows nothing");
    }
  } catch (const std::exception& problem) {
    const std::lock_guard guard(mutex);
    error = problem.what();
    newsForGame.notify_one();
  }
}

bool FilmReader::Keep(const std::stop_token& stop, Picture picture) {
  std::unique_lock guard(mutex);
  if (!pictureTaken.wait(guard, stop, [this] { return pictures.size() < kMostReadyPictures; })) return false;
  pictures.push_back(std::move(picture));
  newsForGame.notify_one();
  return !stop.stop_requested();
}

void FilmReader::WaitFor(std::unique_lock<std::mutex>& guard, const auto& isThere) {
  if (filmsWait) newsForGame.wait(guard, [&] { return !error.empty() || isThere(); });
}

bool FilmReader::IsReady() {
  std::unique_lock guard(mutex);
  WaitFor(guard, [this] { return !pictures.empty(); });
  return !pictures.empty();
}

std::string FilmReader::Error() {
  const std::lock_guard guard(mutex);
  return error;
}

bool FilmReader::Take(double seconds, Bitmap& picture) {
  std::unique_lock guard(mutex);
  bool isNew = false;
  const auto takeDue = [&] {
    while (!pictures.empty() && pictures.front().at <= seconds) {
      picture = std::move(pictures.front().bitmap);
      pictures.pop_front();
      isNew = true;
      pictureTaken.notify_one();
    }
    return !pictures.empty();  // what is left is still to come, so the newest one was among those taken
  };
  WaitFor(guard, takeDue);
  takeDue();
  return isNew;
}

}  // namespace Corvana::Engine
