// A quest event as one thing to press: its banner in the list of events, and its tile on the home side.
#pragma once

#include <functional>
#include <optional>

#include "foundation/IGameObserver.h"
#include "level/effects/Hand.h"
#include "quests/IQuestEventManagerObserver.h"
#include "quests/PlayerQuestEvent.h"
#include "quests/ui/BaseScrollContainer.h"

namespace Corvana::Casual {

// An event that is surely over, and was opened before, comes first. Offline the notice opens.
void OpenQuestEvent(PlayerQuestEvent* event);

class QuestEventScrollContainer : public BaseScrollContainer, public IQuestEventManagerObserver {
 public:
  // An event that hasn't begun yet may stay a surprise. None hides the banner.
  void Setup(PlayerQuestEvent* event, bool isCurrent, bool showUpcomingBg);
  void Show(PlayerQuestEvent& event, std::function<void()> onExpired = nullptr);  // none keeps the earlier callback
  void OnClickButton() override;
  void Created();
  static void Describe(Binder& b);

 private:
  void DrawOnlineState();
  void DrawOfflineStateIfNeeded();
  void OnCollectableCountChanged(int collectableCount, PlayerQuestEvent* event) override;
  void OnCollectRewardCompleted(bool hideHeader, bool hideFooter) override;

  Ref<Animator> animator;
  Ref<Node> goButton, comingSoonLabel, hiddentBg;
  Ref<PlayerQuestEvent> playerQuestEvent;
};

class EventTileBehavior : public BaseScrollContainer, public IQuestEventManagerObserver, public IGameObserver {
 public:
  void Show(PlayerQuestEvent& event, std::function<void()> onExpired = nullptr);  // none keeps the earlier callback
  void OnClickButton() override;

  void Created();
  void Update();
  void Destroyed() { HideTutorial(); }
  static void Describe(Binder& b);

 private:
  void DrawOnlineState();
  void DrawOfflineState();
  void OnEventExpired() override;
  void ShowTutorialIfNeeded();
  void HideTutorial();
  void OnCollectableCountChanged(int collectableCount, PlayerQuestEvent* event) override;
  void OnCollectRewardStarted(bool showHeader, bool showFooter) override;
  void OnCollectRewardCompleted(bool hideHeader, bool hideFooter) override;
  void OnModalShow() override { HideTutorial(); }

  Ref<Node> offline;
  Ref<PlayerQuestEvent> playerQuestEvent;
  std::optional<Hand> hand;
  Ref<Node> tutorialOverlay;
};

}  // namespace Corvana::Casual
