// Which function answers which request:
//
//   routes.Add("GET", "/time", [&](const Request&) { return Response{.body = "12"}; });
//   routes.Add("PUT", "/users/*", ...);    // what "*" stands for is in request.rest
//
// A handler refuses by throwing: HttpError with its own status, FormatError for a 400, anything else for a 500.
#pragma once

#include <functional>
#include <string>
#include <string_view>
#include <vector>

#include "engine/base/Data.h"
#include "engine/base/Errors.h"
#include "engine/net/Url.h"

namespace Corvana::Services {

using namespace Corvana::Engine;

struct Request {
  std::string method;
  std::string path, rest;  // still percent-encoded
  Url::Fields query, headers;
  std::string body;
  std::string client = "";  // the address that it came from, as nginx tells it

  // Each is empty when there is no such thing.
  std::string Parameter(std::string_view name) const;  // of the query; a "+" has become a space
  std::vector<std::string> Parameters(std::string_view name) const;
  std::string Header(std::string_view name) const;
  std::string FormField(std::string_view name) const;  // of the body
};

// The server's end of a WebSocket. It stands until onClosed was called.
class ServerSocket {
 public:
  virtual void Send(std::string text) = 0;
  virtual void Close(std::string_view reason) = 0;

  std::function<void(const std::string& text)> onMessage;
  std::function<void()> onClosed;

 protected:
  ~ServerSocket() = default;
};

struct Response {
  int status = 200;
  std::string body = "";
  std::string contentType = "text/plain; charset=utf-8";
  std::function<void(ServerSocket&)> onUpgrade = nullptr;  // makes a WebSocket of the connection
  std::function<Response()> work = nullptr;  // makes the real answer, on a thread of its own: nobody waits for it

  static Response Json(const Data& value, int status = 200) { return {status, value.ToJson(), "application/json"}; }
};

struct HttpError : GameError {
  HttpError(int status, const std::string& message) : GameError(message), status(status) {}
  int status;
};

class Routes {
 public:
  using Handler = std::function<Response(const Request&)>;

  void Add(std::string method, std::string pattern, Handler handler);
  Response Answer(Request request) const;

  std::function<void()> update;  // at every poll, for what time alone brings about
  size_t maxBodyBytes = 256 * 1024;
  std::function<Response(const HttpError&)> errorResponse = [](const HttpError& error) {
    return Response{error.status, error.what()};
  };

 private:
  struct Route {
    std::string method, pattern;
    Handler handler;
  };
  Response Dispatch(Request& request) const;

  std::vector<Route> routes;
};

}  // namespace Corvana::Services
