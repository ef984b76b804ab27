// The real-time socket. It outlives the token that opened it.
#include <algorithm>

#include "engine/base/Guid.h"
#include "services/game/Api.h"

namespace Corvana::Services {
namespace {

// Somebody at the other end of a socket.
struct Peer {
  ServerSocket& socket;
  Session session;
  std::string sessionId;

  Data Presence() const {
    return Data::Members{{"user_id", session.userId}, {"session_id", sessionId}, {"username", session.userName}};
  }
};

// What a client may send. A handler returns the members of its answer, to which the request's "cid" is added.
struct MessageKind {
  std::string name;
  std::vector<std::string> fields;
  Data::Members (*handle)(Peer& peer, const Data& message);
};
const MessageKind kMessageKinds[] = {
    {"ping",
     {},
     [](Peer&, const Data&) {
       return Data::Members{{"pong", Data::Members()}};
     }},
};

const MessageKind& KindOf(const Data::Member& message) {
  const MessageKind* kind = std::ranges::find(kMessageKinds, message.first, &MessageKind::name);
  if (kind == std::end(kMessageKinds)) throw FormatError("an unknown message");
  for (const Data::Member& field : message.second.Fields()) {
    if (!std::ranges::count(kind->fields, field.first)) throw FormatError("an unknown field");
  }
  return *kind;
}

void Receive(Peer& peer, const std::string& text) try {
  Data::Members envelope = Data::FromJson(text).Fields(), answer;
  if (const auto id = std::ranges::find(envelope, "cid", &Data::Member::first); id != envelope.end()) {
    if (!id->second.IsText()) throw FormatError("the cid is no text");
    answer.push_back(*id);
    envelope.erase(id);
  }
  if (envelope.size() != 1) return peer.socket.Close("error processing message");
  for (auto& member : KindOf(envelope[0]).handle(peer, envelope[0].second)) answer.push_back(std::move(member));
  if (!answer.empty()) peer.socket.Send(Data(std::move(answer)).ToJson());
} catch (const FormatError&) {
  peer.socket.Close("received malformed payload");
}

void AnnounceOnline(const Peer& peer) {
  Data presence = peer.Presence();
  presence.Add("status", "");
  const Data event = Data::Members{{"joins", Data::List(1, presence)}};
  peer.socket.Send(Data(Data::Members{{"status_presence_event", event}}).ToJson());
}

}  // namespace

void AddSocket(Routes& routes, Backend& backend) {
  routes.Add("GET", "/ws", [&backend](const Request& request) -> Response {
    const auto session = ReadToken(request.Parameter("token"), backend.Now(), backend.settings.sessionKey);
    if (!session) return {401, "Missing or invalid token\n"};
    return {.onUpgrade = [session, appearsOnline = request.Parameter("status") == "true"](ServerSocket& socket) {
      const auto peer = std::make_shared<Peer>(Peer{socket, *session, Guid::New().ToText()});
      socket.onMessage = [peer](const std::string& text) { Receive(*peer, text); };
      if (appearsOnline) AnnounceOnline(*peer);
    }};
  });
}

}  // namespace Corvana::Services
