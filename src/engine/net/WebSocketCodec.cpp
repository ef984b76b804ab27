/*
 * Lets wslay work on strings instead of a socket. Read lays out the received bytes, which wslay
 * fetches through OnRead, and whole messages come back through OnMessage. Send and Ping only
 * queue; TakeOutput makes wslay write its frames through OnWrite and returns them. The answer to a
 * ping is queued during Read, so TakeOutput has to follow even when the caller has nothing to say.
 * A failure on either way is remembered and makes IsClosed true for good.
 */
#include "engine/net/WebSocketCodec.h"

#include <openssl/rand.h>
#include <openssl/sha.h>
#include <wslay/wslay.h>

#include <utility>

#include "engine/base/Base64.h"
#include "engine/base/Errors.h"

namespace Corvana::Engine {

struct WebSocketCodec::State {
  wslay_event_context_ptr context = nullptr;
  std::string_view input;
  std::string output;
  std::vector<Message> messages;
  int64_t bytesRead = 0, bytesWritten = 0;
  bool failed = false;

  ~State() { wslay_event_context_free(context); }

  void Queue(uint8_t opcode, std::string_view bytes) {
    const wslay_event_msg message{opcode, reinterpret_cast<const uint8_t*>(bytes.data()), bytes.size()};
    wslay_event_queue_msg(context, &message);
  }
  static ssize_t OnRead(wslay_event_context_ptr context, uint8_t* buffer, size_t size, int, void* self) {
    std::string_view& input = static_cast<State*>(self)->input;
    if (input.empty()) {
      // Tells wslay that there is no more for now; any other error would count as a failure. A
      // frame may be cut anywhere, as wslay keeps its part until the next Read.
      wslay_event_set_error(context, WSLAY_ERR_WOULDBLOCK);
      return -1;
    }
    const size_t count = input.copy(reinterpret_cast<char*>(buffer), size);
    input.remove_prefix(count);
    return static_cast<ssize_t>(count);
  }
  static ssize_t OnWrite(wslay_event_context_ptr, const uint8_t* bytes, size_t size, int, void* self) {
    static_cast<State*>(self)->output.append(reinterpret_cast<const char*>(bytes), size);
    return static_cast<ssize_t>(size);
  }
  static int OnMask(wslay_event_context_ptr, uint8_t* mask, size_t size, void*) {
    // A failure here makes wslay_event_send fail, so no frame goes out under a mask that isn't
    // random.
    return RAND_bytes(mask, static_cast<int>(size)) == 1 ? 0 : -1;
  }
  static void OnMessage(wslay_event_context_ptr, const wslay_event_on_msg_recv_arg* message, void* self) {
    // wslay has dealt with pings, pongs and close frames itself.
    if (wslay_is_ctrl_frame(message->opcode)) return;
    static_cast<State*>(self)->messages.push_back(
        {std::string(message->msg, message->msg + message->msg_length), message->opcode == WSLAY_BINARY_FRAME});
  }
};

std::string WebSocketCodec::NewKey() {
  // Sixteen bytes become 24 characters of Base64.
  std::string key(16, '\0');
  RAND_bytes(reinterpret_cast<uint8_t*>(key.data()), static_cast<int>(key.size()));
  return Base64::Encode(key);
}

std::string WebSocketCodec::AcceptKey(std::string_view key) {
  const std::string text = std::string(key) + "258EAFA5-E914-47DA-95CA-C5AB0DC85B11";  // RFC 6455
  std::string digest(SHA_DIGEST_LENGTH, '\0');
  SHA1(reinterpret_cast<const uint8_t*>(text.data()), text.size(), reinterpret_cast<uint8_t*>(digest.data()));
  return Base64::Encode(digest);
}

WebSocketCodec::WebSocketCodec(Role role, size_t maxMessageBytes) : state(std::make_unique<State>()) {
  wslay_event_callbacks callbacks{};
  callbacks.recv_callback = State::OnRead;
  callbacks.send_callback = State::OnWrite;
  callbacks.genmask_callback = State::OnMask;
  callbacks.on_msg_recv_callback = State::OnMessage;
  const auto init = role == Role::Client ? wslay_event_context_client_init : wslay_event_context_server_init;
  // The State lies on the heap, so the pointer that wslay hands to the callbacks stays good as
  // long as the codec.
  if (init(&state->context, &callbacks, state.get()) != 0) throw GameError("no memory for a WebSocket");
  wslay_event_config_set_max_recv_msg_length(state->context, maxMessageBytes);
}

// Defined here, where State is complete; in the header the unique_ptr couldn't delete it.
WebSocketCodec::~WebSocketCodec() = default;

std::vector<WebSocketCodec::Message> WebSocketCodec::Read(std::string_view bytes) {
  state->input = bytes;
  state->bytesRead += std::ssize(bytes);
  // After a close frame wslay wants no more and leaves the rest of the input untouched, so without
  // that test the loop would never end.
  while (!state->input.empty() && !state->failed && wslay_event_want_read(state->context)) {
    state->failed = wslay_event_recv(state->context) != 0;
  }
  return std::exchange(state->messages, {});
}

void WebSocketCodec::Send(std::string_view text) { state->Queue(WSLAY_TEXT_FRAME, text); }
void WebSocketCodec::Ping() { state->Queue(WSLAY_PING, ""); }

void WebSocketCodec::Close(int code, std::string_view reason) {
  wslay_event_send(state->context);  // a close frame would overtake the messages that still wait
  wslay_event_queue_close(state->context, static_cast<uint16_t>(code), reinterpret_cast<const uint8_t*>(reason.data()),
                          reason.size());
}

std::string WebSocketCodec::TakeOutput() {
  // OnWrite takes whatever it is given, so nothing is held back for want of room.
  if (wslay_event_send(state->context) != 0) state->failed = true;
  state->bytesWritten += std::ssize(state->output);
  return std::exchange(state->output, {});
}

bool WebSocketCodec::IsClosed() const { return state->failed || wslay_event_get_close_sent(state->context); }
int64_t WebSocketCodec::BytesRead() const { return state->bytesRead; }
int64_t WebSocketCodec::BytesWritten() const { return state->bytesWritten; }

}  // namespace Corvana::Engine
