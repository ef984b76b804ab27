#include "store/offers/StarterPack.h"

#include "characters/NpcCollection.h"
#include "characters/PlayerNpcMatches.h"
#include "data/player/GameSparksPlayer.h"
#include "foundation/Game.h"

namespace Corvana::Casual::StarterPack {

namespace {

constexpr int64_t kClosedForGood = -1;  // in place of the number of offerings

struct State {
  RemoteConfigOfferStarter config;
  bool firstCheckInSession = true;
};

GameSparksPlayer& Customer() { return *Game::Instance().LocalPlayer(); }
bool RecordsAreRead() { return Game::Instance().PlayerNpcMatches()->IsReady(); }

bool HerMatchIsMade() {
  Game& game = Game::Instance();
  return game.PlayerNpcMatches()->ContainsNpc(game.NpcCollection()->GetNpc(AppSettings::kOfferStarterNpcId));
}

UtcTime Expiry() { return Customer().StarterPackStartDateUTC() + std::chrono::minutes(Terms().expirationTimeMinutes); }
bool HasTimeLeft() { return Customer().StarterPackStartDateUTC().IsSet() && Expiry() > DeviceClock::UtcNow(); }
bool IsRunning() { return Customer().StarterPackMadeAvailableCount() > 0 && HasTimeLeft() && !HerMatchIsMade(); }

void BeginOffering(GameSparksPlayer& player) {
  player.SetStarterPackMadeAvailableCount(player.StarterPackMadeAvailableCount() + 1);
  player.SetSessionsCountLastTimeStarterPackExpired(0);
  player.SetStarterPackStartDateUTC(DeviceClock::UtcNow());
}

// A profile from before the offerings were counted has only the date.
void CountOldOffering(GameSparksPlayer& player) {
  const bool hasTimeLeft = HasTimeLeft();
  player.SetStarterPackMadeAvailableCount(hasTimeLeft ? 1 : kClosedForGood);
  if (!hasTimeLeft) EndOffering();
}

void CountSessionSinceOffering(GameSparksPlayer& player) {
  const int64_t sessions = player.SessionsCountLastTimeStarterPackExpired() + 1;
  player.SetSessionsCountLastTimeStarterPackExpired(sessions);
  const std::vector<int>& pattern = Terms().repeatPattern;
  const auto next = static_cast<size_t>(player.StarterPackMadeAvailableCount() - 1);
  if (next < pattern.size() && sessions >= pattern[next] && !HerMatchIsMade()) BeginOffering(player);
}

void CheckAvailabilityOnce() {
  if (!std::exchange(Game::Instance().Owned<State>().firstCheckInSession, false)) return;
  GameSparksPlayer& player = Customer();
  const int64_t offerings = player.StarterPackMadeAvailableCount();
  if (offerings == 0 && player.StarterPackStartDateUTC().IsSet()) {
    CountOldOffering(player);
    player.Save();
  } else if (offerings > 0 && !IsRunning()) {
    CountSessionSinceOffering(player);
    player.Save();
  }
}

}  // namespace

const OfferStarter& Terms() { return Game::Instance().Owned<State>().config.Current(); }

bool IsStarterPackCurrentlyActive() {
  if (!RecordsAreRead()) return false;
  CheckAvailabilityOnce();
  return IsRunning();
}

DateTime StarterPackExpirationLocalDateTime() { return DateTime(Expiry()).ToLocal(); }

bool TryStarterPackFirstActivation(int triggeredByTimeGate) {
  if (!RecordsAreRead()) return false;
  CheckAvailabilityOnce();
  GameSparksPlayer& player = Customer();
  const OfferStarter& terms = Terms();
  const bool isTriggered =
      terms.triggerLevel > 0 ? player.Level() >= terms.triggerLevel : triggeredByTimeGate >= terms.triggerTimeGate;
  if (player.StarterPackMadeAvailableCount() != 0 || !isTriggered || HerMatchIsMade()) return false;
  BeginOffering(player);
  player.Save();
  return true;
}

void EndOffering() { Customer().SetStarterPackStartDateUTC({}); }

}  // namespace Corvana::Casual::StarterPack
