// The moves of a person on another device. They are played as they come, a little later and at the opponent's own pace,
// each as soon as the board is at rest. One that this board doesn't have calls the duel off.
#pragma once

#include <deque>
#include <optional>

#include "board/ILevelPlayObserver.h"
#include "level/duel/DuelMessages.h"
#include "level/play/IMoveGenerator.h"

namespace Corvana::Casual {

class MoveGeneratorRemote : public StagioBase, public IMoveGenerator, private ILevelPlayObserver {
 public:
  MoveGeneratorRemote();
  ~MoveGeneratorRemote() override;

  void FindMove() override;
  void Update() override;
  void CleanUp() override;
  void ClearPendingMoves();

  bool IsReadyForPlay() const override { return isReadyForPlay; }
  bool TurnTimeOutConfirmed() override { return turnTimeOutConfirmed && receivedMoves.empty() && !isPlayingMove; }
  int MovesWaiting() const override { return static_cast<int>(receivedMoves.size()) + isPlayingMove; }
  const std::optional<MatchStateMessage>& ReceivedMatchState() const { return receivedMatchState; }

 private:
  void OnMatchData(const NKMatchData& received);
  void Read(const NKMatchData& received);
  void Queue(DuelMoveMessage move);
  bool IsDue(const DuelMoveMessage& move) const;
  void PlayBack(const DuelMoveMessage& move);
  void AnswerStateRequest();

  void OnTurnStarted(bool isLocalPlayerTurn) override;
  void OnTurnEnded(bool isLocalPlayerTurn) override;
  void OnMove(const Hit&) override { isPlayingMove = false; }

  std::deque<DuelMoveMessage> receivedMoves;  // and not yet played
  int lastMoveNumber = 0;                     // of those received
  bool findMove = false;                      // the level has asked for one
  bool isPlayingMove = false;
  bool turnTimeOutConfirmed = false;
  double lastMoveTimeStamp = 0;  // when the last one was begun, in this turn; 0 for none
  bool isReadyForPlay = false;
  bool matchStateIsRequested = false;
  std::optional<MatchStateMessage> receivedMatchState;
};

}  // namespace Corvana::Casual
