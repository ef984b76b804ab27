#include "services/http/HttpServer.h"

#include <arpa/inet.h>
#include <http_parser.h>
#include <netinet/tcp.h>
#include <poll.h>
#include <sys/resource.h>
#include <sys/socket.h>
#include <unistd.h>
#include <zstd.h>

#include <algorithm>
#include <cstring>
#include <deque>
#include <future>
#include <optional>

#include "engine/net/WebSocketCodec.h"
#include "engine/scene/Guard.h"

namespace Corvana::Services {
namespace {

constexpr size_t kMaxSocketMessageBytes = 4096;
constexpr size_t kMaxUnwrittenSocketBytes = 1024 * 1024;  // for a client that has stopped reading
constexpr double kSecondsForRequest = 60;
constexpr double kSecondsBetweenPings = 15;
constexpr double kSecondsForPong = 10;

struct Descriptor {
  explicit Descriptor(int number) : number(number) {}
  ~Descriptor() { close(number); }
  Descriptor(const Descriptor&) = delete;
  int number;
};

// Puts a request together from its bytes. Of a body that is too long it keeps one byte more than is allowed.
class RequestReader {
 public:
  explicit RequestReader(size_t maxBodyBytes) : maxBodyBytes(maxBodyBytes) {
    http_parser_init(&parser, HTTP_REQUEST);
    parser.data = this;
  }

  void Read(std::string_view bytes) {
    http_parser_settings settings{};
    settings.on_url = [](http_parser* p, const char* text, size_t size) { return Of(p).target.append(text, size), 0; };
    settings.on_header_field = OnHeaderName;
    settings.on_header_value = OnHeaderValue;
    settings.on_body = OnBody;
    settings.on_message_complete = OnComplete;
    http_parser_execute(&parser, &settings, bytes.data(), bytes.size());
    isMalformed = !isComplete && parser.http_errno != HPE_OK;
  }

  Request request;
  std::string target;
  bool isComplete = false, isMalformed = false;

 private:
  static RequestReader& Of(http_parser* parser) { return *static_cast<RequestReader*>(parser->data); }
  static int OnHeaderName(http_parser* parser, const char* text, size_t size) {
    RequestReader& self = Of(parser);
    if (!std::exchange(self.isInName, true)) self.request.headers.emplace_back();
    self.request.headers.back().first.append(text, size);
    return 0;
  }
  static int OnHeaderValue(http_parser* parser, const char* text, size_t size) {
    Of(parser).isInName = false;
    Of(parser).request.headers.back().second.append(text, size);
    return 0;
  }
  static int OnBody(http_parser* parser, const char* text, size_t size) {
    std::string& body = Of(parser).request.body;
    body.append(text, std::min(size, Of(parser).maxBodyBytes + 1 - body.size()));
    return 0;
  }
  static int OnComplete(http_parser* parser) {
    RequestReader& self = Of(parser);
    const size_t mark = self.target.find('?');
    self.request.method = http_method_str(static_cast<http_method>(parser->method));
    self.request.path = self.target.substr(0, mark);
    if (mark != self.target.npos) self.request.query = Url::DecodeFields(self.target.substr(mark + 1));
    self.isComplete = true;
    http_parser_pause(parser, 1);
    return 0;
  }

  size_t maxBodyBytes;
  http_parser parser;
  bool isInName = false;
};

// Configuration and levels shrink to a tenth, which a slow line feels.
std::string Pack(const std::string& body) {
  std::string packed(ZSTD_compressBound(body.size()), '\0');
  const size_t size = ZSTD_compress(packed.data(), packed.size(), body.data(), body.size(), ZSTD_CLEVEL_DEFAULT);
  if (ZSTD_isError(size)) throw GameError("no memory to pack an answer");
  packed.resize(size);
  return packed;
}

std::string BytesOf(const Response& response, bool mayPack) {
  constexpr size_t kWorthPacking = 1024;
  const bool isPacked = mayPack && response.body.size() >= kWorthPacking;
  const std::string body = isPacked ? Pack(response.body) : response.body;
  return "HTTP/1.1 " + std::to_string(response.status) + " " +
         http_status_str(static_cast<http_status>(response.status)) + "\r\nContent-Type: " + response.contentType +
         (isPacked ? "\r\nContent-Encoding: zstd" : "") + "\r\nContent-Length: " + std::to_string(body.size()) +
         "\r\nCache-Control: no-store\r\nConnection: close\r\n\r\n" + body;
}

}  // namespace

struct HttpServer::Listener {
  Listener(int number, const Routes& routes) : descriptor(number), routes(routes) {}
  Descriptor descriptor;
  const Routes& routes;
};

class HttpServer::Connection final : public ServerSocket {
 public:
  Connection(HttpServer& server, int number, in_addr_t client, const Routes& routes)
      : server(server),
        descriptor(number),
        client(client),
        routes(routes),
        reader(routes.maxBodyBytes),
        lastHeard(Now()) {}

  bool IsHalfOpenOf(in_addr_t address) const { return client == address && state == State::Reading; }

  pollfd Interest() const {
    return {descriptor.number, static_cast<short>(POLLIN | (unwritten.empty() ? 0 : POLLOUT)), 0};
  }

  void Read() {
    char buffer[64 * 1024];
    const ssize_t count = recv(descriptor.number, buffer, sizeof buffer, 0);
    if (count <= 0) {
      isCut |= count == 0 || (errno != EAGAIN && errno != EINTR);
      return;
    }
    const std::string_view bytes(buffer, static_cast<size_t>(count));
    if (state == State::Socket) return ReadMessages(bytes);
    if (state != State::Reading) return;
    reader.Read(bytes);
    if (reader.isMalformed) Answer(routes.errorResponse({400, "Bad Request"}));
    if (reader.isComplete) Handle();
  }

  void Write() {
    if (state == State::Holding && held && Now() >= heldUntil) Answer(*std::exchange(held, std::nullopt));
    if (working.valid() && working.wait_for(std::chrono::seconds(0)) == std::future_status::ready)
      Answer(working.get());
    if (state == State::Socket) WriteMessages();
    if (unwritten.empty()) return;
    const ssize_t count = send(descriptor.number, unwritten.data(), unwritten.size(), MSG_NOSIGNAL);
    if (count >= 0) unwritten.erase(0, static_cast<size_t>(count));
    isCut |= count < 0 && errno != EAGAIN && errno != EINTR;
  }

  bool IsOver() const {
    if (working.valid()) return false;  // its end would be waited for
    if (isCut || server.GeneralFault() == Fault::Kind::Down) return true;
    if (state == State::Socket) return unwritten.size() > kMaxUnwrittenSocketBytes || codec->IsClosed();
    if (state == State::Holding) return false;
    return (state == State::Answered && unwritten.empty()) || Now() - lastHeard > kSecondsForRequest;
  }

  void Count(Network::Traffic& traffic) const {
    if (state == State::Holding && !working.valid()) ++traffic.openRequests;
    if (state != State::Socket) return;
    ++traffic.openSockets;
    traffic.bytesToServer += codec->BytesRead();
    traffic.bytesToClient += codec->BytesWritten();
  }

  void Send(std::string text) override {
    const Fault::Kind kind = server.GeneralFault();
    if (kind == Fault::Kind::Twice) outgoing.push_back({Now(), text});
    outgoing.push_back({Now() + (kind == Fault::Kind::Slow ? server.fault.seconds : 0), std::move(text)});
  }

  void Close(std::string_view reason) override {
    WriteMessages();
    codec->Close(WebSocketCodec::kNormalClosure, reason);
    isClosing = true;
  }

 private:
  enum class State { Reading, Holding, Answered, Socket };
  struct Outgoing {
    double time;
    std::string text;
  };

  double Now() const { return server.secondsNow(); }

  // A proxy on this machine says for whom it asks.
  std::string Client() const {
    const std::string named = reader.request.Header("X-Real-IP");
    if (client == htonl(INADDR_LOOPBACK) && !named.empty()) return named;
    char text[INET_ADDRSTRLEN];
    return inet_ntop(AF_INET, &client, text, sizeof text);
  }

  void Handle() {
    state = State::Holding;
    reader.request.client = Client();
    switch (server.FaultFor(reader.target)) {
      case Fault::Kind::None:
        return Answer(routes.Answer(reader.request));
      case Fault::Kind::Down:
        isCut = true;
        return;
      case Fault::Kind::Silent:
        return;
      case Fault::Kind::Slow:
        held = routes.Answer(reader.request);
        heldUntil = Now() + server.fault.seconds;
        return;
      case Fault::Kind::Narrow:
        held = routes.Answer(reader.request);
        heldUntil = server.ArrivalOf(BytesOf(*held, MayPack()).size());
        return;
      case Fault::Kind::Failing:
        return Answer(routes.errorResponse({500, "Internal Server Error"}));
      case Fault::Kind::Garbage:
        return Answer({200, "<!DOCTYPE html><html><body>Welcome! Room number?</body></html>", "text/html"});
      case Fault::Kind::Twice:
        Answer(routes.Answer(reader.request));
        if (state == State::Answered) Answer(routes.Answer(reader.request));
    }
  }

  bool MayPack() const { return reader.request.Header("Accept-Encoding").find("zstd") != std::string::npos; }

  void Answer(const Response& response) {
    lastHeard = Now();
    if (response.work) {
      working = std::async(std::launch::async, response.work);
      return;
    }
    state = State::Answered;
    const std::string key = reader.request.Header("Sec-WebSocket-Key");
    if (!response.onUpgrade || key.empty()) {
      unwritten += BytesOf(response.onUpgrade ? Response{400, "Bad Request"} : response, MayPack());
      return;
    }
    state = State::Socket;
    unwritten =
        "HTTP/1.1 101 Switching Protocols\r\nUpgrade: websocket\r\nConnection: Upgrade\r\nSec-WebSocket-Accept: " +
        WebSocketCodec::AcceptKey(key) + "\r\n\r\n";
    codec.emplace(WebSocketCodec::Role::Server, kMaxSocketMessageBytes);
    Guard(nullptr, [&] { response.onUpgrade(*this); });
  }

  void ReadMessages(std::string_view bytes) {
    lastHeard = Now();
    pingedAt.reset();
    for (const auto& message : codec->Read(bytes)) {
      if (isClosing || server.GeneralFault() == Fault::Kind::Silent) return;
      if (message.isBinary) return Close("received unexpected WebSocket message type");
      if (onMessage) Guard(nullptr, [&] { onMessage(message.text); });
    }
  }

  void WriteMessages() {
    if (server.GeneralFault() == Fault::Kind::Silent) return;
    for (; !outgoing.empty() && outgoing.front().time <= Now(); outgoing.pop_front())
      codec->Send(outgoing.front().text);
    if (pingedAt && Now() - *pingedAt >= kSecondsForPong) codec->Close(WebSocketCodec::kNormalClosure, "i/o timeout");
    if (!pingedAt && Now() - lastHeard >= kSecondsBetweenPings) {
      codec->Ping();
      pingedAt = Now();
    }
    unwritten += codec->TakeOutput();
  }

  HttpServer& server;
  Descriptor descriptor;
  in_addr_t client;
  const Routes& routes;
  RequestReader reader;
  State state = State::Reading;
  bool isCut = false;
  double lastHeard;
  std::string unwritten;

  std::optional<Response> held;
  double heldUntil = 0;
  std::future<Response> working;

  std::optional<WebSocketCodec> codec;
  std::deque<Outgoing> outgoing;
  std::optional<double> pingedAt;
  bool isClosing = false;
};

size_t HttpServer::AllowManyConnections() {
  rlimit files{};
  getrlimit(RLIMIT_NOFILE, &files);
  files.rlim_cur = files.rlim_max;
  setrlimit(RLIMIT_NOFILE, &files);
  return files.rlim_max / 2;
}

HttpServer::HttpServer(std::function<double()> secondsNow, size_t maxConnections)
    : secondsNow(std::move(secondsNow)), maxConnections(maxConnections) {}
HttpServer::~HttpServer() = default;

int HttpServer::Listen(const std::string& address, int port, const Routes& routes) {
  sockaddr_in local{};
  local.sin_family = AF_INET;
  local.sin_port = htons(static_cast<uint16_t>(port));
  if (inet_pton(AF_INET, address.c_str(), &local.sin_addr) != 1) throw ArgumentError("not an IPv4 address: " + address);
  std::list<Listener> made;
  const int number =
      made.emplace_back(socket(AF_INET, SOCK_STREAM | SOCK_NONBLOCK | SOCK_CLOEXEC, 0), routes).descriptor.number;
  const int on = 1;
  setsockopt(number, SOL_SOCKET, SO_REUSEADDR, &on, sizeof on);
  setsockopt(number, IPPROTO_TCP, TCP_NODELAY, &on, sizeof on);  // the connections inherit it
  socklen_t size = sizeof local;
  auto* name = reinterpret_cast<sockaddr*>(&local);
  if (bind(number, name, size) != 0 || listen(number, SOMAXCONN) != 0 || getsockname(number, name, &size) != 0) {
    throw GameError("can't listen on " + address + ":" + std::to_string(port) + ": " + std::strerror(errno));
  }
  listeners.splice(listeners.end(), made);
  return ntohs(local.sin_port);
}

void HttpServer::Poll(int waitMilliseconds) {
  std::vector<pollfd> interests;
  for (const Connection& connection : connections) interests.push_back(connection.Interest());
  for (const Listener& listener : listeners) interests.push_back({listener.descriptor.number, POLLIN, 0});
  poll(interests.data(), interests.size(), waitMilliseconds);

  auto interest = interests.begin();
  for (Connection& connection : connections) {
    if (interest++->revents) connection.Read();
  }
  for (const Listener& listener : listeners) {
    if (interest++->revents) Accept(listener);
    if (listener.routes.update) Guard(nullptr, listener.routes.update);
  }
  // The end of a socket may give the others something to write.
  for (bool hasEnded = true; hasEnded;) {
    for (Connection& connection : connections) connection.Write();
    hasEnded = 0 < connections.remove_if([](const Connection& connection) {
      if (!connection.IsOver()) return false;
      if (connection.onClosed) Guard(nullptr, connection.onClosed);
      return true;
    });
  }
}

void HttpServer::Accept(const Listener& listener) {
  while (true) {
    sockaddr_in from{};
    socklen_t size = sizeof from;
    const int number =
        accept4(listener.descriptor.number, reinterpret_cast<sockaddr*>(&from), &size, SOCK_NONBLOCK | SOCK_CLOEXEC);
    if (number < 0) return;
    const in_addr_t client = from.sin_addr.s_addr;
    const auto isHalfOpen = [client](const Connection& one) { return one.IsHalfOpenOf(client); };
    if (std::ranges::count_if(connections, isHalfOpen) >= maxHalfOpen)  // the oldest gives way
      connections.erase(std::ranges::find_if(connections, isHalfOpen));
    connections.emplace_back(*this, number, client, listener.routes);
    if (connections.size() > maxConnections) connections.pop_back();
  }
}

Fault::Kind HttpServer::FaultFor(const std::string& target) {
  if (target.find(fault.only) == target.npos) return Fault::Kind::None;
  if (fault.after == 0) return fault.kind;
  --fault.after;
  return Fault::Kind::None;
}

double HttpServer::ArrivalOf(size_t bytes) {
  lineIsFreeAt = std::max(lineIsFreeAt, secondsNow()) + static_cast<double>(bytes) * 8 / 1000 / fault.kilobits;
  return lineIsFreeAt;
}

Fault::Kind HttpServer::GeneralFault() const {
  return fault.only.empty() && fault.after == 0 ? fault.kind : Fault::Kind::None;
}

Network::Traffic HttpServer::Traffic() const {
  Network::Traffic traffic;
  for (const Connection& connection : connections) connection.Count(traffic);
  return traffic;
}

}  // namespace Corvana::Services
