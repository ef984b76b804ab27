// The real-time socket. It outlives the token that opened it.
#include <algorithm>

#include "engine/base/Guid.h"
#include "services/game/Matches.h"

namespace Corvana::Services {
namespace {

// What a client may send. A handler returns the members of its answer, to which the request's "cid" is added.
struct MessageKind {
  std::string name;
  std::vector<std::string> fields;
  Data::Members (Matches::*handle)(const Peer& peer, const Data& message);  // none for a ping
};
const MessageKind kMessageKinds[] = {
    {"ping", {}, nullptr},
    {"matchmaker_add",
     {"min_count", "max_count", "query", "string_properties", "numeric_properties"},
     &Matches::AddTicket},
    {"matchmaker_remove", {"ticket"}, &Matches::RemoveTicket},
    {"match_join", {"match_id", "token"}, &Matches::Join},
    {"match_leave", {"match_id"}, &Matches::Leave},
    {"match_data_send", {"match_id", "op_code", "data"}, &Matches::Send},
};

const MessageKind& KindOf(const Data::Member& message) {
  const MessageKind* kind = std::ranges::find(kMessageKinds, message.first, &MessageKind::name);
  if (kind == std::end(kMessageKinds)) throw FormatError("an unknown message");
  for (const Data::Member& field : message.second.Fields()) {
    if (!std::ranges::count(kind->fields, field.first)) throw FormatError("an unknown field");
  }
  return *kind;
}

Data::Members Handle(Matches& matches, const Peer& peer, const Data::Member& message) try {
  const auto handle = KindOf(message).handle;
  return handle ? (matches.*handle)(peer, message.second) : Data::Members{{"pong", Data::Members()}};
} catch (const Refusal& refusal) {
  return {{"error", OmitZeros({{"code", refusal.code}, {"message", refusal.what()}})}};
}

void Receive(Matches& matches, const Peer& peer, const std::string& text) try {
  Data::Members envelope = Data::FromJson(text).Fields(), answer;
  if (const auto id = std::ranges::find(envelope, "cid", &Data::Member::first); id != envelope.end()) {
    if (!id->second.IsText()) throw FormatError("the cid is no text");
    answer.push_back(*id);
    envelope.erase(id);
  }
  if (envelope.size() != 1) return peer.socket.Close("error processing message");
  for (auto& member : Handle(matches, peer, envelope[0])) answer.push_back(std::move(member));
  if (!answer.empty()) peer.socket.Send(Data(std::move(answer)).ToJson());
} catch (const FormatError&) {
  peer.socket.Close("received malformed payload");
}

void AnnounceOnline(const Peer& peer) {
  Data presence = peer.Presence();
  presence.Add("status", "");
  peer.Tell("status_presence_event", Data::Members{{"joins", Data::List(1, presence)}});
}

}  // namespace

void AddSocket(Routes& routes, Backend& backend) {
  const auto matches = std::make_shared<Matches>(backend);
  routes.update = [matches] { matches->Update(); };
  routes.Add("GET", "/ws", [&backend, matches](const Request& request) -> Response {
    const auto session = ReadToken(request.Parameter("token"), backend.Now(), backend.settings.sessionKey);
    if (!session) return {401, "Missing or invalid token\n"};
    return {
        .onUpgrade = [matches, session, appearsOnline = request.Parameter("status") == "true"](ServerSocket& socket) {
          const auto peer = std::make_shared<Peer>(Peer{socket, *session, Guid::New().ToText()});
          socket.onMessage = [matches, peer](const std::string& text) { Receive(*matches, *peer, text); };
          socket.onClosed = [matches, peer] { matches->Forget(*peer); };
          if (appearsOnline) AnnounceOnline(*peer);
        }};
  });
}

}  // namespace Corvana::Services
