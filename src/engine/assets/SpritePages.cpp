#include "engine/assets/SpritePages.h"

#include <algorithm>
#include <chrono>
#include <deque>
#include <future>
#include <map>
#include <optional>
#include <string>

#include "engine/draw/SpriteRenderer.h"
#include "engine/draw/Window.h"
#include "engine/scene/Node.h"
#include "engine/scene/Time.h"
#include "engine/ui/Image.h"

namespace Corvana::Engine {
namespace {

constexpr uint64_t kFramesHeld = 90;  // what isn't seen by then may go again

bool waitsForPages = false;

struct PageSource {
  std::shared_ptr<const BundleFile> file;  // sprites may outlive their bundle
  BundlePart part;
  std::string Read() const { return file->Read(part); }
};

class PagePreloader {
 public:
  void Order(const std::shared_ptr<Texture>& page, const PageSource& source) {
    held[page] = Time::Frame() + kFramesHeld;
    const auto isThisOne = [&](const Ordered& other) { return other.page.lock() == page; };
    if (!page->Handle() && std::ranges::none_of(ordered, isThisOne)) ordered.push_back({page, source});
  }

  // Its pixels, if it is the page that the worker is at.
  std::optional<std::string> Take(const Texture* page) {
    if (!reading.valid() || ordered.front().page.lock().get() != page) return std::nullopt;
    return reading.get();
  }

  void Advance() {
    if (!Window::GraphicsContext()) return;
    std::erase_if(held, [](const auto& page) { return page.second < Time::Frame(); });
    for (const auto& [page, until] : held) {
      if (page->Handle()) page->BringForDrawing();
    }
    if (reading.valid()) {
      if (!waitsForPages && reading.wait_for(std::chrono::seconds(0)) != std::future_status::ready) return;
      if (const auto page = ordered.front().page.lock()) page->BringForDrawing();
      reading = {};
      ordered.pop_front();
    }
    const auto isSettled = [](const Ordered& one) { return one.page.expired() || one.page.lock()->Handle(); };
    while (!ordered.empty() && isSettled(ordered.front())) ordered.pop_front();
    if (ordered.empty()) return;
    reading = std::async(std::launch::async, [source = ordered.front().source] { return source.Read(); });
  }

 private:
  struct Ordered {
    std::weak_ptr<Texture> page;
    PageSource source;
  };
  // Until they are seen, nothing that is read meanwhile takes their place.
  std::map<std::shared_ptr<Texture>, uint64_t> held;  // with the last frame
  std::deque<Ordered> ordered;
  std::future<std::string> reading;  // of the first one
};

std::unique_ptr<PagePreloader> pagePreloader;

// Never destroyed, since textures that globals hold outlive every other global.
std::map<const Texture*, PageSource>& PageSources() {
  static auto& sources = *new std::map<const Texture*, PageSource>;
  return sources;
}

// Held by what reads a page, and so gone with its texture.
struct SourceEntry {
  const Texture* page = nullptr;
  ~SourceEntry() { PageSources().erase(page); }
};

void PreloadPage(const SpriteRef& sprite) {
  if (!sprite || !sprite->texture) return;
  const auto source = PageSources().find(sprite->texture.get());
  if (source != PageSources().end()) pagePreloader->Order(sprite->texture, source->second);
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

std::shared_ptr<Texture> SpritePages::Make(std::shared_ptr<const BundleFile> file, const BundleIndex::Page& page) {
  const auto entry = std::make_shared<SourceEntry>();
  const auto texture = Texture::OnDemand(page.width, page.height, [entry] {
    auto preloaded = pagePreloader ? pagePreloader->Take(entry->page) : std::nullopt;
    return preloaded ? std::move(*preloaded) : PageSources().at(entry->page).Read();
  });
  entry->page = texture.get();
  PageSources()[entry->page] = {std::move(file), page.part};
  return texture;
}

void SpritePages::Preload(const Node& screen) {
  if (!pagePreloader) pagePreloader = std::make_unique<PagePreloader>();
  PreloadBelow(screen);
}

void SpritePages::Advance() {
  if (pagePreloader) pagePreloader->Advance();
}

void SpritePages::SetWaiting(bool waits) { waitsForPages = waits; }

void SpritePages::Clear() { pagePreloader = nullptr; }

}  // namespace Corvana::Engine
