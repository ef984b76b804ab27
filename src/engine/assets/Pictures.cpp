/*
 * Loads WebP pictures by name in about the size in which they are shown and keeps their textures
 * within a budget. Request picks the best version at hand and orders a better one if needed. A
 * worker thread decodes the order, and Advance, meant to be called once a frame, takes finished
 * pixels, hands them to the graphics card in portions and drops what was not seen for longest.
 * Only the worker's two job lists are shared between the threads; pictures and versions belong to
 * the calling side.
 */
#include "engine/assets/Pictures.h"

#include <webp/decode.h>

#include <algorithm>
#include <cmath>
#include <condition_variable>
#include <map>
#include <mutex>
#include <thread>
#include <utility>
#include <vector>

#include "engine/assets/Coverage.h"
#include "engine/base/Files.h"
#include "engine/base/Heap.h"
#include "engine/base/Log.h"
#include "engine/draw/Bitmap.h"
#include "engine/draw/Window.h"
#include "engine/scene/Time.h"

namespace Corvana::Engine {
namespace {

constexpr size_t kWebPHeaderBytes = 64;
constexpr int kLongestPictureSide = 4096;  // what every graphics card takes
constexpr size_t kUploadBytesPerFrame = 2 << 20;
constexpr uint64_t kFramesOnScreen = 2;  // what was asked for no longer ago counts as being on the screen

// Pictures are decoded in steps of size, so that one that moves or grows isn't decoded in every frame. Step 0 is the
// file's own size, and two steps halve the sides.
constexpr int kSmallestStep = 10;
constexpr int kStepsTooLarge = 2;  // a texture that is so much larger than needed would flicker

int SideAtStep(float side, int step) {
  // A side of 1000 gives 707 at step 1, 500 at step 2 and 354 at step 3.
  return std::max(1, static_cast<int>(std::lround(side * std::exp2(static_cast<float>(step) / -2))));
}

int StepFor(float fileWidth, float shownWidth) {
  // Goes to the smallest version that still fills the shown width, with half a pixel of tolerance.
  // A file 1000 wide shown at 400 gets step 2 with 500, as step 3 has only 354. One shown larger
  // than its file stays at step 0.
  int step = 0;
  while (step < kSmallestStep && static_cast<float>(SideAtStep(fileWidth, step + 1)) >= shownWidth - 0.5f) ++step;
  return step;
}

std::string PicturePath(const std::string& name) { return Files::AssetPath("pictures/" + name + ".webp"); }

std::optional<Vec2> ReadPictureSize(const std::string& name) {
  if (name.find("..") != name.npos || name.find('\0') != name.npos) return std::nullopt;  // some come from a server
  // The size stands in the first bytes, so the picture needn't be read or decoded for it.
  const auto header = Files::ReadPart(PicturePath(name), 0, kWebPHeaderBytes);
  int width = 0, height = 0;
  if (!header || !WebPGetInfo(reinterpret_cast<const uint8_t*>(header->data()), header->size(), &width, &height) ||
      std::max(width, height) > kLongestPictureSide) {
    return std::nullopt;
  }
  return Vec2{static_cast<float>(width), static_cast<float>(height)};
}

struct DecodeJob {
  std::string name, path;
  int step = 0;
  Bitmap bitmap;  // it comes with its size; without pixels afterwards, the file is damaged
  bool isOpaque = false;
  Coverage coverage = {};  // unless it is opaque
  Heap::Room room = {};    // for the texture

  void Run() {
    WebPDecoderConfig config;
    const auto file = Files::Read(path);
    // Leaving early keeps the pixels empty, which BeginUpload takes as damage.
    if (!file || !WebPInitDecoderConfig(&config)) return;
    bitmap.pixels.resize(static_cast<size_t>(bitmap.width) * bitmap.height * 4);
    config.options.use_scaling = step > 0;
    config.options.scaled_width = bitmap.width;
    config.options.scaled_height = bitmap.height;
    config.output.colorspace = MODE_rgbA;  // colours multiplied by alpha
    // WebP writes straight into our pixels, so they must have their full size before decoding
    // begins.
    config.output.is_external_memory = 1;
    config.output.u.RGBA = {bitmap.pixels.data(), bitmap.width * 4, bitmap.pixels.size()};
    const auto* bytes = reinterpret_cast<const uint8_t*>(file->data());
    if (WebPDecode(bytes, file->size(), &config) != VP8_STATUS_OK) bitmap.pixels.clear();
    // Known only after decoding, which fills in config.input.
    isOpaque = !config.input.has_alpha;
    if (!isOpaque && !bitmap.pixels.empty()) coverage = Coverage::Of(bitmap.pixels, bitmap.width, bitmap.height);
  }
};

// Runs jobs on a thread of its own, in the order in which they came.
class DecodeWorker {
 public:
  void Add(DecodeJob job) {
    const std::lock_guard guard(mutex);
    waiting.push_back(std::move(job));
    // The thread starts with the first job, so a game without pictures has none.
    if (!thread.joinable()) thread = std::jthread([this](const std::stop_token& stop) { Work(stop); });
    changed.notify_one();
  }
  // Reaches only jobs that still wait; one being decoded or finished comes through. The test runs
  // under the lock and so must not call the worker again.
  void CancelIf(const auto& isUnwanted) {
    const std::lock_guard guard(mutex);
    std::erase_if(waiting, isUnwanted);
  }
  std::optional<DecodeJob> TakeFinished() {
    const std::lock_guard guard(mutex);
    if (finished.empty()) return std::nullopt;
    // Taking one makes room, for which the worker may be waiting.
    changed.notify_one();
    return TakeFirst(finished);
  }

 private:
  static DecodeJob TakeFirst(std::vector<DecodeJob>& jobs) {
    DecodeJob first = std::move(jobs.front());
    jobs.erase(jobs.begin());
    return first;
  }
  void Work(const std::stop_token& stop) {
    constexpr size_t kMostFinished = 4;  // their pixels are outside the budget
    std::unique_lock lock(mutex);
    const auto hasWork = [this] { return !waiting.empty() && finished.size() < kMostFinished; };
    // The wait can also end with work at hand after a stop was asked for, so stop is checked
    // again.
    while (changed.wait(lock, stop, hasWork) && !stop.stop_requested()) {
      DecodeJob job = TakeFirst(waiting);
      // Decoding runs without the lock, or Add and TakeFinished would hold up the game for a whole
      // picture.
      lock.unlock();
      try {
        job.Run();
      } catch (const std::exception&) {
        // Running out of memory, for one, ends as a damaged picture and not as the end of the
        // thread.
        job.bitmap.pixels.clear();
      }
      job.room = Heap::TakeRoom(job.bitmap.pixels.size());
      lock.lock();
      finished.push_back(std::move(job));
    }
  }

  std::mutex mutex;
  std::condition_variable_any changed;
  std::vector<DecodeJob> waiting, finished;
  std::jthread thread;  // the last member: it ends before the others do
};

class PictureLoader {
 public:
  size_t budget = Pictures::kDefaultBudget;
  size_t bytesInUse = 0;

  struct Picture {
    std::optional<Vec2> size;
    bool isReported = false;
    bool isOrdered = false;  // one size at a time: by when it comes, another may be wanted
    bool isPreloaded = false;
    uint64_t lastAsked = 0;
    struct Version {
      std::shared_ptr<Texture> texture;
      uint64_t lastSeen;
      Coverage coverage;
    };
    std::map<int, Version> versions;  // by step
  };

  Picture& Find(const std::string& name) {
    const auto [place, isNew] = pictures.try_emplace(name);
    // The file is looked at once for each name; a failure is remembered as well.
    if (isNew) place->second.size = ReadPictureSize(name);
    return place->second;
  }

  std::shared_ptr<Texture> Request(const std::string& name, float width, bool isSynchronous) {
    DropLostTextures();
    Picture& picture = Find(name);
    if (!picture.size) return Report(name, picture), nullptr;
    picture.lastAsked = Time::Frame();
    const int step = StepFor(picture.size->x, width);
    // A version at the wanted step or one step larger will do. For step 4 that is 3 or 4: 2 has
    // twice the sides needed and 5 is too small, so either brings a new order.
    const auto suitable = picture.versions.lower_bound(step - kStepsTooLarge + 1);
    if (suitable == picture.versions.end() || suitable->first > step) Order(name, picture, step, isSynchronous);
    if (picture.versions.empty()) return nullptr;
    // With versions at steps 2 and 6, a wish for 4 finds 6 and goes back to 2, which is large
    // enough. A wish for 1 finds 2 at the very beginning and keeps it, though it is too small,
    // until the ordered one comes.
    auto best = picture.versions.upper_bound(step);  // the smallest that is large enough, else the largest
    if (best != picture.versions.begin()) --best;
    best->second.lastSeen = Time::Frame();
    return best->second.texture;
  }

  void Advance() {
    DropLostTextures();
    worker.CancelIf([this](const DecodeJob& job) {  // what has scrolled by
      Picture& picture = pictures.at(job.name);
      // Cleared together with the job, or the picture could never be ordered again.
      picture.isOrdered = picture.isPreloaded || IsOnScreen(picture.lastAsked);
      return !picture.isOrdered;
    });
    // Small pictures share the frame's 2 MiB: two of 512 by 512 take 1 MiB each. A large one that
    // isn't through stays in `arriving` and goes on in the next frame.
    for (size_t left = kUploadBytesPerFrame; left > 0;) {
      if (!arriving) {
        auto job = worker.TakeFinished();
        if (!job) break;
        arriving = BeginUpload(std::move(*job));
      } else if (arriving->texture->BringPart(left)) {
        // Held at zero, as the whole size of a texture brought over several frames can exceed what
        // is left.
        left -= std::min(left, BytesOf(*arriving->texture));
        EndUpload(*std::exchange(arriving, std::nullopt));
      } else {
        break;
      }
    }
    KeepToBudget();
  }

 private:
  // Something asked for in frame 10 counts in frames 10 and 11, and no longer in 12.
  static bool IsOnScreen(uint64_t frame) { return frame + kFramesOnScreen > Time::Frame(); }
  static size_t BytesOf(const Texture& texture) { return static_cast<size_t>(texture.Width()) * texture.Height() * 4; }

  static void Report(const std::string& name, Picture& picture) {
    if (!std::exchange(picture.isReported, true)) Log::Error("the picture " + name + " is missing or damaged");
  }

  void Order(const std::string& name, Picture& picture, int step, bool isSynchronous) {
    if (picture.isOrdered) return;
    picture.isOrdered = true;
    DecodeJob job{
        name, PicturePath(name), step, {SideAtStep(picture.size->x, step), SideAtStep(picture.size->y, step), {}}};
    if (!isSynchronous) return worker.Add(std::move(job));
    // The same steps as for the worker's jobs, but all within this call, so that Request finds the
    // version right after it.
    job.Run();
    const auto upload = BeginUpload(std::move(job));
    if (!upload) return;
    upload->texture->BringForDrawing();
    EndUpload(*upload);
  }

  // Handed to the graphics card over several frames, if it is large.
  struct Upload {
    std::string name;
    int step;
    std::shared_ptr<Texture> texture;
    Coverage coverage;
  };

  std::optional<Upload> BeginUpload(DecodeJob job) {
    if (!job.bitmap.pixels.empty()) {
      Bitmap& bitmap = job.bitmap;
      const auto texture = Texture::MakeInParts(bitmap.width, bitmap.height, std::move(bitmap.pixels));
      if (job.isOpaque) texture->SetOpaque();
      return Upload{job.name, job.step, texture, std::move(job.coverage)};
    }
    Picture& picture = pictures.at(job.name);
    picture.isOrdered = picture.isPreloaded = false;
    // Without a size each later Request gives none, and the file isn't tried again.
    picture.size.reset();
    Report(job.name, picture);
    return std::nullopt;
  }

  void EndUpload(const Upload& upload) {
    Picture& picture = pictures.at(upload.name);
    picture.isOrdered = picture.isPreloaded = false;
    const bool isNew = picture.versions.try_emplace(upload.step, upload.texture, Time::Frame(), upload.coverage).second;
    // Counted only when the version was really added, so that bytesInUse stays the sum over all
    // versions.
    if (isNew) bytesInUse += BytesOf(*upload.texture);
  }

  void KeepToBudget() {
    if (bytesInUse <= budget) return;
    struct Candidate {
      Picture* picture;
      int step;
    };
    // A list apart from the versions, so that taking one out doesn't disturb the walk.
    std::multimap<uint64_t, Candidate> byLastSeen;
    for (auto& [name, picture] : pictures) {
      for (const auto& [step, version] : picture.versions) byLastSeen.insert({version.lastSeen, {&picture, step}});
    }
    for (const auto& [lastSeen, candidate] : byLastSeen) {
      // Sorted by age, so from the first one on the screen all others are on it, too. What is in
      // use may thus stay above the budget.
      if (bytesInUse <= budget || IsOnScreen(lastSeen)) break;
      // Whoever still holds the texture keeps it; only the version and its count go.
      bytesInUse -= BytesOf(*candidate.picture->versions.extract(candidate.step).mapped().texture);
    }
  }

  void DropLostTextures() {
    // Textures of a former graphics context can't be drawn any more, so their versions go and are
    // ordered anew when asked for.
    if (std::exchange(context, Window::GraphicsContext()) == Window::GraphicsContext()) return;
    for (auto& [name, picture] : pictures) picture.versions.clear();
    bytesInUse = 0;
  }

  std::map<std::string, Picture> pictures;
  unsigned context = 0;  // the graphics context that the textures belong to
  std::optional<Upload> arriving;
  DecodeWorker worker;
};

std::unique_ptr<PictureLoader> pictureLoader;
bool picturesAreSynchronous = false;

PictureLoader& ThePictureLoader() {
  if (!pictureLoader) pictureLoader = std::make_unique<PictureLoader>();
  return *pictureLoader;
}

}  // namespace

std::optional<Vec2> Pictures::SizeOf(const std::string& name) { return ThePictureLoader().Find(name).size; }

std::shared_ptr<Texture> Pictures::Request(const std::string& name, float width) {
  return ThePictureLoader().Request(name, width, picturesAreSynchronous);
}

const Coverage& Pictures::CoverageOf(const std::string& name, const Texture& texture) {
  static const Coverage kUnknown;
  // Told by the texture itself, as several sizes of a picture can be there at once. For one
  // already dropped the answer is an empty coverage.
  for (const auto& [step, version] : ThePictureLoader().Find(name).versions) {
    if (version.texture.get() == &texture) return version.coverage;
  }
  return kUnknown;
}

void Pictures::Preload(const std::string& name, float width) {
  Request(name, width);
  auto& picture = ThePictureLoader().Find(name);
  // Marks only an order still under way, which Advance then doesn't cancel though nobody shows the
  // picture. If the version is there already, nothing is marked.
  picture.isPreloaded = picture.isOrdered;
}

void Pictures::SetBudget(size_t bytes) { ThePictureLoader().budget = bytes; }
size_t Pictures::BytesInUse() { return ThePictureLoader().bytesInUse; }
void Pictures::SetSynchronous(bool synchronous) { picturesAreSynchronous = synchronous; }

void Pictures::Advance() {
  if (pictureLoader) pictureLoader->Advance();
}

// Waits for the picture being decoded. The next use makes a new loader, with the default budget
// again.
void Pictures::Clear() { pictureLoader = nullptr; }

}  // namespace Corvana::Engine
