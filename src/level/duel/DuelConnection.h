// The person on the other device of a duel: whether they are there, and the way to them. The search makes it when it
// has found them, and the duel holds it until it is over.
//
// A lost connection takes a player out of the match, and what is said meanwhile gets lost. Whoever comes back in time
// joins again, and then both tell each other once more what they have said since their last turn began. A match that is
// gone by then, though nobody has waited long enough to win, went with the server: it is nobody's fault. Nor is it when
// the game server doesn't answer while the rest of the internet does.
#pragma once

#include <memory>
#include <optional>
#include <string>
#include <utility>
#include <vector>

#include "engine/net/WebRequest.h"
#include "foundation/StagioBase.h"
#include "online/IMatchMessage.h"
#include "online/INakamaEngine.h"
#include "online/NKRecords.h"

namespace Corvana::Casual {

// Who has made all their moves may come back so late: the other one can end the duel alone, and stays to tell how.
constexpr std::chrono::seconds kPatienceAtTheEnd = 2 * kDuelPatience;

class DuelConnection : public StagioBase {
 public:
  // This device is in the match. `connection` holds the one to the game server open.
  DuelConnection(std::string matchId, std::string opponentId, std::shared_ptr<const void> connection);
  ~DuelConnection() override;  // leaves the match

  void Send(const IMatchMessage& message);
  bool IsPassedOn() const { return lastPassedOn == lastSaid; }  // the server has got all that was said
  bool IsFromOpponent(const NKMatchData& received) const;

  bool OpponentIsThere() const { return !opponentIsGoneSince; }
  bool OpponentHasReturned() { return std::exchange(opponentHasReturned, false); }  // since it was asked last
  bool IsThere() const { return !isGoneSince; }                                     // this device itself
  bool IsCalledOff() const { return isCalledOff; }  // by the opponent, before the level could listen to them

  // Who has been away for so long that the duel can't wait any more; or the match itself is gone.
  enum class Missing { Nobody, Opponent, ThisSide, Match };
  Missing Update(bool hasMadeAllMoves);

 private:
  void NKOnMatchPresence(const NKMatchPresence& presences);
  void Reconnect();
  void ReJoin();
  void Say(const IMatchMessage& message);
  void SendAgain();

  std::shared_ptr<const void> connection;
  std::string matchId, opponentId;
  std::optional<double> opponentIsGoneSince, isGoneSince;  // by the fixed clock
  bool opponentHasReturned = false;
  bool isRejoining = false;
  std::string refusal;                // of the rejoin
  double nextConnect = 0;             // unless it is there again by then
  std::unique_ptr<WebRequest> probe;  // sent with the last try to connect
  bool serverIsAway = false;          // the probe was answered, and the try wasn't
  bool isCalledOff = false;
  std::vector<std::pair<int64_t, std::string>> sentSinceTurnStart;  // op codes and payloads
  int lastSaid = 0, lastPassedOn = 0;                               // messages, by their number
};

}  // namespace Corvana::Casual
