/*
 * Runs web transfers on one libcurl multi handle, by default from a thread of its own.
 * Transfer::Start queues a transfer in `added`; Step moves it to `running`, lets libcurl work,
 * reads the results and releases what is finished or abandoned. In stepped mode there is no
 * thread, and the caller has to call Network::Step regularly. The mutex covers the queue alone:
 * `running` belongs to whoever steps.
 */
#include "engine/net/Network.h"

#include <cstdlib>
#include <mutex>
#include <thread>
#include <utility>
#include <vector>

#include "engine/base/Errors.h"
#include "engine/net/Transfer.h"
#include "engine/net/Url.h"

namespace Corvana::Engine {

class NetworkLoop {
 public:
  // Never destroyed: requests may be let go of as late as the program's last destructors.
  static NetworkLoop& Instance() {
    static NetworkLoop& loop = *new NetworkLoop;
    return loop;
  }

  void Add(std::shared_ptr<Transfer> transfer) {
    {
      const std::lock_guard lock(mutex);
      added.push_back(std::move(transfer));
    }
    if (!stepped && !thread.joinable()) thread = std::jthread([this](std::stop_token stop) { Run(stop); });
    // Ends the current wait, or the new transfer could lie in the queue for up to a minute.
    Wake();
  }
  void Wake() {
    if (!stepped) curl_multi_wakeup(multi);
  }
  void SetStepped(bool value) {
    // Must come before the flag changes: Wake does nothing in stepped mode, and the join would
    // then wait until the poll ends by itself.
    StopThread();
    stepped = value;
  }
  Network::Traffic Step();

 private:
  NetworkLoop() {
    curl_global_init(CURL_GLOBAL_DEFAULT);
    multi = curl_multi_init();
    if (!multi) throw GameError("no memory for the network");
    std::atexit([] { Instance().StopThread(); });  // before the TLS library ends
  }
  void StopThread() {
    if (!thread.joinable()) return;
    // Asked before waking, so that the thread finds the request when it checks its loop condition.
    // A wake-up that comes just before the poll isn't lost either: libcurl lets the next poll
    // return at once.
    thread.request_stop();
    Wake();
    thread.join();
  }
  void Run(const std::stop_token& stop);
  void TakeAdded();
  void ReadResults();

  CURLM* multi;
  bool stepped = false;
  std::jthread thread;
  std::mutex mutex;  // for `added`
  std::vector<std::shared_ptr<Transfer>> added, running;
};

void NetworkLoop::Run(const std::stop_token& stop) {
  constexpr int kLongestWaitMilliseconds = 60'000;
  while (!stop.stop_requested()) {
    // Gathered anew for each wait, as the transfers and the sockets they name can change with
    // every step.
    std::vector<curl_waitfd> sockets;
    for (const auto& transfer : running) {
      if (const auto socket = transfer->SocketToWatch()) sockets.push_back(*socket);
    }
    curl_multi_poll(multi, sockets.data(), static_cast<unsigned>(sockets.size()), kLongestWaitMilliseconds, nullptr);
    Step();
  }
}

Network::Traffic NetworkLoop::Step() {
  TakeAdded();
  if (running.empty()) return {};
  int active = 0;
  curl_multi_perform(multi, &active);
  ReadResults();
  std::erase_if(running, [&](const std::shared_ptr<Transfer>& transfer) {
    // Read before Advance, so a transfer abandoned during that call stays for one more step and is
    // advanced once with the flag set.
    const bool wasAbandoned = transfer->abandoned;
    if (!transfer->finished) transfer->Advance();
    if (!transfer->finished && !wasAbandoned) return false;
    // libcurl wants a handle taken out of the multi handle before it is cleaned up. It is then set
    // to null, so that the destructor doesn't free it again.
    curl_multi_remove_handle(multi, transfer->handle);
    curl_easy_cleanup(std::exchange(transfer->handle, nullptr));
    return true;
  });
  Network::Traffic traffic;
  for (const auto& transfer : running) transfer->Count(traffic);
  return traffic;
}

void NetworkLoop::TakeAdded() {
  const std::lock_guard lock(mutex);
  for (auto& transfer : std::exchange(added, {})) {
    // Abandoned while still queued: it is dropped without ever reaching libcurl.
    if (transfer->abandoned) continue;
    curl_multi_add_handle(multi, transfer->handle);
    running.push_back(std::move(transfer));
  }
}

void NetworkLoop::ReadResults() {
  int left = 0;
  while (const CURLMsg* message = curl_multi_info_read(multi, &left)) {
    Transfer* transfer = nullptr;
    // Gives back the pointer that the constructor stored with CURLOPT_PRIVATE; `running` keeps the
    // object alive meanwhile.
    curl_easy_getinfo(message->easy_handle, CURLINFO_PRIVATE, &transfer);
    if (message->data.result == CURLE_OK) {
      transfer->OnCompleted();
    } else {
      // The error buffer has the more exact text; if it is empty, the general one for the code is
      // used.
      transfer->Finish(*transfer->details ? transfer->details : curl_easy_strerror(message->data.result));
    }
  }
}

void Network::SetStepped(bool stepped) { NetworkLoop::Instance().SetStepped(stepped); }
Network::Traffic Network::Step() { return NetworkLoop::Instance().Step(); }

Transfer::Transfer(const std::string& url) {
  constexpr long kSecondsToConnect = 30;
  NetworkLoop::Instance();  // starts libcurl
  handle = curl_easy_init();
  const std::unique_ptr<CURLU, decltype(&curl_url_cleanup)> parts(curl_url(), curl_url_cleanup);
  if (!handle || !parts) throw GameError("no memory for a web request");
  // The prefix appears only with its part: port 8080 gives ":8080", no port gives nothing. libcurl
  // allocates the text, so curl_free releases it.
  const auto part = [&](CURLUPart which, const std::string& prefix = "") {
    char* text = nullptr;
    curl_url_get(parts.get(), which, &text, 0);
    const std::unique_ptr<char, decltype(&curl_free)> owner(text, curl_free);
    return text ? prefix + text : std::string();
  };
  if (curl_url_set(parts.get(), CURLUPART_URL, url.c_str(), 0) != CURLUE_OK) {
    // Already finished, so Start won't queue it, and the error is there to be read.
    Finish("not a web address");
    return;
  }
  host = part(CURLUPART_HOST) + part(CURLUPART_PORT, ":");
  target = part(CURLUPART_PATH) + part(CURLUPART_QUERY, "?");
  const bool isLoopback = Url::IsLoopback(part(CURLUPART_HOST));

  curl_easy_setopt(handle, CURLOPT_URL, url.c_str());
  // Plain http is accepted for this machine alone, and redirects may lead only to https.
  curl_easy_setopt(handle, CURLOPT_PROTOCOLS_STR, isLoopback ? "http,https" : "https");
  curl_easy_setopt(handle, CURLOPT_REDIR_PROTOCOLS_STR, "https");
  if (isLoopback) curl_easy_setopt(handle, CURLOPT_NOPROXY, "*");
  curl_easy_setopt(handle, CURLOPT_CONNECTTIMEOUT, kSecondsToConnect);
  curl_easy_setopt(handle, CURLOPT_TCP_KEEPALIVE, 1L);
  // Keeps libcurl from using signals for timeouts, which don't go well with threads.
  curl_easy_setopt(handle, CURLOPT_NOSIGNAL, 1L);
  curl_easy_setopt(handle, CURLOPT_QUICK_EXIT, 1L);  // an abort doesn't wait for a slow name server
  // libcurl writes into this buffer during the transfer, so it has to live as long as the handle.
  curl_easy_setopt(handle, CURLOPT_ERRORBUFFER, details);
  curl_easy_setopt(handle, CURLOPT_PRIVATE, this);
}

Transfer::~Transfer() { curl_easy_cleanup(handle); }

void Transfer::Start(std::shared_ptr<Transfer> transfer) {
  if (!transfer->finished) NetworkLoop::Instance().Add(std::move(transfer));
}

void Transfer::WakeThread() { NetworkLoop::Instance().Wake(); }

void Transfer::Abandon() {
  // Set before waking, so that the step which follows sees it.
  abandoned = true;
  if (!finished) WakeThread();
}

void Transfer::Finish(std::string why) {
  // The reason is stored before the flag is raised, so `finished` isn't set while the text is
  // still missing.
  error = std::move(why);
  finished = true;
}

}  // namespace Corvana::Engine
