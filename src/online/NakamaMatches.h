// Finds somebody for a duel on the game server, joins the match with them, and carries what both send each other.
//
// Anybody who knows a match's id can join it and send there. What comes from others than the paired opponent is
// dropped.
#pragma once

#include <cstdint>
#include <optional>

#include "foundation/StagioBase.h"
#include "online/NKRecords.h"
#include "online/nakama/NakamaSocket.h"

namespace Corvana::Casual {

struct NakamaPresence {
  std::string userId, userName, sessionId;
};

struct NakamaMatch {
  std::string id;
  NakamaPresence self;
};

class NakamaMatches : public StagioBase {
 public:
  using Failed = NakamaSocket::Failed;
  using Joined = std::function<void(const NakamaMatch& match)>;

  explicit NakamaMatches(NakamaSocket& socket);
  void Update(double seconds);  // each frame, with the game time that has passed

  // One request at a time: a new one takes the place of the last, whose callbacks are never called. Each calls one of
  // them once, unless it is cancelled.
  void MatchMake(const NKMatchRequest& wanted, Failed failed, Joined joined);
  void MatchMakeCancel();
  static constexpr const char* kTimeOut = "timeOutOccured";     // nobody else was there
  static constexpr const char* kNoConnection = "noConnection";  // the server has not answered by then
  static constexpr const char* kCannotSend = "CannotSendMatchMakingRequest";

  void ReJoinMatch(const std::string& matchId, Failed failed, Joined joined);
  static constexpr const char* kCannotReJoin = "CannotReJoinMatch";  // the other one has waited long enough, and left
  void LeaveMatch();
  bool IsInMatch() const { return match && match->isJoined; }  // until it is left, or the connection is lost

  // Only to who is there now; nothing is kept. `passedOn` is called once the server has done so.
  void SendMatchState(int64_t opCode, const std::string& data, std::function<void()> passedOn = nullptr);

  // The opponent has come or gone. The first time comes after `joined`, whoever of the two was there first. Who comes
  // back with a new connection has come again, also when the loss of the old one wasn't noticed yet.
  std::function<void(const std::string& matchId, const NakamaPresence& opponent, bool isThere)> onPresence;
  std::function<void(const std::string& matchId, const NakamaPresence& opponent, int64_t opCode,
                     const std::string& data)>
      onData;

 private:
  struct Request {
    Failed failed;
    Joined joined;
    std::optional<double> secondsLeft;  // none once somebody is found
    std::string ticket;                 // none until the server has taken the request, and once it has forgotten it
    bool isTaken = false;               // at any time
  };
  struct Match : NakamaMatch {
    std::string opponentId;         // none until the first one is seen, in a match joined by its id
    std::string opponentSessionId;  // none while they are away
    bool isJoined = true;
    bool isAlone = false;         // as it was joined
    Engine::UtcTime lostAt = {};  // by a cut that is noticed late when the server hangs, and by both sides
  };

  void WatchLine();
  void AskUntilPassedOn(std::function<void()> passedOn);
  void Fail(const char* error);
  void RemoveTicket(const std::string& ticket);
  void OnClosed();
  void OnNotification(const std::string& name, const Engine::Data& message);
  void OnMatched(const Engine::Data& message);
  void Join(Engine::Data message, const std::string& opponentId, Failed failed, Joined joined);
  void OnJoined(const Engine::Data& answer, const std::string& opponentId, const Joined& joined);
  void OnPresences(const Engine::Data::List& presences, bool areThere);
  void OnMatchData(const Engine::Data& message);
  bool IsOpponent(const NakamaPresence& presence);

  NakamaSocket& socket;
  std::optional<Request> request;
  int requestNumber = 0, joinNumber = 0;  // of the latest ones: answers to earlier ones are late
  bool isJoining = false;
  bool isAsking = false;                                // whether the server is still there
  std::vector<Engine::Data::Member> heardWhileJoining;  // it may concern the match that the answer will name
  std::optional<Match> match;
};

}  // namespace Corvana::Casual
