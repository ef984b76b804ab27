/*
 * Sends HTTP requests through libcurl and brings their results to the main thread. Send makes a
 * transfer and starts it; libcurl's callbacks gather the answer inside it, and OnCompleted ends it
 * with a status. Until it has finished, the main thread reads only atomics from it. IsDone then
 * moves the results into the WebRequest and lets go of the transfer.
 */
#include "engine/net/WebRequest.h"

#include "engine/net/Transfer.h"

namespace Corvana::Engine {

class WebRequest::HttpTransfer : public Transfer {
 public:
  explicit HttpTransfer(const HttpRequest& request) : Transfer(request.url), mostAnswerBytes(request.mostAnswerBytes) {
    constexpr long kMostRedirections = 5;
    constexpr long kMostSilentSeconds = 60;  // else each request to a server that hangs would keep its socket for ever
    curl_easy_setopt(handle, CURLOPT_LOW_SPEED_LIMIT, 1L);
    curl_easy_setopt(handle, CURLOPT_LOW_SPEED_TIME, kMostSilentSeconds);
    for (const std::string& header : request.headers) headers = curl_slist_append(headers, header.c_str());
    headers = curl_slist_append(headers, "Expect:");  // a long body is sent without asking first
    // libcurl keeps this pointer and makes no copy, so the list has to live until the destructor.
    curl_easy_setopt(handle, CURLOPT_HTTPHEADER, headers);
    if (request.method != "GET") {
      // The size goes first: the copy below takes that many bytes, and without it would stop at
      // the first zero byte.
      curl_easy_setopt(handle, CURLOPT_POSTFIELDSIZE_LARGE, static_cast<curl_off_t>(request.body.size()));
      curl_easy_setopt(handle, CURLOPT_COPYPOSTFIELDS, request.body.c_str());
      // The body has already made it a POST; for a PUT, say, only the word sent is changed.
      if (request.method != "POST") curl_easy_setopt(handle, CURLOPT_CUSTOMREQUEST, request.method.c_str());
    }
    curl_easy_setopt(handle, CURLOPT_FOLLOWLOCATION, 1L);
    curl_easy_setopt(handle, CURLOPT_MAXREDIRS, kMostRedirections);
    curl_easy_setopt(handle, CURLOPT_ACCEPT_ENCODING, "");  // whatever can be unpacked
    curl_easy_setopt(handle, CURLOPT_WRITEFUNCTION, Collect);
    curl_easy_setopt(handle, CURLOPT_WRITEDATA, this);
    curl_easy_setopt(handle, CURLOPT_XFERINFOFUNCTION, Measure);
    curl_easy_setopt(handle, CURLOPT_XFERINFODATA, this);
    curl_easy_setopt(handle, CURLOPT_NOPROGRESS, 0L);
  }
  ~HttpTransfer() override { curl_slist_free_all(headers); }

  std::string answer;
  long status = 0;
  std::atomic<float> progress = 0;

 private:
  void OnCompleted() override {
    // A 404 gets here too. The status is stored before Finish, after which the main thread may
    // read it.
    curl_easy_getinfo(handle, CURLINFO_RESPONSE_CODE, &status);
    Finish(status >= 400 ? "HTTP status " + std::to_string(status) : "");
  }
  static size_t Collect(const char* bytes, size_t, size_t count, void* self) {
    auto& transfer = *static_cast<HttpTransfer*>(self);
    // What is held never exceeds the limit, so the subtraction can't wrap. With a limit of 100 and
    // 90 held, 10 more bytes are taken and 11 refused.
    if (count > transfer.mostAnswerBytes - transfer.answer.size()) return 0;  // which ends it as failed
    transfer.answer.append(bytes, count);
    return count;
  }
  static int Measure(void* self, curl_off_t total, curl_off_t received, curl_off_t, curl_off_t) {
    // The total is 0 while the length is unknown; progress then stays as it was.
    if (total > 0)
      static_cast<HttpTransfer*>(self)->progress = static_cast<float>(received) / static_cast<float>(total);
    return 0;
  }

  const size_t mostAnswerBytes;
  curl_slist* headers = nullptr;
};

std::unique_ptr<WebRequest> WebRequest::Get(const std::string& url) { return Send({.url = url}); }

std::unique_ptr<WebRequest> WebRequest::Post(const std::string& url, const Form& form) {
  return Send({.method = "POST", .url = url, .body = Url::EncodeFields(form)});
}

std::unique_ptr<WebRequest> WebRequest::Send(const HttpRequest& request) {
  std::unique_ptr<WebRequest> sent(new WebRequest);
  sent->transfer = std::make_shared<HttpTransfer>(request);
  Transfer::Start(sent->transfer);
  return sent;
}

WebRequest::~WebRequest() { Abort(); }

bool WebRequest::IsDone() {
  if (transfer && transfer->IsFinished()) {
    error = transfer->Error();
    status = static_cast<int>(transfer->status);
    // Without a status the transfer broke off, and a half-received body is dropped.
    if (status) answer = std::move(transfer->answer);
    transfer = nullptr;
  }
  return !transfer;
}

float WebRequest::Progress() const { return transfer ? transfer->progress.load() : status ? 1.0f : 0.0f; }

void WebRequest::Abort() {
  // None once IsDone has collected the results, which a later Abort thus leaves alone.
  if (!transfer) return;
  transfer->Abandon();
  transfer = nullptr;
  error = "aborted";
}

}  // namespace Corvana::Engine
