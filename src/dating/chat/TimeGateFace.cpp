/*
 * Draws what stands in the chat while she is away or once her story is finished, and lets the
 * player skip the wait. Draw keeps the match and picks the normal or the promoted layout; the
 * buttons then act on that match. Gems and videos both end in Unlock, which clears the gate's end.
 * Since buying gems or watching a video takes time, the state is checked again when the answer
 * comes back.
 */
#include "dating/chat/TimeGateFace.h"

#include "characters/CrossPromoManager.h"
#include "config/RemoteConfigChat.h"
#include "dating/chat/ChatHelper.h"
#include "dating/chat/ChatPrices.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"
#include "menus/MainUIBehaviour.h"
#include "menus/Menu.h"
#include "platform/analytics/FirebaseHelper.h"
#include "platform/analytics/SingularHelper.h"
#include "platform/links/Browser.h"

namespace Corvana::Casual {
namespace {

// A link that already has a query gets its parameters with "&", else with "?". Draw shows the
// promotion only if the link isn't empty.
void OpenCrossPromoLink() {
  const std::string& link = AppSettings::Installed().crossPromoLink;
  Browser::Open(link + (link.find('?') == link.npos ? "?" : "&") + "pcn=CrossPromo&_smtype=3");
}

}  // namespace

COMPONENT(TimeGateFace)

void TimeGateFace::SkipButton::Describe(Binder& b) { FIELDS(SkipButton, root, forGems, forVideos, gems, videos); }

void TimeGateFace::Describe(Binder& b) {
  FIELDS(TimeGateFace, timeGateCountdown, buttonSwipe, crossPromoAllTimegates, crossPromoNpcTimegate, textTimeGate,
         textPromoNpc, buttonUnlock, buttonUnlockForPromo);
  // Bound by hand because its name, "countdown", differs from the member's.
  b.Field("countdown", &TimeGateFace::countdownSceneNode);
  OPERATIONS(TimeGateFace, OnClickButtonUnlock, OnClickButtonSwipe, OnClickButtonCrossPromoNpc,
             OnClickButtonCrossPromoTimegate);
}

void TimeGateFace::Draw(PlayerNpcMatch& newMatch) {
  match = &newMatch;
  const RemoteConfigCrossPromo& promotion = Game::Instance().CrossPromoManager()->CrossPromoConfig();
  const bool isPromoted = promotion.enabled && !AppSettings::Installed().crossPromoLink.empty();
  const bool isHers = CrossPromoManager::IsNpcFromCrossPromo(match->npcId);
  // The promoted layout needs an active promotion that either covers all gates or belongs to her.
  // A finished story uses the same face, but without unlock buttons and countdown.
  const bool isNormal = !isPromoted || !(promotion.inAllTimegates || isHers), isGate = !match->IsCompleted();
  DrawPromotion(isPromoted, isHers, promotion.inAllTimegates);
  buttonSwipe->SetActive(isNormal && !CarouselMenuManager::EverybodyIsMet());
  buttonUnlock.root->SetActive(isGate && isNormal);
  buttonUnlockForPromo.root->SetActive(isGate && !isNormal);
  countdownSceneNode->SetActive(isGate && isNormal && RemoteConfigTimeGateSettings().timer == 1);
  // A finished story has no end to count down to and nothing to skip.
  if (!isGate) return;
  timeGateCountdown->Configure(
      match->offLineUntilDateTime.ToLocal(), [] {}, false);
  SetupCurrencyIcons();
}

void TimeGateFace::DrawPromotion(bool isPromoted, bool isHers, bool isAtAllGates) {
  const Npc& npc = match->Npc();
  textTimeGate->text =
      ChatHelper::ReplaceNpcNames(match->IsCompleted() ? "chatUI_storyFinished" : "npcWillBeBack", npc);
  if (isPromoted) {
    textTimeGate->text += " " + ChatHelper::ReplaceNpcNames("crossPromoTimegateText", npc);
    textPromoNpc->text = ChatHelper::ReplaceNpcNames("crossPromoDescription", npc);
  }
  // Her own promotion brings its own text and goes before the general one, so the two panels are
  // never shown together.
  textTimeGate->Owner().SetActive(!(isPromoted && isHers));
  crossPromoAllTimegates->SetActive(isPromoted && isAtAllGates && !isHers);
  crossPromoNpcTimegate->SetActive(isPromoted && isHers);
}

void TimeGateFace::SetupCurrencyIcons() {
  const int videos = Game::Instance().GirlsRvManager()->GetUsageCount(GirlRvInteractionType::Timegate, match->npcId);
  // The loop works on copies, but their Refs lead to the same nodes. Both buttons are filled,
  // whichever of them Draw has made visible.
  for (const SkipButton& button : {buttonUnlock, buttonUnlockForPromo}) {
    button.forVideos->SetActive(IsSkippedByVideos());
    button.forGems->SetActive(!IsSkippedByVideos());
    button.videos->text = std::to_string(videos);
    button.gems->text = std::to_string(RemoteConfigTimeGateSettings().skipTimeHC);
  }
}

// --- Skipping

bool TimeGateFace::IsSkippedByVideos() const {
  // Both must hold, her being a video girl and videos being enabled for gates; otherwise the skip
  // costs gems. The icons and the click ask the same question.
  GirlsRvManager& videos = *Game::Instance().GirlsRvManager();
  return videos.CheckIfIsRvGirl(match->npcId) && videos.IsTimegateRvEnabled();
}

bool TimeGateFace::GateRuns() const { return match && !match->IsOnline() && !match->IsCompleted(); }

void TimeGateFace::OnClickButtonUnlock() {
  if (!GateRuns()) return;
  if (IsSkippedByVideos()) {
    // The reward arrives later in OnGirlRvRewarded. A failed video is only logged, and the gate
    // runs on.
    Game::Instance().GirlsRvManager()->TriggerRewardVideoIfNeeded(
        match->npcId, GirlRvInteractionType::Timegate,
        {WhileAlive(this, &TimeGateFace::OnGirlRvRewarded), [] { ChatPrices::LogFailedVideo("timegateSkipRv"); }});
    return;
  }
  // The match and the gate's end are noted at the click, because the purchase may continue only
  // after the player has got more gems.
  const auto buy = [this, gated = match, end = match->offLineUntilDateTime] { TryContinueUnlock(gated.Get(), end); };
  ChatPrices::WhenAffordable(Price::Gems(RemoteConfigTimeGateSettings().skipTimeHC), WhileAlive(this, buy));
}

void TimeGateFace::TryContinueUnlock(const PlayerNpcMatch* gated, DateTime gateEnd) {
  if (!GateRuns() || !ChatHelper::ChatScreen()->IsOpenOn(*match)) return;  // the player has left her meanwhile
  // Gems are spent only on the gate that was clicked. If another match has been drawn meanwhile,
  // or she has a new gate with a different end, nothing is bought.
  if (match == gated && match->offLineUntilDateTime == gateEnd) {
    Unlock(RemoteConfigTimeGateSettings().skipTimeHC);
  }
}

void TimeGateFace::OnGirlRvRewarded() {
  // The gate may have run out during the video, which then isn't counted.
  if (!GateRuns()) return;
  const bool isLast = ChatPrices::CountVideo(match->Npc(), GirlRvInteractionType::Timegate, "timegateSkipRv");
  // Before the last video only the numbers on the buttons change; the last one unlocks at a price
  // of 0.
  isLast ? Unlock(0) : SetupCurrencyIcons();
}

void TimeGateFace::Unlock(int gems) {
  Game& game = Game::Instance();
  // The gate is opened and saved inside the purchase, so that price and result belong together. If
  // it fails, no event is raised and nothing is logged as spent.
  const bool isPaid = game.Wallet()->Buy(Price::Gems(gems), {}, [this] {
    FirebaseHelper::LogTimeGateReachedEvent("skip");  // which is only logged while the gate runs
    match->offLineUntilDateTime = {};
    ChatHelper::Matches().Save();
  });
  if (!isPaid) return;
  SingularHelper::LogTimeGameCustom(match->Npc().Name());
  // Raised after the gate's end is cleared, so listeners no longer find it on the match.
  skipped.Raise();
  game.RaiseOnTimeGateSkipped();
  if (gems == 0 || match->dlcIsUnlocked) FirebaseHelper::LogPlayerWalletEvent("timegateSkipHc");
  if (gems > 0) ChatPrices::LogSpent(Price::Gems(gems), match->dlcIsUnlocked ? "DLC_timegate" : "timegateSkipHc");
}

// --- Ways out

void TimeGateFace::OnClickButtonSwipe() {
  FirebaseHelper::LogTimeGateReachedEvent("search");
  ChatHelper::MeetOthers();
}

void TimeGateFace::OnClickButtonCrossPromoNpc() {
  FirebaseHelper::LogCrossPromoClick("chat");
  OpenCrossPromoLink();
}

void TimeGateFace::OnClickButtonCrossPromoTimegate() {
  // There is no match before the first Draw, in which case the name stays empty.
  FirebaseHelper::LogCrossPromoClick("timegate", match ? match->Npc().Name() : "");
  OpenCrossPromoLink();
}

}  // namespace Corvana::Casual
