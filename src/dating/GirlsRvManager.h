// Some characters ask for rewarded videos in place of a price: to be unlocked, to begin their chat, to skip a time gate
// and for a premium answer. This counts how many each of these still takes. Those towards a character outlive the
// game's end; the others begin anew with each start.
//
//   const auto seen = [this] {
//     if (videos.TryConsumeRvUsage(npcId, Timegate)) SkipGate();
//   };
//   if (!videos.TriggerRewardVideoIfNeeded(npcId, Timegate, {WhileAlive(this, seen)})) OfferForGems();
#pragma once

#include <array>
#include <optional>
#include <vector>

#include "config/RemoteConfigCharacters.h"
#include "engine/base/Event.h"
#include "foundation/StagioBase.h"

namespace Corvana::Casual {

enum class GirlRvInteractionType { Unlock, Start, Timegate, PremiumAnswer };

struct NpcRvStatus {
  int npcId = 0;
  std::array<int, 4> counts{};  // by the type of interaction; at 0 or below it asks for no video

  int& Count(GirlRvInteractionType type) { return counts[static_cast<int>(type)]; }
};

// For who asked, and nobody else. A video that is closed early calls neither.
struct NpcVideoAnswers {
  std::function<void()> onRewarded = nullptr, onFailed = nullptr;
};

class GirlsRvManager : public StagioBase {
 public:
  // Of all videos that were asked for here. One that is seen to its end is rewarded, and then closed.
  Event<> onGirlRVRewarded, onGirlRVClosed, onGirlRVFailed;
  int LastRvGirlId() const { return lastRvGirlId; }  // whose video it is; -1 once that is over

  void Init() { girlsRvConfig.reset(); }  // at each load of the menu: the record is read afresh, for the refills
  void Setup();                           // the first call makes the counts; whoever needs them calls it
  const RemoteConfigGirlsRV& GirlsRvConfig();

  // --- What asks for videos
  bool IsUnlockRvEnabled() { return ConfiguredCount(GirlRvInteractionType::Unlock) > 0; }
  bool IsStartRvEnabled() { return ConfiguredCount(GirlRvInteractionType::Start) > 0; }
  bool IsTimegateRvEnabled() { return ConfiguredCount(GirlRvInteractionType::Timegate) > 0; }
  bool IsPremiumAnswersRvEnabled() { return ConfiguredCount(GirlRvInteractionType::PremiumAnswer) > 0; }
  bool CheckIfIsRvGirl(int npcId) { return FindNpc(npcId); }
  bool IsUnlockedByVideos(int npcId) { return CheckIfIsRvGirl(npcId) && IsUnlockRvEnabled(); }
  NpcRvStatus* FindNpc(int npcId);
  int GetUsageCount(GirlRvInteractionType type, int npcId);  // still asked for; below 0 means the current match

  // --- Watching
  bool ShouldShowRv();  // one is loaded, and today's caps allow it
  // False when the interaction asks for no video. Else one begins, or the player is told that there are no more.
  bool TriggerRewardVideoIfNeeded(int npcId, GirlRvInteractionType type, NpcVideoAnswers answers = {});
  void ShowRVForGirl(int npcID, NpcVideoAnswers answers = {});

  // --- Counting, which is up to the screens
  bool TryConsumeRvUsage(int npcId, GirlRvInteractionType type);  // true for the last one: the screen grants it
  void ResetGirlRvUsage(int npcID, GirlRvInteractionType type);   // only time gates and answers are refilled
  void TryCountResetIfNeeded(int npcID);                          // both, where they are used up

 private:
  int ConfiguredCount(GirlRvInteractionType type);
  void EndVideo(const Event<>& ending);

  std::optional<RemoteConfigGirlsRV> girlsRvConfig;
  std::vector<NpcRvStatus> rvGirls;
  bool setupDone = false;
  int lastRvGirlId = -1;
};

}  // namespace Corvana::Casual
