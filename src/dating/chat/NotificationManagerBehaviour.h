#pragma once

#include "characters/PlayerNpcMatch.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// Watches the time gates of all matches while the player is at home. When one has passed, her next line is delivered
// with a banner. Only her texts are delivered: pictures and answers wait for the chat, and so does everything of the
// conversation that is open, which is only woken.
class NotificationManagerBehaviour : public StagioBaseComponent {
 public:
  void Enable();  // after the splash screen, and after each level; the open chat goes on
  void Disable() { isWatching = false; }
  bool IsWatching() const { return isWatching; }
  bool IsMessageDue() const;  // it comes in the next frame

  void SendSecondDlcNotification(const PlayerNpcMatch& completedMatch);  // continuations that waited for her
  void SendCrossPromoMatchNotification();

  void Update();

 private:
  static void ShortenTimeGates();
  void EndTimeGate(PlayerNpcMatch& match);
  void SendDlcNotifications();
  static void SendNotification(PlayerNpcMatch& match);  // of her next message
  static void StoreNewMessage(const NpcMessagePtr& nextMessage, PlayerNpcMatch& match);

  bool isWatching = false;
};

}  // namespace Corvana::Casual
