// Two players who know each other agree on a duel through a service of challenges. One creates the challenge and
// announces it, the other accepts; both hear when the service starts it. Each step has seven seconds.
//
// No service of challenges stands behind the game at present: duels are agreed through OpponentSearch.
#pragma once

#include <functional>
#include <string>

#include "engine/base/Observers.h"
#include "engine/scene/Steplet.h"
#include "foundation/StagioBase.h"
#include "level/duel/IChallengeNegotiator.h"
#include "online/NKRecords.h"

namespace Corvana::Casual {

// The service, as its adapter offers it.
class IGameSparksEngine {
 public:
  using Error = std::string;  // empty for none
  virtual ~IGameSparksEngine() = default;
  virtual void CreateChallengeRequest(const std::string& challengeShortCode, UtcTime expiry,
                                      const std::vector<std::string>& challengedUserIds,
                                      std::function<void(const std::string& challengeId, const Error&)>) = 0;
  virtual void InitializeChallengeRequest(const GameSparksChallenge& challenge, std::function<void(const Error&)>) = 0;
  virtual void ChatOnChallengeRequest(const std::string& challengeId, const std::string& message) = 0;
  virtual void AcceptChallengeRequest(const std::string& challengeId) = 0;
};

class IGameSparksChallengeManagerObserver : public Observer {
 public:
  using Challenge = std::shared_ptr<GameSparksChallenge>;
  virtual void OnChallengeStarted(const Challenge&) {}
  virtual void OnChallengeAccepted(const Challenge&) {}
  virtual void OnChallengeExpired(const Challenge&) {}
  virtual void OnChallengeIssued(const Challenge&) {}
  virtual void OnChallengeLapsed(const Challenge&) {}
  virtual void OnChallengeTurnTaken(const Challenge&) {}
  virtual void OnChallengeChatMessage(const Challenge&, const std::string& /*message*/, const NKPlayer& /*from*/,
                                      const std::string& /*chatMessageId*/) {}
  virtual void OnYourMoveChallengeCountChanged(int /*yourMoveChallengeCount*/) {}
  virtual void OnChallengesDownloaded() {}
};

// What both have: an observer who is told the one outcome, and the time that a step has.
class ChallengeNegotiator : public StagioBase, public IChallengeNegotiator, public IGameSparksChallengeManagerObserver {
 public:
  explicit ChallengeNegotiator(IGameSparksEngine& service) : service(service) {}
  ~ChallengeNegotiator() override { requestTimeOutRoutine.Stop(); }
  void StartNegotiation(IChallengeNegotiatorObserver& newObserver) override;

 protected:
  virtual void Begin() = 0;
  void StartTimeOut();
  bool StopTimeOut();  // false when the step is over already: its answer comes too late
  void OnRequestTimeOut();
  void Finish(const std::shared_ptr<GameSparksChallenge>& started);

  IGameSparksEngine& service;

 private:
  IChallengeNegotiatorObserver* observer = nullptr;
  StepletHandle requestTimeOutRoutine;
};

class ChallengeNegotiatorChallenger : public ChallengeNegotiator {
 public:
  ChallengeNegotiatorChallenger(IGameSparksEngine& service, const std::string& levelVersionGuid, NKPlayer opponent,
                                bool isRanked, std::string challengeShortCode);
  void OnChallengeStarted(const Challenge& started) override;

 private:
  void Begin() override;
  void CreateChallengeCallback(const std::string& challengeId, const std::string& error);
  void InitializeChallengeCallback(const std::string& error);

  std::string challengeShortCode;
  Challenge challenge;
};

class ChallengeNegotiatorChallenged : public ChallengeNegotiator {
 public:
  ChallengeNegotiatorChallenged(IGameSparksEngine& service, NKPlayer opponent)
      : ChallengeNegotiator(service), opponent(std::move(opponent)) {}
  void OnChallengeIssued(const Challenge& issued) override;
  void OnChallengeChatMessage(const Challenge& about, const std::string& message, const NKPlayer&,
                              const std::string&) override;
  void OnChallengeStarted(const Challenge& started) override;

 private:
  void Begin() override { StartTimeOut(); }

  NKPlayer opponent;
  Challenge opponentChallenge;
};

// Sorts the newest first.
struct ChallengeComparer {
  static int Compare(const GameSparksChallenge& x, const GameSparksChallenge& y);
  bool operator()(const std::shared_ptr<GameSparksChallenge>& x, const std::shared_ptr<GameSparksChallenge>& y) const {
    return Compare(*x, *y) < 0;
  }
};

}  // namespace Corvana::Casual
