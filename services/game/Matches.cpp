#include "services/game/Matches.h"

#include <algorithm>
#include <charconv>
#include <sstream>

#include "engine/base/Base64.h"
#include "engine/base/Chance.h"
#include "engine/base/Guid.h"

namespace Corvana::Services {
namespace {

// A thousand at once are answered within a second.
constexpr auto kRoundTime = std::chrono::milliseconds(500);
constexpr int kMaxTickets = 3;  // of one socket
constexpr int kPairTokenSeconds = 30;
constexpr int kInvalidArgument = 3, kNotFound = 4;  // the socket has codes of its own

Refusal NoTicket() { return {0, "Error adding to matchmaker"}; }

// "+properties.match-group:arena1 +properties.arena-level-index:4": all of them must hold.
std::map<std::string, std::string> ReadQuery(const std::string& text) {
  const std::string start = "+properties.";
  std::map<std::string, std::string> query;
  std::istringstream terms(text);
  for (std::string term; terms >> term;) {
    const size_t colon = term.find(':');
    if (!term.starts_with(start) || colon == term.npos || colon + 1 == term.size()) throw NoTicket();
    query[term.substr(start.size(), colon - start.size())] = term.substr(colon + 1);
  }
  if (query.empty()) throw NoTicket();
  return query;
}

std::string TextOf(double number) {
  char digits[32];
  return {digits, std::to_chars(digits, std::end(digits), number).ptr};
}

Data PresenceEvent(const std::string& matchId, const char* change, const Peer& peer) {
  return Data::Members{{"match_id", matchId}, {change, Data::List(1, peer.Presence())}};
}

}  // namespace

Data Peer::Presence() const {
  return Data::Members{{"user_id", session.userId}, {"session_id", sessionId}, {"username", session.userName}};
}

void Peer::Tell(const std::string& name, Data message) const {
  socket.Send(Data(Data::Members{{name, std::move(message)}}).ToJson());
}

void Matches::Forget(const Peer& peer) {
  std::erase_if(tickets, [&](const Ticket& ticket) { return ticket.peer == &peer; });
  std::vector<std::string> joined;
  for (const auto& [id, members] : matches) {
    if (std::ranges::count(members, &peer)) joined.push_back(id);
  }
  for (const std::string& id : joined) Leave(peer, id);
  std::erase_if(relayed, [&](const Relayed& message) { return message.to == &peer; });
}

// --- The matchmaker

Data::Members Matches::AddTicket(const Peer& peer, const Data& message) {
  Ticket ticket{Guid::New().ToText(), &peer, ReadQuery(Json::Text(message, "query")), {}, {}};
  Data::Members description{{"presence", peer.Presence()}};
  for (const char* kind : {"string_properties", "numeric_properties"}) {
    const Data& properties = Json::Member(message, kind);
    if (properties.IsNothing()) continue;
    for (const auto& [name, value] : properties.Fields()) {
      const bool isText = std::string_view(kind).starts_with("string");
      ticket.properties[name] = isText ? value.Text() : TextOf(value.Number());
    }
    description.emplace_back(kind, properties);
  }
  ticket.description = std::move(description);

  const bool isForTwo = Json::Whole(message, "min_count") == 2 && Json::Whole(message, "max_count") == 2;
  if (!isForTwo || std::ranges::count(tickets, &peer, &Ticket::peer) >= kMaxTickets) throw NoTicket();
  tickets.push_back(std::move(ticket));
  return {{"matchmaker_ticket", Data::Members{{"ticket", tickets.back().id}}}};
}

Data::Members Matches::RemoveTicket(const Peer& peer, const Data& message) {
  const std::string id = Json::Text(message, "ticket");
  if (!std::erase_if(tickets, [&](const Ticket& ticket) { return ticket.peer == &peer && ticket.id == id; })) {
    throw Refusal(kInvalidArgument, "Matchmaker ticket not found");
  }
  return {};
}

// Only the newer one's query must fit: who has beaten an arena takes anybody there who waits, but isn't taken.
void Matches::Update() {
  DeliverRelayed();
  if (backend.Now() - lastRound < kRoundTime) return;
  lastRound = backend.Now();
  for (auto newer = tickets.begin(); newer != tickets.end();) {
    const auto older = std::find_if(tickets.begin(), newer, [&](const Ticket& ticket) {
      return ticket.peer != newer->peer && std::ranges::includes(ticket.properties, newer->query);
    });
    if (older == newer) {
      ++newer;
      continue;
    }
    Pair(*newer, *older);
    tickets.erase(older);
    newer = tickets.erase(newer);
  }
}

void Matches::Pair(const Ticket& newer, const Ticket& older) const {
  const Data claims =
      Data::Members{{"exp", backend.Now().Unix() + kPairTokenSeconds}, {"mid", Guid::New().ToText() + "."}};
  const std::string token = WriteClaims(claims, backend.settings.sessionKey);
  for (const Ticket* ticket : {&newer, &older}) {
    ticket->peer->Tell("matchmaker_matched", Data::Members{{"ticket", ticket->id},
                                                           {"token", token},
                                                           {"users", Data::List{newer.description, older.description}},
                                                           {"self", ticket->description}});
  }
}

// --- The relay

std::string Matches::MatchToJoin(const Data& message) const {
  if (message.Find("token")) {
    const auto claims = ReadClaims(Json::Text(message, "token"), backend.Now(), backend.settings.sessionKey);
    const std::string id = claims ? Json::Text(*claims, "mid") : "";
    if (id.empty()) throw Refusal(kInvalidArgument, "Invalid match token");
    return id;
  }
  const std::string id = Json::Text(message, "match_id");
  if (!id.ends_with('.')) throw Refusal(kInvalidArgument, "Invalid match ID");
  if (!matches.contains(id)) throw Refusal(kNotFound, "Match not found");
  return id;
}

void Matches::Relay(const Peer& to, const std::string& name, Data message) {
  if (backend.settings.relayMilliseconds <= 0) return to.Tell(name, std::move(message));
  UtcTime due = backend.Now() + std::chrono::milliseconds(Chance::Below(backend.settings.relayMilliseconds + 1));
  for (const Relayed& earlier : relayed) {
    if (earlier.to == &to) due = std::max(due, earlier.due);
  }
  relayed.push_back({due, &to, name, std::move(message)});
}

void Matches::DeliverRelayed() {
  while (!relayed.empty()) {
    const auto next = std::ranges::min_element(relayed, {}, &Relayed::due);
    if (backend.Now() < next->due) return;
    const Relayed message = std::move(*next);
    relayed.erase(next);
    message.to->Tell(message.name, message.message);
  }
}

Data::Members Matches::Join(const Peer& peer, const Data& message) {
  const std::string id = MatchToJoin(message);
  Members& members = matches[id];
  Data::List others;
  for (const Peer* member : members) {
    if (member != &peer) others.push_back(member->Presence());
  }
  if (!std::ranges::count(members, &peer)) {
    members.push_back(&peer);
    for (const Peer* member : members) Relay(*member, "match_presence_event", PresenceEvent(id, "joins", peer));
  }
  const int size = static_cast<int>(others.size());
  return {{"match",
           OmitZeros({{"match_id", id}, {"size", size}, {"presences", std::move(others)}, {"self", peer.Presence()}})}};
}

Data::Members Matches::Leave(const Peer& peer, const Data& message) {
  Leave(peer, Json::Text(message, "match_id"));
  return {};
}

void Matches::Leave(const Peer& peer, const std::string& matchId) {
  const auto match = matches.find(matchId);
  if (match == matches.end() || !std::erase(match->second, &peer)) return;
  for (const Peer* member : match->second)
    Relay(*member, "match_presence_event", PresenceEvent(matchId, "leaves", peer));
  if (match->second.empty()) matches.erase(match);
}

Data::Members Matches::Send(const Peer& peer, const Data& message) {
  const std::string id = Json::Text(message, "match_id"), data = Json::Text(message, "data");
  const std::string code = std::to_string(Json::Whole(message, "op_code"));
  Base64::Decode(data);  // throws for what is none
  const auto match = matches.find(id);
  if (match == matches.end() || !std::ranges::count(match->second, &peer)) return {};
  const Data sent = OmitZeros(
      {{"match_id", id}, {"presence", peer.Presence()}, {"op_code", code == "0" ? "" : code}, {"data", data}});
  for (const Peer* member : match->second) {
    if (member != &peer) Relay(*member, "match_data", sent);
  }
  return {};
}

}  // namespace Corvana::Services
