// The one network thread, which carries every WebRequest and WebSocket. It calls nothing of the game: whoever holds a
// request or a socket looks at it from the main thread, and ends it by letting go of it.
//
// Plain "http://" reaches this machine only. Anything else needs "https://" and a certificate that checks out.
#pragma once

#include <cstdint>

namespace Corvana::Engine::Network {

// What is under way at one end of the network.
struct Traffic {
  int openRequests = 0;  // without an answer yet; a socket's handshake is one
  int openSockets = 0;
  int64_t bytesToServer = 0, bytesToClient = 0;  // of the open sockets
  bool operator==(const Traffic&) const = default;
};

// For scenarios and tests, which must play the same game each time: no thread runs, and the network moves only inside
// Step. Nothing is in flight once the server's Traffic equals the one that Step returns.
void SetStepped(bool stepped);
Traffic Step();

}  // namespace Corvana::Engine::Network
