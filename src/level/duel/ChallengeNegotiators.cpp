#include "level/duel/ChallengeNegotiators.h"

#include "engine/base/Callback.h"
#include "engine/base/Log.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"

namespace Corvana::Casual {
namespace {

const std::string kInitialized =
    std::string(AppSettings::kChatSysMsgPrefix) + std::string(AppSettings::kChatSysMsgChallengeInitialized);

}  // namespace

void ChallengeNegotiator::StartNegotiation(IChallengeNegotiatorObserver& newObserver) {
  observer = &newObserver;
  Begin();
}

void ChallengeNegotiator::StartTimeOut() {
  requestTimeOutRoutine =
      Game::Instance().StepletExecuter()->DelayedCallback(Seconds(AppSettings::kMultiplayerRequestTimeOutSeconds),
                                                          WhileAlive(this, &ChallengeNegotiator::OnRequestTimeOut));
}

bool ChallengeNegotiator::StopTimeOut() {
  const bool wasRunning = requestTimeOutRoutine.IsRunning();
  requestTimeOutRoutine.Stop();
  return wasRunning;
}

void ChallengeNegotiator::OnRequestTimeOut() {
  requestTimeOutRoutine.Stop();
  if (observer) std::exchange(observer, nullptr)->OnChallengeNegotiationFailed();
}

void ChallengeNegotiator::Finish(const std::shared_ptr<GameSparksChallenge>& started) {
  started->RemotePlayer()->SetIsOnline(true);
  if (observer) std::exchange(observer, nullptr)->OnChallengeIsReady(started);
}

// --- Who challenges

ChallengeNegotiatorChallenger::ChallengeNegotiatorChallenger(IGameSparksEngine& service,
                                                             const std::string& levelVersionGuid, NKPlayer opponent,
                                                             bool isRanked, std::string challengeShortCode)
    : ChallengeNegotiator(service),
      challengeShortCode(std::move(challengeShortCode)),
      challenge(std::make_shared<GameSparksChallenge>()) {
  challenge->challenger = Game::Instance().LocalPlayer.Share();
  challenge->challenged = {std::move(opponent)};
  challenge->levelVersionGUID = levelVersionGuid;
  challenge->isRanked = isRanked;
  challenge->seed = static_cast<int32_t>(DeviceClock::UtcNow().Ticks());
  challenge->turns = AppSettings::Current().multiplayerPlayTurns;
  challenge->moves = AppSettings::Current().multiplayerPlayMovesPerTurn;
}

void ChallengeNegotiatorChallenger::Begin() {
  StartTimeOut();
  service.CreateChallengeRequest(challengeShortCode, DeviceClock::UtcNow() + std::chrono::days(1),
                                 {challenge->challenged.front()->UserId()},
                                 WhileAlive(this, &ChallengeNegotiatorChallenger::CreateChallengeCallback));
}

void ChallengeNegotiatorChallenger::CreateChallengeCallback(const std::string& challengeId, const std::string& error) {
  if (!StopTimeOut()) return;
  if (!error.empty()) return OnRequestTimeOut();
  challenge->challengeId = challengeId;
  StartTimeOut();
  service.InitializeChallengeRequest(*challenge,
                                     WhileAlive(this, &ChallengeNegotiatorChallenger::InitializeChallengeCallback));
}

void ChallengeNegotiatorChallenger::InitializeChallengeCallback(const std::string& error) {
  if (!StopTimeOut()) return;
  if (!error.empty()) {
    Log::Warning("InitializeChallengeCallback error: " + error);
    return OnRequestTimeOut();
  }
  challenge->state = "ISSUED";
  StartTimeOut();
  service.ChatOnChallengeRequest(challenge->challengeId, kInitialized);
}

void ChallengeNegotiatorChallenger::OnChallengeStarted(const Challenge& started) {
  if (started->challengeId == challenge->challengeId && StopTimeOut()) Finish(started);
}

// --- Who is challenged

void ChallengeNegotiatorChallenged::OnChallengeIssued(const Challenge& issued) {
  if (issued->challenger->UserId() != opponent->UserId() || opponentChallenge || !StopTimeOut()) return;
  opponentChallenge = issued;
  StartTimeOut();
}

void ChallengeNegotiatorChallenged::OnChallengeChatMessage(const Challenge& about, const std::string& message,
                                                           const NKPlayer&, const std::string&) {
  const bool isAnnouncement =
      opponentChallenge && about->challengeId == opponentChallenge->challengeId && message == kInitialized;
  if (!isAnnouncement || !StopTimeOut()) return;
  StartTimeOut();  // for the start
  service.AcceptChallengeRequest(about->challengeId);
}

void ChallengeNegotiatorChallenged::OnChallengeStarted(const Challenge& started) {
  if (opponentChallenge && started->challengeId == opponentChallenge->challengeId && StopTimeOut()) Finish(started);
}

int ChallengeComparer::Compare(const GameSparksChallenge& x, const GameSparksChallenge& y) {
  return x.timeStamp < y.timeStamp ? 1 : x.timeStamp > y.timeStamp ? -1 : 0;
}

}  // namespace Corvana::Casual
