// A connection over which texts travel both ways. Like a WebRequest it is looked at each frame. The server's pings are
// answered even while no frame runs.
#pragma once

#include <memory>
#include <string>
#include <vector>

#include "engine/base/Dates.h"

namespace Corvana::Engine {

class WebSocket {
 public:
  explicit WebSocket(const std::string& url);  // "https://host/path?query"; starts connecting
  ~WebSocket();                                // sends what waits, and closes it
  WebSocket(const WebSocket&) = delete;

  void Send(std::string text);  // waits for the connection

  // What has happened, in this order.
  struct News {
    bool hasOpened = false;             // at some time; it stays true
    std::vector<std::string> messages;  // since the last look
    bool isClosed = false;
    std::string error;  // why
    UtcTime lastHeard;  // by the steady clock: the server's last sign of life, its pings included
  };
  News Poll();

 private:
  class SocketTransfer;
  std::shared_ptr<SocketTransfer> transfer;
};

}  // namespace Corvana::Engine
