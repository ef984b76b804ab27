// A question to a web server. It goes on by itself while the game does; whoever asked looks each frame whether it is
// done:
//
//   const auto request = WebRequest::Get("https://...");
//   co_await Until([&] { return request->IsDone(); });
//   if (request->Error().empty()) Read(request->Answer());
//
// Once the server has taken the question there is no time limit: who can't wait any longer aborts it.
#pragma once

#include <memory>
#include <string>
#include <utility>
#include <vector>

namespace Corvana::Engine {

class WebRequest {
 public:
  using Form = std::vector<std::pair<std::string, std::string>>;  // names and values, sent in this order
  static std::unique_ptr<WebRequest> Get(const std::string& url);
  static std::unique_ptr<WebRequest> Post(const std::string& url, const Form& form);
  ~WebRequest();  // aborts it

  bool IsDone();
  float Progress() const { return progress; }           // of the answer, 0 to 1
  const std::string& Error() const { return error; }    // why there is no answer; a refusal of the server counts
  const std::string& Answer() const { return answer; }  // whole once the request is done without an error
  void Abort();

 private:
  struct Line;  // to the server
  explicit WebRequest(const std::string& url);
  void Finish(std::string why);

  std::unique_ptr<Line> line;  // none once it is done
  std::string answer, error;
  float progress = 0;
};

}  // namespace Corvana::Engine
