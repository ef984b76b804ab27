/*
 * Pairs this player with one other, joins their match and passes moves and presences between them
 * over the socket. MatchMake asks for a ticket, the server's notification of a pair leads through
 * OnMatched to Join, and OnJoined sets up the match; ReJoinMatch enters at Join with a known id.
 * From then on OnNotification hands what arrives to onPresence and onData. requestNumber and
 * joinNumber outdate the answers to abandoned attempts. Update has to run regularly, for the time
 * limit of a request and for noticing a dead line.
 */
#include "online/NakamaMatches.h"

#include <algorithm>
#include <utility>

#include "engine/base/Base64.h"
#include "engine/base/Errors.h"
#include "engine/base/Log.h"
#include "engine/scene/Guard.h"
#include "online/INakamaEngine.h"
#include "online/NakamaManager.h"
#include "online/nakama/NakamaJson.h"

namespace Corvana::Casual {
namespace {

// Bounds what a slow join can pile up. With 100 kept, the next notification is handled at once.
constexpr size_t kMaxHeardWhileJoining = 100;

NakamaPresence ReadPresence(const Data& presence) {
  using NakamaJson::Text;
  // Filled by position, so the order must be that of the members of NakamaPresence. The user id
  // names the account, the session id one connection of it.
  return {Text(presence, "user_id"), Text(presence, "username"), Text(presence, "session_id")};
}

template <class Value>
Data PropertiesOf(const std::map<std::string, Value>& properties) {
  Data::Members members;
  for (const auto& [name, value] : properties) members.emplace_back(name, value);
  return members;
}

// Who else is in the pair; empty when this account was paired with itself, on another device.
std::string OpponentIn(const Data& matched) {
  const auto userIdOf = [](const Data& user) { return ReadPresence(NakamaJson::Member(user, "presence")).userId; };
  // With the users A and B and self A this finds B; with A twice it finds nobody.
  const std::string self = userIdOf(NakamaJson::Member(matched, "self"));
  for (const Data& user : NakamaJson::List(matched, "users")) {
    if (userIdOf(user) != self) return userIdOf(user);
  }
  return "";
}

}  // namespace

NakamaMatches::NakamaMatches(NakamaSocket& socket) : socket(socket) {
  socket.onNotification.Add(this, [this](const std::string& name, const Data& message) {
    // News of the new match may come before the answer to the join. OnNotification would drop it,
    // as the match isn't set yet, so it waits for OnJoined.
    const bool isKept = isJoining && heardWhileJoining.size() < kMaxHeardWhileJoining;
    isKept ? void(heardWhileJoining.emplace_back(name, message)) : OnNotification(name, message);
  });
  socket.onClosed.Add(this, [this] { OnClosed(); });
}

void NakamaMatches::OnClosed() {
  if (request) request->ticket.clear();  // the server has forgotten it
  if (!IsInMatch()) return;              // it was lost earlier
  // Forgotten so that the opponent, when found again after a rejoin, is told as an arrival. The
  // match itself stays, because ReJoinMatch needs its opponent and the time of the loss.
  match->opponentSessionId.clear();
  match->isJoined = false;
  match->lostAt = socket.ClosedAt();
}

// --- Finding somebody

void NakamaMatches::MatchMake(const NKMatchRequest& wanted, Failed failed, Joined joined) {
  // There is one request at a time. An earlier one is dropped without a call to its callbacks.
  MatchMakeCancel();
  request = {std::move(failed), std::move(joined), wanted.timeOutSeconds, "", false};
  const int number = requestNumber;
  const auto taken = [this, number](const Data& answer) {
    const std::string ticket = NakamaJson::Text(answer, "ticket");
    // The request was cancelled before its ticket came. The ticket is given back, or the server
    // could still pair a player who no longer waits.
    if (number != requestNumber) return RemoveTicket(ticket);
    request->ticket = ticket;
    request->isTaken = true;
  };
  const auto refused = [this, number](const std::string& error) {
    NakamaManager::LogFailure("MatchMake exception: " + error);
    if (number == requestNumber) Fail(kCannotSend);
  };
  // Minimum and maximum are both 2, so only pairs are made.
  socket.Request("matchmaker_add",
                 Data::Members{{"min_count", 2},
                               {"max_count", 2},
                               {"query", wanted.query},
                               {"string_properties", PropertiesOf(wanted.stringProperties)},
                               {"numeric_properties", PropertiesOf(wanted.numericProperties)}},
                 taken, refused);
}

void NakamaMatches::Update(double seconds) {
  WatchLine();
  // Without secondsLeft a pair has been found and is being joined, and the time limit no longer
  // applies.
  if (!request || !request->secondsLeft) return;
  *request->secondsLeft -= seconds;
  // The time runs from the sending on. If it ends without a ticket, the server was never reached;
  // with one, nobody was found.
  if (*request->secondsLeft <= 0) Fail(request->isTaken ? kTimeOut : kNoConnection);
}

void NakamaMatches::Fail(const char* error) {
  // Copied because the cancel destroys the request. The callback comes last, as it may start a new
  // request, which the cancel would otherwise remove.
  const Failed failed = request->failed;
  MatchMakeCancel();
  Guard(nullptr, [&] { failed(error); });
}

void NakamaMatches::MatchMakeCancel() {
  // Counts up even without a request, so every answer still on its way is outdated.
  ++requestNumber;
  const auto cancelled = std::exchange(request, std::nullopt);
  if (!cancelled) return;
  if (!cancelled->secondsLeft) {  // it was joining already
    // Outdates the join, whose answer then makes this device leave the match again.
    ++joinNumber;
    isJoining = false;
    heardWhileJoining.clear();
  } else if (!cancelled->ticket.empty()) {
    // An empty ticket needs no removal here: either the socket has closed since, or the ticket is
    // still to come and MatchMake's handler removes it then.
    RemoveTicket(cancelled->ticket);
  }
}

// A pair that is made at this moment has used the ticket up.
void NakamaMatches::RemoveTicket(const std::string& ticket) {
  socket.Request(
      "matchmaker_remove", Data::Members{{"ticket", ticket}},
      [](const Data&) { Log::Info("RemoveMatchmakerAsync completed"); },
      [](const std::string& error) { Log::Warning("RemoveMatchmakerAsync exception: " + error); });
}

void NakamaMatches::OnMatched(const Data& message) {
  const std::string opponentId = OpponentIn(message);
  // A pair for an old ticket is ignored. So is one with oneself, and that request then waits for
  // its time limit.
  if (!request || request->ticket != NakamaJson::Text(message, "ticket") || opponentId.empty()) return;
  request->secondsLeft.reset();
  const auto failed = [this](const std::string&) { Fail(kCannotSend); };
  const auto joined = [this](const NakamaMatch& joinedMatch) {
    ++requestNumber;
    // The request is emptied before the callback runs, so the callback may start another. The
    // value taken out keeps the callback alive until it returns.
    std::exchange(request, std::nullopt)->joined(joinedMatch);
  };
  Join(Data::Members{{"token", NakamaJson::Text(message, "token")}}, opponentId, failed, joined);
}

// --- The match

// A line may die without a word, and an opponent who thinks says nothing, either. Whoever has pulled the plug must not
// take the one for the other.
void NakamaMatches::WatchLine() {
  constexpr std::chrono::seconds kLongestSilence(5);
  // Anything heard from the server counts, not just the opponent's moves, and one ping at a time
  // is enough.
  if (!IsInMatch() || isAsking || DeviceClock::SteadyNow() - socket.LastHeard() < kLongestSilence) return;
  isAsking = true;
  const auto answered = [this](const Data&) { isAsking = false; };
  const auto unanswered = [this](const std::string&) {
    isAsking = false;
    // Closing leads to OnClosed, which marks the match as lost. The line may have closed by itself
    // before the ping failed.
    if (socket.IsConnected()) socket.Close();
  };
  socket.Request("ping", Data::Members(), answered, unanswered);
}

void NakamaMatches::ReJoinMatch(const std::string& matchId, Failed failed, Joined joined) {
  Log::Info("JoinMatch matchId: " + matchId);
  const bool isKnown = match && match->id == matchId;
  // Taken now, because OnJoined replaces the match and its time of loss, and refused may still be
  // called after that.
  const UtcTime lostAt = isKnown ? match->lostAt : UtcTime();
  const auto refused = [=](const std::string&) {
    // A refusal sooner than kDuelPatience after the loss says that the match is gone, a later one
    // that the return failed.
    const bool isEarly = DeviceClock::SteadyNow() - lostAt < kDuelPatience;
    failed(isEarly ? std::string(kMatchIsGone) : kCannotReJoin);
  };
  // A match without the other one is gone, too: the server keeps it for this device's old connection, whose end it
  // hasn't noticed yet. Nobody comes back to it, and who pulled the plug would win.
  const auto back = [=, this](const NakamaMatch& rejoined) {
    // isAlone means something only for a known match; otherwise there was no opponent to look for.
    if (!isKnown || !match->isAlone) return joined(rejoined);
    LeaveMatch();
    refused("nobody is there");
  };
  Join(Data::Members{{"match_id", matchId}}, isKnown ? match->opponentId : "", refused, back);
}

void NakamaMatches::Join(Data message, const std::string& opponentId, Failed failed, Joined joined) {
  const int number = ++joinNumber;
  isJoining = true;
  const auto answered = [=, this](const Data& answer) {
    if (number == joinNumber) return OnJoined(answer, opponentId, joined);
    // The server has let this device into a match that nobody here wants any more, so it leaves
    // again.
    socket.Request("match_leave", Data::Members{{"match_id", NakamaJson::Text(answer, "match_id")}}, nullptr, nullptr);
  };
  const auto refused = [=, this](const std::string& error) {
    NakamaManager::LogFailure("JoinMatchAsync exception: " + error);
    // A newer join may be under way, and isJoining and the kept notifications are then its own.
    if (number != joinNumber) return;
    // Cleared before the callback, which may start another join.
    isJoining = false;
    heardWhileJoining.clear();
    failed(error);
  };
  socket.Request("match_join", std::move(message), answered, refused);
}

void NakamaMatches::OnJoined(const Data& answer, const std::string& opponentId, const Joined& joined) {
  Log::Info("JoinMatchAsync completed");
  const std::string id = NakamaJson::Text(answer, "match_id");
  // Only another match is left. On a rejoin the id is the same, and leaving would undo the join
  // that has just succeeded.
  if (match && match->id != id) LeaveMatch();
  match = Match{{id, ReadPresence(NakamaJson::Member(answer, "self"))}, opponentId, "", true};
  match->isAlone = std::ranges::none_of(NakamaJson::List(answer, "presences"), [&](const Data& presence) {
    return ReadPresence(presence).userId == opponentId;
  });
  // From here on notifications are handled directly again, including those that come while the
  // kept ones are worked through.
  isJoining = false;
  const auto heard = std::exchange(heardWhileJoining, {});
  // The caller hears of the match before anything that happens in it. It gets a copy, since it may
  // leave the match during the call.
  Guard(nullptr, [&] { joined(NakamaMatch(*match)); });
  // The callback may have left or replaced the match. Whoever was there before this device is told
  // as an arrival.
  if (match && match->id == id) OnPresences(NakamaJson::List(answer, "presences"), true);
  for (const auto& [name, message] : heard) OnNotification(name, message);
}

void NakamaMatches::LeaveMatch() {
  // The match is over here at once, whatever the server answers.
  const auto left = std::exchange(match, std::nullopt);
  if (!left) return;
  socket.Request(
      "match_leave", Data::Members{{"match_id", left->id}}, [](const Data&) { Log::Info("LeaveMatchAsync completed"); },
      [](const std::string& error) { NakamaManager::LogFailure("LeaveMatchAsync exception: " + error); });
}

void NakamaMatches::SendMatchState(int64_t opCode, const std::string& data, std::function<void()> passedOn) {
  bool hasFailed = false;
  // Refers to a local variable, so it may only be called while Send runs; the result is read right
  // after it.
  const auto failed = [&](const std::string& error) {
    hasFailed = true;
    NakamaManager::LogFailure("SendMatchStateAsync exception: " + error);
  };
  if (!match) return failed("There is no match.");
  // The number goes as text and the data as Base64: code 3 with "ab" is sent as "3" and "YWI=".
  socket.Send(
      "match_data_send",
      Data::Members{{"match_id", match->id}, {"op_code", std::to_string(opCode)}, {"data", Base64::Encode(data)}},
      failed);
  if (hasFailed) return;
  Log::Info("SendMatchStateAsync completed");
  // Up to here the message has only been handed to the socket. passedOn waits for the server.
  if (passedOn) AskUntilPassedOn(std::move(passedOn));
}

// The server takes one message after the other, and answers this one. A slow answer counts for nothing, so it may take
// another one: without it, the last move would never count as told.
void NakamaMatches::AskUntilPassedOn(std::function<void()> passedOn) {
  const auto answered = [passedOn](const Data&) { passedOn(); };
  const auto unanswered = [=, this](const std::string&) {
    // Once the match or the line is gone the asking ends, and passedOn is never called.
    if (IsInMatch() && socket.IsConnected()) AskUntilPassedOn(passedOn);
  };
  socket.Request("ping", Data::Members(), answered, unanswered);
}

// --- What the server tells

void NakamaMatches::OnNotification(const std::string& name, const Data& message) {
  // Comes before the test of the match, since there needn't be one yet.
  if (name == "matchmaker_matched") return OnMatched(message);
  if (!match || NakamaJson::Text(message, "match_id") != match->id) return;
  if (name == "match_data") OnMatchData(message);
  if (name != "match_presence_event") return;
  // Arrivals go first. If one event brings session s2 and ends s1, s2 is noted and the end of s1
  // then changes nothing; the other way round the opponent would seem to leave.
  OnPresences(NakamaJson::List(message, "joins"), true);
  OnPresences(NakamaJson::List(message, "leaves"), false);
}

bool NakamaMatches::IsOpponent(const NakamaPresence& presence) {
  // Needs a match. If its opponent isn't known yet, the first other user asked about becomes the
  // opponent for good.
  if (match->opponentId.empty() && presence.userId != match->self.userId) match->opponentId = presence.userId;
  return presence.userId == match->opponentId;
}

// Somebody who comes back may be there again before the server notices that their old connection has gone.
void NakamaMatches::OnPresences(const Data::List& presences, bool areThere) {
  for (const Data& item : presences) {
    const NakamaPresence presence = ReadPresence(item);
    // The match is tested for each entry, because the listener called below may have left it.
    if (!match || !IsOpponent(presence)) continue;
    // With s1 noted, another arrival of s1 and the end of an older s0 are skipped, while the end
    // of s1 and the arrival of s2 are told.
    if (areThere == (presence.sessionId == match->opponentSessionId)) continue;
    match->opponentSessionId = areThere ? presence.sessionId : "";
    const auto tell = onPresence;  // whoever hears it may put another in its place
    if (tell) tell(match->id, presence, areThere);
  }
}

void NakamaMatches::OnMatchData(const Data& message) {
  const NakamaPresence sender = ReadPresence(NakamaJson::Member(message, "presence"));
  if (!IsOpponent(sender) || !onData) return;
  std::string data;
  try {
    data = Base64::Decode(NakamaJson::Text(message, "data"));
  } catch (const FormatError& error) {
    // Unreadable data costs this one message; the match goes on.
    return Log::Warning(std::string("A match message can't be read: ") + error.what());
  }
  const auto tell = onData;  // whoever hears it may put another in its place, or leave the match
  // The id is copied because the match it belongs to may be gone before the listener has finished.
  tell(std::string(match->id), sender, NakamaJson::Whole(message, "op_code"), data);
}

}  // namespace Corvana::Casual
