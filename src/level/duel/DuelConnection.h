// The person on the other device of a duel: whether they are there, and the way to them. The duel holds it from its
// loading to its end.
#pragma once

#include <memory>
#include <optional>
#include <string>

#include "foundation/StagioBase.h"
#include "online/IMatchMessage.h"
#include "online/NKRecords.h"

namespace Corvana::Casual {

class DuelConnection : public StagioBase {
 public:
  explicit DuelConnection(GameSparksChallenge& challenge);  // in whose match this device is
  ~DuelConnection() override;                               // leaves it

  void Send(const IMatchMessage& message) const;
  bool IsFromOpponent(const NKMatchData& received) const;

  bool OpponentIsThere() const { return !opponentIsGoneSince; }
  bool IsThere() const { return !isGoneSince; }  // this device itself

  // Who has been away for so long that the duel can't wait any more.
  enum class Missing { Nobody, Opponent, ThisSide };
  Missing Update();

 private:
  void NKOnMatchPresence(const NKMatchPresence& presences);

  std::shared_ptr<const void> connection;
  std::string matchId, opponentId;
  std::optional<double> opponentIsGoneSince, isGoneSince;  // by the fixed clock
};

}  // namespace Corvana::Casual
