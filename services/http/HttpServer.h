// HTTP and WebSockets on one thread: all that happens, happens inside Poll, in the order in which the clients came.
// Only what takes long has a thread of its own (Response::work). A connection carries one request.
#pragma once

#include <functional>
#include <list>
#include <string>

#include "engine/net/Network.h"
#include "services/http/Routes.h"

namespace Corvana::Services {

// How the server misbehaves, for scenarios and tests.
struct Fault {
  enum class Kind {
    None,
    Down,     // every connection is cut
    Silent,   // connections stay open, and nothing is done or answered
    Slow,     // requests are carried out at once, and answered `seconds` later
    Narrow,   // all answers share a line that carries `kilobits` a second
    Failing,  // every request gets a 500
    Twice,    // every request is carried out and answered twice
    Garbage,  // every request gets a web page, as from a hotel that wants a login first
  };
  Kind kind = Kind::None;
  double seconds = 0, kilobits = 0;
  std::string only = "";  // it hits only requests whose address holds this text
  int after = 0;          // and lets so many of them pass first
};

class HttpServer {
 public:
  explicit HttpServer(std::function<double()> secondsNow, size_t maxConnections = 512);
  ~HttpServer();

  // Lets this program open as many files as it may, and returns how many connections that leaves room for.
  static size_t AllowManyConnections();

  // Port 0 is any free one. Returns the port; throws GameError when it is taken. The routes must outlive the server.
  int Listen(const std::string& address, int port, const Routes& routes);
  void Poll(int waitMilliseconds);

  void SetFault(Fault newFault) { fault = std::move(newFault); }
  Network::Traffic Traffic() const;

 private:
  struct Listener;
  class Connection;
  void Accept(const Listener& listener);
  Fault::Kind FaultFor(const std::string& target);
  Fault::Kind GeneralFault() const;
  double ArrivalOf(size_t bytes);

  std::function<double()> secondsNow;
  const size_t maxConnections;
  const long maxHalfOpen = static_cast<long>(maxConnections) / 2;  // of one client: its requests are still on their way
  Fault fault;
  double lineIsFreeAt = 0;
  std::list<Listener> listeners;
  std::list<Connection> connections;
};

}  // namespace Corvana::Services
