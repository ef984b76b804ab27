// A bundle on its way into memory. Another thread opens it and reads all of it once, so that damage is noticed now; the
// game polls the request once a frame.
#pragma once

#include <atomic>
#include <condition_variable>
#include <memory>
#include <mutex>
#include <string>
#include <thread>

#include "engine/assets/Bundle.h"

namespace Corvana::Engine {

class BundleRequest {
 public:
  explicit BundleRequest(std::string fullPath);  // begins at once
  ~BundleRequest();                              // aborts
  BundleRequest(const BundleRequest&) = delete;
  BundleRequest& operator=(const BundleRequest&) = delete;

  bool Poll();                                               // true once it is done, well or with an error
  float Progress() const { return progress; }                // 0 to 1
  const std::string& Error() const { return error; }         // empty while nothing went wrong
  std::shared_ptr<Bundle> Result() const { return result; }  // none until it is done
  void Abort();                                              // it is then done, with an error

  // Scripts play frames faster than any disk: each poll then waits for the other thread, so that a bundle always takes
  // the same number of frames.
  static void SetWaiting(bool waits);

 private:
  void ReadAll(const std::stop_token& stop, const std::string& path);  // on the other thread
  void Finish(std::string why);

  // Shared with the other thread:
  std::mutex lock;
  std::condition_variable hasEnded;
  bool isRead = false;
  std::shared_ptr<Bundle> bundle;  // there when all went well
  std::string failure;
  std::atomic<float> progress = 0;

  bool isDone = false;
  std::string error;
  std::shared_ptr<Bundle> result;
  std::jthread reader;
};

}  // namespace Corvana::Engine
