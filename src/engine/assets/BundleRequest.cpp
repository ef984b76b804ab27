#include "engine/assets/BundleRequest.h"

#include <exception>

namespace Corvana::Engine {
namespace {

constexpr size_t kMostWaitingPages = 2;  // each takes up to 16 MB
bool pollsWait = false;

}  // namespace

BundleRequest::BundleRequest(std::string fullPath) {
  reader = std::jthread([this, path = std::move(fullPath)](const std::stop_token& stop) { ReadAll(stop, path); });
}

BundleRequest::~BundleRequest() { Abort(); }

void BundleRequest::ReadAll(const std::stop_token& stop, const std::string& path) {
  try {
    const std::shared_ptr<Bundle> fresh(new Bundle(path));
    const std::vector<BundleIndex::Page>& pages = fresh->file->Index().pages;
    {
      const std::lock_guard guard(lock);
      bundle = fresh;
    }
    newsForPoll.notify_one();
    for (size_t i = 0; i < pages.size() && !stop.stop_requested(); ++i) {
      std::string pixels = fresh->file->Read(pages[i].part);
      std::unique_lock guard(lock);
      if (!pageTaken.wait(guard, stop, [&] { return waitingPages.size() < kMostWaitingPages; })) return;
      waitingPages.push_back(std::move(pixels));
      progress = static_cast<float>(i + 1) / static_cast<float>(pages.size() + 1);
      guard.unlock();
      newsForPoll.notify_one();
    }
  } catch (const std::exception& problem) {
    const std::lock_guard guard(lock);
    failure = problem.what();
    newsForPoll.notify_one();
  }
}

void BundleRequest::SetWaiting(bool waits) { pollsWait = waits; }

bool BundleRequest::Poll() {
  if (isDone) return true;
  std::string page;
  {
    std::unique_lock guard(lock);
    const auto hasAll = [&] { return bundle && bundle->pages.size() == bundle->file->Index().pages.size(); };
    if (pollsWait) newsForPoll.wait(guard, [&] { return !failure.empty() || !waitingPages.empty() || hasAll(); });
    if (!failure.empty()) {
      error = failure;
    } else if (!bundle) {
      return false;
    } else if (!waitingPages.empty()) {
      page = std::move(waitingPages.front());
      waitingPages.pop_front();
    } else if (!hasAll()) {
      return false;
    }
  }
  pageTaken.notify_one();
  if (!error.empty()) {
    Finish(error);
    return true;
  }
  try {
    if (!page.empty()) bundle->AddPage(page);
  } catch (const std::exception& problem) {
    Finish(problem.what());
    return true;
  }
  if (bundle->pages.size() == bundle->file->Index().pages.size()) {
    result = bundle;
    Finish("");
  }
  return isDone;
}

void BundleRequest::Abort() {
  if (!isDone) Finish("aborted");
}

void BundleRequest::Finish(std::string why) {
  reader.request_stop();
  if (reader.joinable()) reader.join();
  error = std::move(why);
  if (error.empty()) progress = 1;
  waitingPages.clear();
  bundle = nullptr;
  isDone = true;
}

}  // namespace Corvana::Engine
