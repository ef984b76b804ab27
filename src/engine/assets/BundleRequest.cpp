/*
 * Opens a bundle and reads it through on a second thread, while the game's thread polls. ReadAll
 * hands over the bundle or a failure under the lock and sets isRead; the Poll that sees it makes
 * the sprites and finishes the request.
 */
#include "engine/assets/BundleRequest.h"

#include <exception>

namespace Corvana::Engine {
namespace {

bool pollsWait = false;

}  // namespace

BundleRequest::BundleRequest(std::string fullPath) {
  reader = std::jthread([this, path = std::move(fullPath)](const std::stop_token& stop) { ReadAll(stop, path); });
}

BundleRequest::~BundleRequest() { Abort(); }

void BundleRequest::ReadAll(const std::stop_token& stop, const std::string& path) {
  std::shared_ptr<Bundle> whole;
  std::string problem;
  try {
    whole.reset(new Bundle(path));
    std::vector<BundlePart> parts;
    for (const BundleIndex::Asset& asset : whole->file->Index().assets) parts.push_back(asset.part);
    for (const BundleIndex::Page& page : whole->file->Index().pages) parts.push_back(page.part);
    std::string content;
    for (size_t i = 0; i < parts.size() && !stop.stop_requested(); ++i) {
      // The same memory serves one part after another; the content itself is dropped, as only
      // damage matters here.
      content = whole->file->Read(parts[i], std::move(content));
      // One step more than there are parts: after the last of four it shows 0.8, and Finish sets
      // 1.
      progress = static_cast<float>(i + 1) / static_cast<float>(parts.size() + 1);
    }
  } catch (const std::exception& exception) {
    problem = exception.what();
  }
  const std::lock_guard guard(lock);
  bundle = std::move(whole);
  failure = std::move(problem);
  isRead = true;
  hasEnded.notify_one();
}

void BundleRequest::SetWaiting(bool waits) { pollsWait = waits; }

bool BundleRequest::Poll() {
  if (isDone) return true;
  {
    std::unique_lock guard(lock);
    if (pollsWait) hasEnded.wait(guard, [this] { return isRead; });
    if (!isRead) return false;
  }
  try {
    // Done by the polling thread, not by the reader.
    if (failure.empty()) bundle->MakeSprites();
  } catch (const std::exception& problem) {
    failure = problem.what();
  }
  if (failure.empty()) result = bundle;
  Finish(failure);
  return true;
}

void BundleRequest::Abort() {
  if (!isDone) Finish("aborted");
}

void BundleRequest::Finish(std::string why) {
  // Joined first, so that nobody else touches the bundle when it is let go.
  reader.request_stop();
  if (reader.joinable()) reader.join();
  error = std::move(why);
  if (error.empty()) progress = 1;
  bundle = nullptr;
  isDone = true;
}

}  // namespace Corvana::Engine
