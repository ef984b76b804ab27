#pragma once

#include <functional>

#include "characters/PlayerNpcMatches.h"
#include "engine/motion/Animator.h"
#include "engine/text/Label.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "foundation/StagioBaseComponent.h"
#include "online/CountDownBehaviour.h"

namespace Corvana::Casual {

// One row in the list of chats: her last message, when it came, and how many are unread. Next month's premium character
// is only a teaser until her month begins.
class ChatOverviewItemBehaviour : public StagioBaseComponent {
 public:
  using OnOpen = std::function<void(class PlayerNpcMatch&)>;

  static void CacheRequiredResources();
  static ChatOverviewItemBehaviour& Instantiate(bool isVip);
  void Recycle();

  void Configure(class PlayerNpcMatch& newMatch, Node& content, OnOpen newOnLoadChatDetails);
  class PlayerNpcMatch* PlayerNpcMatch() const {
    return match.Get();
  }
  void UpdateMessage();
  void UpdateOnlineStatus();
  void OnClickButton();

  // --- For templates: nothing calls them yet
  void PlayAnim(std::string animName) { StartSteplet(DelayedPlayAnim(std::move(animName))); }
  void OnGirlRvRewarded();  // the last of the videos that begin her chat opens it
  void OnGirlRvFailed();

  // The time of day, the weekday within this week, else the date. Times and dates are written as in the phone's region.
  // Both are local times; weeks begin on Sunday.
  static std::string FormatMessageTime(const DateTime& time, const DateTime& now);
  static bool DatesAreInTheSameWeek(const DateTime& date1, const DateTime& date2);

  void Created();
  void Enabled();
  void Paused(bool) { UpdateTime(); }
  static void Describe(Binder& b);

 private:
  void UpdateTime();  // today's messages are yesterday's tomorrow
  void PlayCorrectStateAnimation();
  void OnTeaserCountdownExpired();
  Steplet DelayedPlayAnim(std::string animName);
  bool IsHerVideo() const;

  Ref<Animator> animator;
  Ref<Button> button;
  Ref<Image> avatarImage;
  Ref<Label> textName, textDateTime, textMessage, textNewMessagesAmount;
  Ref<Node> labelNew, indicatorOnline, indicatorOffline, indicatorNewMessages;
  Ref<CountDownBehaviour> teaserCountdown;
  bool isVip = false;

  Ref<class PlayerNpcMatch> match;
  OnOpen onLoadChatDetails;
};

// The count of all unread messages on the chat's tab; hidden without any.
class TabChatBadgeBehaviour : public StagioBaseComponent, public IPlayerNpcMatchesObserver {
 public:
  void UpdateBadge();

  void Created();
  static void Describe(Binder& b);

 private:
  void OnMatchesAreReady() override { UpdateBadge(); }
  void OnMatchUpdated(PlayerNpcMatch*) override { UpdateBadge(); }
  void OnMatchRemoved() override { UpdateBadge(); }

  Ref<Node> badge;
  Ref<Label> textAmount;
};

}  // namespace Corvana::Casual
