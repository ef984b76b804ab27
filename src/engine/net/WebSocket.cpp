/*
 * Runs the client's end of a WebSocket over a connection that libcurl has made. OnCompleted queues
 * the upgrade request; from then on each Advance reads bytes, looks for the handshake's answer
 * until it has come, passes frames through the codec and writes what is due. The main thread meets
 * the network thread at two lists under a mutex and at a few atomics: Send fills outgoing, and
 * Poll empties incoming.
 */
#include "engine/net/WebSocket.h"

#include <mutex>
#include <utility>

#include "engine/net/Transfer.h"
#include "engine/net/WebSocketCodec.h"

namespace Corvana::Engine {

// libcurl makes the connection, with TLS and through a proxy where there is one; the rest is bytes for the codec.
class WebSocket::SocketTransfer : public Transfer {
 public:
  explicit SocketTransfer(const std::string& url) : Transfer(url) {
    curl_easy_setopt(handle, CURLOPT_CONNECT_ONLY, 1L);
    // A proxy has to pass the bytes on unchanged, and the Upgrade header belongs to HTTP/1.1
    // alone.
    curl_easy_setopt(handle, CURLOPT_HTTPPROXYTUNNEL, 1L);
    curl_easy_setopt(handle, CURLOPT_HTTP_VERSION, CURL_HTTP_VERSION_1_1);
  }

  std::atomic<bool> hasOpened = false;
  std::atomic<UtcTime> lastHeard = DeviceClock::SteadyNow();
  std::mutex mutex;  // for the two lists
  std::vector<std::string> outgoing, incoming;

 private:
  static constexpr size_t kMaxHandshakeBytes = 16 * 1024;
  static constexpr size_t kMaxMessageBytes = 1024 * 1024;

  void OnCompleted() override {
    curl_easy_getinfo(handle, CURLINFO_ACTIVESOCKET, &socket);
    if (socket == CURL_SOCKET_BAD) return Finish("the connection was lost");
    unwritten =
        "GET " + target + " HTTP/1.1\r\nHost: " + host +
        "\r\nUpgrade: websocket\r\nConnection: Upgrade\r\nSec-WebSocket-Version: 13\r\nSec-WebSocket-Key: " + key +
        "\r\n\r\n";
  }

  void Advance() override {
    // There is no socket before OnCompleted, while libcurl is still connecting.
    if (socket == CURL_SOCKET_BAD) return;
    // A loss is kept for later, so that messages which came with the last bytes are handed over
    // before Finish.
    const bool isConnected = Read();
    if (!hasOpened) ReadHandshake();
    if (IsFinished()) return;
    if (hasOpened) ExchangeMessages();
    if (!isConnected || !Write()) return Finish("the connection was lost");
    if (codec.IsClosed()) Finish("the connection was closed");
  }

  bool Read() {
    char buffer[16 * 1024];
    // The limit keeps a fast server from holding the thread in this loop; the rest waits in the
    // socket for the next step.
    while (unread.size() < kMaxMessageBytes) {
      size_t count = 0;
      const CURLcode result = curl_easy_recv(handle, buffer, sizeof buffer, &count);
      if (result == CURLE_AGAIN) break;
      if (result == CURLE_OK) lastHeard = DeviceClock::SteadyNow();  // also when it hangs up
      // A successful read of no bytes means that the other end has hung up.
      if (result != CURLE_OK || count == 0) return false;
      unread.append(buffer, count);
    }
    return true;
  }

  bool Write() {
    while (!unwritten.empty()) {
      size_t count = 0;
      const CURLcode result = curl_easy_send(handle, unwritten.data(), unwritten.size(), &count);
      // A full socket is no failure: the rest stays in unwritten, and SocketToWatch then asks for
      // room.
      if (result != CURLE_OK) return result == CURLE_AGAIN;
      unwritten.erase(0, count);
    }
    return true;
  }

  void ReadHandshake() {
    const size_t end = unread.find("\r\n\r\n");
    if (end == unread.npos) {
      if (unread.size() > kMaxHandshakeBytes) Finish("the handshake has no end");
      return;
    }
    const std::string head = unread.substr(0, end);
    if (!head.starts_with("HTTP/1.1 101") || head.find(WebSocketCodec::AcceptKey(key)) == head.npos) {
      return Finish("the handshake was refused: " + head.substr(0, head.find('\r')));
    }
    // Frames may have come right behind the head; they stay in unread for the codec.
    unread.erase(0, end + 4);
    hasOpened = true;
  }

  void ExchangeMessages() {
    const bool isLast = IsAbandoned();  // asked first, so that all that was sent before is in the list
    const std::lock_guard lock(mutex);
    for (auto& message : codec.Read(std::exchange(unread, {}))) incoming.push_back(std::move(message.text));
    for (const std::string& text : std::exchange(outgoing, {})) codec.Send(text);
    if (isLast) codec.Close();
    unwritten += codec.TakeOutput();
  }

  std::optional<curl_waitfd> SocketToWatch() const override {
    if (socket == CURL_SOCKET_BAD) return std::nullopt;
    // Room for writing is asked for only when bytes wait, since an idle socket nearly always has
    // it and the wait would end at once.
    return curl_waitfd{socket, static_cast<short>(CURL_WAIT_POLLIN | (unwritten.empty() ? 0 : CURL_WAIT_POLLOUT)), 0};
  }

  void Count(Network::Traffic& traffic) const override {
    ++(hasOpened ? traffic.openSockets : traffic.openRequests);
    traffic.bytesToServer += codec.BytesWritten();
    traffic.bytesToClient += codec.BytesRead();
  }

  const std::string key = WebSocketCodec::NewKey();
  WebSocketCodec codec{WebSocketCodec::Role::Client, kMaxMessageBytes};
  curl_socket_t socket = CURL_SOCKET_BAD;
  std::string unread, unwritten;
};

WebSocket::WebSocket(const std::string& url) : transfer(std::make_shared<SocketTransfer>(url)) {
  Transfer::Start(transfer);
}

WebSocket::~WebSocket() { transfer->Abandon(); }

void WebSocket::Send(std::string text) {
  const std::lock_guard lock(transfer->mutex);
  transfer->outgoing.push_back(std::move(text));
  Transfer::WakeThread();
}

WebSocket::News WebSocket::Poll() {
  News news;
  news.isClosed = transfer->IsFinished();  // asked first, so that no message comes after it
  if (news.isClosed) news.error = transfer->Error();
  news.lastHeard = transfer->lastHeard;
  const std::lock_guard lock(transfer->mutex);
  // Read under the lock, so that no message is delivered with hasOpened still false: it was set
  // before the first of them was listed.
  news.hasOpened = transfer->hasOpened;
  news.messages = std::exchange(transfer->incoming, {});
  return news;
}

}  // namespace Corvana::Engine
