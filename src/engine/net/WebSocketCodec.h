// The frames of a WebSocket, for either end: bytes in, messages out, and the other way round. It knows no network.
// Pings are answered, and a frame that breaks the rules or is too long closes it.
#pragma once

#include <cstdint>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

namespace Corvana::Engine {

class WebSocketCodec {
 public:
  enum class Role { Client, Server };
  struct Message {
    std::string text;
    bool isBinary = false;
  };
  static constexpr int kNormalClosure = 1000;

  static std::string NewKey();                         // the handshake's Sec-WebSocket-Key
  static std::string AcceptKey(std::string_view key);  // and its Sec-WebSocket-Accept

  WebSocketCodec(Role role, size_t maxMessageBytes);
  ~WebSocketCodec();

  std::vector<Message> Read(std::string_view bytes);
  void Send(std::string_view text);
  void Ping();
  void Close(int code = kNormalClosure, std::string_view reason = "");
  std::string TakeOutput();  // what is to be written to the other end
  bool IsClosed() const;     // the output that was taken ended with a close frame

  int64_t BytesRead() const;
  int64_t BytesWritten() const;

 private:
  struct State;
  std::unique_ptr<State> state;
};

}  // namespace Corvana::Engine
