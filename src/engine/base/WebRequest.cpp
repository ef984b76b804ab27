/*
 * Runs one HTTP transfer step by step, on a libcurl multi handle that holds a single easy handle.
 * Get and Post set the question up, and each IsDone moves it on, so a request that nobody polls
 * makes no headway. Callbacks fill in the answer and the progress meanwhile. Success, failure and
 * Abort all end in Finish, which drops the line; a request without a line is done.
 */
#include "engine/base/WebRequest.h"

#include <curl/curl.h>

#include "engine/base/Errors.h"

namespace Corvana::Engine {
namespace {

// Both are long because curl_easy_setopt takes its numbers as variadic arguments of that type.
constexpr long kSecondsToConnect = 30;
constexpr long kMostRedirections = 5;

size_t Collect(const char* bytes, size_t, size_t count, void* answer) {
  static_cast<std::string*>(answer)->append(bytes, count);
  // Any other count than the one handed in makes curl end the transfer with an error.
  return count;
}

int Measure(void* progress, curl_off_t whole, curl_off_t there, curl_off_t, curl_off_t) {
  // `whole` is 0 while the length is unknown; progress then stays as it is until Finish sets it to
  // 1 on success.
  if (whole > 0) *static_cast<float*>(progress) = static_cast<float>(there) / static_cast<float>(whole);
  return 0;
}

// Escaping keeps a '&' or '=' inside a name or value from splitting the form: "a&b" becomes
// "a%26b".
std::string Escaped(CURL* question, const std::string& text) {
  const std::unique_ptr<char, decltype(&curl_free)> escaped(
      curl_easy_escape(question, text.data(), static_cast<int>(text.size())), curl_free);
  if (!escaped) throw GameError("no room for a web request");
  return escaped.get();
}

}  // namespace

struct WebRequest::Line {
  CURLM* all;
  CURL* question;
  char problem[CURL_ERROR_SIZE] = "";

  Line() {
    [[maybe_unused]] static const CURLcode begun = curl_global_init(CURL_GLOBAL_DEFAULT);
    all = curl_multi_init();
    question = curl_easy_init();
    if (!all || !question) throw GameError("no room for a web request");
  }
  ~Line() {
    // The order matters to curl: the easy handle leaves the multi handle before either is cleaned
    // up.
    curl_multi_remove_handle(all, question);
    curl_easy_cleanup(question);
    curl_multi_cleanup(all);
  }
};

WebRequest::WebRequest(const std::string& url) : line(std::make_unique<Line>()) {
  CURL* question = line->question;
  curl_easy_setopt(question, CURLOPT_URL, url.c_str());
  curl_easy_setopt(question, CURLOPT_PROTOCOLS_STR, "http,https");  // never a file of the player's
  curl_easy_setopt(question, CURLOPT_REDIR_PROTOCOLS_STR, "http,https");
  curl_easy_setopt(question, CURLOPT_FOLLOWLOCATION, 1L);
  curl_easy_setopt(question, CURLOPT_MAXREDIRS, kMostRedirections);
  curl_easy_setopt(question, CURLOPT_CONNECTTIMEOUT, kSecondsToConnect);
  // Makes a status of 400 or above an error instead of an answer.
  curl_easy_setopt(question, CURLOPT_FAILONERROR, 1L);
  curl_easy_setopt(question, CURLOPT_ACCEPT_ENCODING, "");  // whatever can be unpacked
  curl_easy_setopt(question, CURLOPT_NOSIGNAL, 1L);
  curl_easy_setopt(question, CURLOPT_QUICK_EXIT, 1L);  // an abort doesn't wait for a slow name server
  curl_easy_setopt(question, CURLOPT_ERRORBUFFER, line->problem);
  curl_easy_setopt(question, CURLOPT_WRITEFUNCTION, Collect);
  curl_easy_setopt(question, CURLOPT_WRITEDATA, &answer);
  curl_easy_setopt(question, CURLOPT_XFERINFOFUNCTION, Measure);
  curl_easy_setopt(question, CURLOPT_XFERINFODATA, &progress);
  curl_easy_setopt(question, CURLOPT_NOPROGRESS, 0L);
}

WebRequest::~WebRequest() = default;

std::unique_ptr<WebRequest> WebRequest::Get(const std::string& url) {
  std::unique_ptr<WebRequest> request(new WebRequest(url));
  curl_multi_add_handle(request->line->all, request->line->question);
  return request;
}

std::unique_ptr<WebRequest> WebRequest::Post(const std::string& url, const Form& form) {
  std::unique_ptr<WebRequest> request(new WebRequest(url));
  CURL* question = request->line->question;
  std::string fields;
  for (const auto& [name, value] : form) {
    fields += (fields.empty() ? "" : "&") + Escaped(question, name) + "=" + Escaped(question, value);
  }
  // Set before the fields, since curl copies as many bytes as this says. It needs a copy because
  // `fields` ends with this method.
  curl_easy_setopt(question, CURLOPT_POSTFIELDSIZE_LARGE, static_cast<curl_off_t>(fields.size()));
  curl_easy_setopt(question, CURLOPT_COPYPOSTFIELDS, fields.c_str());
  curl_multi_add_handle(request->line->all, question);
  return request;
}

bool WebRequest::IsDone() {
  if (!line) return true;
  int count = 0;
  curl_multi_perform(line->all, &count);
  if (const CURLMsg* message = curl_multi_info_read(line->all, &count)) {
    const CURLcode result = message->data.result;
    // The reason is copied into a string before Finish frees the line, whose buffer may hold it.
    Finish(result == CURLE_OK ? "" : *line->problem ? line->problem : curl_easy_strerror(result));
  }
  return !line;
}

void WebRequest::Abort() {
  if (line) Finish("aborted");
}

void WebRequest::Finish(std::string why) {
  line = nullptr;
  error = std::move(why);
  if (error.empty()) progress = 1;
}

}  // namespace Corvana::Engine
