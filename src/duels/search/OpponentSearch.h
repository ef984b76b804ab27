// Finds a person on the game server for a duel, and agrees with them how it is played. When nobody is there, a computer
// player steps in.
//
//   matchmaker -> joined -> the opponent's profile -> set-up and its answer -> OnChallengeIsReady
//                 (within six seconds, or the search begins anew, but only once)
//
// The side whose user id is greater proposes the level, the dice and who begins; the other one answers.
#pragma once

#include <optional>

#include "engine/scene/Steplet.h"
#include "foundation/StagioBase.h"
#include "level/duel/DuelMessages.h"
#include "level/duel/IChallengeNegotiator.h"
#include "online/NakamaManagerBehaviour.h"

namespace Corvana::Casual {

class OpponentSearch : public StagioBase, public IChallengeNegotiator, private INakamaManagerObserver {
 public:
  explicit OpponentSearch(DuelWish wish) : wish(std::move(wish)) {}
  ~OpponentSearch() override;
  void StartNegotiation(IChallengeNegotiatorObserver& observer) override;

 private:
  // --- The matchmaker
  void StartMatchMaking();
  void AfterConnected() override;
  NKMatchRequest Request() const;
  void NKMatchMakeFailed(const std::string& error);
  void NKMatchJoined(std::shared_ptr<GameSparksChallenge> joined);
  void CatchMatchSetupTimeOut();
  void LeaveMatch();

  // --- The set-up
  void NKOnMatchPresence(const NKMatchPresence& presences);
  void NKOnUsersFetched(const std::vector<NKPlayer>& players);
  void SetupMatchDetails();
  void NKOnMatchData(const NKMatchData& received);
  void OnSetup(const MatchSetupMessage& setup);
  void OnAnswer(const MatchChallengedBoosterMessage& answer);
  void Refuse();
  void StartChallengeIfReady();

  // --- The computer player
  void StartMatchAgainstAI();
  void MeetAI();
  NKPlayer GetPlayerAI() const;

  void Wait(double seconds, void (OpponentSearch::*next)());
  void Finish();
  void Fail();

  DuelWish wish;
  IChallengeNegotiatorObserver* observer = nullptr;
  std::shared_ptr<const void> connection;
  StepletHandle timer;
  bool isWaitingForConnection = false;
  bool hasBegunAnew = false;

  std::shared_ptr<GameSparksChallenge> challenge;  // of the match that was joined; none before
  NKPlayer opponent;
  NKPlayer selected;  // the computer player who fits the player best, once the game server has told
  bool localPlayerIsChallenger = false;
  bool receivedOpponentUserInfo = false, receivedMatchData = false, receivedOpponentBooster = false;
};

}  // namespace Corvana::Casual
