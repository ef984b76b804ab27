// Pairs the players who look for a duel, and carries what they send each other. It lasts as long as its sockets:
// nothing is stored.
#pragma once

#include <list>
#include <map>

#include "services/game/Api.h"

namespace Corvana::Services {

// Somebody at the other end of a socket.
struct Peer {
  ServerSocket& socket;
  Session session;
  std::string sessionId;

  Data Presence() const;
  void Tell(const std::string& name, Data message) const;
};

// Answers a message with an error, and leaves the socket open. Code 0 isn't written.
struct Refusal : GameError {
  Refusal(int code, const std::string& message) : GameError(message), code(code) {}
  int code;
};

class Matches {
 public:
  explicit Matches(Backend& backend) : backend(backend) {}

  void Update();                  // a round of the matchmaker each second
  void Forget(const Peer& peer);  // its socket is closed

  // --- What a client may send. Each returns the members of the answer, and throws FormatError or Refusal.
  Data::Members AddTicket(const Peer& peer, const Data& message);
  Data::Members RemoveTicket(const Peer& peer, const Data& message);
  Data::Members Join(const Peer& peer, const Data& message);  // with a pair's token, or whoever knows the match's id
  Data::Members Leave(const Peer& peer, const Data& message);
  Data::Members Send(const Peer& peer, const Data& message);  // to all others of the match who are there now

 private:
  struct Ticket {
    std::string id;
    const Peer* peer;
    std::map<std::string, std::string> query, properties;
    Data description;  // the player, as both of the pair are told
  };
  using Members = std::vector<const Peer*>;

  // To one member, in the order of sending.
  struct Relayed {
    UtcTime due;
    const Peer* to;
    std::string name;
    Data message;
  };
  void Relay(const Peer& to, const std::string& name, Data message);
  void DeliverRelayed();

  void Pair(const Ticket& newer, const Ticket& older) const;
  std::string MatchToJoin(const Data& message) const;
  void Leave(const Peer& peer, const std::string& matchId);

  Backend& backend;
  UtcTime lastRound;
  std::list<Ticket> tickets;               // the oldest first
  std::map<std::string, Members> matches;  // by id, while somebody is in them
  std::list<Relayed> relayed;              // and still on its way
};

}  // namespace Corvana::Services
