#include "dating/GirlsRvManager.h"

#include <algorithm>

#include "characters/NpcCollection.h"
#include "characters/PlayerNpcDeck.h"
#include "characters/PlayerNpcMatches.h"
#include "foundation/Game.h"
#include "menus/Menu.h"
#include "platform/ads/AdManager.h"
#include "wallet/ModalDialogNoMoreRvBehaviour.h"

namespace Corvana::Casual {

namespace {

// Her card remembers the videos that were watched to unlock her.
PlayerNpcDeckItem* CardOf(int npcId) {
  const Npc* npc = Game::Instance().NpcCollection()->GetNpc(npcId);
  return npc ? PlayerNpcDeck::Of(*npc).GetNpcDeckItem(*npc) : nullptr;
}

}  // namespace

const RemoteConfigGirlsRV& GirlsRvManager::GirlsRvConfig() {
  if (!girlsRvConfig) girlsRvConfig.emplace();
  return *girlsRvConfig;
}

int GirlsRvManager::ConfiguredCount(GirlRvInteractionType type) {
  const RemoteConfigGirlsRV& config = GirlsRvConfig();
  const int counts[] = {config.onUnlock, config.onStartConversationCount, config.onTimegateCount,
                        config.onPremiumAnswersCount};
  return counts[static_cast<int>(type)];
}

void GirlsRvManager::Setup() {
  using enum GirlRvInteractionType;
  if (std::exchange(setupDone, true)) return;
  for (const NpcRv& listed : GirlsRvConfig().npcIdList) {
    NpcRvStatus& status = rvGirls.emplace_back(NpcRvStatus{listed.npcId});
    for (const auto type : {Unlock, Start, Timegate, PremiumAnswer}) status.Count(type) = ConfiguredCount(type);
    const PlayerNpcDeckItem* card = CardOf(listed.npcId);
    if (card && status.Count(Unlock) > 0) status.Count(Unlock) = std::max(status.Count(Unlock) - card->watchedRVs, 1);
  }
}

NpcRvStatus* GirlsRvManager::FindNpc(int npcId) {
  Setup();
  const auto found = std::ranges::find(rvGirls, npcId, &NpcRvStatus::npcId);
  return found == rvGirls.end() ? nullptr : &*found;
}

int GirlsRvManager::GetUsageCount(GirlRvInteractionType type, int npcId) {
  if (npcId < 0) {
    const PlayerNpcMatch* current = Game::Instance().PlayerNpcMatches()->CurrentMatch();
    if (!current) return 0;
    npcId = current->npcId;
  }
  NpcRvStatus* status = FindNpc(npcId);
  return status ? status->Count(type) : 0;
}

// --- Watching

bool GirlsRvManager::ShouldShowRv() {
  const AdManager& ads = *Game::Instance().AdManager();
  return GirlsRvConfig().rvCapEnabled ? ads.IsOffered(CappedVideo::Character) : ads.RewardedVideoIsAvailable();
}

bool GirlsRvManager::TriggerRewardVideoIfNeeded(int npcId, GirlRvInteractionType type, NpcVideoAnswers answers) {
  if (!CheckIfIsRvGirl(npcId) || GetUsageCount(type, npcId) <= 0) return false;
  if (ShouldShowRv()) {
    ShowRVForGirl(npcId, answers);
  } else if (const auto dialog = Game::Instance().Menu()->modalDialogNoMoreRvBehaviour) {
    const auto retry = [this, npcId, type, answers] { TriggerRewardVideoIfNeeded(npcId, type, answers); };
    dialog->Show(WhileAlive(this, retry));
  }
  return true;
}

void GirlsRvManager::ShowRVForGirl(int npcID, NpcVideoAnswers answers) {
  VideoRequest request{.kind = CappedVideo::Character, .onClosed = [this] { EndVideo(onGirlRVClosed); }};
  request.onRewarded = [this, answers] {
    if (answers.onRewarded) answers.onRewarded();
    onGirlRVRewarded.Raise();
    EndVideo(onGirlRVClosed);
  };
  request.onFailed = [this, answers] {
    if (answers.onFailed) answers.onFailed();
    EndVideo(onGirlRVFailed);
  };
  const int before = std::exchange(lastRvGirlId, npcID);
  if (!Game::Instance().AdManager()->WatchVideo(this, request)) lastRvGirlId = before;
}

void GirlsRvManager::EndVideo(const Event<>& ending) {
  ending.Raise();
  lastRvGirlId = -1;
}

// --- Counting

bool GirlsRvManager::TryConsumeRvUsage(int npcId, GirlRvInteractionType type) {
  using enum GirlRvInteractionType;
  NpcRvStatus* status = FindNpc(npcId);
  if (!status) return false;
  const int left = --status->Count(type);
  if (PlayerNpcDeckItem* card = type == Unlock ? CardOf(npcId) : nullptr) {
    ++card->watchedRVs;
    PlayerNpcDeck::Of(card->Npc()).Save();
  }
  if (type == Unlock && left <= 0) status->Count(Start) = 0;  // who was won by videos talks without another
  return left == 0;
}

void GirlsRvManager::ResetGirlRvUsage(int npcID, GirlRvInteractionType type) {
  using enum GirlRvInteractionType;
  NpcRvStatus* status = FindNpc(npcID);
  if (status && (type == Timegate || type == PremiumAnswer)) status->Count(type) = ConfiguredCount(type);
}

void GirlsRvManager::TryCountResetIfNeeded(int npcID) {
  for (const auto type : {GirlRvInteractionType::Timegate, GirlRvInteractionType::PremiumAnswer}) {
    if (GetUsageCount(type, npcID) <= 0) ResetGirlRvUsage(npcID, type);
  }
}

}  // namespace Corvana::Casual
