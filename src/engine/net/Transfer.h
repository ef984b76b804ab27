// Inside engine/net only: what the network thread carries. The virtual operations run on that thread.
#pragma once

#include <curl/curl.h>

#include <atomic>
#include <memory>
#include <optional>
#include <string>

#include "engine/net/Network.h"

namespace Corvana::Engine {

class Transfer {
 public:
  static void Start(std::shared_ptr<Transfer> transfer);
  static void WakeThread();
  virtual ~Transfer();

  void Abandon();                               // by its owner
  bool IsFinished() const { return finished; }  // from then on the network thread leaves it alone
  const std::string& Error() const { return error; }

 protected:
  explicit Transfer(const std::string& url);
  void Finish(std::string why);
  bool IsAbandoned() const { return abandoned; }

  CURL* handle;
  std::string host, target;  // "example.org:443", "/path?query"

 private:
  friend class NetworkLoop;
  virtual void OnCompleted() = 0;  // libcurl has done its part without an error
  virtual void Advance() {}        // at every step, also the last one after Abandon
  virtual std::optional<curl_waitfd> SocketToWatch() const { return std::nullopt; }
  virtual void Count(Network::Traffic& traffic) const { ++traffic.openRequests; }

  std::atomic<bool> abandoned = false, finished = false;
  std::string error;
  char details[CURL_ERROR_SIZE] = "";
};

}  // namespace Corvana::Engine
