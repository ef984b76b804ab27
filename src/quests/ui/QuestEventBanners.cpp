#include "quests/ui/QuestEventBanners.h"

#include "dating/chat/ChatTutorial.h"
#include "foundation/AssetBundleManager.h"
#include "foundation/CanvasUtil.h"
#include "foundation/Game.h"
#include "menus/MainUIBehaviour.h"
#include "menus/Menu.h"
#include "menus/start/ScreenNoInternetConnectionBehavior.h"
#include "online/InternetConnectionCheckerBehavior.h"
#include "online/SecureTime.h"
#include "quests/QuestEventManager.h"
#include "quests/ui/ModalQuestEventBehavior.h"
#include "quests/ui/QuestEventCache.h"

namespace Corvana::Casual {

void OpenQuestEvent(PlayerQuestEvent* event) {
  if (event && ShowOfflineScreenIfDue(*event)) return;
  Game& game = Game::Instance();
  PlayerQuestEvent* expired = SecureTime::IsSecure() ? game.QuestEventManager()->GetExpiredEvent() : nullptr;
  const auto modal = game.Menu()->modalQuestEventBehavior;
  if (modal && (expired || event)) modal->Show(expired ? *expired : *event, true);
}

// --- In the list of events

COMPONENT(QuestEventScrollContainer)

void QuestEventScrollContainer::Describe(Binder& b) {
  BaseScrollContainer::Describe(b);
  FIELDS(QuestEventScrollContainer, animator, goButton, comingSoonLabel, hiddentBg);
  OPERATIONS(QuestEventScrollContainer, OnClickButton);
}

void QuestEventScrollContainer::Created() { Game::Instance().QuestEventManager()->Attach(*this); }

void QuestEventScrollContainer::Setup(PlayerQuestEvent* event, bool isCurrent, bool showUpcomingBg) {
  playerQuestEvent = event;
  ShowBadge(0);  // it may have served another row
  SetupStartingStatus(isCurrent);
  content->SetActive(isCurrent || showUpcomingBg);
  hiddentBg->SetActive(!isCurrent && !showUpcomingBg);
  animator->Play(event ? "Normal" : "HideInstantly");
  if (event && content->IsActive()) Show(*event);
}

void QuestEventScrollContainer::Show(PlayerQuestEvent& event, std::function<void()> onExpired) {
  playerQuestEvent = &event;
  if (onExpired) onExpiredCallback = std::move(onExpired);
  DrawOnlineState();
}

void QuestEventScrollContainer::DrawOnlineState() {
  const QuestEvent& event = playerQuestEvent->questEvent;
  background->ShowPicture(QuestEventCache::GetBrandingSprite(event, "eventBanner"));
  textTile->Owner().SetActive(true);
  countdown->SetActive(false);
  goButton->SetActive(isCurrentEvent);
  comingSoonLabel->SetActive(!isCurrentEvent);
  if (ScreenNoInternetConnectionBehavior::MustShowOfflinePopup()) return DrawOfflineStateIfNeeded();
  QuestEventCache::ShowTitle(*textTile, event);
  if (isCurrentEvent) ShowCountDown(event.end.WithKind(DateTime::Kind::Local));
  ShowBadge(playerQuestEvent->ClaimAbleCount());
}

void QuestEventScrollContainer::DrawOfflineStateIfNeeded() {
  if (!ScreenNoInternetConnectionBehavior::MustShowOfflinePopup()) return;
  countdown->SetActive(false);
  textTile->Owner().SetActive(false);
  ShowBadge(0);
}

void QuestEventScrollContainer::OnCollectableCountChanged(int collectableCount, PlayerQuestEvent* event) {
  if (event && playerQuestEvent && *event == *playerQuestEvent) ShowBadge(collectableCount);
}

void QuestEventScrollContainer::OnCollectRewardCompleted(bool, bool) {
  if (playerQuestEvent && playerQuestEvent->CollectedAllRewards()) OnEventExpired();
}

void QuestEventScrollContainer::OnClickButton() { OpenQuestEvent(playerQuestEvent.Get()); }

// --- On the home side

COMPONENT(EventTileBehavior)

void EventTileBehavior::Describe(Binder& b) {
  BaseScrollContainer::Describe(b);
  FIELDS(EventTileBehavior, offline);
  OPERATIONS(EventTileBehavior, OnClickButton);
}

void EventTileBehavior::Created() {
  Game& game = Game::Instance();
  game.QuestEventManager()->Attach(*this);
  game.Attach(*this);
  if (auto* probe = game.InternetConnectionCheckerBehavior()) {
    probe->OnConnectionAvailable.Add(this, [this] { DrawOnlineState(); });
    probe->OnConnectionUnavailable.Add(this, [this] { DrawOfflineState(); });
  }
}

void EventTileBehavior::Update() {
  if (hand) hand->Update();
}

void EventTileBehavior::Show(PlayerQuestEvent& event, std::function<void()> onExpired) {
  playerQuestEvent = &event;
  if (onExpired) onExpiredCallback = std::move(onExpired);
  DrawOnlineState();
  DrawOfflineState();
}

void EventTileBehavior::DrawOnlineState() {
  if (!playerQuestEvent || ScreenNoInternetConnectionBehavior::MustShowOfflinePopup()) return;
  const QuestEvent& event = playerQuestEvent->questEvent;
  offline->SetActive(false);
  textTile->Owner().SetActive(true);
  background->ShowPicture(QuestEventCache::GetBrandingSprite(event, "eventBanner"));
  QuestEventCache::ShowTitle(*textTile, event);
  ShowCountDown(event.end.WithKind(DateTime::Kind::Local));
  OnCollectableCountChanged(playerQuestEvent->ClaimAbleCount(), playerQuestEvent.Get());
}

void EventTileBehavior::DrawOfflineState() {
  if (!ScreenNoInternetConnectionBehavior::MustShowOfflinePopup()) return;
  countdown->SetActive(false);
  textTile->Owner().SetActive(false);
  offline->SetActive(true);
  ShowBadge(0);
}

void EventTileBehavior::OnEventExpired() {
  if (PlayerQuestEvent* next = Game::Instance().QuestEventManager()->GetActiveEvent()) {
    Show(*next);
  } else if (onExpiredCallback) {
    onExpiredCallback();
  }
}

void EventTileBehavior::OnClickButton() {
  OpenQuestEvent(playerQuestEvent.Get());
  HideTutorial();
}

void EventTileBehavior::OnCollectableCountChanged(int collectableCount, PlayerQuestEvent* event) {
  if (!event || !playerQuestEvent || !(*event == *playerQuestEvent)) return;
  ShowBadge(collectableCount);
  if (collectableCount > 0) ShowTutorialIfNeeded();
}

void EventTileBehavior::OnCollectRewardStarted(bool, bool) { HideTutorial(); }

void EventTileBehavior::OnCollectRewardCompleted(bool, bool) {
  if (playerQuestEvent && playerQuestEvent->CollectedAllRewards()) OnEventExpired();
}

void EventTileBehavior::ShowTutorialIfNeeded() {
  Game& game = Game::Instance();
  const Menu& menu = *game.Menu();
  const auto announcement = menu.tutorialPremiumGirlsUnlockedBehaviour;
  const bool isAnnouncementDue = TutorialPremiumGirlsUnlockedBehaviour::CanBeUnlockedByPlayer() ||
                                 (announcement && announcement->Owner().IsActiveInHierarchy());
  const bool isHome = menu.mainUIBehaviour && menu.mainUIBehaviour->ActiveMenuTab() == ActiveTab::Home;
  if (hand || isAnnouncementDue || !isHome || game.VisibleModalCount() > 0 ||
      QuestEventManager::TutorialIsCompleted() || ScreenNoInternetConnectionBehavior::MustShowOfflinePopup()) {
    return;
  }
  const Vec3 tile = Owner().WorldPosition();
  hand.emplace(AssetBundleManager::LoadAsset<Template>("global", "hand")->Make());
  hand->Show(tile.x, tile.y - 0.75f, tile.z);
  hand->FingerTap(true);
  tutorialOverlay = &CanvasUtil::InstantiateSceneNode(
      AssetBundleManager::LoadAsset<Template>("home", "questEventsLiveOpsTileTutorialMask"), 0, true);
}

void EventTileBehavior::HideTutorial() {
  if (hand) hand->Destroy();
  hand.reset();
  if (tutorialOverlay) tutorialOverlay->Destroy();
}

}  // namespace Corvana::Casual
