#include "level/duel/DuelConnection.h"

#include <algorithm>
#include <utility>

#include "engine/base/Callback.h"
#include "engine/scene/Time.h"
#include "foundation/Game.h"
#include "level/play/GameSparksChallenge.h"
#include "online/INakamaEngine.h"

namespace Corvana::Casual {
namespace {

INakamaEngine& Relay() { return *Game::Instance().NakamaEngine(); }

bool IsOverdue(const std::optional<double>& since) {
  constexpr double kPatience = 15;
  return since && Time::FixedIsPast(*since + kPatience);
}

}  // namespace

DuelConnection::DuelConnection(GameSparksChallenge& challenge)
    : connection(std::exchange(challenge.connection, nullptr)),
      matchId(challenge.challengeId),
      opponentId(challenge.RemotePlayer()->UserId()) {
  Relay().SetOnMatchPresenceHandler(WhileAlive(this, &DuelConnection::NKOnMatchPresence));
}

DuelConnection::~DuelConnection() {
  if (!Game::Exists() || !Game::Instance().NakamaEngine()) return;  // the game closes, and its connection with it
  Relay().SetOnMatchPresenceHandler(nullptr);
  if (IsThere()) Relay().LeaveMatch();
}

void DuelConnection::Send(const IMatchMessage& message) const {
  if (IsThere() && Relay().IsConnected()) Relay().SendMatchdata(message);
}

bool DuelConnection::IsFromOpponent(const NKMatchData& received) const {
  return received.id == matchId && received.fromPlayer && received.fromPlayer->UserId() == opponentId;
}

void DuelConnection::NKOnMatchPresence(const NKMatchPresence& presences) {
  const auto isOpponent = [this](const NKPlayer& player) { return player->UserId() == opponentId; };
  if (presences.id != matchId) return;
  if (std::ranges::any_of(presences.leave, isOpponent)) opponentIsGoneSince = Time::Fixed();
  if (std::ranges::any_of(presences.join, isOpponent)) opponentIsGoneSince.reset();
}

// A connection that was cut has taken this side out of the match. One that comes back doesn't bring it in again.
DuelConnection::Missing DuelConnection::Update() {
  if (!isGoneSince && !Relay().IsConnected()) isGoneSince = Time::Fixed();
  if (isGoneSince) return IsOverdue(isGoneSince) ? Missing::ThisSide : Missing::Nobody;
  return IsOverdue(opponentIsGoneSince) ? Missing::Opponent : Missing::Nobody;
}

}  // namespace Corvana::Casual
