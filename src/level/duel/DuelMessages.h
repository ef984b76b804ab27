// What the two players of a duel tell each other.
//
// To send: make a message, and give it to the game server's SendMatchdata.
// To read: make the class that the op code names from what has come. That throws FormatError for anything that no
// honest game sends; the duel is then called off.
//
//   if (received.opCode == kOpCodeMove) moves.emplace_back(received);
//
// A payload is a text with ":" between its fields, or a single byte.
#pragma once

#include <optional>
#include <string>
#include <vector>

#include "board/Hit.h"
#include "foundation/AppSettings.h"
#include "online/GameSparksChallenge.h"
#include "online/IMatchMessage.h"
#include "online/NKRecords.h"

namespace Corvana::Casual {

class LevelPlay;
class WhorlBoard;

constexpr int64_t kOpCodeMatchSetup = AppSettings::kOpCodeMatchSetup;
constexpr int64_t kOpCodeMatchIsReady = AppSettings::kOpCodeMatchReady;
constexpr int64_t kOpCodeTurnStart = AppSettings::kOpCodeTurnStart;
constexpr int64_t kOpCodeTurnTimeOut = AppSettings::kOpCodeTurnTimeOut;
constexpr int64_t kOpCodeMove = AppSettings::kOpCodeMove;
constexpr int64_t kOpCodeMatchChallengedBooster = AppSettings::kOpCodeChallengedBooster;
constexpr int64_t kOpCodeRequestMatchState = AppSettings::kOpCodeRequestMatchState;
constexpr int64_t kOpCodeMatchState = AppSettings::kOpCodeMatchState;
constexpr int64_t kOpCodeCalledOff = 9;

template <int64_t Code>
class DuelMessage : public IMatchMessage {
 public:
  DuelMessage() = default;
  explicit DuelMessage(const NKMatchData& received);
  int64_t OpCode() const override { return Code; }

  // Of a message that was received.
  double receivedTimeStamp = 0;  // by the fixed clock
  NKPlayer fromPlayer;
  std::string id;  // of the match
};

// --- Before the level

// How the duel is played, as the side decides whose user id is greater.
class MatchSetupMessage : public DuelMessage<kOpCodeMatchSetup> {
 public:
  explicit MatchSetupMessage(const GameSparksChallenge& challenge);  // with its challenger's booster
  explicit MatchSetupMessage(const NKMatchData& received);
  std::string Data() const override;

  std::string levelVersionGuid;
  bool isRanked = false;
  int seed = 0;
  int turns = 0, moves = 0;  // at least 1
  std::string firstMovePlayerId;
  int challengerArenaLevelIndex = 0;
  GameSparksChallengeBooster challengerBooster;
};

// The other side's answer to it.
class MatchChallengedBoosterMessage : public DuelMessage<kOpCodeMatchChallengedBooster> {
 public:
  MatchChallengedBoosterMessage(GameSparksChallengeBooster booster, int arenaLevelIndex, std::string levelVersionGuid);
  explicit MatchChallengedBoosterMessage(const NKMatchData& received);
  std::string Data() const override;

  GameSparksChallengeBooster challengedBooster;
  int challengedArenaLevelIndex = 0;
  std::string challengedLevelVersionGuid;
};

// --- Messages that say all by their code

template <int64_t Code>
class DuelSignal : public DuelMessage<Code> {
 public:
  DuelSignal() = default;
  explicit DuelSignal(const NKMatchData& received);
  std::string Data() const override { return "\x01"; }
};

using MatchIsReadyMessage = DuelSignal<kOpCodeMatchIsReady>;            // this side is ready to play
using TurnStartMessage = DuelSignal<kOpCodeTurnStart>;                  // its turn begins
using TurnTimeOutMessage = DuelSignal<kOpCodeTurnTimeOut>;              // its turn has run out of time
using RequestMatchStateMessage = DuelSignal<kOpCodeRequestMatchState>;  // it is back, and asks how the duel stands
using DuelCalledOffMessage = DuelSignal<kOpCodeCalledOff>;              // it has found the two boards apart

// --- In the level

// A tap, or the use of a booster. The board's own MoveMessage is a move that could be made.
class DuelMoveMessage : public DuelMessage<kOpCodeMove> {
 public:
  // The hit as the board found it. A booster's holds the one piece that it aims at.
  DuelMoveMessage(int moveNumber, const Hit& hit, double secondsSinceLastMove, bool isBooster);
  explicit DuelMoveMessage(const NKMatchData& received);
  std::string Data() const override;

  // The same hit on this side's board. None where the boards differ, or the move isn't one.
  std::optional<Hit> FindHit(const WhorlBoard& board) const;

  int moveNumber = 0;               // of both sides, counting this one; a booster is no move
  double secondsSinceLastMove = 0;  // or booster of this sender; 0 for the first
  bool isBooster = false;
  BoardPosition tapPosition;
  std::vector<BoardPosition> hitPositions;  // at least one
};

// How the duel stands. Whoever sends it fills in their own view; the reader has turned it round.
class MatchStateMessage : public DuelMessage<kOpCodeMatchState> {
 public:
  MatchStateMessage() = default;
  explicit MatchStateMessage(LevelPlay& level);
  explicit MatchStateMessage(const NKMatchData& received);
  std::string Data() const override;

  int moveNumber = 0;
  int turnsRemainingLocal = 0, turnsRemainingRemote = 0;
  double currentTurnTimeRemaining = 0;
  int currentTurnMovesRemaining = 0;
  std::string currentTurnPlayerId;
  int boosterChargeLocal = 0, boosterChargeRemote = 0;
  int gaugeCharge = 0;
  int localPlayerScore = 0, remotePlayerScore = 0;
  // The pieces as they stand (Piece::FactoryTag), column by column from the left, each from the bottom. At least one.
  std::vector<std::string> factoryPieces;
};

}  // namespace Corvana::Casual
