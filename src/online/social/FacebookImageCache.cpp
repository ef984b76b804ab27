/*
 * Looks for a player's picture in memory, then on the disk, then at the social network, and keeps
 * what it finds. Files from either source pass ReadPicture's limits before they are unpacked. A
 * null in `loadedImages` stands for a picture that couldn't be had, and is the answer from then
 * on.
 */
#include "online/social/FacebookImageCache.h"

#include <algorithm>

#include "engine/base/Callback.h"
#include "engine/base/Files.h"
#include "engine/base/Log.h"
#include "engine/draw/Bitmap.h"
#include "engine/net/WebRequest.h"
#include "engine/scene/Guard.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"

namespace Corvana::Casual {
namespace {

bool IsPlainFileName(const std::string& id) {
  constexpr size_t kLongest = 100;
  const auto isPlain = [](char c) {
    return c > ' ' && c <= '~' && std::string_view("/\\:*?\"<>|").find(c) == std::string_view::npos;
  };
  // "1000123" passes; "..", "a/b" and an empty id don't. Such an id can still be downloaded, but
  // its picture stays in memory.
  return !id.empty() && id.size() <= kLongest && id[0] != '.' && std::ranges::all_of(id, isPlain);
}

std::string FileOf(const std::string& id) { return Files::PlayerPath("FacebookImageCache/" + id + ".png"); }

// None for a file that is no picture, or one that would take up the memory.
std::shared_ptr<Texture> ReadPicture(const std::string& file) {
  // The size is checked before unpacking, since a small file can hold a huge picture. 1024 by 600
  // passes, 1025 by 600 doesn't.
  const auto [width, height] = SizeOfImage(file);
  const int longer = std::max(width, height);
  if (file.size() > FacebookImageCache::kMostBytes || longer < 1 || longer > FacebookImageCache::kMostPixels)
    return nullptr;
  try {
    return Texture::FromImage(file);
  } catch (const GameError&) {
    return nullptr;
  }
}

}  // namespace

void FacebookImageCache::GetImage(const std::string& socialId, const Answer& answer) {
  const auto loaded = loadedImages.find(socialId);
  if (loaded != loadedImages.end()) return answer(loaded->second);
  if (const auto file = IsPlainFileName(socialId) ? Files::Read(FileOf(socialId)) : std::nullopt) {
    if (const auto picture = ReadPicture(*file)) return answer(loadedImages[socialId] = picture);
  }
  if (AppSettings::Installed().socialNetworkURL.empty()) return answer(nullptr);
  Game::Instance().StepletExecuter()->StartSteplet(DownloadImage(socialId, answer));
}

// The parameters are values because the steplet goes on after its caller's variables are gone.
Steplet FacebookImageCache::DownloadImage(std::string socialId, Answer answer) {
  const auto request = WebRequest::Send({.url = AppSettings::Installed().socialNetworkURL + "/" +
                                                Url::Escape(socialId) + "/picture?type=square&height=160&width=160",
                                         .mostAnswerBytes = kMostBytes});
  co_await Until([&request] { return request->IsDone(); });
  AddImage(socialId, request->Error().empty() ? request->Answer() : "");
  answer(loadedImages[socialId]);
}

void FacebookImageCache::AddImage(const std::string& socialId, const std::string& file) {
  const auto picture = loadedImages[socialId] = ReadPicture(file);
  if (!picture || !IsPlainFileName(socialId)) return;
  // Beside the game: to pack a picture and to wait for the disk takes longer than a frame has.
  writing = std::async(std::launch::async, [before = std::move(writing), path = FileOf(socialId), file] {
    if (before.valid()) before.wait();
    // The file's name ends in .png, so a picture of another format is packed anew.
    const bool isPng = file.starts_with("\x89PNG");
    Guard(nullptr, [&] { Files::WritePrivate(path, isPng ? file : WritePng(ReadImage(file))); });
  });
}

}  // namespace Corvana::Casual
