#pragma once

#include "characters/PlayerNpcMatch.h"
#include "engine/base/Event.h"
#include "engine/text/Label.h"
#include "foundation/StagioBaseComponent.h"
#include "online/CountDownBehaviour.h"

namespace Corvana::Casual {

// The face of the answer panel while she is away: the countdown, the skip for gems or videos, the way to the other
// characters, and the cross-promotion. At the end of a story it only says that she is offline.
class TimeGateFace : public StagioBaseComponent {
 public:
  Event<> skipped;  // the gate is paid, cleared and saved

  void Draw(PlayerNpcMatch& newMatch);

  void OnClickButtonUnlock();
  void OnClickButtonSwipe();
  void OnClickButtonCrossPromoNpc();
  void OnClickButtonCrossPromoTimegate();

  static void Describe(Binder& b);

 private:
  struct SkipButton {
    Ref<Node> root, forGems, forVideos;
    Ref<Label> gems, videos;
    static void Describe(Binder& b);
  };

  void DrawPromotion(bool isPromoted, bool isHers, bool isAtAllGates);
  void SetupCurrencyIcons();
  bool IsSkippedByVideos() const;
  bool GateRuns() const;
  void OnGirlRvRewarded();
  void TryContinueUnlock(const PlayerNpcMatch* gated, DateTime gateEnd);
  void Unlock(int gems);

  Ref<CountDownBehaviour> timeGateCountdown;
  Ref<Node> countdownSceneNode, buttonSwipe, crossPromoAllTimegates, crossPromoNpcTimegate;
  Ref<Label> textTimeGate, textPromoNpc;
  SkipButton buttonUnlock, buttonUnlockForPromo;
  Ref<PlayerNpcMatch> match;
};

}  // namespace Corvana::Casual
