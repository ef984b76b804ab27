// A request to a web server. It goes on by itself while the game does; whoever sent it looks each frame whether it is
// done:
//
//   const auto request = WebRequest::Get("https://...");
//   co_await Until([&] { return request->IsDone(); });
//   if (request->Error().empty()) Read(request->Answer());
//
// It fails only when the server has been silent for a minute: who can't wait so long aborts it.
#pragma once

#include <memory>
#include <string>
#include <vector>

#include "engine/net/Url.h"

namespace Corvana::Engine {

struct HttpRequest {
  std::string method = "GET";
  std::string url;
  std::vector<std::string> headers = {};  // "Name: value"
  std::string body = "";
  size_t mostAnswerBytes = SIZE_MAX;  // a longer answer is an error
};

class WebRequest {
 public:
  using Form = Url::Fields;
  static std::unique_ptr<WebRequest> Get(const std::string& url);
  static std::unique_ptr<WebRequest> Post(const std::string& url, const Form& form);
  static std::unique_ptr<WebRequest> Send(const HttpRequest& request);
  ~WebRequest();  // aborts it

  bool IsDone();
  float Progress() const;  // of the answer, 0 to 1
  void Abort();

  // Once IsDone has said so:
  const std::string& Error() const { return error; }    // empty after a success; a status of 400 or more is an error
  int Status() const { return status; }                 // 0 when no answer came
  const std::string& Answer() const { return answer; }  // also the body of a refusal

 private:
  class HttpTransfer;
  WebRequest() = default;

  std::shared_ptr<HttpTransfer> transfer;  // none once it is done
  std::string answer, error;
  int status = 0;
};

}  // namespace Corvana::Engine
