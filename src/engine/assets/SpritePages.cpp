#include "engine/assets/SpritePages.h"

#include <algorithm>
#include <array>
#include <chrono>
#include <condition_variable>
#include <deque>
#include <future>
#include <map>
#include <mutex>
#include <string>
#include <thread>
#include <vector>

#include "engine/base/Heap.h"
#include "engine/draw/SpriteRenderer.h"
#include "engine/draw/Window.h"
#include "engine/scene/Node.h"
#include "engine/scene/Time.h"
#include "engine/ui/Image.h"

namespace Corvana::Engine {
namespace {

constexpr uint64_t kFramesHeld = 90;  // what isn't seen by then may go again
constexpr size_t kWorkers = 3;
constexpr size_t kBytesPerFrame = 2 << 20;  // to the graphics card, of what is preloaded

bool waitsForPages = false;

struct ReadPage {
  std::string pixels;
  Heap::Room room;  // for the texture
};

// Each takes the next reading as soon as it is free.
class PageWorkers {
 public:
  using Reading = std::packaged_task<ReadPage()>;

  PageWorkers() {
    for (std::jthread& thread : threads) {
      thread = std::jthread([this](const std::stop_token& stop) { Work(stop); });
    }
  }
  std::future<ReadPage> Add(Reading reading) {
    std::future<ReadPage> pixels = reading.get_future();
    const std::lock_guard guard(mutex);
    waiting.push_back(std::move(reading));
    changed.notify_one();
    return pixels;
  }

 private:
  void Work(const std::stop_token& stop) {
    std::unique_lock lock(mutex);
    while (changed.wait(lock, stop, [this] { return !waiting.empty(); })) {
      Reading next = std::move(waiting.front());
      waiting.pop_front();
      lock.unlock();
      next();
      lock.lock();
    }
  }

  std::mutex mutex;
  std::condition_variable_any changed;
  std::deque<Reading> waiting;
  std::array<std::jthread, kWorkers> threads;  // the last member: they end before the others do
};

// Where a page's pixels come from. A worker can begin to read them before they are needed.
class PageSource {
 public:
  PageSource(SpritePages::Reader read, size_t bytes) : read(std::move(read)), bytes(bytes) {}

  void Begin() {
    static PageWorkers workers;
    std::string place;
    place.reserve(bytes);  // here, since a thread keeps the memory that it has once taken
    reading = workers.Add(PageWorkers::Reading([read = read, bytes = bytes, place = std::move(place)]() mutable {
      return ReadPage{read(std::move(place)), Heap::TakeRoom(bytes)};
    }));
  }
  bool HasBegun() const { return reading.valid(); }
  bool IsReady() const { return reading.wait_for(std::chrono::seconds(0)) == std::future_status::ready; }
  std::string Read() { return HasBegun() ? reading.get().pixels : read({}); }

 private:
  SpritePages::Reader read;
  size_t bytes;
  std::future<ReadPage> reading;
};

// Never destroyed, since textures that globals hold outlive every other global.
std::map<const Texture*, PageSource>& PageSources() {
  static auto& sources = *new std::map<const Texture*, PageSource>;
  return sources;
}

PageSource* SourceOf(const Texture* texture) {
  const auto found = PageSources().find(texture);
  return found == PageSources().end() ? nullptr : &found->second;
}

// Held by what reads a page, and so gone with its texture.
struct SourceEntry {
  const Texture* page = nullptr;
  ~SourceEntry() { PageSources().erase(page); }
};

class PagePreloader {
 public:
  void Order(const std::shared_ptr<Texture>& page) {
    held[page] = Time::Frame() + kFramesHeld;
    if (!page->IsWhole()) ordered.push_back(page);  // also one that a phone has lost since the last order
  }

  void Advance() {
    if (!Window::GraphicsContext()) return;
    std::erase_if(held, [](const auto& page) { return page.second < Time::Frame(); });
    for (const auto& [page, until] : held) {
      if (page->IsWhole()) page->BringForDrawing();
    }
    for (; !ordered.empty(); ordered.pop_front()) {
      const std::shared_ptr<Texture> page = ordered.front().lock();
      if (!page || page->IsWhole()) continue;
      if (!page->Handle()) {
        PageSource& source = *SourceOf(page.get());
        if (!source.HasBegun()) return source.Begin();
        if (!waitsForPages && !source.IsReady()) return;
      }
      if (!page->BringPart(kBytesPerFrame)) return;
    }
  }

 private:
  // Until they are seen, nothing that is read meanwhile takes their place.
  std::map<std::shared_ptr<Texture>, uint64_t> held;  // with the last frame
  std::deque<std::weak_ptr<Texture>> ordered;         // a worker reads the first one
};

std::unique_ptr<PagePreloader> pagePreloader;

void PreloadPage(const SpriteRef& sprite) {
  if (sprite && SourceOf(sprite->texture.get())) pagePreloader->Order(sprite->texture);
}

void PreloadBelow(const Node& node) {
  for (const auto& component : node.Components()) {
    if (!component->IsOn()) continue;
    if (const auto* image = dynamic_cast<const Image*>(component.get())) PreloadPage(image->Sprite());
    if (const auto* renderer = dynamic_cast<const SpriteRenderer*>(component.get())) PreloadPage(renderer->sprite);
  }
  for (const Node* child : node.Children()) {
    if (child->IsActive()) PreloadBelow(*child);
  }
}

}  // namespace

std::shared_ptr<Texture> SpritePages::Make(int width, int height, Reader read) {
  const auto entry = std::make_shared<SourceEntry>();
  const auto texture = Texture::OnDemand(width, height, [entry] { return SourceOf(entry->page)->Read(); });
  entry->page = texture.get();
  PageSources().try_emplace(entry->page, std::move(read), static_cast<size_t>(width) * height * 4);
  return texture;
}

// Sprites may outlive their bundle.
std::shared_ptr<Texture> SpritePages::Make(std::shared_ptr<const BundleFile> file, const BundleIndex::Page& page) {
  return Make(page.width, page.height, [file = std::move(file), part = page.part](std::string place) {
    return file->Read(part, std::move(place));
  });
}

void SpritePages::BringForDrawing(std::span<Texture* const> textures) {
  if (!Window::GraphicsContext()) return;
  std::vector<Texture*> missing;
  for (Texture* texture : textures) {  // first those that are there: none of them makes room for another
    texture->Handle() ? texture->BringForDrawing() : missing.push_back(texture);
  }
  for (size_t i = 0, next = 1; i < missing.size(); ++i) {  // the first one is read here, beside the workers
    for (; next < missing.size() && next <= i + kWorkers; ++next) {
      PageSource* source = SourceOf(missing[next]);
      if (source && !source->HasBegun()) source->Begin();
    }
    missing[i]->BringForDrawing();
  }
}

void SpritePages::Preload(const Node& screen) {
  if (!pagePreloader) pagePreloader = std::make_unique<PagePreloader>();
  PreloadBelow(screen);
}

Wait SpritePages::UntilPreloaded(std::shared_ptr<Texture> page) {
  if (!pagePreloader) pagePreloader = std::make_unique<PagePreloader>();
  pagePreloader->Order(page);
  return Until([page = std::move(page)] { return !Window::GraphicsContext() || page->IsWhole(); });
}

void SpritePages::Advance() {
  if (pagePreloader) pagePreloader->Advance();
}

void SpritePages::SetWaiting(bool waits) { waitsForPages = waits; }

void SpritePages::Clear() { pagePreloader = nullptr; }

}  // namespace Corvana::Engine
